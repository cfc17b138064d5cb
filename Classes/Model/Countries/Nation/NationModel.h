/*
 * Sends the nation cup's requests, each under its own command number, and names the handler that
 * takes the response. Loading the main data and choosing a country share one handler, so both
 * responses must have the same form. Buying matches, rankings and previews use handlers inherited
 * from CupModel, which store their results in that class's members.
 */
#pragma once
#include "Model/Countries/Nation/NationRecords.h"
#include "Model/Countries/Shared/CupModel.h"
#include "Model/Leagues/Ladder/LadderRecords.h"

// All requests of the nation cup.
class NationModel : public CupModel {
  using Self = NationModel;

 public:
  // Not the same as the Fall in mainVo, which is the number of the current season.
  FIELD(int, Fall)  // the past season that was requested
  NationMainVo mainVo;
  Dictionary<NationFallVo> fallDic;  // clubs of that season
  Ref<LadderRoleVo> attacker, defender;
  NationXiaoZuVo xiaoZuVo;
  Dictionary<NationMatchVo> jueSaiDic;  // key 1 and 2; a missing match has no entry

  bool getNationMainInfo(Call<> done) { return post(1890, &Self::praseMainInfo, done); }
  bool selectCountry(int countryId, Call<> done) {  // 0 gives up the current country
    return post(1891, {{"countryId", countryId}}, &Self::praseMainInfo, done);
  }
  bool getSeasonInfo(int fall, Call<> done) {
    return post(1892, {{"fall", fall}}, &Self::onGetSeasonInfoCb, done, Asking);
  }
  bool startMatch(Call<> done) { return post(1893, &Self::onStartMatchCb, done, Animated); }
  // The inherited handler writes to this model's own MatchCount, BuyCount and BuyDiamond; the
  // fields of the same names in mainVo are not touched by it.
  bool buyMatchCount(Call<> done) { return post(1895, &Self::onBuyMatchCountCb, done); }
  bool getRankList(int type, Call<> done) { return post(1896, {{"type", type}}, &Self::onGetRankListCb, done, Asking); }
  bool getXiaozuInfo(int type, int matchGroup, Call<> done) {
    return post(1897, {{"type", type}, {"matchGroup", matchGroup}}, &Self::onXiaozuInfoCb, done);
  }
  bool getJueSaiInfo(int type, Call<> done) { return post(1898, {{"type", type}}, &Self::onGetJueSaiInfoCb, done); }
  bool getYulanMatch(int matchId, Call<> done) {
    return post(1899, {{"matchId", matchId}}, &Self::onYulLanMatchCb, done, Asking);
  }

 private:
  void praseMainInfo(const Json::Value& data);
  void onGetSeasonInfoCb(const Json::Value& data);
  void onStartMatchCb(const Json::Value& data);
  void onXiaozuInfoCb(const Json::Value& data);
  void onGetJueSaiInfoCb(const Json::Value& data);
};
