/*
 * Tests a list that creates widgets only for the rows in view and fills them through a callback.
 * The fixture writes a row layout 100 high, and its Screen fills the rows and records what was
 * tapped. With the view 450 high, the expected rows follow from simple division.
 */
#include "engine/ui/rows.h"

#include <set>

#include "engine/base/files.h"
#include "tests/engine/ui.h"

namespace {

class Rows : public UiKit {
 protected:
  Rows() : folder_(testing::TempDir() + "rows-" + std::to_string(getpid())) {
    files::makeFolder(folder_);
    files::addSearchPathFirst(folder_);
    files::writePath(folder_ + "/player.json",
                     R"({"kind": "panel", "name": "player", "w": 640, "h": 100, "touch": true, "children": [
                        {"kind": "text", "name": "number"},
                        {"kind": "panel", "name": "sell", "x": 500, "w": 100, "h": 100, "touch": true}]})");
    files::forgetFound();
    list_ = layer_->add(make<RowList>("player.json", RowList::Fill(&screen_, &Screen::show)));
    list_->setSize(640, 450);
    list_->onRow(&screen_, &Screen::choose);
    list_->onButton("sell", &screen_, &Screen::sell);
  }
  ~Rows() override {
    auto paths = files::searchPaths();
    std::erase(paths, folder_);
    files::setSearchPaths(paths);
    files::removeTree(folder_);
  }
  // Draws first, so that the list brings its rows up to date, then joins name and text: the first
  // row gives "player 1:0".
  std::set<std::string> shown() {
    stage::draw();
    std::set<std::string> texts;
    for (const Widget* row : list_->inner()->widgets())
      if (row->isVisible()) texts.insert(row->name() + row->find<TextView>("number")->text());
    return texts;
  }

  struct Screen : Object {
    void show(Widget& row, size_t index) {
      row.get<TextView>("number")->setText(":" + std::to_string(index + from));
      ++filled;
    }
    void choose(size_t index) { chosen = index; }
    void sell(size_t index) { sold = index; }
    // 99 means that nothing was tapped yet.
    size_t from = 0, filled = 0, chosen = 99, sold = 99;
  } screen_;
  std::string folder_;
  RowList* list_;
};

TEST_F(Rows, OnlyTheRowsInViewExistAndEachIsFilledOnce) {
  list_->setCount(500);
  // 450 / 100 = 4.5, so a fifth row is partly visible.
  EXPECT_EQ(shown(), (std::set<std::string>{"player 1:0", "player 2:1", "player 3:2", "player 4:3", "player 5:4"}));
  EXPECT_EQ(screen_.filled, 5u);
  list_->scrollToEnd();
  EXPECT_EQ(shown(), (std::set<std::string>{"player 496:495", "player 497:496", "player 498:497", "player 499:498",
                                            "player 500:499"}));
  EXPECT_LE(list_->inner()->widgets().size(), 6u);
}

TEST_F(Rows, RowsCanBePlacedSideBySide) {
  list_->setSize(1280, 250);
  list_->setAcross(2);
  list_->setCount(21);
  // A height of 250 shows three lines of two.
  EXPECT_EQ(shown().size(), 6u);
  // Row 3 is the second in the second line: one width to the right, one height down.
  EXPECT_EQ(list_->row(3)->position() - list_->row(0)->position(), (Vec{640, -100}));
  list_->scrollToEnd();
  // 21 rows make 11 lines, and the last holds one row, so three lines show five.
  EXPECT_EQ(shown(),
            (std::set<std::string>{"player 17:16", "player 18:17", "player 19:18", "player 20:19", "player 21:20"}));
}

TEST_F(Rows, ANewRowCountRefreshesTheRowsAndKeepsTheScrollPosition) {
  list_->setCount(50);
  // The content is 5000 high, so its top is in view at 450 - 5000 = -4550. At -3550 it has moved
  // up by 1000.
  list_->setInnerPosition({0, -3550});  // ten rows are above
  EXPECT_TRUE(shown().contains("player 11:10"));
  screen_.from = 100;
  list_->setCount(40);
  EXPECT_TRUE(shown().contains("player 11:110"));
  list_->setCount(2);
  EXPECT_EQ(shown(), (std::set<std::string>{"player 1:100", "player 2:101"}));
  list_->setCount(0);
  EXPECT_TRUE(shown().empty());
}

TEST_F(Rows, ATapReportsItsRowAlsoAfterScrolling) {
  list_->setCount(50);
  tap({50, 400});
  tap({550, 300});
  // The tap at y = 400 is 50 below the top, in row 0. The second, in row 1, hits "sell" at x 500
  // to 600 and must not change the chosen row.
  EXPECT_EQ(screen_.chosen, 0u);
  EXPECT_EQ(screen_.sold, 1u);
  list_->scrollToEnd();
  tap({50, 50});
  tap({550, 150});
  EXPECT_EQ(screen_.chosen, 49u);
  EXPECT_EQ(screen_.sold, 48u);
}

}  // namespace
