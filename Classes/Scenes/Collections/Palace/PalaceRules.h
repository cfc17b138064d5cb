#pragma once
#include <set>
#include <vector>

#include "Data/Club/CommonHallHonorLevel.h"
#include "Model/Collections/Palace/GuideGloryPalaceModel.h"

namespace palace {

// The clubs that can be the home team beside the user's own.
inline constexpr int kSecondHomeClub = 20890, kThirdHomeClub = 21000;

// How many of the placed players meet the best alternative of a goal's condition.
int activationNum(std::string_view condition, const Dictionary<PlayerInstanceVo>& placed);
// Enters a goal level into the club's bonuses, or takes it out. Answers whether that is a change.
bool setLit(const GuideGloryGoalVo& goal, bool lit, int homeTeam);
void moveHomeBonus(int goalId);   // to the lit levels of this goal; the powers follow
std::set<int> askedForPlayers();  // by any open goal level

// Cards that are lent or stand in a slot cannot be used up; those that come back can, unless another lineup has them.
using CardIds = std::vector<std::string>;
void rebind(const CardIds& before, const CardIds& now);
void rateByTable(PlayerInstanceVo& player);

using Loans = std::vector<Ref<GuideGloryRentVo>>;
// Those in use first, then honour players. Notes in each whether its id is an honour card's.
Loans sortedLoans(const TextDictionary<GuideGloryRentVo>& loans);
const PlayerInstanceVo* lentCard(const GuideGloryRentVo& loan);  // none: the club has it no more

}  // namespace palace
