#pragma once
#include "engine/scene/layer.h"
#include "engine/ui/motion.h"

// A scrolled area of plain nodes with a touch handler of its own. With view height V and content height C the offset
// (0, V - C) shows the top and (0, 0) the end. What is added to it goes into the content.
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
  void setHasCards(bool has) { motion_.setHasCards(has); }  // as ScrollView's
  virtual void setOffset(Vec offset, float seconds = 0);
  Vec offset() const;
  Vec minOffset() const;
  Vec maxOffset() const;
  void stopScrolling();
  bool isDragging() const override { return dragging_; }
  bool takesOver(const Touch& touch) override;
  // Called at each movement.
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
  virtual void tapped(Vec) {}           // a touch that did not become a drag; the place is in the content's space
  virtual void touchedAt(Vec, bool) {}  // down, then up or taken over by a drag

 private:
  void step(float seconds);
  bool press(Vec place);
  bool isAlong(const Touch& touch) const;  // has travelled far enough in a direction of the view
  void moveTo(Vec offset);
  void glide(Vec offset, float seconds);
  void lift(const Touch& touch, bool mayTap);
  Node* content_ = nullptr;
  ScrollDirection direction_ = ScrollDirection::Vertical;
  bool bounces_ = true, down_ = false, dragging_ = false;
  bool ranOut_ = false;  // let go by a finger: comes back from beyond its ends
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

// What a table shows. A screen usually is its own source.
class TableSource {
 public:
  virtual ~TableSource() = default;
  virtual int numberOfCellsInTableView(TableView* table) = 0;
  virtual Size tableCellSizeForIndex(TableView* table, int index) { return (void)index, cellSizeForTable(table); }
  virtual Size cellSizeForTable(TableView*) { return {}; }
  // Takes table->dequeue() when there is one and fills it anew; none: the row is left out.
  virtual Ref<TableCell> tableCellAtIndex(TableView* table, int index) = 0;
  virtual void tableCellTouched(TableView*, TableCell*) {}
  virtual void tableCellHighlight(TableView*, TableCell*) {}
  virtual void tableCellUnhighlight(TableView*, TableCell*) {}
  virtual void scrollViewDidScroll(TableView*) {}
};

// Only the visible cells exist; row 0 is at the top. The source must outlive its table (a screen and its child do).
class TableView : public OffsetScroll {
 public:
  TableView(TableSource* source, Size view);
  // A grid: so many cells beside each other in each row (of a horizontal table: below each other in each column), all
  // as large as the first. 0: nothing is shown.
  void setAcross(int cells) { across_ = std::max(0, cells); }
  void reloadData();  // asks everything anew and stands at the top
  // The same, but the rows under the finger stay where they are as far as the new length allows.
  void reloadInPlace();
  Ref<TableCell> dequeue();                 // a free cell with its old children, or none
  TableCell* cellAtIndex(int index) const;  // none off screen
  void scrollToIndex(int index, float seconds = 0);
  void setOffset(Vec offset, float seconds = 0) override;  // held within the range
  void onEnter() override;                                 // loads what was never loaded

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
  int rowAt(float way) const;
  Rect areaOf(int index) const;  // in the content's space
  TableSource* source_;
  int across_ = 1, count_ = 0;
  Size cell_;                                // of a grid
  std::vector<float> starts_{0};             // from the top or the left; one more than there are rows
  std::vector<Ref<TableCell>> used_, free_;  // used: in the order of their rows
  Weak<TableCell> highlighted_;
  bool loaded_ = false, filling_ = false;
};
