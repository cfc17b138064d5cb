#pragma once
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Cards/CardSmallItem.h"

inline constexpr int kOffersOnPage = 9;
inline constexpr Size kOfferCell{102, 102};

inline bool isRented(const ClanRentPlayerVo& lease) { return lease.getStatus() == 1; }

// The player of a lease, as the card widgets take him.
Ref<ConfigCardItem> leasedCard(const ClanRentPlayerVo& lease);

// The middle of an offer's cell; the first has the index 0.
Vec offerPlace(long long index);
