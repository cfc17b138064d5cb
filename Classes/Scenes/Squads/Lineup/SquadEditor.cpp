/*
 * Holds the pages of a squad editor together and guards their unsaved changes. Switching tabs,
 * going back and choosing a kit pass through asksBefore(), which opens a question if needed and
 * stores the wanted step in pending_. The answer arrives as a notification or callback: goOn()
 * carries the step out, while saveLineup() first sends the lineup. Pages are looked up only if
 * already made, so these checks don't create them.
 */
#include "Scenes/Squads/Lineup/SquadEditor.h"

#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Features.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Squads/Lineup/LineupPop.h"
#include "Scenes/Squads/Lineup/SquadList.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "Scenes/Squads/Lineup/StadiumCheer.h"
#include "Scenes/Squads/Lineup/TacticsPage.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

bool SquadEditor::init() {
  add(make<Sprite>("title_bg_1.png"), width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + mode_.ornament);
  setTabs(tabs(), {.swipes = mode_.swipes,
                   .swipeLength = mode_.swipeLength,
                   .dotsAbove = 88,
                   .buttonPriority = touchlevel::kFront});
  return true;
}

std::vector<TabHost::Tab> SquadEditor::tabs() const {
  // The order matters to subclasses that replace pages by index. The mode is passed by reference,
  // so it has to outlive the pages.
  std::vector<Tab> tabs{
      {mode_.pages.pitch, "zr", pageOf<SquadPitch>(std::cref(mode_))},
      {mode_.pages.list, "md", pageOf<SquadList>(std::cref(mode_))},
      {mode_.pages.tactics, "zs", pageOf<TacticsPage>(mode_.tactics)},
      {mode_.pages.cheer, "zw", pageOf<StadiumCheer>(mode_.cheers), openingLevel(Feature::StadiumCheer)}};
  // A mode leaves a page out by giving it tag 0.
  std::erase_if(tabs, [](const Tab& tab) { return tab.tag == 0; });
  return tabs;
}

void SquadEditor::onEnter() {
  TabHost::onEnter();
  observe("savelineup", &SquadEditor::saveLineup);
  observe("jumplineup", &SquadEditor::goOn);
  observe("staylineup", &SquadEditor::stay);
}

void SquadEditor::entered(int tag) {
  constexpr int kLineupGround = 4, kCheerGround = 7;
  BackfroundController::getInstance()->switchByTag(tag == mode_.pages.cheer ? kCheerGround : kLineupGround);
  // A filter set in the list ends when the player turns to the pitch or the tactics, but survives
  // a visit to the cheer page.
  if (auto* list = pageIfMade<SquadList>(mode_.pages.list);
      list && (tag == mode_.pages.pitch || tag == mode_.pages.tactics))
    list->dropFilter();
}

bool SquadEditor::asksBefore(int pending) {
  // Forgets an earlier step first, so that an old wish can't be carried out after a new question.
  // The new step is stored only when a question is open; true means that the caller has to wait.
  pending_ = kNothing;
  auto* pitch = pageIfMade<SquadPitch>(mode_.pages.pitch);
  auto* tactics = pageIfMade<TacticsPage>(mode_.pages.tactics);
  if (pitch && pitch->getLineupChanged())
    LineupPop::show(LineupPop::kSaveQuestion);
  else if (tactics && tactics->getNeedSave())
    tactics->checkSave({this, &SquadEditor::goOn}, {this, &SquadEditor::stay});
  else
    return false;
  pending_ = pending;
  return true;
}

bool SquadEditor::mayLeave(int toTag) {
  // Without a "manages" function, the user counts as a manager. One who isn't can't save, so his
  // changes are dropped without a question.
  if (!mode_.manages || mode_.manages()) return !asksBefore(toTag);
  discard();
  return true;
}

void SquadEditor::leftItemCb(Object*) {
  if (auto* list = pageIfMade<SquadList>(mode_.pages.list)) list->dropFilter();
  if (!asksBefore(kBack)) leave();
}

void SquadEditor::chooseKit() {
  if (!asksBefore(kKits)) openScreen(mode_.kitScreen);
}

// An editor that is a main tab leads back to the home tab.
void SquadEditor::leave() {
  if (LayerController::getInstance()->getCurSubLayer() == this)
    LayerController::getInstance()->popSubLayer();
  else
    goToTab(tab::kHome);
}

void SquadEditor::saveLineup() {
  // Sends nothing for an unchanged lineup. The pending step stays stored, since it waits for
  // goOn().
  if (auto* pitch = pageIfMade<SquadPitch>(mode_.pages.pitch); pitch && pitch->getLineupChanged())
    pitch->requestSaveLineup();
}

void SquadEditor::discard() {
  if (auto* pitch = pageIfMade<SquadPitch>(mode_.pages.pitch)) pitch->discardChanges();
  if (auto* tactics = pageIfMade<TacticsPage>(mode_.pages.tactics)) tactics->restoreDefault();
}

// Called when the changes are saved, or when the player doesn't want to save them.
void SquadEditor::goOn() {
  // Takes the step and clears it at once, so a second notification can't repeat it.
  const int pending = std::exchange(pending_, kNothing);
  // Changes are dropped before moving on, or the check for unsaved changes could ask again on the
  // way. With nothing pending, they survive unless the mode says otherwise.
  if (pending != kNothing || mode_.refusalDiscards) discard();
  if (pending == kNothing) return;
  if (pending == kKits)
    openScreen(mode_.kitScreen);
  else if (pending != kBack)
    jumpToTag(pending);
  else if (LayerController::getInstance()->getCurSubLayer() == this)
    scheduleOnce(&SquadEditor::leave, 0.1f);
  else
    leave();
}

void SquadEditor::onLesson(int step) {
  constexpr int kToList = 403, kToPitch = 407, kToTactics = 1102;
  if (step == kToList) jumpToTag(kList);
  if (step == kToTactics) jumpToTag(kTactics);
  if (step != kToPitch) return;
  // The lesson is switched before the jump, because the pitch page checks the current lesson when
  // it is entered and shown.
  NewbieHelper::getInstance()->setHelpStep(lesson::kLineup);
  NewbieHelper::getInstance()->setSubHelpStep(1);
  user().setHelpStep(lesson::kLineup);
  jumpToTag(kPitch);
}
