#pragma once
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Cards/CardSmallItem.h"

inline constexpr int kOffersOnPage = 9;
inline constexpr Size kOfferCell{102, 102};

inline bool isRented(const ClanRentPlayerVo& lease) { return lease.getStatus() == 1; }

// Returns a lent player in the form that the card widgets take.
Ref<ConfigCardItem> leasedCard(const ClanRentPlayerVo& lease);

// Returns the middle of an offer's cell; the first offer has the index 0.
Vec offerPlace(long long index);
