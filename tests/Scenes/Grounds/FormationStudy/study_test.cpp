/*
 * Leads through the study books: a section plays a plot line by line, asks a question and is
 * completed by the right answer, which opens the next section. The tests step with the speaker,
 * answer, and read the state of a section from the tagged widgets in its cell. They also cover a
 * plot that is resumed, a refused and a wrong answer, the reward after the last section, and a
 * list whose data arrives later.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/FormationStudy/FormationSectionLayer.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class FormationStudyTest : public TrainingRoomTest {
 protected:
  void enterBook(const std::string& book, const std::string& prepare = "") {
    enterHub(prepare);
    press("football_class");
    press("btn_zqzs");
    press(book);
  }
  // Taps twice: the first tap completes the line, the second one shows the next.
  void nextStep() {
    press("speaker");
    press("speaker");
  }
  bool seesWidget(const std::string& section, int tag) { return node<Widget>(section)->get(tag)->isVisible(); }
  static constexpr int kLocked = 4, kChosen = 5, kCompleted = 6;  // tags in a section's cell
};

TEST_F(FormationStudyTest, ARightAnswerCompletesTheSectionAndPaysABadge) {
  enterBook("formation");
  EXPECT_TRUE(seesWidget("section 3", kChosen));
  EXPECT_TRUE(seesWidget("section 4", kLocked));
  press("jinru");
  press("speaker");
  EXPECT_TRUE(shows("今天我们来研究"));
  press("speaker");
  nextStep();
  // The steps run past the end of the plot on purpose: the speaker must not skip the question.
  nextStep();  // a question stays until it is answered
  const long long badges = onTheServer("find(club.hall.badges, {bageId = 2}).num");
  press("收紧阵型，控制节奏");
  EXPECT_EQ(sent("1589", "matchId") + "/" + sent("1589", "questionId"), "3/1");
  EXPECT_FALSE(canTap("全员压上"));
  press("speaker");
  EXPECT_FALSE(has("blank"));
  // As with other lines, one press completes the reply and the next moves on, so the badge pop
  // must not appear before this second press.
  press("speaker");
  ASSERT_TRUE(has("blank"));
  EXPECT_EQ(onTheServer("find(club.hall.badges, {bageId = 2}).num"), badges + 1);
  step(1);
  tapAt({320, 60});
  EXPECT_FALSE(has("blank"));
  press("speaker");
  nextStep();
  EXPECT_TRUE(seesWidget("section 3", kCompleted));
  EXPECT_TRUE(seesWidget("section 4", kChosen));
  expectSameAfterNewLogin(*this);
}

TEST_F(FormationStudyTest, APlotGoesOnWhereItWasLeftAndEndsAtItsListOfSections) {
  // The book was left in the middle of section 2, so it opens in the plot and not in the list of
  // sections.
  enterBook("football", "club.study.books[2].left = 2");
  EXPECT_FALSE(has("section 1"));
  for (int step = 0; step < 2; ++step) nextStep();
  press("speaker");
  // A refused answer must leave the question open. The second one gets through but is wrong, so
  // the section stays the chosen one and is not completed.
  net().trouble("1948", TestNet::Trouble::Refused);
  press("门将");
  net().trouble("1948", TestNet::Trouble::None);
  press("前锋");
  EXPECT_EQ(net().count("1948"), 2);
  press("speaker");
  press("speaker");
  EXPECT_TRUE(shows("不对"));
  press("speaker");
  EXPECT_TRUE(seesWidget("section 2", kChosen));
  EXPECT_FALSE(seesWidget("section 2", kCompleted));
}

TEST_F(FormationStudyTest, TheLastSectionOpensTheReward) {
  const int sections = 12;
  enterBook("formation", "club.study.books[1].done = 11");
  EXPECT_EQ(text("page"), "2/2");
  press("tasks");
  EXPECT_TRUE(shows(texts::stadium("task_tip1")));
  // The last section is completed on the server only. The list has to learn of it when the player
  // comes back from the plot, and then show the reward as ready.
  onServer("club.study.books[1].done = 12");
  press("jinru");
  back();
  step(0.5f);
  EXPECT_TRUE(seesWidget(formatted("section %d", sections), kCompleted));
  EXPECT_TRUE(shows(texts::stadium("task_tip2")));
  EXPECT_EQ(TipUtil::getInstance()->getFormationStatus(), 1);
  step(3);
  press("tasks");
  press("claim");
  EXPECT_EQ(TipUtil::getInstance()->getFormationStatus(), 0);
  EXPECT_EQ(net().count("1591"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(FormationStudyTest, SectionsOfALaterResponseAppearInTheList) {
  IntDictionary status;
  status.set(1, make<Box<int>>(1));
  const auto list = make<FormationSectionLayer>(StudyBook::Formation);
  // The list gets its status by hand and therefore sends no request when it is first shown. The
  // same list is then shown again and must add cells for sections, such as 9, that this status did
  // not contain.
  list->setConfigData(status);
  show(list);
  EXPECT_EQ(net().count("1587"), 0);
  close();
  show(list);
  step(0.5f);
  EXPECT_TRUE(has("section 9"));
  EXPECT_EQ(text("page"), "1/2");
}

}  // namespace
