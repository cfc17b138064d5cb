// A new player's first evening: a club, its eleven, a match, the reward, and the next match.
#include "Util/Team/UserData.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

TEST_F(Road, AFirstEveningCanBePlayed) {
  onServer("club.step = 0");
  launch();
  waitForLogin();
  makeTeam();
  step(1);
  tap("close");  // the news
  step(1);

  tap("lineup001");
  step(2);
  picture("evening-lineup.png");
  tap("back");
  step(1);
  tap("career001");
  step(2);
  picture("evening-career.png");
  tap("kaishichuanqi");
  step(2);
  picture("evening-matches.png");
  for (const char* match : {"match 4", "match 5"}) {
    const long long coin = user().teamInfo.getCoin();
    auto* row = node<Widget>(match);
    ASSERT_TRUE(row);
    tap(row->get("play"));
    ASSERT_TRUE(waitFor("tiaoguo000", 15));
    ASSERT_TRUE(waitFor("result jieshu000", 100));
    step(2);
    picture(formatted("evening-%s.png", match));
    tap("result jieshu000");
    step(2);
    EXPECT_GT(user().teamInfo.getCoin(), coin);
  }

  // The downloaded scripts play the next match.
  onServer("club.luaMatch = 1");
  auto* row = node<Widget>("match 6");
  ASSERT_TRUE(row);
  tap(row->get("play"));
  ASSERT_TRUE(waitFor("双方入场", 5));
  ASSERT_TRUE(waitFor("jieshu000", 100));
  step(1);
  picture("evening-scripts.png");
  tap("jieshu000");
  step(1);
  EXPECT_TRUE(has("match 6"));
}

}  // namespace
