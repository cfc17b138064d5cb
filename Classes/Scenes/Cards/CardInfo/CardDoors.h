#pragma once
#include "engine/base/call.h"

// Arguments of the doors to the screens that open from a card.

// For the screens that work on one player:
//   "NewReinforceLayer" (tab 0 level, 1 evolution, 4 promotion, 5 sublimation), "NewDevelopLayer",
//   "PlayerRemouldLayer", "NewRemouldLayer", "BreachLayer", "InfirmaryLayer" (lists him first),
// and, with the id of an honour player:
//   "HorReinforceLayer" (tab 0 level, 1 star), "HorAdvancedLayer",
//   "HorPlayerBindLayer" (tab 1: he stays while a squad player is chosen for him).
struct PlayerWish {
  long long id = 0;
  int tab = 0;
  Call<Object*> changed{};  // called after each success; the new remould passes the player's id in a Box<long long>
  Call<> left{};            // called after the back bar has closed the screen
};
