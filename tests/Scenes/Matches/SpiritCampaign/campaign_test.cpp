#include "Scenes/Matches/SpiritCampaign/SpiritMatch.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kSpiritCampaign{{.name = "spirit",
                                .start = STARTS(startFightSpiritMatch(screen, 4, done)),
                                .command = 2262,
                                .parameters = R"({"diffGrade":"4"})",
                                .luaTypeName = "fightSpirit",
                                .scripted = R"({"luaMatchStatus":1,$played})"}};

using SpiritCampaign = ModeTest;

TEST_F(SpiritCampaign, TheCampaignSellsAChallengeAndLocksHigherGrades) {
  walkIn("cqdh001", "club.level = 100 club.diamond = 70 club.spiritCampaign.left = 0");
  press("kaishi");
  EXPECT_TRUE(shows("花费50钻石"));
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), 20);
  EXPECT_TRUE(shows("剩余挑战次数：1"));
  notifications::post("FightSpiritLevelNode", 2);
  EXPECT_TRUE(has("tip"));
}

TEST_F(SpiritCampaign, AMatchCanStartOnlyAfterTheListHasReachedTheChosenGrade) {
  walkIn("cqdh001", "club.level = 100 club.spiritCampaign.grade = 6");
  Launcher::useScript();
  step(2);
  tap("grade 5");
  step(0.1f);
  EXPECT_FALSE(canTap("kaishi"));
  step(2);
  press("kaishi");
  EXPECT_EQ(sent("2262", "diffGrade"), "5");
}

TEST_F(SpiritCampaign, AWinOpensTheNextGradeAndItsSpiritIsInTheList) {
  walkIn("cqdh001", "club.level = 100");
  Launcher::useScript();
  press("kaishi");
  for (const char* button : {"tiaoguo000", "jieshu000"}) {
    ASSERT_TRUE(waitFor(button, 5));
    press(button);
  }
  step(1);
  EXPECT_TRUE(shows("剩余挑战次数：2"));
  EXPECT_EQ(as<ImageView>(node("buyCount")->parent()->find("bg"))->pictureName(), "fsm_player2.png");
  EXPECT_FALSE(has("tip"));

  back();
  step(0.5f);
  back();
  step(0.5f);
  press("CardLayer");
  scrollTo("FightSpiritListLayer", "rooms");
  press("FightSpiritListLayer");
  press("suits");
  press("suit 2");
  EXPECT_TRUE(shows("猎鹰之爪"));
  EXPECT_FALSE(shows("雄狮之心"));
}

}  // namespace
