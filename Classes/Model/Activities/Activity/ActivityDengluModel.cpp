/*
 * Reads the days of the login list and the goods gained by signing in, and reports a failure if a
 * list that the response must have is missing.
 */
#include "Model/Activities/Activity/ActivityDengluModel.h"

#include "Model/Readers/Gained.h"
#include "Model/Readers/Lists.h"

void ActivityDengluModel::onGetDengluListCb(const Json::Value& data) {
  static constexpr FieldOf<SignInfoVo> kLoginDay[] = {FIELDS(SignInfoVo, Id, Day, Status)};
  setDay(integer(data, "day"));
  if (!hasList(data, "siginList")) return void(fail());
  for (const Json::Value& entry : list(data, "siginList")) {
    // Checked before the day is added, so a day without rewards leaves no half-filled row; the
    // days before it stay.
    if (!hasList(entry, "awardList")) return void(fail());
    SignInfoVo& day = *signInfoArray.emplace_back(make<SignInfoVo>());
    read(day, entry, kLoginDay);
    parseCommonAward(list(entry, "awardList"), day.awardDic);
  }
}

void ActivityDengluModel::onSignInCb(const Json::Value& data) {
  if (!hasList(data, "list")) return void(fail("list error"));
  readGained(list(data, "list"), signAwardDic);
}
