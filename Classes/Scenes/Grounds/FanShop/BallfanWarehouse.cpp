/*
 * Lists the windows of the warehouse, shows the goods of one of them and opens the pop that puts
 * them on a shelf. Each reply goes through requestEnterCb, which fills the windows, picks the one
 * to show and notes whether goods are still arriving; while they are, awaitGoods asks again at
 * intervals. shelf_ is the target for the next goods: it comes in through updateInfo, goes out
 * with the order and falls back to 0 once goods are shelved.
 */
#include "Scenes/Grounds/FanShop/BallfanWarehouse.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Currency.h"
#include "Scenes/Grounds/FanShop/BallfanReplenPop.h"
#include "Scenes/Grounds/FanShop/BallfanStock.h"
#include "Scenes/Grounds/FanShop/ShopGoods.h"

bool BallfanWarehouse::init() {
  setUp("ballfan_cangku.json", "jinhuo", {this, &BallfanWarehouse::onJinhuo});
  root_->get<ImageView>("bg")->load("nation_bg2.png");
  root_->get("tips")->setZ(1);
  detail_ = root_->get("Panel_goodInfo");
  detail_->get("shangjiaBtn")->onTap(this, &BallfanWarehouse::shangjiaBtnClick);
  detail_->get("jinhuoBtn")->onTap(this, &BallfanWarehouse::jinhuoBtnClick);
  Widget* figures = detail_->get("Panel_shuju");
  for (Widget* plate : {figures, detail_->get("Panel_jianjie")}) plate->get<ImageView>("Image_9")->load("storepop.png");
  // The layout's text only gives the place: it is emptied, and a coin label takes its position.
  auto* priceText = figures->get<TextView>("Label_price");
  priceText->setText("");
  price_ =
      figures->addNode(make<LabelCoin>("", 20.0f, Currency::Coin), priceText->position().x, priceText->position().y);
  price_->setName("price");
  price_->setColor(colors::yellow);

  Widget* panel = root_->get("Panel_chuang");
  panel->get<ImageView>("Image_27")->load("emailpop002.png");
  panel->get<ImageView>("Image_28")->load("nation_bg13.png");
  windows_ =
      WindowRows::inPlaceOf(*panel->get("listview"), "ballfan_chuangkou.json", {this, &BallfanWarehouse::finishWindow});
  // Shows the tips in place of the detail panel until a reply brings a filled window.
  showTopInfo({});
  return true;
}

void BallfanWarehouse::onEnter() {
  FanShopPage::onEnter();
  observe("refreshBallfanWearHouse", &BallfanWarehouse::onShelved);
  observe("answerLost", &BallfanWarehouse::onAnswerLost);
  showBottom();
  requestEnter();
  scheduleUntilExit(60, &BallfanWarehouse::awaitGoods);
}

void BallfanWarehouse::updateInfo(const Ref<BallfanShopInfoVo>& board, int shelf) {
  if (board) board_ = board;
  shelf_ = shelf;
  showBottom();
}

void BallfanWarehouse::requestEnter() {
  request_.ask(this, &BallfanWarehouse::requestEnterCb, &BallfanBuildingModel::wareHouseInfo);
}

void BallfanWarehouse::awaitGoods() {
  const SilentRequests silent(true);
  // poll_ is separate from request_, so a poll under way does not occupy the one that onShelved
  // needs.
  if (isArriving_) poll_.ask(this, &BallfanWarehouse::requestEnterCb, &BallfanBuildingModel::wareHouseInfo);
}

void BallfanWarehouse::requestEnterCb(BallfanBuildingModel& model) {
  privilege_ = model.getUserPriviligePercent();
  windows_->show(model.wareHouseDic);
  Ref<BallfanChuangkouVo> shown;  // the first filled window, unless the player has chosen another one
  int filled = 0;
  isArriving_ = false;
  for (auto [place, window] : model.wareHouseDic) {
    isArriving_ |= window.getCstatus() == BallfanChuangkouVo::kArriving;
    if (window.getCstatus() != BallfanChuangkouVo::kFilled) continue;
    // The count goes up for every filled window, which makes it the total for the board. With
    // windows 2, 5 and 7 filled and 5 shown before, 2 is taken first and then replaced by 5; if 5
    // is no longer filled, 2 stays.
    if (++filled == 1 || (shown_ && shown_->getCid() == window.getCid())) shown = Ref(&window);
  }
  showTopInfo(shown);
  if (board_) board_->setWarehouseHas(filled);
}

void BallfanWarehouse::finishWindow(Widget& panel, BallfanChuangkouVo& window) {
  // The name of a filled window is left alone; a status besides kFilled and kEmpty gets the text
  // for goods on their way.
  if (const int status = window.getCstatus(); status != BallfanChuangkouVo::kFilled)
    panel.get<TextView>("goodsName")
        ->setText(texts::ballfanStore(status == BallfanChuangkouVo::kEmpty ? "kongxian2" : "jinhuozhong"));
  panel.get("jinhuo")->setVisible(false);
  panel.get("goodsAdd")->onTap(this, &BallfanWarehouse::jinhuoBtnClick);
  panel.get("goodsshow")->onTap(this, &BallfanWarehouse::goodsinfoClick);
}

void BallfanWarehouse::showTopInfo(const Ref<BallfanChuangkouVo>& window) {
  shown_ = window;
  detail_->setVisible(bool(window));
  root_->get("tips")->setVisible(!window);
  if (!window) return;
  showShopGoods(*detail_, *window, window->getGnum());
  showGoodsType(*detail_->get<TextView>("Label_type"), *window);
  detail_->get<TextView>("Label_chaoliu")->setText(window->getGchaoliu());
  price_->setText(std::to_string(window->getGdefaultSellPrice()));
  detail_->get<TextView>("Label_time")->setText(texts::ballfanStore("jinhuoshijian", window->getGsellTime()));
  detail_->get<TextView>("Label_jianjie")->setText(window->getGdes());
}

void BallfanWarehouse::goodsinfoClick(Widget* goods) { showTopInfo(windowOf(goods)); }

void BallfanWarehouse::shangjiaBtnClick() {
  if (shown_)
    BallfanReplenPop::show({.mode = ShopOrder::kShelve, .goods = shown_, .privilege = privilege_, .shelf = shelf_});
}

void BallfanWarehouse::onShelved() {
  // requestEnterCb takes no new board, so the number of shelves in use is raised here, from 3 to 4
  // for example. The chosen shelf is filled now, hence the 0 for any shelf.
  if (board_) board_->setShopHas(board_->getShopHas() + 1);
  shelf_ = 0;
  requestEnter();
}

// Passes no callback, so shelf_ stays as chosen when the player comes back; onJinhuo passes
// updateInfo, which then sets it to 0.
void BallfanWarehouse::jinhuoBtnClick() { LayerController::getInstance()->pushSubLayer(make<BallfanStock>()); }

void BallfanWarehouse::onJinhuo() {
  LayerController::getInstance()->pushSubLayer(
      make<BallfanStock>(BallfanStock::Left(this, &BallfanWarehouse::updateInfo)));
}
