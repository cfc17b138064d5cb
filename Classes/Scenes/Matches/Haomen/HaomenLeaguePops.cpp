/*
 * Holds the pops of the elite league: a plain confirmation, and a choice of face-down cards. The
 * recruit is already settled in the data when the cards appear, so a tap only decides where he is
 * shown. The first tap sets cardFlip_, which blocks further taps and lets the user leave; a second
 * later the remaining cards are filled and turned.
 */
#include "Scenes/Matches/Haomen/HaomenLeaguePops.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Effects/TurnCard.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

Ref<ConfigCardItem> haomenCard(int playerId) {
  const auto card = make<ConfigCardItem>();
  PlayerData::getInstance()->getPlayerInfoById(playerId, card->playerVo);
  card->playerVo.setStar(1);
  card->playerVo.setLevel(1);
  card->playerVo.setZonghe(card->playerVo.getCommentBase());
  return card;
}

bool HaomenPop::init() {
  setUpWith(text_);
  addOkAndCancel({this, &HaomenPop::confirm}, {this, &Pop::close});
  return true;
}

void HaomenPop::confirm() {
  yes_();
  close();
}

bool HaomenZhaomuPop::init() {
  constexpr float kCardWidth = 148;
  setUp({.board = "bkg012.jpg"});
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("hm_zm1.png"), middle + Vec{0, 360});
  board()->add(make<Sprite>("hm_text.png"), middle - Vec{0, 170});
  for (int i = 0; i < recruits_.count(); ++i) {
    // The centres are 160 apart: 80, 240, 400 and 560 for four cards. The tag i is also the index
    // in cards_ and backs_, so both must grow together.
    const Vec place{80 + 160 * static_cast<float>(i), middle.y + 100};
    CardItem* card = cards_.emplace_back(board()->add(make<CardItem>(), place, 0, i));
    Sprite* back = backs_.emplace_back(board()->add(make<Sprite>("cardflip.png"), place, 1));
    for (Node* side : std::initializer_list<Node*>{card, back}) {
      side->setAnchor(0.5f, 0.5f);
      // Scales either side to the same width, whatever its picture. The lower limit of 1 prevents
      // a division by zero.
      side->setScale(kCardWidth / std::max(side->width(), 1.0f));
    }
    card->setName(formatted("card %d", i + 1));
    card->onTap(this, &HaomenZhaomuPop::onCardClickCb);
    card->setTouchPriority(buttonPriority());
  }
  addBackBar(*this, 2)->find("back")->setTouchPriority(buttonPriority());
  return true;
}

void HaomenZhaomuPop::onCardClickCb(Node* card) {
  if (cardFlip_) return;
  cardFlip_ = true;
  const auto index = static_cast<size_t>(card->tag());
  for (auto [place, recruit] : recruits_) {
    if (recruit.getStatus() != HaomenZhaomuVo::kGiven) continue;
    cards_[index]->setConfigData(haomenCard(recruit.getPlayerId()));
    user().setPlayerSyncFlag(1);
    break;
  }
  turnCard(*backs_[index], *cards_[index]);
  scheduleOnce(&HaomenZhaomuPop::showOtherCard, 1);
}

void HaomenZhaomuPop::showOtherCard() {
  for (auto [place, recruit] : recruits_) {
    if (recruit.getStatus() == HaomenZhaomuVo::kGiven) continue;
    // The tapped card has its data by now, so the search passes over it. Each recruit fills the
    // first empty card, and the work ends when none is left.
    const auto free = std::ranges::find_if(cards_, &CardItem::getEmpty);
    if (free == cards_.end()) return;
    (*free)->setConfigData(haomenCard(recruit.getPlayerId()));
    turnCard(*backs_[static_cast<size_t>(free - cards_.begin())], **free);
  }
}

bool HaomenZhaomuPop::backKey() {
  // Keeps the pop alive until this method returns, even if close() drops the last other reference.
  const Ref<Pop> held(this);
  leftItemCb(nullptr);
  return true;
}

void HaomenZhaomuPop::leftItemCb(Object*) {
  // Once there are cards, the user has to turn one before he can leave. Without any cards he may
  // leave at once.
  if (!cardFlip_ && !cards_.empty()) return;
  afterClose_();
  close();
}
