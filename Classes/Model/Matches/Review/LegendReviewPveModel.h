#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The match at the present node of a run, and the sweep of a whole run. Both store their gains in gains.review.
class LegendReviewPveModel : public MatchModel {
 public:
  // "driveId": the type of the buff; 0: no buff.
  bool match(int driveId, Call<> done) {
    return post(1539, {{"driveId", driveId}}, &LegendReviewPveModel::onMatchCb, done);
  }
  bool saodang(Call<> done) { return post(1540, &LegendReviewPveModel::onSaodangCb, done); }

 private:
  void onMatchCb(const Json::Value& data);
  void onSaodangCb(const Json::Value& data);
};
