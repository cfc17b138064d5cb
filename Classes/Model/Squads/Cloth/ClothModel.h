#pragma once
#include "Data/Records/ClothInfoVo.h"
#include "Net/BaseModel.h"

// Requests for the kits of a squad: to list, put on, make and evolve them.
class ClothModel : public BaseModel {
 public:
  FIELD(int, Num)  // after an evolution: the pieces left, and the new level
  FIELD(int, Level)
  Dictionary<ClothInfoVo> clothDic;  // 0, 1, 2 ... in the server's order

  bool bag(Call<> done) { return post(1607, &ClothModel::bagCb, done); }
  bool use(int debrisId, Call<> done) { return post(1609, {{"debrisId", debrisId}}, done); }
  bool evlove(int debrisId, Call<> done) { return post(1608, {{"debrisId", debrisId}}, &ClothModel::evloveCb, done); }

  // ---- other squads
  bool use2(int debrisId, Call<> done) { return post(1748, {{"debrisId", debrisId}}, &ClothModel::useCb, done); }
  bool nationBag(Call<> done);                // for the promotion melee's squad, other commands are sent
  bool nationUse(int debrisId, Call<> done);  // the caller has to update the worn kit
  bool bwcBag(Call<> done) { return post(1894, &ClothModel::bagCb, done); }
  bool bwcUse(int debrisId, Call<> done) { return post(2079, {{"debrisId", debrisId}}, &ClothModel::bwcUseCb, done); }

 private:
  void bagCb(const Json::Value& data);
  void useCb(const Json::Value& data);
  void bwcUseCb(const Json::Value& data);
  void evloveCb(const Json::Value& data);
};
