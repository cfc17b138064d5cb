// The daily fund: coins are invested once, a draw decides which of the six funds they go to, and it pays day by day.
#include "Base/Texts.h"
#include "Base/Unfinished.h"
#include "Control/Doors.h"
#include "Model/Offers/Funds/ActivityFundEveryDayModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Offers/Funds/FundEveryDayPops.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"
#include "engine/ui/layout.h"

namespace {

using DailyFund = ActivityFundEveryDayModel;
constexpr Color kFundYellow{234, 255, 0};

// An answer to requestInfo() fills status_, time_, drawn_ and fundDic_, and updatePage() draws the
// page from them. Investing goes another way: onInvestCb() starts the animation and sets drawing_,
// aniEndCb() ends it, shows the fund that was drawn and asks for fresh data. While drawing_ is
// set, the big button only gives a tip and the fund icons do nothing.
class ActivityFundEveryDayLayer : public ActivityPanel, public Unfinished {
 public:
  using ActivityPanel::ActivityPanel;
  bool isUnfinished() const override { return drawing_; }

  bool init() override {
    constexpr float kFoot = 40, kDepth = 830, kMiddle = 320;
    addStandingGround("fe_bg.jpg");
    Panel& page = *addFitting(kDepth, kFoot);
    page.add(make<ImageView>("fe_title.png"), kMiddle, kDepth - 69);
    page.add(make<ActivityFundEveryDayTime>(), 0, kDepth - 162)->setName("news");
    funds_ = page.add(loadLayout("FundEveryDay_1.json"), kMiddle, kDepth - 161);
    funds_->setAnchor(0.5f, 1);
    funds_->get<TextView>("label_tip1")->setText(texts::activity("fund_everyDay_tip1"));
    light_ = funds_->get<ImageView>("img_light");
    light_->setVisible(false);
    for (int fund = 1; fund <= kFunds; ++fund) {
      // The tag carries the fund's number to iconBtnCb(), which has one handler for all six
      // buttons.
      buttonOf(fund)->setTag(fund);
      buttonOf(fund)->onTap(this, &ActivityFundEveryDayLayer::iconBtnCb);
    }
    const Vec note{kMiddle, kDepth - 808};
    page.add(make<ImageView>("fe_text_bg1.png"), note);
    tip_ = page.add(make<TextView>(texts::activity("fund_everyday_tip"), 18.0f, kFundYellow), note);
    tip_->setName("tip");
    price_ = page.addNode(make<LabelCoin>("10000", 20.0f, Currency::Coin), 288, note.y);
    price_->setColor(colors::yellow);
    price_->setVisible(false);
    timer_ = page.addNode(make<CommonTimer>(), note.x, note.y, 3);
    timer_->setName("countdown");
    timer_->thenAsk({this, &ActivityFundEveryDayLayer::requestInfo});
    button_ = page.add(make<Button>(), kMiddle, kDepth - 743);
    button_->setName("invest");
    button_->setZooms(false);
    button_->onTap(this, &ActivityFundEveryDayLayer::investBtnCb);
    showButton("fe_btn2_1t.png", "fe_btn2_2t.png", "fe_btn2_1t.png", true);
    addDraw(page, {kMiddle, kDepth - 401});

    const float foot = areaBottom() + 20;
    add(make<ImageView>("fe_text_bg1.png"), 132, foot);
    addText<TextView>(*this, texts::activity("fund_everyday_tip"), {7, foot}, {.size = 18, .color = kFundYellow});
    auto* coins = addText<TextView>(*this, "", {632, foot}, {.size = 18, .color = kFundYellow, .anchor = 1});
    coins->setName("coins");
    followBalance(*coins, Currency::Coin, texts::activity("coin_num2"));
    addRuleButton({this, &ActivityFundEveryDayLayer::guizeBtnCb});
    return true;
  }

  void onEnter() override {
    // drawing_ is set only while the layer is on stage, so finding it set here means that the
    // layer left in the middle of a draw. The draw is ended now instead of waiting for its
    // animation.
    if (drawing_) setInvestFinishStatuas();
    ActivityPanel::onEnter();
    observe("FundEveryDayLayer", &ActivityFundEveryDayLayer::requestInfo);
  }

 private:
  static constexpr int kFunds = 6, kType = 58;

  Button* buttonOf(int fund) { return funds_->get<Button>(formatted("btn_%d", fund)); }

  void addDraw(Panel& page, Vec place) {
    constexpr const char* kFile = "fundEveryDay/tiantianjijing.ExportJson";
    Armature::removeFile(kFile);
    Armature::addFile(kFile);
    draw_ = page.addNode(make<Armature>("tiantianjijing"), place.x, place.y, 100);
    // aniEndCb() is what ends a draw in the normal case. The armature stays hidden until
    // onInvestCb() plays it.
    draw_->onMovement({this, &ActivityFundEveryDayLayer::aniEndCb});
    draw_->setVisible(false);
  }

  void requestInfo() override {
    model_.ask(this, &ActivityFundEveryDayLayer::onRequestInfoCb, &DailyFund::getFundEveryDayInfo);
  }

  // The fields must be stored before updatePage(), which reads nothing but them. The tip status is
  // set only for a fund that can be claimed now.
  void onRequestInfoCb(DailyFund& model) {
    status_ = model.getStatus();
    time_ = model.getTime();
    drawn_ = model.getId();
    fundDic_ = model.fundDic;
    updatePage();
    TipUtil::getInstance()->setActivityFundStatus(status_ == DailyFund::Ready);
  }

  void updatePage() {
    for (auto [place, fund] : fundDic_)
      if (place <= kFunds) {
        const std::string icon = formatted("fe_iocn_%d.png", fund.getIcon());
        buttonOf(static_cast<int>(place))->load(icon, icon, icon);
      }
    // The icons are updated for whatever status arrives, but a status outside this range leaves
    // the price, tip, light, countdown and button as they were.
    if (status_ < DailyFund::Open || status_ > DailyFund::Ready) return;
    price_->setVisible(status_ == DailyFund::Open);
    tip_->setText(status_ == DailyFund::Ready ? texts::activity("fund_everyDay_lingqu") : "");
    showLight(status_ != DailyFund::Open);
    showTimeLeft(status_ == DailyFund::Waiting);
    if (status_ == DailyFund::Open)
      showButton("fe_btn2_1t.png", "fe_btn2_2t.png", "fe_btn2_1t.png", true);
    else if (status_ == DailyFund::Waiting)
      showButton("fe_btn1_3t.png", "fe_btn1_3t.png", "fe_btn1_3t.png", false);
    else
      showButton("fe_btn1_1t.png", "fe_btn1_2t.png", "fe_btn1_3t.png", true);
  }

  void showButton(const char* normal, const char* pressed, const char* off, bool takesTouches) {
    button_->load(normal, pressed, off);
    button_->setTouchable(takesTouches);
  }

  // drawn_ must be from 1 to 6 to name a button. With 0, when no fund is drawn, the light stays
  // hidden and is not moved.
  void showLight(bool shown) {
    const bool known = drawn_ > 0 && drawn_ <= kFunds;
    light_->setVisible(shown && known);
    if (known) light_->setPosition(buttonOf(drawn_)->position());
  }

  void showTimeLeft(bool waits) {
    if (!waits) return timer_->reset();
    timer_->setCustomFormat(texts::activity("fund_everyDay_deadTime"), CommonTimer::HoursMinutesSeconds);
    timer_->setLeftTime(time_);
  }

  // In the Waiting state a tap does nothing here, and updatePage() also makes the button
  // untouchable then.
  void investBtnCb() {
    if (drawing_) return void(CommonTip::show(texts::activity("fund_everyday_invest")));
    if (status_ == DailyFund::Open) model_.send(this, &ActivityFundEveryDayLayer::onInvestCb, &DailyFund::getInvest);
    if (status_ == DailyFund::Ready) showFund(drawn_, ActivityFundEveryDayAwardPop::Claim);
  }

  void iconBtnCb(Widget* button) {
    if (!drawing_) showFund(button->tag(), ActivityFundEveryDayAwardPop::Preview);
  }

  void showFund(int number, ActivityFundEveryDayAwardPop::Kind kind) {
    // A number without an entry gives a null pointer, and no pop opens.
    if (const ActiveFundVo* fund = fundDic_.at(number)) ActivityFundEveryDayAwardPop::show(*fund, kind);
  }

  // Failed answers arrive here too, so the code is checked before anything changes. drawn_ has to
  // be set early, because the animation's name, the light and the final pop depend on it: fund 3
  // plays "ani_3".
  void onInvestCb(DailyFund& model) {
    if (model.getCode() != code::kSuccess)
      return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Daily));
    drawn_ = model.getId();
    // The page is cleared of price, light and countdown by hand, because status_ keeps its old
    // value until setInvestFinishStatuas() runs.
    price_->setVisible(false);
    showLight(false);
    showTimeLeft(false);
    tip_->setText(texts::activity("fund_everyday_invest"));
    ActivityUtil::getInstance()->setSeen(kType);
    // Off the stage no animation is played, and the page goes straight to its final state.
    if (!isOnStage()) return setInvestFinishStatuas();
    if (!fundDic_.at(drawn_)) {  // there is no animation for an unknown fund
      setInvestFinishStatuas();
      return requestInfo();
    }
    // Set before play(), because aniEndCb() ignores events while it is false.
    drawing_ = true;
    draw_->setVisible(true);
    draw_->play(formatted("ani_%d", drawn_));
  }

  void aniEndCb(const MovementEvent& event) {
    // An event that comes after the draw was ended early, for example by guizeBtnCb(), must not
    // open the pop.
    if (event.kind != MovementEvent::Complete || !drawing_) return;
    setInvestFinishStatuas();
    showFund(drawn_, ActivityFundEveryDayAwardPop::Invested);
    requestInfo();
  }

  // Puts the page into the Waiting state without asking the server; callers that need the real
  // status and time call requestInfo() afterwards. It also runs when no draw has started, as in
  // two branches of onInvestCb().
  void setInvestFinishStatuas() {
    drawing_ = false;
    status_ = DailyFund::Waiting;
    draw_->stop();
    draw_->setVisible(false);
    updatePage();
  }

  void guizeBtnCb() {
    constexpr int kFundRule = 58;
    // Opening the rules cuts a running draw short. The investment itself is already made, so only
    // the animation and the pop that follows it are skipped.
    if (drawing_) {
      setInvestFinishStatuas();
      requestInfo();
    }
    CommonRulePop::show(kFundRule);
  }

  // Waiting as the first value keeps the button without effect until an answer has arrived. drawn_
  // is a key of fundDic_, or 0 for none.
  int status_ = DailyFund::Waiting, time_ = 0, drawn_ = 0;
  bool drawing_ = false;
  Dictionary<ActiveFundVo> fundDic_;
  Widget* funds_ = nullptr;
  ImageView* light_ = nullptr;
  TextView* tip_ = nullptr;
  LabelCoin* price_ = nullptr;
  Button* button_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Armature* draw_ = nullptr;
  Pending<DailyFund> model_;
};

const Door dailyFundDoor{"ActivityFundEveryDayLayer", [](int id) { return make<ActivityFundEveryDayLayer>(id); }};

}  // namespace
