#pragma once
#include "Model/Readers/CardReader.h"

// Reads the club's own cards. A response that changes a card contains only a part of it; the rest stays as it is:
//   if (PlayerInstanceVo* owned = takeRebuiltCard(*model.starupPlayer, kMembersOfTheAnswer)) playerChanged(*owned);

CardForm ownedCardForm();
// Replaces the cards. Youth players who have not signed yet are left out.
void readOwnedCards(const Json::Value& entries, const CardForm& form, Dictionary<PlayerInstanceVo>& byId);

// Computes everything that follows from a card's progress (table, remould, choices, breakthrough, honour player,
// attributes, relations), as if it were loaded with the whole squad. The power is computed only for a card with a
// position. "reforms": choices from the same response; null: those in the team state.
void rebuildCard(PlayerInstanceVo& card, const ReformsByOwner* reforms = nullptr);

// Copies the fields that the response contains ("answered") to the owned card with the same id, and rebuilds it.
// Returns null if the club has no such card.
PlayerInstanceVo* takeRebuiltCard(const PlayerInstanceVo& rebuilt, cardFields::List fields,
                                  const ReformsByOwner* reforms = nullptr);

std::string clubNameOf(int playerId);
