/*
 * Drives the achievement screens against the test server and compares the requests sent, the
 * currencies held and the red dot. A test first shapes the server's club or a response, then opens
 * the screen, since the screen asks for its list on opening. After that it claims from the first
 * row and checks that the list is fetched again and the button goes dead.
 */
#include "Scenes/Collections/Achieve/AchieveDetailsLayer.h"
#include "Scenes/Collections/Achieve/AchieveRankPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// The manager can claim the third grade of category 1: 15,000 coins, 30 diamonds and stamina.
class AchievementsTest : public HomeTest {
 protected:
  float pace() const override { return 1; }
  // Steps the game on after the tap, so that the answer and the pop-up that may follow are there
  // for the next call.
  void claimFirst() {
    tap(node("achievement 1")->find("claim"));
    step(2);
  }
  static int dot() { return TipUtil::getInstance()->getAchievementStatus(); }
};

TEST_F(AchievementsTest, ClaimingTheLastAwardRemovesTheRedDot) {
  // Marks ids 200 to 1299 as claimed but leaves those of category 1, such as 103, open for this
  // test.
  playAs(Account::Manager, "for id = 200, 1299 do club.achievements[id] = true end");
  openHome();
  EXPECT_EQ(dot(), 2);
  for (const char* way : {"more", "AchieveLayer"}) press(way);
  // Both are read before the claim because the later checks are on differences: 30 more points and
  // 30 more diamonds.
  const int score = std::stoi(text("score")), diamonds = user().teamInfo.getDiamond();
  press("category 1");
  EXPECT_EQ(net().last("1483")["type"].asString(), "1");
  claimFirst();
  EXPECT_EQ(net().last("1484")["id"].asString(), "103");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 30);
  press("ok");
  // One request came from opening the category, the second from the claim, which reloads the rows.
  EXPECT_EQ(net().count("1483"), 2);
  EXPECT_FALSE(node("achievement 1")->find<Button>("claim")->isTouchable());
  back();
  step(1);
  EXPECT_EQ(text("score"), std::to_string(score + 30));
  EXPECT_FALSE(has("mark"));
  EXPECT_EQ(dot(), 1);
}

TEST_F(AchievementsTest, AClaimOverTheLimitIsSentAgainOnlyWhenConfirmed) {
  // The award's 10 stamina would bring 500 to 510, so the player is asked first. Cancelling sends
  // no 1489; confirming does.
  playAs(Account::Manager, "club.tili = 500");
  show(make<AchieveDetailsLayer>(1));
  step(1);
  claimFirst();
  EXPECT_TRUE(shows("体力将超过上限"));
  press("cancel");
  EXPECT_EQ(net().count("1489"), 0);
  claimFirst();
  press("ok");
  EXPECT_EQ(net().last("1489")["id"].asString(), "103");
  EXPECT_EQ(user().teamInfo.getTili(), 510);
}

TEST_F(AchievementsTest, AClubThatClaimedLevel60BeforeItBroughtBootsCanClaimItOnceMore) {
  // Both grades are marked as claimed, yet the row must still offer 104 to this club.
  playAs(Account::Manager, "club.level = 60 club.achievements[103], club.achievements[104] = true, true");
  show(make<AchieveDetailsLayer>(1));
  step(1);
  claimFirst();
  EXPECT_EQ(net().last("1484")["id"].asString(), "104");
  press("ok");
  EXPECT_FALSE(node("achievement 1")->find<Button>("claim")->isTouchable());
}

TEST_F(AchievementsTest, AnAchievementThatBringsOnlyPointsCanBeClaimed) {
  // With both award lists empty, no "ok" is pressed after the claim: the list has to reload by
  // itself.
  onServer("extend(1484, function(data) data.awardList, data.propList = {}, {} end)");
  show(make<AchieveDetailsLayer>(1));
  step(1);
  claimFirst();
  EXPECT_EQ(net().count("1483"), 2);
  EXPECT_FALSE(node("achievement 1")->find<Button>("claim")->isTouchable());
}

TEST_F(AchievementsTest, TheLastCategoryIsScrolledToAndStaysInViewOnReturn) {
  // The small stage and its layout must be set before home opens. The assertion below makes sure
  // that category 12 really starts out of reach, or the scrolling would prove nothing.
  stage::open(640, 960);
  LayoutHelp::getInstance()->initLayout();
  openHome();
  for (const char* way : {"more", "AchieveLayer"}) press(way);
  ASSERT_FALSE(canTap("category 12"));
  scrollTo("category 12", "categories");
  press("category 12");
  EXPECT_EQ(net().last("1483")["type"].asString(), "12");
  back();
  EXPECT_TRUE(canTap("category 12"));
}

TEST_F(AchievementsTest, ProgressStaysWithinItsBar) {
  // Row 1 has no counts and shows 0. Row 2 is far past its goal and stops at 100; its count times
  // 100 would not fit in 32 bits. Row 3 has 2 of 3, which is cut down to 66.
  net().answer("1483", R"({"code":200,"data":{"list":[{"id":1},{"id":2,"newCount":2000000000,"count":10},
                                                     {"id":3,"newCount":2,"count":3}]}})");
  show(make<AchieveDetailsLayer>(1));
  step(1);
  for (const auto& [row, percent] : {std::pair{"achievement 1", 0}, {"achievement 2", 100}, {"achievement 3", 66}})
    EXPECT_EQ(node(row)->find<LoadingBar>("progress")->percent(), percent) << row;
  EXPECT_FALSE(has("scoreCaption"));
}

TEST_F(AchievementsTest, OnlyTheFirstFiftyHaveARank) {
  // 50 is the last rank shown as a number; 51 and 0 both give the text for an unranked club.
  for (const auto& [rank, shownRank] : {std::pair{50, "50"}, {51, "未上榜"}, {0, "未上榜"}}) {
    net().answer("1485", R"({"code":200,"data":{"myRank":)" + std::to_string(rank) + "}}");
    show(make<AchieveRankPop>());
    step(1);
    EXPECT_EQ(text("myRank"), shownRank);
  }
}

}  // namespace
