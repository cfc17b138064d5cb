/*
 * Starts a match of the given grade through MatchCommon, which gets the screen, the callback and
 * the request to make.
 */
#pragma once
#include "Model/Matches/SpiritCampaign/SpiritPveModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startFightSpiritMatch(Node* screen, int diffGrade, Call<SpiritPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "fightSpirit", .failure = MatchKind::CallAndText}, {screen, done},
                            &SpiritPveModel::fightSpiritMatch, diffGrade);
}
