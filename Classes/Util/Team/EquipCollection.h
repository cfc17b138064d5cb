#pragma once
#include "Data/Records/TeamRecords.h"

// How far the sets of the equipment collection are. There are four kinds; a set has up to four positions, from 1.
namespace equipCollection {

using Sets = Dictionary<EquipAchieveProVo>;  // by (kind, set)

constexpr int kKinds = 4, kPositions = 4;
constexpr int kMissing = 0, kHeld = 1, kActivated = 2;

// In the mask of the red dots; none for a kind that there is not.
constexpr int bitOf(int kind) { return kind >= 1 && kind <= kKinds ? 1 << (kind - 1) : 0; }

int stateOf(const Sets& sets, int kind, int set, int position);
bool isComplete(const Sets& sets, int kind, int set);
bool canActivate(const Sets& sets, int kind);

// Of a position that is not activated yet. A set that is new takes its bonus from the table.
void note(Sets& sets, int kind, int set, int position, int state);
void forget(Sets& sets, int kind);

}  // namespace equipCollection
