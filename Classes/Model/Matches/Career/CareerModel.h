#pragma once
#include "Net/BaseModel.h"

// How far the player is on the world map of the club career.
class CareerModel : public BaseModel {
 public:
  FIELD(int, CountryId)  // the furthest one

  bool getCareerCountryId(Call<> done) { return post(1048, &CareerModel::onCountryCb, done); }

 private:
  void onCountryCb(const Json::Value& data) { setCountryId(integer(data, "categoryId")); }
};
