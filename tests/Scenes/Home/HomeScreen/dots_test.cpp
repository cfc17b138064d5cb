// The red dots that sum up what waits behind the home screen's buttons.
#include "Control/Doors.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Home/HomeScreen/ControlHexagon.h"
#include "Scenes/Home/HomeScreen/HomeTips.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/night.h"

namespace {

class Dots : public HomeTest {
 protected:
  static TipUtil& tips() { return *TipUtil::getInstance(); }
  // The tests compare this sum before and after a change, so its absolute value does not matter.
  static int allDots() { return homeTips::ofPage(0) + homeTips::ofMatches(); }
  // Looks for a visible TipItem whose direct parent is the control. A dot that hangs deeper in the
  // tree is not found.
  static bool hasDot(const Node& control) {
    for (const Node* shown : seen::all())
      if (const auto* mark = as<TipItem>(shown); mark && mark->getIsVisible() && mark->parent() == &control)
        return true;
    return false;
  }
  // Hides the press of GameTest: here a whole second passes after the tap, so that the page can
  // react before the test looks at it.
  void press(const std::string& what) {
    tap(what);
    step(1);
  }
};

// Each case lists the flags that are set together for one feature. The sum must change for every
// case on its own.
TEST_F(Dots, TheSumsOfTheRedDotsCountEachFeatureThatWaits) {
  const std::vector<int TipFlags::*> cases[] = {{&TipFlags::mTowerStatus},
                                                {&TipFlags::mRichStatus},
                                                {&TipFlags::mTeensStatus},
                                                {&TipFlags::mDailyTaskGiftCount},
                                                {&TipFlags::mCupStatus},
                                                {&TipFlags::mBusinessStatus},
                                                {&TipFlags::mTacticalMatchAwardStatus, &TipFlags::mFierceStatus},
                                                {&TipFlags::mChampionStatus, &TipFlags::mChampionAward},
                                                {&TipFlags::mBwcStatus, &TipFlags::mBwcAward},
                                                {&TipFlags::mNationOpenStatus},
                                                {&TipFlags::mAdvertiseAwardStatus},
                                                {&TipFlags::mPlayerAppoint},
                                                {&TipFlags::mFootBallClassAward},
                                                {&TipFlags::mGreenTrainOpen, &TipFlags::mGreenTrainStatus},
                                                {&TipFlags::mStartPackageStatus},
                                                {&TipFlags::mLevelPackage}};
  playAs(Account::Veteran);
  for (const auto& flags : cases) {
    // Assigns only the TipFlags part of TipUtil, so each case starts without the flags of the last
    // one, while state outside TipFlags is kept.
    static_cast<TipFlags&>(tips()) = {};
    const int before = allDots();
    for (const auto flag : flags) tips().*flag = 1;
    // The number may also drop, since an event that waits replaces the number of unseen ones.
    EXPECT_NE(allDots(), before) << &flags - cases;
  }
  const int unvisited = allDots();
  // The tip must be waiting at first, or clearing it could not lower the sum.
  ASSERT_EQ(tips().getCulturalTourismTip(), 1);
  tips().setCulturalTourismTip(0);
  EXPECT_LT(allDots(), unvisited);
}

TEST_F(Dots, AButtonOfTheRingCanShowTheRedDotOfAnotherFeature) {
  auto* ring = show(make<Layer>())->add(make<ControlHexagon>(), 320, 480);
  // Pairs the method that tells the ring which button stands for a feature with the flag of that
  // feature. All cases use button 0, whose icon is looked up once below.
  const struct {
    void (ControlHexagon::*tell)(int button);
    int TipFlags::*flag;
  } cases[] = {{&ControlHexagon::setMailTip, &TipFlags::mMailCount},
               {&ControlHexagon::setCrossServerBtTip, &TipFlags::mCrossServerStatus},
               {&ControlHexagon::setWorldCupTip, &TipFlags::mWorldHomeAwardStatus}};
  const Node& icon = *node("CardLayer")->children().back();
  tips().setWorldCupHomeCount(0);
  for (const auto& [tell, flag] : cases) {
    // 0 comes first, so the dot must be absent before it appears. The ring is told again after
    // each change of the flag.
    for (const int count : {0, 1}) {
      tips().*flag = count;
      (ring->*tell)(0);
      EXPECT_EQ(hasDot(icon), count == 1) << &flag;
    }
  }
  EXPECT_TRUE(seen::area(*node("ActivityLayer")).contains(ring->getSocietyPosition()));
}

TEST_F(Dots, RedDotsFollowTheirFlagsWithOneNotificationPerFrame) {
  openHome();
  step(1);
  // Drops the notifications recorded so far, so that posted() counts those of the next step alone.
  forget();
  step(1);
  EXPECT_EQ(posted("tips"), 0) << "nothing has changed";
  const Node& mail = *node("mail");
  // Three setters run within one frame and must lead to a single notification. The second round,
  // with 0, checks that the dot goes away again.
  for (const int waiting : {3, 0}) {
    forget();
    tips().setMailCount(waiting);
    tips().setRecruitCount(waiting);
    tips().setSaishiCount(waiting);
    step(1);
    EXPECT_EQ(posted("tips"), 1);
    EXPECT_EQ(hasDot(mail), waiting > 0);
  }
}

TEST_F(Dots, AnOpenEventHasItsEntryOnTheHomeScreen) {
  const struct {
    const char* entry;
    int type;
  } events[] = {{"day7", 3}, {"lottery", 201}, {"country", 213}, {"eleven", 87}};
  openHome();
  for (const auto& [entry, type] : events) {
    // Leaves one event open at a time, so an entry cannot be there because of an earlier case.
    ActivityUtil::getInstance()->activityDic.clear();
    ActivityUtil::getInstance()->activityDic.need(type);
    // Type 87 needs this status besides its entry in the dictionary; for the other types it is
    // switched off.
    tips().setDoubleElevenStatus(type == 87);
    // Posted by hand, because the entry is looked up at once, without a step in between.
    notifications::post("tips");
    EXPECT_TRUE(has(entry)) << entry;
  }
}

TEST_F(Dots, AtMidnightTheMatchesThatTheTeamCanPlayGetARedDot) {
  // The levels lie on both sides of each limit: 9 and 10 for matches, 19 and 20 for cups.
  const struct {
    int level;
    bool matches, cups;
  } cases[] = {{9, false, false}, {10, true, false}, {19, true, false}, {20, true, true}};
  SchedulerUtil& clock = *SchedulerUtil::getInstance();
  clock.start();
  // 1'772'640'000 is 16:00 UTC and thus midnight at UTC+8.
  long long night = 1'772'639'998;  // two seconds before midnight
  for (const auto& [level, matches, cups] : cases) {
    static_cast<TipFlags&>(tips()) = {};
    tips().setSaishiCount(0);
    user().teamInfo.setLevel(level);
    // Sets the clock to this case's night and moves the variable on by a day, so every case
    // crosses a midnight of its own. The four seconds that follow end about two seconds after it.
    // The flags were cleared before, so what is set then comes from the change of day.
    clock.serverTime = std::exchange(night, night + 86400);
    step(4);
    EXPECT_EQ(tips().getDazhuanpanNum(), 3) << "a new day";
    EXPECT_EQ(homeTips::ofMatches() > 0, matches) << level;
    EXPECT_EQ(tips().getSaishiCount() > 0, cups) << level;
  }
}

TEST_F(Dots, TheCheerleadersHaveNoRedDotBelowTheLevelOfTheirTab) {
  // Set for both levels, so that the level alone decides.
  user().setCheerleading(1);
  for (const int level : {119, 120}) {
    user().teamInfo.setLevel(level);
    EXPECT_EQ(tips().getCheerleadersTip(), level >= 120);
  }
}

TEST_F(Dots, AfterMidnightTheEventsOfTheNewDayHaveTheirEntries) {
  // Changes only what the server will answer. The page learns of the event with its next request,
  // which is why the entry shows that midnight caused one.
  const auto open = [this](int type) {
    answerWith(1131, formatted(R"({"activityList":[{"type":%d,"id":7,"status":1}]})", type));
  };
  openHome();
  open(201);
  passMidnight(*this);
  step(1);
  EXPECT_TRUE(has("lottery") && !has("day7")) << "after a night in the background";

  setTime("2026-03-05 23:59:50");
  SchedulerUtil::getInstance()->serverTime = wallClock::seconds();
  SchedulerUtil::getInstance()->start();
  open(3);
  // Midnight comes after 10 of the 32 seconds, which leaves 22 for the request and the new entry.
  step(32);
  EXPECT_TRUE(has("day7") && !has("lottery")) << "on the open page";
}

TEST_F(Dots, FinishedConstructionCountsBeforeThePlayerOpensTheGrounds) {
  // 600 and 1500 seconds are 10 and 25 minutes: at 10:12 only the coach hall is finished, at 10:26
  // the office is, too.
  playAs(Account::Manager, "club.grounds.ends = {coachHall = now() + 600, office = now() + 1500}");
  openHome();
  const int level = user().teamInfo.getCoachHallLevel();
  tips().createTimeEvent("filedtime", 600);
  leapTo(*this, "2026-03-04 10:12:00");
  // Looking twice must not send the request twice, so the count below stays at 1.
  for (int look = 0; look < 2; ++look) {
    dotsChanged();
    step(1);
  }
  EXPECT_EQ(user().teamInfo.getCoachHallLevel(), level + 1);
  EXPECT_EQ(net().count("1165"), 1);
  EXPECT_TRUE(tips().getStadiumStatus()) << "the dot stays until he looks";

  const int office = user().teamInfo.getManagerBuildingLevel();
  leapTo(*this, "2026-03-04 10:26:00");
  // Nothing calls dotsChanged() this time. The page has to notice the finished office by itself,
  // within little more than a minute.
  step(61);
  EXPECT_EQ(user().teamInfo.getManagerBuildingLevel(), office + 1) << "the next ones, too";
  EXPECT_EQ(net().count("1165"), 2);
}

TEST_F(Dots, TheGroundsShowRedDotsForWaitingTasksAndAwards) {
  playAs(Account::Veteran, "club.readyCards = 0 club.sponsors.deals[1].ends = now()");
  openHome();
  press("StadiumSceneModify");
  tips().setAdvertiseAwardStatus(1);
  tips().setFootBallClassAward(1);
  tips().setPlayerAppoint(1);
  openScreen("TrainMainLayer");
  step(1);
  // Collects the tags of the buttons with a dot. Further dots are allowed, since the test asks
  // only for the three below.
  std::set<int> dotted;
  for (const Node* button : tappable())
    if (hasDot(*button)) dotted.insert(button->tag());
  // No flag is set above for kTourism; its dot is expected without one.
  constexpr int kClass = 3, kAppointments = 4, kTourism = 7;
  for (int way : {kClass, kAppointments, kTourism}) EXPECT_TRUE(dotted.contains(way)) << way;
  // Leaves the award of the class as the reason for the training badge.
  tips().setPlayerAppoint(0);
  press("back");
  EXPECT_TRUE(has("advertising badge"));
  EXPECT_EQ(node<ImageView>("training badge")->pictureName(), "tasktip2.png") << "the class has an award";
}

}  // namespace
