// The lessons after the beginning, hint by hint, in a long and in a short window.
#include "Base/ClubSettingKey.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/settings.h"
#include "tests/Scenes/Common/Tutorial/hints.h"

namespace {

// The rows stand in the order of play, which is not that of the numbers. The stages are written as
// follow() returns them; club is a script for what a lesson needs beyond its level, and stays
// empty where a row leaves it out.
constexpr struct {
  int lesson;
  const char *stages, *club = "";
} kLessons[] = {{14, "0> 1> 2 3 4> 5 6>"},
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

// Each test brings the club to the level of a lesson with begin(), lets follow() obey the hints
// and then compares the saved step with next(). The fields at the end change how this is done and
// have to be set before.
class LaterLessons : public GameTest {
 protected:
  static NewbieHelper& guide() { return *NewbieHelper::getInstance(); }

  // Settings outlive a login, which the test of the finished lesson relies on, so the entry of
  // lesson 14 is removed before each start. The layout is set up after the window has its size.
  // Step 100 lies beyond the lessons of the table and keeps them quiet until begin() announces
  // one.
  void comeHome(const std::string& club) {
    settings::remove(clubSettingKey("lesson14"));
    playAs(Account::Manager, club);
    stage::open(640, windowHeight_);
    LayoutHelp::getInstance()->initLayout();
    user().setAffiche(true);
    user().setHelpStep(100);
    stage::run(GmHomeScene::scene());
    step(1);
  }
  void begin(int lesson, const std::string& club) {
    const int level = CommonOpenLevel::getInstance()->getOpenLevelByType(lesson);
    comeHome(formatted("club.level = %d club.experience = 0 %s", level, club));
    tap("career001");
    step(0.5f);
    // The level is announced as a rise from the one below it. This chooses the lesson, and "go"
    // starts it.
    NewbieHelperLevel::show(level - 1, level, true);
    step(1);
    tap("go");
  }
  static int next(int lesson) { return CommonOpenLevel::getInstance()->getNextHelpStep(lesson); }
  static bool isSpeaking() {
    return std::ranges::any_of(seen::all(), [](Node* shown) { return as<GuideSpeech>(shown); });
  }
  // Follows the hints of a lesson and returns its stages: "2" if the guide spoke, "3>" if the hand pointed.
  std::string follow(int lesson) {
    std::string stages;
    for (int silence = 0, hints = 0; silence < 8 && hints < 30; ++silence) {
      step(0.5f);
      if (canTap("tiaoguo000")) tap("tiaoguo000");  // a match
      if (!isSpeaking() && !has("here")) continue;
      silence = 0;
      ++hints;
      // A hint may vanish while it is still appearing, so it is looked for again after a second.
      // If words and a hand are there together, it counts as speech.
      step(1);
      const bool speaks = isSpeaking();
      if (!speaks && !has("here")) continue;
      // The stage is read before the tap, because the tap moves it on. Each entry begins with a
      // blank, and the first blank is cut off at the end: " 0> 1" becomes "0> 1".
      stages += formatted(speaks ? " %d" : " %d>", guide().getSubHelpStep());
      const Vec place = speaks ? Vec{320, 200} : hints::pointed(*this, formatted("lesson %d after%s", lesson, stages));
      tapAt(place);
      if (twice_) tapAt(place);
    }
    return stages.empty() ? stages : stages.substr(1);
  }

  // Follows a lesson while a request is refused or its response is lost, and returns home whenever no more hints come.
  // Expects that the lesson ends and costs no diamonds.
  void outlast(int lesson, const std::string& club, const char* refused = "") {
    SCOPED_TRACE(formatted("lesson %d, refused: %s", lesson, refused));
    // The server's club is reset so that nothing from the last run helps or hinders this one. The
    // trouble starts only after begin(), which keeps the login and the announcement out of it.
    net().answers().reset();
    begin(lesson, club);
    const int diamonds = onServer("club.diamond").asInt();
    if (loses_)
      net().troubleOnce(refused, TestNet::Trouble::Lost);
    else
      net().trouble(refused, *refused ? TestNet::Trouble::Refused : TestNet::Trouble::None);
    for (int visits = 0; visits < 4; ++visits) {
      follow(lesson);
      hints::goHome(*this);
    }
    net().trouble(refused, TestNet::Trouble::None);
    EXPECT_EQ(user().getHelpStep(), next(lesson));
    // Rewards may add diamonds, so only a loss is an error.
    EXPECT_GE(onServer("club.diamond").asInt(), diamonds) << "the lesson has spent diamonds without a question";
  }
  float windowHeight_ = 1386;
  bool twice_ = false;  // whether each tap is doubled
  bool loses_ = false;  // whether one response is lost, instead of all requests being refused
};

class Lessons : public LaterLessons, public testing::WithParamInterface<float> {
 protected:
  Lessons() { windowHeight_ = GetParam(); }
};

TEST_P(Lessons, EachLessonBeginsAtItsLevelAndLeadsToTheNext) {
  for (const auto& [lesson, stages, club] : kLessons) {
    begin(lesson, club);
    const int diamonds = onServer("club.diamond").asInt();
    EXPECT_EQ(follow(lesson), stages) << "lesson " << lesson;
    EXPECT_EQ(user().getHelpStep(), next(lesson)) << "lesson " << lesson;
    EXPECT_GE(onServer("club.diamond").asInt(), diamonds) << "lesson " << lesson;
  }
}

TEST_F(LaterLessons, EachLessonEndsWhateverTheServerRefuses) {
  for (const auto& [lesson, stages, club] : kLessons) {
    begin(lesson, club);
    // Forgetting what begin() has sent leaves the requests of the lesson itself. Their names are
    // copied into a set, which drops repeats and stays unchanged while outlast() sends more; the
    // lesson is then played once for each name.
    net().forget();
    follow(lesson);
    std::set<std::string> commands;
    for (const TestNet::Request& request : net().sent()) commands.insert(request.name);
    for (const std::string& command : commands) outlast(lesson, club, command.c_str());
  }
}

TEST_F(LaterLessons, EachLessonEndsWhicheverResponseIsLost) {
  // Here each command fails a single time, so that the lesson has to recover from one gap instead
  // of living with a constant refusal.
  loses_ = true;
  for (const auto& [lesson, stages, club] : kLessons) {
    begin(lesson, club);
    net().forget();
    follow(lesson);
    std::set<std::string> commands;
    for (const TestNet::Request& request : net().sent()) commands.insert(request.name);
    for (const std::string& command : commands) outlast(lesson, club, command.c_str());
  }
}

// While a lesson points at a page, the page cannot load its data again.
TEST_F(LaterLessons, EachLessonGoesOnAfterALostResponse) {
  for (const auto& [lesson, stages, club] : kLessons) {
    begin(lesson, club);
    step(0.5f);
    // Reports a lost response as the lesson starts. The stages must be the same as without it, and
    // no message may cover the hint.
    notifications::post("answerLost", 1);
    EXPECT_EQ(follow(lesson), stages) << "lesson " << lesson;
    EXPECT_FALSE(shows("网络连接失败")) << "lesson " << lesson;
  }
}

TEST_F(LaterLessons, EachLessonEndsForAClubWithoutMoneyAndItems) {
  // The script of the row comes first, so that the zeros win: the 99 pieces which lesson 23 gets
  // are taken away again.
  constexpr const char* kPoor =
      "%s club.coin, club.diamond, club.tili, club.jingli = 0, 10, 0, 0 "
      "for item in pairs(club.bag) do club.bag[item] = 0 end";
  for (const auto& [lesson, stages, club] : kLessons) outlast(lesson, formatted(kPoor, club));
}

TEST_F(LaterLessons, DoubledTapsPayForNothingInAnyLesson) {
  // The second tap falls on the same point at once, where it may hit whatever the first has
  // opened.
  twice_ = true;
  for (const auto& [lesson, stages, club] : kLessons) outlast(lesson, club);
}

TEST_F(LaterLessons, AFinishedLessonIsNotRepeatedAtTheNextLogin) {
  begin(14, "");
  follow(14);
  EXPECT_EQ(user().getHelpStep(), 15);
  playAs(Account::Manager);
  user().setHelpStep(14);  // as the server still has it
  stage::run(GmHomeScene::scene());
  step(1);
  EXPECT_FALSE(has("here"));
  EXPECT_EQ(user().getHelpStep(), 15);
}

TEST_F(LaterLessons, TheHandPointsAtTheClanWhenItOpens) {
  // The last case is the one with the hand, which is still there for the tap after the loop.
  for (const auto& [level, points] : {std::pair(46, false), {60, true}}) {
    comeHome(formatted("club.level = %d", level));
    TipUtil::getInstance()->setCorpsTwoOpen(0);
    notifications::post("HomeNotifyClanOpen");  // posted when the notices are closed
    step(0.5f);
    ASSERT_EQ(has("here"), points) << level;
  }
  tapAt(hints::pointed(*this, "the clan"));
  step(1);
  EXPECT_TRUE(has("back"));
}

// The following lessons do not begin automatically. The guide is set to them here.
TEST_P(Lessons, TheLessonOnEquipmentDressesTheKeyPlayer) {
  comeHome("for _, piece in pairs(club.equipment) do piece.playerId = 0 end");
  // The saved step and the guide's own step have to agree before a stage can be shown.
  user().setHelpStep(7);
  guide().setHelpStep(7);
  guide().checkSubHelpStep(7, 1, NewbieHelper::middleOf(*node("lineup001")));
  EXPECT_EQ(follow(7), "1> 2 3> 4> 5> 6> 7> 8>");
  EXPECT_EQ(user().getHelpStep(), 8);
  EXPECT_TRUE(canTap("career001"));
}

TEST_P(Lessons, TheLessonOnTacticsShowsTheirPageAndThenAMatch) {
  comeHome("");
  user().setHelpStep(11);
  guide().setHelpStep(11);
  guide().checkSubHelpStep(11, 1, NewbieHelper::middleOf(*node("lineup001")));
  EXPECT_EQ(follow(11), "1> 2>");
  EXPECT_EQ(net().count("1491"), 1);
  guide().setSubHelpStep(6);  // the tactics page reports no stage
  guide().checkSubHelpStep(11, 7, NewbieHelper::backButton());
  // The match between the two halves is longer than the silence follow() accepts, so the test
  // waits for the next hand and joins the stages of both.
  std::string stages = follow(11);
  ASSERT_TRUE(waitFor("here", 200));
  EXPECT_EQ(stages + " " + follow(11), "7> 8 9> 10> 11 12> 13> 14>");
  EXPECT_EQ(user().getHelpStep(), 12);
}

TEST_P(Lessons, TheLessonOnGiftBagsClaimsTheBagOfTheFifthLevel) {
  comeHome("club.levelBags.taken = {}");
  user().setHelpStep(12);
  guide().setHelpStep(12);
  guide().checkSubHelpStep(12, 1, NewbieHelper::middleOf(*node("ActivityLayer")));
  EXPECT_EQ(follow(12), "1> 2 3> 4> 0") << "the last is the next lesson";
  EXPECT_EQ(sent("1043", "levelId"), "1");
  EXPECT_EQ(user().getHelpStep(), 14);
}

// Test names may hold only letters, digits and underscores, so the height is cut to an integer:
// High1386 and High960.
INSTANTIATE_TEST_SUITE_P(Windows, Lessons, testing::Values(1386.0f, 960.0f),
                         [](const auto& window) { return "High" + std::to_string(static_cast<int>(window.param)); });

}  // namespace
