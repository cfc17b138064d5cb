/*
 * Requests the cup's awards and leaves the response to the inherited onAwardsCb.
 */
#pragma once
#include "Model/Competition/CupAwardModel.h"

// The champions cup.
class MatchCupGuanjunModel : public CupAwardModel {
 public:
  bool getGuanjunAward(Call<> done) { return post(1198, &MatchCupGuanjunModel::onAwardsCb, done); }
};
