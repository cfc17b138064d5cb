/*
 * Follows a team of three from choosing a level, through inviting friends and hiring a star, to
 * its matches, sweeps and awards. The fixture enters from the home screen with a prepared club,
 * while some tests show a single layer directly. Command 1768 opens a level, 1765 lists
 * candidates, 1766 invites, 1767 sends a member away, 1769 looks for friends and 2166 sweeps.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Matches/Fierce/FierceAddPlayerLayer.h"
#include "Scenes/Matches/Fierce/FierceMatchLayer.h"
#include "Scenes/Matches/Fierce/FierceMatches.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

const Launches kFierce{{.name = "fierce",
                        .start = STARTS(startFirecePvpMatch(screen, done)),
                        .command = 1773,
                        .luaTypeName = "fiercepvp",
                        .scripted = R"({"luaMatchStatus":1,$played})"}};

struct FierceWalk : CupWalk {
  void enter(const std::string& prepare = "") {
    goHome(prepare);
    openScreen("FierceLayer");
    step(1);
  }
};

TEST_F(FierceWalk, ALongNameLeavesRoomForTheLevelOfAFriend) {
  net().nameAll("魏紫姚黄洛阳城南牡丹园足球俱乐部");
  goHome("");
  show(make<FierceAddPlayerLayer>(2));
  step(1);
  // The level and the button are compared in world coordinates, since their own positions count
  // from their parents.
  const auto box = [](const Node* node) { return node->toWorld().box({0, 0, node->width(), node->height()}); };
  const Rect level = box(node("row 2")->find("img_num"));
  EXPECT_LT(level.x + level.width, box(node("row 2")->find("invite")).x);
}

TEST_F(FierceWalk, TheClansMembersAreListedEvenIfTheFirstResponseWasLost) {
  goHome("");
  LayerController::getInstance()->pushSubLayer(make<FierceAddPlayerLayer>(2));
  step(0.5f);
  const std::string friends = text("row 1");
  net().troubleOnce("1765", TestNet::Trouble::Lost);
  press("ghyq");
  // The three seconds leave time to get the list again after the lost response; the first row then
  // has to differ from the friend shown before.
  step(3);
  EXPECT_NE(text("row 1"), friends);
}

TEST_F(FierceWalk, ATeamOfThreeIsFormedAndWinsALevel) {
  enter("club.fierce.wins = 2");
  EXPECT_TRUE(shows("3/3"));
  EXPECT_EQ(text("sweep price"), "30");
  press("tiaozhan");
  EXPECT_EQ(sent("1768", "matchId"), "1");
  // The first press opened the level; this one cannot start a match while seats are still empty.
  press("tiaozhan");
  EXPECT_TRUE(shows(texts::match("fierce_choose_friend")));

  pressIn("Panel_3", "inviteBtn");
  EXPECT_EQ(sent("1765", "type"), "1");
  press("ghyq");
  EXPECT_EQ(sent("1765", "type"), "2");
  picture("fierce-candidates.png");
  pressIn("row 2", "invite");
  EXPECT_EQ(sent("1766", "type"), "3");
  const int diamonds = user().teamInfo.getDiamond();
  press("btn_superstar");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 100);
  EXPECT_TRUE(shows("超级球星"));

  // Seat 3 holds the invited friend, who leaves at once, while the star is in seat 2 and stays
  // because the question is cancelled.
  pressIn("Panel_3", "btn_close");
  EXPECT_EQ(sent("1767", "type"), "3");
  pressIn("Panel_2", "btn_close");
  press("cancel");
  EXPECT_EQ(net().count("1767"), 1) << "a star is sent away only after a question";
  press("btn_match");
  press("ok");
  EXPECT_TRUE(shows(texts::match("fierce_tip")));
  // The match cannot be started while friends are being looked for. The steps below let the search
  // end, after which the star is gone too.
  EXPECT_FALSE(canTap("tiaozhan"));
  step(1);
  step(0.5f);
  EXPECT_FALSE(shows("超级球星") || shows(texts::match("fierce_tip")));
  press("btn_encourage");
  press("ok");
  EXPECT_TRUE(has("img_status") && shows("2/3"));

  for (int match = 1; match <= 3; ++match) {
    press("tiaozhan");
    playToTheEnd();
    ASSERT_TRUE(waitFor("Panel_1"));
    step(0.5f);
    EXPECT_TRUE(shows(texts::match("fierce_tiaozhan_count", match, 3)));
  }
  EXPECT_FALSE(canTap("tiaozhan"));
  EXPECT_TRUE(has("img_score") && !has("img_vs"));
  press("back");
  step(1);
  // Two wins were there at the start and three matches were won, which makes five.
  EXPECT_EQ(onServer("club.fierce.wins").asInt(), 5);
  expectSameAfterNewLogin(*this);
}

TEST_F(FierceWalk, AwardsAreClaimedOnceAndTheLastOneRemovesTheRedDot) {
  enter("club.fierce.wins = 6");
  press("awards button");
  press("claim 2");
  EXPECT_EQ(sent("1764", "type"), "2");
  step(1.5f);
  press("ok");
  press("claim 1");
  step(1.5f);
  press("ok");
  press("close");
  // The dot is a child of the button without a name used here, so it is found by its type.
  for (const Ref<Node>& part : node("awards button")->children())
    if (const auto* dot = as<TipItem>(part.get())) EXPECT_FALSE(dot->getIsVisible());
  expectSameAfterNewLogin(*this);
}

TEST_F(FierceWalk, OnlyAWonLevelIsSwept) {
  enter("club.fierce.won = 1 club.fierce.left = 2 club.diamond = 40");
  // The left arrow moves on to a level not yet won and the right arrow goes back to level 1.
  press("left arrow");
  press("sweep");
  EXPECT_TRUE(shows(texts::match("fierce_saodang_tip"))) << "the next level is chosen before its card has arrived";
  EXPECT_EQ(net().count("2166"), 0);
  press("right arrow");
  step(2);
  press("sweep");
  EXPECT_EQ(sent("2166", "matchId"), "1");
  step(1.5f);
  press("ok");
  EXPECT_EQ(text("levels left"), "1/3");
  // A sweep costs 30, so 40 becomes 10 and the second sweep cannot be paid. The levels left fall
  // from 2 to 1.
  EXPECT_EQ(user().teamInfo.getDiamond(), 10);
  press("sweep");
  EXPECT_EQ(net().count("2166"), 1) << "too few diamonds";
  press("cancel");
  expectSameAfterNewLogin(*this);
}

TEST_F(FierceWalk, ALevelChosenByAFlickCanBeStartedBeforeItsCardArrives) {
  enter();
  dragAt({320, node("left arrow")->toWorld(Vec{}).y}, {-100, 0}, 0.1f);
  // After 0.2 seconds the card is still on its way, but the flick has already chosen level 2, and
  // that number has to be sent.
  step(0.2f);
  press("tiaozhan");
  EXPECT_EQ(sent("1768", "matchId"), "2");
}

TEST_F(FierceWalk, TheNextMatchOpensWithoutATapWhenItsTimeHasCome) {
  goHome("");
  startClock();
  const auto home = make<FierceHomeVo>();
  home->setMatchTime(2);
  answerWith(1762, R"({"matchStatus":1,"lastMatchStatus":1})");
  net().trouble("1769", TestNet::Trouble::Refused);
  show(make<FierceMatchLayer>(home));
  EXPECT_TRUE(shows(texts::match("fierce_tiaozhan_tip1", 2)));
  press("tiaozhan");
  EXPECT_TRUE(shows(texts::match("fierce_tiaozhan_tip2")));
  // Four seconds run although the match is due in two, to show that the request goes out once and
  // is not repeated by later ticks. The refused search must not leave the button locked.
  for (int second = 0; second < 4; ++second) step(1);
  EXPECT_EQ(net().count("1762"), 1);
  EXPECT_EQ(net().count("1769"), 1) << "friends are looked for at once";
  EXPECT_FALSE(shows(texts::match("fierce_tip")));
  EXPECT_TRUE(canTap("tiaozhan"));
}

}  // namespace
