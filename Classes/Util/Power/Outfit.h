#pragma once
#include <functional>

#include "Data/Records/TeamRecords.h"
#include "Util/Power/Power.h"

struct PlayerSkinVo;

// What skins and the kit bring to a player, in whichever squad he plays.
namespace power {

// "attributes": those that owners have chosen for skins, by "owner-player-skin-type". "choicesOf": what his owner has
// chosen in the newer remould of a skin's player, or none.
Kinds<int> skinPercents(const PlayerInstanceVo& player, const TextDictionary<Box<int>>& attributes,
                        const std::function<const Dictionary<ReformUserVo>*(int battleId)>& choicesOf);
void remouldSkin(PlayerSkinVo& skin, const Dictionary<ReformUserVo>* choices);  // other skins stay as they are

// "bonuses": tenths of a percent by kind; "club": whose kit it is. Special players count for the user's club, or for
// the one that they have joined.
double kitPercent(const PlayerInstanceVo& player, const IntDictionary& bonuses, int club, int formationId,
                  bool specialsAreTheUsers = true);
// These bonuses: a kit that is not worn brings half.
void addUpKits(const Dictionary<ClothInfoVo>& kits, int club, int wornId, IntDictionary& bonuses);

}  // namespace power
