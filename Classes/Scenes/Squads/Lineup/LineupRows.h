#pragma once
#include <vector>

#include "Util/Team/Squad.h"

// A row of the lineup's list: a player, or an empty place of the bench.
struct ConfigLineupListCell {
  enum Kind { kStarter, kSubstitute, kEmptyPlace, kOutside };
  Kind kind;
  int position;
  Ref<PlayerInstanceVo> player;
  bool rented = false;  // can't join the lineup because of a loan
  bool out = false;     // away on an appointment, so he can't be moved
};
using LineupRows = std::vector<ConfigLineupListCell>;

int frontToGoal(int lines);  // rank of a natural position, from 1 for a forward to 6 for a goalkeeper; 0 if unknown

// Sort key, highest first: the lineup by position, then the others by honour, stars, natural position (goalkeepers
// first), rating and id.
long long plainLineupScore(const PlayerInstanceVo& player, int position);
// Like plainLineupScore(), but players on an appointment come last within the lineup, or last among the others.
long long lineupScore(const PlayerInstanceVo& player, int position);

// Returns false for a borrowed player whose loan has ended, unless he still has a position.
bool isStillThere(const PlayerInstanceVo& player);

// Inserts a row for each open place of the bench without a player. The rows have to be sorted. "inOrder" false:
// neighbouring empty places come in reverse order.
void addEmptyPlaces(LineupRows& rows, Squad& squad, bool inOrder = true);

// The button that a row shows.
struct RowButton {
  enum { kView, kSwap, kTakeOff } action;
  bool enabled;
  bool operator==(const RowButton&) const = default;
};
RowButton buttonOf(const ConfigLineupListCell& row, const ConfigLineupListCell* selected, bool takesOff = true);
