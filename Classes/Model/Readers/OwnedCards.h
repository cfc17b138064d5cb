#pragma once
#include "Model/Readers/CardReader.h"

// The club's own cards. An answer that brings one anew tells only a part of it; the rest stays as it is:
//   if (PlayerInstanceVo* owned = takeRebuiltCard(*model.starupPlayer, kMembersOfTheAnswer)) playerChanged(*owned);

CardForm ownedCardForm();
// In place of what was there. Youth players who have not signed yet are left out.
void readOwnedCards(const Json::Value& entries, const CardForm& form, Dictionary<PlayerInstanceVo>& byId);

// All that follows from a card's progress (table, remould, choices, breakthrough, honour player, attributes, relations)
// is made anew, as if it came with the squad's list. The power is computed only for a card with a position.
// "reforms": the choices that an answer has told with it; none: those of team state.
void rebuildCard(PlayerInstanceVo& card, const ReformsByOwner* reforms = nullptr);

// The owned card of the same id takes the fields that the answer has told, and is rebuilt in place. None: the club has
// no such card.
PlayerInstanceVo* takeRebuiltCard(const PlayerInstanceVo& rebuilt, cardFields::List answered,
                                  const ReformsByOwner* reforms = nullptr);

std::string clubNameOf(int playerId);
