#pragma once
#include "Scenes/Cards/CardInfo/CardValues.h"

// The numbers on the cards of the clan lineup.
namespace clanCard {

CardBar regularBar(const cardValues::Terms& terms);
CardBar honourBar(const cardValues::Terms& terms);

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // for a record from outside the squad
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);

}  // namespace clanCard
