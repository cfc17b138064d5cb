/*
 * Lets the player pick a number and shows what that many cost, as a sum in a currency, as a text
 * or as goods. Both show() functions build the same pop; the one for goods makes it an exchange
 * without a price. init() loads the layout and makes the holder for the cost, which showCost()
 * empties and fills again.
 */
#include "Scenes/Common/Events/ActivityComForGiftPop.h"

#include <algorithm>
#include <climits>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/text.h"

namespace {

using QuantityPop = ActivityComForGiftPop;

QuantityPop* layQuantityPop(const Ref<QuantityPop>& pop, Node* parent) {
  constexpr int kOverScreen = 20;
  if (!parent) parent = LayerController::getInstance()->getCurLayer();
  // A parent that is not on stage could not show the pop, so the running stage takes it instead.
  return parent && parent->isOnStage() ? Pop::over(parent, pop, kOverScreen) : Pop::over(stage::running(), pop);
}

}  // namespace

ActivityComForGiftPop* ActivityComForGiftPop::show(Call<int> chosen, int most, const Cost& cost, Node* parent) {
  return layQuantityPop(make<QuantityPop>(chosen, most, cost, GoodsList{}), parent);
}

ActivityComForGiftPop* ActivityComForGiftPop::show(Call<int> chosen, int most, const GoodsList& cost, Node* parent) {
  return layQuantityPop(make<QuantityPop>(chosen, most, Cost{.buys = false}, cost), parent);
}

ActivityComForGiftPop::ActivityComForGiftPop(Call<int> chosen, int most, const Cost& cost, GoodsList goods)
    : CountPop(chosen, most), cost_(cost), goods_(std::move(goods)) {}

bool ActivityComForGiftPop::init() {
  static constexpr Step kSteps[] = {{"btn_sub", -1}, {"btn_add", 1}, {"btn_sub_ten", -10}, {"btn_add_ten", 10}};
  if (!setUpCount({.layout = "ActivityComForGiftPop.json", .steps = kSteps})) return false;
  costHolder_ = root_->get("node_pro")->addNode(make<Node>());
  const TextKey hint = cost_.buys ? TextKey{texts::activity, "buy_input_tip"} : cost_.hint;
  if (hint) root_->get<TextView>("lab_title")->setText(hint.text());
  if (cost_.buys) root_->get<Button>("btn_duihuan")->load("goumai002_1t.png", "goumai002_2t.png", "goumai002_3t.png");
  showCost();
  return true;
}

void ActivityComForGiftPop::showCost() {
  // There is nowhere to draw before init() has made the holder; init() calls this again
  // afterwards.
  if (!costHolder_) return;
  // Widened before multiplying: a price of 300000 times 10000 is 3000000000, too much for an int.
  const long long sum = static_cast<long long>(cost_.price) * count();
  costHolder_->removeAll();
  if (!goods_.empty()) return showCostGoods();
  if (cost_.text) root_->get<TextView>("lab_cost")->setText(cost_.text.text(sum));
  if (cost_.coin == Currency::None) return;
  auto* cost = costHolder_->add(make<LabelCoin>(std::to_string(sum), 20.0f, cost_.coin), 30, 40);
  cost->setColor(colors::white);
  cost->setName("cost");
}

void ActivityComForGiftPop::showCostGoods() {
  constexpr float kWidth = 50, kStep = 60;
  float x = 30;
  for (const Ref<GoodsVo>& one : goods_) {
    const auto* described = as<GoodsExVo>(one.get());
    // Works on a copy, since changing the stored goods would multiply them again at the next
    // count: 5 pieces for 3 become 15, and then 60 for 4 instead of 20. A GoodsExVo is copied as
    // such to keep its additional data.
    const Ref<GoodsVo> all = described ? Ref<GoodsVo>(make<GoodsExVo>(*described)) : make<GoodsVo>(*one);
    all->setGoodsNum(static_cast<int>(std::min<long long>(1LL * one->getGoodsNum() * count(), INT_MAX)));
    const Ref<TapItem> icon = goodsIcon(*all, {.counts = true});
    // Goods without an icon leave no gap, because x moves on only after an icon was added.
    if (!icon) continue;
    // Brings icons of different sizes to a width of 50; the lower limit of 1 avoids a division by
    // zero.
    icon->setScale(kWidth / std::max(icon->width(), 1.0f));
    costHolder_->add(icon, x, 30);
    x += kStep;
  }
}
