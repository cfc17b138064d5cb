#pragma once
#include "Scenes/Cards/CardInfo/CardMode.h"

// The numbers on the cards of the country's squad in the euro cup. The set bonus counts in whole percents.
namespace euroCard {

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);  // for a record from outside the squad
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place);
int rating(const PlayerInstanceVo& player, const CardPlace& place);

// For players who are lent to the team or offered to it. Relations, coaches and the set bonus don't count.
CardBars lentFirstBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars lentBars(const PlayerInstanceVo& player, const CardPlace& place);
int lentRating(const PlayerInstanceVo& player, const CardPlace& place);

}  // namespace euroCard
