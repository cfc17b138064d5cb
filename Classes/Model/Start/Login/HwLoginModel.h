#pragma once
#include "Model/Start/Login/ChannelLoginModels.h"

// One of the game accounts behind a Huawei login.
struct HwAccVo : BaseObject {
  FIELD(int, Uid)
  FIELD(int, BindingUid)
  FIELD(std::string, SnsId)  // id that the player sees
};

// A Huawei login may have several game accounts, which can be bound to each other.
class HwLoginModel : public ChannelLoginModel {
 public:
  FIELD(int, Result)  // 1: verified
  FIELD(int, AccStatus)
  FIELD(int, BindingStatus)
  std::vector<Ref<HwAccVo>> accList;

  bool checkHwUserInfo(const std::string& playerId, const std::string& playerLevel, const std::string& ts,
                       const std::string& playerSSign, const std::string& openIdSign, const std::string& openId,
                       Call<> done);
  bool verifyHwAuthSign(const std::string& playerId, const std::string& hwTs, const std::string& gameAuthSign,
                        Call<> done);
  bool getHWAccInfoList(int hwUid, Call<> done);
  bool getHWAccInfoToken(int hwUid, Call<> done);
  bool getHWAccInfoBinding(const std::string& snsId, const std::string& bindingSnsId, Call<> done);
  bool getUserInfo(const std::string& name, const std::string& userId, Call<> done);
  bool verifyAccessToken(const std::string& accessToken, Call<> done);

 private:
  void onCheckHwUserInfo(const Json::Value& data);
  void onVerify(const Json::Value& data) { setResult(integer(data, "succ")); }
  void onHWAccInfoList(const Json::Value& data);
  void onHWAccInfoToken(const Json::Value& data);
  void onHWAccInfoBinding(const Json::Value&) {}
};
