/*
 * Describes how a ranked match is started, with its request, its answers and what should appear,
 * and has the Launcher fixture play that description by name. One test then reads the models that
 * the played match has filled.
 */
#include "Scenes/Leagues/WorldRank/WorldRankMatch.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kWorldRank{{.name = "world rank",
                           .start = STARTS(startPvpMatch(screen, "7-1024", done)),
                           .command = 1028,
                           .parameters = R"({"oppUid":"7-1024"})",
                           .luaTypeName = "worldrank",
                           .native = R"({"jingli":4,"addScore":35,"nickName":"rivals","oppPlayerList":$eleven,
                                         "propList":[{"id":706,"num":3,"type":3}],$playback})",
                           .shows = "x3",
                           .scripted = R"({"jingli":4,"luaMatchStatus":1,$played})"}};

TEST_F(Launcher, ARankedChallengeCostsEnergy) {
  play("world rank");
  EXPECT_EQ(model().away.players.count(), 11);
  // This 4 comes from jingli in both of the description's answers.
  EXPECT_EQ(user().teamInfo.getJingli(), 4);
}

}  // namespace
