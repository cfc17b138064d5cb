/*
 * Fills the shop page from one reply: requestEnter asks, and requestEnterCb passes on the income,
 * board, shelves and messages. A quick sale is answered with the same kind of reply, while taking
 * goods off a shelf is followed by a new request. incomePop_ is carried from one load to the next
 * and decides whether income is shown, under which text, and whether an idle shop counts as sold
 * out. The buttons of a shelf find their window through the user object that finishShelf gives
 * them.
 */
#include "Scenes/Grounds/FanShop/BallfanShop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Grounds/FanShop/BallfanReplenPop.h"
#include "Scenes/Grounds/FanShop/BallfanWarehouse.h"
#include "Scenes/Grounds/FanShop/ShopGoods.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

const Door fanShopDoor{"BallfanShop", [](int) { return make<BallfanShop>(); }};

}  // namespace

bool BallfanShop::init() {
  setUp("ballfan_store.json", "cangku", {this, &BallfanShop::onCangkuBtn});
  root_->get<ImageView>("time_bg")->load("cr_time_bg.png");
  root_->get<ImageView>("kanbanBg")->load("nation_bg2.png");
  root_->get("tips")->setVisible(false);
  Widget* panel = root_->get("Panel_chuangkou");
  panel->get<ImageView>("Image_12")->load("tili_pop_bkg.png");
  panel->get<ImageView>("Image_13")->load("nation_bg13.png");
  shelves_ =
      WindowRows::inPlaceOf(*panel->get("listview"), "ballfan_store_changkou.json", {this, &BallfanShop::finishShelf});
  income_ = panel->addNode(make<LabelCoin>("0", 20.0f, Currency::Coin), 121, 654);
  income_->setName("income");
  income_->setColor(colors::white);
  income_->setVisible(false);
  ticker_ = addTicker({this, &BallfanShop::createMsgCell});
  timer_ = addTimer(*root_->get("time"), "shouhuotime", CommonTimer::HoursMinutes);
  timer_->thenAsk({this, &BallfanShop::timerCb});
  return true;
}

void BallfanShop::onEnter() {
  FanShopPage::onEnter();
  observe("refreshBallfanShop", &BallfanShop::requestEnter);
  requestEnter();
}

void BallfanShop::requestEnter() {
  request_.ask(this, &BallfanShop::requestEnterCb, &BallfanBuildingModel::getShopInfo);
}

// The order matters: showIncome may set incomePop_ to None, which refreshMsgView reads for the
// sold-out text, and the board and messages_ must be new before that last call. A level of 0
// leaves the player's level as it was.
void BallfanShop::requestEnterCb(BallfanBuildingModel& model) {
  if (const int level = model.shopInfoVo->getLevel(); level > 0) user().teamInfo.setBallfanLevel(level);
  showIncome(model.awardDic);
  takeBoard(model.shopInfoVo);
  shelves_->show(model.windowDic);
  messages_ = model.msgDic;
  refreshMsgView();
}

void BallfanShop::showIncome(const Dictionary<GoodsExVo>& income) {
  // An empty income leaves incomePop_ as it is, so the pop is still due at the next load that
  // brings some.
  if (income.empty() || incomePop_ == IncomePop::None) return;
  PropertyPop::showProperty(texts::ballfanStore(incomePop_ == IncomePop::OnEntry ? "entershouyi" : "jiasushouyi"),
                            income, nullptr, true);
  incomePop_ = IncomePop::None;
}

void BallfanShop::refreshMsgView() {
  root_->get<TextView>("keliuliangNum")->setText(texts::ballfanStore("shopmin", board_->getPeople()));
  income_->setText(board_->getIncome());
  income_->setVisible(true);
  auto* fans = root_->get<TextView>("fansnum");
  fans->setText(board_->getDayFans());
  root_->get("Label_15")->setX(fans->position().x - fans->width() - 5);

  // An idle shop is called sold out only once incomePop_ is None; until then the background of the
  // time stays hidden too.
  const bool selling = board_->getSaleTime() > 0, soldOut = !selling && incomePop_ == IncomePop::None;
  root_->get<TextView>("time")->setText(texts::ballfanStore("yishouwan"));
  root_->get("time")->setVisible(soldOut);
  root_->get("time_bg")->setVisible(selling || soldOut);
  timer_->reset();
  // The sale time is multiplied by 60, so 90 becomes 5400. The reset comes first and without a
  // condition, so that no countdown from an earlier load goes on when nothing is selling.
  if (selling) timer_->setLeftTime(board_->getSaleTime() * 60LL);

  root_->get("tips")->setVisible(messages_.empty());
  ticker_->setCount(messages_.count());
}

void BallfanShop::createMsgCell(Widget& line, size_t index) {
  const BallfanShopMsgInfoVo& message = *messages_.at(index);
  Widget* cell = line.add(loadLayout("ballfan_msg.json"));
  cell->get<TextView>("msg")->setText(message.getDesc());
  cell->get<TextView>("shuming")->setText(texts::ballfanStore("shuming", message.getName()));
}

void BallfanShop::finishShelf(Widget& panel, BallfanChuangkouVo& window) {
  constexpr float kVacantNameY = 66;
  const bool vacant = window.getCstatus() != BallfanChuangkouVo::kFilled;
  for (Widget* part : {panel.get("goodsNamebg"), panel.get("goodsName")}) {
    // Rows are reused, so each part keeps its y from the layout as user object.
    if (!part->userObject()) part->setUserObject(make<Box<float>>(part->position().y));
    // With a layout y of 80, a vacant row's name goes to 66 and returns to 80 once the row is
    // filled. The y has to be stored before the first move, or 66 would be kept.
    part->setY(vacant ? kVacantNameY : as<Box<float>>(part->userObject())->value);
  }
  if (vacant) panel.get<TextView>("goodsName")->setText(texts::ballfanStore("kongxian"));
  for (const auto& [name, handler] : {std::pair{"goodsAdd", &BallfanShop::addBtnClick},
                                      {"xiajiaBtn", &BallfanShop::xiajiaBtnClick},
                                      {"buhuoBtn", &BallfanShop::buhuoBtnClick},
                                      {"goodsshow", &BallfanShop::goodsinfoClick}}) {
    // Bound again at each fill, since a reused row may now stand for another window.
    panel.get(name)->setUserObject(Ref<Object>(&window));
    panel.get(name)->onTap(this, handler);
  }
}

void BallfanShop::timerCb() {
  root_->get("time")->setVisible(true);
  requestEnter();
}

void BallfanShop::xiajiaBtnClick(Widget* button) {
  request_.ask(this, &BallfanShop::xiajiaBtnClickCb, &BallfanBuildingModel::xiajia, windowOf(button)->getCid());
}

void BallfanShop::xiajiaBtnClickCb() { requestEnter(); }

void BallfanShop::buhuoBtnClick(Widget* button) {
  const auto window = windowOf(button);
  // restocked_ changes only when the request is taken, so a further tap cannot swap the window of
  // a request under way.
  if (request_.ask(this, &BallfanShop::buhuoBtnClickCb, &BallfanBuildingModel::getBuhuoNum, window->getCid()))
    restocked_ = window;
}

void BallfanShop::buhuoBtnClickCb(BallfanBuildingModel& model) {
  // An answer that comes after the page has left the stage opens no pop.
  if (!isOnStage()) return;
  restocked_->setGremainNum(model.getMaxBuhuoNum());
  restocked_->setSellPercent(model.getSellPercent());
  restocked_->setCoinPercent(model.getCoinPercent());
  BallfanReplenPop::show(
      {.mode = ShopOrder::kRestock, .goods = restocked_, .privilege = model.getUserPriviligePercent()});
}

void BallfanShop::goodsinfoClick(Widget* goods) {
  const auto window = windowOf(goods);
  const int price = hurryPrice(window->getGnum(), window->getGmaxNum());
  askToPay(price, texts::ballfanStore("sendzuanshi", price), {this, &BallfanShop::sellQuickly, window->getCid()});
}

void BallfanShop::sellQuickly(int shelf) {
  request_.ask(this, &BallfanShop::quickSaleCB, &BallfanBuildingModel::quickSale, shelf);
}

void BallfanShop::quickSaleCB(BallfanBuildingModel& model) {
  // Set before the shared handler runs, so that showIncome uses the text for a quick sale even if
  // income was already shown.
  incomePop_ = IncomePop::AfterQuickSale;
  requestEnterCb(model);
}

void BallfanShop::addBtnClick(Widget* button) { openWarehouse(windowOf(button)->getCid(), IncomePop::None); }

void BallfanShop::onCangkuBtn() {
  if (board_) openWarehouse(0, IncomePop::OnEntry);
}

void BallfanShop::openWarehouse(int shelf, IncomePop onReturn) {
  // Decides what the next load after the warehouse does: no income pop when an empty shelf was
  // tapped, and one as on entry after the warehouse button.
  incomePop_ = onReturn;
  ticker_->setCount(0);
  const auto warehouse = make<BallfanWarehouse>();
  warehouse->updateInfo(board_, shelf);
  LayerController::getInstance()->pushSubLayer(warehouse);
}
