/*
 * Lets the player arrange the picked squad and the tactics until the time is up, then starts the
 * match and goes on to the star animation. updateTime() ticks once a second and drives the rest:
 * it repeats lost saves, blocks late changes and polls the server, whose answers may call
 * requestStartMatch(). Once startMatchCb() has stored result_, the screen just waits to be
 * replaced. Loading and saving go through request_, the polls through poll_, so they are tracked
 * separately.
 */
#include "Scenes/Leagues/Qualifying/QualifyingLineupLayer.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Qualifying/QualifyGetStarLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Scenes/Leagues/Qualifying/QualifyingMatch.h"
#include "Scenes/Leagues/Qualifying/QualifyingPitch.h"
#include "Scenes/Squads/Lineup/TacticsPage.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr TacticsKind kQualifyingTactics{.load = &TacticsModel::getQualifyingTacticsAtt,
                                         .save = &TacticsModel::changeQualifyingTacticsAtt,
                                         .loadsOnce = true};

}  // namespace

bool QualifyingLineupLayer::init() {
  using Self = QualifyingLineupLayer;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("lineupBG2.jpg"), size().middle(), -2);
  title_ = add(GmControl::createTitle(""), Vec{width() / 2, top() + 34}, 1)
               ->add(make<BitmapLabel>("", "title_font.fnt"), 320, 34);
  title_->setAnchor(0.5f, 0.5f);
  bar_ = addBackBar(*this);

  pitch_ = add(make<QualifyingPitch>(), 0, layout.getMidCenterPoint().y - 280);
  pitch_->setName("pitch");
  // Squeezes the pitch in height alone and never enlarges it: a layout height of 780 and a pitch
  // 1000 high give 0.7.
  pitch_->setScale(1, std::min(1.0f, (layout.getMidLayoutSize().height - 80) / pitch_->height()));
  pitch_->onChange({this, &Self::requestSaveLineup});

  const Tap toggle{this, &Self::toggleFormations};
  startButton_ =
      addBarButton(*this, GmControl::createTextButton("ksbs", {this, &Self::requestStartMatch}), "start", 320);
  formationButton_ = addBarButton(*this, GmControl::createImageButton("btn_text_xzzx.png", toggle), "formations", 560);
  relationButton_ = addBarButton(*this, GmControl::createImageButton("btn_text_jc.png", toggle), "relations", 560);
  // Keeps touches from the screen once the lineup is final or it is too late for changes.
  blocker_ = add(GmControl::createImageScanle9Button("EMPTY.png", {640, 2000}, touchlevel::kCovers), size().middle());
  blocker_->setVisible(false);
  showMode();
  if (match_) initLineup();
  return true;
}

void QualifyingLineupLayer::onEnter() {
  SubLayer::onEnter();
  starting_ = false;
  // With a result the match is over and the star screen comes next. Otherwise the ticks start
  // again, or the match is loaded first.
  if (result_)
    scheduleOnce(&QualifyingLineupLayer::laterEnterResutLayer, 0.2f);
  else if (match_)
    schedule(&QualifyingLineupLayer::updateTime, 1);
  else
    request_.send(this, &QualifyingLineupLayer::enterCb, &QualifyingModel::getPollingInfo, true);
}

void QualifyingLineupLayer::onExit() {
  unscheduleAll();
  request_.drop();
  poll_.drop();
  SubLayer::onExit();
}

// Closes the screen after a failure, since no button would leave it.
void QualifyingLineupLayer::enterCb(QualifyingModel& model) {
  if (CommonTip::showFailure(model)) return LayerController::getInstance()->popSubLayer();
  match_ = model.pollingVo;
  initLineup();
  schedule(&QualifyingLineupLayer::updateTime, 1);
  // If the state already says Waiting, the lineup is final and is blocked from the start.
  if (match_->getPrepare() == QualifyingPollingVo::Waiting) waitForOpponent();
}

void QualifyingLineupLayer::initLineup() {
  pitch_->showSquad(QualifyingSquad(qualifying::picks(match_->getMyPlayerIds())), match_->getFormation());
  // A negative remaining time counts as 0.
  countdown_ = std::max(match_->getRemainTime(), 0);
  pitch_->showTime(countdown_);
}

// ---- relations, formations, tactics

void QualifyingLineupLayer::showMode() {
  // The title, buttons and pages follow from the two flags, so this has to be called after each
  // change of them.
  title_->setText(texts::title(showsTactics_ ? "zs" : "jjzr"));
  qualifying::relabel(*bar_, showsTactics_ ? "back_btn_0.png" : "btn_text_zs.png");
  // Moved off the screen by its width instead of being hidden.
  pitch_->setX(showsTactics_ ? -width() : 0);
  pitch_->showFormations(showsFormations_);
  if (tactics_) tactics_->setVisible(showsTactics_);
  startButton_->setVisible(!showsTactics_);
  formationButton_->setVisible(!showsTactics_ && !showsFormations_);
  relationButton_->setVisible(!showsTactics_ && showsFormations_);
}

void QualifyingLineupLayer::toggleFormations() {
  showsFormations_ = !showsFormations_;
  showMode();
}

void QualifyingLineupLayer::leftItemCb(Object*) {
  if (blocker_->isVisible()) return;  // the back key works even under the blocker
  // Created on first use, so showMode() must allow for null until then.
  if (!tactics_) tactics_ = add(make<TacticsPage>(kQualifyingTactics));
  if (showsTactics_ && tactics_->getNeedSave()) {
    // The mode doesn't change yet: the tactics stay open with the question, and leaveTactics()
    // completes the step.
    question_ = tactics_->checkSave({this, &QualifyingLineupLayer::leaveTactics}, {});
    return;
  }
  showsTactics_ = !showsTactics_;
  showMode();
}

void QualifyingLineupLayer::leaveTactics() {
  showsTactics_ = false;
  showMode();
}

void QualifyingLineupLayer::saveLineup(bool byHand) {
  const auto positions = pitch_->getPositions();
  // A request that is still waiting can't contain this change, so the mark makes saveLineupCb()
  // save again.
  unsaved_ = request_.waiting();
  if (positions.empty()) return;
  // Lasts until the end of the method and so covers the request below.
  const SilentRequests silent(!byHand);
  request_.send(this, &QualifyingLineupLayer::saveLineupCb, &QualifyingModel::getSavelineup, pitch_->getFormationId(),
                positions, byHand);
}

// A save without a response is repeated in the background: first at once, so that the match doesn't begin before it,
// then every second.
void QualifyingLineupLayer::saveLineupCb(QualifyingModel& model) {
  const bool isLost = CommonTip::showFailure(model) && !model.isRefused();
  // Takes the mark of a change made meanwhile and leaves one for a lost save, which updateTime()
  // can pick up. A refused save isn't repeated, unless the lineup has changed since.
  const bool hasMoved = std::exchange(unsaved_, isLost);
  if (hasMoved || (isLost && model.isOrder())) saveLineup(hasMoved);
}

// ---- before the kick-off

void QualifyingLineupLayer::updateTime() {
  constexpr int kTooLateForChanges = 2;
  countdown_ = std::max(countdown_ - 1, 0);
  // Waits while a request is under way, since its callback deals with the mark itself.
  if (unsaved_ && !request_.waiting()) saveLineup(false);
  if (countdown_ <= kTooLateForChanges) blocker_->setVisible(true);
  pitch_->showTime(countdown_);
  // Once the time is up, each tick polls. Before that the count of ticks decides, and it begins
  // again with the response in onPollingCb().
  if (countdown_ == 0 || ++sincePoll_ >= qualifying::kPollSeconds)
    poll_.send(this, &QualifyingLineupLayer::onPollingCb, &QualifyingModel::getPollingInfo, false);
}

void QualifyingLineupLayer::onPollingCb(QualifyingModel& model) {
  sincePoll_ = 0;
  if (CommonTip::showFailure(model)) {
    // A missing match closes the screen at once. Other failures are tolerated until givesUp() says
    // otherwise; it also does the counting, so it must be called once for each of them.
    if (model.getCode() == QualifyingModel::kMatchGone || givesUp()) LayerController::getInstance()->popSubLayer();
    return;
  }
  const QualifyingPollingVo& now = *model.pollingVo;
  // The server's time replaces the local count, which may have drifted.
  countdown_ = std::max(now.getRemainTime(), 0);
  if (now.getMatchSatus() == QualifyingPollingVo::NoMatch)
    LayerController::getInstance()->popSubLayer();
  else if (countdown_ == 0 || now.getPrepare() == QualifyingPollingVo::Ready)
    requestStartMatch();
}

// Counts a failure, and returns whether to give up. When the time is up the screen takes no touches, so it must not try
// for ever. The player can return to the match from the match hub.
bool QualifyingLineupLayer::givesUp() {
  constexpr int kMostFailures = 5;
  // Polls and starts share the count, so three failed polls and two failed starts with no time
  // left close the screen. Failures while time remains aren't counted.
  return countdown_ == 0 && ++lateFailures_ >= kMostFailures;
}

void QualifyingLineupLayer::requestStartMatch() {
  // The button and the polls both lead here; starting_ keeps a second start from going out while
  // one is under way.
  if (!match_ || starting_) return;
  if (question_) question_->close();  // the time for an answer is over
  starting_ = startQualifyingMatch(this, match_->getMatchId(), {this, &QualifyingLineupLayer::startMatchCb});
}

void QualifyingLineupLayer::startMatchCb(QualifyingPvpModel& match) {
  constexpr int kRetrySeconds = 5;
  starting_ = false;
  if (match.getCode() != code::kSuccess) {
    if (givesUp()) return LayerController::getInstance()->popSubLayer();
    // Otherwise the next tick would already find the time up and poll again; now the countdown
    // needs five ticks to reach 0.
    if (countdown_ == 0) countdown_ = kRetrySeconds;
  } else if (match.getMatchStatus() == QualifyingPollingVo::Waiting) {
    waitForOpponent();
  } else if (match.getMatchStatus() == QualifyingPollingVo::Ready) {
    // Kept in a member, since onEnter() needs it to go on after the match has been shown.
    result_ = match.qualifyingInfo;
    poll_.drop();
    unschedule(&QualifyingLineupLayer::updateTime);
    blocker_->setVisible(true);
    // If the match covers this screen first, onExit() cancels this timer and onEnter() sets a new
    // one on the return.
    scheduleOnce(&QualifyingLineupLayer::laterEnterResutLayer, 1);  // in case the match can't be shown
  }
}

void QualifyingLineupLayer::waitForOpponent() {
  CommonTip::show(texts::match("q_waiting"));
  // The ticks of updateTime() go on, so the polls notice when the opponent is ready.
  blocker_->setVisible(true);
}

void QualifyingLineupLayer::laterEnterResutLayer() {
  // Both pointers are set here: requestStartMatch() does nothing without match_, and this method
  // is scheduled just when result_ exists.
  StarChange change{qualifying::ownSide(*match_), *result_};
  // The animation compares the stars with the limit of their level, so both records have to be
  // completed first.
  qualifying::completeFromTable(change.before);
  qualifying::completeFromTable(change.after);
  // Takes this screen's place, so that leaving the star screen doesn't lead back to a finished
  // match.
  LayerController::getInstance()->replaceSubLayer(make<QualifyGetStarLayer>(change));
}
