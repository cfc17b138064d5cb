#include "Util/UserData.h"

#include <gtest/gtest.h>

#include "Data/PlayerInstanceVo.h"

namespace {

TEST(UserData, ALogoutKeepsServersAndTheTeamRecordOnly) {
  UserData user;
  user.playerDic.set(5, make<PlayerInstanceVo>());
  user.setPlayerSyncFlag(0);
  user.setServerTime(99);
  user.setHelpStep(20);
  user.teamInfo.setLevel(30);
  user.updateInfoDic.set(1, make<Box<std::string>>("line"));
  user.purgeSelf();
  EXPECT_TRUE(user.playerDic.empty());
  EXPECT_EQ(user.getPlayerSyncFlag(), 1);
  EXPECT_EQ(user.getServerTime(), 0);
  EXPECT_EQ(user.getHelpStep(), 20);
  EXPECT_EQ(user.teamInfo.getLevel(), 30);
  EXPECT_EQ(user.updateInfoDic.count(), 1);
}

TEST(UserData, ReadsTheUserOfAnIdentity) {
  EXPECT_EQ(UserData::parseUid("3-128"), 128);
  for (const char* other : {"", "128", "1-2-3"}) EXPECT_EQ(UserData::parseUid(other), 0) << other;
}

}  // namespace
