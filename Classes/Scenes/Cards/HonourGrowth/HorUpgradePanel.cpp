/*
 * Raises an honour player one level at a time, up to the cap that his star sets. showPrice reads
 * the next level's row and shows either the level button or the breakthrough button; both lead to
 * levelupCallback, which checks the cap and the costs before it sends the request. The reply is
 * applied to the player it was sent for.
 */
#include "Scenes/Cards/HonourGrowth/HorUpgradePanel.h"

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Helpers/Util.h"

using namespace honourGrowth;

namespace {

constexpr int kLevelRule = 140;

// Without a star row the present level is the cap, so no further level is offered.
int levelCapOf(const PlayerInstanceVo& card) {
  const auto row = starRow(card.getStar());
  return row ? row->getMaxLevel() : card.getLevel();
}

}  // namespace

bool HorUpgradePanel::init() {
  setUp({HorReinforceList::Step::Level, "hp_ref_sjTitle2.png", "hp_ref_level", "hp_ref_level_limit",
         "hp_ref_sjTitle1.png"});
  costs_ = price_->add(make<CostBoard>());
  const auto buttons = make<Node>();
  levelUp_ = buttons->add(GmControl::createTextButton("shengji", {this, &HorUpgradePanel::levelupCallback}));
  breach_ = buttons->add(GmControl::createTextButton("tupo", {this, &HorUpgradePanel::levelupCallback}));
  addBarButtons(*this, buttons, kLevelRule);
  updateView();
  return true;
}

// The top needs both the last star and its highest level. A player at the cap of a lower star is
// not at the top, as another star lets him go on.
bool HorUpgradePanel::isAtTop(const Card& card) const {
  const auto row = starRow(card.getStar());
  return !row || (row->getNextStar() == 0 && row->getMaxLevel() == card.getLevel());
}

void HorUpgradePanel::showFacts(const Card& card) {
  const bool top = isAtTop(card);
  board_->get<TextView>("upper")->setText(card.getLevel());
  board_->get<TextView>("lower")->setText(texts::reinforce("hp_ref_level_tip"));
  if (!top) addNext("upper", std::to_string(card.getLevel() + 1), true);
  addText(*marks_, formatted(top ? "%d(MAX)" : "%d", levelCapOf(card)), endOf("lower"), {.color = colors::green});
}

void HorUpgradePanel::showPrice(const Card* card) {
  const auto next = card ? levelRow(card->getLevel() + 1) : Ref<HorReinforceLevelVo>();
  const bool breach = card && (!next || !next->getBreachPop().empty());
  std::string price = next ? next->getLevelPop() : "713-0#1143-0";
  // A breakthrough costs its own price on top of the level's, so its entries are appended.
  if (next && breach) price += "#" + next->getBreachPop();
  levelUp_->setVisible(!breach);
  breach_->setVisible(breach);

  costs_->clear(next ? "" : card ? "MAX" : "0/0");
  const auto entries = Util::split(price, "#");
  // Centres the entries on 0, 150 apart: two entries stand at 75 - 150 = -75 and at 75.
  float x = 75 - 75 * static_cast<float>(entries.size());
  for (const std::string& entry : entries) {
    for (const Cost& cost : costsOf(entry)) costs_->addCost(cost.item, cost.need, x, 55);
    x += 150;
  }
  costs_->askCounts();
}

void HorUpgradePanel::levelupCallback() {
  if (!card()) return reinforceTip("hp_ref_noplayer");
  // Has to precede the cap check, which a player at the top would also meet and so get the wrong
  // tip.
  if (isAtTop(*card())) return reinforceTip("hp_ref_levelMaxTip2");
  if (card()->getLevel() == levelCapOf(*card())) return reinforceTip("hp_ref_levelMaxTip");
  if (!costs_->hasCoins()) return offerCoins();
  // Tested before hasGoods, so that a lack of experience gets its own tip and not the general one.
  if (!costs_->has(item::kHonourExperience)) return reinforceTip("hp_ref_jybz");
  if (!costs_->hasGoods()) return reinforceTip("notEnoughProperty");
  if (request_.ask(this, &HorUpgradePanel::onHorPlayerUpgradeCb, &ReinforceModel::horPlayerUpgrade, playerId_))
    sentId_ = playerId_;
}

void HorUpgradePanel::onHorPlayerUpgradeCb(ReinforceModel& model) {
  takeBalances(model);
  if (Card* grown = cardOf(sentId_)) {
    stepUp(*grown);
    cardGrew(*grown);
  }
  playSuccess("equipUpgrade_shen.png", "equipUpgrade_ji.png", true);
  updateView();
  changed(nullptr);
}
