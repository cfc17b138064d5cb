#pragma once
#include "engine/ui/motion.h"
#include "engine/ui/widgets.h"

// An area that scrolls what it holds. Children go into the inner container: its (0, 0) is their origin.
class ScrollView : public Panel {
 public:
  using Direction = ScrollDirection;
  enum class Event { Scrolling = 4, BounceTop = 5, BounceBottom = 6, BounceLeft = 7, BounceRight = 8 };

  ScrollView();
  void setDirection(Direction direction) { direction_ = direction; }
  Direction direction() const { return direction_; }
  void setBounces(bool bounces) { bounces_ = bounces; }
  void setScrolls(bool scrolls) { scrolls_ = scrolls; }     // by the finger
  void setHasCards(bool has) { motion_.setHasCards(has); }  // a tap on them may slip by 20 points, but no farther
  Widget* inner() const { return layOut(), inner_; }
  void setInnerSize(Size size);  // never smaller than the view; what is at the top stays there
  Size innerSize() const { return inner()->size(); }
  void setSize(Size size) override;
  using Node::setSize;

  // 0: top or left, 100: end. Over 0 seconds: at once. Nothing where everything is in view.
  void scrollTo(float percent, float seconds = 0, bool eased = true);
  void scrollTo(Vec percents, float seconds, bool eased = true);
  void scrollToTop(float seconds = 0) { scrollTo(0, seconds); }
  void scrollToEnd(float seconds = 0) { scrollTo(100, seconds); }
  float percent() const;  // along its direction; both ways: from the top
  Vec percents() const;
  Vec innerPosition() const { return inner()->position(); }
  void setInnerPosition(Vec place);
  void stopScrolling();
  template <class U, class T, class... P>
  void onScroll(U* to, void (T::*method)(P...)) {
    scroll_ = Call<ScrollView*, Event>(to, method);
  }

  bool clips() const override { return true; }
  void removeAll() override { inner_->removeAll(); }
  void pressed(const Touch& touch) override;
  void dragged(const Touch& touch) override;
  void released(const Touch& touch, bool inside) override;
  void cancelledTouch(const Touch& touch) override;
  bool reaches(const Node&) const override { return layOut(), true; }
  bool watchChild(const Touch& touch, TouchEvent event, Widget& child) override;
  // Touches that it takes over from controls and layers among its children.
  bool takesOver(const Touch& touch) override;
  bool isDragging() const override { return dragging_; }
  void touchMoved(const Touch& touch) override { dragged(touch); }
  void touchEnded(const Touch& touch) override { released(touch, hit(touch.now)); }
  void touchCancelled(const Touch& touch) override { cancelledTouch(touch); }
  void onExit() override;

 protected:
  void addChild(const Ref<Node>& child) override;
  virtual void layOut() const {}                   // before anything is read
  virtual void settled() {}                        // a drag or an animated scroll has come to rest
  virtual Vec restingPlace(Vec place, Vec speed);  // where a released inner container goes
  virtual void grabbed() {}                        // a finger has come down, and has stopped what moved
  virtual bool mayRestAt(Vec place) const;         // after a touch that was no drag
  Vec least() const;                               // the inner container's range
  Widget* holding() const { return inner_; }       // inner() without the laying out
  void moveInner(Vec place);
  void glide(Vec place, float seconds, bool eased);
  float overhang_ = 1;  // how far children may draw outside their own area, in parts of their size

 private:
  class Inner;
  void step(float seconds);
  void begin();
  bool isAlong(const Touch& touch) const;  // has travelled far enough in a direction of the view
  void follow(const Touch& touch);
  void liftFinger();

  Widget* inner_ = nullptr;
  Direction direction_ = Direction::Vertical;
  bool bounces_ = true, scrolls_ = true, down_ = false, dragging_ = false;
  Motion motion_;
  Call<ScrollView*, Event> scroll_;
};

// A scroll view whose children are rows, one after the other. Rows are laid out whenever something is read.
class ListView : public ScrollView {
 public:
  enum class ItemEvent { Press = 0, Release = 1 };
  ListView();
  template <class T>
  T* append(const Ref<T>& row) {
    insert(row, count());
    return row.get();
  }
  void insert(const Ref<Widget>& row, int index);
  void removeRow(int index);
  void removeLast() { removeRow(count() - 1); }
  void removeAll() override;
  int count() const { return forgetGone(), static_cast<int>(rows_.size()); }
  Widget* row(int index) const;  // none outside
  int indexOf(const Widget* row) const;
  void setMargin(float margin);                    // between rows; may be below 0
  int selectedIndex() const { return selected_; }  // the row touched last; set before the touched widget's handler
  template <class U, class T, class... P>
  void onItem(U* to, void (T::*method)(P...)) {
    item_ = Call<ListView*, ItemEvent>(to, method);
  }
  bool watchChild(const Touch& touch, TouchEvent event, Widget& child) override;
  void visit(Canvas& canvas) override;

 protected:
  void layOut() const override;

 private:
  struct Row {
    Ref<Widget> widget;
    Size size;  // as it was laid out
  };
  void forgetGone() const;
  mutable std::vector<Row> rows_;
  float margin_ = 0;
  int selected_ = -1;
  mutable bool laidOut_ = true;
  Call<ListView*, ItemEvent> item_;
};

// Pages side by side; one is shown.
class PageView : public ScrollView {
 public:
  PageView();
  void addPage(const Ref<Widget>& page) { insertPage(page, count()); }
  void insertPage(const Ref<Widget>& page, int index);
  void setSize(Size size) override;
  using Node::setSize;
  void removeAll() override;
  int count() const { return static_cast<int>(pages_.size()); }
  Widget* page(int index) const;
  int current() const { return current_; }
  void scrollToPage(int index);  // with a movement; turned when it has settled
  void jumpToPage(int index);    // at once, turned at once
  template <class U, class T, class... P>
  void onTurn(U* to, void (T::*method)(P...)) {
    turn_ = Call<PageView*>(to, method);
  }

 protected:
  void settled() override;
  Vec restingPlace(Vec place, Vec speed) override;
  void grabbed() override;
  bool mayRestAt(Vec place) const override;

 private:
  void place();
  std::vector<Ref<Widget>> pages_;
  int current_ = 0, heading_ = 0;  // they differ while the pages move
  float grabbedAt_ = 0;
  Call<PageView*> turn_;
};
