#pragma once
#include "Data/Names/Codes.h"
#include "Model/Grounds/Business/BusinessMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"

// Starts a match for a cell of an area.
inline bool startBusinessMatch(Node* screen, int area, int cell, Call<BusinessMatchModel&> done = {}) {
  return MatchCommon::start(
      {.luaTypeName = "bussiness",
       .totals = MatchKind::Jingli,
       .shortage = code::kNoEnergy,
       .result = [](NewMatchResultScene& result, const MatchGains& gains) { result.addGoodsRow(gains.drops); },
       .won = "bp_success.png",
       .lost = "bp_fail.png"},
      {screen, done}, &BusinessMatchModel::match, area, cell);
}
