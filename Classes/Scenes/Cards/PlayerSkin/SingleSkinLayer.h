#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// One skin, only to look at.
class SingleSkinLayer : public SubLayer {
 public:
  explicit SingleSkinLayer(int skinId) : skinId_(skinId) {}
  bool init() override;

 private:
  int skinId_;
};
