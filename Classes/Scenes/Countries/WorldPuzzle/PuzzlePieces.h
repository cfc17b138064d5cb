#pragma once
#include "Base/Texts.h"
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"

inline std::string pieceNumber(int id) { return texts::worldcup2018("exchangehao", id); }

// The club has so many more, or fewer, of a piece.
inline void changePieces(const Dictionary<WorldPuzzleItemVo>& pieces, int id, int change) {
  for (auto [place, piece] : pieces)
    if (piece.getId() == id) piece.setNum(piece.getNum() + change);
}
