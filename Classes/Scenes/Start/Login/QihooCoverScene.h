#pragma once
#include "Control/BaseLayer.h"
#include "Control/GmControl.h"
#include "Model/Start/Login/HwLoginModel.h"
#include "Net/Pending.h"

class UserProtoItem;
struct IpcMsg;
struct StoreChannel;

// The login screen of store channels. The app that contains the game does the login itself.
class QihooCoverScene : public BaseLayer {
 public:
  static Ref<Scene> scene(int loginType);  // 0: starts the channel's SDK first
  explicit QihooCoverScene(int loginType) : loginType_(loginType) {}
  bool init() override;
  void onEnter() override;
  void onLoginCancelled();  // offers the login again

  // ---- for builds of other stores
  void login(const StoreChannel& channel);  // opens the channel's login
  void onGetUserInfo(const StoreChannel& channel, const IpcMsg& message);
  void onRealNameStatusCb(Object* message);          // stores the player's age and goes on
  void onGetHwUserInfo(const IpcMsg& message);       // result of an older Huawei SDK: name, account
  void verifyHwAuthSign(const IpcMsg& message);      // result of Huawei's SDK: account, time, signature
  void verifyAccessToken(const std::string& token);  // for Huawei; the game goes on if the token is valid

 private:
  void onAgreeProCb(Object* agreed);
  void doLaterLogin();
  void onUcLoginAfterInit();
  void ucLogin();
  void onGetUcSid(Object* message);
  bool isHuaweiUser(const std::string& account);
  void onVerifyHwAuthSign(HwLoginModel& model);
  void onVerifyAccessToken(HwLoginModel& model);

  int loginType_;
  bool started_ = false;
  Label* loading_ = nullptr;
  ControlButton* login_ = nullptr;
  UserProtoItem* agreement_ = nullptr;
  const StoreChannel* channel_ = nullptr;  // the channel whose login is waiting for the player's age
  Pending<HwLoginModel> hwModel_;
};
