#pragma once
#include "Control/BaseLayer.h"
#include "Control/GmProgressHUD.h"
#include "Model/Start/Update/UpdateModel.h"
#include "Net/Pending.h"
#include "Util/Phone/App.h"

// The first screen. While the logo is animated, the game gets the app's version, asks the update service whether it may
// start, and loads the list of servers.
class LogoScene : public BaseLayer {
 public:
  static Ref<Scene> scene();
  bool init() override;
  void onEnter() override;

  // For builds of other stores. Some update the app in the store's own way, begin with a video, or report which phone
  // an advertisement has reached.
  static void yingyongbaoUpdate(const std::string& text) { app::yybUpdate(text); }
  static void sdkAppUpdate(const std::string& text) { app::sdkAppUpdate(text); }
  static void sllUpdate(const std::string& text) { app::sllUpdate(text); }
  void umengCheckUpdate();  // the result is the notification "checkUpdate"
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
  Ref<GmProgressHUD> progressHud_;  // shown while the app looks for an update of its own
  int channelId_ = -1;
  std::string version_, md5_, deviceId_;
};
