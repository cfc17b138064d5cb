#pragma once
#include <utility>
#include <vector>

#include "Data/Records/GoodsVo.h"
#include "Model/Staff/Teens/TeensRecords.h"

namespace teens {

// Reads texts such as "801-2#802-5". Pieces that are no pair are skipped.
std::vector<std::pair<int, int>> pairsOf(std::string_view text);
using Items = std::vector<Ref<GoodsVo>>;
Items itemsOf(std::string_view text);

bool mayRetire(const TeensPlayerVo& youth);
// Returns the items that his assessments have cost. The club gets them back when another player inherits his training.
Items refundOf(const TeensPlayerVo& youth);

// Has to be called when the followed youth player has developed. If he is promoted, his card in the first team has to
// change, too. That happens when the academy's home page or the players' condition is next loaded.
void followedChanged();
// Stores the youth player whom the club follows in the team state, with his skins if he is promoted. If
// followedChanged() was called since the last time, also updates his card in the first team.
void takeFollowed(const TeensPlayerVo& youth);

}  // namespace teens
