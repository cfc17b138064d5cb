#pragma once
#include <utility>
#include <vector>

#include "Data/Records/GoodsVo.h"
#include "Model/Staff/Teens/TeensRecords.h"

namespace teens {

// "801-2#802-5"; a piece that is no pair is left out.
std::vector<std::pair<int, int>> pairsOf(std::string_view text);
using Items = std::vector<Ref<GoodsVo>>;
Items itemsOf(std::string_view text);

bool mayRetire(const TeensPlayerVo& youth);
// What his assessments have cost; it comes back when another inherits his training.
Items refundOf(const TeensPlayerVo& youth);

// The followed youth has developed. If he is promoted, his card in the first team is due, too: the academy's home
// brings it, or else the next look at the players' condition.
void followedChanged();
// Into team state: his template, his skins if he is promoted, and then his card in the first team if he has changed.
void takeFollowed(const TeensPlayerVo& youth);

}  // namespace teens
