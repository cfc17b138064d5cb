/*
 * Plays the spirit campaign on its page and, where no page is needed, with requests made straight
 * on the scripted server. A Lua snippet first puts the club into the wanted state. The tests then
 * press the page's buttons and compare what is shown with what was sent or what the server now
 * holds. The direct start of a match is described apart, in a table of launches.
 */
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
  // The offered attempt costs 50 of the 70 diamonds and raises the attempts from 0 to 1.
  EXPECT_EQ(user().teamInfo.getDiamond(), 20);
  EXPECT_TRUE(shows("剩余挑战次数：1"));
  notifications::post("FightSpiritLevelNode", 2);
  EXPECT_TRUE(has("tip"));
}

TEST_F(SpiritCampaign, AMatchCanStartOnlyAfterTheListHasReachedTheChosenGrade) {
  walkIn("cqdh001", "club.level = 100 club.spiritCampaign.grade = 6");
  Launcher::useScript();
  // The list needs time to scroll: 0.1 s after the tap on grade 5 the start button is still
  // blocked, and 2 s later it sends the new grade.
  step(2);
  tap("grade 5");
  step(0.1f);
  EXPECT_FALSE(canTap("kaishi"));
  step(2);
  press("kaishi");
  EXPECT_EQ(sent("2262", "diffGrade"), "5");
}

TEST_F(SpiritCampaign, EveryThirdChallengeOfADayBringsTheBetterStone) {
  playAs(Account::Manager);
  // A bag entry that does not exist is nil in Lua, hence the "or 0".
  const char* stones = "{club.bag[782] or 0, club.bag[783] or 0}";
  const Json::Value before = onServer(stones);
  for (int challenge = 1; challenge <= 5; ++challenge) {
    if (challenge > 3) onServer("ask(2263).left");  // buys one
    onServer("ask(2262, {diffGrade = 1}).code");
  }
  const Json::Value after = onServer(stones);
  // Of challenges 1 to 5 just the third is a multiple of three, so item 782 grows by 4 and item
  // 783 by 1.
  EXPECT_EQ(after[0].asInt() - before[0].asInt(), 4);
  EXPECT_EQ(after[1].asInt() - before[1].asInt(), 1);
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
