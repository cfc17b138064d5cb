// Notices, names and titles.
#include "Base/Texts.h"
#include "Scenes/Home/Manager/HonourInfoPop.h"
#include "Scenes/Home/Manager/ModifyNamePop.h"
#include "Scenes/Start/Notices/SystemAfficheLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"

namespace {

// These pops and bars are shown alone, without opening the home screen first.
class HomeServices : public GameTest {};

TEST_F(HomeServices, NoticesRunOneAfterTheOther) {
  net().answer("1037", R"({"code":200,"msg":"","data":{"list":[{"id":1,"title":"甲"},{"id":2,"title":"乙"}]}})");
  auto* bar = show(make<SystemAfficheLayer>());
  bar->setPosition(320, 600);
  // After two seconds only the first title may be seen, and after seven the second one has come.
  step(2);
  EXPECT_TRUE(shows("甲"));
  EXPECT_FALSE(shows("乙"));
  step(5);
  EXPECT_TRUE(shows("乙"));
}

TEST_F(HomeServices, TheChatIsNotifiedOnceThatARedEnvelopeCanBeOpened) {
  net().answer("1037", R"({"code":200,"msg":"","data":{"list":[],"redBagOpenStatus":1}})");
  show(make<SystemAfficheLayer>());
  // Long enough for the notices to be requested more than once. Each response says again that the
  // envelope can be opened, yet the chat may be notified only once.
  step(130);
  EXPECT_GT(net().count("1037"), 1);
  EXPECT_EQ(TipUtil::getInstance()->getRedEnvelopOpenStatus(), 1);
  EXPECT_EQ(posted("notifyChatSendEnvelopBtn"), 1);
}

TEST_F(HomeServices, ANewNameCostsDiamonds) {
  // A reference, so the checks below see the name and the diamonds that the response has changed.
  TeamInfoVo& team = user().teamInfo;
  team.setDiamond(500);
  show(make<ModifyNamePop>(Call<>()));
  tap("ok");
  EXPECT_EQ(net().count("1291"), 0) << "without a name no request is sent";
  EXPECT_TRUE(shows(texts::home("modifynametip")));
  type("name", "星河新队");
  EXPECT_FALSE(shows(texts::home("modifynametip")));
  tap("ok");
  step(1);
  EXPECT_EQ(team.getTeamName(), "星河新队");
  // The new name costs 200: 500 - 200 = 300.
  EXPECT_EQ(team.getDiamond(), 300);

  show(make<ModifyNamePop>(Call<>()));
  type("name", std::string(26, 'x'));  // only 16 are kept, as in the name of a new club
  tap("ok");
  EXPECT_EQ(sent("1291", "teamName"), std::string(16, 'x'));
}

TEST_F(HomeServices, HonourTitlesHaveTheirScoreForSorting) {
  // The scores do not follow the number of the type: types 1 to 4 give 120, 1010, 510 and 30.
  const struct { int type, minType, score; } cases[] = {{1, 2, 120}, {2, 1, 1010}, {3, 1, 510}, {4, 3, 30}};
  for (const auto& c : cases) {
    HonourInfoExVo title;
    title.setType(c.type);
    title.setMinType(c.minType);
    EXPECT_EQ(HonourInfoPop::getHonorInfoScore(title), c.score);
  }
}

}  // namespace
