#pragma once
#include "Control/BaseLayer.h"
#include "Control/GmControl.h"

class UserProtoItem;

// The login at the store's channel, which the app around the game does.
class QihooCoverScene : public BaseLayer {
 public:
  static Ref<Scene> scene(int loginType);  // 0: starts the channel's part of the app first
  explicit QihooCoverScene(int loginType) : loginType_(loginType) {}
  bool init() override;
  void onEnter() override;

 private:
  void onAgreeProCb(Object* agreed);
  void doLaterLogin();
  void onUcLoginAfterInit();
  void ucLogin();
  void onLoginCancelled();
  void onGetUcSid(Object* message);

  int loginType_;
  bool started_ = false;
  Label* loading_ = nullptr;
  ControlButton* login_ = nullptr;
  UserProtoItem* agreement_ = nullptr;
};
