#pragma once
#include "engine/scene/layer.h"

class UpdateBar;

// A progress bar over the login screen, shown once after the player has chosen other pictures. Nothing is downloaded.
class AuditResourceUpdateScene : public Layer {
 public:
  static void show();
  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch&) override { return true; }

 private:
  void update(float seconds);
  UpdateBar* bar_ = nullptr;
  float progress_ = 0;
};
