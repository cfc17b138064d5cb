#pragma once
#include "Data/Items/Property.h"
#include "Net/BaseModel.h"

// Requests for the stadium's cheers and for the cheerleaders. Each line of the lineup has a cheerleader, who is
// identified by the line's code: 1 forward, 2 midfield, 4 defence, 8 goal.
class StadiumCheerModle : public BaseModel {
 public:
  // The next two fields: items left after a cheer; -1: not in the response.
  FIELD(int, GrowthNum)
  FIELD(int, BreathNum)
  FIELD(int, Id)
  FIELD(int, CheerleadingLevel)  // the cheerleader's new grade
  PropertyVo prop;               // the item that the new grade has cost, with the number left
  IntDictionary imgDic;          // the chosen pictures, by the line's code

  bool stadiumCheerLevelUp(int boostSplace, int growthType, Call<> done) {
    return post(2259, {{"boostSplace", boostSplace}, {"growthType", growthType}},
                &StadiumCheerModle::onStadiumCheerLevelUpCb, done);
  }
  bool stadiumCheerLevelUpOnekey(int boostSplace, int growthType, int addLevel, Call<> done) {
    return post(2317, {{"boostSplace", boostSplace}, {"growthType", growthType}, {"addLevel", addLevel}},
                &StadiumCheerModle::onStadiumCheerLevelUpCb, done);
  }
  bool cheerleadingLevelUp(int line, Call<> done) {
    return post(2299, {{"pos", line}}, &StadiumCheerModle::onCheerleadingLevelUpCb, done);
  }
  bool cheerleadingLevelUpOnekey(int line, Call<> done) {
    return post(2316, {{"pos", line}}, &StadiumCheerModle::onCheerleadingLevelUpCb, done);
  }
  bool cheerleadingMianInfo(Call<> done) { return post(2301, &StadiumCheerModle::onCheerleadingMianInfoCb, done); }
  bool cheerleadingSelectImg(int line, int picture, Call<> done) {
    return post(2300, {{"pos", line}, {"img", picture}}, done);
  }

 private:
  void onStadiumCheerLevelUpCb(const Json::Value& data);
  void onCheerleadingLevelUpCb(const Json::Value& data);
  void onCheerleadingMianInfoCb(const Json::Value& data);
};
