/*
 * Tests the peak arena, where players join one of two sides, inspire it and challenge opponents. A
 * test either walks in from the home screen against the sample server, or shows the arena with a
 * canned 1354 response. The arena polls 1354 while it is open, so a new answer takes effect only
 * after some waiting. Many tests concern what happens when such a response comes late, fails, or
 * arrives while a confirmation is open.
 */
#include "Scenes/Common/Boards/RankBand.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Leagues/Peak/PeakAwardPop.h"
#include "Scenes/Leagues/Peak/PeakLayer.h"
#include "Scenes/Leagues/Peak/PeakRankLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class Peak : public ModeTest {
 protected:
  // The level is set twice because the home screen has already loaded the player's data: once on
  // the server and once in the client's own copy. The preparation must run before the arena is
  // opened, as that loads its state.
  void walkIn(const std::string& prepare = "") {
    openHome();
    SchedulerUtil::getInstance()->start();
    if (!prepare.empty()) onServer(prepare);
    onServer("club.level = 60");
    user().teamInfo.setLevel(60);
    press("match001");
    scrollTo("smack001", "modes");
    press("smack001");
  }
  void walkInRunning(const std::string& prepare = "") { walkIn("club.peak.phase = 2 club.peak.side = 1 " + prepare); }
  void answer(const char* command, const std::string& data) {
    // The data is the inside of an object, without its braces, which are added here.
    net().answer(command, R"({"code":200,"data":{)" + data + "}}");
  }
  void showWith(const std::string& info) {
    answer("1354", info);
    show(make<PeakLayer>());
    step(0.1f);
  }
  void wait(int seconds) {
    // Time passes in steps of a tenth of a second, so countdowns, polls and their responses come
    // in their natural order, which one long step would not ensure.
    for (int i = 0; i < seconds * 10; ++i) step(0.1f);
  }
};

TEST_F(Peak, ThePlayerJoinsASideInspiresItAndChallengesAnOpponent) {
  walkIn();
  // The flag is 1 for the first visit and 0 when the arena is loaded again after the match.
  EXPECT_EQ(net().last("1354")["firstEnter"].asString(), "1");
  EXPECT_FALSE(has("chosen side"));
  press("side 2");
  press("ok");
  EXPECT_EQ(net().last("1355")["peakId"].asString(), "2");
  EXPECT_TRUE(has("chosen side"));
  EXPECT_EQ(TipUtil::getInstance()->getPeakTeamId(), 2);
  ASSERT_TRUE(waitFor("inspire"));

  const int diamonds = user().teamInfo.getDiamond();
  press("inspire");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 10);
  EXPECT_EQ(text("bonus"), "实力加成 5%");
  EXPECT_EQ(text("inspires"), "剩余 4 次");

  // The side's score is kept before the match. Afterwards it must have grown by at least the 30
  // points won, and it may have grown by more.
  const int side = std::stoi(text("defendScore"));
  press("challenge");
  // Three changes are allowed, each giving another club, and then the button is disabled.
  for (int change = 0; change < 3; ++change) {
    const std::string opponent = text("club");
    press("change");
    EXPECT_NE(text("club"), opponent);
  }
  EXPECT_FALSE(node<Control>("change")->isEnabled());
  EXPECT_FALSE(node<LineupView>("pitch")->look().stamina) << "another club's stamina is not shown";
  // With the response held, the start button must be locked at once; otherwise a second tap could
  // start and report a second match.
  net().hold();
  tap("yingzhan");
  EXPECT_FALSE(canTap("yingzhan"));
  net().release();
  watchMatchAndLeave("challenge");
  wait(1);
  EXPECT_EQ(net().count("1359"), 1);
  EXPECT_EQ(net().last("1354")["firstEnter"].asString(), "0");
  EXPECT_EQ(text("free"), "免费挑战 4 次");
  EXPECT_EQ(text("scoreLabel"), "我的积分：30");
  EXPECT_GE(std::stoi(text("defendScore")), side + 30);
  EXPECT_NE(text("listView").find(user().teamInfo.getTeamName()), std::string::npos);
}

TEST_F(Peak, ThePhaseDecidesWhichPageIsShown) {
  const struct {
    // In the first row, 3725 seconds are 1 hour, 2 minutes and 5 seconds. A time of 0 during
    // registration shows 30 seconds instead.
    int status, side, defScore, left;
    const char *has, *countdown;
  } cases[] = {{1, 1, 0, 3725, "side 1", "报名剩余 01:02:05"}, {1, 0, 0, 0, "side 1", "报名剩余 00:00:30"},
               {2, 0, 0, 60, "side 1", "报名已结束"},          {2, 2, 0, 60, "challenge", "比赛剩余 00:01:00"},
               {3, 0, 8, 60, "winIcon", "下场报名 00:01:00"},  {3, 0, 7, 60, "side 1", "报名已结束"},
               {3, 1, 7, 60, "challenge", "比赛剩余 00:00:05"}};
  for (const auto& one : cases) {
    SCOPED_TRACE(formatted("phase %d, side %d, 7:%d", one.status, one.side, one.defScore));
    showWith(formatted(R"("openStatus":%d,"peakId":%d,"atkScore":7,"defScore":%d,"remaingTime":%d)", one.status,
                       one.side, one.defScore, one.left));
    EXPECT_TRUE(has(one.has));
    EXPECT_EQ(text("countdown"), one.countdown);
  }
}

TEST_F(Peak, ASideThatCannotBeJoinedShowsTheReason) {
  // A field that is left out counts as its default, so each row gives just one reason against
  // joining, and no confirmation may open.
  const std::pair<const char*, const char*> cases[] = {{R"("openStatus":1,"coachSweepStatus":1)", "助理正在扫荡"},
                                                       {R"("openStatus":2)", "请等待下一场"},
                                                       {R"("openStatus":1,"peakId":1)", "已经加入"}};
  for (const auto& [info, why] : cases) {
    showWith(info);
    tap("side 1");
    EXPECT_TRUE(shows(why)) << info;
    EXPECT_FALSE(has("ok")) << info;
  }
}

TEST_F(Peak, ATransparentCornerIsNoPartOfAnEmblemAndNewsClosesTheConfirmation) {
  SchedulerUtil::getInstance()->start();
  showWith(R"("openStatus":1,"remaingTime":3)");
  // The point is given in the emblem's own coordinates and lies in its corner, inside the
  // rectangle but outside the picture's visible part.
  tapAt(node("side 2")->toWorld(Vec{8, 8}));
  EXPECT_FALSE(has("ok"));
  tap("side 2");
  EXPECT_TRUE(has("ok"));
  // This waits beyond the 3 seconds that registration has left. The open confirmation must close
  // by itself without having joined a side.
  wait(5);
  EXPECT_FALSE(has("ok"));
  EXPECT_EQ(net().count("1355"), 0);
}

TEST_F(Peak, TheFeedShowsTheLastFourMatchesFromTheirChallengersView) {
  // Five matches arrive and the oldest is dropped. The extreme values are limited for display: -1
  // inspirations show as 0 and a bonus of 130 as 100%.
  showWith(R"("openStatus":2,"peakId":1,"remaingTime":99,"inspire":-1,"inspireAdd":130,"teamMatchList":[
      {"peakId":1,"atkTeamName":"oldest"}, {"peakId":1,"atkScore":2,"win":3}, {"peakId":2,"atkScore":2,"win":2},
      {"peakId":2,"defScore":1}, {"peakId":1}])");
  wait(2);
  EXPECT_FALSE(shows("oldest"));
  // atkScore belongs to side 1 and defScore to side 2, whichever side challenged. Feed 2 is a 2:0
  // challenged by side 2, so it shows a defeat, while the 0:1 of feed 3 is a victory. The x of 52
  // or 554 tells the challenger's side.
  const std::pair<const char*, float> outcomes[] = {
      {"ec_icon1.png", 52}, {"ec_icon3.png", 554}, {"ec_icon1.png", 554}, {"ec_icon2.png", 52}};
  for (int i = 0; i < 4; ++i) {
    auto* outcome = node<Widget>(formatted("feed %d", i + 1))->get<ImageView>("outcome");
    EXPECT_EQ(outcome->pictureName(), outcomes[i].first) << i;
    EXPECT_EQ(outcome->position().x, outcomes[i].second) << i;
  }
  EXPECT_TRUE(shows("3连胜"));
  EXPECT_FALSE(shows("2连胜"));
  EXPECT_EQ(text("bonus"), "实力加成 100%");
  EXPECT_EQ(text("inspires"), "剩余 0 次");
  EXPECT_FALSE(node<Widget>("inspire")->isTouchable());

  net().trouble("1354", TestNet::Trouble::Refused);
  wait(10);
  // These are the first request and two refused polls, so the timer must go on after a failure.
  EXPECT_EQ(net().count("1354"), 3) << "a failed poll is not the last";
}

TEST_F(Peak, ABoughtChallengeNeedsAConfirmationThatCanBeTurnedOffForADay) {
  walkInRunning("club.peak.used = 5");
  const int diamonds = user().teamInfo.getDiamond();
  EXPECT_EQ(text("price"), "20");
  // One diamond less than the price leads to another dialog, without the choice to stop the
  // reminders.
  user().teamInfo.setDiamond(19);
  press("challenge");
  EXPECT_FALSE(shows("今日不再提醒"));
  press("cancel");

  user().teamInfo.setDiamond(diamonds);
  // A refused purchase must neither take diamonds nor open the opponent's page.
  net().trouble("1360", TestNet::Trouble::Refused);
  press("challenge");
  EXPECT_TRUE(shows("今日不再提醒"));
  press("ok");
  EXPECT_EQ(net().count("1360"), 1);
  EXPECT_FALSE(has("yingzhan"));
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);

  net().trouble("1360", TestNet::Trouble::None);
  // The confirmation has been accepted once, so this press buys at once and leads straight to the
  // opponent.
  press("challenge");
  EXPECT_TRUE(has("yingzhan"));
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);

  // Ten bought challenges are the limit. The state is changed on the server, so the arena has to
  // be left and loaded again before it is known.
  onServer("club.peak.used = 5 club.peak.bought = 10");
  back();
  step(0.5f);
  press("challenge");
  EXPECT_TRUE(shows("挑战次数已用完"));
  EXPECT_EQ(net().count("1360"), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(Peak, ABoughtChallengeIsPaidForOnceEvenIfTheArenaCannotBeReloaded) {
  walkInRunning("club.peak.used = 5");
  press("challenge");
  press("ok");
  // The purchase is done, but the reload that would report it fails. The client must remember the
  // paid challenge itself, or the next press would buy another one.
  net().trouble("1354", TestNet::Trouble::Refused);
  back();
  step(0.5f);
  press("challenge");
  EXPECT_TRUE(has("yingzhan"));
  EXPECT_EQ(net().count("1360"), 1);
}

TEST_F(Peak, AConfirmationBuysNothingOnceTheMatchesAreOver) {
  SchedulerUtil::getInstance()->start();
  user().teamInfo.setLevel(60);
  const std::string runs = R"("openStatus":2,"peakId":1,"remaingTime":20,"inspire":3,"maxDiamondCount":3)";
  for (const auto& [button, command] : {std::pair("inspire", "1356"), {"challenge", "1360"}}) {
    showWith(runs);
    press(button);
    // The confirmation is already open when the next poll says that the matches are over, so the
    // check must be made again when it is accepted.
    answer("1354", R"("openStatus":3,"atkScore":1,"defScore":2,"remaingTime":60)");
    wait(6);
    press("ok");
    EXPECT_EQ(net().count(command), 0);
  }
  showWith(runs);
  press("inspire");
  // The clock moves on by the full 20 seconds that were left, with no poll between, so the time
  // alone must be enough to stop the purchase.
  SchedulerUtil::getInstance()->serverTime += 20;
  press("ok");
  EXPECT_EQ(net().count("1356"), 0);
  press("inspire");
  // Polls during this wait bring the 20 seconds anew, so a confirmation opened after the time had
  // run out becomes valid again and pays once.
  wait(30);  // the matches have been prolonged
  press("ok");
  EXPECT_EQ(net().count("1356"), 1);
}

TEST_F(Peak, AnOutdatedPollDoesNotBringBackTheOldPriceOfAnInspiration) {
  walkInRunning();
  // The slow poll leaves before the inspiration and returns after it, still carrying the old
  // state. The first inspiration costs 10, so the next must offer 20 even then.
  net().setSlow("1354", 240);
  wait(5);
  press("inspire");
  press("ok");
  wait(4);
  press("inspire");
  EXPECT_TRUE(shows(texts::match("peakstr15", 20)));
}

TEST_F(Peak, TheInspireButtonWorksAgainWhenInspirationsAreRenewed) {
  // Without the inspire field no inspirations are left and the button is off; the poll that brings
  // 3 must turn it on again in the open arena.
  showWith(R"("openStatus":2,"peakId":1,"remaingTime":99)");
  EXPECT_FALSE(canTap("inspire"));
  answer("1354", R"("openStatus":2,"peakId":1,"remaingTime":99,"inspire":3)");
  wait(6);
  EXPECT_TRUE(canTap("inspire"));
}

TEST_F(Peak, TheResultShowsVacantPlacesOnThePodium) {
  showWith(R"("openStatus":3,"atkScore":1,"defScore":2,"rankList":[{"rank":1,"icon":20101,"teamName":"best"}])");
  EXPECT_EQ(node<ImageView>("resultImg")->pictureName(), "df_win2.png");
  EXPECT_TRUE(shows("best"));
  // The list names only rank 1, so places 2 and 3 are marked as vacant.
  EXPECT_EQ(find("vacant").size(), 2u);
}

TEST_F(Peak, TheRankingShowsOneSideAtATime) {
  show(make<Layer>());
  // A rank of up to 50 is shown as a number; 51 and 0 both read as not ranked.
  for (const auto& [rank, shown] : {std::pair(50, "50"), {51, "未上榜"}, {0, "未上榜"}}) {
    answer("1353",
           formatted(R"("myRank":%d,"rankList":[{"rank":1,"teamName":"legend"},{"rank":3,"teamName":"lost"}])", rank));
    PeakRankLayer::show(PeakArenaVo::NoSide);
    step(0.1f);
    EXPECT_EQ(text("num"), shown);
    tap("img_cq");
    EXPECT_TRUE(shows("legend"));
    // The entry with rank 3 follows a gap, as rank 2 is missing, and it must not appear on this
    // side.
    EXPECT_FALSE(shows("lost") || has("img_wu"));
    tap("btn_right");
    EXPECT_TRUE(has("img_wu"));
    tap("img_cq");
    EXPECT_TRUE(shows("legend"));
    tap("closeBtn");
  }
}

TEST_F(Peak, TheAwardsOpenOnlyIfBothListsAreLoaded) {
  walkInRunning();
  // A missing list is an error that keeps the window closed, while the empty list in the next
  // answer is valid and shows a note instead of rows.
  answer("1352", R"("succList":[])");
  press("awards");
  EXPECT_TRUE(shows("data error"));
  EXPECT_FALSE(has("winners"));

  answer("1352", R"("succList":[],"failList":[{"topRank":4,"lastRank":10,"propList":[{"id":717,"type":3,"num":5}]}])");
  press("awards");
  EXPECT_TRUE(has("empty"));
  press("losers");
  EXPECT_TRUE(shows("4/10"));
  EXPECT_EQ(node<ImageView>("after")->pictureName(), "rank_min02.png");
  notifications::post("HidePeakAwardPop");
  EXPECT_FALSE(has("winners"));
}

TEST(PeakBand, AnAwardIsTitledWithItsRangeOfRanks) {
  const struct {
    int top, last;
    // The caption holds a text, a number that is set for single ranks up to 3, and a flag for
    // ranks beyond a limit. A top of 0 leaves only the last rank, so {0, 3} reads as 3. Band {101,
    // 20000} is titled with the rank before its start, 100, and sets the flag, as does an open end
    // of -1.
    RankBandCaption caption;
  } cases[] = {{2, 2, {"2", 2}},
               {0, 3, {"3", 3}},
               {4, 4, {"4"}},
               {4, 10, {"4/10"}},
               {1, 100, {"1/100"}},
               {101, 20000, {"100", 0, true}},
               {501, -1, {"500", 0, true}},
               {30000000, 30000001, {"30000000/30000001"}}};
  for (const auto& one : cases) EXPECT_EQ(RankBandCaption::of(one.top, one.last), one.caption) << one.top;
}

}  // namespace
