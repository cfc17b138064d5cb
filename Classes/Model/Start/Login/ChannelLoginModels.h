#pragma once
#include "Net/BaseModel.h"

// Exchange the login at a store channel for the game's own account and session, at the account server. This build uses
// UC; the other models are for builds of other stores.
class ChannelLoginModel : public BaseModel {
 public:
  FIELD(std::string, UcAccountId)  // account at the channel, or "0"

 protected:
  using Reader = void (ChannelLoginModel::*)(const Json::Value&);
  // Without a reader it reads the usual response: account, session, and whether the account is marked for deletion.
  bool exchange(const char* path, const Parameters& parameters, Call<> done, Reader reader = nullptr,
                RequestMode show = Loading);
  void onGetUserInfoCb(const Json::Value& data);
  void readAccount(const Json::Value& data);
};

struct UCLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& sid, Call<> done) { return exchange("ucGetUserInfo", {{"sid", sid}}, done); }
};

struct TencentLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& openId, const std::string& openKey, const std::string& platform,
                   const std::string& ysdkEnv, Call<> done) {
    return exchange("kqqqGetUserInfo",
                    {{"openId", openId}, {"openKey", openKey}, {"platForm", platform}, {"ysdkEnv", ysdkEnv}}, done);
  }
};

struct QQLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& openId, Call<> done) {
    return exchange("qqGetUserInfo", {{"openId", openId}}, done);
  }
};

class QihooLoginModel : public ChannelLoginModel {
 public:
  FIELD(std::string, QihooUid)
  FIELD(std::string, QihooName)
  FIELD(std::string, QihooArea)
  FIELD(std::string, QihooNick)
  FIELD(std::string, QihooAvatar)
  bool getUserInfo(const std::string& accessToken, Call<> done);
  bool getQihooAccessToken(const std::string& authCode, Call<> done);

 private:
  void onUserCb(const Json::Value& data);
  void onGetAccessTokenCb(const Json::Value& data) { setAccessToken(text(data, "accessToken")); }
};

struct MiLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& uid, const std::string& session, Call<> done) {
    return exchange("xiaomiGetSession", {{"uid", uid}, {"session", session}}, done);
  }
};

struct VivoLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& authToken, Call<> done) {
    return exchange("vivoGetUserInfoKQ3", {{"accessToken", authToken}}, done);
  }
};

struct KekeLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& token, const std::string& ssoid, Call<> done) {
    return exchange("oppoGetSsoid", {{"token", token}, {"ssoid", ssoid}}, done);
  }
};

struct MeizuLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& uid, const std::string& sessionId, Call<> done) {
    return exchange("mzGetUserInfo", {{"mzUid", uid}, {"sessionId", sessionId}}, done);
  }
};

struct BaiduLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& token, Call<> done) {
    return exchange("baiduGetUserInfo", {{"accessToken", token}}, done);
  }
};

class TongbuLoginModel : public ChannelLoginModel {
 public:
  FIELD(int, IsNew)
  // The next two fields are login of the bound game account.
  FIELD(int, BindingUid)
  FIELD(std::string, BindingToken)
  FIELD(int, Status)  // 1: the bound account was new
  bool getUserInfo(const std::string& session, Call<> done);
  bool snsInfobindOfficial(int uid, const std::string& userName, const std::string& password, Call<> done);
  bool snsInfobindStatus(int uid, Call<> done);

 private:
  void onUserCb(const Json::Value& data);
  void onSnsInfobindOfficial(const Json::Value& data);
  void onSnsInfobindStatus(const Json::Value&) {}
};
