#pragma once
#include <functional>

#include "Data/Records/TeamRecords.h"
#include "Util/Power/Power.h"

struct PlayerSkinVo;

// The bonuses of skins and kits for a player of any squad.
namespace power {

// "attributes": the attributes that owners have chosen for skins, by "owner-player-skin-type". "choicesOf": returns
// what the player's owner has chosen in the newer remould of a skin's player, or null.
Kinds<int> skinPercents(const PlayerInstanceVo& player, const TextDictionary<Box<int>>& attributes,
                        const std::function<const Dictionary<ReformUserVo>*(int battleId)>& choicesOf);
void remouldSkin(PlayerSkinVo& skin, const Dictionary<ReformUserVo>* choices);  // changes only skins of the remould

// Returns the percent that a kit adds. "bonuses": tenths of a percent by kind; "club": the club that the kit belongs
// to. Special players count for the user's club, or for the one that they have joined.
double kitPercent(const PlayerInstanceVo& player, const IntDictionary& bonuses, int club, int formationId,
                  bool specialsAreTheUsers = true);
// Computes the "bonuses" for kitPercent() from all kits. A kit that is not worn adds half.
void addUpKits(const Dictionary<ClothInfoVo>& kits, int club, int wornId, IntDictionary& bonuses);

}  // namespace power
