#pragma once
#include "Net/BaseModel.h"

// The assistant coach centres, which make training cards.
class TaFacilityModel : public BaseModel {
 public:
  FIELD(int, AddCardNum)  // just collected

  bool getAllFacCard(Call<> done) { return post(2140, &TaFacilityModel::onGetAllFacCard, done); }

 private:
  void onGetAllFacCard(const Json::Value& data) { setAddCardNum(integer(data, "addNum")); }
};
