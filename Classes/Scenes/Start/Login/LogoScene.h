#pragma once
#include "Control/BaseLayer.h"
#include "Control/GmProgressHUD.h"
#include "Model/Start/Update/UpdateModel.h"
#include "Net/Pending.h"
#include "Util/Phone/App.h"

// The first screen. While the logo plays it asks the app for its version, the update service whether the game may
// start, and for the list of servers.
class LogoScene : public BaseLayer {
 public:
  static Ref<Scene> scene();
  bool init() override;
  void onEnter() override;

  // Builds for other stores have the app updated in the store's own way, may begin with a video, and may report which
  // phone an advertisement has brought.
  static void yingyongbaoUpdate(const std::string& text) { app::yybUpdate(text); }
  static void sdkAppUpdate(const std::string& text) { app::sdkAppUpdate(text); }
  static void sllUpdate(const std::string& text) { app::sllUpdate(text); }
  void umengCheckUpdate();  // answers as "checkUpdate"
  static void jumpToVideoPlay();
  void addDevInfo(int channelId, const std::string& deviceId);

 private:
  void onAgreeProCb(Object* agreed);
  void getAppInfo();
  void onGetAppInfoCb(Object* message);
  void getUpdateInfo();
  void onGetUpdateInfoCb(UpdateModel& model);
  void onCheckUpdateCb(Object* message);
  void onAddDevInfoCb() {}
  void getServerList();
  void onGetServerListCb(UpdateModel& model);
  static void saveServerList(const Dictionary<ServerListVo>& servers);
  static void addDeviceRecord(int channelId, const std::string& deviceId);

  Pending<UpdateModel> updateModel_, devInfoModel_;
  Ref<GmProgressHUD> progressHud_;  // while the app looks for an update of its own
  int channelId_ = -1;
  std::string version_, md5_, deviceId_;
};
