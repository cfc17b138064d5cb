#pragma once
#include "Control/TapItem.h"
#include "engine/draw/label.h"

// Base of the small squares and large cards that show a single thing, such as a player or an item. Everything is on a
// board, and is built again for each new thing.
class BoardItem : public TapItem {
 public:
  bool getEmpty() const { return empty_; }
  void setOpacity(int opacity) override;  // of the board, its children and their children
  Node* board() const { return board_; }

 protected:
  explicit BoardItem(std::string_view board, const TouchOptions& options = {});
  void clearBoard();
  void setFilled(bool filled = true) { empty_ = !filled; }
  void setBoardPicture(std::string_view picture) { board_->load(picture); }
  Sprite* part(int tag) const { return board_->child<Sprite>(tag); }

  // Adds a picture in the middle of the board.
  Sprite* put(std::string_view picture, int tag = -1, int z = 0);
  Sprite* putHead(std::string_view picture, float margin = 8);  // width: the board's, less "margin"
  template <class T>
  T* putAt(const Ref<T>& thing, Vec place, Vec anchor = {0.5f, 0.5f}, int tag = -1, int z = 0) {
    thing->setAnchor(anchor);
    return board_->add(thing, place, z, tag);
  }
  // Adds "Lv3" or "x20" in the upper right corner; does nothing for a number below 1.
  static void addCorner(Node& on, const char* format, int number);
  // Adds an orange text on a plate.
  static void addCount(Node& on, const std::string& text, float drop = 0);
  void greyBoard(bool grey);  // the board's children and their children, except counters in picture fonts

 private:
  Sprite* board_;
  bool empty_ = true;
};

// A BoardItem that keeps the record of the thing that it shows.
template <class R>
class RecordItem : public BoardItem {
 public:
  R* item() const { return item_.get(); }
  void clearData() { hold({}); }

 protected:
  using BoardItem::BoardItem;
  bool hold(const Ref<R>& item) {  // returns false if there is nothing to show
    clearBoard();
    item_ = item;
    return bool(item);
  }

 private:
  Ref<R> item_;
};
