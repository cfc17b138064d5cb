#pragma once
#include "Data/Competitions/TactialAdvanceData.h"

// The players of the tactical campaign. Their attributes follow from their type and the strength of the team.
// Everything else is in the table of players who can be recruited.
namespace tactical {

using Card = PlayerInstanceVo;
using Cards = Dictionary<Card>;  // by player id

// Returns the power of each player in a team of this value.
int powerOf(int teamValue);

Cards recruitCards(std::string_view ids = "");  // the listed players; "": all

// Call it after the player's type was chosen. "base" is his card in the list of recruits.
void resetPlayerDataByPlayerType(Card& card, const Card& base);
void calcHonourPlayerDataItem(Card& card);  // computes the attributes from his power, his type and the bonus of a loan
// Copies the player's data (name, club, position ...), and computes the attributes of his type.
void completeFrom(const Card& base, Card& card);

}  // namespace tactical
