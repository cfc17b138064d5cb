/*
 * Asks for the day's state and picks one of four screens for it: result, start page, opponent page
 * or map. HaomenScreen uses the same choice when it renews an outdated day.
 */
#include "Scenes/Matches/Haomen/HaomenEntrance.h"

#include "Control/Doors.h"
#include "Util/Team/UserData.h"

const char* HaomenEntrance::screenOf(const NewHaomenEnterCbVo& day) {
  using Club = NewHaomenMatchListVo;
  if (day.getDayStatus() == NewHaomenEnterCbVo::kOver) return "NewHaomenResult";
  if (day.getDayStatus() != NewHaomenEnterCbVo::kUnderWay) return "NewMatchesHaomenLayer";
  const Club* last = nullptr;
  for (auto [club, match] : day.matchListDic) last = &match;
  // Only the entry that the dictionary yields last counts. With an empty list it stays null, and
  // the map is chosen.
  const bool facesOpponent =
      last && last->getMatchStatus() == Club::kCurrent &&
      (last->getMatchEventStatus() == Club::kEffectsOff || last->getMatchEventStatus() == Club::kSettled);
  return facesOpponent ? "NewHaomenPage" : "NewHaomenMapPage";
}

void HaomenEntrance::onHaomenInfoCb(MatchesNewHaomenModel& model) {
  user().teamInfo.setPrestige(model.enterCbVo->getPrestige());
  openScreen(screenOf(*model.enterCbVo), HaomenDay{model.enterCbVo, model.getCoachSweepStatus()});
}
