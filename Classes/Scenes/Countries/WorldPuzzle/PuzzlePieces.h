#pragma once
#include "Base/Texts.h"
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"

inline std::string pieceNumber(int id) { return texts::worldcup2018("exchangehao", id); }

// Changes the number of pieces with this id that the club has.
inline void changePieces(const Dictionary<WorldPuzzleItemVo>& pieces, int id, int change) {
  for (auto [place, piece] : pieces)
    if (piece.getId() == id) piece.setNum(piece.getNum() + change);
}
