#pragma once
#include "Net/BaseModel.h"

// Stamina drinks for one player, or for several.
class TiliModel : public BaseModel {
 public:
  FIELD(int, PropNum)  // drinks left
  FIELD(int, Tili)
  // Type 1 uses one drink, type 2 as many as are needed.
  bool addTili(long long playerId, int type, Call<> done) { return addTili(std::to_string(playerId), type, done); }
  bool addTili(const std::string& playerIds, int type, Call<> done) {
    return post(1290, {{"playerId", playerIds}, {"type", type}}, &TiliModel::onAddTiliCb, done);
  }

 private:
  void onAddTiliCb(const Json::Value& data) {
    if (member(data, "power").isNull()) return void(fail());
    setPropNum(integer(data, "propNum"));
    setTili(integer(data, "power"));
  }
};
