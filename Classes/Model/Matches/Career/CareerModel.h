#pragma once
#include "Net/BaseModel.h"

// The user's progress on the world map of the club career.
class CareerModel : public BaseModel {
 public:
  FIELD(int, CountryId)  // id of the furthest country that the user has reached

  bool getCareerCountryId(Call<> done) { return post(1048, &CareerModel::onCountryCb, done); }

 private:
  void onCountryCb(const Json::Value& data) { setCountryId(integer(data, "categoryId")); }
};
