/*
 * Contests are shown page by page, and seals earned by tasks are spent on votes for a team.
 * Command 1817 loads the contests, and its stage value decides what the screen says: above zero it
 * is a countdown in seconds, otherwise a fixed phase. The tests follow the way from earning to
 * voting and claiming, and count requests to see that known pages and finished countdowns ask for
 * nothing more than needed.
 */
#include "Control/Doors.h"
#include "Util/Clock/SchedulerUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

class AllWayAlong : public GameTest {
 protected:
  // The clock has to run before the screen opens, since its countdowns depend on it. The
  // preparation is done at login, so the first load already has it.
  void arrive(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    SchedulerUtil::getInstance()->start();
    showHome();
    openScreen("WorldCupLayer");
    step(1);
    press("btn3");
    step(1);
  }
};

TEST_F(AllWayAlong, SealsAreEarnedAndSpentOnVotesForATeam) {
  arrive("club.wayAlong.seals = 20");
  EXPECT_EQ(text("seals"), "我的印章：20");
  press("btn_seal");
  press("btn", 1);
  EXPECT_EQ(net().count("1822"), 1);
  press("closeBtn");
  // The number of seals earned is not fixed, so the later expectations are built from the server's
  // value.
  const int seals = onServer("club.wayAlong.seals").asInt();
  EXPECT_GT(seals, 20);
  EXPECT_EQ(text("seals"), "我的印章：" + std::to_string(seals));

  press("btn_vote");
  press("btn1");
  EXPECT_TRUE(shows("请先选择支持的对象"));
  step(3);
  press("AWAVoteItem 2");
  press("btn2");
  EXPECT_EQ(sent("1819", "id"), "102");
  EXPECT_EQ(sent("1819", "count"), "5");
  EXPECT_TRUE(shows("4585票")) << "five more";
  step(3);
  // The comma puts the wait into the loop as well, so a message from one vote is gone before the
  // next.
  for (int i = 0; i < 2; ++i) press("btn2"), step(3);
  // Two votes of five need 30 seals. With fewer, the screen itself stops after the first, so a
  // single request goes out.
  EXPECT_EQ(net().count("1819"), seals >= 30 ? 2 : 1) << "no more than the seals pay for";
  press("btn3");
  EXPECT_EQ(text("seals"), "我的印章：" + std::to_string(onServer("club.wayAlong.seals").asInt()));

  press("btn_my_vote");
  EXPECT_TRUE(shows("等待结果"));
  press("btn2");
  EXPECT_TRUE(shows("还没有投过票"));
  press("closeBtn");
  press("awards");
  press("claim 1");
  // A claimed award stays in the list, but its button no longer reacts.
  EXPECT_FALSE(node<Button>("claim 1")->isTouchable());
  expectSameAfterNewLogin(*this);
}

TEST_F(AllWayAlong, OnMondayVotesForTheWinnerBringAnAward) {
  // Status 1 is locked and 0 can be claimed. The vote alone does not unlock the award; the weekly
  // run does, once it has settled the contest.
  EXPECT_EQ(onServer("ask(1823).awardList[4].awardStatus"), 1) << "locked";
  onServer("ask(1819, {id = 101, count = 1}) weekly.wayAlong(club)");
  EXPECT_EQ(onServer("ask(1823).awardList[4].awardStatus"), 0);
}

TEST_F(AllWayAlong, EachContestIsLoadedWhenItsPageOpens) {
  arrive();
  // Contests load one at a time: the second page asks for id 3, while going back uses what is
  // already there.
  press("page on");
  step(1);
  EXPECT_EQ(sent("1817", "id"), "3");
  press("page back");
  step(1);
  EXPECT_EQ(net().count("1817"), 2) << "the first is known";
  // Three pages further is a contest whose voting has not begun, so the button explains this and
  // sends no 1818.
  for (int i = 0; i < 3; ++i) press("page on"), step(1);
  press("btn_vote");
  EXPECT_TRUE(shows("投票尚未开启"));
  EXPECT_EQ(net().count("1818"), 0);
}

TEST_F(AllWayAlong, EachPhaseShowsItsTextAndExplainsWhyVotingIsClosed) {
  const struct {
    int stage;
    const char *line, *tip;
  } cases[] = {
      {-2, "正在统计结果", "投票已经结束"}, {3661, "领奖剩余 0天01:01:0", "投票已经结束"}, {0, "", "投票已经结束"}};
  // The requests add up over the three arrivals, so one more is expected each time; a countdown of
  // 0 that ended at once would add another.
  int asked = 0;
  for (const auto& [stage, line, tip] : cases) {
    answerWith(1817, formatted(R"({"stage":%d,"openList":[{"id":1,"icon":1,"startStatus":1}]})", stage));
    arrive();
    EXPECT_TRUE(shows(line)) << stage;
    press("btn_seal");
    EXPECT_TRUE(shows(tip));
    step(3);
    EXPECT_EQ(net().count("1817"), ++asked) << "a countdown without time sends no request";
  }
}

TEST_F(AllWayAlong, TheContestsAreLoadedAgainWhenTheTimeForClaimsEnds) {
  answerWith(1817, R"({"stage":3,"openList":[{"id":1,"icon":1,"startStatus":1}]})");
  arrive();
  // Replaced after arrival, this answer can only be used by the reload. The three seconds end
  // within the five of the step, and the request then carries id 0 instead of a contest's own.
  answerWith(1817, R"({"stage":-1,"openList":[{"id":7,"icon":1,"startStatus":1}]})");
  step(5);
  EXPECT_EQ(net().count("1817"), 2);
  EXPECT_EQ(sent("1817", "id"), "0");
}

TEST_F(AllWayAlong, EachTabStartsAtTheTopOfItsList) {
  std::string awards, votes;
  for (int i = 0; i < 20; ++i) {
    const char* comma = i ? "," : "";
    // The types alternate and the letter changes with every second award, so both tabs get ten
    // rows named a to j, and "row a" exists in either of them.
    awards += formatted(R"(%s{"id":%d,"type":%d,"awardDesc":"row %c"})", comma, i + 1, i % 2 + 1, 'a' + i / 2);
    votes += formatted(R"(%s{"voteId":%d,"voteName":"row %c"})", comma, i + 1, 'a' + i);
  }
  answerWith(1823, formatted(R"({"awardList":[%s]})", awards));
  answerWith(1820, formatted(R"({"guessVoteList":[{"guessId":1,"userVoteList":[%s]},
                                                  {"guessId":3,"userVoteList":[%s]}]})",
                             votes, votes));
  arrive();
  for (const char* list : {"awards", "btn_my_vote"}) {
    press(list);
    // The drag moves the first row out of view. If the second tab took over this position, its own
    // row a would be hidden too.
    drag("row c", {0, 250});
    EXPECT_FALSE(shows("row a")) << list;
    press("btn2");
    EXPECT_TRUE(shows("row a")) << list;
    press("closeBtn");
  }
}

}  // namespace
