#pragma once
#include "Control/TapItem.h"
#include "engine/draw/label.h"

// Base of the small squares and large cards that stand for one thing: a board, and on it everything else, built anew
// for each thing shown.
class BoardItem : public TapItem {
 public:
  bool getEmpty() const { return empty_; }
  void setOpacity(int opacity) override;  // of the board, and two levels of what lies on it
  Node* board() const { return board_; }

 protected:
  explicit BoardItem(std::string_view board, const TouchOptions& options = {});
  void clearBoard();
  void setFilled(bool filled = true) { empty_ = !filled; }
  void setBoardPicture(std::string_view picture) { board_->load(picture); }
  Sprite* part(int tag) const { return board_->child<Sprite>(tag); }

  // In the middle of the board.
  Sprite* put(std::string_view picture, int tag = -1, int z = 0);
  Sprite* putHead(std::string_view picture, float margin = 8);  // as wide as the board less the margin
  template <class T>
  T* putAt(const Ref<T>& thing, Vec place, Vec anchor = {0.5f, 0.5f}, int tag = -1, int z = 0) {
    thing->setAnchor(anchor);
    return board_->add(thing, place, z, tag);
  }
  // "Lv3" or "x20" in the upper right corner; nothing for a number below 1.
  static void addCorner(Node& on, const char* format, int number);
  // The same as an orange text on a plate.
  static void addCount(Node& on, const std::string& text, float drop = 0);
  void greyBoard(bool grey);  // two levels, without counters in picture fonts

 private:
  Sprite* board_;
  bool empty_ = true;
};

// One that keeps its record.
template <class R>
class RecordItem : public BoardItem {
 public:
  R* item() const { return item_.get(); }
  void clearData() { hold({}); }

 protected:
  using BoardItem::BoardItem;
  bool hold(const Ref<R>& item) {  // whether there is something to build
    clearBoard();
    item_ = item;
    return bool(item);
  }

 private:
  Ref<R> item_;
};
