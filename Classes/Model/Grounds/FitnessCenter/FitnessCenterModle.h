#pragma once
#include <optional>

#include "Data/Records/PeakRankVo.h"
#include "Net/BaseModel.h"

// The fitness centre, and the ranking of the tourism stories, which is answered as the centre's is.
class FitnessCenterModle : public BaseModel {
 public:
  std::optional<int> proNum;  // these two: after a level-up
  IntDictionary fcLevelDic;   // item: its new level; -1: it can be activated now
  FIELD(int, MyRank)          // 0: none
  FIELD(int, MyLevel)
  Dictionary<PeakRankVo> rankDic;    // by rank, from 1
  Dictionary<PeakAwardVo> awardDic;  // by place

  // Also activates an item.
  bool getFCLevelUp(int item, Call<> done) {
    return post(2287, {{"type", item}}, &FitnessCenterModle::onFCLevelUpCb, done);
  }
  // Has the server add up the team's power anew, after fitness or cultural tourism changed it.
  bool updateZhanli(Call<> done) { return post(2288, {}, done); }
  bool getRankInfo(Call<> done) { return post(2293, &FitnessCenterModle::onGetRankCb, done); }
  bool getStoriesRankInfo(Call<> done) { return post(2298, &FitnessCenterModle::onGetRankCb, done); }

 private:
  void onFCLevelUpCb(const Json::Value& data);
  void onGetRankCb(const Json::Value& data);
};
