/*
 * Lays out four card backs and lets the user turn over one. The tapped back gets the first entry
 * of cards_, whichever back it is. It leaves backs_ at once, so a second later the remaining backs
 * and the entries after the first can be paired in order, and then the shown call is made.
 */
#include "Scenes/Matches/Show/RewardCards.h"

#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kCardWidth = 148, kCardStep = 160, kHalfTurn = 0.25f;

}  // namespace

RewardCards::RewardCards(std::vector<Ref<PlayerInstanceVo>> cards) : cards_(std::move(cards)) {}

bool RewardCards::init() {
  for (int i = 0; i < 4; ++i) {
    auto* back = add(make<TapItem>("cardflip.png"), kCardStep * (static_cast<float>(i) - 1.5f), 0);
    scaleToWidth(*back, kCardWidth);
    back->setName(formatted("card %d", i + 1));
    back->onTap(this, &RewardCards::onCardClickCb);
    backs_.push_back(back);
  }
  return true;
}

void RewardCards::onCardClickCb(Node* back) {
  if (drawn_ || cards_.empty()) return;
  drawn_ = true;
  std::erase(backs_, back);
  user().setPlayerSyncFlag(1);
  auto* light = add(make<Sprite>("cardflipmask.png"), back->position(), 2);
  scaleToWidth(*light, kCardWidth);
  turnCard(*back, cards_.front());
  scheduleOnce(&RewardCards::showOtherCard, 1);
}

void RewardCards::showOtherCard() {
  for (size_t i = 0; i < backs_.size() && i + 1 < cards_.size(); ++i) turnCard(*backs_[i], cards_[i + 1]);
  // Calling a copy lets the receiver remove this node while the call still runs.
  const Call<> shown = shown_;
  shown();
}

void RewardCards::turnCard(Node& back, const Ref<PlayerInstanceVo>& card) {
  auto item = make<ConfigCardItem>();
  item->playerVo = *card;
  auto* face = add(make<CardItem>(), back.position(), 1);
  face->setConfigData(item);
  face->setAnchor(0.5f, 0.5f);
  const float scale = face->width() > 0 ? kCardWidth / face->width() : 1;
  face->setScale(0, scale);
  // The face has no width at first and waits 0.25 s, until the back has shrunk to nothing, then
  // widens for another 0.25 s.
  face->run(act::sequence({act::delay(kHalfTurn), act::scaleTo(kHalfTurn, scale, scale)}));
  back.run(act::sequence({act::scaleTo(kHalfTurn, 0, back.scaleY()), act::removeSelf()}));
}
