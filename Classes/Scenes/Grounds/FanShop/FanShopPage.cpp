/*
 * Builds the frame that the fan shop's pages share and keeps the coin and fan figures in its
 * bottom bar. setUp has to run first, because it creates root_ and bar_, which the other methods
 * use without a null check. A page hands each new shop record to takeBoard, which stores it and
 * redraws the bar. Tickers and timers take over the position of widgets that the layout already
 * has.
 */
#include "Scenes/Grounds/FanShop/FanShopPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/FanShop/BallfanShopInfo.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

void FanShopPage::setUp(std::string_view layout, std::string_view buttonKey, const Tap& onButton) {
  const float head = LayoutHelp::getInstance()->getMidLayoutTop(), foot = LayoutHelp::getInstance()->getOffsetBottom();
  add(make<Sprite>("ec_bkg2.jpg"), size().middle(), -1);
  root_ = addLayout(layout, {width() / 2, head}, {0.5f, 1});
  addBackBar(*this, 1);
  bar_ = addLayout("ballfan_bottom.json", {320, bottom()}, {0.5f, 0});
  bar_->get<ImageView>("moneyImg")->load("coin.png");
  add(GmControl::createTextButton(buttonKey, onButton), Vec{320, foot + 32}, 2);
  add(GmControl::createImageButton("bf_shangdianxinxi.png", {this, &FanShopPage::onSpxx}), Vec{560, foot + 32}, 3);
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), 580, head - 60);
  rules->setName("rules");
  rules->onTap(this, &FanShopPage::guizeBtnEvent);
  // Comes last because it writes into bar_. No record has arrived yet, so the fans stay blank.
  showBottom();
}

// Sets each text before placing its picture, since the picture's x depends on the width of the new
// text. Coins at x 100 with a width of 50 put the coin at 152.
void FanShopPage::showBottom() {
  auto *coins = bar_->get<TextView>("money"), *fans = bar_->get<TextView>("fensi");
  coins->setText(user().teamInfo.getCoin());
  bar_->get("moneyImg")->setX(coins->position().x + coins->width() + 2);
  fans->setText(board_ ? board_->getFansNum() : "");
  bar_->get("money_1")->setX(fans->position().x - fans->width() - 2);
}

void FanShopPage::takeBoard(const Ref<BallfanShopInfoVo>& board) {
  board_ = board;
  showBottom();
}

Ticker* FanShopPage::addTicker(const Ticker::Fill& fill) {
  Widget* place = root_->get("msglistview");
  // The list only marks the place: the ticker copies its size, corner, parent and z order, so the
  // list must neither show nor catch touches.
  place->setVisible(false);
  place->setTouchable(false);
  const Rect box = place->box();
  auto* ticker = place->parent()->add(make<Ticker>(place->size(), TickerKind{.wait = 6, .firstWait = 5}, fill),
                                      Vec{box.x, box.y}, place->z());
  ticker->setName("ticker");
  return ticker;
}

CommonTimer* FanShopPage::addTimer(Widget& inPlaceOf, const char* formatKey, CommonTimer::Format mode) {
  auto* timer = inPlaceOf.parent()->add(make<CommonTimer>(), inPlaceOf.position(), 3);
  timer->setName("countdown");
  timer->setColor(colors::white);
  timer->setCustomFormat(texts::activity(formatKey), mode);
  return timer;
}

// The question appears only if affordsDiamonds returns true; otherwise "yes" is dropped.
void FanShopPage::askToPay(int diamonds, const std::string& question, const PopCallback& yes) {
  if (affordsDiamonds(diamonds, OutOfMoneyPop::Elsewhere)) CsCommonPop::show("", question, yes);
}

// Does nothing until takeBoard has stored a record.
void FanShopPage::onSpxx() {
  if (board_) BallfanShopInfo::show(*board_);
}

void FanShopPage::guizeBtnEvent() {
  constexpr int kFanShopRule = 83;
  CommonRulePop::show(kFanShopRule);
}
