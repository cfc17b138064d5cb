/*
 * Handles the account server's requests for a Huawei login, all sent through the inherited
 * exchange(). The responses come in different shapes: an account with its binding status, a bare
 * verification result, or a list of game accounts. Requests that share a shape share a reader, so
 * a change to one reader affects each request that uses it.
 */
#include "Model/Start/Login/HwLoginModel.h"

#include "Base/ConfigInfo.h"

namespace {

constexpr FieldOf<HwLoginModel> kStatus[] = {FIELDS(HwLoginModel, AccStatus, BindingStatus)};
constexpr FieldOf<HwAccVo> kHwAccount[] = {FIELDS(HwAccVo, Uid, BindingUid, SnsId)};

}  // namespace

bool HwLoginModel::checkHwUserInfo(const std::string& playerId, const std::string& playerLevel, const std::string& ts,
                                   const std::string& playerSSign, const std::string& openIdSign,
                                   const std::string& openId, Call<> done) {
  return exchange("HWHMSGetAccTokenLoginLCS",
                  {{"playerId", playerId},
                   {"playerLevel", playerLevel},
                   {"ts", ts},
                   {"playerSSign", playerSSign},
                   {"openIdSign", openIdSign},
                   {"openId", openId},
                   {"gameId", -1}},
                  done, static_cast<Reader>(&HwLoginModel::onCheckHwUserInfo));
}
// Stores no account: onVerify() only puts "succ" into Result, so done has to look there.
// verifyAccessToken() writes the same field, and the later response replaces the earlier one.
bool HwLoginModel::verifyHwAuthSign(const std::string& playerId, const std::string& hwTs,
                                    const std::string& gameAuthSign, Call<> done) {
  return exchange("HWgetAccessInfoIsAuth", {{"playerId", playerId}, {"hwTs", hwTs}, {"gameAuthSign", gameAuthSign}},
                  done, static_cast<Reader>(&HwLoginModel::onVerify));
}
bool HwLoginModel::getHWAccInfoList(int hwUid, Call<> done) {
  return exchange("getHWAccInfoList", {{"hwUid", hwUid}}, done, static_cast<Reader>(&HwLoginModel::onHWAccInfoList));
}
bool HwLoginModel::getHWAccInfoToken(int hwUid, Call<> done) {
  return exchange("getHWAccInfoToken", {{"hwUid", hwUid}}, done, static_cast<Reader>(&HwLoginModel::onHWAccInfoToken));
}
// The reader ignores the response, so the account, the statuses and accList aren't updated by it.
bool HwLoginModel::getHWAccInfoBinding(const std::string& snsId, const std::string& bindingSnsId, Call<> done) {
  return exchange("getHWAccInfoBinding", {{"snsId", snsId}, {"bindingSnsId", bindingSnsId}}, done,
                  static_cast<Reader>(&HwLoginModel::onHWAccInfoBinding));
}
// Passing readAccount() replaces the default reader, so the logout state isn't touched. The method
// is protected in the base, and a pointer to it can be formed here only through the name of the
// derived class.
bool HwLoginModel::getUserInfo(const std::string& name, const std::string& userId, Call<> done) {
  return exchange("hwGetUserInfo", {{"name", name}, {"userId", userId}}, done,
                  static_cast<Reader>(&HwLoginModel::readAccount));
}
bool HwLoginModel::verifyAccessToken(const std::string& accessToken, Call<> done) {
  return exchange("hwGetAccessToken", {{"accessToken", accessToken}}, done,
                  static_cast<Reader>(&HwLoginModel::onVerify));
}

// Extends the reader of getHWAccInfoToken(): the account and both statuses are read the same way,
// then the logout state is added.
void HwLoginModel::onCheckHwUserInfo(const Json::Value& data) {
  onHWAccInfoToken(data);
  ConfigInfo::getInstance()->setLogoutState(integer(data, "logout"));
}
void HwLoginModel::onHWAccInfoToken(const Json::Value& data) {
  readAccount(data);
  read(*this, data, kStatus);
}
void HwLoginModel::onHWAccInfoList(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "accList")) {
    // Each entry gets its own record, since accList holds references to the objects and not
    // copies.
    auto account = make<HwAccVo>();
    read(*account, entry, kHwAccount);
    accList.push_back(account);
  }
}
