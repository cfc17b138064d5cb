/*
 * Runs the event's main screen, where the user cheers in matches while a common score and a
 * countdown go on. On entry it loads the whole state, or reuses a recent one and polls at once.
 * Both kinds of answer go through take(), which updates state_, derives the stage and the end time
 * from it, restarts the timers and redraws the panels. A cheer's answer is stored without
 * redrawing. Separate timers serve polling, the countdown of the phase and the wait for a free
 * cheer.
 */
#include "Scenes/Matches/Smackdown/SmackdownLayer.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Smackdown/SmackScoreManager.h"
#include "Scenes/Matches/Smackdown/SmackdownAwardLayer.h"
#include "Scenes/Matches/Smackdown/SmackdownAwardPop.h"
#include "Scenes/Matches/Smackdown/SmackdownChat.h"
#include "Scenes/Matches/Smackdown/SmackdownMatch.h"
#include "Scenes/Matches/Smackdown/SmackdownPanels.h"
#include "Scenes/Matches/Smackdown/SmackdownScorePanel.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr int kRulePicture = 112, kMostVisitorGoals = 3, kLegendGoals = 2, kEndedTimeText = 4;
constexpr float kPollSeconds = 5;

const Door smackdownDoor{"SmackdownLayer", [](int) { return make<SmackdownLayer>(); }};

}  // namespace

bool SmackdownLayer::init() {
  add(make<Sprite>("smack_bkg1.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  addHeader();
  addPanels();
  addFoot();
  // Draws the initial state, so the labels and panels are filled before the first answer.
  redraw();
  return true;
}

void SmackdownLayer::addHeader() {
  const Vec middle = size().middle();
  const float line = middle.y + 275;
  add(make<ImageView>("smack_titleImg.png"), middle.x, middle.y + 390);
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_2t.png"), width() - 58, height() - 90);
  rules->setName("rules");
  rules->onTap(this, &SmackdownLayer::openRules);
  time_ = add(make<TextView>("", 18.0f, Color{255, 221, 0}), middle.x, middle.y + 348);
  time_->setName("countdown");
  add(make<ImageView>("20999.png"), width() - 125, line);
  goals_ = add(make<PictureTextView>("", "ls_main_score.png", 65.0f, 95.0f, '0'), middle.x, line);
  goals_->setName("goals");
  goals_->setScale(0.8f);
  visitor_ = add(make<ImageView>("default002.png"), 125, line);
  chat_ = add(make<SmackdownChat>(), middle.x, line);
}

void SmackdownLayer::addPanels() {
  const Vec middle = size().middle();
  scorePanel_ = add(make<SmackdownScorePanel>(), middle.x, middle.y + 135);
  matchPanel_ = add(make<SmackdownMatchPanel>(), middle.x, middle.y - 120);
  matchPanel_->onCheer = {this, &SmackdownLayer::cheer};
  // Stands in the same place as the match panel. Both get the state and stage in redraw().
  resultPanel_ = add(make<SmackdownResultPanel>(), middle.x, middle.y - 120);
  feed_ = add(make<SmackScoreManager>(), Vec{middle.x, middle.y + 110}, 1);
}

void SmackdownLayer::addFoot() {
  const auto addStanding = [this](const char* name) {
    auto* label = add(make<TextView>("", 18.0f, kSmackOrange), 625, 112);
    label->setName(name);
    label->setAnchor(1, 0.5f);
    return label;
  };
  score_ = addStanding("own score");
  rank_ = addStanding("own rank");
  auto* diamonds = add(make<BalanceLabel>(texts::match("smackzuanshi"), 18.0f, Currency::Diamond), 9, 130);
  diamonds->setName("diamonds");
  diamonds->setAnchor(0, 0.5f);
  diamonds->setColor(kSmackOrange);

  // Both rank buttons are put at the same place, and showStanding() makes one of them visible.
  const auto addRankButton = [this](const char* key) {
    return addBarButton(*this, GmControl::createTextButton(key, {this, &SmackdownLayer::askRank}), key, 320);
  };
  currentRank_ = addRankButton("paihangdq");
  lastRank_ = addRankButton("paihangsc");
  addBarButton(*this, GmControl::createImageButton("btn_text_jl.png", {this, &SmackdownLayer::openAwards}), "awards",
               560);
}

void SmackdownLayer::onEnter() {
  SubLayer::onEnter();
  feed_->stopShowMatchScore();
  chat_->resetTalkPanel();
  scheduleUntilExit(1, &SmackdownLayer::updateFreeTime);
  polling_.drop();  // ignores a poll that is still open
  // With an old state nothing more is started here: onSmackdownInfo() starts the timers and the
  // polling when the answer arrives. A recent state is shown at once and refreshed by a poll.
  if (loadedState_.isOld())
    return void(request_.ask(this, &SmackdownLayer::onSmackdownInfo, &SmackdownModel::getSmackdownInfo));
  isMatchFree_ = state_.getFreeTime() <= 0;
  showFree();
  startTimer();
  startFreeTimer();
  getPollingData();
}

void SmackdownLayer::onExit() {
  unschedule(&SmackdownLayer::getPollingData);
  SubLayer::onExit();
}

// ---- the state

void SmackdownLayer::onSmackdownInfo(SmackdownModel& model) {
  ::copy(state_, model.state, smackdownFields::kInfoOnly);
  scorePanel_->takeAwards(model.smackScoreAwardDic);
  isMatchFree_ = model.state.getFreeTime() <= 0;
  take(model);
  startPolling();
  loadedState_.note();
}

void SmackdownLayer::getPollingData() {
  // The timer stops once a poll is sent and is started again by its answer, so the 5 seconds count
  // from the answer and polls don't pile up. If send() returns false, a running timer stays and
  // tries again.
  if (polling_.send(this, &SmackdownLayer::onGetPollingData, &SmackdownModel::getPollingInfo))
    unschedule(&SmackdownLayer::getPollingData);
}

void SmackdownLayer::onGetPollingData(SmackdownModel& model) {
  // Comes before the check for a failure, so that a failed poll doesn't end the polling.
  startPolling();
  if (CommonTip::showFailure(model)) return;
  take(model);
  scorePanel_->follow(state_, stage_);
}

void SmackdownLayer::startPolling() {
  unschedule(&SmackdownLayer::getPollingData);
  schedule(&SmackdownLayer::getPollingData, kPollSeconds);
}

void SmackdownLayer::take(const SmackdownModel& answer) {
  ::copy(state_, answer.state, smackdownFields::kEveryAnswer);
  ::copy(state_, answer.state, smackdownFields::kPollAndInfo);
  // The remaining seconds become a point in server time, so the countdown needs no counter of its
  // own.
  finishTime_ = SchedulerUtil::getInstance()->serverTime + state_.getRemainTime();
  freeIn_ = state_.getFreeTime();
  // A wait ends the free state at once. The change to free is left to updateFreeTimer() or to the
  // first load.
  if (freeIn_ > 0) isMatchFree_ = false;
  // Has to be set before startTimer(), talkLogic() and redraw(), which all use the stage.
  stage_ = SmackdownStage::of(state_);
  startFreeTimer();
  startTimer();
  chat_->talkLogic(stage_, state_.getClubId());
  visitor_->load(AuditUtil::getInstance()->getClubIcon(state_.getVisitIcon(), "default002.png"));
  redraw();
  showFree();
  for (const std::string& line : answer.smackTeamListArr) feed_->addItem(line);
  feed_->startShowMatchScore();
}

void SmackdownLayer::redraw() {
  showGoals();
  showStanding();
  scorePanel_->showPoints(state_.getNewScore());
  matchPanel_->show(state_, stage_);
  resultPanel_->show(state_, stage_);
}

void SmackdownLayer::showGoals() {
  // Corrected values are written back to state_, so the panels drawn afterwards see them too.
  // Visitors outside 0 to 3 become 0 and a negative home score becomes 2: 5 and -1 are shown as
  // "0:2".
  if (state_.getVisitScore() < 0 || state_.getVisitScore() > kMostVisitorGoals) state_.setVisitScore(0);
  if (state_.getHomeScore() < 0) state_.setHomeScore(kLegendGoals);
  goals_->setText(formatted("%d:%d", state_.getVisitScore(), state_.getHomeScore()));
}

void SmackdownLayer::showStanding() {
  score_->setText(texts::match("smackdownjifen", state_.getMyScore()));
  rank_->setText(texts::match("smackdownrank", state_.getMyRank()));
  // The rank ends 5 to the left of the score, so the score's text must be set first. With a score
  // 100 wide that ends at 625, the rank ends at 520.
  rank_->setX(score_->position().x - score_->width() - 5);
  lastRank_->setVisible(stage_.kind == SmackdownStage::NotOpen);
  currentRank_->setVisible(!lastRank_->isVisible());
}

// ---- the countdown of the phase

void SmackdownLayer::startTimer() {
  unschedule(&SmackdownLayer::updateTimer);
  schedule(&SmackdownLayer::updateTimer, 1);
  // Shows the time now, since the first tick comes a second later.
  showTimeLeft();
}

void SmackdownLayer::updateTimer() {
  showTimeLeft();
  if (finishTime_ >= SchedulerUtil::getInstance()->serverTime) {
    isStageTimeRefresh_ = true;
    return;
  }
  unschedule(&SmackdownLayer::updateTimer);
  // The flag is set by a tick within the phase, so the end of a phase asks for the new state once.
  // Without it, an answer whose time is already over would restart the timer and cause another
  // poll a second later, again and again.
  if (std::exchange(isStageTimeRefresh_, false)) getPollingData();
}

void SmackdownLayer::showTimeLeft() {
  const long long left = std::max(0LL, finishTime_ - SchedulerUtil::getInstance()->serverTime);
  const bool ended = stage_.kind == SmackdownStage::Won || stage_.kind == SmackdownStage::Lost;
  // Split into hours, minutes and seconds: 3725 gives 1, 2 and 5.
  time_->setText(texts::match(formatted("smackdowntime%d", ended ? kEndedTimeText : stage_.number), left / 3600,
                              left / 60 % 60, left % 60));
}

// ---- the wait for a free cheer

void SmackdownLayer::startFreeTimer() {
  unschedule(&SmackdownLayer::updateFreeTimer);
  schedule(&SmackdownLayer::updateFreeTimer, 1);
}

// Keeps the wait in state_ in step with freeIn_, with 0 as the lowest value. updateFreeTimer() and
// showFree() read it from there.
void SmackdownLayer::updateFreeTime() { state_.setFreeTime(std::max<int>(freeIn_, 0)); }

// When the wait is over, the state is loaded first. Only the tick after that shows the cheers as free.
void SmackdownLayer::updateFreeTimer() {
  const bool waits = state_.getFreeTime() > 0;
  // The flag holds whether the last tick still waited. For waits of 1, 0 and 0, the first 0 asks
  // for the state and returns, and the second one shows the cheers as free and stops the timer.
  if (std::exchange(isFreeTimeRefresh_, waits) && !waits) return getPollingData();
  isMatchFree_ = !waits;
  showFree();
  if (isMatchFree_) unschedule(&SmackdownLayer::updateFreeTimer);
}

void SmackdownLayer::showFree() {
  matchPanel_->showCost(isMatchFree_);
  // When the wait has reached 0 but no tick has noticed it yet, the panel keeps its last text.
  if (state_.getFreeTime() > 0 || !isFreeTimeRefresh_) matchPanel_->showWait(state_.getFreeTime());
}

// ---- buttons

void SmackdownLayer::cheer(int number) {
  if (state_.getRemainTime() > 0) startSmackdownMatch(this, number, {this, &SmackdownLayer::onZhuweiCb});
}

// Nothing is redrawn here, since the state is loaded on return from the match.
void SmackdownLayer::onZhuweiCb(SmackdownMatchModel& model) {
  ::copy(state_, model.state, smackdownFields::kEveryAnswer);
  freeIn_ = state_.getFreeTime();
  stage_ = SmackdownStage::of(state_);
  polling_.drop();  // its response may be older than this cheer
  // Necessary after the drop: sending a poll stopped the timer, and the dropped answer can't start
  // it again.
  startPolling();
}

void SmackdownLayer::askRank(Control* button) {
  // Both buttons share the request, and the choice is stored only if it was accepted. A tap that
  // is turned down therefore can't change the kind under which the awaited ranking is shown.
  if (request_.ask(this, &SmackdownLayer::onRank, &SmackdownModel::getRank))
    requestedRank_ = button == lastRank_ ? SmackdownRankPop::Last : SmackdownRankPop::Current;
}

void SmackdownLayer::onRank(SmackdownModel& model) {
  SmackdownRankPop::show(model.smackRankDic, model.getMyRank(), model.getMyScore(), requestedRank_);
}

void SmackdownLayer::openAwards() { LayerController::getInstance()->pushSubLayer(make<SmackdownAwardLayer>()); }
void SmackdownLayer::openRules() { ActivityPop::show(kRulePicture); }
