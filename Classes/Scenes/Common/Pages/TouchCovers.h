#pragma once
#include <string>

#include "engine/scene/layer.h"

// Takes every touch while something must not be disturbed. There is one at most.
class TouchDisabled : public Layer {
 public:
  static void show();
  static void hide();
  bool init() override;
  bool touchBegan(const Touch&) override { return true; }
};

// Takes every touch and posts a notification at each tap. There is one at most.
class TouchPostNotify : public Layer {
 public:
  static void show(const std::string& notification);
  static void hide();
  bool init() override;
  void setNotify(const std::string& name) { notification_ = name; }
  bool touchBegan(const Touch&) override { return true; }
  void touchEnded(const Touch&) override;

 private:
  std::string notification_;
};

// Sparks under the finger, all over the game; touches go on to whatever lies below.
class TouchEffectLayer : public Layer {
 public:
  bool init() override;
  bool touchBegan(const Touch& touch) override;
};
