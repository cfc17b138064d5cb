/*
 * Plays the football class: duels of five questions against a robot, homework rewards, coins that
 * can be collected every four hours, and the weekly ranking. The tests let time run in small
 * steps, since questions, answers and supplies depend on it, and check the requests against the
 * server's record of the club. Refused, lost and unsent answers are tried to show that a duel goes
 * on and counts a right answer once. Ranks and stars are checked at the end.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "engine/ui/layout.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

class FootballClassTest : public TrainingRoomTest {
 protected:
  void enterClass(const std::string& prepare = "") {
    enterHub(prepare);
    press("football_class");
  }
  // Enters a duel and taps once during its opening, then waits for the first question. A failed
  // assertion here ends only this helper, so the calling test would still go on.
  void beginDuel() {
    press("btn_zsdj");
    press("duijue");
    ASSERT_TRUE(waitFor("timer"));
    tapAt({320, 200});
    ASSERT_TRUE(waitFor("lab_question"));
  }
  static constexpr const char* kNoDuelYet = "club.class.done = {0, 0, 0}";
};

TEST_F(FootballClassTest, FiveQuickAnswersWinTheDuel) {
  enterClass(kNoDuelYet);
  const long long coins = onTheServer("club.class.coin");
  beginDuel();
  EXPECT_EQ(onTheServer("club.class.coin"), coins - 40);
  // A tenth of a second is too soon for an answer, so this tap sends nothing; the loop below waits
  // half a second before it presses.
  step(0.1f);
  tap("img_selset1");
  EXPECT_EQ(net().count("1943"), 0);  // no answer is taken before the question could be read
  for (const char* answer : {"11名", "45分钟", "11米", "直接接到界外球", "被罚下场"}) {
    ASSERT_TRUE(waitFor(answer));
    step(0.5f);
    press(answer);
    EXPECT_FALSE(canTap(answer));
  }
  EXPECT_EQ(net().count("1943"), 5);
  ASSERT_TRUE(waitFor("img_result_bg"));
  EXPECT_EQ(onTheServer("club.class.streak"), 1);
  EXPECT_EQ(text("lab_star"), "+1");
  EXPECT_EQ(text("lab_coin"), "100");
  EXPECT_EQ(text("lab_liansheng"), texts::footballClass("liansheng", 1));
  // The next duel follows from the result. Nothing is tapped this time, so its opening has to end
  // by itself.
  press("jxtz");
  ASSERT_TRUE(waitFor("timer"));
  step(7);
  ASSERT_TRUE(waitFor("lab_question"));
  expectSameAfterNewLogin(*this);
}

TEST_F(FootballClassTest, APlayerWhoNeverAnswersLosesTheDuel) {
  enterClass(kNoDuelYet);
  beginDuel();
  for (int question = 1; question <= 5; ++question) {
    // A question runs for ten seconds. After that the client sends the answer 0 by itself, and
    // about two seconds later the next question is up.
    step(10.1f);
    EXPECT_EQ(net().count("1943"), question);
    EXPECT_EQ(sent("1943", "answerId"), "0");
    step(2.1f);
  }
  ASSERT_TRUE(waitFor("img_result_bg"));
  EXPECT_EQ(text("lab_star"), "0");
  EXPECT_EQ(onTheServer("club.class.done[3]"), 0);
}

TEST_F(FootballClassTest, AnAnswerThatIsRefusedAfterTheTimeDoesNotEndTheDuel) {
  enterClass(kNoDuelYet);
  beginDuel();
  // The refused request is the one the client sends when the time is up. The question has to stay
  // open: the player then answers number 1 and reaches the second question.
  net().trouble("1943", TestNet::Trouble::Refused);
  step(10.1f);
  net().trouble("1943", TestNet::Trouble::None);
  step(2.1f);
  step(0.3f);
  press("11名");
  EXPECT_EQ(sent("1943", "questionNo"), "1");
  step(8);
  EXPECT_TRUE(shows("45分钟"));
  back();
  press("ok");
  EXPECT_TRUE(has("duijue"));
}

TEST_F(FootballClassTest, ARightAnswerWithoutNetworkCanBeGivenAgainAndCountsOnce) {
  // Without a connection the answer never reaches the server, so nothing is counted yet. With a
  // lost response it is counted but the client does not know. In both cases the player presses
  // again, and the server must end up with exactly one right answer.
  for (const auto trouble : {TestNet::Trouble::NoConnection, TestNet::Trouble::Lost})
    for (const float wait : {0.5f, 8.0f}) {  // seconds: before and after the robot's answer
      enterClass(kNoDuelYet);
      beginDuel();
      step(wait);
      net().troubleOnce("1943", trouble);
      press("11名");
      step(8);
      EXPECT_EQ(onTheServer("club.class.duel.right"), trouble == TestNet::Trouble::Lost) << wait;
      press("11名");
      EXPECT_EQ(onTheServer("club.class.duel.right"), 1) << wait;
      step(8);
      EXPECT_TRUE(shows("45分钟"));
      // Starts the next round with a fresh club, as the counts above are meant for a first duel.
      playAs(Account::Manager);
    }
}

TEST_F(FootballClassTest, TheRedDotDisappearsWithTheLastHomework) {
  // Two homework tasks are finished. The tip may be posted only after the second claim, because
  // until then there is still something to collect.
  enterClass("club.class.done = {1, 5, 0}");
  press("btn_mrzy");
  press("claim 1");
  EXPECT_EQ(posted("FootballClasTip"), 0);
  back();
  press("claim 2");
  EXPECT_EQ(posted("FootballClasTip"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(FootballClassTest, HomeworkThatTheServerCallsUnfinishedCannotBeClaimedAgain) {
  enterClass("club.class.done = {1, 0, 0}");
  press("btn_mrzy");
  // The server denies the reward although the client took the task for finished. The client must
  // accept that: a second touch sends nothing, and the red dot goes.
  answerWith(1941, R"({"awardStatus":0})");
  press("claim 1");
  node<Button>("claim 1")->sendTouch(TouchEvent::Ended);
  EXPECT_EQ(net().count("1941"), 1);
  EXPECT_EQ(posted("FootballClasTip"), 1);
}

TEST_F(FootballClassTest, CoinsCanBeCollectedOnlyWhenTheirTimeHasCome) {
  // Coins come every four hours, so 90 seconds are left. They are shown as 0 hours 2 minutes,
  // rounded up, so that the display does not promise the coins too early.
  enterClass("club.class.suppliedAt = now() - 4 * HOUR + 90");
  startClock();
  const std::string coins = text("lab_coin");
  EXPECT_TRUE(shows(texts::footballClass("time_format", 0, 2)));
  press("btn_jbbz");
  EXPECT_TRUE(shows(texts::footballClass("coin_cant_lingqu")));
  EXPECT_EQ(net().count("1939"), 0);
  net().forget();
  // Once the time is over the client asks for the new state once, and only then does the same
  // button collect the coins and start another four hours.
  step(121);
  EXPECT_EQ(net().count("1938"), 1);
  press("btn_jbbz");
  EXPECT_EQ(net().count("1939"), 1);
  EXPECT_TRUE(shows(texts::footballClass("time_format", 4, 0)));
}

TEST_F(FootballClassTest, TheCoinsAreLoadedAgainAfterARefusal) {
  enterClass("club.class.suppliedAt = now() - 4 * HOUR + 30");
  startClock();
  net().forget();
  // The first load after the time is over is refused, and the next minute brings another try. Its
  // success ends the loading, so the third minute adds no request and the count stays at 2.
  net().trouble("1938", TestNet::Trouble::Refused);
  step(61);
  net().trouble("1938", TestNet::Trouble::None);
  step(61);
  step(61);
  EXPECT_EQ(net().count("1938"), 2);
}

TEST_F(FootballClassTest, OnMondayAClubGetsThePrizeThatTheRankingShows) {
  // The first day below is a Sunday and the second a Monday. The prize is read from the ranking
  // before the change of week and compared with the mail after it. Row 0 does not exist in a Lua
  // list, so the promise is empty there and no mail may come.
  constexpr struct {
    Account account;
    const char* prepare;
    int row;  // of the ranking; 0: no prize
  } kCases[] = {{Account::Manager, "club.class.told = {no = 5}", 38},
                {Account::Newcomer, "club.class.told = {no = 0}", 51},  // it has not answered a question yet
                {Account::Manager, "", 0}};
  for (const auto& [account, prepare, row] : kCases) {
    setTime("2026-03-08 10:00:00");
    net().answers().reset();
    playAs(account, prepare);
    const Json::Value promised = onServer(formatted("(ask(1945).rankList[%d] or {}).propList", row));
    setTime("2026-03-09 10:00:00");
    EXPECT_EQ(onServer("club.mailGoods[1945]"), promised) << row;
  }
}

TEST_F(FootballClassTest, StarsFillTheBarOfTheRank) {
  // One of three stars is shown as 33 percent, rounded down, and seven of five stop at 100
  // although the text keeps the 7. At the highest rank, or without a number of stars to reach,
  // there is no fraction: the text is x3 and the bar is full.
  const struct {
    int star, all, highest;
    const char* text;
    float percent;
  } cases[] = {{3, 5, 0, "(3/5)", 60},
               {7, 5, 0, "(7/5)", 100},
               {1, 3, 0, "(1/3)", 33},
               {3, 0, 0, "x3", 100},
               {3, 5, 1, "x3", 100}};
  const auto root = loadLayout("FootBallClassZSDZTop.json");
  for (const auto& [star, all, highest, words, percent] : cases) {
    FCMainInfoVo club;
    club.setStar(star);
    club.setLevelStar(all);
    club.setMaxLevel(highest);
    showClassClub(*root, club);
    EXPECT_EQ(root->get<TextView>("lab_per")->text(), words);
    EXPECT_EQ(root->get<LoadingBar>("progressBar")->percent(), percent) << words;
  }
}

TEST_F(FootballClassTest, ADuelIsPlayedAtAnyRankThatWasReached) {
  enterClass("club.class.rank = 3");
  press("btn_zsdj");
  press("fcDan 5");
  EXPECT_TRUE(shows(texts::footballClass("unlock_tip")));
  press("fcDan 3");
  press("duijue");
  // The cells count from 1 and the ids in the request from 0, so the third cell sends 2.
  EXPECT_EQ(sent("1942", "rankId"), "2");
}

}  // namespace
