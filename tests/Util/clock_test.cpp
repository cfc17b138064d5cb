/*
 * Drives the game clock by hand and checks what it sets off: notifications, requests, countdowns
 * and red dots. Tests don't wait; they write serverTime, call updatePerSecond or updatePerMinute
 * themselves, and answer or fail the requests that FakeHttp has queued. The clock is moved by its
 * own ticks, by the server's responses and by the time between saveTime and loadTime, and many
 * tests check that a jump neither loses an event nor repeats it. State lives in singletons and in
 * the list of posted notifications, so the fixture resets the singletons around each test.
 */
#include <gtest/gtest.h>

#include <ctime>

#include "Base/ConfigInfo.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/mainthread.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "tests/support/fake_http.h"

namespace {

// Kept outside the fixture because the spy is a lambda without captures. SetUp doesn't empty it,
// so a test clears it before it counts or compares entries.
std::vector<std::string> posted;

// 2024-01-01 was a Monday.
long long moment(int day, int hour, int minute = 0, int second = 0, int month = 1) {
  // Gives seconds since 1970 for a time of day in UTC+8. The fields are read as UTC and 8 hours
  // are taken off: moment(1, 8) is midnight UTC on the first of January. The year 124 counts from
  // 1900.
  std::tm time{};
  time.tm_year = 124;
  time.tm_mon = month - 1;
  time.tm_mday = day;
  time.tm_hour = hour;
  time.tm_min = minute;
  time.tm_sec = second;
  return timegm(&time) - 8 * 3600;
}

// Starts each test logged in at 10:00 on Wednesday the 3rd, with fresh singletons and without a
// real network.
class GameClock : public testing::Test {
 protected:
  void SetUp() override {
    singles::drop();
    user().purgeSelf();
    user().teamInfo = TeamInfoVo();
    // Set before the login, so that its notifications are recorded too.
    notifications::setSpy([](std::string_view name, Object*) { posted.emplace_back(name); });
    login();
  }
  void TearDown() override {
    // The spy goes first, so that the resets below don't reach it.
    notifications::setSpy(nullptr);
    wallClock::set(-1);
    singles::drop();
    user().purgeSelf();
    settings::reload();
  }
  static SchedulerUtil& clock() { return *SchedulerUtil::getInstance(); }
  static TipUtil& tips() { return *TipUtil::getInstance(); }
  static void login() {
    // The three steps every test needs, callable again by a test that has logged out. The request
    // for the red dots is switched off, as it would otherwise mix with the requests that the tests
    // count.
    ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", "http://sample/game/");
    user().setServerTime(moment(3, 10));
    tips().setNeedRequestUserTip(0);
  }
  // Returns the server's response that sets the clock to this moment.
  static std::string serverTime(long long now) {
    // The server sends milliseconds as a string, and the game clock runs kBehind seconds behind
    // it. Adding kBehind here lets tests name the moment that the game clock shall show.
    return R"({"code":200,"data":{"serverTime":")" + std::to_string((now + SchedulerUtil::kBehind) * 1000) + R"("}})";
  }
  void answerAll(long long now) {
    // Runs until nothing waits, so requests sent in reply to an answer are answered as well.
    // Command 1132 asks for the time; the others get empty data.
    while (!http.waiting.empty()) {
      const bool asksTime = http.waiting.front().request.url.find("acid=1132") != std::string::npos;
      http.answer(asksTime ? serverTime(now) : R"({"code":200,"data":{}})");
    }
  }
  // Lets one second pass, which ends at this moment. Returns whether the notification was posted.
  static bool tells(const std::string& name, long long now) {
    // Delivers what is left over from earlier steps before the list is cleared, so that it isn't
    // taken for this second's.
    runWaitingOnMain();
    // The tick adds the last second, which makes the clock read exactly the given moment. The
    // clock may jump either way here. Tests that only want the second to pass give an empty name
    // and ignore the result.
    clock().serverTime = now - 1;
    posted.clear();
    clock().updatePerSecond();
    // Notifications can be queued for the main thread, so they are delivered before the search.
    runWaitingOnMain();
    return std::find(posted.begin(), posted.end(), name) != posted.end();
  }
  // Returns how often the players' condition was requested since the last call.
  int conditionsFetched() {
    // The list of sent requests keeps growing, so the earlier count is subtracted. A test that
    // clears http.sent can't use this method without resetting fetchedBefore.
    const auto count = std::count_if(http.sent.begin(), http.sent.end(), [](const HttpRequest& request) {
      return request.url.find("acid=1152") != std::string::npos;
    });
    const int now = static_cast<int>(count) - fetchedBefore;
    fetchedBefore = static_cast<int>(count);
    // Answers whatever still waits, until answer finds nothing more, so that no open request holds
    // back the next one.
    while (http.answer(R"({"code":200,"data":{}})")) {
    }
    return now;
  }
  int fetchedBefore = 0;
  FakeHttp http;
};

TEST_F(GameClock, TheGameClockStandsStillBeforeTheLogin) {
  // A server time of 0 means that nobody is logged in.
  user().setServerTime(0);
  posted.clear();
  clock().updatePerSecond();
  // The two countdowns are still posted each second, but the time stays at 0 and nothing is
  // requested.
  EXPECT_EQ(posted, (std::vector<std::string>{"recoverytilitimer", "recoveryjinglitimer"}));
  EXPECT_EQ(clock().serverTime, 0);
  clock().updatePerMinute();
  clock().loadTime();
  EXPECT_TRUE(http.sent.empty());
  login();
  clock().updatePerSecond();
  EXPECT_EQ(clock().serverTime, moment(3, 10, 0, 1));
}

TEST_F(GameClock, NotificationsArePostedAtTheSetTimesOfTheDay) {
  // These events belong to one exact second: 14:00 and 14:45 post, while a second past 14:15 and
  // the full hour of 15:00 don't.
  EXPECT_FALSE(tells("refreshScheduler", moment(3, 13, 45)));
  EXPECT_TRUE(tells("refreshScheduler", moment(3, 14)));
  EXPECT_FALSE(tells("refreshScheduler", moment(3, 14, 15, 1)));
  EXPECT_TRUE(tells("refreshScheduler", moment(3, 14, 45)));
  EXPECT_FALSE(tells("refreshScheduler", moment(3, 15)));
  EXPECT_TRUE(tells("ManagerRecruitLayerRefresh", moment(3, 20)));

  tips().setTopMatchStatus(0);
  EXPECT_FALSE(tells("topmatchstatus", moment(3, 11, 59, 59)));
  EXPECT_TRUE(tells("HomeNotifyMatchInfo", moment(3, 12)));
  tips().setPeakTeamId(5);
  EXPECT_FALSE(tells("topmatchstatus", moment(3, 20, 59, 59)));
  EXPECT_TRUE(tells("topmatchstatus", moment(3, 21)));
  // The team of the peak match is forgotten when 21:00 comes.
  EXPECT_EQ(tips().getPeakTeamId(), 0);

  tells("", moment(3, 5));
  // The players' condition is requested at 5:00.
  EXPECT_EQ(conditionsFetched(), 1);
  // The 2nd is a Tuesday and the 8th a Monday; at the same time of day only the Monday sends 1340.
  tells("", moment(2, 0, 31));
  EXPECT_EQ(http.sent.size(), 1u);
  tells("", moment(8, 0, 31));
  EXPECT_EQ(http.command(), 1340);
}

TEST_F(GameClock, MidnightStartsANewDay) {
  user().teamInfo.setLevel(45);
  tips().setSign(1);
  EXPECT_TRUE(tells("updateStorelayer", moment(4, 0)));
  EXPECT_EQ(tips().getSign(), 0);
  EXPECT_EQ(tips().getDazhuanpanNum(), 3);
  EXPECT_EQ(tips().getLegendPastStatus(), 1);
  EXPECT_EQ(ActivityUtil::getInstance()->needRefresh, 1);
  // The new day sends two requests. The answers below go to them in the order of sending.
  ASSERT_EQ(http.sent.size(), 2u);
  http.answer(R"({"code":200,"data":{"europeStatus":2}})");
  http.answer(R"({"code":200,"data":{"timeList":[{"startTime":"10:00:00","endTime":"11:00:00"},
                                                 {"startTime":"15:00:00","endTime":"16:00:00"}]}})");
  EXPECT_EQ(user().getEuropeStatus(), 2);
  // The first window opens at 10:00 and not a second earlier. Its end is noticed one second after
  // 11:00.
  EXPECT_FALSE(tells("topmatchstatus", moment(4, 9, 59, 59)));
  EXPECT_TRUE(tells("topmatchstatus", moment(4, 10)));
  EXPECT_TRUE(tells("topmatchstatus", moment(4, 11, 0, 1)));
  tells("", moment(4, 15));
  EXPECT_EQ(tips().getFuztionMatchStatus(), 1);
  EXPECT_FALSE(tells("topmatchstatus", moment(4, 15, 0, 1))) << "the second window stays open";
}

TEST_F(GameClock, TheStadiumContentionOpensForItsGuilds) {
  // The days are Monday to Friday, as the month began on a Monday. On Tuesday there is a pause
  // that ends at 16:29 and a close by 19:30; on Wednesday it stays shut. Level 54 is too low at
  // any rate.
  const struct {
    int level, day, hour, minute;
    bool open;
  } cases[] = {{55, 1, 5, 0, true},   {55, 1, 4, 59, false},  {55, 2, 13, 0, true},  {55, 2, 16, 28, false},
               {55, 2, 16, 29, true}, {55, 2, 19, 30, false}, {55, 3, 13, 0, false}, {54, 5, 12, 0, false}};
  user().setGuildTypeStatus(1);
  for (auto& c : cases) {
    user().teamInfo.setLevel(c.level);
    // Cleared for each case, or an open case would leave its status to the next.
    tips().setStadiumContentionStatus(0);
    tells("", moment(c.day, c.hour, c.minute));
    EXPECT_EQ(tips().getStadiumContentionStatus() > 0, c.open) << c.day << " " << c.hour << ":" << c.minute;
  }
}

TEST_F(GameClock, TheNextStadiumContentionShowsARedDotEvenIfTheLastOneEndedUnseen) {
  user().setGuildTypeStatus(1);
  user().teamInfo.setLevel(55);
  tells("", moment(1, 12));
  tips().setStadiumContentionCount(0);  // the player has seen it
  // Still the same contention, so the dot that the player has cleared must not return.
  tells("", moment(1, 12, 1));
  EXPECT_EQ(tips().getStadiumContentionCount(), 0);
  // No second between Monday and Friday was played, so the clock never saw the contention close.
  // It must still take this one for a new one.
  EXPECT_TRUE(tells("topmatchstatus", moment(5, 12)));
  EXPECT_EQ(tips().getStadiumContentionCount(), 1);
}

TEST_F(GameClock, TheGameClockIsSetByTheServerOnceAMinute) {
  tips().setLoginOk(1);
  clock().updatePerMinute();
  // The first request is still waiting, so the second call sends nothing.
  clock().updatePerMinute();
  ASSERT_EQ(http.sent.size(), 1u);
  http.answer(R"({"code":200,"data":{"serverTime":"1700000000999"}})");
  // The milliseconds are cut off and the clock is set a minute behind: 1700000000 - 60.
  EXPECT_EQ(clock().serverTime, 1699999940);
  EXPECT_EQ(posted.back(), "syncTime");
  clock().updatePerMinute();
  http.fail();
  // A failure leaves the clock as it was, and the next minute asks again.
  EXPECT_EQ(clock().serverTime, 1699999940);
  clock().updatePerMinute();
  EXPECT_EQ(http.sent.size(), 3u);
  clock().purgeSelf();
  http.answer(R"({"code":200,"data":{"serverTime":"1"}})");
  EXPECT_EQ(clock().serverTime, 1699999940) << "a response to a request from before the logout is ignored";
}

// The server sets the clock once a minute, and after the game was in the background.
TEST_F(GameClock, EventsThatTheGameClockSkipsStillHappen) {
  // Each case puts the clock at "before" and lets the server set it to "after". A jump past
  // midnight announces the day, a step back over it does not. Screens count as outdated from a
  // jump of 10 minutes on: 9:00 to 9:09:59 is short enough, 9:10 is not. Crossing 5:00 requests
  // the condition once, and the jump from 13:00 to 16:00 reloads the results once although it
  // passes several of their times.
  const struct {
    long long before, after;
    bool newDay, outdated;
    int conditions = 0;
    bool results = false;  // whether results of the league are loaded, between 14:00 and 14:45
  } cases[] = {{moment(3, 23, 59, 58), moment(4, 0), true, false},
               {moment(3, 23, 58, 58), moment(3, 23, 59, 1), false, false},
               {moment(3, 23, 59, 1), moment(3, 23, 59, 2), false, true},  // the server is a minute ahead
               {moment(3, 23, 59, 50), moment(3, 23, 59, 59), false, false},
               {moment(4, 0, 0, 1), moment(3, 23, 59, 59), false, false},
               {moment(3, 23), moment(4, 6), true, true, 1},  // the network came back later than the game
               {moment(3, 9), moment(3, 9, 9, 59), false, false},
               {moment(3, 9), moment(3, 9, 10), false, true},
               {moment(3, 4, 59, 59), moment(3, 5, 0, 1), false, false, 1},
               {moment(3, 14, 14, 59), moment(3, 14, 15, 1), false, false, 0, true},
               {moment(3, 13, 59, 59), moment(3, 13, 59, 59), false, false},
               {moment(3, 13), moment(3, 16), false, true, 0, true}};
  tips().setLoginOk(1);
  for (auto& c : cases) {
    // Names a failing case by the length of its jump in seconds.
    SCOPED_TRACE(c.after - c.before);
    // Forgets the case before, so that no case counts as a continuation of another.
    clock().purgeSelf();
    PlayerUtil::getInstance()->setSyncZhuangtaiFlag(0);
    clock().serverTime = c.before;
    posted.clear();
    clock().updatePerMinute();
    http.answer(serverTime(c.after));
    EXPECT_EQ(std::ranges::count(posted, "updateStorelayer"), c.newDay);
    EXPECT_EQ(std::ranges::count(posted, "screensOutdated"), c.outdated);
    EXPECT_EQ(std::ranges::count(posted, "refreshScheduler"), c.results);
    EXPECT_EQ(conditionsFetched(), c.conditions);
  }
}

TEST_F(GameClock, ANewDayIsAnnouncedOnce) {
  tips().setLoginOk(1);
  tells("", moment(3, 23, 59, 59));
  posted.clear();
  clock().updatePerSecond();
  clock().updatePerMinute();
  answerAll(moment(3, 23, 59, 58));  // the server sets the clock back
  // Passes midnight a second time, as the clock stood at 23:59:58 again. The day has been
  // announced already and must not be announced anew.
  for (int second = 0; second < 3; ++second) clock().updatePerSecond();
  answerAll(0);
  clock().saveTime();
  clock().loadTime();
  while (http.fail()) {
  }
  for (int second = 0; second < 10; ++second) clock().updatePerSecond();
  answerAll(moment(4, 0, 5));
  EXPECT_EQ(clock().serverTime, moment(4, 0, 5)) << "the time is requested again when the network is back";
  // Counts over the whole test: the first midnight, the repeated one, the return and the late
  // answer make one announcement.
  EXPECT_EQ(std::ranges::count(posted, "updateStorelayer"), 1);
}

TEST_F(GameClock, AReturnWithoutNetworkDoesNotReportAFailureEachSecond) {
  tips().setLoginOk(1);
  tells("", moment(3, 9));
  clock().saveTime();
  clock().loadTime();
  int failures = 0;
  for (int second = 0; second < 60; ++second) {
    while (http.fail()) ++failures;
    clock().updatePerSecond();
  }
  // More than one shows that it keeps trying, fewer than 10 in a minute that it waits in between.
  EXPECT_GT(failures, 1);
  EXPECT_LT(failures, 10);
}

TEST_F(GameClock, StaminaOfAnotherClubHasItsOwnCountdown) {
  int left = 0;
  // The spy can't capture a local variable, so it reaches this one through a static pointer.
  static int* secondsLeft = nullptr;
  secondsLeft = &left;
  notifications::setSpy([](std::string_view name, Object* seconds) {
    if (name == "recoverytilitimer") *secondsLeft = as<Box<int>>(seconds)->value;
  });
  for (const int full : {8996, 360}) {
    user().teamInfo.setTiliTime(full);
    clock().updatePerSecond();
    // The first second shows the full time and only later ones count down.
    EXPECT_EQ(left, full);
    // Stands for the change of club. Without it the second time of 360 could be taken as the rest
    // of the first.
    clock().purgeSelf();
  }
}

TEST_F(GameClock, EventsDuringTheTimeInTheBackgroundAreMadeUpFor) {
  // The condition depends on crossing 5:00, the new day on the date: 3:00 to 6:00 brings only the
  // condition, 23:00 to 2:00 only the day. The last case returns on a 3rd as well, so comparing
  // the day of the month would miss it.
  const struct {
    long long left, back;
    bool newDay;
    int conditions;
  } cases[] = {
      {moment(3, 3), moment(3, 4, 30), false, 0}, {moment(3, 3), moment(3, 6), false, 1},
      {moment(3, 6), moment(3, 9), false, 0},     {moment(3, 23), moment(4, 6), true, 1},
      {moment(3, 23), moment(4, 2), true, 0},     {moment(3, 6), moment(3, 7, 0, 0, 2), true, 1}};  // a month later
  tips().setLoginOk(1);
  for (auto& c : cases) {
    clock().purgeSelf();
    clock().serverTime = c.left;
    clock().saveTime();
    clock().loadTime();
    // Set before the response, as a new day shows itself by clearing it.
    tips().setSign(1);
    http.answer(serverTime(c.back));
    EXPECT_EQ(clock().serverTime, c.back);
    EXPECT_EQ(tips().getSign() == 0, c.newDay);
    EXPECT_EQ(conditionsFetched(), c.conditions);
  }
}

// The network wakes up later than the game, and the player has set the phone's clock.
TEST_F(GameClock, ThePhonesElapsedTimeMovesTheGameClockUntilTheServerResponds) {
  static int left;
  notifications::setSpy([](std::string_view name, Object* seconds) {
    posted.emplace_back(name);
    if (name == "recoverytilitimer") left = as<Box<int>>(seconds)->value;
  });
  wallClock::set(1000 * moment(3, 23));
  tips().setLoginOk(1);
  user().teamInfo.setTiliTime(8 * 3600);
  tells("", moment(3, 23));
  clock().updatePerMinute();  // its response arrives after the game's return
  clock().saveTime();
  wallClock::advance(2 * 3600);
  // The phone now claims to be on the 20th. Only the two hours that really went by may count,
  // which gives 1:00 on the 4th.
  wallClock::set(1000 * moment(20, 7));
  clock().loadTime();
  EXPECT_EQ(clock().serverTime, moment(4, 1));
  http.answer(serverTime(moment(3, 23)));
  EXPECT_EQ(clock().serverTime, moment(4, 1)) << "a response from before the absence is ignored";
  clock().updatePerSecond();
  // 8 hours less the 2 in the background and the second just passed.
  EXPECT_EQ(left, 6 * 3600 - 1);

  clock().saveTime();  // the player looks at another app
  wallClock::advance(5);
  clock().loadTime();
  // One tick since 1:00:00 and 5 seconds in the other app.
  EXPECT_EQ(clock().serverTime, moment(4, 1, 0, 6));
  while (http.fail()) {
  }
  EXPECT_EQ(std::ranges::count(posted, "updateStorelayer"), 0) << "the new day could not be requested yet";
  for (int second = 0; second < 10; ++second) clock().updatePerSecond();
  answerAll(moment(4, 1, 0, 20));
  EXPECT_EQ(clock().serverTime, moment(4, 1, 0, 20));
  // The day that began during the absence is announced now, and once.
  EXPECT_EQ(std::ranges::count(posted, "updateStorelayer"), 1);
  clock().updatePerSecond();
  // The seconds since the 6 hours: one tick, 5 in the other app, 10 ticks without network, 4 that
  // the server adds from 1:00:16 to 1:00:20, and the last tick.
  EXPECT_EQ(left, 6 * 3600 - 1 - 5 - 10 - 4 - 1);
}

TEST_F(GameClock, CountdownsContinueInTheBackground) {
  static int left;
  notifications::setSpy([](std::string_view name, Object* seconds) {
    if (name == "recoverytilitimer") left = as<Box<int>>(seconds)->value;
  });
  ActivityUtil::getInstance()->activityDic.set(87, make<ActivitySwitchVo>());
  // Start and end of the sale, in seconds from now: it opens in 2 hours and closes in 4.
  tips().doubleElevenStartDic.set(0, make<Box<int>>(2 * 3600));
  tips().doubleElevenEndDic.set(0, make<Box<int>>(4 * 3600));
  tips().setLoginOk(1);
  user().teamInfo.setTiliTime(8 * 3600);
  clock().serverTime = moment(3, 9);
  clock().updatePerSecond();
  EXPECT_EQ(left, 8 * 3600);
  clock().saveTime();
  clock().loadTime();
  answerAll(moment(3, 12));
  clock().updatePerSecond();
  // The server reports 3 hours more, so 5 of the 8 are left. The sale is open, as 3 lies between 2
  // and 4.
  EXPECT_EQ(left, 5 * 3600);
  EXPECT_EQ(tips().getDoubleElevenStatus(), 1);
}

TEST_F(GameClock, FreeStaminaIsRequestedDuringItsHours) {
  tips().setLoginOk(1);
  tells("", moment(3, 12));
  EXPECT_EQ(http.command(), 1135);
  tells("", moment(3, 12, 0, 1));
  // The request of 12:00 still waits, so no second one joins it.
  EXPECT_EQ(http.sent.size(), 1u);
  http.fail();
  tells("", moment(3, 12, 0, 2));
  EXPECT_EQ(http.sent.size(), 1u) << "a failed request is not repeated every second";
  // More than a minute after the failure the request is sent again, and this time it succeeds.
  tells("", moment(3, 12, 1, 5));
  http.answer(R"({"code":200,"data":{"addTiliStatus":4,"addTiliType":1}})");
  EXPECT_EQ(tips().getLingTiliCount(), 1);
  tells("", moment(3, 12, 2, 30));
  // Once answered, the noon hours are settled and nothing more is sent.
  EXPECT_EQ(http.sent.size(), 2u);
  // The evening has its own request, and the mark of noon is cleared.
  tells("", moment(3, 18));
  EXPECT_EQ(tips().getNoonLingTili(), 0);
  EXPECT_EQ(http.sent.size(), 3u);
}

TEST_F(GameClock, FreeStaminaIsRequestedAgainAfterAReturnADayLaterAtTheSameHour) {
  tips().setLoginOk(1);
  for (const int hour : {12, 18, 20}) {
    // Answers everything that waits, with the type that fits the hour, and returns how many
    // stamina requests were sent since the list was cleared.
    const auto staminaRequests = [&] {
      while (!http.waiting.empty())
        http.answer(formatted(R"({"code":200,"data":{"addTiliType":%d}})", hour == 12 ? 1 : hour == 18 ? 2 : 3));
      return std::ranges::count_if(
          http.sent, [](const HttpRequest& request) { return request.url.find("acid=1135") != std::string::npos; });
    };
    clock().purgeSelf();
    http.sent.clear();
    tells("", moment(3, hour, 30));
    staminaRequests();
    tells("", moment(3, hour, 31));
    EXPECT_EQ(staminaRequests(), 1);
    clock().saveTime();
    clock().loadTime();
    // The hour is the same as before the absence, so only the date tells that the stamina is to be
    // asked for again.
    http.answer(serverTime(moment(4, hour, 30)));
    clock().updatePerSecond();
    EXPECT_EQ(staminaRequests(), 2) << hour;
  }
}

TEST_F(GameClock, DataForTheRedDotsIsLoadedAfterTheLogin) {
  user().teamInfo.setLevel(20);
  user().teamInfo.setDiamond(100);
  tips().setNeedRequestUserTip(1);
  tips().setLoginOk(1);
  tells("", moment(3, 10));
  EXPECT_EQ(http.command(), 1520);
  // The coaches are ready in 5 and 900 seconds. A coinTime of 0 means that there is nothing left
  // to wait for.
  http.answer(R"({"code":200,"data":{"coachAwakenStatus":1,"coinTime":"0","coachList":[5,900]}})");
  EXPECT_EQ(tips().getCoachAwakeStatus(), 1);
  EXPECT_EQ(tips().getStadiumStatus(), 1) << "the coins are full";
  EXPECT_EQ(tips().getCoachStatus(), 0);
  // Two coaches make the keys up to 2, and no third.
  EXPECT_TRUE(tips().hasKey("coachtime2"));
  EXPECT_FALSE(tips().hasKey("coachtime3"));
  tells("", moment(3, 10, 0, 10));
  // The 5 seconds of the first coach are over, so the dot appears without a new request.
  EXPECT_EQ(tips().getCoachStatus(), 1);
  EXPECT_EQ(http.sent.size(), 1u) << "only the home screen sends more requests";
  user().teamInfo.setDiamond(40);
  tips().setNeedRequestCostTip(0);
  tips().setHomePage(true);
  tells("", moment(3, 10, 0, 11));
  EXPECT_EQ(http.command(), 1521);
  http.answer(R"({"code":200,"data":{}})");
  tells("", moment(3, 10, 0, 12));
  // The answered question is not asked again in the next second.
  EXPECT_EQ(http.sent.size(), 2u);
}

TEST_F(GameClock, FailedRequestsForRedDotsAreRepeatedAfterAMinute) {
  tips().setLoginOk(1);
  tips().setHomePage(true);
  tips().setNeedRequestCostTip(0);
  // Pairs a command with the setter that makes it due, so that both go through the same steps.
  const std::pair<int, void (TipFlags::*)(int)> questions[] = {{1520, &TipFlags::setNeedRequestUserTip},
                                                               {1522, &TipFlags::setNeedRequestDebrisTip}};
  for (const auto& [command, need] : questions) {
    (tips().*need)(1);
    http.sent.clear();
    tells("", moment(3, 10));
    EXPECT_EQ(http.command(), command);
    http.fail();
    // 30 seconds after the failure is too early, 65 seconds is enough.
    tells("", moment(3, 10, 0, 30));
    EXPECT_EQ(http.sent.size(), 1u);
    tells("", moment(3, 10, 1, 5));
    EXPECT_EQ(http.sent.size(), 2u);
    http.answer(R"({"code":200,"data":{"eqStatus":1}})");
    EXPECT_EQ(tips().getEqStatus(), 1);
    // Cleared so that a further answer would show; the success has ended the repeats.
    tips().setEqStatus(0);
    tells("", moment(3, 10, 5));
    EXPECT_EQ(http.sent.size(), 2u);
  }
}

TEST_F(GameClock, TheFlashSaleOpensAndClosesAtItsTimes) {
  auto activity = make<ActivitySwitchVo>();
  ActivityUtil::getInstance()->activityDic.set(87, activity);
  // Opens after one second and closes after three.
  tips().doubleElevenStartDic.set(0, make<Box<int>>(1));
  tips().doubleElevenEndDic.set(0, make<Box<int>>(3));
  EXPECT_TRUE(tells("tips", moment(3, 10)));
  EXPECT_EQ(tips().getDoubleElevenStatus(), 1);
  // The moment is the same each time, but every call lets a second pass for the countdowns. The
  // second one changes nothing, the third closes the sale.
  EXPECT_FALSE(tells("tips", moment(3, 10)));
  EXPECT_TRUE(tells("tips", moment(3, 10)));
  EXPECT_EQ(tips().getDoubleElevenStatus(), 0);
}

TEST_F(GameClock, MarksOfSeenPagesLastForTheDay) {
  clock().serverTime = moment(5, 10);
  EXPECT_TRUE(tips().getStatus("any"));
  tips().saveStatus("any", 1);
  EXPECT_FALSE(tips().getStatus("any"));
  for (int type : {4, 999}) {
    ActivityUtil::getInstance()->setSeen(type);
    EXPECT_EQ(ActivityUtil::getInstance()->getActivityStatus(type), 0) << type;
  }
  // A type that wasn't marked keeps its dot.
  EXPECT_EQ(ActivityUtil::getInstance()->getActivityStatus(2), 1);
  clock().serverTime = moment(6, 0);
  EXPECT_TRUE(tips().getStatus("any"));
  EXPECT_EQ(ActivityUtil::getInstance()->getActivityStatus(4), 1);
  // A mark that kept only the day of the month would still hold here.
  clock().serverTime = moment(5, 10, 0, 0, 2);
  EXPECT_TRUE(tips().getStatus("any")) << "the same day of the next month";
}

TEST_F(GameClock, MinorsAndGuestsAreStoppedAfterTheirTimeOfPlay) {
  const long long friday = moment(5, 20, 30), late = moment(5, 21), saturday = moment(6, 20, 30);
  // The totals and day times are tried just below and at each limit: 59.5 and 60 for a guest, 2879
  // and 2880 in total, 89 and 90 for a Saturday. The expected number tells which notice stops the
  // player. At 16 it is the hour that counts, 20:30 being allowed and 21:00 not, unless realName
  // is 1, which lifts the limits in the last case.
  const struct {
    int official, guest, realName, age;
    float total, day;
    long long now;
    int pop;  // 0: may play
  } cases[] = {{1, 1, 0, 18, 59.5f, 0, late, 0}, {1, 1, 0, 18, 60, 0, late, 1},      {1, 0, 2, 18, 0, 89, saturday, 0},
               {1, 0, 2, 18, 0, 89, late, 4},    {1, 0, 2, 18, 0, 90, saturday, 3},  {1, 0, 0, 18, 2880, 0, late, 2},
               {1, 0, 0, 18, 2879, 0, late, 0},  {0, 0, 0, 18, 9999, 9999, late, 0}, {0, 0, 0, 16, 0, 0, friday, 0},
               {0, 0, 0, 16, 0, 0, late, 4},     {1, 0, 1, 16, 9999, 9999, late, 0}};
  ConfigInfo& config = *ConfigInfo::getInstance();
  for (auto& c : cases) {
    config.setOfficialStatus(c.official);
    config.setTouristStatus(c.guest);
    config.setRealNameTotlteTime(c.total);
    config.setRealNameDayTime(c.day);
    // Cleared first, as the number read below must come from this case.
    config.setRealNameShowPop(0);
    user().setRealNameStatus(c.realName);
    // Despite the same name, this setter takes the age, while the one of the user takes the state
    // of the registration.
    FunctionUtil::getInstance()->setRealNameStatus(c.age);
    clock().serverTime = c.now;
    EXPECT_EQ(clock().checkRealNameStatus(), c.pop > 0);
    EXPECT_EQ(config.getRealNameShowPop(), c.pop);
  }
  user().setRealNameStatus(0);
}

}  // namespace
