#pragma once
#include "Scenes/Cards/CardInfo/CardValues.h"

// The numbers on the cards of the best world cup.
namespace bwcCard {

CardBar regularBar(const cardValues::Terms& terms);
CardBar honourBar(const cardValues::Terms& terms);

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // for a record from outside the squad
// Without injuries, with the bonuses of the user's buildings.
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);

int rating(const PlayerInstanceVo& player, const CardPlace& place);  // reduced by an injury

}  // namespace bwcCard
