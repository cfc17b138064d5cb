#pragma once
#include "Control/BaseLayer.h"

// The opening video, which the app around the game plays.
class LogoVideoScene : public BaseLayer {
 public:
  static Ref<Scene> scene() { return sceneOf<LogoVideoScene>(); }
  void onEnter() override;

 private:
  void onVideoEnd();
};
