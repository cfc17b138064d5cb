// The football trials: free or paid shots move a ball from position to position up to the goal.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Competitions/CommonBallParkTrialPosition.h"
#include "Model/Games/FootballTrials/FootballTrialsModels.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Events/FootballPopLayer.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Games/FootballTrials/TrialsPitch.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"

namespace {

// The number of buttons, at the left, in the middle and at the right, and also the highest
// position that a road may lead to.
constexpr int kPlaces = 3;

// The state lives in info_, which take replaces from a response. A plain load moves the ball there
// and redraws at once. A shot goes another way: the tap sends it and shotFrom notes the old seat,
// onStickCb stores the new state and the prizes, hides the controls and starts the animation, and
// animEndBack brings the controls back, redraws and shows the prizes. So during the animation
// info_ is already ahead of what the screen shows.
class FootballTrialsLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kDepth = 868, kPitchTop = 855, kBalance = 45;
    // The table of roads is loaded once; showRoads picks from it the ones that start at the ball.
    CommonBallParkTrialPosition::getInstance()->getSeatOpenStatus(roads_);
    addGround("Trials_Bg.jpg", 70);
    Panel& area = *addFitting(kDepth, kBalance);
    auto* banner = area.add(make<ImageView>("Trials_banner.png"), 320, kDepth - 125);
    auto* time = banner->add(make<ImageView>("Trials_timeBg.png"), 0, -45);
    timeCaption_ = addText<TextView>(*time, texts::activity("downCount1"), {});
    timer_ = addLeftTimer(*time, {}, {.color = colors::yellow});
    pitch_ = area.add(make<TrialsPitch>(), 0, kDepth - kPitchTop);
    pitch_->onArrived = {this, &FootballTrialsLayer::animEndBack};
    Widget& frame = *pitch_->frame();
    addRoads(frame);
    addShots(frame);
    addHint(frame);
    addMorale(frame);
    addBalance();
    addRuleButton({this, &FootballTrialsLayer::guizeBtnCallback});
    cover_ = add(make<TouchCover>());
    return true;
  }

  void opened() override { refresh_ = true; }
  void onExit() override {
    pitch_->stop();
    ActivityPanel::onExit();
  }

 private:
  // ---- parts of the pitch

  void addRoads(Widget& frame) {
    const Vec places[kPlaces] = {{-180, 50}, {0, 120}, {180, 50}};
    for (int i = 0; i < kPlaces; ++i) {
      auto* road = frame.add(make<Button>("Trials_arrowBtn_1t.png", "Trials_arrowBtn_2t.png"),
                             places[i] + Vec{0, pitch_->heroY()});
      road->setName(formatted("road %d", i + 1));
      road->setZooms(false);
      road->onTap(this, &FootballTrialsLayer::arrowBtnCallback);
      auto* arrow = road->add(make<Button>("Trials_arrow.png", "Trials_arrow.png"), 0, 65);
      // Gives -45, 0 and 45 degrees for the three sides.
      arrow->setRotation(45.0f * static_cast<float>(i - 1));
      // The arrow is a button of its own inside the road with the same callback, so showRoads has
      // to set the tag on both.
      arrow->onTap(this, &FootballTrialsLayer::arrowBtnCallback);
      captions_[i] = road->add(make<TextView>("", 20.0f));
      roadButtons_[i] = road;
      arrows_[i] = arrow;
      road->setVisible(false);
    }
  }

  void addShots(Widget& frame) {
    const auto add = [&](const char* name, float x, void (FootballTrialsLayer::*tapped)(Widget*)) {
      auto* shot = frame.add(make<Button>("Trials_stickBtn01.png", "Trials_stickBtn02.png"), x, -180);
      shot->setName(name);
      shot->onTap(this, tapped);
      return shot;
    };
    // Shares the callback of the roads; its tag is a random one of the open targets, which
    // showRoads sets.
    shot_ = add("shot", -105, &FootballTrialsLayer::arrowBtnCallback);
    shot_->add(make<ImageView>("Trials_stickla0.png"));
    run_ = add("run on", 105, &FootballTrialsLayer::autoArrowBtnCallback);
    runWord_ = run_->add(make<ImageView>("Trials_stickla0.png"));
    prizes_ = frame.add(make<Button>("Trials_prize.png", "Trials_prize.png"), 240, 245);
    prizes_->setName("prizes");
    prizes_->onTap(this, &FootballTrialsLayer::showPrizeList);
  }

  void addHint(Widget& frame) {
    hint_ = frame.add(make<ImageView>("Trials_tishiBg.png"), -30, 245);
    hint_->add(make<ImageView>("Trials_tishiIcon.png"), -hint_->width() / 2, 10);
    hintText_ = hint_->add(make<TextView>(texts::activity("ssss"), 20.0f));
    hintText_->setArea({340, 60});
    hintText_->setAlign(Align::Center, VAlign::Center);
  }

  void addMorale(Widget& frame) {
    morale_ = frame.add(make<ImageView>("Trials_yinying.png"), 0, -270);
    const auto* track = morale_->addNode(make<Sprite>("Trials_progressBg.png"), 0, 0, -1);
    gauge_ = morale_->addNode(make<ProgressBar>(make<Sprite>("Trials_progress.png")), 0, 0, -1);
    // A child of the gauge, so showMorale can place it by the gauge's own width.
    marker_ = gauge_->add(make<Sprite>("Trials_light.png"));
    const auto icon = make<ImageView>("Trials_shiqi.png");
    morale_->add(icon, -(track->width() / 2 + icon->width() / 2 + 10), 0);
    moraleText_ = morale_->add(make<TextView>("", 20.0f));
    moraleText_->setName("morale");
    glow_ = morale_->add(make<ImageView>("Trials_light2.png"), -130, track->height() / 2 - 3);
    moraleAward_ = morale_->add(make<Panel>(), 250, 0);
  }

  void addBalance() {
    const Label* caption = addText(*this, texts::activity("activity_totle_diamond"), {15, barLineY()}, {.size = 22});
    auto* balance = add(make<BalanceLabel>("%d", 22.0f, Currency::Diamond), behind(*caption));
    balance->setColor(colors::white);
    balance->setName("diamonds");
  }

  void guizeBtnCallback() {
    constexpr int kTrialsRule = 112;
    CommonRulePop::show(kTrialsRule);
  }

  // ---- the state

  static long long diamonds() { return user().teamInfo.getDiamond(); }
  Seat seat() const { return {info_->getLine(), info_->getPosition()}; }

  bool wantsInfo() const override { return refresh_; }
  void requestInfo() override {
    model_.ask(this, &FootballTrialsLayer::onMainInfoCb, &FootballTrialsModels::getTrialsMainInfo, activityId());
  }

  void onMainInfoCb(FootballTrialsModels& model) {
    take(model);
    pitch_->jumpTo(seat());
    updateViewByData();
  }

  void take(const FootballTrialsModels& model) {
    // A response without a state changes nothing here: the old info_ stays, and so does refresh_,
    // so wantsInfo still asks for a new one.
    if (!model.mainInfo) return;
    noteLoaded();
    info_ = model.mainInfo;
    refresh_ = false;
    showCountdown(*timeCaption_, *timer_, info_->getCountDown(), {.middle = 0, .gap = 0});
  }

  // After a shot this runs when the ball has arrived. An earlier call would show the roads and
  // prices of the new seat while the ball is still on its way.
  void updateViewByData() {
    hintText_->setText(info_->getText());
    runWord_->load(formatted("Trials_stickla%d.png", info_->getAutoNum()));
    TipUtil::getInstance()->setFootballTrialsStatus(info_->getFreeStatus());
    // -1 marks a free shot, so a price of 0 would still appear as a number with the diamond.
    showPrice(shotPrice_, *shot_, info_->getFreeStatus() != 0 ? -1 : info_->getChallengeDiamond());
    showPrice(runPrice_, *run_, info_->getAutoDiamond());
    showMorale();
    showRoads();
  }

  // A price below 0 is shown as free.
  static void showPrice(Node*& label, Widget& button, int price) {
    // The caller's pointer is replaced along with the node; it is null before the first call.
    if (label) label->remove();
    const bool free = price < 0;
    label = button.addNode(make<LabelCoin>(free ? texts::activity("FootballFree") : std::to_string(price), 22.0f,
                                           free ? Currency::None : Currency::Diamond, false),
                           0, -40);
    label->setX(label->width() / 2);
  }

  void showMorale() {
    constexpr int kGlowsFrom = 20;
    const int morale = info_->getMorale();
    moraleText_->setText(formatted("%d/%d", morale, 100));
    gauge_->setPercent(static_cast<float>(morale));
    // With a gauge 400 wide and a morale of 50, the marker stands at 400 * 50 / 100 - 3 = 197.
    marker_->setPosition(gauge_->width() * static_cast<float>(morale) / 100 - 3, gauge_->height() / 2);
    glow_->setVisible(morale >= kGlowsFrom);
    showGoods(*moraleAward_, Ref(info_->moraleAwardDic.at(0)), {.width = 53, .origin = "2"});
  }

  // Shows a button for each road: at the left, in the middle or at the right, as the road leads from the ball.
  void showRoads() {
    std::vector<int> targets;
    // The loop below only shows buttons, so those of the last position have to be hidden first.
    for (Button* road : roadButtons_) road->setVisible(false);
    for (auto [id, road] : roads_) {
      if (road.getLine() != info_->getLine() || road.getPositions() != info_->getPosition()) continue;
      // A next position of 0 is treated as the middle one, 2.
      const int target = road.getNextPosition() == 0 ? 2 : road.getNextPosition();
      // From position 2 the targets 1, 2 and 3 give the sides 0, 1 and 2. From position 1 the
      // target 2 gives side 2, while 3 would give side 3, which has no button and is skipped
      // below.
      const int side = target - info_->getPosition() + 1;
      if (target < 1 || target > kPlaces || side < 0 || side >= kPlaces) continue;
      roadButtons_[side]->setVisible(true);
      roadButtons_[side]->setTag(target);
      arrows_[side]->setTag(target);
      captions_[side]->setText(road.getDescs());
      targets.push_back(target);
    }
    // Picks among the roads just shown. Without one the tag stays as it was, and the check also
    // avoids a division by zero.
    if (!targets.empty()) shot_->setTag(targets[static_cast<size_t>(randomNumber()) % targets.size()]);
  }

  // ---- shots

  bool canPay(int price) {
    // A balance equal to the price is enough. Otherwise the pop offers the way to recharge, and
    // the shot is not sent.
    if (diamonds() >= price) return true;
    if (auto* pop = CsCommonPop::show("", texts::activity("qianyuetip3"), {this, &FootballTrialsLayer::goToRecharge}))
      pop->setDescLabelOffset({0, 30});
    return false;
  }

  // Returns whether the state is loaded. If its request had failed, the tap on a shot sends it again.
  bool isKnown() {
    if (info_->getLine() > 0) return true;
    requestInfo();
    return false;
  }

  void arrowBtnCallback(Widget* road) {
    if (!isKnown()) return;
    if (info_->getFreeStatus() == 0 && !canPay(info_->getChallengeDiamond())) return;
    // shotFrom runs only if ask accepts the request; otherwise from_ and refresh_ stay as they
    // are. The seat has to be noted now, as the response will replace info_.
    if (model_.ask(this, &FootballTrialsLayer::onStickCb, &FootballTrialsModels::trialsStick, activityId(),
                   road->tag()))
      shotFrom(seat());
  }

  void autoArrowBtnCallback(Widget*) {
    if (!isKnown() || !canPay(info_->getAutoDiamond())) return;
    if (model_.ask(this, &FootballTrialsLayer::onStickCb, &FootballTrialsModels::autoTrialsStick, activityId()))
      shotFrom({4, 2});
  }

  // Called when a shot is sent. Until its response comes, the shown state may be out of date.
  void shotFrom(Seat from) {
    from_ = from;
    refresh_ = true;
  }

  void onStickCb(FootballTrialsModels& model) {
    take(model);
    prizeTitle_ = model.getPrizeDes();
    won_ = model.stickAwardDic;
    // Runs before the animation, so the goods do not depend on its end.
    gainGoods(won_);
    showControls(false);
    cover_->show({pitch_, &TrialsPitch::stop});
    if (from_.line == 4 && info_->getLine() == 1)
      pitch_->shoot(seat());
    else
      pitch_->run(from_, seat());
  }

  void animEndBack() {
    cover_->hide();
    // Leaves the roads hidden; updateViewByData then shows those that are open from the new seat.
    showControls(true);
    updateViewByData();
    FootballPopLayer::showProperty(prizeTitle_, won_, this, true);
  }

  void showControls(bool shown) {
    for (Widget* part : std::initializer_list<Widget*>{morale_, hint_, shot_, run_, prizes_}) part->setVisible(shown);
    if (!shown)
      for (Button* road : roadButtons_) road->setVisible(false);
  }

  void showPrizeList() { FootballPopLayer::show(info_->awardDic, FootballPopLayer::Trials, this); }

  Dictionary<FootballAllSeatVo> roads_;
  // Starts as an empty object, so seat and isKnown can read it before the first response.
  Ref<FootballMainInfo> info_ = make<FootballMainInfo>();
  // Held together with prizeTitle_ from the response until animEndBack shows them.
  Dictionary<GoodsExVo> won_;
  std::string prizeTitle_;
  Seat from_;  // position of the ball before the last shot
  // Whether the state must be loaded: set on opening and when a shot is sent, cleared by take.
  bool refresh_ = true;
  TrialsPitch* pitch_ = nullptr;
  TouchCover* cover_ = nullptr;
  CommonTimer* timer_ = nullptr;
  TextView *timeCaption_ = nullptr, *hintText_ = nullptr, *moraleText_ = nullptr, *captions_[kPlaces]{};
  Button *roadButtons_[kPlaces]{}, *arrows_[kPlaces]{}, *shot_ = nullptr, *run_ = nullptr, *prizes_ = nullptr;
  ImageView *runWord_ = nullptr, *hint_ = nullptr, *morale_ = nullptr, *glow_ = nullptr;
  ProgressBar* gauge_ = nullptr;
  Sprite* marker_ = nullptr;
  Panel* moraleAward_ = nullptr;
  Node *shotPrice_ = nullptr, *runPrice_ = nullptr;
  Pending<FootballTrialsModels> model_;
};

// Offers the screen under this name; the class itself is visible only in this file.
const Door trialsDoor{"FootballTrialsLayer", [](int id) { return make<FootballTrialsLayer>(id); }};

}  // namespace
