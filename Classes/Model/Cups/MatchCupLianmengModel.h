/*
 * Fetches this cup's awards, which the inherited onAwardsCb reads.
 */
#pragma once
#include "Model/Competition/CupAwardModel.h"

// The alliance cup.
class MatchCupLianmengModel : public CupAwardModel {
 public:
  bool getLianmengAward(Call<> done) { return post(1315, &MatchCupLianmengModel::onAwardsCb, done); }
};
