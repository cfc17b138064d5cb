/*
 * Runs a shop from loading its goods to booking a purchase, steered by the ShopKind it was given.
 * A loaded list goes through setGoods() into goodsDic_ and rows_, from which fillCell() builds the
 * rows. A tap on a buy button passes isOver() and choose(), perhaps a question for the quantity,
 * and then requestPurchase(); onBuyCb() books the result and shows the rows again. Lists,
 * purchases and resets share mall_, so askAnew() waits while it is busy. The last two also share
 * ordered_, which tells their replies which goods were meant.
 */
#include "Scenes/Common/Shop/ShopPage.h"

#include <algorithm>
#include <climits>
#include <utility>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Goods.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Common/Shop/ShopRow.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

ShopPage::ShopPage(const ShopKind& kind) : kind_(kind) {}

ShopPage::~ShopPage() {
  if (visited_ && kind_.marksVisit) user().setEnterStoreStatus(0);
}

bool ShopPage::init() {
  const float low = bottom() + 30, high = kind_.alone ? ScreenPage::top() : top();
  list_ = add(make<MixedRowList>(Size{640, high + 2 - low}, MixedRowList::Fill{this, &ShopPage::fillCell}), 10, low);
  list_->setName("goods list");
  addFoot();
  return true;
}

void ShopPage::addFoot() {
  constexpr Color kYellow{255, 255, 0};
  if (kind_.balance) {
    // Without a purse the label starts with 0, and gets its real number when a reply calls
    // updateScore().
    const std::string text = kind_.balance.text(kind_.purse ? user().teamInfo.*kind_.purse : 0);
    auto* label = add(make<LabelCoin>(text, 20.0f, kind_.coin), Vec{kind_.balanceX, footY()}, 11);
    label->setColor(kYellow);
    label->setName("balance");
    balance_ = label;
  }
  if (kind_.countdown) {
    timer_ = add(make<CommonTimer>(), 540, footY());
    timer_->setColor(kYellow);
    timer_->setCustomFormat(kind_.countdown.text(), CommonTimer::HoursMinutesSeconds);
    timer_->onRunOut({this, &ShopPage::timerEndCb});
    timer_->thenAsk({this, &ShopPage::delayJump});
  }
}

void ShopPage::onEnter() {
  HubPage::onEnter();
  // visited_ has to be read before it is set below. On the first visit this is therefore false,
  // and the balance of a currency item is loaded even if the entry flag was set.
  const bool backFromInfo = user().getEntryInfo() && visited_;
  user().setEntryInfo(false);
  visited_ = true;
  isClosed_ = false;
  if (kind_.marksVisit) user().setEnterStoreStatus(1);
  if (kind_.currencyItem && !backFromInfo)
    currency_.ask(this, &ShopPage::onGetPropertyNumCb, &PropertyModel::getPropertyNum, kind_.currencyItem);
  if (stale_ || rows_.empty() || loadedState_.isOld()) requestGoods();
}

void ShopPage::onExit() {
  // The question was opened with parent(), not with this page, so it is closed here explicitly.
  closeQuantityPop();
  HubPage::onExit();
}

void ShopPage::refreshPanel(bool shown) {
  if (!shown) setGoods({});
  // Has to follow setGoods({}), which clears stale_. Otherwise a hidden page would forget that its
  // goods are outdated.
  stale_ = true;
  if (shown) requestGoods();
}

// ---- the list

void ShopPage::requestGoods() {
  mall_.send(this, &ShopPage::onGetMallGoodsListCb, &MallModel::getNewMallGoodsList, kind_.mallType);
}

void ShopPage::onGetMallGoodsListCb(MallModel& model) {
  if (timer_ && model.getCode() == MallModel::kClosed) {
    // The closing was already announced, by the timer or by an earlier reply, so a second toast
    // and a second jump are avoided. onEnter() or a list with time left clears the flag.
    if (isClosed_) return;
    timerEndCb();
    run(act::sequence({act::delay(1.5f), act::call(this, &ShopPage::delayJump)}));
    return;
  }
  // After a failure the old rows stay. stale_ is not cleared either, so a refresh that failed is
  // repeated when the page enters again.
  if (CommonTip::showFailure(model)) return;
  setGoods(model.mallGoodsDic);
  if (model.score) updateScore(*model.score);
  if (model.getRemainingTime() > 0) isClosed_ = false;
  if (timer_) timer_->setLeftTime(model.getRemainingTime());
}

void ShopPage::setGoods(const Dictionary<MallGoodsVo>& goods) {
  stale_ = false;
  loadedState_.note();
  goodsDic_ = goods;
  rows_.clear();
  // The rows refer to the same objects as goodsDic_. A bought count that is changed there shows up
  // as soon as showRows() builds the rows again.
  for (auto [id, entry] : goodsDic_) rows_.emplace_back(&entry);
  showRows();
  // Has to come after goodsDic_ was replaced, because it looks up the chosen goods in the new
  // list.
  if (quantityPop_) followOffer();
}

void ShopPage::showRows() { list_->setRows(rows_.size(), ShopRow::kHeight); }

void ShopPage::fillCell(Node& cell, size_t index) { fillRow(*cell.add(make<ShopRow>(rows_[index]))); }

// The price is added before the button, since addBuyButton() passes on the price node that
// addCoinPrice() has stored. Goods that are sold out get a reset button if the shop has askReset,
// otherwise a disabled buy button.
void ShopPage::fillRow(ShopRow& row) {
  const MallGoodsVo& goods = row.goods();
  const bool discounted = kind_.coinPrice && goods.getDiscountPrice() > 0;
  row.addIcon(kind_.origin, kind_.opensPackages ? Call<Node*>(this, &ShopPage::packageCallback) : nullptr);
  addText(row, goods.getName(), {118, 80}, {.size = 22});
  if (kind_.coinPrice)
    row.addCoinPrice(kind_.coin, {kind_.coinPriceX, 40}, discounted, kind_.coinPriceGap);
  else
    row.addPrice(kind_.price, kind_.priceX);
  kind_.limit ? row.addLimit(kind_.limit) : row.addLimit(kind_.limitByType);
  discounted ? row.addDiscountBadge() : row.addHotBadge();
  if (discounted) addDiscountTimer(row);
  if (kind_.askReset && goods.isSoldOut())
    row.addResetButton({this, &ShopPage::resetCallback});
  else
    row.addBuyButton({this, &ShopPage::goumaiCallback});
}

void ShopPage::addDiscountTimer(ShopRow& row) {
  if (row.goods().getRemainingTime() <= 0) return;
  row.addTimer(GoodsTimer::Discount,
               row.goods().getFinishTime() > 0 ? Call<GoodsTimer*>(this, &ShopPage::onOfferEnd) : nullptr);
}

void ShopPage::onOfferEnd() { scheduleOnce(&ShopPage::askAnew, kAfterEnd); }

// While a request is open on mall_, tries again every kAfterEnd seconds. The reload thus comes
// after the reply to a purchase, which still needs its goods.
void ShopPage::askAnew() {
  if (mall_.waiting())
    scheduleOnce(&ShopPage::askAnew, kAfterEnd);
  else
    refreshPanel(true);
}

void ShopPage::packageCallback(Node* icon) {
  PropertyPop::showProperty(texts::popup("libao"), as<MallGoodsVo>(icon->userObject())->packageList, parent(), true);
}

void ShopPage::updateScore(int balance) {
  if (balance_) balance_->setText(kind_.balance.text(balance));
  if (!kind_.purse) return;
  // The team's data is changed before the notification, so that its receivers read the new
  // balance. Shops without a purse have returned above, and change nothing but their label.
  user().teamInfo.*kind_.purse = balance;
  notifications::post("teaminfo");
}

void ShopPage::onGetPropertyNumCb(PropertyModel& model) { updateScore(model.getPropNum()); }

void ShopPage::timerEndCb() {
  isClosed_ = true;
  closeQuantityPop();
  if (kind_.closed) CommonTip::show(kind_.closed.text());
}

void ShopPage::delayJump() { notifications::post("updateStorelayer"); }

// ---- a purchase

void ShopPage::goumaiCallback(Control* button) {
  auto& goods = *as<MallGoodsVo>(button->userObject());
  if (!isOver(goods)) choose(goods);
}

// Returns whether the offer or its discount has ended. If so, shows a toast, and loads the new list.
bool ShopPage::isOver(const MallGoodsVo& goods) {
  // A finish time of 0 or less means that the offer has no end. With a finish time of 100, a
  // purchase passes at 99; at 100 and 101 the tap gets just the toast; from 102 on, kAfterEnd has
  // passed and the list is requested too.
  if (goods.getFinishTime() <= 0 || goods.getFinishTime() > serverNow()) return false;
  CommonTip::show("优惠已结束，请重新确认");
  if (goods.getFinishTime() + kAfterEnd <= serverNow()) scheduleOnce(&ShopPage::askAnew, 0);
  return true;
}

void ShopPage::choose(MallGoodsVo& goods) {
  const int privilege = user().teamInfo.getPrivilege();
  // For privileged goods, the values 2 and 4 let the club pass. With others the player is offered
  // a recharge, and no request is sent.
  if (kind_.privilege && goods.getVipLevel() == MallGoodsVo::kPrivileged && privilege != 2 && privilege != 4)
    return void(CsCommonPop::offerRecharge(texts::popup("buy_privilege_tip")));
  // A limit of 1 leaves nothing to ask. Goods without a limit have a count below 1, and are also
  // bought one at a time.
  if (kind_.oneByOne || goods.getBuyCount() <= 1) return requestPurchase(goods, 1);
  chosen_ = Ref(&goods);
  // With a limit of 10 and 3 bought, 7 are left. A negative bought count is taken as 0, as it
  // would otherwise raise the number above the limit.
  const int left = goods.getBuyCount() - std::max(goods.getBoughtCount(), 0);
  const TextKey inWords = kind_.coin == Currency::None ? kind_.balance : TextKey{};
  quantityPop_ = ActivityComForGiftPop::show(
      {this, &ShopPage::batchBuyCb3}, left,
      {.price = unitPrice(goods), .coin = kind_.coin, .text = inWords, .buys = !kind_.exchanges}, parent());
}

// Uses the same condition as fillRow(), so that the question names the price that the row shows.
// followOffer() compares these prices too; an override therefore also decides when an open
// question is closed.
int ShopPage::unitPrice(const MallGoodsVo& goods) const {
  const bool discounted = kind_.coinPrice && goods.getDiscountPrice() > 0;
  return discounted ? goods.getDiscountPrice() : goods.getPrice();
}

void ShopPage::closeQuantityPop() {
  if (quantityPop_) quantityPop_->close();
}

// After a new list was loaded: the open question now refers to the goods in this list, or is closed if their price has
// changed.
void ShopPage::followOffer() {
  const Ref<MallGoodsVo> now(goodsDic_.at(chosen_->getId()));
  // With the new entry, batchBuyCb3() checks the new finish time. If the goods are missing from
  // the list or cost 40 instead of 50, the question is closed, since the player would confirm
  // something outdated.
  if (now && unitPrice(*now) == unitPrice(*chosen_))
    chosen_ = now;
  else
    closeQuantityPop();
}

void ShopPage::batchBuyCb3(int count) {
  if (!isOver(*chosen_)) requestPurchase(*chosen_, count);
}

void ShopPage::requestPurchase(MallGoodsVo& goods, int count) {
  // If the request is not sent, ordered_ and orderedCount_ keep their values, because they may
  // still belong to an open request whose reply reads them.
  if (!mall_.send(this, &ShopPage::onBuyCb, &MallModel::buySomething, goods.getId(), count)) return;
  ordered_ = Ref(&goods);
  orderedCount_ = count;
}

void ShopPage::onBuyCb(MallModel& model) {
  if (isExplainedRefusal(model.getCode())) return void(showGainFailure(model));
  if (model.getCode() != code::kSuccess) return refused(model);
  MallGoodsVo* listed = goodsDic_.at(ordered_->getId());  // a new list may have arrived while the player was choosing
  // If the goods have left the list meanwhile, the purchase is booked with the entry that was
  // ordered, so the club still gets them.
  bought(listed ? *listed : *ordered_, orderedCount_, model);
  showRows();
  CommonTip::show(texts::popup("outofpop8"));
  if (kind_.asksAgain) requestGoods();
}

void ShopPage::bought(MallGoodsVo& goods, int count, const MallModel& answer) {
  gain(goods, count);
  // The bought count comes from the reply and is not added up here. If the reply does not list the
  // goods, the old count stays.
  if (const MallGoodsVo* now = answer.mallGoodsDic.at(goods.getId())) goods.setBoughtCount(now->getBoughtCount());
  if (!answer.score) return;
  updateScore(*answer.score);
  if (kind_.bought) notifications::post(kind_.bought, *answer.score);
}

void ShopPage::refused(const MallModel& answer) { CommonTip::showFailure(answer); }

// Adds a purchase to the club's data, "count" times. Packages are unpacked, except those from which the player can
// choose.
GoodsList ShopPage::gain(const MallGoodsVo& goods, int count) const {
  const auto times = [count](int num) {
    // Multiplies in 64 bits before clamping: 100000 pieces bought 30000 times would be 3000000000,
    // which does not fit an int and becomes INT_MAX. A negative product becomes 0.
    return static_cast<int>(std::clamp<long long>(1LL * num * count, 0, INT_MAX));
  };
  GoodsList contents;
  if (goods.getType() == goods::kPackage)
    for (auto [place, one] : goods.packageList) {
      // The multiplied number goes into a new object. The entry in packageList keeps the content
      // of one package, for the next purchase and for the pop that shows it.
      contents.push_back(make<GoodsExVo>(one));
      contents.back()->setGoodsNum(times(one.getGoodsNum()));
      PropertyUtil::updateProperty(one.getGoodsType(), one.getGoodsId(), times(one.getGoodsNum()));
    }
  // Reached by goods that are not packages, and by packages whose list is empty; these are booked
  // as a whole. Goods of 5 pieces bought 3 times add 15.
  if (contents.empty()) PropertyUtil::updateProperty(goods.getType(), goods.getGoodsId(), times(goods.getNum()));
  return contents;
}

// ---- a reset

void ShopPage::resetCallback(Control* button) {
  // The callback holds a Ref, so the entry survives if a new list replaces goodsDic_ while the
  // player is still being asked.
  const Ref<MallGoodsVo> goods(as<MallGoodsVo>(button->userObject()));
  kind_.askReset(goods->getResetDiamond(), {this, &ShopPage::requestReset, goods});
}

void ShopPage::requestReset(const Ref<MallGoodsVo>& goods) {
  if (mall_.ask(this, &ShopPage::onResetCb, &MallModel::resetGoods, goods->getId())) ordered_ = goods;
}

void ShopPage::onResetCb(MallModel& model) {
  // Looks the goods up by id, since the list may have been replaced since the request. If they are
  // gone, there is nothing to update. A negative price in the reply leaves the old one in place.
  if (MallGoodsVo* goods = goodsDic_.at(ordered_->getId())) {
    if (model.getResetDiamond() >= 0) goods->setResetDiamond(model.getResetDiamond());
    goods->setBoughtCount(0);
  }
  showRows();
}
