/*
 * Shows the opponent that the model has drawn, lets the player swap him for another, and starts
 * the match. Loading and changing share one request and one answer handler, which refreshes the
 * button, the club data and the line-up together. The match is started with a callback that leaves
 * this screen.
 */
#include "Scenes/Leagues/Peak/PeakDefenderLayer.h"

#include "Control/BackfroundController.h"
#include "Scenes/Leagues/Peak/PeakMatch.h"

bool PeakDefenderLayer::init() {
  ClubSquadView::init();
  addTextButton("yingzhan", {this, &PeakDefenderLayer::startMatch});
  change_ = addImageButton("btn_text_hds.png", {this, &PeakDefenderLayer::change});
  change_->setName("change");
  return true;
}

void PeakDefenderLayer::onEnter() {
  constexpr int kMatchesBackground = 4;
  ClubSquadView::onEnter();
  BackfroundController::getInstance()->switchByTag(kMatchesBackground);
}

void PeakDefenderLayer::onExit() {
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
  ClubSquadView::onExit();
}

void PeakDefenderLayer::load() { request_.ask(this, &PeakDefenderLayer::onDefender, &PeakModel::randDefender); }
void PeakDefenderLayer::change() { request_.ask(this, &PeakDefenderLayer::onDefender, &PeakModel::changeDefender); }

void PeakDefenderLayer::onDefender(PeakModel& model) {
  // A status of 1 or more disables the button, below that the opponent can still be changed.
  change_->setEnabled(model.getOpponentStatus() < 1);
  setParam(ConfigFriendData(model.defender));
  show(model.lineup);
}

void PeakDefenderLayer::startMatch() { startPeakMatch(this, {this, &PeakDefenderLayer::onMatchCb}); }
