/*
 * Configures the general squad editor for the club's own lineup. One constant mode describes the
 * squad, its requests and its options, and the editor and its first two pages all work from it.
 * The editor swaps in the club's versions of those pages, puts a tip on the cheer button and
 * starts tutorial steps on entry. Lesson notifications go to the handler of the base.
 */
#include "Scenes/Squads/Lineup/NewLineupLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Model/Squads/Lineup/LineupListModel.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Squads/Lineup/NewLineupImage.h"
#include "Scenes/Squads/Lineup/NewLineupList.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

const Door lineupDoor{"NewLineupLayer", [](int) { return make<NewLineupLayer>(); }};

void keepMatchStatus(const TacticsModel& model) { user().setLuaMatchStatus(model.getLuaMatchStatus()); }

void keepTactics(const TacticsModel& model) {
  UserData& club = user();
  // A value of 0 or less leaves the stored tactic alone: attack 3 with defence 0 changes the
  // attack only. clubChanged() follows once, after both.
  if (model.option.getAtkTactics() > 0) club.teamInfo.setAtkTactics(model.option.getAtkTactics());
  if (model.option.getDefTactics() > 0) club.teamInfo.setDefTactics(model.option.getDefTactics());
  clubChanged();
}

}  // namespace

// The squad is given as a function, so each use fetches the current one. With refusalDiscards,
// SquadEditor::goOn() drops changes even when no further step is pending. Options not named here
// keep their defaults.
const SquadMode kClubMode{
    .squad = &clubSquad,
    .requests = LineupListModel::kRequests,
    .tactics = {&TacticsModel::getTacticsAtt, &TacticsModel::changeTacticsAttTwo, &keepMatchStatus, &keepTactics},
    .kitScreen = "ClothLayer",
    .cheers = true,
    .swipes = true,
    .refusalDiscards = true,
    .filters = true,
    .sortsAfterSwap = false,
    .ownCards = true};

std::vector<TabHost::Tab> NewLineupLayer::tabs() const {
  std::vector<Tab> tabs = SquadEditor::tabs();
  // Relies on the base listing the pitch first and the list second. The base removes pages with
  // tag 0, so a mode without one of these two would shift the indexes.
  tabs[0].page = pageOf<NewLineupImage>();
  tabs[1].page = pageOf<NewLineupList>();
  return tabs;
}

void NewLineupLayer::madeButtons() {
  ControlButton* cheer = tabButton(kCheer);
  // The button can be missing, so cheerTip_ may stay null and is checked before use.
  cheerTip_ = cheer ? cheer->add(make<TipItem>(), cheer->width() - 20, cheer->height() - 20) : nullptr;
}

void NewLineupLayer::entered(int tag) {
  SquadEditor::entered(tag);
  TipUtil& tips = *TipUtil::getInstance();
  // Visiting the page clears its own status before the sum is taken. The tip then goes out unless
  // the cheerleaders still have one.
  if (tag == kCheer) tips.setStadiumCheerStatus(0);
  if (cheerTip_) cheerTip_->setShown(tips.getStadiumCheerStatus() + tips.getCheerleadersTip() > 0);
}

void NewLineupLayer::onEnter() {
  SquadEditor::onEnter();
  observe("lineup", &NewLineupLayer::onLesson);
  NewbieHelper& guide = *NewbieHelper::getInstance();
  constexpr int kBeginOnPitch[] = {lesson::kSquadList, lesson::kLineup, lesson::kWear, lesson::kBench};
  // These lessons begin on the pitch, so the jump comes before the hints.
  // NewLineupImage::onEnter() drops unsaved changes for the same four.
  if (std::ranges::any_of(kBeginOnPitch, [&](int lesson) { return guide.checkCurHelper(lesson); })) jumpToTag(kPitch);
  if (guide.checkCurHelper(lesson::kWear)) guide.checkSubHelpStep(lesson::kWear, 8, NewbieHelper::backButton());
  if (guide.checkCurHelper(lesson::kTactics))
    guide.checkSubHelpStep(lesson::kTactics, 2, {533, LayoutHelp::getInstance()->getMidLayoutTop() - 30});
}
