#pragma once
#include "Scenes/Start/Update/UpdateScreen.h"

// Updates the databases. On mobile data, the player is asked first.
class ResourceUpdateScene : public UpdateScreen {
 public:
  static Ref<Scene> scene();
  void onEnter() override;

 private:
  static void checkDb();
  void askVersion() override;
  void onGetResourceVerCb(UpdateModel& model);
  std::string progressText(int percent) const override;
  void onNew(int kilobytes) override;
  void onNetworkError() override;
  void onDone() override;
  void updateCancelCallback();
};
