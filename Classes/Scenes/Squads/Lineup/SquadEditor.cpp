#include "Scenes/Squads/Lineup/SquadEditor.h"

#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Squads/Lineup/LineupPop.h"
#include "Scenes/Squads/Lineup/SquadList.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "Scenes/Squads/Lineup/StadiumCheer.h"
#include "Scenes/Squads/Lineup/TacticsPage.h"
#include "Util/Helpers/LayoutHelp.h"

bool SquadEditor::init() {
  add(make<Sprite>("title_bg_1.png"), width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  setTabs(tabs(), {.swipes = mode_.swipes, .dotsAbove = 88, .swipePriority = -29, .buttonPriority = -30});
  return true;
}

std::vector<TabHost::Tab> SquadEditor::tabs() const {
  return {{kPitch, "zr", pageOf<SquadPitch>(std::cref(mode_))},
          {kList, "md", pageOf<SquadList>(std::cref(mode_))},
          {kTactics, "zs", pageOf<TacticsPage>(mode_.tactics)},
          {kCheer, "zw", pageOf<StadiumCheer>(mode_.cheers), kCheerLevel}};
}

void SquadEditor::onEnter() {
  TabHost::onEnter();
  observe("savelineup", &SquadEditor::saveLineup);
  observe("jumplineup", &SquadEditor::goOn);
}

void SquadEditor::entered(int tag) {
  constexpr int kLineupGround = 4, kCheerGround = 7;
  BackfroundController::getInstance()->switchByTag(tag == kCheer ? kCheerGround : kLineupGround);
  if (auto* list = pageIfMade<SquadList>(kList); list && (tag == kPitch || tag == kTactics)) list->dropFilter();
}

bool SquadEditor::asksFirst(int pending) {
  auto* pitch = pageIfMade<SquadPitch>(kPitch);
  auto* tactics = pageIfMade<TacticsPage>(kTactics);
  if (pitch && pitch->getLineupChanged())
    LineupPop::show(LineupPop::kSaveQuestion);
  else if (tactics && tactics->getNeedSave())
    tactics->checkSave();
  else
    return false;
  pending_ = pending;
  return true;
}

bool SquadEditor::mayLeave(int toTag) { return !asksFirst(toTag); }

void SquadEditor::leftItemCb(Object*) {
  if (auto* list = pageIfMade<SquadList>(kList)) list->dropFilter();
  if (!asksFirst(kBack)) leave();
}

void SquadEditor::chooseKit() {
  if (!asksFirst(mode_.kitsAfterQuestion ? kKits : kNothing)) openScreen(mode_.kitScreen);
}

// As a main tab it leads home.
void SquadEditor::leave() {
  if (LayerController::getInstance()->getCurSubLayer() == this)
    LayerController::getInstance()->popSubLayer();
  else
    goToTab(tab::kHome);
}

void SquadEditor::saveLineup() {
  if (auto* pitch = pageIfMade<SquadPitch>(kPitch); pitch && pitch->getLineupChanged()) pitch->requestSaveLineup();
}

// It is saved by now, or the player does not want it to be.
void SquadEditor::goOn() {
  const int pending = std::exchange(pending_, kNothing);
  if (pending == kNothing) return;
  if (auto* pitch = pageIfMade<SquadPitch>(kPitch)) pitch->discardChanges();
  if (auto* tactics = pageIfMade<TacticsPage>(kTactics)) tactics->restoreDefault();
  if (pending == kKits)
    openScreen(mode_.kitScreen);
  else if (pending != kBack)
    jumpToTag(pending);
  else if (LayerController::getInstance()->getCurSubLayer() == this)
    scheduleOnce(&SquadEditor::leave, 0.1f);
  else
    leave();
}
