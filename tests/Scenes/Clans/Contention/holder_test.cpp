/*
 * Presses the challenge button of one holder's view after three calls of setStaParam: with no
 * attempt left nothing is sent, with a free one request 1669 goes out at once, and with a paid one
 * it waits for "ok".
 */
#include "Base/Texts.h"
#include "Scenes/Clans/Contention/StadiumHolderView.h"
#include "tests/Scenes/Squads/Lineup/view_fixture.h"

namespace {

using HolderView = ViewWalk;

TEST_F(HolderView, AHolderIsChallengedForFreeOrForDiamondsAfterAConfirmation) {
  StadiumHolderView* view = open(make<StadiumHolderView>("", 4, 1));
  view->setStaParam(true, 0, 0);
  press("tiaozhan");
  EXPECT_TRUE(shows(texts::society("zhenduojingong4")));

  net().trouble("1669", TestNet::Trouble::Refused);
  view->setStaParam(true, 1, 0);
  press("tiaozhan");
  EXPECT_EQ(top(), view);

  net().trouble("1669", TestNet::Trouble::None);
  view->setStaParam(true, 0, 2);
  press("tiaozhan");
  // This is still the free attempt; the paid one has only opened its question.
  EXPECT_EQ(net().count("1669"), 1);
  press("ok");
  EXPECT_EQ(net().count("1669"), 2);
  EXPECT_EQ(net().last("1669")["positionId"].asString(), "4");
  EXPECT_FALSE(LayerController::getInstance()->getCurSubLayer());
}

}  // namespace
