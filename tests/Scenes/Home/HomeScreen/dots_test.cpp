// A red dot promises something to do: none leads to a place that does not open.
#include "Control/Doors.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "Scenes/Home/HomeScreen/HomeTips.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class Dots : public HomeTest {
 protected:
  static TipUtil& tips() { return *TipUtil::getInstance(); }
  static int allDots() { return homeTips::ofPage(0) + homeTips::ofMatches(); }
  static bool hasDot(const Node& control) {
    for (const Node* shown : seen::all())
      if (const auto* mark = as<TipItem>(shown); mark && mark->getIsVisible() && mark->parent() == &control)
        return true;
    return false;
  }
  void press(const std::string& what) {
    tap(what);
    step(1);
  }
};

TEST_F(Dots, TheSumsCountOnlyWhatLiesBehindAnOpenDoor) {
  const struct {
    const char* door;
    std::vector<int TipFlags::*> flags;
  } cases[] = {{"MatchesLegendLayer", {&TipFlags::mTowerStatus}},
               {"NewMatchesHaomenLayer", {&TipFlags::mRichStatus}},
               {"TeensLayer", {&TipFlags::mTeensStatus}},
               {"DailyTaskLayer", {&TipFlags::mDailyTaskGiftCount}},
               {"EuroCupLayer", {&TipFlags::mCupStatus}},
               {"BusinessLayer", {&TipFlags::mBusinessStatus}},
               {"TacticalMatchLayer", {&TipFlags::mTacticalMatchAwardStatus, &TipFlags::mFierceStatus}},
               {"ChampionComeLayer", {&TipFlags::mChampionStatus, &TipFlags::mChampionAward}},
               {"BestWorldCupLayer", {&TipFlags::mBwcStatus, &TipFlags::mBwcAward}},
               {"NationMainLayer", {&TipFlags::mNationOpenStatus}},
               {"AdvertiseCenterLayer", {&TipFlags::mAdvertiseAwardStatus}},
               {"ActivityRedPackage", {&TipFlags::mRedPackageStatus}},
               {"ActivityOpeningGiftLayer", {&TipFlags::mStartPackageStatus}},
               {"ActivityLevelLayer", {&TipFlags::mLevelPackage}}};
  playAs(Account::Veteran);
  for (const auto& [door, flags] : cases) {
    static_cast<TipFlags&>(tips()) = {};
    const int before = allDots();
    for (const auto flag : flags) tips().*flag = 1;
    EXPECT_EQ(allDots() != before, hasScreen(door)) << door;  // a waiting event hides how many are unseen
  }
  const int unvisited = allDots();
  ASSERT_EQ(tips().getCulturalTourismTip(), 1);
  tips().setCulturalTourismTip(0);
  EXPECT_EQ(allDots() < unvisited, hasScreen("CulturalTourismLayer"));
}

TEST_F(Dots, AnEventHasItsEntryOnlyWithItsPanel) {
  const struct {
    const char* entry;
    int type;
  } events[] = {{"day7", 3}, {"lottery", 201}, {"country", 213}, {"eleven", 87}};
  openHome();
  for (const auto& [entry, type] : events) {
    ActivityUtil::getInstance()->activityDic.clear();
    ActivityUtil::getInstance()->activityDic.need(type);
    tips().setDoubleElevenStatus(type == 87);
    notifications::post("tips");
    EXPECT_EQ(has(entry), ActivityLayer::hasPanel(type) || EveryDayLayer::hasPanel(type)) << entry;
  }
}

TEST_F(Dots, TheGroundsMarkOnlyWhatOpens) {
  playAs(Account::Veteran, "club.readyCards = 0 club.sponsors.deals[1].ends = now()");
  openHome();
  press("StadiumSceneModify");
  tips().setAdvertiseAwardStatus(1);
  tips().setFootBallClassAward(1);
  tips().setPlayerAppoint(1);
  openScreen("TrainMainLayer");
  step(1);
  std::set<int> dotted;
  for (const Node* button : tappable())
    if (hasDot(*button)) dotted.insert(button->tag());
  constexpr int kClass = 3, kAppointments = 4, kTourism = 7;
  EXPECT_TRUE(dotted.contains(kAppointments));
  EXPECT_EQ(dotted.contains(kClass), hasScreen("FootballClassLayer"));
  EXPECT_EQ(dotted.contains(kTourism), hasScreen("CulturalTourismLayer"));
  press("back");
  EXPECT_EQ(has("advertising badge"), hasScreen("AdvertiseCenterLayer"));
}

}  // namespace
