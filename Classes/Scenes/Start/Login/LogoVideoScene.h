#pragma once
#include "Control/BaseLayer.h"

// The opening video. The app that contains the game plays it.
class LogoVideoScene : public BaseLayer {
 public:
  static Ref<Scene> scene() { return sceneOf<LogoVideoScene>(); }
  void onEnter() override;

 private:
  void onVideoEnd();
};
