#pragma once
#include "Data/Records/FriendVo.h"
#include "Model/Matches/Haomen/HaomenRecords.h"
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

// The elite-club challenge, and the requests by which several features show another club.
class MatchesNewHaomenModel : public BaseModel {
  using Self = MatchesNewHaomenModel;

 public:
  // ---- the state of the day
  FIELD(int, CoachSweepStatus)
  Ref<NewHaomenEnterCbVo> enterCbVo;
  Ref<NewHaomenZhanjiCbVo> zhanjiCbVo;
  Dictionary<GoodsExVo> awardListDic, addAwardListDic;  // by index

  bool haomenEnter(Call<> done) { return post(1153, &Self::onHaomenEnterCb, done, Asking); }
  bool haomenAward(Call<> done) { return post(1155, &Self::onHaomenAwardCb, done); }
  bool haomenZhanji(Call<> done) { return post(1156, &Self::onHaomenZhanliCb, done); }
  bool haomenStart(Call<> done) { return post(1462, Parameters(), done); }

  // ---- The three tricks: to replace the opponent, to give him a laxative, and to motivate the own team. Each response
  // has the state of all three.
  FIELD(int, Opponent)
  FIELD(int, Laxative)
  FIELD(int, Mobilize)
  FIELD(std::string, Name)  // name of the new opponent
  FIELD(int, Icon)
  Dictionary<HonourInfoVo> honorListDic;  // honours of the new opponent or of the viewed club, by id

  bool haomenHuanren(Call<> done) { return post(1157, &Self::onHaomenHuanrenCb, done); }
  bool haomenXiayao(Call<> done) { return post(1158, &Self::readActions, done); }
  bool haomenDongyuan(Call<> done) { return post(1159, &Self::readActions, done); }

  // ---- Events on the map. "type": the button that the user has tapped, 1 or 2.
  FIELD(int, EventAddPos)
  FIELD(int, EventAddType)
  FIELD(int, EventType)
  FIELD(int, EventIcon)
  FIELD(std::string, EventDesc)
  Dictionary<NewHaomenStatusListVo> statusListDic;  // by index

  bool haomenNormalEvent(int type, Call<> done) {
    return post(1458, {{"type", type}}, &Self::onHaomenNormalEventCb, done);
  }
  bool haomenBossEvent(int type, Call<> done) { return post(1459, {{"type", type}}, done); }

  // ---- viewing another club
  FIELD(std::string, TeamName)
  FIELD(int, TeamIcon)
  FIELD(int, Vip)
  FIELD(int, Level)
  FIELD(int, Privilege)
  FIELD(int, FormatId)
  FIELD(int, CoachId)
  FIELD(int, JerseysId)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  Dictionary<PlayerInstanceVo> playerListDic;  // by position

  bool haomenChakan(Call<> done) { return view(1160, {}, done); }  // views the present opponent
  bool clubChakan(const std::string& uid, Call<> done) { return view(1175, {{"friendUid", uid}}, done); }
  bool soStadiumChakan(int positionId, Call<> done) { return view(1699, {{"positionId", positionId}}, done); }
  bool clanChakan(const std::string& uid, Call<> done) { return view(1734, {{"corpsUid", uid}}, done); }
  bool clanTuiGuangChakan(int businessId, Call<> done) { return view(2028, {{"businessId", businessId}}, done); }

  FriendVo club(const std::string& uid) const;  // returns the viewed club, without its honours
  ShownLineup shown() const;

 private:
  bool view(int command, const Parameters& parameters, Call<> done) {
    return post(command, parameters, &Self::onHaomenChakanCb, done);
  }
  void onHaomenEnterCb(const Json::Value& data);
  void onHaomenAwardCb(const Json::Value& data);
  void onHaomenZhanliCb(const Json::Value& data);
  void onHaomenHuanrenCb(const Json::Value& data);
  void onHaomenNormalEventCb(const Json::Value& data);
  void onHaomenChakanCb(const Json::Value& data);
  void readActions(const Json::Value& data);

  // These fail if the response has no such list. They return false after calling fail().
  bool readAwards(Dictionary<GoodsExVo>& into, const Json::Value& data, const char* name);
  template <class R>
  bool readNeeded(Dictionary<R>& into, const Json::Value& data, const char* name, FieldsOf<R> fields,
                  int R::*key = nullptr);
};
