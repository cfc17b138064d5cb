/*
 * Registers two launches of the third legend stage for the shared match suite, one played and one
 * swept, and checks what the played one leaves in its model and in the user's data.
 */
#include "Scenes/Matches/Legend/LegendMatches.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// Both macros end with a comma and need a field after them. The scripted response uses only this
// one, while the native ones add the pay, whose three pieces of item 706 appear as x3.
#define LEGEND_PROGRESS R"("teaminfo":$totals,"newMatchId":4,"newMatchStar":1,"propNum":66,)"
#define LEGEND_PAY R"("propList":[{"id":706,"num":3,"type":3}],"coin":900,"experience":80,)"

const Launches kLegends{{.name = "legend",
                         .start = STARTS(startLegendPveMatch(screen, "the legends", 3, done)),
                         .command = 1090,
                         .parameters = R"({"matchId":"3"})",
                         .luaTypeName = "legend",
                         .native = "{" LEGEND_PROGRESS LEGEND_PAY "$playback}",
                         .shows = "x3",
                         .scripted = "{" LEGEND_PROGRESS R"("luaMatchStatus":1,$played})"},
                        {.name = "legend sweep",
                         .start = STARTS(startLegendPveMatchSaodang(screen, "the legends", 3, done)),
                         .command = 1091,
                         .parameters = R"({"matchId":"3"})",
                         .native = "{" LEGEND_PROGRESS LEGEND_PAY R"("matchLog":{"atkScore":3,"defScore":0,"star":3}})",
                         .shows = "x3",
                         .end = Launch::Sweep}};

TEST_F(Launcher, ALegendsMatchLeadsToTheNextStage) {
  play("legend");
  const auto& match = model<MatchesLegendPveModel>();
  // The stage after the played one comes from the response, and its propNum becomes the player's
  // count of legend marks.
  EXPECT_EQ(match.getNewMatchId(), 4);
  EXPECT_EQ(match.away.players.count(), 11);
  EXPECT_EQ(user().teamInfo.getYinji(), 66);
}

}  // namespace
