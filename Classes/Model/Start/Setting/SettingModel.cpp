#include "Model/Start/Setting/SettingModel.h"

#include "Model/Start/Notices/Notices.h"
#include "Util/Team/UserData.h"

void SettingModel::onStatusCb(const Json::Value& data) {
  static constexpr FieldOf<SettingModel> kStatus[] = {FIELDS(SettingModel, EmailStatus, Email, CustomerUrl),
                                                      {"official", &SettingModel::mOfficialStatus},
                                                      {"awardStatus", &SettingModel::mEmailAwardStatus}};
  read(*this, data, kStatus);
  // A response without this member must not lift the limits for a minor.
  if (!member(data, "realNameStatus").isNull()) user().setRealNameStatus(integer(data, "realNameStatus"));
  readSkins(data);
}

void SettingModel::onBindEmailCb(const Json::Value& data) {
  static constexpr FieldOf<SettingModel> kBound[] = {FIELDS(SettingModel, Email)};
  read(*this, data, kBound);
}

void SettingModel::readSkins(const Json::Value& data) {
  static constexpr FieldOf<SkinVo> kSkin[] = {FIELDS(SkinVo, Type, SkinStatus, Name)};
  setNewSkinType(integer(data, "newSkinType"));
  readList(skinDic, member(data, "skinList"), kSkin, &SkinVo::mType);
}

void SettingModel::onNoticeInfoCb(const Json::Value& data) { readNotices(data, noticeDic); }
