/*
 * Registers one launch of a glory match for the shared match suite and adds the case in which the
 * script hands back a match without its log.
 */
#include "Scenes/Matches/Glory/GloryMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kGloryRoad{{.name = "glory",
                           .start = STARTS(startGloryRoadMatch(screen, 7, done)),
                           .command = 1694,
                           .parameters = R"({"matchId":"7"})",
                           .luaTypeName = "glory",
                           .scripted = R"({"luaMatchStatus":0,"tili":31,$played})"}};

TEST_F(Launcher, AGloryMatchWithoutItsLogIsNotPlayed) {
  useScript();
  play("glory", R"({"luaMatchvo":{"matchLog":$log}})");
  EXPECT_TRUE(shows("data error"));
  // The caller's callback has not run, although the player is back.
  EXPECT_EQ(caller.calls, 0);
  EXPECT_TRUE(isBack());
}

}  // namespace
