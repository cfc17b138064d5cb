#pragma once
#include <array>

struct PlayerInstanceVo;

// Which ways of training a card offers.
namespace cardTraining {

enum Way { LevelUp, Remould, NewRemould, Breach, Evolve, Sublime, Promote, Develop, kWays };

enum class Offer {
  Hidden,
  Open,
  Locked,
  Max,      // nothing is left to do
  MaxOpen,  // the same, but its screen can be looked at
};
using Offers = std::array<Offer, kWays>;

struct Facts {
  int level = 1, star = 1, gradation = 0;
  bool sublimedFully = false;
  bool evolveOpen = true, sublimeOpen = true, promoteOpen = true, developOpen = true;  // by the team's level
  bool remoulds = false, remouldDone = false;  // the plain one, the senior one or both
  bool newRemould = false;
  bool breaches = false, breachLeft = false;
};

Facts factsOf(const PlayerInstanceVo& player);
Offers offersFor(const Facts& facts);
// In a squad that cannot train. Nothing is locked there: an open way answers with the reason.
Offers refusedOffers(const PlayerInstanceVo& player, int teamLevel);

}  // namespace cardTraining
