#pragma once
#include <array>

#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "engine/ui/widgets.h"

// The large picture of a souvenir with its level, as it is carried and as it stands on the board.
class SouvenirPiece : public ImageView {
 public:
  explicit SouvenirPiece(const SouvenirVo& shown);
  const SouvenirVo& shown() const { return shown_; }

 private:
  SouvenirVo shown_;
};

// The cells of the collection, the locks on its rows, the souvenirs that stand on it and their sum. Its place is the
// middle of its upper edge.
class SouvenirBoard : public Widget {
 public:
  explicit SouvenirBoard(const Call<int>& tapped);  // gets the id of a souvenir
  float depth() const { return layout_->height(); }

  void show(const Dictionary<SouvenirVo>& owned);  // the placed ones among them
  void showAddition(int value);

  // Marks the cells under a carried souvenir; answers the cell on which it could stand, or 0.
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
  std::array<int, souvenir::kCells + 1> owners_{};        // by cell: the id of what fills it
  std::vector<SouvenirPiece*> pieces_;
};
