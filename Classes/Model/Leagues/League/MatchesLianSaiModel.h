#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// The award for one band of places.
struct LianSaiAwardListVo : BaseObject {
  FIELD(int, Id)
  Dictionary<GoodsExVo> awardArray;  // in the server's order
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
  FIELD(int, CardStatus)                // 1: yellow and red cards count
  Dictionary<LianSaiAwardVo> awardDic;  // by tier

  bool getLianSaiAward(Call<> done) { return post(1105, &MatchesLianSaiModel::onGetLianSaiAward, done); }
  bool getLianSaiLineup(Call<> done) { return post(1150, &MatchesLianSaiModel::onGetLianSaiLineupCb, done); }
  // Saves the club's present lineup as the one for the league. The response contains it.
  bool getLianSaiLineupSave(Call<> done) { return post(1151, &MatchesLianSaiModel::onGetLianSaiLineupCb, done); }

 private:
  void onGetLianSaiAward(const Json::Value& data);
  void onGetLianSaiLineupCb(const Json::Value& data);
  bool readTier(const Json::Value& entry);
};
