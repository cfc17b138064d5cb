#pragma once
#include "Model/Countries/Shared/CupLadderModel.h"
#include "Model/Readers/Balances.h"

// Requests for the ladder of the euro cup. The request for its matches is sent by MatchCommon.
class CseuLadderModel : public CupLadderModel {
  using Self = CseuLadderModel;

 public:
  enum Players { Ready = 1, Tired = 2, Injured = 3 };
  FIELD(int, PlayerStatus)  // set by checkTili()

  bool info(Call<> done) { return post(1377, &Self::onInfoCb, done); }
  bool select(int countryId, Call<> done) { return post(1378, {{"countryId", countryId}}, &Self::onInfoCb, done); }
  bool exchange(int countryId, Call<> done) { return post(1379, {{"countryId", countryId}}, &Self::onInfoCb, done); }
  bool xuepin(Call<> done) { return post(1380, &Self::onXuepinCb, done); }
  bool rankAward(Call<> done) { return post(1381, &Self::onRankAwardCb, done); }
  bool randomDefend(Call<> done) { return post(1382, {}, done, Quiet); }
  // Checks the players before a match of the ladder or the fuzion. With "showLoading" the request counts as an order,
  // since a match of the ladder follows it.
  bool checkTili(bool showLoading, Call<> done) {
    return post(1424, &Self::onCheckTiliCb, done, showLoading ? Loading : Quiet);
  }

 private:
  void onXuepinCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
  void onCheckTiliCb(const Json::Value& data) {
    setPlayerStatus(member(data, "playerStatus").isNull() ? Ready : integer(data, "playerStatus"));
  }
};
