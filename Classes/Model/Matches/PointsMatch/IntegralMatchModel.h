/*
 * Sends the requests of the points match and keeps what they bring in public records. A request
 * that expects data names a private handler, which fills the record, so a record says nothing
 * until its request has been answered. Two requests write to ready, and two write to saiChenDic.
 */
#pragma once
#include "Data/Records/MatchShowRecords.h"
#include "Model/Matches/PointsMatch/IntegralRecords.h"
#include "Model/Squads/Lineup/SavedLineupModel.h"

// The requests of the points match.
class IntegralMatchModel : public SavedLineupModel {
  using Self = IntegralMatchModel;

 public:
  FIELD(int, CurRound)  // number of the current round; only set by getSaiChenList()
  IntegralReadyVo ready;
  // Holds one match at a time: the answer for another matchId is read into the same record.
  MatchPreViewVo preview;
  // One response fills both, sorted by the "type" of its entries.
  Dictionary<IntegralPrizeVo> zhanjiPrizeDic, youthPrizeDic;
  Dictionary<IntegralZhanjiVo> zhanjiDic;
  Dictionary<IntegralYouthVo> youthDic;
  Dictionary<IntegralSaiChenVo> saiChenDic;  // matches of the qualification or of the league, depending on the request

  bool getReadyMainInfo(Call<> done) { return post(2141, &Self::onGetReadyMainInfoCb, done, Asking); }
  bool getRankPrizeList(Call<> done) { return post(2142, &Self::onGetRankPrizeListCb, done); }
  bool getZiGeMatchList(Call<> done) { return post(2143, &Self::onGetZiGeMatchListCb, done, Asking); }
  bool getZhanJiList(Call<> done) { return post(2143, &Self::onGetZhanJiListCb, done); }
  bool getYouthList(Call<> done) { return post(2144, &Self::onGetYouthListCb, done, Asking); }
  bool getSaiChenList(Call<> done) { return post(2145, &Self::onGetSaiChenListCb, done, Asking); }
  // Takes the MatchId of a fixture in saiChenDic, not its key there or its MatchLog.
  bool getMatchYuLan(int matchId, Call<> done) {
    return post(2146, {{"matchId", matchId}}, &Self::onGetMatchYuLanCb, done, Asking);
  }
  bool getMatchZhenRong(Call<> done) { return post(2147, &Self::onGetMatchZhenRongCb, done); }
  // Saves the club's present lineup for the points match.
  bool saveMatchZhenRong(Call<> done) { return post(2148, {}, done); }

 private:
  // Also runs as the first step of onGetZiGeMatchListCb(), so a change here affects both requests.
  void onGetReadyMainInfoCb(const Json::Value& data);
  void onGetRankPrizeListCb(const Json::Value& data);
  void onGetZiGeMatchListCb(const Json::Value& data);
  void onGetZhanJiListCb(const Json::Value& data);
  void onGetYouthListCb(const Json::Value& data);
  void onGetSaiChenListCb(const Json::Value& data);
  void onGetMatchYuLanCb(const Json::Value& data);
  void onGetMatchZhenRongCb(const Json::Value& data) { readOwnLineup(data, 0); }
  void readMatches(const Json::Value& matches, int type);
};
