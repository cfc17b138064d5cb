/*
 * Builds the frame that the transfer pages share and keeps its option marks, price and item counts
 * in step. A tap on an option goes through onOption() to the virtual toggle(), and updateCost()
 * then redraws the marks and whatever the subclass's price() returns. Counts live in items_: they
 * are loaded on entering, set after a transfer, or received from the other page by notification.
 * setUp() creates the widgets that the other methods use, so it has to run first.
 */
#include "Scenes/Cards/Transfer/TransferPage.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"

namespace {

const CostLook kTransferCosts{.step = 192, .fontSize = 0, .tooFew = colors::white};

}  // namespace

void TransferPage::setUp(const Kind& kind) {
  kind_ = kind;
  root_ = addSheetWith(*this, kind.layout, {width() / 2, top()}, {.lowest = kind.coinsY - 10});
  root_->get<ImageView>("bg1")->load("awaed_pop1.png");
  for (const char* name : {"bg2", "bg3", "bg4"}) root_->get<ImageView>(name)->load("fierce_bg2.png");
  root_->get("btn_yulang")->onTap(this, &TransferPage::onPreview);
  addOptions(TransferOptions::kFirst, *root_->get("bg2"), kind.firstButtons);
  addOptions(TransferOptions::kSecond, *root_->get("bg3"), kind.secondButtons);

  items_ = root_->addNode(make<CostStrip>(kTransferCosts), 320, 150);
  items_->onCounts({this, &TransferPage::onCounts});
  coinCost_ = root_->addNode(make<LabelCoin>("", 18.0f, Currency::Coin, true), 20, kind.coinsY);
  coinCost_->setName("coin cost");
  LabelCoin* owned = root_->addNode(make<BalanceLabel>(texts::reinforce("tr_own_coin"), 18.0f, Currency::Coin, false),
                                    width() - 20, kind.coinsY);
  for (LabelCoin* label : {coinCost_, owned}) label->setColor(colors::white);

  const float y = barButtonY();
  ControlButton* transfer = add(GmControl::createTextButton(kind.button, {this, &TransferPage::onTransfer}), 320, y);
  transfer->setName("transfer");
  add(CommonRulePop::button(kind.rule), 560, y);
  if (kind.hears) observe(kind.hears, &TransferPage::updateCoin);
  observe(kPreviewShown, &TransferPage::onPreviewShown);
}

void TransferPage::onEnter() {
  ScreenPage::onEnter();
  // Asked before inList_ is reset, or a return from a list would look like a new visit and load
  // the counts again. A preview is not ended here but by its own notification.
  if (!isAway()) items_->askCounts(kind_.countedItems);
  inList_ = false;
  showCards();
}

void TransferPage::onPreviewShown(Object* shown) {
  const auto* flag = as<Box<bool>>(shown);
  // A posted object that is no Box<bool> counts as a closed preview.
  previewOpen_ = flag && flag->value;
}

// ---- options

void TransferPage::addOptions(TransferOptions::Group group, Widget& holder, int buttons) {
  // The layout has a fixed number of buttons, named from "btn1". With 3 buttons and 2 options,
  // "btn3" is hidden and stays out of buttons_; options beyond the last button get none.
  const std::vector<long long> types = options_.groups[group].keys();
  for (size_t i = 0; i < static_cast<size_t>(buttons); ++i) {
    Widget& button = *holder.get(formatted("btn%d", i + 1));
    button.setVisible(i < types.size());
    if (i >= types.size()) continue;
    const TransferItemVo& option = *options_.groups[group].at(types[i]);
    button.setTag(option.getType());
    button.get<TextView>("lab")->setText(option.getDesc());
    button.onTap(this, &TransferPage::onOption);
    buttons_.emplace_back(&button, group);
  }
}

void TransferPage::onOption(Widget* tapped) {
  // Compared by widget, because a tag names an option only together with its group.
  for (const auto& [button, group] : buttons_)
    if (button == tapped) toggle(*options_.groups[group].at(button->tag()), group);
  updateCost();
}

// ---- the price

void TransferPage::updateCost() {
  // The lookup can't miss, as each tag was taken from an option of the same group.
  for (const auto& [button, group] : buttons_)
    button->get("img")->setVisible(options_.groups[group].at(button->tag())->getSelect());
  const TransferPrice now = price();
  coinCost_->setText(texts::reinforce("tr_cost_coin", now.coin));
  // A price has exactly two items here, and their order decides which one "lab_pro1" and
  // "lab_pro2" show.
  items_->setCosts({{now.items[0], now.needs[0]}, {now.items[1], now.needs[1]}});
  for (size_t i = 0; i < now.items.size(); ++i)
    showCount(*root_->get<TextView>(formatted("lab_pro%d", i + 1)), isReady() ? items_->count(now.items[i]) : 0,
              now.needs[i], kTransferCosts);
}

// The club needs at least one of each item, even if the transfer costs none.
bool TransferPage::canPay() const {
  // Items are checked before coins, and the first shortage ends the check, so only one message
  // appears. With a need of 0 and a count of 0, 0 < max(0, 1) already refuses.
  const TransferPrice now = price();
  for (size_t i = 0; i < now.items.size(); ++i)
    if (items_->count(now.items[i]) < std::max(now.needs[i], 1)) return reinforceTip("tr_tip2"), false;
  return affordsCoins(now.coin, OutOfMoneyPop::Training);
}

void TransferPage::onCounts() {
  // The other page may have been built with an older count, so a freshly loaded one is passed on
  // as well.
  tellCount();
  updateCost();
}

void TransferPage::setCount(int item, int count) {
  items_->setCount(item, count);
  // Only this item is shared between the pages; other counts stay local.
  if (item == item::kTransfer) tellCount();
}

void TransferPage::tellCount() {
  if (kind_.tells)
    notifications::post(kind_.tells, make<GoodsVo>(goods::kItem, item::kTransfer, items_->count(item::kTransfer)));
}

void TransferPage::updateCoin(Object* posted) {
  // Written straight to the strip. setCount() would post the count again, back to the page that it
  // came from.
  if (const auto* goods = as<GoodsVo>(posted)) items_->setCount(goods->getGoodsId(), goods->getGoodsNum());
  updateCost();
}

// ---- success

void TransferPage::celebrate(const GoodsList& returned) {
  // Kept until the animation is over, when showReturned() needs it.
  returned_ = returned;
  updateCost();
  AnimateCommon::show({"ntr_chuan.png", "ntr_cheng.png", "skillBreak_cheng.png", "skillBreak_gong.png"},
                      {this, &TransferPage::showReturned});
}

void TransferPage::showReturned() {
  // The exchange empties returned_ as it hands the goods over, so they are shown once. Without
  // goods no pop opens.
  if (!returned_.empty()) PropertyPop::show(std::exchange(returned_, {}));
}
