#pragma once
#include "Control/BaseLayer.h"
#include "Model/ChannelLoginModels.h"
#include "Net/Pending.h"

// Between the store channel's login and the choice of a server: gets the game's own account and session.
class UCLoginScene : public BaseLayer {
 public:
  static Ref<Scene> scene() { return sceneOf<UCLoginScene>(); }
  bool init() override;
  void onEnter() override;

 private:
  void askUserInfo();
  void onGetUserInfoCb(UCLoginModel& model);
  Pending<UCLoginModel> model_;
};
