#pragma once
#include <string>

#include "sample/tour/album.h"
#include "sample/tour/errands.h"

namespace sample {

// Plays the game by taps alone: the first evening of a new player, from an empty installation on, and then every
// screen to which he, the manager and the veteran find a way. It stops at the first screen that locks.
// "taps": how many at most for each of them, after the first evening. The veteran runs his errands first.
Album playTour(Game& game, const std::string& folder, int taps, std::span<const Errand> errands = Errands::all());

// These errands alone.
Album playErrands(Game& game, const std::string& folder, std::span<const Errand> errands);

// The registered screens whose class the tour did not meet, each by itself. Each is a fault unless it is known
// that no control leads to it (NoWay), and so is one that was met although none should.
Album showOthers(Game& game, const std::string& folder, const Album& met);

}  // namespace sample
