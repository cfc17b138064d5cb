/*
 * Rearranges the line-up through its screen and checks the requests that go out together with the
 * positions of the players, also when leaving with an unsaved formation.
 */
#include "Control/Doors.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, PlayersChangePlacesInTheList) {
  UserData& club = *UserData::getInstance();
  club.updatePlayerBattleDic();
  // These references keep both players alive and still identify them after the swap.
  const Ref<PlayerInstanceVo> first(club.playerBattleDic.at(1)), second(club.playerBattleDic.at(2));
  show(makeScreen("NewLineupLayer"));
  step(0.5f);
  tap("md");
  tap("player 1");
  tap(node("player 2")->find("swap"));
  step(0.5f);
  EXPECT_EQ(net().last("1106")["playerId1"].asString(), std::to_string(second->getId()));
  EXPECT_EQ(first->getPosition(), 2);
  EXPECT_EQ(second->getPosition(), 1);
}

TEST_F(GameTest, AnArrangementThatIsNotSavedIsAskedFor) {
  show(makeScreen("NewLineupLayer"));
  step(0.5f);
  tap("zhenxing");
  tap("formation_343");
  step(1);
  // Leaving must ask first; the request goes out after ok.
  tap("md");
  EXPECT_EQ(net().count("1012"), 0);
  tap("ok");
  step(0.5f);
  EXPECT_EQ(net().last("1012")["formatId"].asString(), "2");
  EXPECT_TRUE(has("player 1")) << "and goes on";
}

}  // namespace
