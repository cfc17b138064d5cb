#pragma once
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

// Moves a light around something special: a card of the user's own club, suitable equipment, a prize to claim.
inline void runHeadGlow(Sprite& light) {
  constexpr int kGlow = 100;
  if (!frameAnimations::find("headeft")) frameAnimations::addFile("headeft.xml");
  light.stopAction(kGlow);
  if (const Ref<Action> round = frameAnimations::action("headeft")) light.run(act::forEver(round), kGlow);
}
