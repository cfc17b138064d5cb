#pragma once
#include <array>

struct PlayerInstanceVo;

// Which kinds of training a card offers.
namespace cardTraining {

enum Way { LevelUp, Remould, NewRemould, Breach, Evolve, Sublime, Promote, Develop, kWays };

enum class Offer {
  Hidden,
  Open,
  Locked,
  Max,      // training is complete
  MaxOpen,  // training is complete, but its screen can still be opened
};
using Offers = std::array<Offer, kWays>;

struct Facts {
  int level = 1, star = 1, gradation = 0;
  bool sublimedFully = false;
  bool evolveOpen = true, sublimeOpen = true, promoteOpen = true, developOpen = true;  // unlocked by the team's level
  bool remoulds = false, remouldDone = false;  // by the plain remould, the senior one or both
  bool newRemould = false;
  bool breaches = false, breachLeft = false;
};

Facts factsOf(const PlayerInstanceVo& player);
Offers offersFor(const Facts& facts);
// Offers for a squad that can't train. Nothing is locked, since a tap on any button only shows the reason.
Offers refusedOffers(const PlayerInstanceVo& player, int teamLevel);

}  // namespace cardTraining
