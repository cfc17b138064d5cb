/*
 * Sells goods for honour score and loads new ones when the countdown ends. enterCb() stores the
 * offers, works out their deadline in server time and starts the countdown. A purchase passes the
 * checks in goumaiCallback(), goes through a quantity pop unless the limit is 1, and reaches buy()
 * and then buyCb(), which updates the score and the row. chosen_ and chosenCount_ carry the offer
 * and the amount from the request to its answer, so no second purchase starts while one is
 * waiting.
 */
#include "Scenes/Cards/HonourStore/HonorStoreLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Control/TapItem.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/HonourStore/HonorScoreLayer.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kStoreRule = 138, kPack = 4;

}  // namespace

bool HonorStoreLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop(), foot = layout.getMidLayoutBottom();
  setUp(GmControl::createTextButton("jfdh", {this, &HonorStoreLayer::duihuanBtnCallback}),
        CommonRulePop::button(kStoreRule));
  add(make<Sprite>("hs_title2.png"), width() / 2, head - 76);
  add(make<Sprite>("hs_time_bg.png"), width() / 2, head - 148);
  timeTitle_ = addFromLeft(*this, make<Label>(texts::activity("hs_time"), 20.0f), {275, head - 148});
  // Hidden until enterCb() knows how much time is left.
  timeTitle_->setVisible(false);
  timer_ = add(make<CommonTimer>(), timeTitle_->position());
  timer_->setColor({234, 255, 0});
  timer_->setLabAnchorPoint({0, 0.5f});
  timer_->setTimeFontSize(20);
  // The pop's price and limit belong to offers that are about to be replaced, so it is closed when
  // the time runs out. The new offers are then asked for.
  timer_->onRunOut({this, &HonorStoreLayer::closeQuantityPop});
  timer_->thenAsk({this, &HonorStoreLayer::requestGoods});
  list_ = add(make<MixedRowList>(Size{640, head - foot - 210}, MixedRowList::Fill{this, &HonorStoreLayer::fillRow}), 10,
              foot + 30);
  return true;
}

void HonorStoreLayer::onEnter() {
  SubLayer::onEnter();
  if (scoreLoadedState_.isOld()) requestScore();
  // The goods are loaded again if there are none, if the last load is old, or if their deadline
  // passed while the screen was away. deadTime_ starts at 0, so the first entry asks in any case.
  if (goods_.empty() || loadedState_.isOld() || deadTime_ <= SchedulerUtil::getInstance()->serverTime) requestGoods();
}

void HonorStoreLayer::onExit() {
  // The quantity pop calls buy() on this layer, so it must not stay open when the layer leaves.
  closeQuantityPop();
  SubLayer::onExit();
}

void HonorStoreLayer::requestScore() {
  scoreRequest_.ask(this, &HonorStoreLayer::propCb, &PropertyModel::getPropertyNum, item::kHonourScore);
}

void HonorStoreLayer::propCb(PropertyModel& model) {
  scoreLoadedState_.note();
  updateMyScore(model.getPropNum());
}

void HonorStoreLayer::requestGoods() {
  goodsRequest_.ask(this, &HonorStoreLayer::enterCb, &HonorStoreModle::getMallInfo);
}

void HonorStoreLayer::enterCb(HonorStoreModle& model) {
  loadedState_.note();
  // The time left becomes a fixed moment, which onEnter() can compare with the clock later. At
  // server time 1000 with 300 left, the deadline is 1300.
  deadTime_ = SchedulerUtil::getInstance()->serverTime + model.getRemainingTime();
  goods_ = model.mallInfoDic;
  list_->setRows(goods_.count(), 121);
  updateTimeLab();
}

void HonorStoreLayer::updateTimeLab() {
  timeTitle_->setVisible(true);
  showCountdown(*timeTitle_, *timer_, deadTime_ - SchedulerUtil::getInstance()->serverTime);
}

void HonorStoreLayer::fillRow(Node& cell, size_t index) {
  // The row index is used for the lookup as it is, so goods_ must answer for 0 up to one less than
  // the count given to setRows().
  HonorMallInfoVo& offer = *goods_.at(index);
  Sprite& board = *cell.add(make<Sprite>("panel007.png"));
  board.setAnchor(0, 0);
  const float middle = board.height() / 2;
  addIcon(board, offer);
  addFromLeft(board, make<Label>(offer.getPropName(), 22.0f), {118, 80});
  board.add(make<LabelCoin>(std::to_string(offer.getPrice()), 20.0f, Currency::HonourScore), 123, 35)
      ->setColor(colors::white);
  if (offer.getMaxNum() > 0)
    addFromLeft(board, make<Label>(texts::worldrank("hs_limit", offer.getBuyNum(), offer.getMaxNum()), 20.0f),
                {320, 40})
        ->setName("limit");
  auto* button = board.add(GmControl::createButton("goumai001_1t.png", "goumai001_2t.png", "goumai001_3t.png",
                                                   {this, &HonorStoreLayer::goumaiCallback}),
                           535, middle);
  button->setName(formatted("buy %d", offer.getId()));
  // The button carries its offer to goumaiCallback(). It is the same object that this row reads,
  // so a change made through chosen_ shows at the next refresh.
  button->setUserObject(Ref(&offer));
  // A limit of zero or less means no limit. With a limit of 5 the button works up to 4 bought and
  // is off at 5.
  button->setEnabled(offer.getMaxNum() <= 0 || offer.getBuyNum() < offer.getMaxNum());
  if (offer.getNumber() > 0) {
    auto* mark = board.add(make<Sprite>("zhekou_icon2.png"));
    mark->setPosition(mark->width() / 2 + 8, middle + 20);
  }
}

void HonorStoreLayer::addIcon(Node& board, const HonorMallInfoVo& offer) {
  const auto goods = make<GoodsExVo>(offer.getPropType(), offer.getPropId(), 1);
  goods->setId(offer.getId());
  goods->setLevel(1);
  goods->setIcon1(offer.getIcon());
  goods->setIcon2(offer.getIcon2());
  goods->setIcon3(offer.getIcon3());
  goods->setName(offer.getCardName());
  goods->setDesc(offer.getDesc());
  goods->propList = offer.propList;
  const Ref<TapItem> icon = goodsIcon(*goods, {.tells = true});
  // Goods without an icon leave the place empty, and a pack among them cannot be opened.
  if (!icon) return;
  const Vec place{icon->width() / 2 + 10, board.height() / 2};
  if (offer.getPropType() == kPack) {
    board.add(make<Sprite>("propertybkg000.png"), place);
    // packageCallback() gets nothing but the icon, so the goods travel with it as its user object,
    // with the propList copied above.
    icon->setUserObject(goods);
    icon->onTap(this, &HonorStoreLayer::packageCallback);
  }
  board.add(icon, place)->setName(formatted("goods %d", offer.getId()));
}

void HonorStoreLayer::packageCallback(Node* icon) {
  PropertyPop::showProperty(texts::popup("libao"), as<GoodsExVo>(icon->userObject())->propList, this, true);
}

void HonorStoreLayer::goumaiCallback(Control* button) {
  // A new choice would overwrite chosen_ while buyCb() still needs it for the purchase under way.
  if (buyRequest_.waiting()) return;
  // Before the first load the score is 0 and would look too low for the price. The tap fetches the
  // score instead, and the user has to tap again to buy.
  if (scoreLoadedState_.isNone()) return requestScore();  // the score is not loaded yet
  chosen_ = Ref(as<HonorMallInfoVo>(button->userObject()));
  const int price = chosen_->getPrice(), limit = chosen_->getMaxNum();
  if (score() < price) return void(CommonTip::show(texts::activity("hs_not_pro")));
  if (user().teamInfo.getVip() < chosen_->getVip()) return void(CommonTip::show(texts::activity("hs_vip_tip")));
  // With a limit of 1 there is no amount to ask for, so the purchase starts without the pop.
  if (limit == 1) return buy(1);
  const int affordable = price > 0 ? score() / price : 0;
  // The amount is bound by the score and, where there is one, by the rest of the limit. A score of
  // 1000 at a price of 300 affords 3, but with 3 of 5 already bought the most is 2.
  const int most = limit > 0 ? std::min(limit - chosen_->getBuyNum(), affordable) : affordable;
  quantityPop_ = ActivityComForGiftPop::show({this, &HonorStoreLayer::buy}, most,
                                             {.price = price, .coin = Currency::HonourScore}, this);
}

void HonorStoreLayer::buy(int count) {
  // Checked again, since the quantity pop calls this some time after the check in
  // goumaiCallback().
  if (buyRequest_.waiting()) return;
  // Kept for buyCb(), which adds it to the number bought.
  chosenCount_ = count;
  buyRequest_.ask(this, &HonorStoreLayer::buyCb, &HonorStoreModle::getBuy, chosen_->getId(), count);
}

void HonorStoreLayer::buyCb(HonorStoreModle& model) {
  for (auto [place, goods] : model.buyAwardDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  // The answer may come without a score, and then the one on show stays.
  if (model.scoreLeft) updateMyScore(*model.scoreLeft);
  chosen_->setBuyNum(chosen_->getBuyNum() + chosenCount_);
  // Must follow setBuyNum(): the rows are filled again from the offers, which updates the limit
  // label and turns the button off once the limit is reached.
  list_->refresh();
  CommonTip::show(texts::activity("de_goumai_succ"));
}

void HonorStoreLayer::closeQuantityPop() {
  if (quantityPop_) quantityPop_->close();
}

void HonorStoreLayer::duihuanBtnCallback() {
  // The exchange reports its new score through this call, so the store is up to date when the user
  // returns. The call also tells the exchange that the store lies below it.
  const auto exchange = make<HonorScoreLayer>(Call<int>(this, &HonorStoreLayer::updateMyScore));
  // Handed over before the screen opens, so that it does not show 0 while it loads its own
  // amounts.
  exchange->updateMyScore(score());
  LayerController::getInstance()->pushSubLayer(exchange);
}
