/*
 * Shows the placed souvenirs and tells which one was tapped and whether a dragged one fits.
 * owners_ links the two: show empties it, put enters each souvenir's id in the cells it fills, and
 * hover and clickLineUpImg look cells up in it. Cells count from 1, so the arrays have one extra
 * element at 0. The number of open cells is taken from the club's level once, in the constructor.
 */
#include "Scenes/Collections/Souvenir/SouvenirBoard.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

// The level badge is in the lower right corner of the last filled cell.
SouvenirPiece::SouvenirPiece(const SouvenirVo& shown) : ImageView(largePicture(shown)), shown_(shown) {
  // The column counts from 0, and an empty shape stands for a full box. For a box 3 wide whose
  // last filled cell is in column 1, columns is 2 and the cell's right edge lies 2 * 2 - 3 = 1
  // half cell right of the middle. Half the badge's width is then taken off to keep it inside.
  const std::vector<souvenir::Square> shape = souvenir::shapeOf(shown);
  const int columns = shape.empty() ? shown.getWidth() : shape.back().column + 1;
  auto* badge = add(make<ImageView>("s_lineup_lv_bg.png"));
  badge->setPosition(souvenir::kHalfCell * static_cast<float>(2 * columns - shown.getWidth()) - badge->width() / 2,
                     badge->height() / 2 - souvenir::kHalfCell * static_cast<float>(shown.getHeight()));
  badge->add(make<TextView>(formatted("Lv%d", shown.getLevel()), 20.0f));
}

SouvenirBoard::SouvenirBoard(const Call<int>& tapped)
    : tapped_(tapped),
      layout_(add(loadLayout("Collection.json"), Vec{})),
      panel_(layout_->get("panel")),
      cells_(layout_->get("panel_blue")),
      open_(souvenir::openCells(user().teamInfo.getLevel())) {
  layout_->setAnchor(0.5f, 1);
  setUpLocks(user().teamInfo.getLevel());
  // Cells that are not open keep a null mark, as do those without a picture in the layout, hence
  // the null checks elsewhere.
  for (int cell = 1; cell <= open_; ++cell) {
    marks_[cell] = cells_->find<ImageView>(formatted("img%d", cell));
    if (marks_[cell]) marks_[cell]->setPosition(souvenir::middleOf(cell));
  }
  showAddition(0);
}

void SouvenirBoard::setUpLocks(int clubLevel) {
  for (int number = 0; const int level : souvenir::kRowLevels) {
    Widget* lock = panel_->get(formatted("img_lock%d", ++number));
    // The tag holds the level that opens the row, which lockBtnEvent puts into its tip. The lock
    // disappears as soon as the club reaches exactly that level.
    lock->setTag(level);
    lock->onTap(this, &SouvenirBoard::lockBtnEvent);
    lock->setVisible(clubLevel < level);
  }
}

void SouvenirBoard::lockBtnEvent(Widget* lock) { CommonTip::show(texts::souvenir("openLevel", lock->tag())); }

void SouvenirBoard::showAddition(int value) {
  layout_->get("img_title_bg")->get<TextView>("lab_add")->setText(texts::souvenir("addValue", value));
}

void SouvenirBoard::show(const Dictionary<SouvenirVo>& owned) {
  for (SouvenirPiece* piece : std::exchange(pieces_, {})) piece->remove();
  owners_.fill(0);
  clearMarks();
  for (auto [id, one] : owned) put(one);
}

void SouvenirBoard::put(const SouvenirVo& placed) {
  const int first = placed.getPosition1();
  const std::vector<int> cells = souvenir::filledCells(placed, first, open_);
  // A souvenir that is not placed fills no cells and is skipped, so show can pass in all that are
  // owned.
  if (cells.empty()) return;
  for (const int cell : cells) owners_[cell] = placed.getId();
  // Halfway between the first and the last cell is the centre of the picture; for two cells side
  // by side, that is their common border.
  const Vec middle = (souvenir::middleOf(first) + souvenir::middleOf(souvenir::lastCell(placed, first))) * 0.5f;
  auto* piece = panel_->add(make<SouvenirPiece>(placed), middle, 0, placed.getId());
  piece->setName(formatted("placed %d", placed.getId()));
  piece->onTap(this, &SouvenirBoard::clickLineUpImg);
  pieces_.push_back(piece);
}

Vec SouvenirBoard::onCells(Vec window) const {
  return cells_->toOwn(window) - Vec{cells_->anchor().x * cells_->width(), cells_->anchor().y * cells_->height()};
}

// The pictures of two souvenirs overlap if a shape leaves a corner of its box free. A tap on such a transparent corner
// goes to the souvenir that fills the cell.
void SouvenirBoard::clickLineUpImg(Widget* piece) {
  const Vec finger = piece->touchStart();
  if (Util::alphaTouchCheck(*piece, finger, static_cast<SouvenirPiece*>(piece)->pictureName()))
    return tapped_(piece->tag());
  const int owner = owners_[souvenir::cellAt(onCells(finger), open_)];
  // Nothing happens on a free cell, or if the tapped souvenir itself fills the cell under its
  // transparent spot.
  if (owner != 0 && owner != piece->tag()) tapped_(owner);
}

int SouvenirBoard::hover(const SouvenirVo& carried, Vec window) {
  clearMarks();
  const souvenir::Cover cover = souvenir::coverAt(carried, onCells(window), open_);
  // One occupied cell is enough to turn all marks red. The carried souvenir's own cells count as
  // occupied too, as long as owners_ still lists them.
  const bool fits = cover.whole && std::ranges::none_of(cover.cells, [this](int cell) { return owners_[cell] != 0; });
  for (const int cell : cover.cells) {
    if (!marks_[cell]) continue;
    marks_[cell]->load(fits ? "s_square_blue.png" : "s_square_red.png");
    marks_[cell]->setVisible(true);
  }
  // The number of covered cells must match as well: a souvenir of 4 cells that covers only 3
  // returns 0.
  return fits && std::ssize(cover.cells) == carried.getCell() ? cover.first : 0;
}

void SouvenirBoard::clearMarks() {
  for (ImageView* mark : marks_)
    if (mark) mark->setVisible(false);
}
