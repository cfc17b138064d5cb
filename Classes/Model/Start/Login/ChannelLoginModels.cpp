/*
 * Logs in through a store channel by posting its credentials to the account server and storing the
 * account that comes back. Requests go through exchange(), which joins the address and the path
 * and picks the reader for the response. The readers for user data build on onGetUserInfoCb() and
 * then fill channel fields from a table, while a Qihoo login can first trade an authorization code
 * for an access token.
 */
#include "Model/Start/Login/ChannelLoginModels.h"

#include "Base/ConfigInfo.h"
#include "Util/Team/UserData.h"

namespace {

using Qihoo = QihooLoginModel;
constexpr FieldOf<Qihoo> kQihoo[] = {{"qihooUserId", &Qihoo::mQihooUid},
                                     {"name", &Qihoo::mQihooName},
                                     {"area", &Qihoo::mQihooArea},
                                     {"nick", &Qihoo::mQihooNick},
                                     {"avatar", &Qihoo::mQihooAvatar}};
constexpr FieldOf<TongbuLoginModel> kBinding[] = {FIELDS(TongbuLoginModel, IsNew, BindingUid, BindingToken, Status)};

}  // namespace

// The path is appended as it stands, so a slash at its end is part of the request. A null reader
// selects onGetUserInfoCb().
bool ChannelLoginModel::exchange(const char* path, const Parameters& parameters, Call<> done, Reader reader,
                                 RequestMode show) {
  return postTo(user().getAccountUrl() + path, parameters,
                {this, reader ? reader : &ChannelLoginModel::onGetUserInfoCb}, std::move(done), show);
}

void ChannelLoginModel::onGetUserInfoCb(const Json::Value& data) {
  readAccount(data);
  ConfigInfo::getInstance()->setLogoutState(integer(data, "logout"));
}

void ChannelLoginModel::readAccount(const Json::Value& data) {
  setUid(integer(data, "uid"));
  setToken(text(data, "token"));
  // An absent or null accountId is stored as "0".
  setUcAccountId(member(data, "accountId").isNull() ? "0" : text(data, "accountId"));
}

// The cast turns a method of the derived class into a pointer to a method of the base. Calling it
// is valid only because exchange() binds it to this same object.
bool QihooLoginModel::getUserInfo(const std::string& accessToken, Call<> done) {
  return exchange("qihooGetUserInfo/", {{"accessToken", accessToken}}, done, static_cast<Reader>(&Qihoo::onUserCb));
}
// The response gives only the access token. The uid and session token come from getUserInfo(),
// which takes that access token.
bool QihooLoginModel::getQihooAccessToken(const std::string& authCode, Call<> done) {
  return exchange("qihooGetToken/", {{"authCode", authCode}}, done, static_cast<Reader>(&Qihoo::onGetAccessTokenCb));
}
void QihooLoginModel::onUserCb(const Json::Value& data) {
  onGetUserInfoCb(data);
  read(*this, data, kQihoo);
}

bool TongbuLoginModel::getUserInfo(const std::string& session, Call<> done) {
  return exchange("tongbuGetUserInfo", {{"session", session}}, done, static_cast<Reader>(&TongbuLoginModel::onUserCb));
}
bool TongbuLoginModel::snsInfobindOfficial(int uid, const std::string& userName, const std::string& password,
                                           Call<> done) {
  return exchange("snsInfobindOfficial", {{"uid", uid}, {"userName", userName}, {"pwd", password}}, done,
                  static_cast<Reader>(&TongbuLoginModel::onSnsInfobindOfficial));
}
bool TongbuLoginModel::snsInfobindStatus(int uid, Call<> done) {
  return exchange("snsInfobindStatus", {{"uid", uid}}, done,
                  static_cast<Reader>(&TongbuLoginModel::onSnsInfobindStatus), Quiet);
}
void TongbuLoginModel::onUserCb(const Json::Value& data) {
  onGetUserInfoCb(data);
  read(*this, data, kBinding);
}
// Calls readAccount() instead of onGetUserInfoCb(), so binding leaves the stored logout state as
// it was.
void TongbuLoginModel::onSnsInfobindOfficial(const Json::Value& data) {
  readAccount(data);
  read(*this, data, kBinding);
}
