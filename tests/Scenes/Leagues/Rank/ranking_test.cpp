/*
 * Checks the ranking screen and the server's rows behind it: the arrows lead round in a ring, the
 * player's club appears with its present values, and a failed load leaves the former ranking in
 * place.
 */
#include "Scenes/Leagues/Rank/MainRankLayer.h"
#include "tests/driver/game_test.h"

namespace {

using Rankings = GameTest;

TEST_F(Rankings, TheRankingsFormARing) {
  show(make<MainRankLayer>());
  step(1);
  EXPECT_TRUE(shows("91W"));
  tap("btn_left");
  step(1);
  EXPECT_EQ(net().last("1684")["type"].asString(), "6");
  tap("btn_right");
  step(1);
  EXPECT_EQ(net().last("1684")["type"].asString(), "1");
}

TEST_F(Rankings, ThePlayersClubIsRankedByItsPresentValues) {
  // The first entry belongs to type 2, hence the index `type - 2`.
  const std::string own[] = {"46", "506", onServer("powers().power").asString(), onServer("club.bag[1030]").asString()};
  for (int type = 2; type <= 5; ++type) {
    const Json::Value row = onServer(formatted("find(ask(1684, {type = %d}).rankList, {uid = club.uid})", type));
    EXPECT_EQ(row["rankScore"], own[type - 2]) << type;
  }
}

TEST_F(Rankings, ARankingThatCannotBeLoadedLeavesTheLastOneShown) {
  show(make<MainRankLayer>());
  step(1);
  net().answer("1684", R"({"code":500,"msg":"稍后再试","data":{}})");
  tap("btn_left");  // to the ranking of all servers, whose teams have a request of their own
  step(1);
  EXPECT_TRUE(shows("稍后再试"));
  EXPECT_EQ(node("panel_title2")->find<ImageView>("img")->pictureName(), "mian_rank_2.png");
  tap("view");
  step(1);
  EXPECT_EQ(net().count("1289"), 1);
  // The view button has to follow the ranking still on screen: it sends 1289, not the 1933 of the
  // ranking that failed to load.
  EXPECT_EQ(net().count("1933"), 0);
}

}  // namespace
