/*
 * Works out from the tables what a souvenir costs and yields, and from its mask which cells of the
 * board it covers. The levels' rows are found by quality and cell, which complete() copies from
 * the kind, so a record from the server has to pass through it first. For the board, a place is
 * turned into a box of cells, which the mask then cuts down to the shape.
 */
#include "Model/Collections/Souvenir/SouvenirRules.h"

#include <algorithm>
#include <cmath>

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace souvenir {
namespace {

constexpr FieldOf<SouvenirVo> kKindColumns[] = {
    FIELDS(SouvenirVo, Quality, Cell, Width, Height, Name, Pic, PropId, Sell, GroupStr, TradeEuro, Trade)};
constexpr size_t kMostSquares = 4;
constexpr float kTopRow = 536.7143f;

// Returns the cells whose middles are in a box around a position. The box's width and height are numbers of cells.
std::vector<int> cellsAround(Vec place, int width, int height, int open) {
  std::vector<int> cells;
  // Middles are two half cells apart and the comparison is strict, so a box of width 2 never
  // catches more than two columns. The cells come out in ascending order, which front() and the
  // binary search in coverAt() rely on.
  for (int cell = 1; cell <= open; ++cell) {
    const Vec delta = middleOf(cell) - place;
    if (std::abs(delta.x) < kHalfCell * static_cast<float>(width) &&
        std::abs(delta.y) < kHalfCell * static_cast<float>(height))
      cells.push_back(cell);
  }
  return cells;
}

int cellOf(Square square, int first) { return first + square.column + kSide * square.row; }

}  // namespace

bool complete(SouvenirVo& owned) {
  const SouvenirVo* kind = SouvenirData::getInstance()->souvenirDic().at(owned.getCommonId());
  if (!kind) return false;
  copy(owned, *kind, kKindColumns);
  owned.setAddValue(levelRow(owned, owned.getLevel()).getAddValue());
  return true;
}

SouvenirLevelVo levelRow(const SouvenirVo& owned, int level) {
  SouvenirLevelVo row;
  SouvenirData::getInstance()->getSouvenirInfo(owned.getQuality(), owned.getCell(), level, row);
  return row;
}

int levelUpCost(const SouvenirVo& owned, int levels, int maxLevel) {
  const int level = owned.getLevel();
  if (levels == 1) return levelRow(owned, level + 1).getNeed();
  // The target stops at maxLevel: from level 8, five levels with a maximum of 10 are counted up to
  // 10, not 13.
  return SouvenirData::getInstance()->getTotalProByLevel(levelRow(owned, level), std::min(level + levels, maxLevel));
}

int refund(const SouvenirVo& owned) { return levelRow(owned, owned.getLevel()).getTotal() + owned.getSell(); }

int openCells(int clubLevel) {
  // Each level not yet reached closes one row: at club level 135 the rows for 140 and 150 are
  // locked, which leaves 49 - 14 = 35 cells.
  const auto locked = std::ranges::count_if(kRowLevels, [clubLevel](int level) { return clubLevel < level; });
  return kCells - kSide * static_cast<int>(locked);
}

Vec middleOf(int cell) {
  // Cell 9 is in column 1 and row 1, both from 0, so its middle is at about x = 123.86 and y =
  // 454.14; y falls from row to row.
  return {kHalfCell + 2 * kHalfCell * static_cast<float>((cell - 1) % kSide),
          kTopRow - 2 * kHalfCell * static_cast<float>((cell - 1) / kSide)};
}

int cellAt(Vec place, int open) {
  const std::vector<int> cells = cellsAround(place, 1, 1, open);
  return cells.empty() ? 0 : cells.front();
}

std::vector<Square> shapeOf(const SouvenirVo& kind) {
  std::vector<Square> shape;
  for (int row = 0; const std::string& line : Util::split(kind.getGroupStr(), "*")) {
    for (int column = 0; const std::string& value : Util::split(line, "_")) {
      // A 0 adds no square but still moves the column on: "1_0*1_1" gives (0, 0), (0, 1) and (1,
      // 1) as column and row.
      if (toInt(value) > 0) shape.push_back({column, row});
      ++column;
    }
    ++row;
  }
  const auto outside = [&](Square square) {
    return square.column >= kind.getWidth() || square.row >= kind.getHeight();
  };
  if (shape.size() > kMostSquares || std::ranges::any_of(shape, outside)) shape.clear();
  return shape;
}

int lastCell(const SouvenirVo& kind, int first) { return cellOf({kind.getWidth() - 1, kind.getHeight() - 1}, first); }

std::vector<int> filledCells(const SouvenirVo& kind, int first, int open) {
  // A souvenir must not wrap into the next row: width 3 at cell 6 gives 5 + 3 = 8, above 7. Open
  // cells are the first ones of the board, so checking the last cell of the box is enough for the
  // others.
  if (first < 1 || first > open || (first - 1) % kSide + kind.getWidth() > kSide || lastCell(kind, first) > open)
    return {};
  std::vector<int> cells;
  for (const Square square : shapeOf(kind)) cells.push_back(cellOf(square, first));
  return cells;
}

Cover coverAt(const SouvenirVo& kind, Vec place, int open) {
  const std::vector<int> box = cellsAround(place, kind.getWidth(), kind.getHeight(), open);
  if (box.empty()) return {};
  Cover cover;
  cover.first = box.front();
  for (const Square square : shapeOf(kind))
    if (const int cell = cellOf(square, cover.first); std::ranges::binary_search(box, cell))
      cover.cells.push_back(cell);
  // Over the left edge, the box loses a column and a shape two cells wide finds just one of them,
  // so the lists differ. The test for emptiness keeps an invalid mask from counting as whole.
  cover.whole = !cover.cells.empty() && cover.cells == filledCells(kind, cover.first, open);
  return cover;
}

}  // namespace souvenir
