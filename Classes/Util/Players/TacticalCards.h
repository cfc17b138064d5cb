#pragma once
#include "Data/Competitions/TactialAdvanceData.h"

// The players of the tactical campaign. Their attributes follow from their type and from how strong the team is; the
// table of those who can be recruited tells the rest.
namespace tactical {

using Card = PlayerInstanceVo;
using Cards = Dictionary<Card>;  // by player id

// The power of each player in a team of that value.
int powerOf(int teamValue);

Cards recruitCards(std::string_view ids = "");  // of the listed players; none: all

// After his type was chosen; "base" is his card as it can be recruited.
void resetPlayerDataByPlayerType(Card& card, const Card& base);
void calcHonourPlayerDataItem(Card& card);        // from his power, his type and what a rent adds
void completeFrom(const Card& base, Card& card);  // who he is, with the attributes of his type

}  // namespace tactical
