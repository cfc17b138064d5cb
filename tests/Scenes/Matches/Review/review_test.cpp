// The legend review: entering a run, buffs and matches, the sweep.
#include "Scenes/Matches/Review/ReviewStartLayer.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/Scenes/Matches/Story/walk.h"
#include "tests/driver/holdings.h"

namespace {

// The 10 passed to the start returns as driveId in the expected parameters, and the award of 180
// in the response as the text "x180".
const Launches kReviewMatch{{.name = "legend review",
                             .start = STARTS(startLegnedReviewMatch(screen, 10, done)),
                             .command = 1539,
                             .parameters = R"({"driveId":"10"})",
                             .native = R"({"fall":1,"znbAward":180,"oppPlayerList":$eleven,$playback})",
                             .shows = "x180"}};

class Review : public CampaignWalk {
 protected:
  void enterRun() {
    open("LegendReviewLayer");
    press("primary");
  }
};

TEST_F(Review, ABuffIsPaidWithTheMatchAndAWinOpensTheNextNode) {
  // The run begins with three stars. The third buff is too expensive, the refused match takes
  // nothing, and the second buff uses up all three.
  enterRun();
  EXPECT_EQ(sent("1537", "isSenior"), "0");
  press("jinru");
  EXPECT_EQ(text("addition2") + text("addition4"), "+0%-3%");
  press("kaishi");
  EXPECT_EQ(part("buff3", "value")->shownText() + part("buff3", "otherValue")->shownText(), "-20%+20%");
  press("buff3");
  EXPECT_TRUE(shows("星星不够"));
  net().trouble("1539", TestNet::Trouble::Refused);
  press("buff1");  // the match is refused, so the buff costs nothing
  net().trouble("1539", TestNet::Trouble::None);
  press("kaishi");
  press("buff2");  // costs all three stars
  // driveId carries the chosen buff; a match without one sends 0.
  EXPECT_EQ(sent("1539", "driveId"), "2");
  watchMatch();
  step(3);
  // The buff left no stars, so these three were won in the match.
  EXPECT_EQ(text("stars"), "x3");
  EXPECT_FALSE(part("node1", "picture")->isTouchable());
  EXPECT_TRUE(part("node2", "picture")->isTouchable());
  press("sweep");
  EXPECT_TRUE(shows("已经开始的回顾不能扫荡"));
}

TEST_F(Review, TheAdditionsOfANodeDecideAMatchBetweenEqualClubs) {
  onServer("club.rivalStrength = powers().power / 21380");  // the first opponent is as strong as the club
  // The run has to be entered on the server before a match of it can be asked for.
  onServer("ask(1537, {isSenior = 0})");
  EXPECT_EQ(onServer("ask(1539, {driveId = 0}).matchLog.atkScore"), 3);
}

TEST_F(Review, TheDiamondsStayIfTheResponsesHaveNone) {
  playAs(Account::Manager, "club.diamond = 100");
  // Neither response mentions diamonds. A missing number must not be taken for 0, which would wipe
  // out the 100 that the client holds.
  net().answer("1536", R"({"code":200,"data":{"fightNum":1}})");
  net().answer("1537", R"({"code":200,"data":{"userIn":1}})");
  enterRun();
  ASSERT_TRUE(has("jinru"));
  EXPECT_EQ(user().teamInfo.getDiamond(), 100);
}

TEST_F(Review, ADefeatEndsTheRun) {
  playAs(Account::Manager, "club.rivalStrength = 9");
  enterRun();
  press("jinru");
  press("kaishi");
  press("unaided");
  EXPECT_EQ(sent("1539", "driveId"), "0");
  watchMatch();
  step(2);
  // The price is back because the run is over and the next one has to be paid for.
  EXPECT_TRUE(has("primary tickets"));
  EXPECT_EQ(posted("LegendReviewPass"), 0);
}

TEST_F(Review, TheHubOpensIfTheResponseToAMatchOrSweepWasLost) {
  for (const bool isDefeat : {false, true}) {
    SCOPED_TRACE(isDefeat);
    playAs(Account::Manager, formatted("club.rivalStrength = %d", isDefeat ? 9 : 1));
    enterRun();
    press("jinru");
    press("kaishi");
    // The server has decided the match although its response never arrives. The hub shows which
    // way it went: after a win the run goes on without a price, after a defeat the tickets are
    // asked for again.
    net().troubleOnce("1539", TestNet::Trouble::Lost);
    press("unaided");
    step(2);
    EXPECT_TRUE(has("primary"));
    EXPECT_EQ(has("primary tickets"), isDefeat) << "a player who continues pays nothing";
  }
  // The last round ended in a defeat, so this enters a new run, which a sweep needs.
  enterRun();
  net().troubleOnce("1540", TestNet::Trouble::Lost);
  press("sweep");
  press("ok");
  step(2);
  EXPECT_TRUE(has("primary"));
}

TEST_F(Review, TheNextNodeOpensEvenIfTheStarsAreInterrupted) {
  enterRun();
  // Takes the place of a match won with three stars. The taps that follow cover the page while the
  // stars are still appearing; on the return the third star must have its full size and the second
  // node must be open.
  notifications::post("LegendReviewPass", 3);
  press("jinru");
  press("back");
  step(2);
  EXPECT_EQ(part("node1", "star3")->scaleX(), 1);
  EXPECT_TRUE(part("node2", "picture")->isTouchable());
  EXPECT_FALSE(part("node3", "picture")->isTouchable());
}

TEST_F(Review, ASweepCostsItsTicketOnlyWhenItSucceeds) {
  enterRun();
  // This trouble lasts until it is set to None, unlike troubleOnce().
  net().trouble("1540", TestNet::Trouble::Refused);
  press("sweep");
  press("ok");
  EXPECT_EQ(text("tickets"), "x1");
  net().trouble("1540", TestNet::Trouble::None);
  press("sweep");
  press("ok");
  EXPECT_EQ(text("tickets"), "x0");
  EXPECT_FALSE(canTap("jinru"));
  step(2);
  EXPECT_TRUE(shows("x120"));
  press("ok");
  EXPECT_TRUE(shows("x160"));
}

TEST_F(Review, ASweepWithoutTicketsCostsDiamonds) {
  enterRun();
  onServer("club.review.sweeps = 0");
  press("sweep");
  press("ok");
  step(2);
  press("ok");
  ASSERT_TRUE(has("primary tickets"));
  // Compared with the server instead of a fixed price: the client must have deducted the same
  // amount.
  EXPECT_EQ(user().teamInfo.getDiamond(), onServer("club.diamond").asInt());
  expectSameAfterNewLogin(*this);
}

TEST_F(Review, SwitchingTheDifficultyNeedsAConfirmationAndCostsDiamondsWithoutTickets) {
  playAs(Account::Manager, "club.review.tickets = 3; club.diamond = 100");
  open("LegendReviewLayer");
  EXPECT_EQ(text("senior tickets"), "3");
  press("primary");
  press("back");
  // The run in progress shows no price any more, and the senior one now costs diamonds instead of
  // tickets.
  EXPECT_FALSE(has("primary tickets") || has("primary diamonds") || has("senior tickets"));
  EXPECT_EQ(text("senior diamonds"), "80");
  press("senior");
  // The one request so far is that of the primary run; the senior one is sent after the "ok" and
  // takes 80 of the 100 diamonds.
  EXPECT_EQ(net().count("1537"), 1);
  press("ok");
  EXPECT_EQ(sent("1537", "isSenior"), "1");
  EXPECT_EQ(user().teamInfo.getDiamond(), 20);
}

}  // namespace
