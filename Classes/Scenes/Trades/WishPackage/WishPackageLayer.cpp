// Packages of diamonds and of goods that the player chooses, free or for real money.
#include <algorithm>
#include <map>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Model/Trades/WishPackage/WishPackageModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/PayingPanel.h"
#include "Scenes/Common/Goods/PaidGoods.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/WishPackage/WishPackageChoosePop.h"
#include "Scenes/Trades/WishPackage/WishParts.h"

namespace {

// Shows the packages of an activity as rows and handles choosing their goods, taking free ones and
// paying for the others. Each answer with a list replaces packageVo_, redraws the rows and is
// compared with the former list to find purchases. The tag of a button or slot is the package's
// index in that list, so rows and list must stay in step. A choice is sent to the server first and
// written into the list when the answer comes. A paid package is first asked about, then handed to
// RechargeManager, and announced when a later list shows a higher count.
class WishPackageLayer : public PayingPanel {
 public:
  using PayingPanel::PayingPanel;

  bool init() override {
    constexpr float kOverStrip = 20;
    Widget* title = addLayout("WishPackageTitle.json", {width() / 2, top() + kOverStrip}, {0.5f, 1});
    countdown_ = addLeftTimer(*title, {325, 82}, {.size = 22});
    countdown_->setEndText(texts::activity("cc_show_time_0"));
    list_ = add(make<ListView>(), 0, areaBottom());
    list_->setSize(width(), areaHeight() - 180);
    return true;
  }

 private:
  using Gear = WishPackageItemVo;

  // ---- the list
  bool wantsInfo() const override { return !choosePop_; }
  // The answer goes straight to enterCb(), while that of refresh() passes through refreshed(),
  // which lets nothing but a success code through.
  void requestInfo() override {
    model_.ask(this, &WishPackageLayer::enterCb, &WishPackageModel::getActivityInfo, activityId(), true);
  }
  void refresh() override {
    // An earlier refresh that is still open is given up, so that its older list cannot arrive
    // after the new one.
    refresh_.drop();
    refresh_.send(this, &WishPackageLayer::refreshed, &WishPackageModel::getActivityInfo, activityId(), false);
  }
  void refreshed(WishPackageModel& model) {
    if (model.getCode() == code::kSuccess) enterCb(model);
  }

  void enterCb(WishPackageModel& model) {
    if (!model.packageVo) return;
    noteLoaded();
    // The former list is kept for the comparison of counts. On the first load there is none, and
    // so nothing is announced.
    const Ref<WishPackageVo> before = std::exchange(packageVo_, model.packageVo);
    updateUI();
    if (before) tellPurchases(before->infoList);
  }

  void updateUI() {
    const auto& gears = packageVo_->infoList;
    while (list_->count() > static_cast<int>(gears.size())) list_->removeLast();
    // Rows are handled in ascending order, so a missing row is inserted right at the end of the
    // list and row n belongs to package n.
    for (int place = 0; const Ref<Gear>& gear : gears) needRow(*gear, place++);
    updateRows();
    countdown_->setCustomFormat(texts::activity("timerFormat1"), CommonTimer::Days);
    countdown_->setLeftTime(packageVo_->getRemainTime());
  }

  void updateRows() {
    for (int place = 0; const Ref<Gear>& gear : packageVo_->infoList) updateCellItem(*gear, place++);
  }

  // Makes sure that a package has a row of the right look. A row is replaced when its package was taken or can be taken
  // again, since the button of a taken package loses its usual pictures.
  void needRow(const Gear& gear, int place) {
    const std::string file = gear.getSlot() < 4 ? "WishPackageItem_1.json" : "WishPackageItem_2.json";
    const std::string look = file + (gear.isTaken() ? " taken" : "");
    if (Widget* row = list_->row(place)) {
      // The name of a row records its look, for example "WishPackageItem_1.json taken". As long as
      // the name matches, the row stays and updateCellItem() merely gives it new values.
      if (row->name() == look) return;
      list_->removeRow(place);
    }
    const Ref<Widget> row = loadLayout(file);
    row->setName(look);
    list_->insert(row, place);
  }

  // Runs again on rows that are already filled, so it sets each value anew and clears a slot
  // before filling it. needRow() must have made the row before.
  void updateCellItem(const Gear& gear, int place) {
    Widget& row = *list_->row(place);
    auto* take = row.get<Button>("btn");
    take->setTag(place);
    take->onTap(this, &WishPackageLayer::buyBtnCallback);
    take->setTouchable(!gear.isTaken());
    if (gear.isTaken()) take->load("ad_btn_3t.png", "ad_btn_3t.png", "ad_btn_3t.png");
    // Being taken goes before the price, so a free package that is used up shows the text for
    // bought ones. A price below 1 counts as free, as in buyBtnCallback().
    row.get<TextView>("cost")->setText(gear.isTaken()        ? texts::activity("have_to_buy")
                                       : gear.getMoney() < 1 ? texts::activity("freeAward")
                                                             : texts::activity("price", gear.getMoney()));
    row.get<TextView>("num")->setText(formatted("%d/%d", gear.getCount(), gear.getTotleCount()));
    wish::showDiamonds(*row.get("pro0"), gear.getDiamond());
    const std::vector<int> wishes = wish::chosen(gear.getIdStr());
    for (int i = 0; i < wish::kSlots; ++i) {
      constexpr float kScale = 0.8f;
      Widget& slot = *row.get(formatted("pro%d", i + 1));
      const int id = wishes[static_cast<size_t>(i)];
      slot.setScale(kScale);
      slot.setTag(place);
      slot.onTap(this, &WishPackageLayer::chooseBtnCallback);
      // A package with 3 slots shows "pro1" to "pro3". A later slot appears only if the stored
      // choice holds an id for it, as "3-5-7-9" does for "pro4".
      slot.setVisible(id > 0 || i < gear.getSlot());
      slot.setTouchable(slot.isVisible() && !gear.isTaken());
      wish::clear(slot);
      if (const GoodsExVo* goods = gear.propList.at(id); goods && id > 0) wish::fill(slot, *goods)->refuseTouches();
    }
  }

  Ref<Gear> gearOf(const Widget& part) const {
    // A negative tag turns into a huge number here and fails the range test like an index past the
    // end. The callers get an empty Ref and do nothing.
    const auto place = static_cast<size_t>(part.tag());
    return packageVo_ && place < packageVo_->infoList.size() ? packageVo_->infoList[place] : Ref<Gear>();
  }

  // ---- the wishes
  void chooseBtnCallback(Widget* slot) {
    const Ref<Gear> gear = gearOf(*slot);
    if (!gear) return;
    currentItem_ = gear;
    // While this pop exists, wantsInfo() returns false. The pop calls packageChooseCb() only if
    // the choice has changed.
    choosePop_ = WishPackageChoosePop::show(gear, {this, &WishPackageLayer::packageChooseCb}, parent());
  }

  void packageChooseCb(const std::string& wishes) {
    // If the request is not accepted, nothing is remembered, and the values of a request that is
    // still open stay as they are.
    if (!model_.ask(this, &WishPackageLayer::selectPackageCb, &WishPackageModel::chooseAward, activityId(),
                    currentItem_->getGear(), wishes))
      return;
    refresh_.drop();  // the response to this request may lack the new choice
    // The number of the package is kept along with the text, because packageVo_ may have been
    // replaced by the time the answer arrives.
    chosenGear_ = currentItem_->getGear();
    chosenIdStr_ = wishes;
  }

  void selectPackageCb() {
    // The answer is not read for the choice. The text that was sent is written into the current
    // list, where the package is found by its number.
    for (const Ref<Gear>& gear : packageVo_->infoList)
      if (gear->getGear() == chosenGear_) gear->setIdStr(chosenIdStr_);
    updateRows();
  }

  // ---- taking a package
  void buyBtnCallback(Widget* button) {
    const Ref<Gear> gear = gearOf(*button);
    if (!gear) return;
    // This test comes before the price, so a free package also needs a choice first.
    if (gear->getIdStr().empty()) return void(CommonTip::show(texts::activity("wishPackageTip1")));
    if (gear->getMoney() >= 1) return pay(gear->getRechargeId(), {this, &WishPackageLayer::doGoumaiCallback, gear});
    // wanted_ changes only when the request is accepted, since the answer is applied to whatever
    // package it names.
    if (model_.ask(this, &WishPackageLayer::freeAwardCb, &WishPackageModel::freeAward, activityId(), gear->getGear()))
      wanted_ = gear;
  }

  void freeAwardCb(WishPackageModel& model) {
    // The count is raised at once so that the row is right before the refresh answers. If it goes
    // from 1 to 2 here and the new list also says 2, tellPurchases() sees no difference and the
    // gain is not shown twice.
    for (const Ref<Gear>& gear : packageVo_->infoList)
      if (gear->getGear() == wanted_->getGear()) gear->setCount(gear->getCount() + 1);
    updateRows();
    gain(model.awardList);
    refresh();
  }

  // pay() gets this as its callback, bound to the tapped package. The purchase itself starts in
  // onGoumaiCb(), after the server has answered about the package.
  void doGoumaiCallback(const Ref<Gear>& gear) {
    if (model_.ask(this, &WishPackageLayer::onGoumaiCb, &WishPackageModel::getBuyStatus, activityId(), gear->getGear()))
      wanted_ = gear;
  }

  void onGoumaiCb() {
    if (wanted_->isTaken()) return void(CommonTip::show(texts::activity("have_to_buy")));
    RechargeManager& payment = *RechargeManager::getInstance();
    payment.setRechargeInfo({.id = wanted_->getRechargeId(),
                             .money = wanted_->getMoney(),
                             .amount = wanted_->getMoney() * 10,
                             .product = wanted_->getPid(),
                             .buyType = RechargeManager::Gift});
    // Only a payment that recharge() reports as started is counted. It stays in payments_ until
    // tellPurchases() finds it in a new list.
    if (payment.recharge()) ++payments_[wanted_->getGear()];
  }

  // Returns the chosen goods of a paid package. Its diamonds are left out: they arrive with the next regular update
  // from the server.
  static GoodsList wishesOf(const Gear& gear) {
    GoodsList wishes;
    for (const int id : wish::chosen(gear.getIdStr())) {
      GoodsExVo* goods = id > 0 ? gear.propList.at(id) : nullptr;
      if (!goods) continue;
      // Chosen goods that contain others are replaced by their contents. If id 3 is plain and id 7
      // holds two goods, "3-7" gives three entries. A wish chosen twice is listed twice.
      const GoodsList inside(goods->propList);
      if (inside.empty())
        wishes.emplace_back(goods);
      else
        wishes.insert(wishes.end(), inside.begin(), inside.end());
    }
    return wishes;
  }

  // A payment may have been cancelled. Only the new list shows how many packages were really bought.
  void tellPurchases(const std::vector<Ref<Gear>>& before) {
    for (const Ref<Gear>& gear : before)
      for (const Ref<Gear>& now : packageVo_->infoList) {
        if (now->getGear() != gear->getGear()) continue;
        // The index operator adds an entry of 0 for a package that was never paid for, which the
        // test at the end accepts as settled.
        int& payments = payments_[gear->getGear()];
        // Both limits count. If the count rises from 1 to 3 with one open payment, the loop runs
        // once and leaves payments at 0. If the count has not risen, the payment stays open for a
        // later list.
        for (int more = now->getCount() - gear->getCount(); more > 0 && payments > 0; --more, --payments) {
          // The goods come from the former record, whose choice was in force before this list
          // arrived.
          gainPaidGoods(wishesOf(*gear));
          tellBought(texts::activity("de_goumai_succ"));
        }
      }
    if (std::ranges::all_of(payments_, [](const auto& payment) { return payment.second == 0; })) stopLooking();
  }

  ListView* list_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  Weak<Node> choosePop_;
  Ref<WishPackageVo> packageVo_;
  Ref<Gear> currentItem_;        // package whose goods are being chosen
  Ref<Gear> wanted_;             // package in the open request
  std::map<int, int> payments_;  // number of payments by package, until the list shows them as bought
  int chosenGear_ = 0;           // package whose choice was sent
  std::string chosenIdStr_;
  // Two separate requests, so that refresh_ can be dropped without losing the answer to a choice
  // or a purchase in model_.
  Pending<WishPackageModel> model_, refresh_;
};

const Door wishPackageDoor{"WishPackageLayer", [](int id) { return make<WishPackageLayer>(id); }};

}  // namespace
