#pragma once
#include "Model/Grounds/Advertise/AdvertisePvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

// Only the scripts play them. The screen is also called back when the deal has changed meanwhile.
inline constexpr MatchKind kAdvertiseMatch{
    .luaTypeName = "advertise", .player = MatchKind::Scripts, .calledWith = 4247};

// Against the club that holds a brand.
inline bool startAdPPYXPvpMatch(Node* screen, int brandId, Call<AdvertisePvpModel&> done) {
  return MatchCommon::start(kAdvertiseMatch, {screen, done}, &AdvertisePvpModel::match, brandId);
}

// Against the club at this place of a league sponsorship.
inline bool startAdLQZZPvpMatch(Node* screen, int brandId, int matchRank, Call<AdvertisePvpModel&> done) {
  return MatchCommon::start(kAdvertiseMatch, {screen, done}, &AdvertisePvpModel::matchForRank, brandId, matchRank);
}
