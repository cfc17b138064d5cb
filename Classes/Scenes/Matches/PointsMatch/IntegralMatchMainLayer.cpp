/*
 * Runs the page of the points match before its league, which switches between a description with
 * five topics and the list of qualification matches. jumpScene sets which view is visible, and
 * both kinds of answer end in initCommonView, which shows the countdown and the prizes. onEnter
 * decides by reloads_ whether to load again; two of the buttons clear that flag before they push a
 * layer. When the countdown of the qualification runs out, the page goes back to the description
 * and asks for the new stage.
 */
#include "Scenes/Matches/PointsMatch/IntegralMatchMainLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Matches/PointsMatch/IntegralLineupLayer.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchPrizeRankPop.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchRankLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// kTopics also limits the index into kSteps in initCommonView, so a higher number needs a further
// entry there.
constexpr int kTopics = 5, kFirstTopicKey = 100, kIntegralRule = 120;
constexpr int kInLeague = 1;          // state of a club that plays in the league after the qualification
constexpr float kAskAgainAfter = 10;  // seconds until the next request, if a stage is over but the next has not begun

Vec onIntegralBar(float x) { return {x, LayoutHelp::getInstance()->getOffsetBottom() + 32}; }

const Door integralDoor{"IntegralMatchMainLayer",
                        [](const IntegralMatchVo& known) { return make<IntegralMatchMainLayer>(known); }};

}  // namespace

// The known stage and state fill info_ in advance, because init picks its view and
// canSaiBtnCallback its way from them before the first answer is in.
IntegralMatchMainLayer::IntegralMatchMainLayer(const IntegralMatchVo& known) : isAutoJump_(known.isAutoJump()) {
  info_.setCurStage(known.getCurStage());
  info_.setMatchState(known.getOpenStatus());
}

bool IntegralMatchMainLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  auto* ground = add(make<ImageView>("integral_bg.png"), size().middle(), -1);
  ground->setNineSlice({10, 10, 100, 100});
  ground->setSize(640, 1386);
  add(GmControl::createImageButton("btn_text_gz.png", {this, &IntegralMatchMainLayer::guizeBtnCallback}),
      onIntegralBar(560), 2)
      ->setName("rules");
  // This button and the next share one place on the bar; jumpScene shows one of them at a time.
  join_ = add(GmControl::createTextButton("cansai", {this, &IntegralMatchMainLayer::canSaiBtnCallback}),
              onIntegralBar(320));
  lineup_ = add(GmControl::createTextButton("zrgl", {this, &IntegralMatchMainLayer::zhenRongBtnCallback}),
                onIntegralBar(320));
  addBackBar(*this);
  root_ = addLayout("IntegralMatch.json", {width() / 2, area.getMidLayoutTop()}, {0.5f, 1});
  checkBg_ = root_->get("checkBg");
  matchBg_ = root_->get("matchbg");
  // A holder of their own lets initCommonView remove all prizes without touching the other
  // children of bg2.
  prizes_ = root_->get("bg2")->add(make<Widget>());
  root_->get("lookBtn")->onTap(this, &IntegralMatchMainLayer::lookBtnCallback);
  list_ = matchBg_->add(make<RowList>("integralFixture.json", RowList::Fill(this, &IntegralMatchMainLayer::showMatch)),
                        -305, -120);
  list_->setName("qualification");
  list_->setSize(610, 200);
  list_->onButton("view", this, &IntegralMatchMainLayer::viewMatchCallback);
  noMatches_ = addText<TextView>(*matchBg_, texts::integralMatch("nosaicheng"), {}, {.size = 30, .anchor = 0.5f});
  noMatches_->setVisible(false);
  timer_ = root_->addNode(make<CommonTimer>(), 320, 725);
  timer_->setColor(colors::white);
  timer_->setTimeFontSize(22);
  timer_->setLabAnchorPoint({0.5f, 0.5f});
  timer_->setEndText(texts::activity("cc_show_time_0"));
  timer_->onRunOut({this, &IntegralMatchMainLayer::timerCb});
  // The topics must exist before jumpScene, since setTopic colours and scales their heads.
  addTopics();
  // After an automatic jump, a club in the league still starts on the description; onEnter then
  // acts as if the join button had been tapped.
  jumpScene(isAutoJump_ && info_.getMatchState() != kInLeague ? Matches : Ready);
  return true;
}

void IntegralMatchMainLayer::addTopics() {
  topics_ = checkBg_->get<ListView>("listView");
  topics_->removeAll();
  for (int topic = 1; topic <= kTopics; ++topic) {
    const std::string picture = formatted("integral_head%d.png", topic);
    auto* item = topics_->append(make<Panel>(150.0f, 190.0f));
    // The tag carries the topic's number: selectedStateEvent reads it from the tapped head, and
    // setTopic finds the head by it.
    auto* head = item->add(make<Button>(picture, picture, picture), Vec{75, 95}, 0, topic);
    head->setName(formatted("topic %d", topic));
    head->onTap(this, &IntegralMatchMainLayer::selectedStateEvent);
  }
  const auto dress = [this](const char* name) {
    auto* arrow = checkBg_->get<Button>(name);
    arrow->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
    return arrow;
  };
  dress("btn_left")->onTap(this, &IntegralMatchMainLayer::previousTopic);
  dress("btn_right")->onTap(this, &IntegralMatchMainLayer::nextTopic);
}

void IntegralMatchMainLayer::onEnter() {
  SubLayer::onEnter();
  // exchange clears the flag, so the automatic jump happens on the first entry only. If init has
  // already chosen the matches, the second branch loads them. reloads_ goes back to true after
  // each check, so a cleared flag skips just one load.
  if (std::exchange(isAutoJump_, false) && view_ == Ready)
    scheduleOnce(&IntegralMatchMainLayer::canSaiBtnCallback, 0);
  else if (std::exchange(reloads_, true))
    load();
}

void IntegralMatchMainLayer::load() {
  jumpScene(view_);
  view_ == Ready ? getReadyMainInfo() : getZigeMatchInfo();
}

void IntegralMatchMainLayer::jumpScene(View view) {
  // A reload of the description keeps the chosen topic, while a return from the matches starts
  // again at topic 1. This must come before view_ is overwritten, as it compares with the old
  // view.
  if (view == Ready) setTopic(view_ == Ready ? topic_ : 1);
  view_ = view;
  checkBg_->setVisible(view == Ready);
  join_->setVisible(view == Ready);
  matchBg_->setVisible(view == Matches);
  lineup_->setVisible(view == Matches);
}

void IntegralMatchMainLayer::leftItemCb(Object* sender) {
  // From the matches, the back button leads to the description first; only from there does it
  // leave the page.
  if (view_ == Ready) return SubLayer::leftItemCb(sender);
  jumpScene(Ready);
  getReadyMainInfo();
}

// ---- the stage

void IntegralMatchMainLayer::getReadyMainInfo() {
  model_.ask(this, &IntegralMatchMainLayer::onGetReadyMainInfoCb, &IntegralMatchModel::getReadyMainInfo);
}

void IntegralMatchMainLayer::getReadyMainInfo2() {
  // Uses a Pending of its own, so that this request from a timer does not share model_ with those
  // of the buttons.
  refresh_.ask(this, &IntegralMatchMainLayer::onGetReadyMainInfoCb, &IntegralMatchModel::getReadyMainInfo);
}

void IntegralMatchMainLayer::getZigeMatchInfo() {
  model_.ask(this, &IntegralMatchMainLayer::onGetZigeMatchInfoCb, &IntegralMatchModel::getZiGeMatchList);
}

void IntegralMatchMainLayer::onGetReadyMainInfoCb(IntegralMatchModel& model) {
  info_ = model.ready;
  initCommonView();
}

void IntegralMatchMainLayer::onGetZigeMatchInfoCb(IntegralMatchModel& model) {
  // The answer about the matches also brings the stage, so the countdown and the prizes are
  // renewed with it.
  onGetReadyMainInfoCb(model);
  matches_ = model.saiChenDic;
  markPlayed(matches_);
  noMatches_->setVisible(matches_.empty());
  list_->setCount(static_cast<size_t>(matches_.count()));
  auto* state = matchBg_->get<ImageView>("tishiSp");
  state->load(formatted("integral_results%d.png", info_.getMatchState()));
  // 153 of 255 shows the picture at 60 percent.
  state->setOpacity(info_.getMatchState() == 2 ? 153 : 255);
}

void IntegralMatchMainLayer::initCommonView() {
  // Distance between prizes, by their number: 270 for two, 180 for three. Entry 0 serves for more
  // than five.
  constexpr int kSteps[] = {120, 0, 270, 180, 140, 120};
  timer_->setCustomFormat(texts::integralMatch(formatted("countTime_%d", info_.getCurStage())), CommonTimer::Days);
  timer_->setLeftTime(info_.getRemainingTime());
  // At most one delayed request may wait, so an older one is dropped before a new one is
  // scheduled.
  unschedule(&IntegralMatchMainLayer::getReadyMainInfo2);
  if (info_.getRemainingTime() <= 0 && info_.getCurStage() == IntegralReadyVo::kQualification)
    scheduleOnce(&IntegralMatchMainLayer::getReadyMainInfo2, kAskAgainAfter);

  const GoodsList goods = info_.awardDic;
  const int count = static_cast<int>(goods.size()), step = kSteps[count <= kTopics ? count : 0];
  prizes_->removeAll();
  // Centres the platforms around the middle of the holder: three prizes with a step of 180 stand
  // at -180, 0 and 180. showGoods gets the same step, so that the goods stand on their platforms.
  for (int place = 0; place < count; ++place)
    prizes_
        ->add(make<ImageView>("integral_platform.png"), static_cast<float>(place * step - (count - 1) * step / 2), -35)
        ->setScale(0.9f);
  showGoods(*prizes_, goods,
            {.first = {0, 20}, .width = 75, .step = static_cast<float>(step), .centred = true, .counts = false});
}

void IntegralMatchMainLayer::timerCb() {
  if (info_.getCurStage() != IntegralReadyVo::kQualification) return;
  // If another layer covers the page now, the flag makes onEnter load on the return, even if a
  // button had cleared it.
  reloads_ = true;
  if (!isOnStage()) return;
  jumpScene(Ready);
  getReadyMainInfo2();
}

// ---- the qualification

void IntegralMatchMainLayer::showMatch(Widget& row, size_t index) {
  showIntegralFixture(row, *matches_.at(static_cast<int>(index)), 18);
}

void IntegralMatchMainLayer::viewMatchCallback(size_t index) {
  viewer_.open(this, *matches_.at(static_cast<int>(index)));
}

// ---- the buttons

void IntegralMatchMainLayer::canSaiBtnCallback() {
  // A state below 1 gets a tip, and a stage before the qualification does nothing. After the
  // qualification, a club in the league goes to the table; any other club still gets the list of
  // its matches.
  if (info_.getMatchState() < 1) return void(CommonTip::show(texts::integralMatch("noSeniority")));
  if (info_.getCurStage() < IntegralReadyVo::kQualification) return;
  if (info_.getCurStage() > IntegralReadyVo::kQualification && info_.getMatchState() == kInLeague)
    return LayerController::getInstance()->pushSubLayer(make<IntegralMatchRankLayer>());
  model_.ask(this, &IntegralMatchMainLayer::onJoined, &IntegralMatchModel::getZiGeMatchList);
}

void IntegralMatchMainLayer::onJoined(IntegralMatchModel& model) {
  // The view changes only once the answer is in, so the description stays visible while the
  // request is open.
  jumpScene(Matches);
  onGetZigeMatchInfoCb(model);
}

void IntegralMatchMainLayer::zhenRongBtnCallback() {
  // Coming back from the lineup changes nothing on this page, so the next onEnter skips its load.
  reloads_ = false;
  LayerController::getInstance()->pushSubLayer(make<IntegralLineupLayer>());
}

void IntegralMatchMainLayer::lookBtnCallback() {
  reloads_ = false;
  LayerController::getInstance()->pushSubLayer(make<IntegralMatchPrizeRankPop>());
}

void IntegralMatchMainLayer::guizeBtnCallback() { CommonRulePop::show(kIntegralRule); }

// ---- the topics

void IntegralMatchMainLayer::arrowBtnCb(int direction) {
  setTopic(std::clamp(topic_ + direction, 1, kTopics));
  const float hidden = topics_->innerSize().width - topics_->width();
  // Turns the wanted offset into a percentage of the hidden width. Topics 1 to 3 give 0; topic 4
  // wants 100 points, which is 50 percent if 200 points are hidden. Without a hidden part there is
  // nothing to scroll, and the division by zero is avoided.
  if (hidden > 0)
    topics_->scrollTo(std::clamp(static_cast<float>(topic_ * 100 - 300) * 100 / hidden, 0.0f, 100.0f), 0.2f);
}

void IntegralMatchMainLayer::selectedStateEvent(Widget* head) { setTopic(head->tag()); }

void IntegralMatchMainLayer::setTopic(int topic) {
  topic_ = topic;
  const auto write = [&](const char* name, const char* key) {
    auto* text = checkBg_->get<TextView>(name);
    // Topic 3 reads "jieshao_103", for example. The key "jifenD" has no place for a number, so its
    // text is the same for all topics.
    text->setText(texts::integralMatch(formatted(key, kFirstTopicKey + topic)));
    return text;
  };
  write("jieshaoLa", "jieshao_%d");
  const TextView* first = write("jifenLa1", "jifenF_%d");
  TextView* second = write("jifenLa2", "jifenM_%d");
  // The three texts form one line, so each is placed only after the one before it has its text and
  // position.
  second->setPosition(behind(*first));
  write("jifenLa3", "jifenD")->setPosition(behind(*second));
  write("jiachengLa", "jiachen_%d");
  for (int number = 1; number <= kTopics; ++number) {
    Widget* head = topics_->row(number - 1)->widgetByTag(number);
    const bool chosen = number == topic;
    // The chosen head takes no taps, as it would only choose itself again.
    head->setTouchable(!chosen);
    head->setColor(chosen ? colors::white : Color{117, 117, 117});
    head->setScale(chosen ? 1.15f : 1);
  }
  checkBg_->get("btn_left")->setVisible(topic > 1);
  checkBg_->get("btn_right")->setVisible(topic < kTopics);
}
