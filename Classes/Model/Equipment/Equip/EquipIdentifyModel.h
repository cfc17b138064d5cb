#pragma once
#include "Net/BaseModel.h"

// The one further attribute that a piece gets by identification. Team state is the caller's business.
class EquipIdentifyModel : public BaseModel {
 public:
  static constexpr int kRandomWash = 1, kFixedWash = 2;  // the latter keeps the attribute and rolls only its value

  FIELD(int, PropNum)  // held of the material that was spent
  FIELD(int, AddType)
  FIELD(int, AddValue)
  FIELD(int, WashCount)  // rolls made on the piece so far
  FIELD(int, MaxValue)   // that the rolled attribute can reach

  bool getIdentifyEquipe(long long eqId, Call<> done) {
    return post(2019, {{"eqId", eqId}}, &EquipIdentifyModel::parseData, done);
  }
  // The piece keeps what it has until the new roll is saved.
  bool getIdentifyWashEquipe(long long eqId, int type, Call<> done) {
    return post(2020, {{"eqId", eqId}, {"type", type}}, &EquipIdentifyModel::parseData, done);
  }
  bool getIdentifySaveEquipe(long long eqId, Call<> done) {
    return post(2021, {{"eqId", eqId}}, &EquipIdentifyModel::parseRoll, done);
  }

 private:
  void parseData(const Json::Value& data);
  void parseRoll(const Json::Value& data);
};
