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
  return parent && parent->isOnStage() ? Pop::over(parent, pop, kOverScreen) : Pop::over(stage::running(), pop);
}

constexpr float kCountX = 235;

}  // namespace

ActivityComForGiftPop* ActivityComForGiftPop::show(int most, const Cost& cost, Node* parent) {
  return layQuantityPop(make<QuantityPop>(most, cost, GoodsList{}), parent);
}

ActivityComForGiftPop* ActivityComForGiftPop::show(int most, const GoodsList& cost, Node* parent) {
  return layQuantityPop(make<QuantityPop>(most, Cost{.buys = false}, cost), parent);
}

ActivityComForGiftPop::ActivityComForGiftPop(int most, const Cost& cost, GoodsList goods)
    : maxNum_(most), cost_(cost), goods_(std::move(goods)) {}

bool ActivityComForGiftPop::init() {
  if (!setUp({.board = "", .priority = -131})) return false;
  root_ = addLayout("ActivityComForGiftPop.json");
  root_->get<ImageView>("img_bg")->load("commonpop.png");
  costHolder_ = root_->get("node_pro")->addNode(make<Node>());
  for (const auto& [name, step] :
       {std::pair{"btn_sub", -1}, {"btn_add", 1}, {"btn_sub_ten", -10}, {"btn_add_ten", 10}}) {
    root_->get(name)->setTag(step);
    root_->get(name)->onTouch(this, &QuantityPop::numBtnCallback);
  }

  const TextKey hint = cost_.buys ? TextKey{texts::activity, "buy_input_tip"} : cost_.hint;
  if (hint) root_->get<TextView>("lab_title")->setText(hint.text());
  auto* confirm = root_->get<Button>("btn_duihuan");
  if (cost_.buys)
    confirm->load("goumai002_1t.png", "goumai002_2t.png", "goumai002_3t.png");
  else
    confirm->load("cp_dh_1t.png", "cp_dh_2t.png", "cp_dh_3t.png");
  confirm->onTap(this, &QuantityPop::duihuanBtnCallback);
  auto* cancel = root_->get<Button>("btn_close");
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &QuantityPop::closeBtnCallback);

  addEditBox();
  setCount(1);
  return true;
}

// Unseen over the count. While the player types it stands aside, and the count follows.
void ActivityComForGiftPop::addEditBox() {
  auto* box = root_->addNode(make<EditBox>(Size{200, 40}, "EMPTY.png"), kCountX, 189);
  box->setAnchor(0.5f, 0.5f);
  box->setName("typed count");
  box->setFont(24, colors::white);
  box->setMode(EditBox::Mode::Number);
  box->setDelegate(this);
  box->setTouchPriority(buttonPriority());
}

void ActivityComForGiftPop::editBoxBegan(EditBox* box) {
  box->setX(-2000);
  box->setText(std::to_string(count_));
}

void ActivityComForGiftPop::editBoxChanged(EditBox*, const std::string& text) {
  const int typed = toInt(text);
  setCount(typed <= 0 ? 1 : std::min(typed, maxNum_));
}

void ActivityComForGiftPop::editBoxReturned(EditBox* box) {
  editBoxChanged(box, box->text());
  box->setText("");
  box->setX(kCountX);
}

void ActivityComForGiftPop::numBtnCallback(Widget* button, TouchEvent event) {
  constexpr float kLongPress = 0.3f, kRepeat = 0.1f;
  if (event == TouchEvent::Moved) return;
  unschedule(&QuantityPop::calcateInputNum);
  if (event != TouchEvent::Began) return;
  step_ = button->tag();
  schedule(&QuantityPop::calcateInputNum, kRepeat, timers::kForEver, kLongPress + kRepeat);
  calcateInputNum();
}

void ActivityComForGiftPop::calcateInputNum() {
  const long long wanted = static_cast<long long>(count_) + step_;
  if (wanted > maxNum_ || wanted < 1) unschedule(&QuantityPop::calcateInputNum);
  setCount(wanted > maxNum_ ? maxNum_ : static_cast<int>(std::max(wanted, 1LL)));
}

void ActivityComForGiftPop::setCount(int count) {
  count_ = count;
  root_->get<TextView>("lab_num")->setText(count);
  showCost();
}

void ActivityComForGiftPop::showCost() {
  const long long sum = static_cast<long long>(cost_.price) * count_;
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
    const Ref<GoodsVo> all = described ? Ref<GoodsVo>(make<GoodsExVo>(*described)) : make<GoodsVo>(*one);
    all->setGoodsNum(static_cast<int>(std::min<long long>(1LL * one->getGoodsNum() * count_, INT_MAX)));
    const Ref<TapItem> icon = goodsIcon(*all, {.counts = true, .priority = -50});
    if (!icon) continue;
    icon->setScale(kWidth / std::max(icon->width(), 1.0f));
    costHolder_->add(icon, x, 30);
    x += kStep;
  }
}

void ActivityComForGiftPop::duihuanBtnCallback() {
  if (count_ < 1) return void(CommonTip::show(texts::activity("rfg_input_tip")));
  notifications::post("ActivityComForGiftDuiHuan", count_);
  close();
}

void ActivityComForGiftPop::closeBtnCallback() {
  close();
  notifications::post("ActivityComForGiftClose");
}
