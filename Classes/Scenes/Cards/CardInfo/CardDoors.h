#pragma once
#include "engine/base/call.h"

// What the screens that a card leads to get at their doors.

// A screen that works on one player:
//   "NewReinforceLayer" (tab 0 level, 1 evolution, 4 promotion, 5 sublimation), "NewDevelopLayer",
//   "PlayerRemouldLayer", "NewRemouldLayer", "BreachLayer", "InfirmaryLayer" (he comes first),
// and, with the id of an honour player,
//   "HorReinforceLayer" (tab 0 level, 1 star), "HorAdvancedLayer", "HorPlayerBindLayer" (tab: its click status).
struct PlayerWish {
  long long id = 0;
  int tab = 0;
  Call<Object*> changed{};  // after each success; the new remould hands over the player's id in a Box<long long>
  Call<> left{};            // after the screen has closed itself by its back bar
};
