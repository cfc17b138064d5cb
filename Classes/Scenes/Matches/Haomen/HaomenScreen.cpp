/*
 * Gives the elite-club screens their shared buttons, their ways to other screens and their check
 * for an outdated day. followDay() requests the day again if loadedState_ is old, and dayCb() then
 * swaps in the screen that fits the new state.
 */
#include "Scenes/Matches/Haomen/HaomenScreen.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Haomen/HaomenEntrance.h"
#include "Scenes/Matches/Haomen/HaomenJicePop.h"
#include "Scenes/Matches/Haomen/NewMatchesHaomenRecord.h"

Sprite* HaomenScreen::addGround(std::string_view picture) { return add(make<Sprite>(picture), size().middle()); }

void HaomenScreen::addStoreButton() {
  add(GmControl::createImageButton("btn_text_swsc.png", {this, &HaomenScreen::openStore}), Vec{560, footY()}, 1)
      ->setName("store");
}

ControlButton* HaomenScreen::addRecordButton(std::string_view disabled) {
  ControlButton* button =
      add(GmControl::createButton("hm_zhanji_1t.png", "hm_zhanji_2t.png", disabled, {this, &HaomenScreen::openRecord}),
          581, area().getMidLayoutTop() - 70);
  button->setName("record");
  return button;
}

void HaomenScreen::push(const Ref<Layer>& screen) { LayerController::getInstance()->pushSubLayer(screen); }

// Without this handover the next screen would keep the stamp of its own creation, and a change on
// the server since the response could go unnoticed.
void HaomenScreen::replaceWith(const Ref<Layer>& screen) {
  // Both screens show the same response.
  if (auto* next = as<HaomenScreen>(screen.get())) next->loadedState_ = loadedState_;
  LayerController::getInstance()->replaceSubLayer(screen);
}

void HaomenScreen::openStore() { openScreen("NewMatchesHaomenStore"); }
void HaomenScreen::openRecord() { push(make<NewMatchesHaomenRecord>()); }

void HaomenScreen::followDay() {
  if (loadedState_.isOld()) renewal_.ask(this, &HaomenScreen::dayCb, &MatchesNewHaomenModel::haomenEnter);
}

void HaomenScreen::dayCb(MatchesNewHaomenModel& model) {
  // The stamp must be renewed before replaceWith() copies it, or the new screen would start with
  // the old one and ask again.
  loadedState_.note();
  replaceWith(
      makeScreen(HaomenEntrance::screenOf(*model.enterCbVo), HaomenDay{model.enterCbVo, model.getCoachSweepStatus()}));
}

// An ended day is reported by a pop that calls leave() once the user agrees. Other codes, success
// included, are left to CommonTip.
bool HaomenScreen::showFailure(const BaseModel& model) {
  constexpr int kDayHasEnded = 4188;
  if (model.getCode() != kDayHasEnded) return CommonTip::showFailure(model);
  Pop::show<HaomenJicePop>(HaomenJicePop::kLeave, HaomenJicePop::Agreed(this, &HaomenScreen::leave));
  return true;
}
