#pragma once
#include "engine/ui/motion.h"
#include "engine/ui/widgets.h"

// An area that scrolls its content. add() puts children into an inner container, and their positions count from its
// lower-left corner.
class ScrollView : public Panel {
 public:
  using Direction = ScrollDirection;
  enum class Event { Scrolling = 4, BounceTop = 5, BounceBottom = 6, BounceLeft = 7, BounceRight = 8 };

  ScrollView();
  void setDirection(Direction direction) { direction_ = direction; }
  Direction direction() const { return direction_; }
  void setBounces(bool bounces) { bounces_ = bounces; }
  void setScrolls(bool scrolls) { scrolls_ = scrolls; }  // whether the finger can move it
  // A tap on a card may slip by up to 20 points; a longer movement is a drag.
  void setHasCards(bool has) { motion_.setHasCards(has); }
  Widget* inner() const { return layOut(), inner_; }
  void setInnerSize(Size size);  // at least the size of the view; what is at the top stays there
  Size innerSize() const { return inner()->size(); }
  void setSize(Size size) override;
  using Node::setSize;

  // 0 is the top or left end, 100 the other one. With 0 seconds it jumps. Nothing happens if all content is in view.
  void scrollTo(float percent, float seconds = 0, bool eased = true);
  void scrollTo(Vec percents, float seconds, bool eased = true);
  void scrollToTop(float seconds = 0) { scrollTo(0, seconds); }
  void scrollToEnd(float seconds = 0) { scrollTo(100, seconds); }
  float percent() const;  // along its direction; if it scrolls both ways: from the top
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
  // Takes over a touch from a control or layer inside the view as soon as the touch becomes a drag.
  bool takesOver(const Touch& touch) override;
  bool isDragging() const override { return dragging_; }
  void touchMoved(const Touch& touch) override { dragged(touch); }
  void touchEnded(const Touch& touch) override { released(touch, hit(touch.now)); }
  void touchCancelled(const Touch& touch) override { cancelledTouch(touch); }
  void onExit() override;

 protected:
  void addChild(const Ref<Node>& child) override;
  virtual void layOut() const {}                   // called before sizes or positions are read
  virtual void settled() {}                        // called when a drag or an animated scroll has come to rest
  virtual Vec restingPlace(Vec place, Vec speed);  // returns where the released content comes to rest
  virtual void grabbed() {}                        // called when a finger has touched the content and so has stopped it
  virtual bool mayRestAt(Vec place) const;         // whether the content may stay there after a touch that was no drag
  Vec least() const;                               // lowest position of the inner container; the highest is (0, 0)
  Widget* holding() const { return inner_; }       // like inner(), but without a call of layOut()
  void moveInner(Vec place);
  void glide(Vec place, float seconds, bool eased);
  float overhang_ = 1;  // how far children may draw beyond their own area, as a share of their size

 private:
  class Inner;
  void step(float seconds);
  void begin();
  // Whether the finger has moved far enough for a drag in a direction of the view.
  bool isAlong(const Touch& touch) const;
  void follow(const Touch& touch);
  void liftFinger();

  Widget* inner_ = nullptr;
  Direction direction_ = Direction::Vertical;
  bool bounces_ = true, scrolls_ = true, down_ = false, dragging_ = false;
  Motion motion_;
  Call<ScrollView*, Event> scroll_;
};

// A scroll view whose children are rows, one after the other. Their positions are updated whenever the list is read or
// drawn.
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
  Widget* row(int index) const;  // null if there is no such row
  int indexOf(const Widget* row) const;
  void setMargin(float margin);  // between rows; if negative, they overlap
  // The row touched last, or -1; set before the handler of the touched widget is called.
  int selectedIndex() const { return selected_; }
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
    Size size;  // when it was last placed
  };
  void forgetGone() const;
  mutable std::vector<Row> rows_;
  float margin_ = 0;
  int selected_ = -1;
  mutable bool laidOut_ = true;
  Call<ListView*, ItemEvent> item_;
};

// Pages side by side, of which one is shown. The player turns them by swiping.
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
  void scrollToPage(int index);  // animated; calls the function of onTurn() at the end
  void jumpToPage(int index);    // at once; calls the function of onTurn()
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
  int current_ = 0, heading_ = 0;  // the page that is shown, and the one to which the pages move
  float grabbedAt_ = 0;
  Call<PageView*> turn_;
};
