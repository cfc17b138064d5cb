#pragma once
#include "Scenes/Cards/CardInfo/CardValues.h"

// The numbers on the cards of the nation's squad.
namespace nationCard {

CardBar regularBar(const cardValues::Terms& terms, int support);

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // reduced by an injury
// Without injuries, with the bonuses of the user's buildings.
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);

}  // namespace nationCard
