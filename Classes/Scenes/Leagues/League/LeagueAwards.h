/*
 * Declares the award pages of the two leagues. The first stores the awards of all tiers and
 * answers bandsOf() from them, while the second hands its request and its band function to
 * AwardPage.
 */
#pragma once
#include "Model/Leagues/League/MatchCupYeyuModel.h"
#include "Model/Leagues/League/MatchesLianSaiModel.h"
#include "Scenes/Common/Competition/AwardPage.h"

// The awards for the places in the league's four levels.
class MatchLianSaiJiangLiLayer : public TierAwardPage {
 public:
  MatchLianSaiJiangLiLayer() : TierAwardPage({"cj", "jj", "yj", "bj"}) {}
  static PrizeBand band(int place);

 private:
  void request() override;
  void onAwardInfoCb(MatchesLianSaiModel& model);
  // Reads awards_, which stays empty until onAwardInfoCb() has run.
  std::vector<PrizeBand> bandsOf(int tier) const override;

  Dictionary<LianSaiAwardVo> awards_;
  Pending<MatchesLianSaiModel> model_;
};

// The awards of the amateur league.
class MatchYeyuLianSaiAward : public AwardPage {
 public:
  MatchYeyuLianSaiAward() : AwardPage("yylsjl") {}
  static PrizeBand band(int level);

 private:
  // band is static, so it can be passed as a plain function without a page object.
  void request() override { ask(model_, &MatchCupYeyuModel::getYeyuAward, &band); }
  Pending<MatchCupYeyuModel> model_;
};
