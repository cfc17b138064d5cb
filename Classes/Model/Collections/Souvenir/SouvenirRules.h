#pragma once
#include <vector>

#include "Data/Items/SouvenirData.h"
#include "engine/scene/geometry.h"

namespace souvenir {

constexpr int kTenDraws = 10;  // tickets
constexpr int kLegendary = 4;  // the best quality

// ---- the tables

// Fills an owned souvenir with the table's data of its kind and level. Returns false if the kind is unknown.
bool complete(SouvenirVo& owned);
SouvenirLevelVo levelRow(const SouvenirVo& owned, int level);  // all 0 if there is no such level
int levelUpCost(const SouvenirVo& owned, int levels, int maxLevel);
int refund(const SouvenirVo& owned);  // material gained by a decomposition

inline bool isPlaced(const SouvenirVo& owned) { return owned.getPosition1() > 0; }

// ---- the board. Its cells count from 1, row by row from the upper left. A souvenir's position is the first cell of
// its bounding box.

constexpr int kSide = 7, kCells = kSide * kSide;
constexpr float kHalfCell = 41.285713f;
constexpr int kRowLevels[] = {120, 130, 140, 150};  // levels of the club that open the last four rows

int openCells(int clubLevel);
Vec middleOf(int cell);
int cellAt(Vec place, int open);  // 0: no open cell

struct Square {
  int column, row;  // in the bounding box, from 0
};
std::vector<Square> shapeOf(const SouvenirVo& kind);  // row by row; empty if the mask is invalid
int lastCell(const SouvenirVo& kind, int first);
// Returns the cells below the souvenir's shape. Empty if the souvenir reaches beyond the open cells.
std::vector<int> filledCells(const SouvenirVo& kind, int first, int open);

// The cells below a souvenir that is being dragged.
struct Cover {
  int first = 0;
  std::vector<int> cells;  // cells below its shape
  bool whole = false;      // whether all of the shape is on open cells
};
Cover coverAt(const SouvenirVo& kind, Vec place, int open);

}  // namespace souvenir
