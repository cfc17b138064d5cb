/*
 * Declares the page with the prizes of both tables, which passes them to its base page as bands,
 * one table at a time.
 */
#pragma once
#include "Model/Matches/PointsMatch/IntegralMatchModel.h"
#include "Scenes/Common/Competition/AwardPage.h"

// The prizes for the ranks of both tables.
class IntegralMatchPrizeRankPop : public TierAwardPage {
 public:
  IntegralMatchPrizeRankPop()
      : TierAwardPage({"zhanji_prize", "qingchun_prize"},
                      {.ground = "integral_bg4.jpg", .note = false, .reloads = true}) {}
  static PrizeBand bandOf(const IntegralPrizeVo& prize);

 private:
  void request() override;
  void onGetAllPrizeListCb(IntegralMatchModel& model);
  std::vector<PrizeBand> bandsOf(int table) const override;

  // Index 0 holds the "zhanji" prizes, index 1 those for youth.
  Dictionary<IntegralPrizeVo> prizes_[2];
  Pending<IntegralMatchModel> model_;
};
