// The lessons after the beginning, hint by hint, in a long and in a short window.
#include "Data/Club/CommonOpenLevel.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

class Lessons : public GameTest, public testing::WithParamInterface<float> {
 protected:
  static NewbieHelper& guide() { return *NewbieHelper::getInstance(); }

  void comeHome(const std::string& club) {
    playAs(Account::Manager, club);
    stage::open(640, GetParam());
    LayoutHelp::getInstance()->initLayout();
    user().setAffiche(true);
    user().setHelpStep(100);
    stage::run(GmHomeScene::scene());
    step(1);
  }
  // Taps what is asked for. Gives the stages that came: "2" the guide spoke, "3>" it pointed.
  std::string follow(int lesson) {
    std::string stages;
    for (int silence = 0, hints = 0; silence < 8 && hints < 30; ++silence) {
      step(0.5f);
      if (canTap("tiaoguo000")) tap("tiaoguo000");  // a match
      const bool speaks = std::ranges::any_of(seen::all(), [](Node* shown) { return as<GuideSpeech>(shown); });
      if (!speaks && !has("here")) continue;
      silence = 0;
      ++hints;
      step(1);
      stages += format(speaks ? " %d" : " %d>", guide().getSubHelpStep());
      const Vec place = speaks ? Vec{320, 200} : NewbieHelper::middleOf(*node("here"));
      if (!speaks) EXPECT_TRUE(isOnControl(place)) << "the pointer of lesson " << lesson << " after" << stages;
      tapAt(place);
    }
    return stages.empty() ? stages : stages.substr(1);
  }

 private:
  bool isOnControl(Vec place) {
    return std::ranges::any_of(tappable(), [&](Node* control) {
      constexpr float kLargest = 500;  // above that it is a screen that swallows touches
      return control->height() < kLargest && seen::area(*control).contains(place);
    });
  }
};

TEST_P(Lessons, EachBeginsWithItsLevelAndLeadsToTheNext) {
  const struct {
    int lesson;
    const char *stages, *club = "";
  } lessons[] = {{14, "0> 1> 2 3 4> 5 6>"},
                 {15, "0> 1> 2 3"},
                 {16, "0> 1> 2 3> 4"},
                 {17, "0> 1> 2 3> 4 5>", "club.tower.best = 0"},
                 {18, "0> 1 2 3"},
                 {19, "0> 1 2> 3 4> 5 6> 7 8> 9"},
                 {20, "0> 1> 2 3> 4"},
                 {21, "0> 1 2 3> 4> 5> 6", "club.grounds.levels = {}"},
                 {23, "0> 1> 2 3> 4> 5> 6> 7", "club.bag[734] = 99"},
                 {24, "0> 1 2> 3 4 5> 6"},
                 {31, "0> 1 2"},
                 {25, "0 1> 2> 3"},
                 {29, "0> 1", "club.clan = {}"},
                 {26, "0> 1> 2>"},
                 {27, "0>"}};
  for (const auto& [lesson, stages, club] : lessons) {
    const int level = CommonOpenLevel::getInstance()->getOpenLevelByType(lesson);
    comeHome(format("club.level = %d %s", level, club));
    tap("career001");
    step(0.5f);
    NewbieHelperLevel::show(level, true);
    step(1);
    tap("go");
    EXPECT_EQ(follow(lesson), stages) << "lesson " << lesson;
    EXPECT_EQ(user().getHelpStep(), CommonOpenLevel::getInstance()->getNextHelpStep(lesson)) << "lesson " << lesson;
  }
}

// Nothing begins the next two by itself: they run where the guide has been set to them.
TEST_P(Lessons, TheOneOnEquipmentDressesTheKeyPlayer) {
  comeHome("for _, piece in pairs(club.equipment) do piece.playerId = 0 end");
  user().setHelpStep(7);
  guide().setHelpStep(7);
  guide().checkSubHelpStep(7, 1, NewbieHelper::middleOf(*node("lineup001")));
  EXPECT_EQ(follow(7), "1> 2 3> 4> 5> 6> 7> 8>");
  EXPECT_EQ(user().getHelpStep(), 8);
  EXPECT_TRUE(canTap("career001"));
}

TEST_P(Lessons, TheOneOnTacticsShowsTheirPageAndThenAMatch) {
  comeHome("");
  user().setHelpStep(11);
  guide().setHelpStep(11);
  guide().checkSubHelpStep(11, 1, NewbieHelper::middleOf(*node("lineup001")));
  EXPECT_EQ(follow(11), "1> 2>");
  EXPECT_EQ(net().count("1491"), 1);
  guide().setSubHelpStep(6);  // the tactics page reports no stage
  guide().checkSubHelpStep(11, 7, NewbieHelper::backButton());
  std::string stages = follow(11);
  ASSERT_TRUE(waitFor("here", 200));
  EXPECT_EQ(stages + " " + follow(11), "7> 8 9> 10> 11 12> 13> 14>");
  EXPECT_EQ(user().getHelpStep(), 12);
}

TEST_P(Lessons, TheOneOnGiftBagsTakesThatOfTheFifthLevel) {
  comeHome("club.levelBags.taken = {}");
  user().setHelpStep(12);
  guide().setHelpStep(12);
  guide().checkSubHelpStep(12, 1, NewbieHelper::middleOf(*node("ActivityLayer")));
  EXPECT_EQ(follow(12), "1> 2 3> 4> 0") << "the last is the next lesson";
  EXPECT_EQ(sent("1043", "levelId"), "1");
  EXPECT_EQ(user().getHelpStep(), 14);
}

INSTANTIATE_TEST_SUITE_P(Windows, Lessons, testing::Values(1386.0f, 960.0f),
                         [](const auto& window) { return "High" + std::to_string(static_cast<int>(window.param)); });

}  // namespace
