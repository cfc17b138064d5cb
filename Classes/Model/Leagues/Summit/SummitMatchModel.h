/*
 * Sends the summit's requests and holds what their responses bring. Each request names the handler
 * that stores its response in the public members, and the caller passes a callback along with it.
 * Loading the lineup relies on the base class, which reads the club's own lineup. Level and group
 * select the table and the schedule; the main page gives those of the club itself.
 */
#pragma once
#include "Data/Records/MatchShowRecords.h"
#include "Model/Leagues/Summit/SummitRecords.h"
#include "Model/Squads/Lineup/SavedLineupModel.h"

// All requests of the summit.
class SummitMatchModel : public SavedLineupModel {
  using Self = SummitMatchModel;

 public:
  // The response to an adjustment sets the next three fields.
  FIELD(int, NewBuffId)
  FIELD(int, AdjustNum)
  FIELD(std::string, AfterPerformance)
  // The response with the schedule sets the next two fields.
  FIELD(int, CurSeason)
  FIELD(int, CurRound)
  SummitMainVo mainVo;
  Ref<SummitSaiChenVo> curMatchVo;  // null if the response has no match
  SummitAdjustVo adjustVo;
  SummitCheerVo cheerVo;
  MatchPreViewVo preViewVo;
  Dictionary<SummitSaiChenVo> saiChenDic;
  Dictionary<SummitHeldBuffVo> buffDic;  // by type
  Dictionary<SummitRankVo> rankDic;      // by rank
  // By a running number from 0; the level and the rank are in the record.
  Dictionary<SummitPrizeVo> prizeDic;
  Dictionary<SummitHonorVo> honorDic;

  bool getMainInfo(Call<> done) { return post(2220, &Self::onGetMainInfoCb, done); }
  bool getMatchZhenRong(Call<> done) { return post(2221, &Self::onGetMatchZhenRongCb, done); }
  // Sends no parameters and has no handler, so its response changes none of the members here.
  bool saveMatchZhenRong(Call<> done) { return post(2222, {}, done); }  // saves the club's present lineup
  bool getAdjustMainInfo(Call<> done) { return post(2223, &Self::onGetAdjustMainInfoCb, done); }
  // The buff's type goes out as "buffNo". The response sets NewBuffId, AdjustNum and
  // AfterPerformance.
  bool adjustBuff(int type, Call<> done) { return post(2224, {{"buffNo", type}}, &Self::onAdjustBuffCb, done); }
  bool getMatchPrizeInfo(Call<> done) { return post(2225, &Self::onGetMatchPrizeInfoCb, done); }
  // Takes the fixture's MatchLog although the parameter is called "matchId". MatchId is a
  // different number, which serves the replay.
  bool getMatchYuLan(int matchLog, Call<> done) {
    return post(2226, {{"matchId", matchLog}}, &Self::onGetMatchYuLanCb, done, Asking);
  }
  bool getMatchHonorInfo(Call<> done) { return post(2227, &Self::onGetMatchHonorInfoCb, done, Asking); }
  bool getMatchRankInfo(int level, int group, Call<> done) {
    return post(2228, {{"level", level}, {"group", group}}, &Self::onGetMatchRankInfoCb, done);
  }
  bool getSaiChenInfo(int level, int group, Call<> done) {
    return post(2229, {{"level", level}, {"group", group}}, &Self::onGetSaiChenInfoCb, done);
  }
  bool getCheerMainInfo(Call<> done) { return post(2230, &Self::onCheerMatchCb, done); }
  // Shares its handler with getCheerMainInfo, so cheerVo is read anew from the response and the
  // page needs no second request.
  bool cheerMatch(int choice, Call<> done) {
    return post(2231, {{"cheerStatus", choice}}, &Self::onCheerMatchCb, done);
  }

 private:
  // Common to the handlers for the main page, the adjustment page and the cheers; the name is the
  // key under which the response has the match.
  void setMatchInfoData(const Json::Value& data, const char* name);
  void onGetMainInfoCb(const Json::Value& data);
  void onGetMatchZhenRongCb(const Json::Value& data) { readOwnLineup(data); }
  void onGetAdjustMainInfoCb(const Json::Value& data);
  void onAdjustBuffCb(const Json::Value& data);
  void onGetMatchPrizeInfoCb(const Json::Value& data);
  void onGetMatchYuLanCb(const Json::Value& data);
  void onGetMatchHonorInfoCb(const Json::Value& data);
  void onGetMatchRankInfoCb(const Json::Value& data);
  void onGetSaiChenInfoCb(const Json::Value& data);
  void onCheerMatchCb(const Json::Value& data);
};
