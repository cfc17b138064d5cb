#pragma once
#include <array>

#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "engine/ui/widgets.h"

// A souvenir's large picture with its level, used on the board and while dragging.
class SouvenirPiece : public ImageView {
 public:
  explicit SouvenirPiece(const SouvenirVo& shown);
  const SouvenirVo& shown() const { return shown_; }

 private:
  SouvenirVo shown_;
};

// The board of the collection: its cells, the locks on its rows, the placed souvenirs and their total bonus. The
// widget's position is the middle of the board's upper edge.
class SouvenirBoard : public Widget {
 public:
  explicit SouvenirBoard(const Call<int>& tapped);  // gets the id of a souvenir
  float depth() const { return layout_->height(); }

  void show(const Dictionary<SouvenirVo>& owned);  // shows only the placed ones
  void showAddition(int value);

  // Marks the cells below a dragged souvenir. Returns the cell in which it can be placed, or 0.
  int hover(const SouvenirVo& carried, Vec window);
  void clearMarks();

 private:
  void setUpLocks(int clubLevel);
  void put(const SouvenirVo& placed);
  Vec onCells(Vec window) const;
  void clickLineUpImg(Widget* piece);
  void lockBtnEvent(Widget* lock);

  Call<int> tapped_;
  Widget *layout_, *panel_, *cells_;
  int open_;
  std::array<ImageView*, souvenir::kCells + 1> marks_{};  // by cell
  std::array<int, souvenir::kCells + 1> owners_{};        // by cell: id of the souvenir that fills it; 0: free
  std::vector<SouvenirPiece*> pieces_;
};
