/*
 * Runs one pop for three kinds of order: buying goods, putting them on a shelf and restocking a
 * shelf. The order lives in order_; the steppers and the typed number change its amount, the price
 * buttons its price steps, and each accepted change ends in refreshTAndM, which writes the figures
 * again. sureBtnClick sends the request that fits the mode, and sureBtnClickCb posts the
 * notification for that mode and closes the pop.
 */
#include "Scenes/Grounds/FanShop/BallfanReplenPop.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Control/HoldRepeat.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Pops/TypedCount.h"
#include "Scenes/Grounds/FanShop/ShopGoods.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kAmountStep = 10;
// Indexed with order_.mode in sureBtnClickCb, so the entries must keep the order of the modes in
// ShopOrder. The page that observes a name asks for its data again.
constexpr const char* kOrderDone[] = {"refreshBallfanStock", "refreshBallfanWearHouse",
                                      "refreshBallfanShop"};  // by mode

bool isPlus(const Widget* button) { return button->name() == "addBtn"; }

void sayLimit(const Widget* button) { CommonTip::show(texts::ballfanStore(isPlus(button) ? "maxNum" : "minNum")); }

}  // namespace

void BallfanReplenPop::offerCoins() { OutOfMoneyPop::show(code::kNoCoins, "", OutOfMoneyPop::Grounds); }

bool BallfanReplenPop::init() {
  setUp({.board = ""});
  root_ = addLayout("ballfan_goodsput.json");
  root_->get<ImageView>("bg")->load("tili_pop_bkg.png");
  root_->get<ImageView>("moneyImg")->load("coin.png");
  root_->get<ImageView>("fansinumImg")->load("ad_fensi_icon.png");
  root_->get<Button>("sureBtn")->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  root_->get("sureBtn")->onTap(this, &BallfanReplenPop::sureBtnClick);
  root_->get<Button>("canelBtn")->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  root_->get("canelBtn")->onTap(this, &Pop::close);
  // addSteppers creates amount_, which refreshTAndM writes to, so it has to run first.
  addSteppers();
  showGoods();
  refreshTAndM();
  return true;
}

void BallfanReplenPop::addSteppers() {
  Widget* amount = root_->get("Panel_shuliang");
  amount_ = amount->addNode(make<EditBox>(Size{103, 30}, "bf_main_rank.png"), 91, 19);
  amount_->setName("amount");
  amount_->setFont(20, colors::white);
  amount_->setMode(EditBox::Mode::Number);
  amount_->setTouchPriority(buttonPriority() - 1);
  amount_->setDelegate(this);
  for (const char* name : {"addBtn", "lessBtn"}) {
    HoldRepeat* hold = HoldRepeat::on(*amount->get(name), {.wait = 1, .interval = 0.2f, .tap = HoldKind::OnRelease});
    hold->began = {this, &BallfanReplenPop::pressed};
    hold->step = {this, &BallfanReplenPop::changeNum};
    // The price buttons have the same names as the amount buttons, so isPlus tells plus from minus
    // for both pairs.
    root_->get("Panel_jiage")->get(name)->onTap(this, &BallfanReplenPop::modJGBtnClick);
  }
}

void BallfanReplenPop::showGoods() {
  const BallfanChuangkouVo& goods = *order_.goods;
  const bool buying = order_.mode == ShopOrder::kBuy, shelving = order_.mode == ShopOrder::kShelve;
  root_->get<ImageView>("photoBg")->load(qualityLight(goods, 4));
  root_->get<ImageView>("photo")->load(texts::ballfanStore("goodsPhoto", goods.getGicon()));
  root_->get<TextView>("name")->setText(goods.getGname());
  root_->get<TextView>("chaoliudu")->setText(goods.getGchaoliu());
  root_->get<TextView>("goodsnum")->setText(texts::ballfanStore("goodsNum", order_.available()));
  root_->get("Panel_jiage")->setVisible(shelving);
  root_->get("price")->setVisible(!shelving);
  // Written once here, as the price can change only while shelving, when this label is hidden and
  // Panel_jiage shows the price.
  root_->get<TextView>("price")->setText(order_.price());
  root_->get<TextView>("Label_6_1")->setText(texts::ballfanStore(buying ? "timeDes0" : "timeDes1"));
  root_->get<TextView>("Label_6_2")->setText(texts::ballfanStore(buying ? "sendDes0" : "sendDes1"));

  // Goods without a price are given away. They bring fans, but no coins.
  const bool priced = buying || goods.getGdefaultSellPrice() >= 1;
  for (const auto& [ofCoins, ofFans] : {std::pair{"money", "fansnum"}, {"moneyImg", "fansinumImg"}}) {
    root_->get(ofCoins)->setVisible(priced);
    if (!priced) root_->get(ofFans)->setY(root_->get(ofCoins)->position().y);
  }
}

void BallfanReplenPop::refreshTAndM() {
  const long long seconds = order_.seconds();
  // Whole hours and the minutes left over, seconds dropped: 5430 gives 1 and 30.
  root_->get<TextView>("time")->setText(texts::ballfanStore("time", seconds / 3600, seconds % 3600 / 60));
  root_->get("Panel_jiage")->get<TextView>("num")->setText(order_.price());
  amount_->setText(std::to_string(order_.amount));

  auto *fans = root_->get<TextView>("fansnum"), *coins = root_->get<TextView>("money");
  Widget* fansIcon = root_->get("fansinumImg");
  fans->setText(order_.fans());
  fans->setVisible(order_.mode != ShopOrder::kBuy && order_.fans() >= 1);
  fansIcon->setVisible(fans->isVisible());
  // The icons follow the width of their texts, so the texts are set first. For x 120.6 and width
  // 30.4 the fans icon goes to 120 + 30.4 + 40 = 190.4, and the coin icon would go to 120 + 30 +
  // 25 = 175.
  fansIcon->setX(std::trunc(fans->position().x) + fans->width() + 40);
  coins->setText(order_.coins());
  root_->get("moneyImg")->setX(std::trunc(coins->position().x) + std::trunc(coins->width()) + 25);
}

// The steppers and the typed number both end here, so the amount stays between 0 and most(). With
// most() at 25, a step up from 20 asks for 30 and gives 25.
void BallfanReplenPop::setAmount(long long amount) {
  order_.amount = static_cast<int>(std::clamp<long long>(amount, 0, order_.most()));
  refreshTAndM();
}

// Steps repeat while the button is held, so saidLimit_ lets the limit be reported once per press;
// pressed clears it.
void BallfanReplenPop::changeNum(Widget* button) {
  if (order_.amount == (isPlus(button) ? order_.most() : 0)) {
    if (!std::exchange(saidLimit_, true)) sayLimit(button);
    return;
  }
  setAmount(static_cast<long long>(order_.amount) + (isPlus(button) ? kAmountStep : -kAmountStep));
}

void BallfanReplenPop::editBoxReturned(EditBox* box) { setAmount(typedCount(*box).value_or(0)); }

void BallfanReplenPop::modJGBtnClick(Widget* button) {
  // The new step count is tried before it is stored, so priceSteps stays within kPriceSteps on
  // both sides. Inside the range, goods with a default price below 1 get the tip; beyond it, the
  // current price decides between that tip and the limit message.
  const int steps = order_.priceSteps + (isPlus(button) ? 1 : -1);
  const bool beyond = std::abs(steps) > ShopOrder::kPriceSteps;
  if ((beyond ? order_.price() : order_.goods->getGdefaultSellPrice()) < 1)
    return void(CommonTip::show(texts::ballfanStore("shiyongtip")));
  if (beyond) return sayLimit(button);
  order_.priceSteps = steps;
  refreshTAndM();
}

void BallfanReplenPop::sureBtnClick() {
  using Model = BallfanBuildingModel;
  // A second tap while the answer is awaited must not send the order twice.
  if (request_.waiting()) return;
  if (order_.amount < 1) return void(CommonTip::show(texts::ballfanStore("shuliang0")));
  const BallfanChuangkouVo& goods = *order_.goods;
  const auto then = &BallfanReplenPop::sureBtnClickCb;
  if (order_.mode == ShopOrder::kShelve) {
    request_.send(this, then, &Model::putGoods, order_.shelf, goods.getCid(), goods.getGid(), order_.amount,
                  order_.price());
  } else if (order_.mode == ShopOrder::kRestock) {
    request_.send(this, then, &Model::buhuo, goods.getCid(), order_.amount);
  } else if (user().teamInfo.getCoin() >= order_.coins()) {
    request_.send(this, then, &Model::postGoods, goods.getGid(), order_.amount);
  } else {
    offerCoins();
    close();
  }
}

void BallfanReplenPop::sureBtnClickCb(BallfanBuildingModel& model) {
  // After a failure the pop stays open with the amount and price as set, and no page is told to
  // reload.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds)) return;
  if (order_.mode == ShopOrder::kBuy) CommonTip::show(texts::ballfanStore("zhengzaijinhuo"));
  notifications::post(kOrderDone[order_.mode]);
  close();
}
