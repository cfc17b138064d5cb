#pragma once
#include "Model/Grounds/Facility/FacilityModel.h"

// The assistant coach centres, which make training cards.
class TaFacilityModel : public FacilityModel {
 public:
  FIELD(int, AddCardNum)  // number of cards just collected

  bool getList(Call<> done) { return post(2137, &TaFacilityModel::onGetListCb, done); }
  // Claiming and speeding up share a command: the server decides by what the centre holds.
  bool facilityOperate(Operation operation, int id, Call<> done) {
    setFacilityId(id);
    return post(operation == kStart ? 2138 : 2139, {{"centerId", id}}, &TaFacilityModel::onfacilityOperateCb, done);
  }
  bool getAllFacCard(Call<> done) { return post(2140, &TaFacilityModel::onGetAllFacCard, done); }

 private:
  void onGetAllFacCard(const Json::Value& data) { setAddCardNum(integer(data, "addNum")); }
};
