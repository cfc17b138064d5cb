#pragma once
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

// The light that runs round what stands out: a card of the own club, a piece that suits, a prize that waits.
inline void runHeadGlow(Sprite& light) {
  constexpr int kGlow = 100;
  if (!frameAnimations::find("headeft")) frameAnimations::addFile("headeft.xml");
  light.stopAction(kGlow);
  if (const Ref<Action> round = frameAnimations::action("headeft")) light.run(act::forEver(round), kGlow);
}
