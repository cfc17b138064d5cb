/*
 * Adds the match that follows a cheer to the list of launches and tests how its response is read.
 * Optional members may be missing, while a missing necessary one ends the match with an error.
 */
#include "Scenes/Matches/Smackdown/SmackdownMatch.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kSmackdown{{.name = "smackdown",
                           .start = STARTS(startSmackdownMatch(screen, 2, done)),
                           .command = 1296,
                           .parameters = R"({"type":"2"})",
                           .native = R"({"addScore":2400,"stage":2,"propList":[],"defPlayer":$eleven,
                                         "atkPlayer":{"formatId":1,"playerList":$home},$playback})",
                           .shows = "2400"}};

TEST_F(Launcher, TheDiamondsStayIfTheResponseToACheerHasNone) {
  const int diamonds = user().teamInfo.getDiamond();
  play("smackdown");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
  EXPECT_EQ(model().home.players.count(), 11);
  EXPECT_EQ(model<SmackdownMatchModel>().state.getBossStage(), 2);
  play("smackdown", R"({"diamond":7})");
  EXPECT_EQ(user().teamInfo.getDiamond(), 7);
}

TEST_F(Launcher, AnIncompleteResponseToACheerIsADataError) {
  // The nulls remove a member; the last case replaces the log by one without scores and scenes.
  for (const char* broken : {R"({"atkPlayer":null})", R"({"propList":null})", R"({"matchLog":{"star":1}})"}) {
    play("smackdown", broken);
    EXPECT_EQ(model().getMsg(), "data error") << broken;
    EXPECT_TRUE(isBack()) << broken;
  }
  // A failed start must not report to its caller, and the fixture counts over all three rounds.
  EXPECT_EQ(caller.calls, 0);
}

}  // namespace
