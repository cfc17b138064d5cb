#pragma once
#include <set>
#include <string>

#include "sample/tour/album.h"
#include "sample/tour/errands.h"

namespace sample {

// Plays the game by taps alone: the first evening of a new player, from an empty installation on, and then every
// screen to which he, the manager and the veteran find a way. It stops at the first screen that locks.
// "taps": how many at most for each of them, after the first evening. The errands lead to what they have not met.
Album playTour(Game& game, const std::string& folder, int taps, std::span<const Errand> errands = Errands::all());

// These errands alone.
Album playErrands(Game& game, const std::string& folder, std::span<const Errand> errands);

// The registered screens whose class the tour did not meet.
struct Others {
  Album album;                   // those to which no control leads (NoWay), each shown by itself
  std::set<std::string> missed;  // the rest
};
Others showOthers(Game& game, const std::string& folder, const Album& met);

// What one tap spends or finishes, the next cannot find: fresh clubs try things in other orders until these screens are
// met. Each that is not is a fault.
void searchFor(Game& game, Album& album, std::set<std::string> screens, int taps);

}  // namespace sample
