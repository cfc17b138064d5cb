#pragma once
#include "Model/Countries/Nation/NationModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/Shared/CupRankingsLayer.h"

// Two rankings: the clubs of the player's country, and the countries.
class NationRankLayer : public CupRankingsLayer {
 public:
  enum { kCountries = kSecond, kClubs = kFirst };
  explicit NationRankLayer(int countryId);  // below 1: the player has no country
  void onEnter() override;

 private:
  bool mayChoose(int ranking) override;
  bool requestRankInfo() override;
  void onGetRankInfoCb(NationModel& model) { answered(model); }
  bool hasRank() const override { return rank() != 0 && rank() <= count(); }
  int rowsToScroll() const override { return count(); }
  CupRankStyle styleOf(const NationRankVo& club) const override;

  int countryId_;
  Pending<NationModel> request_;
};
