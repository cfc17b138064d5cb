/*
 * Exercises the data kept about the signed-in club: what a purge resets, when a table is read from
 * the database, and how ids are looked up and parsed. The tests build their own objects.
 */
#include "Util/Team/UserData.h"

#include <gtest/gtest.h>

#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Table.h"
#include "tests/Data/databases.h"

namespace {

TEST(UserData, ALogoutKeepsOnlyTheServersAndTheTutorialStep) {
  UserData user;
  user.playerDic.set(5, make<PlayerInstanceVo>());
  user.setPlayerSyncFlag(0);
  user.setServerTime(99);
  user.setHelpStep(20);
  user.teamInfo.setLevel(30);
  user.updateInfoDic.set(1, make<Box<std::string>>("line"));
  user.setBadgeAddFW(22);
  user.purgeSelf();
  EXPECT_EQ(user.getBadgeAddFW(), 0);
  EXPECT_TRUE(user.playerDic.empty());
  // Purging puts this flag back to 1, its starting value, not to 0.
  EXPECT_EQ(user.getPlayerSyncFlag(), 1);
  EXPECT_EQ(user.getServerTime(), 0);
  EXPECT_EQ(user.getHelpStep(), 20);
  EXPECT_EQ(user.teamInfo.getLevel(), 0);
  EXPECT_EQ(user.updateInfoDic.count(), 1);
  EXPECT_EQ(user.stadiumCheerDic.count(), 12) << "always there, empty";
}

TEST(UserData, TheCommentaryOfMatchesIsReadOnce) {
  Databases databases("insert into common_match_log (id, status) values (3, 1), (4, 1);");
  UserData user;
  user.updateMatchLog();
  EXPECT_EQ(user.matchLogDic.count(), 2);
  // Taken after the first read, so an equal count afterwards means that the second call ran no
  // query.
  const int queries = config::queriesRun();
  user.updateMatchLog();
  EXPECT_EQ(config::queriesRun(), queries);
}

TEST(UserData, OnlyTheClubsOwnCardsHaveExperience) {
  UserData user;
  // The id needs more than 32 bits: cut to an int it would be 0, and the lookup of 0 below would
  // find 70.
  user.playerDic.need(1LL << 40).setExp(70);
  EXPECT_EQ(user.getPlayerExp(1LL << 40), 70);
  EXPECT_EQ(user.getPlayerExp(0), 0);
}

TEST(UserData, TheUserIdIsReadFromTheIdentity) {
  EXPECT_EQ(UserData::parseUid("3-128"), 128);
  for (const char* other : {"", "128", "1-2-3"}) EXPECT_EQ(UserData::parseUid(other), 0) << other;
}

}  // namespace
