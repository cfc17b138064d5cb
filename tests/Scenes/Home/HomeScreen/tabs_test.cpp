// The main tabs beside the home tab.
#include "Data/Lineup/FormPos.h"
#include "Data/Lineup/LineupHelp.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widget.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class HomeTabs : public HomeTest {
 protected:
  // Each test of this fixture starts on the open home screen.
  void SetUp() override { openHome(); }
  float pace() const override { return 1; }
};

TEST_F(HomeTabs, VipGiftsAreTakenOnce) {
  // Kept to show that the free gift takes none of them away.
  const int marks = user().teamInfo.getYinji();
  press("vip");
  press("vip gift 0");  // the free one comes first
  EXPECT_EQ(net().last("1034")["goodsId"].asString(), "9000");
  press("ok");
  EXPECT_EQ(user().teamInfo.getYinji(), marks);
  // A gift that has been taken stays on the page but can no longer be tapped.
  EXPECT_FALSE(node<Widget>("vip gift 0")->isTouchable());
  press("back");
  press("vip");
  EXPECT_FALSE(node<Widget>("vip gift 7")->isTouchable()) << "the next level's gifts can be seen, not bought";
  press("vip left");
  EXPECT_TRUE(node<Widget>("vip gift 6")->isTouchable());
}

TEST_F(HomeTabs, ANewVipLevelShowsTheCustomerServiceButtonAtOnce) {
  const char* const service = "btn_text_zskf";
  press("vip");
  EXPECT_FALSE(has(service));
  // This changes only the data. The open page learns of it through the notification, without being
  // opened again.
  user().teamInfo.setVip(9);
  notifications::post("tips");
  EXPECT_TRUE(canTap(service));
}

TEST_F(HomeTabs, SwappingTwoPlayersOfTheLineupIsSentToTheServer) {
  UserData& club = user();
  // Looks the player up anew at each call, so the same lambda serves before and after the swap.
  // The ids need long long.
  const auto idAt = [&](int position) { return club.playerBattleDic.at(position)->getId(); };
  const long long first = idAt(9), second = idAt(10);
  const std::string from = club.playerBattleDic.at(9)->getName(), to = club.playerBattleDic.at(10)->getName();
  press("lineup001");
  const Node *one = node(from), *other = node(to);
  // Both middles are converted to the coordinates of the world, so their difference is the way of
  // the finger whatever the parents of the two nodes are.
  const Vec start = one->toWorld(one->size().middle());
  dragAt(start, other->toWorld(other->size().middle()) - start);
  step(1);
  press("save lineup");
  // Position 9 must be sent with the player who stood at 10. The club's own lineup is checked as
  // well.
  EXPECT_EQ(net().last("1012")["position9"].asString(), std::to_string(second));
  EXPECT_EQ(idAt(9), second);
  EXPECT_EQ(idAt(10), first);
}

TEST_F(HomeTabs, AnotherFormationCanBeChosenAndSaved) {
  press("lineup001");
  press("zhenxing");
  picture("lineup-formations.png");
  const FormationData& other = *LineupHelp::getInstance()->getFormationById(2);
  // The entry in the list is found by the description of the formation.
  press(other.getDescription());
  press("save lineup");
  EXPECT_EQ(net().last("1012")["formatId"].asString(), "2");
  EXPECT_EQ(user().teamInfo.getformationId(), 2);
}

TEST_F(HomeTabs, ATeamOfTheRankingCanBeLookedAt) {
  press("more");
  press("MainRankLayer");
  press("view");
  EXPECT_EQ(net().count("1289"), 1);
  // The expected name is the first of the server's own ranking, as Lua counts from 1.
  EXPECT_TRUE(shows(onServer("ask(1684, {type = 1}).rankList[1].teamName").asString()));
  EXPECT_FALSE(has("btn_left"));
  press("back");
  EXPECT_TRUE(has("btn_left")) << "the ranking is still there";
}

TEST(FormationMarkers, TwelveFormationsHaveMarkers) {
  EXPECT_EQ((*formPos(1))[0], (Vec{-153, 70}));
  EXPECT_EQ((*formPos(4))[0], (Vec{-130, 100}));
  EXPECT_EQ((*formPos(12))[9], (Vec{-25, -30}));
  // The numbers just outside 1 to 12 give a null pointer, so a caller has to check before using
  // the markers.
  for (const int unknown : {-1, 0, 13}) EXPECT_EQ(formPos(unknown), nullptr);
}

}  // namespace
