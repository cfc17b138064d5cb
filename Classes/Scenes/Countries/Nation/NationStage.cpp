/*
 * Adds the shared frame of a cup screen to a SubLayer and decides what a tap on a match leads to.
 * addFrame() places the background, the back bar and two buttons. open() either shows a tip,
 * starts the replay, or asks the server for a preview, whose answer reaches onYulanCb() and is
 * shown with the match and place remembered from the tap.
 */
#include "Scenes/Countries/Nation/NationStage.h"

#include "Control/Doors.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/Nation/NationPreviewPop.h"
#include "Scenes/Countries/Nation/NationRulerPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Team/NationUserData.h"

void NationStage::addFrame() {
  constexpr int kOverBar = 5;
  screen_.add(make<Sprite>("bkg003.jpg"), screen_.size().middle(), -1);
  addBackBar(screen_, 1);
  screen_.add(GmControl::createTextButton("gjzr", {this, &NationStage::guojiaZhenRongBtnCb}), Vec{320, barButtonY()},
              kOverBar);
  screen_.add(GmControl::createImageButton("btn_text_jl.png", {this, &NationStage::awardBtnback}),
              Vec{560, barButtonY()}, kOverBar);
}

void NationStage::open(const Ref<NationMatchVo>& match, const Place& place) {
  constexpr int kUnrecorded = -1;
  // The id decides the outcome: -1 gives only a tip, any other nonzero id is replayed, and 0 asks
  // for a preview.
  if (match->getMatchId() == kUnrecorded) {
    CommonTip::show(texts::nation("match_error"));
  } else if (match->getMatchId() != 0) {
    startClanPvpMatch(&screen_, match->getMatchId());
  } else if (preview_.ask(this, &NationStage::onYulanCb, &NationModel::getYulanMatch, match->getId())) {
    // Stored only when ask() returns true, since onYulanCb() gets just the model and needs both
    // values later.
    requestedMatch_ = match;
    place_ = place;
  }
}

void NationStage::onYulanCb(NationModel& model) {
  NationPreviewPop::show(model.matchPreViewVo, *requestedMatch_, place_.kind, place_.tier, place_.group);
}

void NationStage::guojiaZhenRongBtnCb() {
  constexpr int kPitchTab = 101, kArranging = 2;
  NationUserData& nation = *NationUserData::getInstance();
  if (nation.getMyStatus() == 0) {
    CommonTip::show(texts::nation("nation_tip1"));
    return;
  }
  nation.setPromoteMeleeSyncFlag(0);
  openScreen("NationLineupLayer", nation.getTimeStatus() == kArranging ? kPitchTab : 0);
}

void NationStage::awardBtnback() { NationRulerPop::show(1); }
