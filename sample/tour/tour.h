#pragma once
#include <set>
#include <string>

#include "sample/tour/album.h"
#include "sample/tour/errands.h"

namespace sample {

// Plays the game by taps alone: first the first evening of a new player, beginning with an empty installation. Then it
// explores every screen that the new player, the manager and the veteran can reach. The errands lead to screens that
// were not found. It stops if a screen blocks all touches.
// "taps": the most for each of the three accounts, after the first evening.
Album playTour(Game& game, const std::string& folder, int taps, std::span<const Errand> errands = Errands::all());

// Carries out only these errands.
Album playErrands(Game& game, const std::string& folder, std::span<const Errand> errands);

// The registered screens that the tour has not reached.
struct Others {
  Album album;                   // those to which no control leads (NoWay), each opened directly
  std::set<std::string> missed;  // classes of all others
};
Others showOthers(Game& game, const std::string& folder, const Album& met);

// A tap may use up what another one needs. So new clubs try things in other orders until these screens are reached.
// Each that is not reached is a fault.
void searchFor(Game& game, Album& album, std::set<std::string> screens, int taps);

}  // namespace sample
