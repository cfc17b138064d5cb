#pragma once
#include "engine/scene/layer.h"
#include "engine/ui/motion.h"

// A scrolling area for plain nodes, with a touch handler of its own. The offset is the position of the content: with
// view height V and content height C, (0, V - C) shows the top and (0, 0) the end. add() puts nodes into the content.
class OffsetScroll : public Layer {
 public:
  explicit OffsetScroll(Size view, Ref<Node> content = {});
  Node* content() const { return content_; }
  void setContent(Ref<Node> content);  // any node, also a picture or a label; its anchor becomes (0, 0)
  Size viewSize() const { return size(); }
  void setContentSize(Size size);
  Size contentSize() const;
  void setDirection(ScrollDirection direction) { direction_ = direction; }
  ScrollDirection direction() const { return direction_; }
  bool isHorizontal() const { return direction_ == ScrollDirection::Horizontal; }
  void setBounces(bool bounces) { bounces_ = bounces; }
  void setHasCards(bool has) { motion_.setHasCards(has); }  // see ScrollView
  virtual void setOffset(Vec offset, float seconds = 0);
  Vec offset() const;
  Vec minOffset() const;
  Vec maxOffset() const;
  void stopScrolling();
  bool isDragging() const override { return dragging_; }
  bool takesOver(const Touch& touch) override;
  // The function is called at each movement.
  template <class U, class T, class... P>
  void onScroll(U* to, void (T::*method)(P...)) {
    scroll_ = Call<OffsetScroll*>(to, method);
  }

  bool clips() const override { return true; }
  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;

 protected:
  void addChild(const Ref<Node>& child) override;
  virtual void moved();
  // Called for a touch that did not become a drag; the point is in the content's coordinates.
  virtual void tapped(Vec) {}
  virtual void touchedAt(Vec, bool) {}  // "true": a finger is down; "false": it was lifted, or the touch became a drag

 private:
  void step(float seconds);
  bool press(Vec place);
  // Whether the finger has moved far enough for a drag in a direction of the view.
  bool isAlong(const Touch& touch) const;
  void moveTo(Vec offset);
  void glide(Vec offset, float seconds);
  void lift(const Touch& touch, bool mayTap);
  Node* content_ = nullptr;
  ScrollDirection direction_ = ScrollDirection::Vertical;
  bool bounces_ = true, down_ = false, dragging_ = false;
  bool ranOut_ = false;  // the finger was lifted, and the content may have to return from beyond its end
  Motion motion_;
  Call<OffsetScroll*> scroll_;
};

class TableCell : public Node {
 public:
  int index() const { return index_; }

 private:
  friend class TableView;
  int index_ = -1;
};

class TableView;

// Provides the cells of a table. Usually the screen that contains the table is its source.
class TableSource {
 public:
  virtual ~TableSource() = default;
  virtual int numberOfCellsInTableView(TableView* table) = 0;
  virtual Size tableCellSizeForIndex(TableView* table, int index) { return (void)index, cellSizeForTable(table); }
  virtual Size cellSizeForTable(TableView*) { return {}; }
  // Reuses the cell from table->dequeue() if there is one, and sets everything that it shows. Returns null to leave the
  // place empty.
  virtual Ref<TableCell> tableCellAtIndex(TableView* table, int index) = 0;
  virtual void tableCellTouched(TableView*, TableCell*) {}
  virtual void tableCellHighlight(TableView*, TableCell*) {}
  virtual void tableCellUnhighlight(TableView*, TableCell*) {}
  virtual void scrollViewDidScroll(TableView*) {}
};

// A list or grid of which only the visible cells exist; row 0 is at the top. The source must live longer than the
// table, as the table's screen does.
class TableView : public OffsetScroll {
 public:
  TableView(TableSource* source, Size view);
  // Makes the table a grid with this number of cells side by side in each row (in a horizontal table: below each other
  // in each column). All are as large as the first. With 0, nothing is shown.
  void setAcross(int cells) { across_ = std::max(0, cells); }
  void reloadData();  // asks the source for all cells again, and scrolls to the beginning
  // Does the same, but keeps the scroll position as far as the new length allows.
  void reloadInPlace();
  Ref<TableCell> dequeue();  // returns an unused cell with its old children, or null
  // Returns null if the cell is out of view. After scrolling, the cell may be used for another index.
  TableCell* cellAtIndex(int index) const;
  void scrollToIndex(int index, float seconds = 0);
  void setOffset(Vec offset, float seconds = 0) override;  // limited to the range of the content
  void onEnter() override;                                 // loads the table if that has not happened yet

 protected:
  void moved() override;
  void tapped(Vec place) override;
  void touchedAt(Vec place, bool down) override;

 private:
  void reload(Vec offset);
  void measure();
  void fill();
  void release(size_t place);
  int indexAt(Vec place) const;
  int rowAt(float distance) const;
  Rect areaOf(int index) const;  // in the content's coordinates
  TableSource* source_;
  int across_ = 1, count_ = 0;
  Size cell_;                     // size of the cells of a grid
  std::vector<float> starts_{0};  // where each row begins, from the top or the left, and the end of the last one
  std::vector<Ref<TableCell>> used_, free_;  // used_ is in the order of the rows
  Weak<TableCell> highlighted_;
  bool loaded_ = false, filling_ = false;
};
