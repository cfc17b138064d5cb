#pragma once
#include "Net/BaseModel.h"

// Requests about the additional attribute that identification gives to a piece. The caller updates the team state.
class EquipIdentifyModel : public BaseModel {
 public:
  static constexpr int kRandomWash = 1, kFixedWash = 2;  // the latter keeps the attribute and rolls only its value

  FIELD(int, PropNum)  // amount left of the material that was spent
  FIELD(int, AddType)
  FIELD(int, AddValue)
  FIELD(int, WashCount)  // number of rolls made on the piece
  FIELD(int, MaxValue)   // highest value of the rolled attribute

  bool getIdentifyEquipe(long long eqId, Call<> done) {
    return post(2019, {{"eqId", eqId}}, &EquipIdentifyModel::parseData, done);
  }
  // The piece keeps its attribute until the new roll is saved.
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
