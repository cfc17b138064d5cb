/*
 * Lets the user choose a player, shows the price of awakening him, and has the server carry it
 * out. Entering loads the held items; their arrival and a newly stored player both lead to
 * updateCost(), which compares them with the table's costs. The button checks the player, the
 * items and the coins before sending, and awakeCb() updates the card and tells the opener through
 * awakened_.
 */
#include "Scenes/Cards/Develop/AwakenLayer.h"

#include "Data/Names/Items.h"
#include "Scenes/Cards/Develop/DevelopParts.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Players/PlayerChanges.h"

namespace {

// The counts of these two items are compared with the table's two costs, whatever items the table names.
constexpr int kAwakenItems[] = {item::kGem, item::kAwakening};

bool isAwakened(const PlayerInstanceVo* player) { return player && player->getStar() == AwakenCost::kStarAfter; }

}  // namespace

bool AwakenLayer::init() {
  setUp("lp_bg.jpg", "qyjx");
  add(GmControl::createTextButton("jx", {this, &AwakenLayer::juexingBtnCallback}), Vec{320, barButtonY()}, 2);
  constexpr int kRule = 105;
  add(CommonRulePop::button(kRule), Vec{560, barButtonY()}, 2);
  root_ = addSheetWith(*this, "AwakenLayer.json", {width() / 2, top()});
  root_->get<ImageView>("bg1")->load("lp_bg3.png");
  slot_ = root_->addNode(make<develop::Slot>(TapItem::Handler(this, &AwakenLayer::cardItemCb)), 320, 780, 2);

  cost_ = AwakenCost::read();
  const auto& [first, second] = cost_.materials;
  root_->addNode(make<CostStrip>(CostLook{.step = 274, .fontSize = 0}), 310, 220)
      ->setCosts({{first.item, first.need}, {second.item, second.need}});
  needCoins_ = addCoins("needed coins", {124, 83});
  followBalance(*addCoins("coins", {460, 83}), Currency::Coin);
  return true;
}

LabelCoin* AwakenLayer::addCoins(const char* name, Vec place) {
  auto* label = root_->addNode(make<LabelCoin>("", 18.0f, Currency::Coin), place.x, place.y);
  label->setColor(colors::green);
  label->setName(name);
  return label;
}

void AwakenLayer::onEnter() {
  SubLayer::onEnter();
  // The counts arrive later and refresh only the costs; updateInfo() below fills the page without
  // waiting for them.
  held_.ask({kAwakenItems[0], kAwakenItems[1]}, {this, &AwakenLayer::updateCost});
  updateInfo();
}

void AwakenLayer::updateInfo() {
  const PlayerInstanceVo* player = user().playerDic.at(bigCardId_);
  develop::showCard(*slot_, player);
  // Without a player this is false, so an empty slot shows the "after" part, just as an awakened
  // player does.
  const bool before = player && !isAwakened(player);
  root_->get("before")->setVisible(before);
  root_->get("after")->setVisible(!before);
  updateCost();
}

void AwakenLayer::updateCost() {
  // For an awakened player nothing more is due, so the coins, the held counts and the needs are
  // all shown as 0.
  const bool done = isAwakened(user().playerDic.at(bigCardId_));
  needCoins_->setText(std::to_string(done ? 0 : cost_.coins));
  for (int i = 0; i < 2; ++i)
    showCount(*root_->get<TextView>(formatted("lab%d", i + 1)), done ? 0 : held_[kAwakenItems[i]],
              done ? 0 : cost_.materials[i].need);
}

void AwakenLayer::cardItemCb() {
  const auto list = make<ReinforceListLayer>();
  list->setAwakeCardId(bigCardId_);
  list->chooseOne({this, &AwakenLayer::setBigCard});
}

void AwakenLayer::juexingBtnCallback() {
  const PlayerInstanceVo* player = user().playerDic.at(bigCardId_);
  if (!player || request_.waiting()) return;
  // Star and level must match exactly; a higher level is refused as well.
  if (player->getStar() != AwakenCost::kStarBefore || player->getLevel() != AwakenCost::kLevel)
    return develop::toast("awake_tip2");
  // Item i is paired with cost i, so both arrays must keep the same order. Holding exactly the
  // needed number is enough: 50 held for 50 needed passes.
  for (int i = 0; i < 2; ++i)
    if (held_[kAwakenItems[i]] < cost_.materials[i].need) return develop::toast("awake_tip1");
  if (!affordsCoins(cost_.coins, OutOfMoneyPop::Training)) return;
  // The answer works with this copy, since another card may be chosen while the request is under
  // way.
  requestedId_ = bigCardId_;
  request_.ask(this, &AwakenLayer::awakeCb, &ReinforceModel::awakePlayer, requestedId_);
}

void AwakenLayer::awakeCb(ReinforceModel& model) {
  // The answer's new item counts are stored before updateInfo() runs, so the costs are redrawn
  // with them.
  held_.set(kAwakenItems[0], model.getPropNum1());
  held_.set(kAwakenItems[1], model.getPropNum2());
  if (PlayerInstanceVo* player = user().playerDic.at(requestedId_)) {
    player->setJuexingStatus(1);
    player->setQianli(model.getQianli());
    // This star is what isAwakened() tests, so it must be set before updateInfo() to switch the
    // page to its "after" part. The card is recomputed and reported only once all three fields are
    // set.
    player->setStar(AwakenCost::kStarAfter);
    recomputeCard(*player);
    playerChanged(*player);
  }
  updateInfo();
  AnimateCommon::show({"awake_jue.png", "awake_xing.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
  // The id is boxed because the callback takes an object; the local reference keeps the box alive
  // during the call.
  const auto id = make<Box<long long>>(requestedId_);
  awakened_(id.get());
}
