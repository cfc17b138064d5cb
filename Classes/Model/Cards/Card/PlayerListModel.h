#pragma once
#include <array>
#include <map>

#include "Net/BaseModel.h"

struct HonourPlayerVo;
struct PlayerInstanceVo;

// Requests for the owned players. A screen that only needs an up-to-date list uses FreshSquad.
class PlayerListModel : public BaseModel {
 public:
  Dictionary<PlayerInstanceVo> playerListDic;        // by instance id
  Dictionary<PlayerInstanceVo> honourPlayerListDic;  // by honour id
  Dictionary<HonourPlayerVo> honourDataListDic;      // by honour id

  // Loads all cards. The remould choices, the academy, the honour players and the tutors are written into team state.
  bool getPlayerList(Call<> done) { return post(1025, &PlayerListModel::onGetPlayerListCb, done, Asking); }
  bool getHonourPlayerList(Call<> done) { return post(2202, &PlayerListModel::onGetHonourPlayerListCb, done); }
  // Loads the condition and the injuries of all cards, and the academy, into team state.
  bool getPlayerZhuangtai(Call<> done);
  bool getNewWoundList(Call<> done);  // players who were injured recently

  // To be called after a success: replace the list in team state, and mark it as up to date.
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

  std::map<long long, Condition> conditionsAtRequest_;  // conditions when the request was sent, by instance id
};
