/*
 * Shows the club that holds a stadium position and lets the player challenge it. The button stays
 * hidden until setStaParam, called from onDefence or by other code, allows a challenge. A tap
 * starts the match at once while a free challenge is left, and asks first when it would cost
 * diamonds. Once the start is accepted, onAccepted runs and the view is popped.
 */
#include "Scenes/Clans/Contention/StadiumHolderView.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Contention/ContentionMatch.h"
#include "Scenes/Clans/Contention/PositionRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

bool StadiumHolderView::init() {
  HaomenViewLayer::init();
  challenge_ = addTextButton("tiaozhan", {this, &StadiumHolderView::tiaozhanCallback});
  challenge_->setVisible(false);
  return true;
}

// Loads the numbers of challenges again if they may be outdated, for example after a lost response.
void StadiumHolderView::onEnter() {
  HaomenViewLayer::onEnter();
  if (numbersLoadedState_.isOld())
    defence_.ask(this, &StadiumHolderView::onDefence, &SocietyStadiumModel::getStadiumDefendInfo, stadiumId_, false);
}

void StadiumHolderView::onDefence(SocietyStadiumModel& model) {
  numbersLoadedState_.note();
  // Stays false if the position is missing from the answer, which hides the button again.
  bool canChallenge = false;
  for (auto [place, position] : model.positionDic)
    if (position.getId() == positionId_)
      canChallenge = offerOf(model.defence, position).challenge == PositionOffer::Shown;
  setStaParam(canChallenge, model.defence.getFreeCount(), model.defence.getDiamondCount());
}

void StadiumHolderView::setStaParam(bool challenge, int freeCount, int diamondCount) {
  challenge_->setVisible(challenge);
  freeCount_ = freeCount;
  diamondCount_ = diamondCount;
}

void StadiumHolderView::tiaozhanCallback() {
  // With counts 0 and 2 the player must confirm first; with 0 and 0 there is only a tip.
  if (freeCount_ >= 1)
    startChallenge();
  else if (diamondCount_ < 1)
    CommonTip::show(texts::society("zhenduojingong4"));
  else
    CsCommonPop::show({}, texts::society("zhenduojingong3"), {this, &StadiumHolderView::startChallenge}, Align::Left);
}

void StadiumHolderView::startChallenge() {
  startStadiumContentionMatch(this, positionId_, {this, &StadiumHolderView::onTiaozhanCb});
}

void StadiumHolderView::onTiaozhanCb() {
  onAccepted();
  LayerController::getInstance()->popSubLayer();
}
