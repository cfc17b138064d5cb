// The flash sale: goods at reduced prices. Some of them are also sold to all players in a rush, at a still lower price.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Readers/Balances.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/FlashSale/FlashSalePops.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr int kFlashRule = 89;
// The positions in showGoodsRow() are measured within this size, so the middle of a row is 320,
// 142.5.
constexpr Size kSaleRow{640, 285};

// Every reply with the main info replaces goods_ and refills the rows. Purchases, countdowns and
// the return to the page all end in such a reply, so rows are not patched one by one.
class DoubleElevenLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kHead = 170;
    addStandingGround("de_bg.jpg");
    for (const float x : {536.0f, 104.0f}) {
      auto* ornament = add(make<Sprite>("sc_img_dz.png"), x, 0);
      ornament->setY(top() - ornament->height() / 2 + 65);
      ornament->setFlip(x < 320, false);
    }
    auto* title = add(make<Sprite>("de_title.png"), width() / 2, 0);
    title->setY(top() - title->height() / 2 - 40);
    auto* strip = add(make<Sprite>("cr_time_bg.png"), title->position() - Vec{0, 65});
    const Vec middle = strip->size().middle();
    // The caption ends where the timer begins: both get the same point, and anchor 1 puts the
    // caption to its left.
    addText(*strip, texts::activity("downCount1"), middle - Vec{20, 0}, {.anchor = 1});
    timer_ = addLeftTimer(*strip, middle - Vec{20, 0}, {.inDays = true});
    timer_->onEnd({this, &DoubleElevenLayer::timerEndCb});
    // Hidden until the first reply brings the time that is left.
    timer_->setVisible(false);
    const float foot = addBarStrip(*this)->height();
    auto* diamonds = add(make<BalanceLabel>(texts::activity("de_diamond"), 18.0f, Currency::Diamond), 5, barLineY());
    diamonds->setName("diamonds");
    diamonds->setColor(colors::yellow);
    // The list fills the area between the bar strip and the head. With an area of 900 and a strip
    // of 90, it is 640 high and reaches up to 730, which leaves 170 for the title.
    list_ = add(make<MixedRowList>(Size{kSaleRow.width, areaHeight() - foot - kHead},
                                   MixedRowList::Fill(this, &DoubleElevenLayer::showGoodsRow)),
                0, areaBottom() + foot);
    list_->setName("sale");
    add(CommonRulePop::button(kFlashRule), inBar(560), 2);
    return true;
  }

  // A refresh asked for by a countdown is given up when the page is left, and with it the wish to
  // scroll up that belonged to it.
  void onExit() override {
    refresh_.drop();
    fromTop_ = false;
    ActivityPanel::onExit();
  }

 private:
  void requestInfo() override {
    model_.ask(this, &DoubleElevenLayer::onMainInfoCb, &DoubleElevenModel::getMainInfo, activityId());
  }
  void onMainInfoCb(DoubleElevenModel& model) {
    timer_->setVisible(true);
    timer_->setLeftTime(model.getRemainingTime());
    // goods_ has to be replaced before setRows(), since showGoodsRow() reads it to fill the rows.
    goods_ = model.goodsDic;
    list_->setRows(static_cast<size_t>(goods_.count()), kSaleRow.height);
    // The flag is cleared as it is read, so one request scrolls once and later replies leave the
    // player's position alone.
    if (std::exchange(fromTop_, false)) list_->scrollToTop();
  }
  void timerEndCb() { timer_->setVisible(false); }
  // Called when a rush begins or ends, since the rows then show another phase.
  void refreshList() {
    // The list jumps to the top only if the request was really sent. Otherwise the flag would be
    // left over for some later reply.
    if (refresh_.ask(this, &DoubleElevenLayer::onMainInfoCb, &DoubleElevenModel::getMainInfo, activityId()))
      fromTop_ = true;
  }

  // When a countdown reaches zero, the server may still be in the old phase. Then the rows stay as they are, and their
  // countdown sends the next request.
  void askAtZero() { refresh_.ask(this, &DoubleElevenLayer::onZeroCb, &DoubleElevenModel::getMainInfo, activityId()); }
  // Compares the phases place by place and redraws everything at the first difference, for example
  // when a rush went from Coming to Running. A place not shown yet counts as a difference. The
  // flag is set first because onMainInfoCb() uses it up.
  void onZeroCb(DoubleElevenModel& model) {
    for (auto [place, goods] : model.goodsDic) {
      const DoubleElevenVo* shown = goods_.at(place);
      if (shown && shown->getRushStatus() == goods.getRushStatus()) continue;
      fromTop_ = true;
      return onMainInfoCb(model);
    }
  }

  // ---- a row

  void showGoodsRow(Widget& row, size_t index) {
    DoubleElevenVo* goods = goods_.at(static_cast<int>(index));
    if (!goods) return;
    const int phase = goods->getRushStatus();
    // The rush price and the countdown are shown while a rush is coming or running, but not once
    // it is over.
    const bool runs = goods->hasRush() && (phase == DoubleElevenVo::Running || phase == DoubleElevenVo::Coming);
    row.add(make<ImageView>("de_cell_bg.png"), 320, 142.5f);
    addText<TextView>(row, goods->getPropName(), {45, 245}, {.size = 30});
    showGoods(row, goods->prop, {.first = {95, 154}, .width = 0, .origin = "2"});
    LabelCoin* old = addPrice(row, "de_old_cost", goods->getOriginPrice(), {172, 200}, colors::white);
    // The line is a child of the price label and sits at its middle, so it strikes out the price
    // whatever its length.
    old->add(make<Sprite>("de_line.png"), old->width() / 2, 0);
    addPrice(row, "de_discount_cost", goods->getBuyPrice(), {172, 140}, colors::yellow);
    if (runs) addPrice(row, "de_buy_cost", goods->getRushPrice(), {406, 140}, colors::green);
    // Without a rush the buy button stands in the middle of the row. With one it moves left to
    // make room for the rush button at 460.
    const float buyX = goods->hasRush() ? 220 : 320;
    // Can be tapped until the limit is reached: at 1/2 it is enabled, at 2/2 it is not.
    addButton(row, "goumai001_%dt.png", {buyX, 80}, "buy", *goods, &DoubleElevenLayer::buyCallback)
        ->setEnabled(goods->getBuyNum() < goods->getMaxBuyNum());
    addText<TextView>(row, formatted("(%d/%d)", goods->getBuyNum(), goods->getMaxBuyNum()), {buyX, 36},
                      {.size = 18, .anchor = 0.5f});
    if (!goods->hasRush()) return;
    // A coming rush already shows this button, but it works only while the rush runs and pieces
    // are left.
    addButton(row, "qianggou001_%dt.png", {460, 80}, "rush", *goods, &DoubleElevenLayer::snapupCallback)
        ->setEnabled(goods->getRushNum() > 0 && phase == DoubleElevenVo::Running);
    if (runs) addRushTime(row, *goods);
    // After a rush, its ranking and a note take the place of the number left, hence the return
    // before those texts are added.
    if (phase == DoubleElevenVo::Over) {
      addButton(row, "de_shousu_%dt.png", {545, 248}, "ranking", *goods, &DoubleElevenLayer::rankCallback)
          ->load("de_shousu_1t.png", "de_shousu_2t.png", "de_shousu_1t.png");
      addText<TextView>(row, texts::activity("de_qianggou_finish"), {460, 36}, {.size = 18, .anchor = 0.5f});
      return;
    }
    // The sentence is built around the red number: the first part ends at 460, the number starts
    // at 462, and the last part is placed by the width of the number.
    addText<TextView>(row, texts::activity("de_left1"), {460, 36}, {.size = 18, .anchor = 1});
    const Node* left =
        addText<TextView>(row, std::to_string(goods->getRushNum()), {462, 36}, {.size = 18, .color = colors::red});
    addText<TextView>(row, texts::activity("de_left2"), behind(*left, 2), {.size = 18});
  }
  static LabelCoin* addPrice(Widget& row, const char* key, int price, Vec place, Color color) {
    auto* label = row.addNode(make<LabelCoin>(texts::activity(key, price), 22.0f, Currency::Diamond), place.x, place.y);
    label->setColor(color);
    return label;
  }
  // The picture name is a pattern: "goumai001_%dt.png" becomes goumai001_1t.png, goumai001_2t.png
  // and goumai001_3t.png. The goods are attached to the button as a counted reference, so they
  // outlive a change of goods_ while the button still uses them.
  Button* addButton(Widget& row, const char* pictures, Vec place, const char* name, DoubleElevenVo& goods,
                    void (DoubleElevenLayer::*tapped)(Widget*)) {
    auto* button = row.add(make<Button>(formatted(pictures, 1), formatted(pictures, 2), formatted(pictures, 3)), place);
    button->setName(formatted("%s %lld", name, goods.getId()));
    button->setUserObject(Ref<Object>(&goods));
    button->setZooms(false);
    button->onTap(this, tapped);
    return button;
  }
  void addRushTime(Widget& row, const DoubleElevenVo& goods) {
    const bool isRunning = goods.getRushStatus() == DoubleElevenVo::Running;
    auto* time = row.addNode(make<CommonTimer>(), 460, 248);
    time->setColor(colors::yellow);
    time->setTimeFontSize(20);
    time->setCustomFormat(texts::activity(isRunning ? "de_end_time" : "de_start_time"),
                          CommonTimer::HoursMinutesSeconds);
    const long long now = SchedulerUtil::getInstance()->serverTime;
    // The short wait keeps the row from asking again at once and without end. At time 1000 with a
    // finish time of 998, it asks at 1001 if the server still reported a countdown, and at 1003 if
    // not.
    if (goods.getFinishTime() <= now) {  // the row was out of view, or the server is still in the old phase
      time->thenAsk({this, &DoubleElevenLayer::requestInfo});
      time->setFinishTime(now + (goods.getCountDown() > 0 ? 1 : 3));
    } else {
      // Two steps: askAtZero() redraws only if a phase has changed, and refreshList() later
      // redraws in any case. Both are set before the finish time starts the countdown.
      time->onRunOut({this, &DoubleElevenLayer::askAtZero});
      time->thenAsk({this, &DoubleElevenLayer::refreshList});
      time->setFinishTime(goods.getFinishTime());
    }
  }
  static DoubleElevenVo& goodsOf(Widget* button) { return *as<DoubleElevenVo>(button->userObject()); }

  // ---- purchases

  void choose(const DoubleElevenVo& goods, int price) {
    chosen_ = static_cast<int>(goods.getId());
    price_ = price;
  }

  void buyCallback(Widget* button) {
    const DoubleElevenVo& goods = goodsOf(button);
    choose(goods, goods.getBuyPrice());
    // The pop reads the price from the goods it is given, so the reduced price has to be written
    // there before it is shown.
    goods.prop->setPrice(price_);
    keepPop(
        DoubleElevelBuyPop::show(texts::activity("de_buy"), goods.prop, {this, &DoubleElevenLayer::requestBuyGoods}));
  }
  void requestBuyGoods() {
    if (affords(price_))
      model_.send(this, &DoubleElevenLayer::onBuyGoodsCb, &DoubleElevenModel::getBuyGood, activityId(), chosen_);
  }
  void onBuyGoodsCb(DoubleElevenModel& model) { bought(model, model.buyAwardDic, "de_goumai_succ"); }

  // A rush purchase is sent without a confirming pop, as soon as the price can be paid.
  void snapupCallback(Widget* button) {
    choose(goodsOf(button), goodsOf(button).getRushPrice());
    if (affords(price_))
      model_.send(this, &DoubleElevenLayer::onSanpupGoodsCb, &DoubleElevenModel::getSnapupGood, activityId(), chosen_);
  }
  void onSanpupGoodsCb(DoubleElevenModel& model) {
    // Set before bought(), which loads the list again. The reply to that request then scrolls to
    // the top, after a failure as well.
    fromTop_ = true;
    bought(model, model.snapupAwardDic, "de_qianggou_succ");
  }

  // The balance in the response already includes the goods. The list is loaded again even after a failure.
  void bought(DoubleElevenModel& model, const GoodsList& goods, const char* textKey) {
    if (!CommonTip::showFailure(model)) {
      // Here the balance is stored last, unlike in an exchange whose reply leaves the goods out.
      // If the goods contain 20 diamonds and the reply says 90, adding them after storing would
      // show 110.
      gainGoods(goods);
      storeDiamonds(model.totleDiamond);
      CommonTip::show(texts::activity(textKey));
    }
    requestInfo();
  }

  void rankCallback(Widget* button) {
    model_.ask(this, &DoubleElevenLayer::onRankCb, &DoubleElevenModel::getRank, activityId(),
               static_cast<int>(goodsOf(button).getId()));
  }
  void onRankCb(DoubleElevenModel& model) { keepPop(DoubleElevenShouSuPop::show(model.rankDic)); }

  // Keyed by place from 0, the same number as the row index.
  Dictionary<DoubleElevenVo> goods_;
  int chosen_ = 0, price_ = 0;
  // Tells the next main info to scroll to the top. It is set for new phases and after rush
  // purchases.
  bool fromTop_ = false;
  CommonTimer* timer_ = nullptr;
  MixedRowList* list_ = nullptr;
  // Refreshes by countdown have a request of their own, so onExit() can drop them without touching
  // a purchase that is under way in model_.
  Pending<DoubleElevenModel> model_, refresh_;
};

const Door flashSaleDoor{"DoubleElevenLayer", [](int id) { return make<DoubleElevenLayer>(id); }};

}  // namespace
