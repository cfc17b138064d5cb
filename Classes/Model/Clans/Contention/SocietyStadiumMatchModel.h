#pragma once
#include "Model/Matches/Show/MatchModel.h"

// Challenges the club that holds a position in a stadium.
class SocietyStadiumMatchModel : public MatchModel {
 public:
  bool match(int positionId, Call<> done) {
    return post(1669, {{"positionId", positionId}}, &SocietyStadiumMatchModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data);
};
