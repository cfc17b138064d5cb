/*
 * Sends touches and frames to scrolling controls and compares positions, page numbers and recorded
 * events. Positions count upwards from the lower left corner, so content taller than its view has
 * a negative y at its top and reaches 0 at its end. Lists and pages hold all their rows, while a
 * table asks its source for cells as they come into view and hands them back for reuse. A press
 * may turn into a tap on a row or a drag of the whole content, and many tests check where that is
 * decided.
 */
#include <gtest/gtest.h>

#include "engine/ui/controls.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "tests/engine/ui.h"

namespace {

TEST_F(UiKit, AScrollViewConvertsPercentagesToPositions) {
  auto* view = layer_->add(make<ScrollView>());
  view->setSize(200, 300);
  view->scrollTo(50);  // nothing to scroll, which must not cause a division by zero
  EXPECT_EQ(view->percent(), 0);
  view->setInnerSize({100, 500});
  // The inner area is never smaller than the view, so the width of 100 is raised to 200.
  EXPECT_EQ(view->innerSize(), (Size{200, 500}));
  EXPECT_EQ(view->innerPosition().y, -200);  // the top
  EXPECT_EQ(view->percent(), 0);
  view->scrollTo(25);
  // 200 of the 500 units are hidden, so 25 percent moves the content 50 up from -200. Sideways, 25
  // percent of 400 hidden units gives -100 further down.
  EXPECT_FLOAT_EQ(view->innerPosition().y, -150);
  EXPECT_FLOAT_EQ(view->percent(), 25);
  view->scrollTo(400);
  // 400 percent is held at 100, the lower end.
  EXPECT_EQ(view->innerPosition().y, 0);
  view->scrollToTop(0.2f);
  frames(6);
  EXPECT_LT(view->innerPosition().y, 0);
  frames(10);
  EXPECT_EQ(view->percent(), 0);

  view->setDirection(ScrollView::Direction::Horizontal);
  view->setInnerSize({600, 300});
  view->scrollTo(25);
  EXPECT_FLOAT_EQ(view->innerPosition().x, -100);
  EXPECT_FLOAT_EQ(view->percent(), 25);
}

struct ListScreen : Listener {
  void item(ListView* list, ListView::ItemEvent event) {
    // Adds to the same record as the touch handlers, so their order can be compared.
    heard += event == ListView::ItemEvent::Press ? 'p' : 'r';
    last = list->row(list->selectedIndex());
  }
  void rowTap(Widget* widget) {
    Listener::tap(widget);
    index = list->selectedIndex();
  }
  ListView* list = nullptr;
  int index = -1;
};

TEST_F(UiKit, AListUpdatesItsLayoutWheneverItIsRead) {
  auto* list = layer_->add(make<ListView>());
  list->setSize(200, 100);
  list->setMargin(10);
  auto* first = list->append(make<Panel>(200, 40));
  auto* second = list->append(make<Button>());  // placed by its anchor
  second->setSize(100, 60);
  // 40 and 60 for the rows and a margin of 10 make 110, which is 10 more than the view. The first
  // row starts at 110 - 40 = 70, and the button, placed by its centre, is at (50, 30).
  EXPECT_EQ(list->innerSize().height, 110);
  EXPECT_EQ(list->innerPosition().y, -10);
  EXPECT_EQ(list->row(0)->position(), (Vec{0, 70}));
  EXPECT_EQ(list->row(1)->position(), (Vec{50, 30}));
  // Nothing tells the list of this change; it must find the new size when it is next read.
  second->setSize(100, 200);
  EXPECT_EQ(list->innerSize().height, 250);
  first->remove();
  EXPECT_EQ(list->count(), 1);
  EXPECT_EQ(list->indexOf(second), 0);
  EXPECT_EQ(list->innerSize().height, 200);
  list->removeAll();
  EXPECT_EQ(list->count(), 0);
  // An empty list is still as high as its view.
  EXPECT_EQ(list->innerSize().height, 100);
  list->removeLast();
}

TEST_F(UiKit, RowsFollowTheSizeOfTheirList) {
  auto* list = layer_->add(make<ListView>());
  list->append(make<Panel>(200, 60));
  list->append(make<Panel>(200, 60));
  // The rows need 120, and the inner height is that or the view's height, whichever is greater. A
  // view of 300 puts the first row at 300 - 60 = 240. The heights also fall again, so an inner
  // size that could only grow would be noticed.
  const struct {
    float view, inner, firstRow;
  } heights[] = {{100, 120, 60}, {300, 300, 240}, {200, 200, 140}, {50, 120, 60}};
  for (const auto& [view, inner, firstRow] : heights) {
    list->setSize(200, view);
    EXPECT_EQ(list->innerSize().height, inner) << view;
    EXPECT_EQ(list->row(0)->position().y, firstRow) << view;
    EXPECT_EQ(list->innerPosition().y, view - inner) << view;
  }

  auto* strip = layer_->add(make<ListView>());
  strip->setDirection(ListView::Direction::Horizontal);
  strip->append(make<Panel>(200, 60));
  for (const float view : {100, 200, 80}) {
    strip->setSize(100, view);
    // In a horizontal list the rows are centred vertically: a view of 100 leaves 20 below a row of
    // 60.
    EXPECT_EQ(strip->row(0)->position().y, (view - 60) / 2) << view;
  }
}

TEST_F(UiKit, ADragMovesTheListAndATapReachesTheRow) {
  ListScreen screen;
  auto* list = screen.list = layer_->add(make<ListView>());
  list->setSize(200, 300);
  list->onItem(&screen, &ListScreen::item);
  for (int i = 0; i < 20; ++i)
    list->append(make<Panel>(200, 100))->add(panel(200, 50))->onTouch(&screen, &Listener::touch);
  tap({100, 110});  // the lower half of the second row
  // The letters come from the list and the digits from the panel inside the row: 0 at the press, 1
  // for a move, 2 at the lift, and 3 when the list takes the touch away.
  EXPECT_EQ(screen.take(), "p0r2");
  EXPECT_EQ(screen.last, list->row(1)->children()[0].get());
  EXPECT_EQ(list->selectedIndex(), 1);

  touches::press({100, 110});
  // Nine units are still a tap, so the panel hears the move and the list stays. At 29 units it has
  // become a drag.
  touches::move({100, 119});
  EXPECT_EQ(screen.take(), "p01");
  EXPECT_EQ(list->percent(), 0);
  touches::move({100, 139});
  EXPECT_EQ(screen.take(), "3");
  touches::move({100, 159});
  touches::lift({100, 159});
  EXPECT_EQ(screen.take(), "");
  EXPECT_GT(list->percent(), 0);

  list->scrollToTop();
  drag({100, 110}, {100, 210});
  // A drag of 100 moves the list by 90, since the first 10 units are used up in telling it from a
  // tap.
  EXPECT_FLOAT_EQ(list->innerPosition().y, 300 - 2000 + 90);
  // A list that was dragged beyond its end returns to the end.
  drag({100, 110}, {100, 10});
  // The drag before has already used its 90 units to bring the list back to the top, so this one
  // pulls beyond it.
  drag({100, 110}, {100, 10});
  EXPECT_FLOAT_EQ(list->innerPosition().y, 300 - 2000);
}

TEST_F(UiKit, OnlyVisibleRowsAreDrawn) {
  struct Drawn : Panel {
    explicit Drawn(int& count) : Panel(200, 50), count_(count) {}
    void draw(Canvas&) override { ++count_; }
    int& count_;
  };
  int drawn = 0;
  auto* list = layer_->add(make<ListView>());
  list->setSize(200, 300);
  for (int i = 0; i < 500; ++i) list->append(make<Drawn>(drawn));
  list->scrollTo(37);
  stage::draw();
  // Six rows of 50 fill the view exactly. At 37 percent the edges cut through rows, which makes
  // seven, and one more is tolerated.
  EXPECT_GE(drawn, 6);
  EXPECT_LE(drawn, 8);
}

struct PageScreen : Object {
  int turns = 0;
  bool wraps = false;
  void turned(PageView* pages) {
    ++turns;
    // The inner call finds page 0 current and does not jump again, which ends the recursion.
    if (wraps && pages->current() == 2) pages->jumpToPage(0);  // calls this handler again
  }
};

TEST_F(UiKit, PagesTurnByDragAndByCodeAndInsideTheirOwnHandler) {
  PageScreen screen;
  auto* pages = layer_->add(make<PageView>());
  pages->setSize(400, 300);
  for (int i = 0; i < 3; ++i) pages->addPage(make<Panel>());
  pages->onTurn(&screen, &PageScreen::turned);
  drag({350, 100}, {150, 100});
  EXPECT_EQ(pages->current(), 1);
  EXPECT_EQ(screen.turns, 1);
  drag({150, 100}, {200, 100});  // too short
  EXPECT_EQ(pages->current(), 1);
  pages->jumpToPage(0);
  EXPECT_EQ(pages->current(), 0);
  screen.turns = 0, screen.wraps = true;
  pages->scrollToPage(2);
  // The handler waits for the page to arrive. It then counts one turn for page 2 and another for
  // the jump that it makes itself.
  EXPECT_EQ(screen.turns, 0);
  frames(30);
  EXPECT_EQ(screen.turns, 2);
  EXPECT_EQ(pages->current(), 0);
}

TEST_F(UiKit, APageViewWithoutPagesSurvivesADrag) {
  auto* pages = layer_->add(make<PageView>());
  pages->setSize(400, 300);
  drag({350, 100}, {150, 100});
  EXPECT_EQ(pages->current(), 0);
}

TEST_F(UiKit, ADragThatCatchesATurningPageCountsFromItsTarget) {
  auto* pages = layer_->add(make<PageView>());
  pages->setSize(400, 300);
  for (int i = 0; i < 4; ++i) pages->addPage(make<Panel>());
  // Each case touches the view while it is on its way from page 0 to page 1. A drag of -200 must
  // lead to page 2, as counted from the target, and a touch without movement must let the turn
  // finish instead of stopping between pages.
  const struct {
    float delta;  // movement of the finger
    int page;
  } cases[] = {{-200, 2}, {-40, 1}, {0, 1}, {200, 0}};
  for (const auto& c : cases) {
    pages->jumpToPage(0);
    pages->scrollToPage(1);
    frames(6);
    drag({200, 100}, {200 + c.delta, 100});
    EXPECT_EQ(pages->current(), c.page) << c.delta;
    EXPECT_FLOAT_EQ(pages->innerPosition().x, -400.0f * static_cast<float>(c.page)) << c.delta;
  }
}

TEST_F(UiKit, AListInsidePagesScrollsVerticallyWhilePagesTurnSideways) {
  auto* pages = layer_->add(make<PageView>());
  pages->setSize(400, 300);
  auto list = make<ListView>();
  list->setSize(400, 300);
  // Touchable rows receive the press first, so both drags must find their way from a row to the
  // list or to the pages around it.
  for (int i = 0; i < 10; ++i) list->append(make<Panel>(400, 100))->setTouchable(true);
  auto page = make<Panel>();
  page->add(list);
  pages->addPage(page);
  pages->addPage(make<Panel>());
  drag({200, 100}, {205, 200});
  EXPECT_GT(list->percent(), 0);
  EXPECT_EQ(pages->current(), 0);
  drag({300, 100}, {50, 105});
  EXPECT_EQ(pages->current(), 1);
}

TEST_F(UiKit, AnOffsetScrollShowsAnyNodeAndTakesOffsetsAsGiven) {
  auto label = make<Label>("一二三四五六七八九十", 20, Size{40, 0});
  auto* view = scene_->add(make<OffsetScroll>(Size{40, 50}, label));
  const float whole = label->height();
  // At the smallest offset the top of the text meets the top of the view.
  EXPECT_EQ(view->minOffset().y, 50 - whole);
  view->setOffset(view->minOffset());
  EXPECT_EQ(label->toWorld({0, whole}).y, 50);
  // This is 5 beyond the smallest offset and is kept, as setOffset() does not limit it here.
  view->setOffset({0, 45 - whole});
  EXPECT_EQ(view->offset().y, 45 - whole);
  view->setOffset({0, 0}, 0.2f);
  frames(20);
  EXPECT_EQ(view->offset().y, 0);
  label->setText("一");  // shorter than the view, so there is only one position
  EXPECT_EQ(view->minOffset(), view->maxOffset());
}

TEST_F(UiKit, AnOffsetScrollFollowsTheFingerAlongItsDirections) {
  const struct {
    ScrollDirection direction;
    bool movesX, movesY;
  } cases[] = {{ScrollDirection::Vertical, false, true},
               {ScrollDirection::Horizontal, true, false},
               {ScrollDirection::Both, true, true},
               {ScrollDirection::None, false, false}};
  for (const auto& [direction, movesX, movesY] : cases) {
    auto* view = scene_->add(make<OffsetScroll>(Size{200, 200}));
    view->setContentSize({800, 800});
    view->setDirection(direction);
    // With 800 units in a view of 200 the offset can go from -600 to 0, so -300 leaves room on
    // both sides. The drag of -40 and +50 must shift an allowed direction by more than 10.
    view->setOffset({-300, -300});
    drag({100, 100}, {60, 150});
    EXPECT_EQ(view->offset().x < -310, movesX) << static_cast<int>(direction);
    EXPECT_EQ(view->offset().y > -290, movesY) << static_cast<int>(direction);
    view->remove();
  }
}

struct TableScreen : Layer, TableSource {
  int rows = 10000, made = 0, reused = 0, touched = -1;
  std::string heard;
  TableView* table = nullptr;
  Listener listener;

  // tableCellAtIndex() uses the member table, which is null until this line has finished, so the
  // view must not ask for cells while it is being constructed.
  TableScreen() { table = add(make<TableView>(this, Size{640, 500})); }
  int numberOfCellsInTableView(TableView*) override { return rows; }
  Size cellSizeForTable(TableView*) override { return {640, 100}; }
  Ref<TableCell> tableCellAtIndex(TableView*, int index) override {
    if (index >= rows) return {};
    // dequeue() gives a cell that has left the view, or null if there is none to reuse. A reused
    // cell still carries its old button, so it is emptied before a new one is added.
    Ref<TableCell> cell = table->dequeue();
    ++(cell ? reused : made);
    if (!cell) cell = make<TableCell>();
    cell->removeAll();
    auto button = make<ControlButton>();
    button->setSize({100, 50});
    button->onTap(&listener, &Listener::control);
    cell->add(button, 100, 50);
    return cell;
  }
  void tableCellTouched(TableView*, TableCell* cell) override { touched = cell->index(); }
  void tableCellHighlight(TableView*, TableCell*) override { heard += 'h'; }
  void tableCellUnhighlight(TableView*, TableCell*) override { heard += 'u'; }
};

TEST_F(UiKit, ATableHoldsOnlyItsVisibleRows) {
  auto* screen = scene_->add(make<TableScreen>());
  TableView* table = screen->table;
  EXPECT_EQ(table->offset().y, 500 - 1000000);
  EXPECT_EQ(table->content()->children().size(), 5u);
  // 50 times 70 is 3500, so 35 rows have passed and row 36 is in view. The small steps make cells
  // leave and return one by one, which shows whether they are reused.
  for (int i = 0; i < 50; ++i) table->setOffset(table->offset() + Vec{0, 70});
  EXPECT_LE(table->content()->children().size(), 7u);
  EXPECT_LE(screen->made, 7);
  EXPECT_EQ(table->cellAtIndex(0), nullptr);
  ASSERT_NE(table->cellAtIndex(36), nullptr);
  EXPECT_EQ(table->cellAtIndex(36)->index(), 36);

  table->setOffset({0, 5000});  // held at the end
  EXPECT_EQ(table->offset().y, 0);
  EXPECT_NE(table->cellAtIndex(9999), nullptr);

  screen->rows = 3;  // too few to fill the view, so they are at its top
  table->reloadData();
  // Three rows need 300 of the 500 units, and an offset of 200 moves them to the top.
  EXPECT_EQ(table->offset().y, 200);
  EXPECT_EQ(table->content()->children().size(), 3u);
  screen->rows = 0;
  table->reloadData();
  EXPECT_TRUE(table->content()->children().empty());
  tap({300, 450});
  EXPECT_EQ(screen->touched, -1);
}

TEST_F(UiKit, TableRowsAreTappedAndDraggedAlsoByTheirButtons) {
  auto* screen = scene_->add(make<TableScreen>());
  TableView* table = screen->table;
  const float top = table->offset().y;
  tap({300, 250});
  EXPECT_EQ(screen->touched, 2);
  EXPECT_EQ(screen->heard, "hu");
  tap({100, 250});
  EXPECT_EQ(screen->listener.take(), "c");
  EXPECT_EQ(table->offset().y, top);

  screen->touched = -1;
  drag({100, 250}, {100, 350});
  EXPECT_EQ(screen->listener.take(), "");
  // The drag begins on a button, which must not fire. The tolerance is needed because a float near
  // a million has steps of 0.0625.
  EXPECT_NEAR(table->offset().y, top + 90, 1);
  EXPECT_EQ(screen->touched, -1);

  table->reloadInPlace();
  EXPECT_NEAR(table->offset().y, top + 90, 1);

  // After refuseTouches() the table only handles the touches that its host passes on.
  table->refuseTouches();
  const Vec before = table->offset();
  drag({100, 250}, {100, 300});
  tap({300, 250});
  EXPECT_EQ(table->offset(), before);
  EXPECT_EQ(screen->touched, -1);
  // The same point three times stands for a touch that has not moved, which the table must treat
  // as a tap.
  EXPECT_TRUE(table->touchBegan({{300, 250}, {300, 250}, {300, 250}}));
  table->touchEnded({{300, 250}, {300, 250}, {300, 250}});
  EXPECT_NE(screen->touched, -1);
}

TEST_F(UiKit, AGridPlacesCellsSideBySide) {
  auto* screen = scene_->add(make<TableScreen>());
  TableView* table = screen->table;
  struct Case {
    int across, rows;
    Size content;
    size_t cells;
    Vec fifth;
  };
  // Five cells in pairs need three lines, and the fifth begins the third, at 500 - 300 = 200. 1001
  // cells need 501 lines, of which five are in view with ten cells. Zero across gives no cells and
  // must not lead to a division by zero.
  for (const Case& c :
       {Case{2, 5, {640, 500}, 5, {0, 200}}, {2, 1001, {640, 50100}, 10, {0, 49800}}, {0, 5, {640, 0}, 0, {}}}) {
    screen->rows = c.rows;
    table->setAcross(c.across);
    table->reloadData();
    EXPECT_EQ(table->contentSize(), c.content);
    EXPECT_EQ(table->content()->children().size(), c.cells);
    if (c.cells) {
      EXPECT_EQ(table->cellAtIndex(4)->position(), c.fifth);
    }
  }
}

}  // namespace
