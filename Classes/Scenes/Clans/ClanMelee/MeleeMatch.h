#pragma once
#include "Model/Clans/ClanMelee/PromoteMeleeModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

// Attacks a point. "done" is also called after a refusal, which the screen has to report.
inline bool startClanPMPvpMatch(Node* screen, const PromoteMeleeGrapVo& point, MatchesPromoteMeleeModel::Attack attack,
                                Call<MatchesPromoteMeleeModel&> done) {
  return MatchCommon::start({.luaTypeName = "clanpmpvp", .player = MatchKind::Scripts, .failure = MatchKind::CallOnly},
                            {screen, done}, &MatchesPromoteMeleeModel::match, point.getId(), attack,
                            point.getOccupyUid(), point.getOccupyCorpsId());
}
