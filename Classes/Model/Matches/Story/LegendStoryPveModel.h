#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The match of a section in the legend story.
class LegendStoryPveModel : public MatchModel {
 public:
  bool match(int categoryId, int matchNumber, Call<> done) {
    return post(1577, {{"categoryId", categoryId}, {"matchNumber", matchNumber}}, &LegendStoryPveModel::onMatchCb,
                done);
  }

  FIELD(int, AwardStatus)  // 1: an award for the story's stars can be claimed

 private:
  void onMatchCb(const Json::Value& data);
};
