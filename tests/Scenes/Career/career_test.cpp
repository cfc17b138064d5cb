// The first evening: a match of the career, its reward, and the next match.
#include "Scenes/Career/PlayerCareerMatchLayer.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

class Career : public GameTest {};

TEST_F(Career, AWonMatchOpensTheNextOne) {
  show(make<PlayerCareerMatchLayer>(506, false));
  step(1);
  Widget* fourth = node<Widget>("match 4");
  Widget* fifth = node<Widget>("match 5");
  // ASSERT ends the test here when a row is missing, because the lines below dereference both
  // pointers.
  ASSERT_TRUE(fourth && fifth);
  EXPECT_TRUE(fourth->get("play")->isVisible());
  EXPECT_FALSE(fifth->get("play")->isVisible());
  const int stamina = UserData::getInstance()->teamInfo.getTili();
  tap(fourth->get("play"));
  step(1);
  EXPECT_EQ(net().last("1073")["matchId"].asString(), "10100");
  EXPECT_NE(UserData::getInstance()->teamInfo.getTili(), stamina);
  stage::pop();
  step(1);
  // The row is looked up again, since the pointer taken before the match would be stale if the
  // list had been rebuilt.
  EXPECT_TRUE(node<Widget>("match 5")->get("play")->isVisible());
}

TEST_F(Career, WhoWantsToGetStrongerIsLedHome) {
  UserData::getInstance()->setHelpPop(true);
  show(make<PlayerCareerMatchLayer>(506, false));
  step(0.1f);
  EXPECT_EQ(posted("bottommenu"), 1);
}

TEST_F(Career, AMatchThatALessonWaitedForIsPlayedUntilItIsWon) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  UserData::getInstance()->setHelpStep(6);
  for (const bool won : {false, true}) {
    // With 0 stars the match is not won, and the lesson goes from 5 back to 4 to send the player
    // there again; with 2 stars it goes on to 8.
    onServer(format("club.career.stars[10097] = %d", won ? 2 : 0));
    // Each pass moves the sub-step, so both steps are put back before the layer is made.
    guide.setHelpStep(6);
    guide.setSubHelpStep(5);  // it has been sent to the match
    show(make<PlayerCareerMatchLayer>(506, false));
    step(1);
    EXPECT_EQ(guide.getSubHelpStep(), won ? 8 : 4);
  }
}

}  // namespace
