#pragma once
#include <vector>

#include "Util/Team/Squad.h"

// A row of the lineup's list: a player, or an empty place of the bench.
struct ConfigLineupListCell {
  enum Kind { kStarter, kSubstitute, kEmptyPlace, kOutside };
  Kind kind;
  int position;
  Ref<PlayerInstanceVo> player;
  bool rented = false;  // he plays elsewhere, and cannot come in
  bool out = false;     // on an appointment: he can neither come in nor be moved
};
using LineupRows = std::vector<ConfigLineupListCell>;

int frontToGoal(int lines);  // 1 to 6 for the lines that a player suits, 6 the goalkeeper's

// The lineup by position, then the others by honour, stars, natural position (goalkeepers first), rating and id.
long long plainLineupScore(const PlayerInstanceVo& player, int position);
long long lineupScore(const PlayerInstanceVo& player, int position);  // the same; who is out sinks below his group

// A borrowed player whose loan has ended stays only as long as he has his place.
bool isStillThere(const PlayerInstanceVo& player);

// Into rows that are sorted: each open place of the bench that nobody has. Some lists show those that stand in a row
// the other way round.
void addEmptyPlaces(LineupRows& rows, Squad& squad, bool inOrder = true);

// The one button of a row.
struct RowButton {
  enum { kView, kSwap, kTakeOff } action;
  bool enabled;
  bool operator==(const RowButton&) const = default;
};
RowButton buttonOf(const ConfigLineupListCell& row, const ConfigLineupListCell* selected, bool takesOff = true);
