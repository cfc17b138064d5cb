/*
 * Holds the peak arena's state, rankings, awards and next opponent, and sends the requests that
 * renew them. Each request names the private callback that stores its response. Requests with the
 * same kind of response share a callback: info() and select() both renew arena, and randDefender()
 * and changeDefender() both replace the opponent.
 */
#pragma once
#include "Data/Records/FriendVo.h"
#include "Model/Leagues/Peak/PeakRecords.h"
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

class PeakModel : public BaseModel {
 public:
  // After an inspiration or a purchase, only the changed fields are set.
  PeakArenaVo arena;

  // Comes with the rankings and is separate from the arena's own MyRank.
  FIELD(int, MyRank)
  Dictionary<PeakRankVo> rankListDic, peakListDic;  // rankings of side 1 and side 2, by rank
  Dictionary<PeakAwardVo> succAwardDic, failAwardDic;

  FIELD(int, OpponentStatus)  // 1 or more: the opponent can't be changed
  FriendVo defender;
  // Belongs to defender and is renewed by the same responses.
  ShownLineup lineup;

  bool rankAward(Call<> done) { return post(1352, &PeakModel::rankAwardCb, done, Asking); }
  bool getRankList(Call<> done) { return post(1353, &PeakModel::rankListCb, done); }
  // showLoading picks between the Loading and Quiet modes of the same request.
  bool info(bool showLoading, int firstEnter, Call<> done) {
    return post(1354, {{"firstEnter", firstEnter}}, &PeakModel::infoCb, done, showLoading ? Loading : Quiet);
  }
  bool select(int peakId, Call<> done) { return post(1355, {{"peakId", peakId}}, &PeakModel::infoCb, done); }
  bool getInspir(Call<> done) { return post(1356, &PeakModel::inspireCb, done); }
  bool randDefender(Call<> done) { return post(1357, &PeakModel::randDefenderCb, done); }
  bool changeDefender(Call<> done) { return post(1358, &PeakModel::randDefenderCb, done); }
  bool cleanCD(Call<> done) { return post(1360, &PeakModel::cleanCDCb, done); }  // buys a challenge

 private:
  void rankAwardCb(const Json::Value& data);
  void rankListCb(const Json::Value& data);
  void infoCb(const Json::Value& data);
  void inspireCb(const Json::Value& data);
  void randDefenderCb(const Json::Value& data);
  void cleanCDCb(const Json::Value& data);
};
