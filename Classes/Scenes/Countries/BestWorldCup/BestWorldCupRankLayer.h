#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/Shared/CupRankingsLayer.h"

// Two rankings: the clubs of the player's country, and the countries. One response has both.
class BestWorldCupRankLayer : public CupRankingsLayer {
 public:
  enum { kCountries = kSecond, kClubs = kFirst };
  explicit BestWorldCupRankLayer(int countryId);  // 0: the player has no country
  void onEnter() override;

 private:
  bool mayChoose(int ranking) override;
  bool requestRankInfo() override;
  void onGetRankInfoCb(BestWorldCupModel& model);
  void updateInfo();
  bool hasRank() const override { return rank() != 0 && rank() <= count(); }
  int rowsToScroll() const override { return count(); }
  CupRankStyle styleOf(const NationRankVo& club) const override;

  int countryId_;
  struct Ranking {
    Dictionary<BWCRankVo> rows;
    int own = 0;
  } rankings_[2];
  int score_ = 0;
  Pending<BestWorldCupModel> request_;
};
