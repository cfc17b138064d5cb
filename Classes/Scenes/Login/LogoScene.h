#pragma once
#include "Control/BaseLayer.h"
#include "Model/UpdateModel.h"
#include "Net/Pending.h"

// The first screen. While the logo plays it asks the app for its version, the update service whether the game may
// start, and for the list of servers.
class LogoScene : public BaseLayer {
 public:
  static Ref<Scene> scene();
  bool init() override;
  void onEnter() override;

 private:
  void onAgreeProCb(Object* agreed);
  void getAppInfo();
  void onGetAppInfoCb(Object* message);
  void getUpdateInfo();
  void onGetUpdateInfoCb(UpdateModel& model);
  void onCheckUpdateCb(Object* message);
  void getServerList();
  void onGetServerListCb(UpdateModel& model);
  static void saveServerList(const Dictionary<ServerListVo>& servers);
  static void addDeviceRecord(int channelId, const std::string& deviceId);

  Pending<UpdateModel> updateModel_;
  int channelId_ = -1;
  std::string version_, md5_, deviceId_;
};
