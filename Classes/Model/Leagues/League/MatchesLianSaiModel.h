#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// What one band of places earns.
struct LianSaiAwardListVo : BaseObject {
  FIELD(int, Id)
  Dictionary<GoodsExVo> awardArray;  // by place
};

// The awards of one tier of the league.
struct LianSaiAwardVo : BaseObject {
  FIELD(int, LeagueLevel)
  Dictionary<LianSaiAwardListVo> awardListDic;  // by id
};

// The league's awards, and the lineup that plays it.
class MatchesLianSaiModel : public SavedLineupModel {
 public:
  FIELD(int, ValueStatus)
  FIELD(int, CardStatus)                // 1: bookings count
  Dictionary<LianSaiAwardVo> awardDic;  // by tier

  bool getLianSaiAward(Call<> done) { return post(1105, &MatchesLianSaiModel::onGetLianSaiAward, done); }
  bool getLianSaiLineup(Call<> done) { return post(1150, &MatchesLianSaiModel::onGetLianSaiLineupCb, done); }
  // The present lineup plays the league from now on, and comes back.
  bool getLianSaiLineupSave(Call<> done) { return post(1151, &MatchesLianSaiModel::onGetLianSaiLineupCb, done); }

 private:
  void onGetLianSaiAward(const Json::Value& data);
  void onGetLianSaiLineupCb(const Json::Value& data);
  bool readTier(const Json::Value& entry);
};
