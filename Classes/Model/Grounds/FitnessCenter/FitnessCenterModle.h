#pragma once
#include <optional>

#include "Data/Records/PeakRankVo.h"
#include "Net/BaseModel.h"

// Requests for the fitness centre. The ranking of the tourism stories is here too, since its response has the same
// form.
class FitnessCenterModle : public BaseModel {
 public:
  std::optional<int> proNum;  // fitness items left after a level-up
  IntDictionary fcLevelDic;   // levels changed by a level-up, by item; -1: the item can be activated now
  FIELD(int, MyRank)          // 0: not ranked
  FIELD(int, MyLevel)
  Dictionary<PeakRankVo> rankDic;    // by rank, from 1
  Dictionary<PeakAwardVo> awardDic;  // by index

  // Raises an item by a level, or activates it.
  bool getFCLevelUp(int item, Call<> done) {
    return post(2287, {{"type", item}}, &FitnessCenterModle::onFCLevelUpCb, done);
  }
  // Makes the server compute the team's power again, after fitness or cultural tourism has changed it.
  bool updateZhanli(Call<> done) { return post(2288, {}, done); }
  bool getRankInfo(Call<> done) { return post(2293, &FitnessCenterModle::onGetRankCb, done); }
  bool getStoriesRankInfo(Call<> done) { return post(2298, &FitnessCenterModle::onGetRankCb, done); }

 private:
  void onFCLevelUpCb(const Json::Value& data);
  void onGetRankCb(const Json::Value& data);
};
