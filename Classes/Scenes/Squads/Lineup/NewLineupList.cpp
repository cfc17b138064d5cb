/*
 * Adds to the general list page what concerns only the club's own lineup: fetching unknown bench
 * places, the popup of activated relations, changes that involve tutors, and one lesson. Swaps and
 * removals are sent by the base, which reports back through the overridden hooks. Between sending
 * a tutor's change and its answer, tutor_ remembers whose role ends.
 */
#include "Scenes/Squads/Lineup/NewLineupList.h"

#include "Base/ConfigInfo.h"
#include "Scenes/Common/Cards/RelationWidgets.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

NewLineupList::NewLineupList() : SquadList(kClubMode) {}

void NewLineupList::onEnter() {
  SquadList::onEnter();
  observe("lineuplist", &NewLineupList::onLesson);
  observe("ComfirmToFloorTeensMentor", &NewLineupList::moveTutor);
}

void NewLineupList::onPlaces(SubPosModel& model) {
  user().subPositionDic = model.alternateDic;
  // An empty answer doesn't refill the list: listed() asks whenever the bench is unknown, so a
  // refill leading there would ask again.
  if (!model.alternateDic.empty()) fill();
}

// In the lesson, the player in the last row takes the free place in the row above.
void NewLineupList::listed() {
  if (squad().benchPlaces().empty()) places_.ask(this, &NewLineupList::onPlaces, &SubPosModel::getSubPosStatusList);
  // The wish to start at the top is used up once. It is handled before the lesson, whose scroll to
  // the end has to win.
  if (ConfigInfo::getInstance()->getResetLineUpListPos()) list().scrollToTop();
  ConfigInfo::getInstance()->setResetLineUpListPos(0);
  if (!NewbieHelper::getInstance()->checkCurHelper(lesson::kSquadList)) return;
  list().scrollToEnd(0.2f);
  NewbieHelper::getInstance()->checkSubHelpStep(lesson::kSquadList, 4, {320, list().position().y + 51});
}

void NewLineupList::onLesson(int step) {
  // followLesson() comes first in the condition, so it sees the step in other lessons too; only
  // the hint is tied to this one.
  if (followLesson(step) && NewbieHelper::getInstance()->checkCurHelper(lesson::kSquadList))
    NewbieHelper::getInstance()->checkSubHelpStep(lesson::kSquadList, 5, {576, list().position().y + 45 + 102});
}

void NewLineupList::swapped(const PlayerInstanceVo* cameIn) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  // During the lesson the next hint replaces the relations popup, which would otherwise cover it.
  // If nobody came in, neither appears.
  if (guide.checkCurHelper(lesson::kSquadList))
    guide.checkHelpStep(lesson::kSquadList, 6, {107, LayoutHelp::getInstance()->getMidLayoutTop() - 30});
  else if (cameIn)
    RelationActivePop::show(cameIn->getPlayerId(), user().getPivRelationDic(cameIn->getId()));
}

// Called with the ids of a confirmed change: one id takes that tutor off, two ids swap these players.
void NewLineupList::moveTutor(Object* ids) {
  const auto* box = as<Box<std::vector<std::string>>>(ids);
  if (!box) return;
  const std::vector<std::string>& named = box->value;
  // The id is noted only if the request was made, so a refused attempt leaves no tutor waiting for
  // an answer.
  if (named.size() == 1 && requestTakeOff(rowOf(toLong(named[0])))) tutor_ = named[0];
  if (named.size() != 2 || !requestSwap(rowOf(toLong(named[0])), rowOf(toLong(named[1])))) return;
  for (const std::string& id : named)
    if (user().supervisorDic.has(id)) tutor_ = id;
}

void NewLineupList::answered(bool accepted) {
  if (accepted) user().supervisorDic.remove(tutor_);
  // Cleared after a rejection too, or the next accepted change would remove a tutor it has nothing
  // to do with.
  tutor_.clear();
}
