#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The match of a story's section.
class LegendStoryPveModel : public MatchModel {
 public:
  bool match(int categoryId, int matchNumber, Call<> done) {
    return post(1577, {{"categoryId", categoryId}, {"matchNumber", matchNumber}}, &LegendStoryPveModel::onMatchCb,
                done);
  }

  FIELD(int, AwardStatus)  // 1: a star award of the story waits

 private:
  void onMatchCb(const Json::Value& data);
};
