#pragma once
#include "Model/Squads/EuroRecruit/CsPrepareData.h"
#include "Net/BaseModel.h"

// A footballer whom a country's team looks for. Its members can offer their cards of him.
struct CseuPrepareRecruitVo : BaseObject {
  FIELD(int, EventId)
  FIELD(int, PlayerId)  // id in the player table
  FIELD(int, Count)     // number of cards offered so far
};

class CseuRecruitModel : public BaseModel {
 public:
  FIELD(int, RecruitNum)
  Dictionary<CseuPrepareRecruitVo> recruitEventDic;  // by event
  std::vector<int> recruitedIds;                     // ids of the footballers whom the team has looked for so far
  Ref<CsPrepareData> lent = make<CsPrepareData>();

  bool getRecruitEventList(Call<> done) { return post(1412, {}, &CseuRecruitModel::onGetRecruitEventList, done); }
  bool addRecruitEvent(int playerId, Call<> done) { return post(1413, {{"playerId", playerId}}, done); }
  bool providePlayer(int channelId, int eventId, long long pid, Call<> done) {
    return post(1414, {{"channelId", channelId}, {"eventId", eventId}, {"pid", pid}}, done);
  }
  bool getProvidePlayers(int eventId, Call<> done) {
    return post(1415, {{"eventId", eventId}}, &CseuRecruitModel::onGetProvidePlayers, done);
  }
  bool cancelRecruitEvent(int eventId, Call<> done) { return post(1416, {{"eventId", eventId}}, done); }
  bool usingProvidePlayer(int provideId, long long playerId, Call<> done) {
    return post(1417, {{"provideId", provideId}, {"playerId", playerId}}, done);
  }
  bool relieveProvidePlayer(long long pid, Call<> done) { return post(1418, {{"pid", pid}}, done); }
  bool getRecruitList(Call<> done) { return post(1419, {}, &CseuRecruitModel::onGetRecruitList, done); }
  bool getQiyongList(const std::string& coachUid, Call<> done) {
    return post(1423, {{"coachUid", coachUid}}, &CseuRecruitModel::onGetQiyongList, done);
  }

 private:
  struct LentNames;  // names of the members that differ between the two lists of lent players
  void onGetRecruitEventList(const Json::Value& data);
  void onGetRecruitList(const Json::Value& data);
  void onGetProvidePlayers(const Json::Value& data);
  void onGetQiyongList(const Json::Value& data);
  void readLent(const Json::Value& data, const LentNames& names);
};
