// The football quiz, as a player answers it.
#include "Base/Texts.h"
#include "Scenes/Games/Trivia/TriviaTiers.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

struct Trivia : GamePanelTest {
  void enter() { enterPanel("EveryDayLayer", 1010); }
  void answer(bool rightly) {
    for (int i = 1; i <= 4; ++i) {
      const std::string option = formatted("answer %d", i);
      if ((node(option)->tag() == 1) != rightly) continue;
      pressAndWait(option, 0.3f);
      const auto* mark = as<ImageView>(node("question")->parent()->children().back().get());
      EXPECT_EQ(mark->pictureName(), rightly ? "ft_ok.png" : "ft_err.png");
      return step(0.5f);
    }
  }
};

TEST_F(Trivia, ThePlayerAnswersAllQuestionsClaimsAndLooksAtTheRankings) {
  enter();
  startClock();
  EXPECT_EQ(TipUtil::getInstance()->getFootballTriviaStatus(), 2);
  press("start");
  EXPECT_FALSE(canTap("start"));
  answer(false);
  EXPECT_EQ(text("score"), "0");
  for (int i = 0; i < 8; ++i) answer(true);
  EXPECT_EQ(text("score"), "80");
  const std::string seconds = text("seconds");
  EXPECT_LT(std::stoi(seconds), 115) << "the time runs on from question to question";
  answer(true);
  EXPECT_FALSE(has("question"));
  EXPECT_EQ(text("score"), "90");
  EXPECT_EQ(net().count("1786"), 10);

  press("award 4");
  press("take");
  EXPECT_EQ(sent("1787", "id"), "4");
  EXPECT_TRUE(shows(texts::activity("lingqu")));
  EXPECT_EQ(TipUtil::getInstance()->getFootballTriviaStatus(), 3);
  press("award 4");
  EXPECT_FALSE(has("take"));
  press("ok");

  pressAndWait("ranks", 1);
  EXPECT_EQ(text("own score"), texts::activity("flip_myscore", 90));
  press("mzph");
  EXPECT_EQ(text("own score"), texts::activity("flip_myscore", 210));
  net().trouble("1788", TestNet::Trouble::Refused);
  press("mrph");
  EXPECT_FALSE(canTap("mzph")) << "its rows are still shown";
  press("back");
  expectSameAfterNewLogin(*this);
}

TEST_F(Trivia, TheEndOfTheTimeSendsOneRequest) {
  enter();
  startClock();
  press("start");
  step(125);
  EXPECT_EQ(net().count("1784"), 2);
  EXPECT_FALSE(has("question"));
}

TEST_F(Trivia, TheQuizContinuesAfterResponsesWereLost) {
  enter();
  press("start");
  const std::string first = text("question");
  net().troubleOnce("1786", TestNet::Trouble::NoConnection);
  answer(true);
  EXPECT_EQ(text("question"), first);
  answer(true);
  EXPECT_EQ(text("score"), "10");
  net().troubleOnce("1786", TestNet::Trouble::Lost);
  answer(true);
  EXPECT_EQ(text("score"), "20") << "the right choice has counted";
  const std::string third = text("question");
  net().trouble("", TestNet::Trouble::NoConnection);
  answer(true);
  net().trouble("", TestNet::Trouble::None);
  touch("answer 1");
  EXPECT_EQ(text("question"), third) << "the current question was loaded from the server";
  answer(true);
  EXPECT_EQ(text("score"), "30");
}

TEST_F(Trivia, AnExpiredQuizIsNotRequestedAgainAndAgain) {
  answerWith("1784", R"({"answerStatus":2,"countDown":0,"title":"?","list":[{"id":1,"answer":"a"}]})");
  enter();
  step(10);
  EXPECT_EQ(net().count("1784"), 1);
  answerWith("1786", R"({"answerStatus":2,"title":"!","list":[{"id":1,"answer":"b"}]})");
  pressAndWait("answer 1", 5);
  EXPECT_EQ(net().count("1784"), 2);
  net().answer("1786", R"({"code":9201,"msg":"结束了","data":{}})");
  pressAndWait("answer 1", 1);
  EXPECT_EQ(net().count("1784"), 3);
}

TEST(TriviaBar, TheAwardBarIsEmptyUpToTheFirstAward) {
  const struct {
    std::vector<int> needs;
    int score;
    float percent;
  } cases[] = {{{}, 10, 0},           {{10}, 10, 0},          {{10}, 11, 100},        {{10, 20, 30}, 5, 0},
               {{10, 20, 30}, 10, 0}, {{10, 20, 30}, 15, 25}, {{10, 20, 30}, 20, 50}, {{10, 20, 30}, 30, 100}};
  for (const auto& [needs, score, percent] : cases) {
    Dictionary<TriviaAwardVo> awards;
    for (const int need : needs) awards.need(awards.count()).setScore2(need);
    EXPECT_FLOAT_EQ(TriviaTiers::percent(awards, score), percent) << needs.size() << " " << score;
  }
}

}  // namespace
