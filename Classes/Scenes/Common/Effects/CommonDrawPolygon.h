#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// A filled shape that follows the finger. The touches also reach the nodes below.
class CommonDrawPolygon : public Layer {
 public:
  bool init() override;
  bool touchBegan(const Touch&) override { return true; }
  void touchMoved(const Touch& touch) override { shape_->setPosition(toOwn(touch.now)); }

 private:
  DrawNode* shape_ = nullptr;
};
