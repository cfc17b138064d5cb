/*
 * Tests the screen of the smackdown event together with the test server, then its feed, its
 * conversations and its rules on their own. The screen loads the event with request 1293, sends a
 * cheer with 1296 and polls with 1297. Most tests set the state on the server first, open the
 * screen, then delay, refuse or lose one of these requests and look at the pictures: "mark1" tells
 * whether the next cheer is free, and the last digit in a box's picture tells its state.
 */
#include "Control/Doors.h"
#include "Scenes/Matches/Smackdown/SmackScoreManager.h"
#include "Scenes/Matches/Smackdown/SmackdownChat.h"
#include "Scenes/Matches/Smackdown/SmackdownScorePanel.h"
#include "Util/Clock/SchedulerUtil.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class Smackdown : public ModeTest {
 protected:
  // Sets a running event in stage 2 with 4000 points. "prepare" is more Lua that runs in the same
  // chunk, so it can use the local "event". All this must happen before the screen opens and loads
  // it.
  void enter(const std::string& prepare = "") {
    openHome();
    SchedulerUtil::getInstance()->start();
    onServer("local event = club.smackdown event.status, event.stage, event.points = 2, 2, 4000 " + prepare);
    openScreen("SmackdownLayer");
    step(0.1f);
  }
  // Goes in steps of a tenth of a second, so that timers and responses take their turns as in
  // play. A part of a tenth counts as a whole step.
  void wait(float seconds) {
    for (int i = 0; i < seconds * 10; ++i) step(0.1f);
  }
  std::string pictureOf(const char* name) { return node<ImageView>(name)->pictureName(); }
};

// The cheer raises 4000 points to 7000, which passes box 1 at 6000 but not box 2 at 18000. The box
// goes from state 1, closed, to 2, ready, and to 3, taken, and brings 20 diamonds once.
TEST_F(Smackdown, ACheerOpensABoxThatIsTakenOnce) {
  enter();
  EXPECT_EQ(text("goals"), "1:2");
  EXPECT_EQ(pictureOf("mark1"), "smack_free.png");
  press("box 1");
  EXPECT_TRUE(shows("积分达到 6000"));
  press("ok");

  press("cheer2");
  watchMatchAndLeave("cheer2");
  EXPECT_EQ(net().last("1296")["type"].asString(), "2");
  EXPECT_EQ(text("own score"), "积分：7000");
  EXPECT_EQ(pictureOf("box 1"), "dt_1_2t.png");
  EXPECT_EQ(pictureOf("box 2"), "dt_2_1t.png");
  EXPECT_EQ(pictureOf("mark1"), "smack_cost.png");
  picture("smackdown-waiting.png");

  const int diamonds = user().teamInfo.getDiamond();
  press("box 1");
  press("take");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 20);
  EXPECT_EQ(text("diamonds"), formatted("钻石：%d", diamonds + 20));
  wait(6);
  EXPECT_EQ(pictureOf("box 1"), "dt_1_3t.png");
  EXPECT_FALSE(node("box 1")->hasActions());
  // A taken box still opens its window, but has nothing to take.
  press("box 1");
  EXPECT_FALSE(has("take"));
  press("ok");

  press("paihangdq");
  EXPECT_TRUE(has("rank 1"));
  press("close");
  press("awards");
  EXPECT_TRUE(shows("4-10名"));
  press("score3");
  // Ends the event on the server while another screen is in front; coming back must load it anew
  // and reset the boxes.
  onServer("club.smackdown.status = 1");
  back();
  step(0.5f);
  EXPECT_TRUE(has("not open") && has("paihangsc"));
  EXPECT_FALSE(has("cheer1") || has("paihangdq"));
  EXPECT_EQ(pictureOf("box 1"), "dt_1_1t.png");
}

TEST_F(Smackdown, ACheerBeforeTheFreeOneCostsDiamondsAndBringsItsGoods) {
  enter("event.freeAt = now() + 600");
  const int diamonds = user().teamInfo.getDiamond();
  press("cheer1");
  expectMoneyAsOnServer();
  watchMatchAndLeave("cheer1");
  EXPECT_LT(user().teamInfo.getDiamond(), diamonds);
  expectSameAfterNewLogin(*this);
}

TEST_F(Smackdown, AfterAFreeCheerTheNextOneCostsEvenWhileThePollFails) {
  enter();
  press("cheer2");
  // No poll can correct the mark from here on, so the cheer itself must have changed it.
  net().trouble("1297", TestNet::Trouble::NoConnection);
  watchMatchAndLeave("cheer2");
  wait(3);
  EXPECT_EQ(pictureOf("mark1"), "smack_cost.png");
}

// A slow poll is under way when the cheer is sent, and its late response still calls the cheer
// free. The mark must ignore it in both rounds, whether or not the response to the cheer arrives.
TEST_F(Smackdown, APollSentBeforeAFreeCheerDoesNotOfferAnotherOne) {
  for (const bool isLost : {false, true}) {
    SCOPED_TRACE(isLost);
    // Makes the cheer free again for the second round.
    enter("event.freeAt = 0");
    net().setSlow("1297", 1200);
    wait(5);
    EXPECT_EQ(pictureOf("mark1"), "smack_free.png");
    net().setSlow("1297", 0);
    if (isLost) net().troubleOnce("1296", TestNet::Trouble::Lost);
    press("cheer2");
    // Without a response there is no match to watch.
    if (!isLost) watchMatchAndLeave("cheer2");
    // Looks every second, since a late response could switch the mark back for just a moment.
    for (int second = 0; second < 20; ++second) {
      wait(1);
      ASSERT_EQ(pictureOf("mark1"), "smack_cost.png") << second;
    }
  }
}

TEST_F(Smackdown, AFreeCheerIsUsedUpEvenIfItsResponseWasLost) {
  enter();
  EXPECT_EQ(pictureOf("mark1"), "smack_free.png");
  net().troubleOnce("1296", TestNet::Trouble::Lost);
  press("cheer1");
  step(0.5f);
  EXPECT_EQ(pictureOf("mark1"), "smack_cost.png");
}

TEST_F(Smackdown, AFreeCheerWithALostResponseIsUsedUpEvenIfAllPollsFail) {
  enter();
  net().troubleOnce("1296", TestNet::Trouble::Lost);
  // With the polls failing too, the screen cannot learn from the server that the free cheer is
  // gone and must assume it.
  net().trouble("1297", TestNet::Trouble::NoConnection);
  press("cheer1");
  wait(1);
  EXPECT_EQ(pictureOf("mark1"), "smack_cost.png");
}

TEST_F(Smackdown, CheersBecomeFreeOnlyAfterThePollAtTheEndOfTheWait) {
  enter("event.freeAt = now() + 3");
  EXPECT_TRUE(text("seconds").starts_with("0"));
  // Stops at the first poll, within 4.5 seconds. The wait is over by then, but the mark must not
  // change before the response is there.
  for (int i = 0; i < 45 && net().count("1297") == 0; ++i) step(0.1f);
  EXPECT_EQ(net().count("1297"), 1);
  EXPECT_EQ(pictureOf("mark1"), "smack_cost.png");
  wait(2.5f);
  EXPECT_EQ(pictureOf("mark1"), "smack_free.png");
  EXPECT_FALSE(has("seconds"));
}

// The phase ends after 2 seconds. By 4.5 seconds exactly one poll has been refused, and within the
// next 5 a single repetition succeeds and brings stage 3.
TEST_F(Smackdown, TheEndOfAPhasePollsOnceAndAFailedPollIsRepeated) {
  net().answer("1293",
               R"({"code":200,"data":{"bossStatus":2,"stage":1,"remainTime":2,"visitingScore":4,"homeScore":-1}})");
  net().trouble("1297", TestNet::Trouble::Refused);
  enter();
  // The scores 4 and -1 are outside the range that can be shown and come out as 0:2.
  EXPECT_EQ(text("goals"), "0:2");
  wait(4.5f);
  EXPECT_EQ(net().count("1297"), 1);
  net().answer("1297", R"({"code":200,"data":{"bossStatus":2,"stage":3,"remainTime":0}})");
  net().trouble("1297", TestNet::Trouble::None);
  wait(5);
  EXPECT_EQ(net().count("1297"), 2);
  EXPECT_EQ(text("goals"), "0:2") << "a poll has no goals of the legends, so they stay";
  EXPECT_EQ(text("countdown"), "第三阶段剩余 00:00:00");
  // No time remains in this phase, so a cheer must not be sent.
  press("cheer1");
  EXPECT_EQ(net().count("1296"), 0);
}

// Without a loaded event there are no polls and the boxes do not react. Leaving for the awards and
// coming back loads the event again.
TEST_F(Smackdown, NothingIsPolledUntilTheEventHasBeenLoaded) {
  net().trouble("1293", TestNet::Trouble::Refused);
  enter();
  wait(6);
  EXPECT_TRUE(has("not open"));
  EXPECT_EQ(net().count("1297"), 0);
  press("box 1");
  EXPECT_FALSE(has("ok"));
  net().trouble("1293", TestNet::Trouble::None);
  press("awards");
  back();
  step(0.5f);
  EXPECT_TRUE(has("cheer1"));
}

TEST_F(Smackdown, TheFeedShowsOneTextASecond) {
  auto* feed = show(make<Layer>())->add(make<SmackScoreManager>(), 320, 480);
  for (const char* line : {"one", "two", "three"}) feed->addItem(line);
  feed->startShowMatchScore();
  wait(0.5f);
  EXPECT_EQ(texts(), std::vector<std::string>{"one"});
  wait(1.3f);
  EXPECT_EQ(texts(), std::vector<std::string>{"two"});
  // Stopping also drops the texts still waiting: "three" must not appear after the new start.
  feed->stopShowMatchScore();
  feed->startShowMatchScore();
  wait(0.5f);
  EXPECT_TRUE(texts().empty());
}

TEST_F(Smackdown, EachConversationIsShownOnceInAnEvent) {
  auto* chat = show(make<Layer>())->add(make<SmackdownChat>(), 320, 480);
  // Returns who speaks after this time, or an empty text while nobody does.
  const auto speakerAfter = [&](float seconds) -> std::string {
    wait(seconds);
    return has("club says") ? "club" : has("legend says") ? "legend" : "";
  };
  chat->talkLogic({SmackdownStage::Running, 2}, 13);
  EXPECT_EQ(speakerAfter(1), "club");
  EXPECT_FALSE(text("club says").starts_with("：")) << "an unknown club speaks as the first";
  EXPECT_EQ(speakerAfter(3), "legend");
  // The same stage again must not restart the conversation, or the club would be speaking instead
  // of nobody.
  chat->talkLogic({SmackdownStage::Running, 2}, 1);
  EXPECT_EQ(speakerAfter(3), "");
  EXPECT_EQ(speakerAfter(9), "legend");

  chat->talkLogic({SmackdownStage::Lost, 2}, 1);
  EXPECT_EQ(speakerAfter(4), "club");
  EXPECT_EQ(speakerAfter(12), "");
  // The conversation of a defeat has been shown, so another stage number does not bring it back.
  // Only the empty stage below, which stands for no event, makes it possible again.
  chat->talkLogic({SmackdownStage::Lost, 3}, 1);
  EXPECT_EQ(speakerAfter(1), "");
  chat->talkLogic({}, 1);
  chat->talkLogic({SmackdownStage::Lost, 3}, 1);
  EXPECT_EQ(speakerAfter(1), "legend");
}

// Only status 2 and 3 with a stage from 1 to 3 give a stage at all. Status 3 is a win only in
// stage 3 with 3 goals; 2 goals there, or 3 goals in stage 2, are a defeat.
TEST(SmackdownRules, TheStageFollowsStatusStageAndGoals) {
  using enum SmackdownStage::Kind;
  const struct {
    int status, stage, goals;
    SmackdownStage is;
  } cases[] = {{1, 2, 0, {}},           {2, 0, 0, {}},        {3, 4, 3, {}},        {2, 1, 0, {Running, 1}},
               {2, 3, 3, {Running, 3}}, {3, 2, 3, {Lost, 2}}, {3, 3, 2, {Lost, 3}}, {3, 3, 3, {Won, 3}}};
  for (const auto& one : cases) {
    SmackdownStateVo state;
    state.setBossStatus(one.status);
    state.setBossStage(one.stage);
    state.setVisitScore(one.goals);
    EXPECT_EQ(SmackdownStage::of(state), one.is) << one.status << " " << one.stage << " " << one.goals;
  }
}

// The fill grows in straight lines between the boxes at 6000, 18000 and 50000 points, with
// fractions cut off. Half way to the first box, 3000 points give half of 18131, so 9065. Past the
// last box the slope stays: 338000 is nine times 32000 beyond it, which adds 9 times 16154 to
// 50000 and makes 195386.
TEST(SmackdownRules, TheBarReachesEachBoxAtItsPoints) {
  const std::pair<int, int> cases[] = {{0, 0},         {3000, 9065},   {6000, 18131},  {12000, 25988},
                                       {18000, 33846}, {34000, 41923}, {50000, 50000}, {338000, 195386}};
  for (const auto& [points, fill] : cases) EXPECT_EQ(SmackdownScorePanel::fillOf(points), fill) << points;
}

}  // namespace
