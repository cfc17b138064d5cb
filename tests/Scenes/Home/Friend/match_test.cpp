/*
 * Describes the friendly against a friend's club for the shared launch tests, with its request,
 * the expected parameters and its native and scripted answers. One further test checks which
 * players of the friend's list take part.
 */
#include "Scenes/Home/Friend/FriendMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kFriendly{{.name = "friend",
                          .start = STARTS(startFriendMatch(screen, "1-2", done)),
                          .command = 1121,
                          .parameters = R"({"friendUid":"1-2"})",
                          .luaTypeName = "friendmatch",
                          .native = R"({"nickName":"rivals","oppPlayerList":$eleven,$playback})",
                          .shows = "rivals",
                          .scripted = R"({"luaMatchStatus":1,$played})"}};

TEST_F(Launcher, AFriendsElevenPlaysInTheOrderOfItsList) {
  // The list has twelve players for eleven places. The first has position 9 and the others 1, so
  // sorting by position would move him from the front, and the last one has to be left out.
  std::string twelve = R"({"playerId":10030205,"position":9})";
  for (int i = 0; i < 11; ++i) twelve += R"(,{"playerId":10030201,"position":1})";
  play("friend", R"({"oppPlayerList":{"formatId":2,"playerList":[)" + twelve + "]}}");
  ASSERT_EQ(model().away.players.count(), 11);
  EXPECT_EQ(model().away.players.at(1)->getPlayerId(), 10030205);
}

}  // namespace
