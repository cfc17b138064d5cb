#pragma once
#include "Scenes/Cards/CardInfo/CardValues.h"

// The numbers on the cards of the nation's squad.
namespace nationCard {

CardBar regularBar(const cardValues::Terms& terms, int support);

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // as he is, injuries too
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);       // fit, and with the user's buildings

}  // namespace nationCard
