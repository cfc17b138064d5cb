/*
 * Checks that a tap in the corner leaves the question open, and that cancel and ok between them
 * post each of the two messages exactly once.
 */
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"
#include "tests/driver/game_test.h"

namespace {

using EuroCupPops = GameTest;

TEST_F(EuroCupPops, BothAnswersOfAMatchQuestionMayLeadOn) {
  show(make<Layer>());
  const auto ask = [] { CsLadderCheckPop::show("", "tired?", "toLineup", "toMatch", CsLadderCheckPop::Tired); };
  ask();
  tapAt({5, 5});
  press("cancel");
  EXPECT_FALSE(shows("tired?"));
  ask();
  press("ok");
  EXPECT_EQ(std::pair(posted("toLineup"), posted("toMatch")), std::pair(1, 1));
}

}  // namespace
