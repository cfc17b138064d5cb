/*
 * Builds a page that stays hidden until the server's data reaches enterCb, which copies it to day_
 * and redraws. The first load, the timer's reload and a finished break-through all end there, so
 * the labels, the bar and the button checks read the same day_. TeensTrainPop reports back through
 * observed messages, which change single fields of day_ without asking the server again. An ended
 * contract is kept in day_ as 0 and stops the buttons.
 */
#include "Scenes/Staff/TeensTraining/TeensDayTrainLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Leagues/League/MatchCupLayer.h"
#include "Scenes/Matches/Career/PlayerCareerLayer.h"
#include "Scenes/Matches/MatchHub/MatchesLayer.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Scenes/Staff/TeensTraining/TeensPlayerReportLayer.h"
#include "Scenes/Staff/TeensTraining/TeensSelectPop.h"
#include "Scenes/Staff/TeensTraining/TeensTrainPop.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr TextKey kNoTimeLeft{texts::activity, "cc_show_time_0"};

std::string targetName(int target) { return texts::teens(formatted("targetDesc%d", target)); }

// A task with an upper limit is met as long as the number stays within it: with a limit of 3, 3 is
// green and 4 is red. Other tasks are white until the needed number is reached.
Color progressColor(const TeensDayTrainVo& day) {
  if (day.getTaskType() == TeensDayTrainVo::kAtMostTask)
    return day.getPerCurNum() > day.getPerNeedNum() ? teens::kRed : colors::green;
  return day.getPerCurNum() >= day.getPerNeedNum() ? colors::green : colors::white;
}

}  // namespace

bool TeensDayTrainLayer::init() {
  constexpr int kRule = 115;
  setUp("st_bg.jpg", "TeensDayTrainLayer.json");
  root_->setVisible(false);
  day_.setContract(1);  // until the real value is loaded
  addAction("xltp", {this, &Self::xltpBtnCallback});
  addRules(kRule);
  board_ = root_->get("img_train_bg");
  // The tags run from 1000 to 1005, and entry() maps them to "btn1" to "btn6". It reads board_, so
  // board_ has to be set first. itemBtnCallback tells the buttons apart by these tags.
  for (int tag = kCareer; tag <= kItems; ++tag) {
    entry(tag)->setTag(tag);
    swelling(entry(tag))->onTap(this, &Self::itemBtnCallback);
  }
  tip_ = entry(kReport)->addNode(make<TipItem>(3), 92, 16, 2);
  tip_->setName("report tip");
  timer_ = board_->addNode(make<CommonTimer>(), 302, 213);
  timer_->setName("deadline");
  timer_->setColor({255, 245, 55});
  timer_->setLabAnchorPoint({1, 0.5f});
  timer_->setTimeFontSize(22);
  timer_->setCustomFormat(texts::teens("deadTime"), CommonTimer::Days);
  timer_->setEndText(kNoTimeLeft.text());
  timer_->thenAsk({this, &Self::timerCb});
  return true;
}

void TeensDayTrainLayer::onEnter() {
  TeensPage::onEnter();
  observe(TeensTrainPop::kTrained, &Self::updateBarCallback);
  observe(TeensTrainPop::kCloser, &Self::updateGoodWillCallback);
  observe(TeensTrainPop::kCeiling, &Self::updateCeiling);
  request_.send(this, &Self::enterCb, &TeensModel::getDayTrainInfo);
}

// Returns true if the caller has to stop. An ended contract gives no message here; it is only
// noted in day_, and the next tap on a button tells the player.
bool TeensDayTrainLayer::failed(const TeensModel& model) {
  if (model.getCode() != TeensModel::kContractOver) return CommonTip::showFailure(model);
  day_.setContract(0);
  return true;
}

void TeensDayTrainLayer::enterCb(TeensModel& model) {
  if (failed(model)) return;
  day_ = model.dayTrainVo;
  root_->setVisible(true);
  updatePageInfo();
}

// ---- showing

void TeensDayTrainLayer::updatePageInfo() {
  const auto write = [this](int tag, const std::string& text) { entry(tag)->get<TextView>("lab")->setText(text); };
  write(kCareer, formatted("%d/%d", day_.getCareerNum1(), day_.getCareerNum2()));
  write(kMatches, formatted("%d/%d", day_.getMatchNum1(), day_.getMatchNum2()));
  write(kCups, formatted("%d/%d", day_.getCupNum1(), day_.getCupNum2()));
  write(kTarget, targetName(day_.getTarget()));
  root_->get<TextView>("lab_name")->setText(day_.getPlayreName());
  root_->get<ImageView>("player")->load(formatted("%dt.png", day_.getPlayerImg()));
  tip_->setShown(TipUtil::getInstance()->getTeensStatus() == 1);
  showSeasonTarget();
  updateBar();
}

void TeensDayTrainLayer::showSeasonTarget() {
  TextView &task = *board_->get<TextView>("lab1"), &progress = *board_->get<TextView>("lab2");
  Widget& deadline = *board_->get("lab3");
  const bool has = !day_.getPerDesc().empty();
  task.setText(has ? texts::teens("assess_task_desc", day_.getPerDesc()) : texts::teens("train_task_tip"));
  progress.setText(has ? texts::teens("assess_task_per", day_.getPerCurNum(), day_.getPerNeedNum()) : "");
  progress.setColor(progressColor(day_));
  putBehind(progress, task);

  if (has)
    timer_->setLeftTime(day_.getRemainTime());
  else
    timer_->reset();
  deadline.setVisible(has);
  // The timer is anchored at its right edge, so its text begins at that edge minus the width: 302
  // - 120 = 182 for a text 120 wide. The time has to be set before this, since the width depends
  // on it.
  deadline.setX(timer_->position().x - timer_->textWidth());
}

void TeensDayTrainLayer::updateBar() {
  const int have = day_.getTrainCurNum(), need = day_.getTrainNeedNum();
  // Rounds down, so 199 of 200 gives 99, and 100 means that the goal is really reached. A need
  // below 1 gives 0 instead of a division by zero, and long long keeps 100 * have from
  // overflowing.
  const long long percent = need < 1 ? 0 : std::min(100LL, 100LL * have / need);
  for (const char* label : {"pro_per1", "pro_per2"})
    board_->get<TextView>(label)->setText(formatted("%d/%d", have, need));
  Widget& bar = *board_->get("node_pro");
  bar.get<LoadingBar>("pro_bg2")->setPercent(static_cast<float>(percent));
  pulse(bar, percent == 100, 1.05f, 1.3f);
}

void TeensDayTrainLayer::timerCb() { refresh_.send(this, &Self::enterCb, &TeensModel::getDayTrainInfo); }

// ---- the board's buttons

void TeensDayTrainLayer::itemBtnCallback(Widget* button) {
  if (day_.getContract() == 0) return teens::tell("expirationOfContract");
  switch (button->tag()) {
    case kCareer:
      return PlayerCareerLayer::push();
    case kMatches:
      return MatchesLayer::push();
    case kCups:
      return void(LayerController::getInstance()->pushSubLayer(make<MatchCupLayer>()));
    case kTarget:
      return chooseTarget();
    case kReport:
      return open(make<TeensPlayerReportLayer>());
    case kItems:
      return void(Pop::show<TeensTrainPop>(day_));
  }
}

void TeensDayTrainLayer::chooseTarget() {
  constexpr int kTargets = 4;
  Dictionary<ReformItemVo> options;
  // The ids run from 1 to 4, the item ids from 0 to 3. The item id is the target's number:
  // targetName makes the text from it and selectTargetCallback sends it.
  for (int i = 0; i < kTargets; ++i) {
    ReformItemVo& option = options.need(i);
    option.setId(i + 1);
    option.setItemId(i);
    option.setName(targetName(i));
  }
  Pop::show<TeensSelectPop>(options, TeensSelectPop::Choice{.current = day_.getTarget()},
                            TeensSelectPop::Chosen(this, &Self::selectTargetCallback));
}

void TeensDayTrainLayer::selectTargetCallback(const ReformItemVo& option) {
  // Noted only if the request was sent, so that selectTarget_ belongs to the request whose answer
  // setTrainTargetCb handles.
  if (request_.send(this, &Self::setTrainTargetCb, &TeensModel::getTrainTarget, option.getItemId()))
    selectTarget_ = option.getItemId();
}

void TeensDayTrainLayer::setTrainTargetCb(TeensModel& model) {
  if (failed(model)) return;
  day_.setTarget(selectTarget_);
  entry(kTarget)->get<TextView>("lab")->setText(targetName(selectTarget_));
}

void TeensDayTrainLayer::updateBarCallback(Object* value) {
  if (const auto* number = as<Box<int>>(value)) day_.setTrainCurNum(number->value);
  updateBar();
}

// The page doesn't show this value, so nothing is redrawn. It is kept because the next
// TeensTrainPop is opened with day_.
void TeensDayTrainLayer::updateGoodWillCallback(Object* value) {
  if (const auto* number = as<Box<int>>(value)) day_.setCurGoodWill(number->value);
}

void TeensDayTrainLayer::updateCeiling(int ceiling) { day_.setMaxGoodWill(ceiling); }

// ---- the break-through

void TeensDayTrainLayer::xltpBtnCallback() {
  if (day_.getContract() == 0) return teens::tell("expirationOfContract");
  // While the page is hidden, no data has come yet, so the tap asks for it again instead of
  // checking the counts.
  if (!root_->isVisible()) return timerCb();
  if (day_.getTrainCurNum() < day_.getTrainNeedNum()) return teens::tell("train_tip1");
  if (day_.getTrainNum() >= day_.getMaxTrainNum()) return teens::tell("train_tip2");
  request_.send(this, &Self::onBreakCb, &TeensModel::getTrainBreak);
}

void TeensDayTrainLayer::onBreakCb(TeensModel& model) {
  if (failed(model)) return;
  AnimateCommon::show({"skillBreak_tu.png", "skillBreak_po.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
  // Has to be set before enterCb, since updatePageInfo reads the status to show the tip at the
  // report button.
  TipUtil::getInstance()->setTeensStatus(1);
  teens::followedChanged();
  enterCb(model);
}
