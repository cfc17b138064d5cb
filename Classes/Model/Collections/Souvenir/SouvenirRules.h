#pragma once
#include <vector>

#include "Data/Items/SouvenirData.h"
#include "engine/scene/geometry.h"

namespace souvenir {

constexpr int kTenDraws = 10;  // tickets
constexpr int kLegendary = 4;  // the best quality

// ---- the tables

// Gives an owned one the columns of its kind and the addition of its level; false: there is no such kind.
bool complete(SouvenirVo& owned);
SouvenirLevelVo levelRow(const SouvenirVo& owned, int level);  // all 0 where there is none
int levelUpCost(const SouvenirVo& owned, int levels, int maxLevel);
int refund(const SouvenirVo& owned);  // the material that a decomposition gives

inline bool isPlaced(const SouvenirVo& owned) { return owned.getPosition1() > 0; }

// ---- the board. Its cells count from 1, row by row from the upper left; a souvenir stands on the first cell of its
// bounding box.

constexpr int kSide = 7, kCells = kSide * kSide;
constexpr float kHalfCell = 41.285713f;
constexpr int kRowLevels[] = {120, 130, 140, 150};  // of the club, that open the last rows

int openCells(int clubLevel);
Vec middleOf(int cell);
int cellAt(Vec place, int open);  // 0: none

struct Square {
  int column, row;  // in the bounding box, from 0
};
std::vector<Square> shapeOf(const SouvenirVo& kind);  // row by row; none for a mask that is no shape
int lastCell(const SouvenirVo& kind, int first);
std::vector<int> filledCells(const SouvenirVo& kind, int first, int open);  // none where it leaves the open board

// What lies under a souvenir that is held over a place of the board.
struct Cover {
  int first = 0;
  std::vector<int> cells;  // those of its shape
  bool whole = false;      // nothing reaches over an edge
};
Cover coverAt(const SouvenirVo& kind, Vec place, int open);

}  // namespace souvenir
