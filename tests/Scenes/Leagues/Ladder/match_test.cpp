/*
 * Describes a ladder match as data for the shared launch harness, then starts it by name and
 * checks that the response reaches both the screen and the match model.
 */
#include "Scenes/Leagues/Ladder/LadderMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kLadder{{.name = "ladder",
                        .start = STARTS(startLadderMatch(screen, done)),
                        .command = 1643,
                        .luaTypeName = "ladder",
                        .native = R"({"score":1488,"addScore":-12,"addProp":3,"atkScore":2,"defScore":1,
                                      "defNickName":"rivals","defPlayerList":$eleven,$playback})",
                        .shows = "天梯积分 -12",
                        .scripted = R"({"luaMatchStatus":1,$played})"}};

TEST_F(Launcher, ALadderMatchShowsItsOpponentAndTheNewScore) {
  play("ladder");
  EXPECT_TRUE(shows("rivals"));
  EXPECT_EQ(model().away.players.count(), 11);
  // This is the response's "score", taken as it stands: the addScore of -12 is not added to it.
  EXPECT_EQ(model<LadderPvpModel>().getScore(), 1488);
}

}  // namespace
