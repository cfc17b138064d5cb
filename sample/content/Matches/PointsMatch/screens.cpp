/*
 * Builds the five points match screens. Four are made directly, while the preview is a pop that
 * openPointsPreview fills and shows through the over template.
 */
#include "Scenes/Matches/PointsMatch/IntegralLineupLayer.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchMainLayer.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchPrizeRankPop.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchRankLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void openPointsPreview() {
  MatchPreViewVo lines;
  lines.setHomeFormatId(8), lines.setVisitingFormatId(11);
  // The home lines are 412, 388 and 365 against 377, 388 and 402, so the home side leads by 35,
  // draws level and trails by 37.
  lines.setHomeFw(412), lines.setHomeMf(388), lines.setHomeDf(365);
  lines.setVisitingFw(377), lines.setVisitingMf(388), lines.setVisitingDf(402);
  IntegralSaiChenVo match;
  // The two teams differ in club, channel and sid, so a mix-up of home and visiting values can be
  // seen.
  match.setHomeTeamName("星河竞技"), match.setHomeTeamClub(20101), match.setHomeTeamChannel(1), match.setHomeTeamSid(2);
  match.setVisitingTeamName("赤岭流浪者"), match.setVisitingTeamClub(20508), match.setVisitingTeamChannel(101);
  match.setVisitingTeamSid(3), match.setMatchRound(4);
  IntegralMatchPreviewPop::show(lines, match);
}

// over takes the opener as a template argument, so it must be a named function that needs no
// arguments.
const Screen pointsMatchScreens[] = {{"points match", +[] { return make<IntegralMatchMainLayer>(IntegralMatchVo()); }},
                                     {"points match league", +[] { return make<IntegralMatchRankLayer>(); }},
                                     {"points match lineup", +[] { return make<IntegralLineupLayer>(); }},
                                     {"points match prizes", +[] { return make<IntegralMatchPrizeRankPop>(); }},
                                     {"points match preview", &over<openPointsPreview>}};

}  // namespace
