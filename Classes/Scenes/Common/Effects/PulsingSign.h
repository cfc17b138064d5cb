#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

// How an empty slot asks to be filled.
inline void pulseSign(Node& sign) {
  sign.stopActions();
  sign.run(act::forEver(act::sequence({act::scaleTo(0.3f, 0.9f), act::scaleTo(0.2f, 1)})));
}

// A picture that pulses whenever it is on stage.
//   slot->add(make<PulsingSign>("add.png"));
class PulsingSign : public Sprite {
 public:
  using Sprite::Sprite;
  void onEnter() override {
    Sprite::onEnter();
    pulseSign(*this);
  }
};
