#pragma once
#include <array>
#include <map>

#include "Net/BaseModel.h"

struct HonourPlayerVo;
struct PlayerInstanceVo;

// The owned players as the server sees them. A screen that only needs them up to date holds a FreshSquad.
class PlayerListModel : public BaseModel {
 public:
  Dictionary<PlayerInstanceVo> playerListDic;        // instance id
  Dictionary<PlayerInstanceVo> honourPlayerListDic;  // honour id
  Dictionary<HonourPlayerVo> honourDataListDic;      // honour id

  // All cards. The remould choices, the academy, the honour players and the tutors go straight into team state.
  bool getPlayerList(Call<> done) { return post(1025, &PlayerListModel::onGetPlayerListCb, done, Asking); }
  bool getHonourPlayerList(Call<> done) { return post(2202, &PlayerListModel::onGetHonourPlayerListCb, done); }
  // The condition and the injuries of all cards, and the academy, written into the team state.
  bool getPlayerZhuangtai(Call<> done);
  bool getNewWoundList(Call<> done);  // those who got hurt lately

  // After a success: the list takes the place of the one in team state, which is then up to date.
  void takePlayers() const;
  void takeHonourPlayers() const;

 private:
  using Condition = std::array<long long, 5>;
  static Condition conditionOf(const PlayerInstanceVo& card);
  void noteConditions();
  void takeCondition(long long id, const Json::Value& entry, Fields<PlayerInstanceVo> fields);
  void onGetPlayerListCb(const Json::Value& data);
  void onGetHonourPlayerListCb(const Json::Value& data);
  void onGetNewWoundListCb(const Json::Value& data);
  void onGetPlayerZhuangtaiCb(const Json::Value& data);

  std::map<long long, Condition> asked_;  // by instance id, when the question was sent
};
