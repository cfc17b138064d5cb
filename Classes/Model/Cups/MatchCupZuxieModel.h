#pragma once
#include "Model/Competition/CupAwardModel.h"

// The association cup.
class MatchCupZuxieModel : public CupAwardModel {
 public:
  bool getZuxieAward(Call<> done) { return post(1194, &MatchCupZuxieModel::onAwardsCb, done); }
};
