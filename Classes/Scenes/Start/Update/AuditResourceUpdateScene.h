#pragma once
#include "engine/scene/layer.h"

class UpdateBar;

// Over the login screen, once after the player has chosen other pictures: a bar that only takes a moment.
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
