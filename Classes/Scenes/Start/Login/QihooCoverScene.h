#pragma once
#include "Control/BaseLayer.h"
#include "Control/GmControl.h"
#include "Model/Start/Login/HwLoginModel.h"
#include "Net/Pending.h"

class UserProtoItem;
struct IpcMsg;
struct StoreChannel;

// The login at the store's channel, which the app around the game does.
class QihooCoverScene : public BaseLayer {
 public:
  static Ref<Scene> scene(int loginType);  // 0: starts the channel's part of the app first
  explicit QihooCoverScene(int loginType) : loginType_(loginType) {}
  bool init() override;
  void onEnter() override;
  void onLoginCancelled();  // offers it again

  // ---- for builds of other stores
  void login(const StoreChannel& channel);  // with the numbers that some of them want from the game
  void onGetUserInfo(const StoreChannel& channel, const IpcMsg& told);
  void onRealNameStatusCb(Object* message);          // the player's age
  void onGetHwUserInfo(const IpcMsg& told);          // of an older Huawei SDK: name, account
  void verifyHwAuthSign(const IpcMsg& told);         // Huawei's: account, time, signature
  void verifyAccessToken(const std::string& token);  // Huawei's too; the game goes on with a good one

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
  const StoreChannel* channel_ = nullptr;  // whose login waits for the player's age
  Pending<HwLoginModel> hwModel_;
};
