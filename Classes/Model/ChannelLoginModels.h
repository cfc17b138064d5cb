#pragma once
#include "Net/BaseModel.h"

// Exchanges the login at a store channel for the game's own account and session, at the account server.
class ChannelLoginModel : public BaseModel {
 public:
  FIELD(std::string, UcAccountId)  // the account at the channel, "0" when it names none

 protected:
  template <class M>
  bool exchange(const char* path, const Parameters& parameters, void (M::*handler)(const Json::Value&), Call<> done,
                Indicator show = Loading) {
    return postTo(accountUrl(path), parameters, {static_cast<M*>(this), handler}, std::move(done), show);
  }
  bool exchange(const char* path, const Parameters& parameters, Call<> done) {
    return exchange(path, parameters, &ChannelLoginModel::onGetUserInfoCb, std::move(done));
  }
  static std::string accountUrl(const char* path);
  void onGetUserInfoCb(const Json::Value& data);
};

struct UCLoginModel : ChannelLoginModel {
  bool getUserInfo(const std::string& sid, Call<> done) { return exchange("ucGetUserInfo", {{"sid", sid}}, done); }
};
