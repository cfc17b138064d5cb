#pragma once
#include <set>
#include <vector>

#include "Data/Club/CommonHallHonorLevel.h"
#include "Model/Collections/Palace/GuideGloryPalaceModel.h"

namespace palace {

// The clubs that can be the home team, besides the user's own.
inline constexpr int kSecondHomeClub = 20890, kThirdHomeClub = 21000;

// A goal's condition has alternatives. Returns how many of the placed players meet the best one.
int activationNum(std::string_view condition, const Dictionary<PlayerInstanceVo>& placed);
// Adds a goal level to the club's bonuses, or removes it. Returns whether it was added or removed.
bool setLit(const GuideGloryGoalVo& goal, bool lit, int homeTeam);
// Gives the home team's extra bonus to the active levels of this goal only, and updates the players' power.
void moveHomeBonus(int goalId);
std::set<int> askedForPlayers();  // ids of the players that open goal levels require

// Cards in "now" are lent or in a slot, and can't be used up. Cards only in "before" become free, unless another lineup
// uses them.
using CardIds = std::vector<std::string>;
void rebind(const CardIds& before, const CardIds& now);
void rateByTable(PlayerInstanceVo& player);

using Loans = std::vector<Ref<GuideGloryRentVo>>;
// Returns the loans in use first, then those of honour players. Sets in each loan whether its card is an honour card.
Loans sortedLoans(const TextDictionary<GuideGloryRentVo>& loans);
const PlayerInstanceVo* lentCard(const GuideGloryRentVo& loan);  // null: the club no longer has the card

}  // namespace palace
