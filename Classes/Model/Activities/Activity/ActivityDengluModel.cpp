#include "Model/Activities/Activity/ActivityDengluModel.h"

#include "Model/Readers/Gained.h"

void ActivityDengluModel::onGetDengluListCb(const Json::Value& data) {
  static constexpr Field kLoginDay[] = {FIELDS(SignInfoVo, Id, Day, Status)};
  setDay(integer(data, "day"));
  if (member(data, "siginList").isNull()) return void(fail());
  for (const Json::Value& entry : list(data, "siginList")) {
    if (member(entry, "awardList").isNull()) return void(fail());
    SignInfoVo& day = *signInfoArray.emplace_back(make<SignInfoVo>());
    read(day, entry, kLoginDay);
    parseCommonAward(list(entry, "awardList"), day.awardDic);
  }
}

void ActivityDengluModel::onSignInCb(const Json::Value& data) {
  if (member(data, "list").isNull()) return void(fail("list error"));
  readGained(list(data, "list"), signAwardDic);
}
