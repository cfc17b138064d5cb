#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "engine/net/packageupdater.h"

class GmProgressHUD;
class ListView;

// The release notes, which are downloaded each time.
class VersionInfoPop : public Pop {
 public:
  VersionInfoPop();
  ~VersionInfoPop() override;
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void onSuccess();
  void onError(int error);
  void giveUp();
  void stopWaiting();

  ListView* list_ = nullptr;
  Ref<PackageUpdater> package_;
  Ref<GmProgressHUD> indicator_;
};
