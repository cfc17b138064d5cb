/*
 * Lists the offers of the market by type and shows one of them in detail, with its countdown.
 * Replies with offers reach the page through takeOffers, which stores them and calls refreshView;
 * that fills the rows for the open tab and ends in showInfo, which sets chosen_. After a purchase
 * the order pop's notification makes the page load again, and speeding up an offer is followed by
 * a load too, while a change of offers brings the new ones in its own reply.
 */
#include "Scenes/Grounds/FanShop/BallfanStock.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/FanShop/BallfanReplenPop.h"
#include "Scenes/Grounds/FanShop/ShopGoods.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

// init uses the position as the tab's tag: 0 lists all goods, 1 to 3 one type each.
constexpr const char* kStockTabs[] = {"huizongImg", "qiuyiImg", "qiuxieImg", "jinianpinImg"};  // by type of goods
constexpr int kStockTips = 5;

// Goes to 0 or below once the goods are due.
long long stockingLeft(const BallfanChuangkouVo& offer) {
  return offer.getCfinalTime() - SchedulerUtil::getInstance()->serverTime;
}

}  // namespace

bool BallfanStock::init() {
  setUp("ballfan_goodshelf.json", "huanhuo", {this, &BallfanStock::onHuanhuo});
  root_->get<ImageView>("timebg")->load("cr_time_bg.png");
  root_->get<ImageView>("Image_24")->load("tili_pop_bkg.png");
  root_->get<ImageView>("topbg")->load("awaed_popTitle.png");
  int type = 0;
  for (const char* name : kStockTabs) {
    root_->get(name)->setTag(type++);
    root_->get(name)->onTap(this, &BallfanStock::changeTab);
  }

  Widget* goods = root_->get("Panel_goods");
  goods->get<ImageView>("Image_26")->load("storepop.png");
  goods->get<ImageView>("Image_27")->load("bf_main_rank.png");
  list_ = goods->get<ListView>("listview");
  list_->setTouchable(true);

  detail_ = root_->get("Panel_goodsinfo");
  detail_->get<ImageView>("Image_31")->load("storepop.png");
  detail_->get<ImageView>("img_euro")->load("coin.png");
  detail_->get("buhuoBtn")->onTap(this, &BallfanStock::buhuoBtnClick);
  detail_->get("jiasuBtn")->onTap(this, &BallfanStock::jiasuBtnClick);
  detail_->get("daojishi")->setVisible(false);
  timer_ = addTimer(*detail_->get("daojishi"), "jinhuotime", CommonTimer::HoursMinutesSeconds);
  timer_->thenAsk({this, &BallfanStock::requestEnter});

  addTicker({this, &BallfanStock::createMsgCell})->setCount(kStockTips);
  // Runs before any offer is loaded, and so hides the detail panel. list_, detail_ and timer_ must
  // be set by then.
  refreshView();
  return true;
}

void BallfanStock::onEnter() {
  FanShopPage::onEnter();
  observe("refreshBallfanStock", &BallfanStock::requestEnter);
  requestEnter();
}

void BallfanStock::leftItemCb(Object* sender) {
  // The receiver gets the board and shelf 0 before the base class handles the way back.
  afterClose_(board_, 0);
  FanShopPage::leftItemCb(sender);
}

void BallfanStock::requestEnter() {
  request_.ask(this, &BallfanStock::requestEnterCb, &BallfanBuildingModel::stockInfo);
}

void BallfanStock::requestEnterCb(BallfanBuildingModel& model) {
  takeBoard(model.shopInfoVo);
  takeOffers(model);
}

void BallfanStock::takeOffers(const BallfanBuildingModel& model) {
  privilege_ = model.getUserPriviligePercent();
  freeChanges_ = model.getFreeNum();
  changePrice_ = model.getNeedDiamond();
  offers_ = model.goodsDic;
  // The reply gives a time span; a fixed end lets the countdown go on between loads. At server
  // time 1000 a span of 600 ends at 1600, and at 1500 stockingLeft gives 100. showInfo reads this
  // end, so it is set before refreshView.
  for (auto [place, offer] : offers_) offer.setCfinalTime(SchedulerUtil::getInstance()->serverTime + offer.getCtime());
  refreshView();
}

void BallfanStock::changeTab(Widget* tab) {
  type_ = tab->tag();
  // Without a chosen offer, refreshView takes the first one of the new tab and scrolls to the top.
  chosen_ = nullptr;
  refreshView();
}

void BallfanStock::refreshView() {
  for (const char* name : kStockTabs) {
    auto* tab = root_->get<ImageView>(name);
    tab->load(tab->tag() == type_ ? "main_rank_4t.png" : "bf_main_rank.png");
  }
  // Rows are reused: with 5 rows and 3 matching offers, the first 3 are filled again and the last
  // 2 removed.
  int cells = 0;
  Ref<BallfanChuangkouVo> first, chosen;
  for (auto [place, offer] : offers_) {
    if (type_ != 0 && offer.getGtype() != type_) continue;
    if (cells == list_->count())
      list_->append(loadLayout("ballfan_stockcell.json"))->setName(formatted("offer %d", cells + 1));
    updateCell(*list_->row(cells++), offer);
    if (!first) first = Ref(&offer);
    // A load replaces the offer objects, so the chosen one is found again by its goods id.
    if (chosen_ && chosen_->getGid() == offer.getGid()) chosen = Ref(&offer);
  }
  while (list_->count() > cells) list_->removeLast();
  if (!chosen) list_->scrollToTop();
  showInfo(chosen ? chosen : first);
}

void BallfanStock::updateCell(Widget& cell, BallfanChuangkouVo& offer) {
  cell.setTouchable(true);
  cell.get<ImageView>("goodsNamebg")->load("wp_img_pop_num.png");
  for (const char* arrow : {"Image_27", "Image_27_0"}) cell.get<ImageView>(arrow)->load("re_arrow.png");
  showShopGoods(cell, offer, offer.getGremainNum());
  cell.get("jinhuo")->setVisible(offer.getCstatus() == BallfanChuangkouVo::kStocking);
  cell.get("shouqin")->setVisible(offer.getGremainNum() == 0);
  cell.get("goodsshow")->setUserObject(Ref<Object>(&offer));
  cell.get("goodsshow")->onTap(this, &BallfanStock::goodsinfoClick);
}

void BallfanStock::goodsinfoClick(Widget* goods) { showInfo(windowOf(goods)); }

// Null hides the panel and stops the countdown. The request at the end needs getCtime() above 0:
// with 0, takeOffers would put the end at the current server time, and each reply would ask again
// at once.
void BallfanStock::showInfo(const Ref<BallfanChuangkouVo>& offer) {
  chosen_ = offer;
  for (int index = 0; index < list_->count(); ++index) {
    Widget* cell = list_->row(index);
    // Compared by object, so the rows must hold their offers already; refreshView fills them
    // before it calls this method.
    cell->get("Panel_jiantou")->setVisible(cell->get("goodsshow")->userObject() == offer.get());
  }
  const bool stocking = offer && offer->getCstatus() == BallfanChuangkouVo::kStocking;
  if (!stocking) timer_->reset();
  detail_->setVisible(bool(offer));
  if (!offer) return;

  showGoodsType(*detail_->get<TextView>("type"), *offer);
  auto* price = detail_->get<TextView>("price");
  price->setText(offer->getGstockPrice());
  detail_->get("img_euro")->setVisible(true);
  detail_->get("img_euro")->setX(price->position().x + price->width() + 2);
  detail_->get<TextView>("chaoliu")->setText(offer->getGchaoliu());
  detail_->get<TextView>("time")->setText(texts::ballfanStore("jinhuoshijian", offer->getGstockTime()));
  detail_->get<TextView>("jianjie")->setText(offer->getGdes());

  if (stocking) timer_->setFinishTime(offer->getCfinalTime());
  detail_->get("jiasuBtn")->setVisible(stocking);
  detail_->get("buhuoBtn")->setVisible(!stocking);
  detail_->get("buhuoBtn")->setEnabled(offer->getGremainNum() != 0);
  // The goods of this offer have arrived while another offer was shown.
  if (stocking && offer->getCtime() > 0 && stockingLeft(*offer) <= 0) requestEnter();
}

void BallfanStock::createMsgCell(Widget& line, size_t index) {
  line.add(make<TextView>(texts::ballfanStore(formatted("msg_%d", index)), 18.0f), 320, 15);
}

void BallfanStock::buhuoBtnClick() {
  // The warehouse is tested before the coins, so with both numbers at 0 only the warehouse tip
  // shows. chosen_ is not tested, as the panel with this button is hidden when there is no offer.
  if (chosen_->getCincomeNum() < 1)
    CommonTip::show(texts::ballfanStore("no_enought_warehouse"));
  else if (chosen_->getCincomeNum2() < 1)
    BallfanReplenPop::offerCoins();
  else
    BallfanReplenPop::show({.mode = ShopOrder::kBuy, .goods = chosen_, .privilege = privilege_});
}

// The list may be loaded again while the question is open, so the goods' id is kept.
void BallfanStock::jiasuBtnClick() {
  const int price = hurryPrice(stockingLeft(*chosen_), chosen_->getCtotalStockTime());
  askToPay(price, texts::ballfanStore("jinhuozuanshi", price), {this, &BallfanStock::hurry, chosen_->getGid()});
}

void BallfanStock::hurry(int goods) {
  request_.ask(this, &BallfanStock::onJiasuNotifiCBCB, &BallfanBuildingModel::jiasu, goods);
}

// chosen_ is left alone, so the same goods are shown after the load if they are still offered.
void BallfanStock::onJiasuNotifiCBCB() { requestEnter(); }

void BallfanStock::onHuanhuo() {
  // Without a board, freeChanges_ may still hold its starting value, so no change is offered yet.
  if (!board_) return;
  if (freeChanges_ > 0)
    askToPay(0, texts::ballfanStore("refreshstockfree", freeChanges_), {this, &BallfanStock::change});
  else
    askToPay(changePrice_, texts::ballfanStore("refreshstockDia", changePrice_), {this, &BallfanStock::change});
}

void BallfanStock::change() { request_.ask(this, &BallfanStock::huanHuoCb, &BallfanBuildingModel::huanhuo); }

void BallfanStock::huanHuoCb(BallfanBuildingModel& model) {
  // Dropped so that the first of the new offers is shown, even if the old goods are among them.
  chosen_ = nullptr;
  takeOffers(model);
}
