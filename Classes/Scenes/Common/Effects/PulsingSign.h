#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

// Lets a sign pulse, for example on a slot that the player should fill.
inline void pulseSign(Node& sign) {
  sign.stopActions();
  sign.run(act::forEver(act::sequence({act::scaleTo(0.3f, 0.9f), act::scaleTo(0.2f, 1)})));
}

// A picture that pulses while it is on stage.
//   slot->add(make<PulsingSign>("add.png"));
class PulsingSign : public Sprite {
 public:
  using Sprite::Sprite;
  void onEnter() override {
    Sprite::onEnter();
    pulseSign(*this);
  }
};
