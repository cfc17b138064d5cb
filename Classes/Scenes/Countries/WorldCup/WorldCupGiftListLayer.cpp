/*
 * Runs a mall that sells players and upgrades cards the player owns, in timed phases. An answer
 * first lands in listed_ and becomes gifts_, the source of the rows, when everything the rows need
 * is loaded. The countdown asks for the next phase when it runs out, through a Pending of its own,
 * while the first load and the purchases share request_. A purchase is confirmed by the server and
 * then applied locally: the count, the goods paid, the new or upgraded card, and last the sorted
 * list.
 */
#include "Scenes/Countries/WorldCup/WorldCupGiftListLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TapItem.h"
#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/NewCard.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kRule = 77;
// The seconds until the next request, if a phase is over but the next one has not begun.
constexpr float kAskAgainAfter = 10;
// The values are the server's. Opening and Upgrading run until endTime_, while Waiting has no
// countdown.
enum MallStatus { Opening = 1, Waiting = 2, Upgrading = 3 };

// The pictures of a purchase button and whether it can be tapped.
struct PurchaseLook {
  const char *normal, *pressed, *disabled;
  bool enabled;
};
// Used for every row while the mall waits, whatever the state of its gift.
constexpr PurchaseLook kWaiting{"goumai001_1t.png", "goumai001_2t.png", "goumai001_4t.png", false};
// The order has to follow RowState. Other gets no button outside the waiting phase, so its look
// isn't read.
constexpr PurchaseLook kPurchaseLooks[] = {  // by RowState
    {},
    {"goumai001_1t.png", "goumai001_2t.png", "goumai001_3t.png", true},
    {"goumai001_3t.png", "goumai001_3t.png", "goumai001_3t.png", false},
    {"shengjie_001_1t.png", "shengjie_001_2t.png", "shengjie_001_3t.png", true},
    {"shengjie_001_4t.png", "shengjie_001_4t.png", "shengjie_001_4t.png", false},
    {"shengjie_001_1t.png", "shengjie_001_2t.png", "shengjie_001_3t.png", false}};

// The player on the card is the one that the buyer ends up with. For an upgrade that is the
// advanced player, and getBuyPlayerId() is then the one to be replaced.
int offeredPlayer(const WorldCupGiftVo& gift) {
  return gift.getAdvancedStatus() != 0 ? gift.getAdvancedPlayerId() : gift.getBuyPlayerId();
}

std::string playerName(int playerId) {
  PlayerInstanceVo player;
  PlayerData::getInstance()->getPlayerInfoById(playerId, player);
  return player.getName();
}

// Turns a card into another player, who keeps the card's training.
void upgradePlayer(PlayerInstanceVo& player, int playerId) {
  // What belongs to the player and not to his training. A field that is missing here keeps the
  // value of the old player, so a new field of that kind has to be added.
  static constexpr FieldOf<PlayerInstanceVo> kTaken[] = {
      FIELDS(PlayerInstanceVo, PlayerId, BattleId, Name, Club, ClubAdd, Image, CommentBase, Desc, SelfPosition, Sex,
             Legend, Road, GrowType, PlayerType, SkillId1, SkillId2, SkillId3, HonourStaus, Disposition)};
  PlayerInstanceVo base;
  PlayerData::getInstance()->getPlayerInfoById(playerId, base);
  copy(player, base, kTaken);
  // The star isn't among the copied fields, so getStar() still gives the card's own star, while
  // the initial star comes from the new player.
  player.setHonourStar(player.getStar());
  player.setInitStar(base.getStar());
  // Must come after all fields are set, as the card's derived values depend on them. The change is
  // announced last, when the card is consistent.
  recomputeCard(player);
  playerChanged(player);
}

}  // namespace

bool WorldCupGiftListLayer::init() {
  constexpr float kTitle = 65, kFoot = 36;
  constexpr Color kGold{240, 184, 5};
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom();
  add(GmControl::createTitle("lpz"), Vec{320, upper - 34});
  // Fills the space between title and foot. From a lower edge of 100 to an upper edge of 900 the
  // list is 800 - 65 - 36 = 699 high and ends 65 below the upper edge.
  list_ = add(make<MixedRowList>(Size{640, upper - lower - kTitle - kFoot},
                                 MixedRowList::Fill{this, &WorldCupGiftListLayer::fillRow}),
              10, lower + kFoot);
  list_->setName("gift list");
  add(make<Sprite>("pc_mask.png"), width() / 2, lower + 13);
  scoreLabel_ = addFromLeft(*this, make<Label>("", 20.0f, kGold), {10, barLineY()});
  scoreLabel_->setName("my score");
  timer_ = add(make<CommonTimer>(), width() - 10, barLineY());
  timer_->setName("countdown");
  timer_->setColor(kGold);
  timer_->setLabAnchorPoint({1, 0.5f});
  // The end of a phase loads the list of the next one without any action by the player.
  timer_->onRunOut({this, &WorldCupGiftListLayer::requestTimerPlayerList});
  add(GmControl::createImageButton("btn_text_gz.png", {this, &WorldCupGiftListLayer::guizeBtnCb}), 560, barButtonY());
  addBackBar(*this);
  return true;
}

void WorldCupGiftListLayer::onEnter() {
  SubLayer::onEnter();
  // A recent list is kept, and just the score and countdown are refreshed. An empty list counts as
  // not loaded, so it is requested at each entry.
  if (gifts_.empty() || loadedState_.isOld()) return requestPlayerList();
  updateScoreLab();
  if (isPhaseOver()) requestTimerPlayerList();
}

// Compares with the server's clock, not the phone's. The end itself counts as over: with both
// times at 1000 the phase has ended. Waiting has no end to reach.
bool WorldCupGiftListLayer::isPhaseOver() const {
  return (mallStatus_ == Opening || mallStatus_ == Upgrading) && endTime_ <= SchedulerUtil::getInstance()->serverTime;
}

void WorldCupGiftListLayer::requestPlayerList() {
  request_.ask(this, &WorldCupGiftListLayer::onPlayerListCb, &WorldCupModel::getLPZList);
}

// Has its own Pending, so that a reload by the timer doesn't take the place of a purchase in
// request_.
void WorldCupGiftListLayer::requestTimerPlayerList() {
  timerRequest_.ask(this, &WorldCupGiftListLayer::onPlayerListCb, &WorldCupModel::getLPZList);
}

void WorldCupGiftListLayer::onPlayerListCb(WorldCupModel& model) {
  score_ = model.getScore();
  mallStatus_ = model.getMallStatus();
  endTime_ = model.getRemainTime();
  // Drops an earlier retry, so that no more than one is waiting. If the server still reports the
  // finished phase, the list is asked for again later.
  unschedule(&WorldCupGiftListLayer::requestTimerPlayerList);
  if (isPhaseOver()) scheduleOnce(&WorldCupGiftListLayer::requestTimerPlayerList, kAskAgainAfter);
  // Collected apart from gifts_, because the rows on screen still read gifts_ by index until
  // showListed() replaces it.
  listed_.clear();
  for (auto [place, gift] : model.giftDic) listed_.push_back(Ref(&gift));
  // In this phase stateOf() searches the player's cards, so the squad has to be there before the
  // rows are drawn.
  if (mallStatus_ == Upgrading)
    squad_.need(this, &WorldCupGiftListLayer::showListed);
  else
    showListed();
}

void WorldCupGiftListLayer::showListed() {
  gifts_ = listed_;
  // The age of the list counts from here, when it is really on show, and not from the request.
  loadedState_.note();
  updatePlayerList();
}

void WorldCupGiftListLayer::updatePlayerList() {
  updateScoreLab();
  // Sorting comes first, as the rows take their gifts by index.
  sortList(gifts_);
  list_->setRows(gifts_.size(), 121);
}

// Puts sold-out gifts last and orders both parts by mall id. If 3 is sold out and 5 and 4 are not,
// the order becomes 4, 5, 3.
void WorldCupGiftListLayer::sortList(Gifts& gifts) {
  std::ranges::stable_sort(
      gifts, {}, [](const Ref<WorldCupGiftVo>& gift) { return std::pair(gift->isSoldOut(), gift->getMallId()); });
}

void WorldCupGiftListLayer::updateScoreLab() {
  scoreLabel_->setText(texts::worldcup2018("wp_score_num", score_));
  // Returns before the finish time is set, so that no countdown replaces the text.
  if (mallStatus_ == Waiting) return timer_->setDes(texts::worldcup2018("wp_gift_wait"));
  if (mallStatus_ == Opening || mallStatus_ == Upgrading)
    timer_->setCustomFormat(texts::worldcup2018(mallStatus_ == Opening ? "wp_gift_left_time1" : "wp_gift_left_time2"),
                            CommonTimer::Days);
  timer_->setFinishTime(endTime_);
}

// ---- the rows

WorldCupGiftListLayer::RowState WorldCupGiftListLayer::stateOf(const WorldCupGiftVo& gift) {
  if (gift.getAdvancedStatus() == 0) return gift.isSoldOut() ? CardSoldOut : CardOnSale;
  if (gift.getAdvancedStatus() != 1) return Other;
  // Tested before the cards, so a sold-out upgrade says so even if the player lacks the card for
  // it.
  if (gift.isSoldOut()) return UpgradeSoldOut;
  // One card of the player to be replaced is enough to offer the upgrade.
  for (auto [id, player] : user().playerDic)
    if (player.getPlayerId() == gift.getBuyPlayerId()) return UpgradeOnSale;
  return NothingToUpgrade;
}

void WorldCupGiftListLayer::fillRow(Node& cell, size_t index) {
  WorldCupGiftVo& gift = *gifts_[index];
  auto& board = *cell.add(make<Sprite>("panel007.png"));
  board.setAnchor(0, 0);
  addCard(board, gift);
  // Two prices stand at 48 and 22, and a single one halfway between them, at 35.
  const bool hasTwoPrices = gift.getPropId2() > 0;
  addPrice(board, gift.getPropId1(), gift.getUserNum1(), gift.getPropNum1(), hasTwoPrices ? 48 : 35);
  if (hasTwoPrices) addPrice(board, gift.getPropId2(), gift.getUserNum2(), gift.getPropNum2(), 22);
  addFromLeft(board, make<Label>(texts::worldcup2018("wp_limitBuy", gift.getBuyCount(), gift.getMaxBuyCount()), 24.0f),
              {372, 64});
  addPurchaseButton(board, gift);
}

void WorldCupGiftListLayer::addCard(Node& board, const WorldCupGiftVo& gift) {
  // Shows the player as a fresh card from the configuration, not a card that the player owns.
  const Ref<ConfigCardItem> item = newCard(offeredPlayer(gift));
  PlayerInstanceVo& player = item->playerVo;
  user().calcPlayerZhanliNoFetter(player, true);
  auto* card = board.add(make<CardSmallItem>(), 68, 58);
  card->setConfigData(item);
  card->setGrayEnabled(false);
  card->setPositionEnabled(true);
  card->setSwallows(false);
  card->setName(formatted("card %d", gift.getMallId()));
  card->onTap(this, &WorldCupGiftListLayer::showCardInfo);
  auto* name = addFromLeft(board, make<Label>(player.getName(), 24.0f), {124, 89});
  auto* rating = addFromLeft(board, make<Label>(texts::worldcup2018("wp_score", player.getCommentBase()), 22.0f),
                             behind(*name, 10));
  // An upgrade also names the player it replaces. The width depends on the rating before it: if
  // that ends at 400, 210 is left for this text.
  if (gift.getAdvancedStatus() == 1)
    addText(board, oneLine("原球员：" + playerName(gift.getBuyPlayerId()), 18, 610 - rightOf(*rating)),
            behind(*rating, 12), {.size = 18});
}

void WorldCupGiftListLayer::addPrice(Node& board, int item, int owned, int needed, float y) {
  // An item below 1 means that there is no such price.
  if (item < 1) return;
  // As with 12 owned and 5 needed, which reads 5 of 5 in green, the surplus is hidden. With 3
  // owned it reads 3 of 5 in white.
  const bool enough = owned >= needed;
  const std::string name = Property::getInstance()->getPropertyName(item) + ": ";
  addFromLeft(board,
              make<Label>(texts::worldcup2018("wp_num", enough ? needed : owned, needed), 22.0f,
                          enough ? colors::green : colors::white),
              behind(*addFromLeft(board, make<Label>(name, 22.0f), {124, y}), 1));
}

void WorldCupGiftListLayer::addPurchaseButton(Node& board, WorldCupGiftVo& gift) {
  const RowState state = stateOf(gift);
  // A gift with an unknown advanced status can't be bought, so it has no button, except for the
  // disabled one of the waiting phase.
  if (state == Other && mallStatus_ != Waiting) return;
  const PurchaseLook& look = mallStatus_ == Waiting ? kWaiting : kPurchaseLooks[state];
  auto* button = board.add(GmControl::createButton(look.normal, look.pressed, look.disabled,
                                                   {this, &WorldCupGiftListLayer::requestGoumaiPlayer}),
                           550, board.height() / 2);
  button->setName(formatted("buy %d", gift.getMallId()));
  // The button carries its gift, because requestGoumaiPlayer() receives just the button. An index
  // could go stale when the list is sorted again.
  button->setUserObject(Ref(&gift));
  button->setEnabled(look.enabled);
}

void WorldCupGiftListLayer::showCardInfo(Node* card) {
  openScreen("NewCardInfoLayer", Ref<Object>(as<CardSmallItem>(card)->item()));
}

// ---- a purchase

void WorldCupGiftListLayer::requestGoumaiPlayer(Control* button) {
  // The Ref travels with the callback of the question, so the gift outlives a reload of the list
  // while the question is open.
  const Ref gift(as<WorldCupGiftVo>(button->userObject()));
  // Buying a player goes straight ahead. An upgrade changes a card that the player already has, so
  // it is asked about first.
  if (gift->getAdvancedStatus() != 1) return buy(gift);
  CsCommonPop::show(
      "",
      formatted("确定把%s进阶为%s吗？", playerName(gift->getBuyPlayerId()), playerName(gift->getAdvancedPlayerId())),
      {this, &WorldCupGiftListLayer::buy, gift});
}

// Remembers the gift only if the request went out, since onGoumaiPlayerCb() works out the price
// and the result from it.
void WorldCupGiftListLayer::buy(Ref<WorldCupGiftVo> gift) {
  if (request_.ask(this, &WorldCupGiftListLayer::onGoumaiPlayerCb, &WorldCupModel::goumaiLPZAward, gift->getMallId()))
    bought_ = gift;
}

void WorldCupGiftListLayer::onGoumaiPlayerCb(WorldCupModel& model) {
  score_ = model.getScore();
  // Looks for the mall id and not for the object, because the timer may have reloaded gifts_
  // during the request. A gift that is gone from the list is simply not counted.
  const auto listed = std::ranges::find(gifts_, bought_->getMallId(), &WorldCupGiftVo::getMallId);
  if (listed != gifts_.end()) (*listed)->setBuyCount((*listed)->getBuyCount() + 1);
  pay(bought_->getPropId1(), bought_->getPropNum1());
  pay(bought_->getPropId2(), bought_->getPropNum2());
  showGoumaiResult(*bought_, model.getAdvancedPlayerId());
  // Comes last, so that the new count can move a gift to the sold-out part and the rows show the
  // reduced goods.
  updatePlayerList();
}

// Takes the price from the player's goods and from the owned numbers in the listed gifts. Those
// numbers came with the list, so without this the other rows would show goods already spent. If 5
// of 12 are paid, every listed gift with that item as its first price shows 7 owned.
void WorldCupGiftListLayer::pay(int item, int amount) {
  // The second price is optional, and a missing one costs nothing.
  if (item < 1) return;
  PropertyUtil::updatePropertyDecrease(goods::kItem, item, amount);
  for (const Ref<WorldCupGiftVo>& gift : gifts_) {
    if (gift->getPropId1() == item)
      gift->setUserNum1(gift->getUserNum1() - amount);
    else if (gift->getPropId2() == item)
      gift->setUserNum2(gift->getUserNum2() - amount);
  }
}

// Applies the purchase to the player's cards and then presents the card. Status 0 adds a new
// player, status 1 changes the card with the id that the server returned, and other values do
// nothing.
void WorldCupGiftListLayer::showGoumaiResult(const WorldCupGiftVo& gift, long long upgraded) {
  if (gift.getAdvancedStatus() == 0) {
    PropertyUtil::updateProperty(goods::kPlayer, gift.getBuyPlayerId(), 1);
    RecruitShow::show(this, {gained::card(goods::kPlayer, gift.getBuyPlayerId())});
  } else if (gift.getAdvancedStatus() == 1) {
    // Without that card there is nothing to change or present, but the caller still updates the
    // list.
    PlayerInstanceVo* player = user().playerDic.at(upgraded);
    if (!player) return;
    upgradePlayer(*player, gift.getAdvancedPlayerId());
    // Presents the upgraded card itself and not just a player id, so that its kept training is
    // included.
    RecruitShow::show(this, {gained::card(*player)});
  }
}

void WorldCupGiftListLayer::guizeBtnCb() { CommonRulePop::show(kRule); }
