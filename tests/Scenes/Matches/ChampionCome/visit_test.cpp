/*
 * Plays the champion clubs through their screen: a script prepares the club on the test server,
 * buttons are pressed, and the sent commands and visible nodes are checked. Command 2002
 * challenges a champion, 2003 resets a club and 2001 lists the clubs.
 */
#include "Base/Texts.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"

namespace {

class ChampionVisit : public ModeTest {
 protected:
  void enter(const std::string& prepare) {
    // The test's own script comes after the defaults, so it can override them.
    walkIn("cti001", "club.level = 75 club.month = {mode = 'champion', stage = 1} " + prepare);
    step(1);
  }
  // Skips a match and leaves its result. A failed ASSERT returns from this method only, and the
  // calling test goes on.
  void challenge() {
    press("tiaozhan");
    ASSERT_TRUE(waitFor("tiaoguo000", 5));
    press("tiaoguo000");
    ASSERT_TRUE(waitFor("jieshu000", 5));
    press("jieshu000");
    step(1);
  }
};

TEST_F(ChampionVisit, AChampionClubIsBeatenResetAndRewarded) {
  // The expected ids are the club times 100 plus the next unbeaten champion: 10 beaten in club 3
  // gives 311, and 4 beaten in club 2 gives 205. A reset starts again at 201. The paid reset takes
  // 100 of the 150 diamonds, so a second one cannot be paid.
  enter("club.champions.beaten = {11, 4, 10} club.champions.played = 14 club.diamond = 150");
  Launcher::useScript();
  EXPECT_TRUE(canTap("btn_right"));
  press("btn_right");
  EXPECT_TRUE(shows(texts::championCome("cc_not_open")));
  challenge();
  EXPECT_EQ(sent("2002", "championPlayerId"), "311");
  EXPECT_FALSE(has("opponent")) << "all are beaten";
  EXPECT_FALSE(canTap("tiaozhan"));

  press("free reset");
  press("ok");
  EXPECT_EQ(sent("2003", "teamId"), "3");
  EXPECT_TRUE(canTap("tiaozhan"));
  press("paid reset");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), 50);
  press("paid reset");
  press("ok");
  EXPECT_EQ(net().count("2003"), 2) << "the money is short";
  press("cancel");

  press("btn_left");
  challenge();
  EXPECT_EQ(sent("2002", "championPlayerId"), "205");
  challenge();
  EXPECT_EQ(sent("2002", "championPlayerId"), "206") << "the chosen club stays";
  press("free reset");
  press("ok");
  challenge();
  EXPECT_EQ(sent("2002", "championPlayerId"), "201") << "also after its reset";

  press("awards");
  press("btn_gift1");
  press("ok");
  EXPECT_EQ(posted("ChampionUpdateAward"), 1);
  press("btn_gift1");
  EXPECT_TRUE(shows(texts::championCome("cc_yilingqu")));
  press("ok");
  press("claim 101");
  press("ok");
  EXPECT_FALSE(node<Button>("claim 101")->isTouchable());
  press("btn_confirm");
  expectSameAfterNewLogin(*this);
}

TEST_F(ChampionVisit, AnotherChampionClubComesOnTheNextDay) {
  enter("daily.champions(club, 1)");
  Launcher::useScript();
  challenge();
  EXPECT_EQ(sent("2002", "championPlayerId"), "401");
  expectSameAfterNewLogin(*this);
}

TEST_F(ChampionVisit, WithoutTodaysClubNobodyCanBeChallenged) {
  enter("");
  // Today's club 9 is missing from the list, so there is no opponent to offer. The answer is set
  // after entering and takes effect on the way back.
  answerWith(2001, R"({"todayTeamId":9,"teamList":[{"teamId":1,"openStatus":1,"challengeStatus":1}]})");
  press("head 2");
  back();
  step(1);
  EXPECT_FALSE(has("head 2") || has("opponent") || canTap("tiaozhan"));
}

}  // namespace
