/*
 * Turns a coach's record into the texts and card arguments that screens need. Both ways to open a
 * card meet in openCoachCard, which passes a copy of the coach through the door.
 */
#include "Scenes/Staff/Coach/CoachFacts.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

std::string coachTacticName(const CoachInstanceVo& coach) {
  const int id = coach.getLuaTacticalId();
  // The Lua tactic counts only while the match status is 1 and its id is in range; otherwise the
  // name comes from the other id.
  if (user().getLuaMatchStatus() == 1 && id >= 1 && id <= kCoachLuaTactics)
    return texts::stadium(formatted("coachnewtactics%d", id));
  return texts::stadium(formatted("coachtactics%d", coach.getTacticalId()));
}

std::string coachTacticLine(const CoachInstanceVo& coach) {
  // The bonus is in tenths of a percent: 25 gives "+2.5%", 30 gives "+3%".
  return coachTacticName(coach) + formatted("+%g%%", coach.getTactticsAdd() * 0.1);
}

std::string coachTypeLine(const CoachInstanceVo& coach) {
  return texts::stadium("coachleixing") + texts::stadium(formatted("coachrecuittype%d", coach.getCoachType()));
}

Ref<ConfigCoachItem> coachItemOf(const CoachInstanceVo& coach) {
  auto item = make<ConfigCoachItem>();
  item->coachVo = coach;
  return item;
}

void openCoachCard(const CoachInstanceVo& coach, bool confirm, bool develop) {
  auto shown = make<ShownCoach>();
  shown->coachVo = coach;
  shown->confirm = confirm;
  shown->develop = develop;
  openScreen("CoachCardInfoLayer", Ref<Object>(shown));
}

void openCatalogueCoach(int coachId) {
  if (coachId < 1) return;
  CoachInstanceVo coach;
  CoachData::getInstance()->getCoachInfoById(coachId, coach);
  coach.setLevel(1);
  coach.setStar(1);
  openCoachCard(coach, false, false);
}
