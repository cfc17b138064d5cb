/*
 * Shows a player, a target or a change of items, and the costs of an assessment with what the user
 * owns. showCosts builds the cost list and asks held_ for the item counts; updateCost then writes
 * the labels and sets covered_, and updateCounts repeats this when counts change.
 */
#include "Scenes/Staff/TeensTraining/AssessPanel.h"

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widgets.h"

namespace {

// Labels are numbered from 1. A null result marks the end of the labels, which showCosts uses to
// stop its loop.
TextView* costLabel(Widget& board, size_t index) {
  return board.get("panel")->find<TextView>(formatted("lab%d", index + 1));
}

}  // namespace

void AssessPanel::showPlayer(const PlayerInstanceVo& player) {
  board_->get<TextView>("lab_name")->setText(player.getName());
  board_->get<ImageView>("player")->load(formatted("%dt.png", player.getImage()));
}

void AssessPanel::showText(const std::string& text) { showItems(text, ""); }

void AssessPanel::showItems(const std::string& from, const std::string& to) {
  TextView &left = *board_->get<TextView>("lab_target1"), &right = *board_->get<TextView>("lab_target2");
  Widget& arrow = *board_->get("img_arr");
  // With no "from" the single value moves to the left label, and the arrow is hidden because the
  // right one is empty.
  left.setText(from.empty() ? to : from);
  right.setText(from.empty() ? "" : to);
  arrow.setVisible(!right.text().empty());
  putBehind(arrow, left);
  putBehind(right, arrow);
}

void AssessPanel::showCosts(const TeensPlayerAssessVo& row) {
  covered_ = true;
  costs_ = teens::itemsOf(row.getProp());
  std::vector<int> items;
  for (const Ref<GoodsVo>& cost : costs_) items.push_back(cost->getGoodsId());
  // Coins are added after the item ids were collected, so held_ is not asked for them; updateCost
  // reads them from teamInfo.
  if (row.getCoin() > 0) costs_.push_back(make<GoodsVo>(goods::kItem, item::kCoin, row.getCoin()));

  for (size_t i = 0; TextView* label = costLabel(*board_, i); ++i) label->setText("");
  showGoods(*board_->get("panel"), costs_, {.first = {248, 48}, .width = 48, .step = -90, .counts = false});
  held_.ask(items, {this, &AssessPanel::updateCost});
  if (items.empty()) updateCost();  // only coins are needed, whose number is known
}

void AssessPanel::updateCounts(const IntDictionary& left) {
  for (auto [item, count] : left) held_.set(static_cast<int>(item), count.value);
  updateCost();
}

void AssessPanel::updateCost() {
  covered_ = true;
  for (size_t i = 0; i < costs_.size(); ++i) {
    const int item = costs_[i]->getGoodsId(), need = costs_[i]->getGoodsNum();
    const long long have = item == item::kCoin ? user().teamInfo.getCoin() : held_[item];
    // One missing cost is enough to clear covered_, and a cost without a label still counts.
    if (have < need) covered_ = false;
    TextView* label = costLabel(*board_, i);
    if (!label) continue;
    label->setText(item == item::kCoin ? getShowCoinNum(have) + "/" + getShowCoinNum(need)
                                       : formatted("%lld/%d", have, need));
    label->setColor(have < need ? teens::kRed : colors::green);
  }
}

std::string AssessPanel::getShowCoinNum(long long coins) {
  constexpr long long kWan = 10'000, kYi = 100'000'000;
  // The division drops the rest: 9,999 is shown in full, 19,999 as 1 with the kWan text and
  // 250,000,000 as 2 with the kYi text. Two different amounts can therefore look equal, while the
  // colour in updateCost follows the exact numbers.
  if (coins < kWan) return std::to_string(coins);
  return coins < kYi ? texts::teens("reset_coin_w", coins / kWan) : texts::teens("reset_coin_y", coins / kYi);
}
