/*
 * Picks the screen that fits the state of the day and opens it with the day's data; a failed
 * response opens nothing.
 */
#include "Scenes/Haomen/HaomenEntrance.h"

#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

const char* HaomenEntrance::screenOf(const NewHaomenEnterCbVo& day) {
  constexpr int kUnderWay = 1, kOver = 2, kBeingPlayed = 3;
  if (day.getDayStatus() == kOver) return "NewHaomenResult";
  if (day.getDayStatus() != kUnderWay) return "NewMatchesHaomenLayer";
  const NewHaomenMatchListVo* last = nullptr;
  // Runs to the end on purpose: the last entry in the dictionary's order decides, and last stays
  // null if there are no matches.
  for (auto [club, match] : day.matchListDic) last = &match;
  const bool facesOpponent = last && last->getMatchStatus() == kBeingPlayed &&
                             (last->getMatchEventStatus() == 1 || last->getMatchEventStatus() == 2);
  // A day under way without matches leads to the map page; a last match with status 3 and event
  // status 1 leads to NewHaomenPage.
  return facesOpponent ? "NewHaomenPage" : "NewHaomenMapPage";
}

void HaomenEntrance::onHaomenInfoCb(MatchesNewHaomenModel& model) {
  if (CommonTip::showFailure(model)) return;
  user().teamInfo.setPrestige(model.enterCbVo->getPrestige());
  openScreen(screenOf(*model.enterCbVo), HaomenDay{model.enterCbVo, model.getCoachSweepStatus()});
}
