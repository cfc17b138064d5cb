#pragma once
#include "Scenes/Cards/CardInfo/CardValues.h"

// The numbers on the cards of the best world cup.
namespace bwcCard {

CardBar regularBar(const cardValues::Terms& terms);
CardBar honourBar(const cardValues::Terms& terms);

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // of a record that the squad does not have
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);       // fit, and with the user's buildings

int rating(const PlayerInstanceVo& player, const CardPlace& place);  // with his injury

}  // namespace bwcCard
