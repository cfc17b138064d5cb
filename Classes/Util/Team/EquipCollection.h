#pragma once
#include "Data/Records/TeamRecords.h"

// The progress of the sets in the equipment collection. There are four kinds of sets; a set has up to four positions,
// from 1.
namespace equipCollection {

using Sets = Dictionary<EquipAchieveProVo>;  // by (kind, set)

constexpr int kKinds = 4, kPositions = 4;
constexpr int kMissing = 0, kHeld = 1, kActivated = 2;

// Returns the kind's bit in the mask of the red dots; 0 for an unknown kind.
constexpr int bitOf(int kind) { return kind >= 1 && kind <= kKinds ? 1 << (kind - 1) : 0; }

int stateOf(const Sets& sets, int kind, int set, int position);
bool isComplete(const Sets& sets, int kind, int set);
bool canActivate(const Sets& sets, int kind);

// Stores the state of a position that is not activated yet. A new set takes its bonus from the table.
void note(Sets& sets, int kind, int set, int position, int state);
void forget(Sets& sets, int kind);

}  // namespace equipCollection
