/*
 * Describes a glory match to the common match code, with its shortage code, its result row of
 * drops and the event on which GloryLayer resumes. Both glory roads start their matches through
 * startGloryRoadMatch, which uses no sweep.
 */
#pragma once
#include "Data/Names/Codes.h"
#include "Model/Matches/Glory/GloryPveModel.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"

inline MatchKind gloryKind(MatchKind::Sweep sweep = MatchKind::NoSweep) {
  return {.luaTypeName = "glory",
          .sweep = sweep,
          .shortage = code::kNoStamina,
          .result =
              [](NewMatchResultScene& result, const MatchGains& gains) {
                result.addRow(gains.drops, {162, 335});
              },
          .advises = false,
          .ended = "GloryLayerSaodang"};
}

/* GloryLayer passes its road type as matchId, while GloryNewMatchLayer passes the id of a stage. */
inline bool startGloryRoadMatch(Node* screen, int matchId, Call<GloryPveModel&> done) {
  return MatchCommon::start(gloryKind(), {screen, done}, &GloryPveModel::match, matchId);
}
