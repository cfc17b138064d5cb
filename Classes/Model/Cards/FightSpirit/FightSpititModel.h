#pragma once
#include "Net/BaseModel.h"

struct FightSpiritVo;
struct PlayerInstanceVo;

// Replaces the contents of "spirits". "players" are those who may wear them.
void readSpirits(const Json::Value& entries, Dictionary<FightSpiritVo>& spirits,
                 const Dictionary<PlayerInstanceVo>& players);
// Does the same for the spirits of the user's club.
void readClubSpirits(const Json::Value& entries);

// Requests for fight spirits. Only the list is written into team state; the caller has to apply other changes.
class FightSpititModel : public BaseModel {
 public:
  enum Reach { One = 0, OneKey = 1 };  // OneKey: the server chooses the spirits, and the id is 0

  FIELD(int, ProNum1)  // ProNum1 and ProNum2: the club's counts of the lower and of the higher experience item
  FIELD(int, ProNum2)
  FIELD(std::string, WearIds)  // ids joined by "-"
  FIELD(int, Zhanli)
  FIELD(int, Exp)
  FIELD(int, Star)
  FIELD(int, CoinPrice)  // for each unit of material

  bool getFightSpiritList(Call<> done) { return post(2264, &FightSpititModel::listCb, done); }
  bool wearFightSpirit(long long wearId, long long playerId, int type, int layerType, Call<> done) {
    return change(2265, wearId, playerId, type, layerType, done);
  }
  bool evolute(long long wearId, long long playerId, int less, int high, const std::string& soul, Call<> done) {
    return post(2266, {{"wearId", wearId}, {"playerId", playerId}, {"less", less}, {"high", high}, {"soul", soul}},
                &FightSpititModel::evoluteCb, done);
  }
  bool unload(long long wearId, long long playerId, int type, int layerType, Call<> done) {
    return change(2267, wearId, playerId, type, layerType, done);
  }
  bool getEvoluteInfo(Call<> done) { return post(2268, &FightSpititModel::evoluteInfoCb, done); }

 private:
  bool change(int command, long long wearId, long long playerId, int type, int layerType, Call<> done);
  void listCb(const Json::Value& data);
  void changeCb(const Json::Value& data);
  void evoluteCb(const Json::Value& data);
  void evoluteInfoCb(const Json::Value& data);
};
