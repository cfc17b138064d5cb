/*
 * Describes the start of a stadium challenge in one entry, which the tests pick by its name and
 * play with other answers from the server. One answer lacks the opponent's players, the other
 * carries a new diamond balance for the user's data.
 */
#include "Scenes/Clans/Contention/ContentionMatch.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kContention{{.name = "stadium contention",
                            .start = STARTS(startStadiumContentionMatch(screen, 7, done)),
                            .command = 1669,
                            .parameters = R"({"positionId":"7"})",
                            .luaTypeName = "stadiumcontention",
                            .native = R"({"addScore":21,"addProp":34,"oppPlayerList":$eleven,$playback})",
                            .shows = "34",
                            .scripted = R"({"luaMatchStatus":1,$played})"}};

TEST_F(Launcher, AStadiumChallengeIsPlayedEvenWithoutTheOpponentsPlayers) {
  // Only a formatId comes where the entry has eleven players.
  play("stadium contention", R"({"oppPlayerList":{"formatId":8}})");
  EXPECT_FALSE(isBack());
}

TEST_F(Launcher, AStadiumChallengeUpdatesTheDiamonds) {
  play("stadium contention", R"({"diamond":77})");
  EXPECT_EQ(user().teamInfo.getDiamond(), 77);
}

}  // namespace
