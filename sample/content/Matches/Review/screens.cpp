/*
 * Builds the legend review screens at several points of a run. The run, the opponent and the swept
 * award have builders that fill a value object and hand it to the screen; the start layer and the
 * buff pop are made in the table.
 */
#include "Scenes/Matches/Review/LegendReviewLayer.h"
#include "Scenes/Matches/Review/ReviewSectionLayer.h"
#include "Scenes/Matches/Review/ReviewStartLayer.h"
#include "Scenes/Matches/Review/SweepAwardPop.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> reviewRun() {
  const auto run = make<LRSectionVo>();
  run->setUserIn(2);
  run->setStarNum(5);
  run->setCleanNum(1);
  // Keys run from 0 to 11 while the node ids run from 1 to 12.
  for (int i = 0; i < 12; ++i) {
    LRNodeVo& node = run->barrierList.need(i);
    node.setId(i + 1);
    node.setUserStar(i == 0 ? 3 : 0);
    // Node 1 is passed with 3 stars, node 2 is open and the other ten are closed, so all three
    // states are on view.
    node.setStartStatus(i == 0 ? LRNodeVo::Passed : i == 1 ? LRNodeVo::Open : LRNodeVo::Closed);
  }
  return make<ReviewSectionLayer>(run);
}

Ref<Layer> reviewOpponent() {
  const auto detail = make<LRSectionDetailVo>();
  detail->setUserIn(2);
  detail->setStarNum(5);
  detail->additionList = {5, 10, 2, -3};
  detail->driveList = {1, 2, 3};
  return make<ReviewStartLayer>(detail);
}

Ref<Layer> reviewSwept() {
  ReviewAwardVo award;
  // The figures are set one by one and must agree: 12 times 10 is 120, and 150 percent of that is
  // 180.
  award.setSuccessNum(12);
  award.setOneAward(10);
  award.setAllNum(120);
  award.setMultiple(150);
  award.setZnbAward(180);
  return make<SweepAwardPop>(award);
}

const Screen reviewScreens[] = {{"review", +[] { return make<LegendReviewLayer>(); }},
                                {"review run", &reviewRun},
                                {"review opponent", &reviewOpponent},
                                {"review buffs",
                                 +[] {
                                   return make<ReviewStartPop>(std::vector{1, 2, 3}, 5, ReviewStartPop::Chosen());
                                 }},
                                {"review swept", &reviewSwept}};

}  // namespace
