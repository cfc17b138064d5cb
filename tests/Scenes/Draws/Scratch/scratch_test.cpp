/*
 * Rubs the cover off a scratch card with drags and checks when the card is sent, booked and
 * covered again. Request 1883 loads the state and 1884 sends a scratched card. Most tests put the
 * panel on a bare layer with open(); the one about tasks needs the real home screen, because a
 * task leads away to another screen.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Draws/Scratch/ActivityScratchArea.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

class ScratchCards : public GameTest {
 protected:
  void open() {
    panel_ = show(make<Layer>())->add(makeScreen("ActivityScratchLayer", 5282));
    step(0.5f);
  }
  // Rubs to and fro over the part of the card that hides the prize.
  void scratch() {
    const auto* card = node("card");
    // Twelve strokes, at heights 66, 62 and so on down to 22, each starting at x = 110 and running
    // 64 to the right.
    for (float y = 66; y > 18; y -= 4) dragAt(card->toWorld({110, y}), {64, 0}, 0.6f);
  }
  // Does not own the panel; its parent does.
  Node* panel_ = nullptr;
};

TEST_F(ScratchCards, AScratchedCardPutsItsPrizeIntoTheBag) {
  const long long before = user().teamInfo.getDiamond();
  open();
  scratch();
  ASSERT_TRUE(waitFor("ok"));
  // Strokes that follow after the prize is uncovered must not send the card a second time.
  EXPECT_EQ(net().count("1884"), 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 500);
  press("ok");
  step(1);
  EXPECT_EQ(text("lab_count"), "1");
  EXPECT_TRUE(node<ActivityScratchArea>("card")->isCovered());
  expectSameAfterNewLogin(*this);
}

TEST_F(ScratchCards, ACardThatIsLeftWhileItsCoverDissolvesIsCoveredAgain) {
  open();
  // Uses the same twelve rows as scratch() but stops at the stroke that opens the cover, before
  // the card is sent. Five passes at most keep the loop finite.
  for (int i = 0; i < 60 && node<ActivityScratchArea>("card")->isCovered(); ++i)
    dragAt(node("card")->toWorld({110, 66 - 4 * static_cast<float>(i % 12)}), {64, 0}, 0.6f);
  // Keeps the panel alive once remove() has taken it from its parent.
  const Ref<Node> panel(panel_);
  Node* hub = panel->parent();
  panel->remove();
  step(2);
  EXPECT_EQ(net().count("1884"), 0);
  hub->add(panel);
  step(2);
  EXPECT_EQ(net().count("1884"), 0);
  EXPECT_TRUE(canTap("card"));
  EXPECT_TRUE(canTap("btn_get_count"));
}

TEST_F(ScratchCards, ACardCanBeScratchedAgainAfterARefusal) {
  open();
  net().trouble("1884", TestNet::Trouble::Refused);
  scratch();
  step(3);
  EXPECT_TRUE(node<ActivityScratchArea>("card")->isCovered());
  net().trouble("1884", TestNet::Trouble::None);
  scratch();
  EXPECT_TRUE(waitFor("ok"));
}

TEST_F(ScratchCards, ScratchingWithoutACardSendsNothing) {
  onServer("club.scratch.cards = 0");
  open();
  EXPECT_EQ(TipUtil::getInstance()->getScratchStatus(), 0);
  // Ten wide strokes cover the whole card, so the silence is not due to too little being rubbed
  // off.
  for (float y = 78; y > 0; y -= 8) dragAt(node("card")->toWorld({4, y}), {360, 0}, 1.5f);
  step(3);
  EXPECT_FALSE(node<ActivityScratchArea>("card")->isCovered());
  EXPECT_EQ(net().count("1884"), 0);
}

TEST_F(ScratchCards, TheStateIsLoadedEveryThreeMinutesAndNotSoonerAfterARefusal) {
  open();
  net().trouble("1883", TestNet::Trouble::Refused);
  step(182);
  // One load at opening and one, refused, after 180 seconds. The next minute must bring no early
  // retry.
  EXPECT_EQ(net().count("1883"), 2);
  step(60);
  EXPECT_EQ(net().count("1883"), 2);
}

TEST_F(ScratchCards, TasksOpenTheScreensWhereTheyAreDone) {
  showHome();
  LayerController::getInstance()->pushSubLayer(makeScreen("ActivityScratchLayer", 5282));
  step(1);
  press("btn_get_count");
  EXPECT_EQ(text("lab_per"), "(2/6)");
  EXPECT_FALSE(node<Widget>("task 1")->isTouchable());
  press("task 3");
  step(1);
  EXPECT_FALSE(has("lab_per"));
}

TEST_F(ScratchCards, TheNextCardIsReadyAfterOneThatWinsNothing) {
  answerWith(1883, R"({"awardType":0,"userCount":3})");
  answerWith(1884, R"({"awardList":[]})");
  open();
  scratch();
  // Without a prize there is no dialog to wait for, so a fixed time passes instead.
  step(3);
  EXPECT_GT(net().count("1884"), 0);
  EXPECT_TRUE(node<ActivityScratchArea>("card")->isCovered());
}

}  // namespace
