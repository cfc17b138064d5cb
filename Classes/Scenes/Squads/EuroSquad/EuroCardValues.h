#pragma once
#include "Scenes/Cards/CardInfo/CardMode.h"

// The numbers on the cards of the country's squad in the euro cup. The set bonus counts in whole percents.
namespace euroCard {

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // of a record that the squad does not have
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);
int rating(const PlayerInstanceVo& player, const CardPlace& place);

// Of a player who is lent, or offered to be: only his own attributes and equipment count.
CardBars lentFirstBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars lentBars(const PlayerInstanceVo& player, const CardPlace& place);
int lentRating(const PlayerInstanceVo& player, const CardPlace& place);

}  // namespace euroCard
