#pragma once
#include "Model/Grounds/Advertise/AdvertisePvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

// Matches about deals, which are only played by Lua scripts. The screen is called back for code 4247, too: the deal has
// changed meanwhile.
inline constexpr MatchKind kAdvertiseMatch{
    .luaTypeName = "advertise", .player = MatchKind::Scripts, .calledWith = 4247};

// Plays against the club that holds a brand.
inline bool startAdPPYXPvpMatch(Node* screen, int brandId, Call<AdvertisePvpModel&> done) {
  return MatchCommon::start(kAdvertiseMatch, {screen, done}, &AdvertisePvpModel::match, brandId);
}

// Plays against the club at a rank of a league sponsorship.
inline bool startAdLQZZPvpMatch(Node* screen, int brandId, int matchRank, Call<AdvertisePvpModel&> done) {
  return MatchCommon::start(kAdvertiseMatch, {screen, done}, &AdvertisePvpModel::matchForRank, brandId, matchRank);
}
