/*
 * Declares the update screen that follows the one for the databases and downloads a new version at
 * once, without asking the player or looking at its size.
 */
#pragma once
#include "Scenes/Start/Update/UpdateScreen.h"

// Updates the match scripts and starts them.
class EngineResourceUpdateScene : public UpdateScreen {
 public:
  static Ref<Scene> scene();
  void onEnter() override;

 private:
  void askVersion() override;
  void onGetResourceVerCb(UpdateModel& model);
  static void seedVersion();
  std::string progressText(int percent) const override;
  void onNew(int) override { download(); }
  void onNetworkError() override;
  void onDone() override;
  void loadLuaEngine();
  void jumpToLoginScene();
};
