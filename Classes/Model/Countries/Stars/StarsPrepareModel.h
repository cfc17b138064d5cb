#pragma once
#include "Model/Countries/Shared/CupLadderModel.h"

// Requests for the preparation of the stars league. The request for its matches is sent by MatchCommon.
class StarsPrepareModel : public CupLadderModel {
  using Self = StarsPrepareModel;

 public:
  bool info(Call<> done) { return post(1526, &Self::onInfoCb, done); }
  bool select(int countryId, Call<> done) { return post(1527, {{"countryId", countryId}}, &Self::onInfoCb, done); }
  bool exchange(int countryId, Call<> done) { return post(1528, {{"countryId", countryId}}, &Self::onInfoCb, done); }
  bool randomDefend(Call<> done) { return post(1529, {}, done, Quiet); }
  bool rankAward(Call<> done) { return post(1542, &Self::onRankAwardCb, done); }
};
