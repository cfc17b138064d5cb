/*
 * Old matches are reviewed by category: the player picks one of five from a ring, chooses a side
 * in each of its three matches and plays them. The list and the match screen replace each other
 * depending on the category in progress, so the tests check which screen is on top. Command 1840
 * chooses the category and 1842 starts a match. Most tests prepare the progress on the server
 * before arriving, because the first screen is chosen from it.
 */
#include "Control/Doors.h"
#include "Scenes/Games/ClassReview/ClassReviewMatch.h"
#include "Util/Team/ServerState.h"
#include "engine/scene/reentry.h"
#include "sample/tour/view.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"

namespace {

// Describes how the launch named "classic" starts and which command it sends; the last test plays
// it by this name.
const Launches kClassReview{{.name = "classic",
                             .start = STARTS(startWorldCupReviewMatch(screen, done)),
                             .command = 1842,
                             .luaTypeName = "wcclassreview",
                             .scripted = R"({"luaMatchStatus":1,$played})"}};

class ClassReview : public GameTest {
 protected:
  // Goes through the World Cup screen as a player does. If a category is in progress, the way ends
  // at its matches and not at the list.
  void arrive(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    showHome();
    openScreen("WorldCupLayer");
    step(1);
    press("btn2");
    step(1);
  }
  // The class name tells the two screens apart, as both have a button named huigu.
  static std::string top() { return seen::className(*sample::topScreen()); }
};

TEST_F(ClassReview, ACategoryIsChosenOnceAndItsMatchesArePlayedForOneSide) {
  arrive();
  press("next page");
  step(1);
  press("huigu");
  step(1);
  EXPECT_EQ(sent("1840", "categoryId"), "2");
  EXPECT_EQ(top(), "ClassReviewMatchLayer");
  // Without a side the button only gives a hint, and no match is requested.
  press("huigu");
  EXPECT_TRUE(shows("请先选择一支球队"));
  EXPECT_EQ(net().count("1842"), 0);
  step(3);
  press("btn_left");
  EXPECT_TRUE(shows("南岭联队 实力"));
  press("btn_left");
  EXPECT_TRUE(shows("选择一支球队，为它出战")) << "a second tap gives the side up";
  press("btn_right");
  // The number beside the side has a sign and may be negative.
  EXPECT_EQ(text("img_num"), "-5");
  Launcher::useScript();
  press("huigu");
  waitFor("tiaoguo000", 5);
  press("tiaoguo000");
  waitFor("jieshu000", 5);
  press("jieshu000");
  step(1);
  EXPECT_EQ(net().count("1842"), 1);
  // The choice of side belongs to one match: after the return nothing is chosen, and the buttons
  // work again.
  EXPECT_TRUE(shows("选择一支球队，为它出战")) << "the next match";
  EXPECT_TRUE(canTap("btn_left"));
  expectSameAfterNewLogin(*this);
}

// A tap on the chosen side normally gives it up. After a lost response this would leave the player
// without a side, so the strength and the number 8 must still be there.
TEST_F(ClassReview, ASecondTapAfterALostResponseKeepsTheChosenSide) {
  arrive("club.classReview.category = 3");
  net().troubleOnce("1841", TestNet::Trouble::Lost);
  press("btn_left");
  step(2);
  EXPECT_TRUE(shows("实力"));
  EXPECT_EQ(text("img_num"), "8");
}

TEST_F(ClassReview, APlayerWhoReturnsToAFinishedCategoryChoosesAnother) {
  arrive("club.classReview.category = 3");
  // The match screen is open at this moment. The server then says that no category is in progress,
  // and entering again has to lead to the list.
  onServer("club.classReview.category = 0");
  distrustServerState();
  stage::enterAgain();
  step(1);
  EXPECT_EQ(top(), "ClassReviewLayer");
}

TEST_F(ClassReview, TwoQuickTapsOnAnArrowTurnTwoCategories) {
  arrive();
  for (int taps = 0; taps < 2; ++taps) {
    // The taps are a tenth of a second apart, so the second comes while the page is still turning;
    // it must count too and lead from category 1 to 3.
    tap("next page");
    step(0.1f);
  }
  step(1);
  press("huigu");
  EXPECT_EQ(sent("1840", "categoryId"), "3");
}

TEST_F(ClassReview, TheCategoryThatAFlickTurnsToIsReviewed) {
  // A flick to the left leads on to 2. One to the right leads back from 1, which in the ring is 5.
  for (const auto& [way, category] : {std::pair{-200.0f, "2"}, {200.0f, "5"}}) {
    arrive("club.classReview.category = 0");
    const Node* pages = node("pageView");
    dragAt(pages->toWorld(pages->size().middle()), {way, 0}, 0.1f);
    // Shorter than the full second used after the arrows, so the button has to go by the page the
    // flick is heading for.
    step(0.2f);
    press("huigu");
    EXPECT_EQ(sent("1840", "categoryId"), category);
  }
}

TEST_F(ClassReview, ACategoryInProgressOpensInPlaceOfTheList) {
  // Match 4 of three means that all are played, so no side can be chosen any more.
  arrive("club.classReview.category, club.classReview.match = 3, 4");
  EXPECT_EQ(top(), "ClassReviewMatchLayer");
  EXPECT_FALSE(canTap("btn_left")) << "all three are played";
  press("back");
  step(1);
  EXPECT_EQ(top(), "ClassReviewLayer");
  // The list opens at category 3, so one page back is 2. Choosing it gives up the progress in 3,
  // which is why a question comes before the request.
  press("page before");
  step(1);
  press("huigu");
  EXPECT_EQ(net().count("1840"), 0) << "a question comes first";
  press("ok");
  step(1);
  EXPECT_EQ(sent("1840", "categoryId"), "2");
  EXPECT_EQ(top(), "ClassReviewMatchLayer");
  press("back");
  step(1);
  EXPECT_EQ(top(), "ClassReviewLayer");
}

TEST_F(ClassReview, TheCategoriesFormARing) {
  arrive();
  // The way is 5, 4, 3, 2, 1 and again 5, so it crosses the end of the ring twice.
  for (int turns = 0; turns < 6; ++turns) {
    press("page before");
    step(1);
  }
  press("huigu");
  EXPECT_EQ(sent("1840", "categoryId"), "5") << "once round, and one more";
}

TEST_F(ClassReview, AnAwardIsClaimedOnce) {
  arrive();
  press("awards");
  press("claim 1");
  EXPECT_FALSE(node<Button>("claim 1")->isTouchable());
  // One notice, so that the marks elsewhere are updated once for the claim.
  EXPECT_EQ(posted("CLassReviewUpdateTip"), 1);
  expectSameAfterNewLogin(*this);
}

using ClassicMatch = Launcher;

// Status 0 means there is nothing to play. The caller must still be called exactly once, without
// an error message and with the former screen in front.
TEST_F(ClassicMatch, AMatchThatIsNotForTheScriptsOnlyCallsItsCallback) {
  play("classic", R"({"luaMatchStatus":0,$playback})");
  EXPECT_EQ(caller.calls, 1);
  EXPECT_FALSE(shows("data error"));
  EXPECT_TRUE(isBack());
}

}  // namespace
