#pragma once
#include "Data/Records/ClothInfoVo.h"
#include "Net/BaseModel.h"

// The kits of a squad: which there are, putting one on, making and evolving one.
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
  bool nationBag(Call<> done);  // the nation's squad may be that of the promotion melee, with commands of its own
  bool nationUse(int debrisId, Call<> done);  // the screen dresses it
  bool bwcBag(Call<> done) { return post(1894, &ClothModel::bagCb, done); }
  bool bwcUse(int debrisId, Call<> done) { return post(2079, {{"debrisId", debrisId}}, &ClothModel::bwcUseCb, done); }

 private:
  void bagCb(const Json::Value& data);
  void useCb(const Json::Value& data);
  void bwcUseCb(const Json::Value& data);
  void evloveCb(const Json::Value& data);
};
