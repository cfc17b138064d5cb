/*
 * Supplies the growth screens with small builders for heads, goods and buttons, and with a board
 * of costs. addCost() stores each cost with its label, askCounts() requests the held numbers, and
 * the reply runs showCounts(), which rewrites every label. Coins are read from the team info
 * instead of held_, so each check treats them apart.
 */
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

namespace honourGrowth {

std::string numberedText(const char* keyFormat, int number) { return texts::reinforce(formatted(keyFormat, number)); }

// The name counts from 1 and the tag from 0: index 0 gives "slot 1" with tag 0.
HeadSlot* addSlot(Node& on, int index, Vec place, float scale, const TapItem::Handler& tap) {
  auto* slot = on.add(make<HeadSlot>(formatted("slot %d", index + 1), scale, tap), place);
  slot->card().setTag(index);
  return slot;
}

CardSmallItem* addHead(Node& on, const Card& card, Vec place, float scale) {
  auto* head = on.add(make<CardSmallItem>(), place);
  head->setConfigData(make<ConfigCardItem>(card));
  head->setScale(scale);
  return head;
}

void addGoods(Node& on, int item, Vec place, float nameBelow) {
  const GoodsVo goods(goods::kItem, item);
  if (Node* icon = on.add(goodsIcon(goods, {.tells = true}), place)) icon->setScale(kHeadScale);
  addText(on, goodsName(goods), place - Vec{0, nameBelow}, {.size = 18, .anchor = 0.5f});
}

void showHeld(Label& label, long long held, long long need) {
  label.setText(std::to_string(held) + "/" + std::to_string(need));
  // Reaching the need is enough for green: 5/5 is green, 4/5 red.
  label.setColor(held < need ? colors::red : colors::green);
}

void addBarButtons(Node& page, const Ref<Node>& main, int rule) {
  const float y = barButtonY();
  page.add(main, 320, y);
  page.add(CommonRulePop::button(rule), Vec{560, y}, 2);
}

void offerCoins() { OutOfMoneyPop::show(code::kNoCoins, "", OutOfMoneyPop::Training); }

void playSuccess(const char* first, const char* second, bool touchCloses, const Call<>& done) {
  AnimateCommon::show({first, second, "skillBreak_cheng.png", "skillBreak_gong.png"}, done, touchCloses);
}

void CostBoard::clear(std::string fixedText) {
  removeAll();
  // The entries point to labels that were just removed, so they have to go too.
  entries_.clear();
  fixed_ = std::move(fixedText);
}

void CostBoard::addCost(int item, int need, float x, float nameBelow) {
  addGoods(*this, item, {x, 65}, nameBelow);
  // The count stands 20 below the name: with nameBelow 55 the name is at y 10 and the count at
  // -10.
  entries_.push_back({item, need, addText(*this, "", {x, 45 - nameBelow}, {.size = 18, .anchor = 0.5f})});
  entries_.back().count->setName(formatted("cost %d", item));
  showCounts();
}

void CostBoard::onEnter() {
  Node::onEnter();
  showCounts();
  // Costs added before the board came on stage were not asked for then, so this catches up.
  askCounts();
}

void CostBoard::askCounts() {
  if (!isOnStage() || !fixed_.empty()) return;
  std::vector<int> items;
  for (const Entry& entry : entries_) items.push_back(entry.item);
  held_.ask(items, {this, &CostBoard::showCounts});
}

bool CostBoard::covers(const Entry& entry) const {
  // At a price of 500 coins, 500 fail and 501 pass, while 500 pieces of an item do cover a need of
  // 500.
  return entry.item == item::kCoin ? user().teamInfo.getCoin() > entry.need : held_[entry.item] >= entry.need;
}

// Other items are passed over, so a board without a coin cost returns true.
bool CostBoard::hasCoins() const {
  return std::ranges::all_of(entries_,
                             [this](const Entry& entry) { return entry.item != item::kCoin || covers(entry); });
}

// False for an item that is not among the costs, however many the club holds.
bool CostBoard::has(int item) const {
  return std::ranges::any_of(entries_, [&](const Entry& entry) { return entry.item == item && covers(entry); });
}

// The counterpart of hasCoins(): coins are passed over, and a board without item costs returns
// true.
bool CostBoard::hasGoods() const {
  return std::ranges::all_of(entries_,
                             [this](const Entry& entry) { return entry.item == item::kCoin || covers(entry); });
}

void CostBoard::showCounts() {
  for (const Entry& entry : entries_) {
    const long long held = entry.item == item::kCoin ? user().teamInfo.getCoin() : held_[entry.item];
    entry.count->setText(fixed_.empty() ? Util::shortNumber(held) + "/" + Util::shortNumber(entry.need) : fixed_);
    // The colour follows covers(), not the two numbers shown, so coins that equal the price are
    // red.
    entry.count->setColor(!fixed_.empty() || covers(entry) ? colors::green : colors::red);
  }
}

}  // namespace honourGrowth
