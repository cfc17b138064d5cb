/*
 * Polls the server while an opponent is sought and then hands over to the screen for the stage
 * that the match has reached. onEnter() polls at once and starts a timer of one second;
 * updateTime() counts the wait, reveals the cancel button and polls again. onPollingCb() stays,
 * closes or replaces the screen. Cancelling is a request too, so the screen stays open until
 * onCancelMatchCb() has the answer.
 */
#include "Scenes/Leagues/Qualifying/QualifyingMatchLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Qualifying/QualifyingLineupLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Scenes/Leagues/Qualifying/QualifyingVsLayer.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kCancelFrom = 4;  // seconds until the player can cancel

}  // namespace

bool QualifyingMatchLayer::init() {
  add(make<Sprite>("q_big_bg1.jpg"), size().middle(), -1);
  Widget* root = addLayout("QualifyMatchLayer.json", size().middle());
  spinner_ = root->get("bg3");
  time_ = root->get<PictureTextView>("time");
  cancelButton_ = root->get("cancel");
  cancelButton_->onTap(this, &QualifyingMatchLayer::cancelBtnCb);
  return true;
}

void QualifyingMatchLayer::onEnter() {
  ScreenPage::onEnter();
  // Both counts start afresh at each entry, since onPollingCb() judges an answer by the time
  // waited.
  waited_ = sincePoll_ = 0;
  time_->setText("");
  cancelButton_->setVisible(false);
  spinner_->run(act::forEver(act::rotateBy(0.3f, 80)));
  scheduleUntilExit(1, &QualifyingMatchLayer::updateTime);
  requestPolling();
}

void QualifyingMatchLayer::onExit() {
  // Responses still under way are given up, because their callbacks would change the current
  // screen after this one has left.
  poll_.drop();
  cancel_.drop();
  spinner_->stopActions();
  ScreenPage::onExit();
}

void QualifyingMatchLayer::updateTime() {
  time_->setText(++waited_);
  cancelButton_->setVisible(waited_ >= kCancelFrom);
  // The count restarts in onPollingCb(), so five seconds run from a response. While a cancellation
  // waits for its answer, no new poll is begun.
  if (++sincePoll_ >= qualifying::kPollSeconds && !cancel_.waiting()) requestPolling();
}

void QualifyingMatchLayer::requestPolling() {
  poll_.send(this, &QualifyingMatchLayer::onPollingCb, &QualifyingModel::getPollingInfo, false);
}

void QualifyingMatchLayer::onPollingCb(QualifyingModel& model) {
  sincePoll_ = 0;
  if (CommonTip::showFailure(model)) {
    // Other failures leave the screen open, and the timer tries again.
    if (model.getCode() == QualifyingModel::kMatchGone) LayerController::getInstance()->popSubLayer();
    return;
  }
  const QualifyingPollingVo& match = *model.pollingVo;
  LayerController& layers = *LayerController::getInstance();
  switch (match.getMatchSatus()) {
    // The match was played while the game was in the background, or the search has only just begun.
    case QualifyingPollingVo::NoMatch:
      // A missing match is accepted during the first seconds: at waited_ 0 the screen stays, at 5
      // it closes.
      if (waited_ >= kCancelFrom) layers.popSubLayer();
      return;
    case QualifyingPollingVo::Picking:
      return layers.replaceSubLayer(make<QualifyingVsLayer>(qualifying::ownSide(match), qualifying::otherSide(match)));
    case QualifyingPollingVo::LiningUp:
      return layers.replaceSubLayer(make<QualifyingLineupLayer>(model.pollingVo));
  }
}

void QualifyingMatchLayer::cancelBtnCb() {
  cancel_.send(this, &QualifyingMatchLayer::onCancelMatchCb, &QualifyingModel::getMatch, QualifyingModel::Cancel);
}

bool QualifyingMatchLayer::backKey() {
  // Before the button appears, the key has no effect here, yet the result is still true.
  if (cancelButton_->isVisible()) cancelBtnCb();
  return true;
}

void QualifyingMatchLayer::onCancelMatchCb(QualifyingModel& model) {
  if (!CommonTip::showFailure(model)) return LayerController::getInstance()->popSubLayer();
  // An opponent has been found meanwhile, so a poll at once opens the next screen without waiting
  // for the timer.
  if (model.getCode() == QualifyingModel::kTooLateToCancel) requestPolling();
}
