#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupRecords.h"
#include "Model/Countries/Shared/CupModel.h"

// All requests of the best world cup, except for the match itself.
class BestWorldCupModel : public CupModel {
  using Self = BestWorldCupModel;

 public:
  FIELD(int, MyRank1)   // the club's rank in its country; MyScore comes with it
  FIELD(int, MyRank2)   // rank of the country
  FIELD(int, RankType)  // the ranking that the caller wants; the response always has both
  BWCMainInfoVo mainInfoVo;
  Ref<LadderRoleVo> atkRoleVo, defRoleVo;
  Dictionary<BWCAwardVo> awardDic;                    // by id
  Dictionary<GoodsExVo> lingquAwardDic;               // goods that were just claimed
  Dictionary<BWCRankVo> teamRankDic, countryRankDic;  // by index

  // Also loads the bonds of the lent players, and which players are in other lineups.
  bool getMainInfo(Call<> done) { return post(2067, &Self::praseMainInfo, done); }
  bool selectCountry(int countryId, const std::string& playerStr, Call<> done) {  // 0 gives up the current country
    return countryId > 0 ? post(2068, {{"countryId", countryId}, {"playerStr", playerStr}}, done)
                         : post(2069, {}, done);
  }
  bool startMatch(Call<> done) { return post(2070, &Self::onStartMatchCb, done, Animated); }
  bool getAwardList(Call<> done) { return post(2072, &Self::onGetAwardListCb, done); }
  bool getLingquAward(int awardId, Call<> done) {
    return post(2073, {{"awardId", awardId}}, &Self::onlingquAwardCb, done);
  }
  bool buyMatchCount(Call<> done) { return post(2074, &Self::onBuyMatchCountCb, done); }
  bool getYulanMatch(int matchId, Call<> done) {
    return post(2075, {{"matchId", matchId}}, &Self::onYulLanMatchCb, done, Asking);
  }
  bool getRankList(int rankType, Call<> done) {
    setRankType(rankType);
    return post(2076, &Self::onGetRankListCb, done);
  }

 private:
  void praseMainInfo(const Json::Value& data);
  void readCountries(const Json::Value& countries);
  void readMatches(const Json::Value& matches);
  void onStartMatchCb(const Json::Value& data);
  void onGetAwardListCb(const Json::Value& data);
  void onlingquAwardCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), lingquAwardDic); }
  void onBuyMatchCountCb(const Json::Value& data);
  void onGetRankListCb(const Json::Value& data);
};
