// A tap reaches only what the player saw when he decided to tap.
#include "engine/scene/taps.h"

#include "engine/ui/table.h"
#include "tests/engine/ui.h"

namespace {

constexpr Vec kPlace{320, 500};

class Taps : public UiKit {
 protected:
  Taps() { board_ = layer_->add(panel(640, 1000)); }
  Button* button(const std::string& caption, const std::string& name = "") {
    Button* made = board_->add(make<Button>(), kPlace.x, kPlace.y);
    made->setSize(200, 80);
    made->setCaption(caption);
    made->setName(name);
    made->onTap(&listener_, &Listener::tap);
    return made;
  }
  // Whether the second of two taps is heard.
  bool hears(float secondsLater = 0.1f, Vec place = kPlace) {
    frames(1, secondsLater);
    listener_.take();
    tap(place);
    return !listener_.take().empty();
  }
  Panel* board_;
  Listener listener_;
};

TEST_F(Taps, ThePlaceOfATapBelongsToWhatWasTappedForAMoment) {
  Button* upgrade = button("升级");
  tap(kPlace);
  upgrade->setVisible(false);
  Button* finish = button("完成");
  EXPECT_FALSE(hears(0.1f));
  EXPECT_FALSE(hears(0.1f)) << "nor the third tap of a hasty finger";
  EXPECT_TRUE(hears(0.2f)) << "taps that were not heard make it no longer";
  finish->setVisible(false);
  button("后面");
  EXPECT_TRUE(hears(0.1f, kPlace + Vec{90, 0})) << "a finger that has moved on";
}

TEST_F(Taps, WhoTapsOnIsHeardAlsoOnAButtonThatWasMadeAnew) {
  const struct {
    const char *caption, *name, *next, *nextName;
    bool isHeard;
  } cases[] = {{"Lv3 升级", "", "Lv4 升级", "", true},
               {"9999", "buy", "1万", "buy", true},
               {"免费刷新", "", "30 刷新", "", false},
               {"删除", "friend 7", "删除", "friend 8", false},
               {"", "sd_upgrade", "", "sd_finish", false}};
  for (const auto& [caption, name, next, nextName, isHeard] : cases) {
    SCOPED_TRACE(caption);
    board_->removeAll();
    frames(1, 1);
    button(caption, name);
    tap(kPlace);
    board_->removeAll();
    button(next, nextName);
    EXPECT_EQ(hears(), isHeard);
  }
}

// Steps through "传奇", "宗师", ... as fast as it is tapped.
struct Grades : Object {
  TextView* grade = nullptr;
  int steps = 0;
  void next() { grade->setText(std::string(static_cast<size_t>(++steps), 'x')); }
};

TEST_F(Taps, WhatATapChangesAtOnceIsSeenButWhatAnAnswerBringsIsNot) {
  Grades grades;
  Panel* row = board_->add(panel(640, 200, 0, 400));
  grades.grade = row->add(make<TextView>("传奇"), 100, 100);
  Button* more = row->add(make<Button>(), 320, 100);
  more->setSize(100, 100);
  more->onTap(&grades, &Grades::next);
  for (int taps = 0; taps < 3; ++taps) {
    tap(kPlace);
    frames(1, 0.1f);
  }
  EXPECT_EQ(grades.steps, 3);
  grades.grade->setText("名帅");
  tap(kPlace);
  EXPECT_EQ(grades.steps, 3);
}

TEST_F(Taps, ASecondPopOfAKindIsAnotherOne) {
  button("确定");
  tap(kPlace);
  board_->remove();
  board_ = layer_->add(panel(640, 1000));
  button("确定");
  EXPECT_FALSE(hears());
}

TEST_F(Taps, AButtonThatShowsThatItNowDoesSomethingElseIsAnotherOne) {
  Button* train = button("");
  tap(kPlace);
  EXPECT_TRUE(hears());
  taps::becameAnother(*train);
  EXPECT_FALSE(hears());
}

TEST_F(Taps, ADoubleTapPaysOnceAndANewPriceRestsForASecond) {
  button("搜索");
  TextView* price = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
  taps::markPrice(*price);
  const auto hearsAfter = [&](float seconds) {
    stage::draw();
    return hears(seconds);
  };
  EXPECT_TRUE(hearsAfter(0.1f)) << "it was to be seen before the first tap";
  price->setVisible(false);
  EXPECT_TRUE(hearsAfter(0.5f));
  for (const char* next : {"10", "20"}) {
    stage::draw();
    frames(1, 0.5f);  // the answer comes
    price->setVisible(true);
    price->setText(next);
    EXPECT_FALSE(hearsAfter(0.5f)) << next;
    EXPECT_FALSE(hearsAfter(0.4f));
    EXPECT_TRUE(hearsAfter(0.2f));
    EXPECT_FALSE(hearsAfter(0.1f)) << "it would pay twice";
    EXPECT_TRUE(hearsAfter(0.3f)) << "who pays may go on";
  }
}

TEST_F(Taps, WhoChoosesHowMuchToBuyIsHeardThoughThePriceChanges) {
  Grades amount;
  amount.grade = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
  taps::markPrice(*amount.grade);
  button("+")->onTap(&amount, &Grades::next);
  for (int taps = 0; taps < 4; ++taps) {
    tap(kPlace);
    stage::draw();
    frames(1, 0.1f);
  }
  EXPECT_EQ(amount.steps, 4);
}

TEST_F(Taps, AQuickGameHearsAllButTheTapThatHasOpenedIt) {
  button("开始");
  tap(kPlace);
  taps::freeBelow(*board_->add(panel(640, 1000)));
  board_ = static_cast<Panel*>(board_->widgets().back());
  button("克鲁伊夫");
  EXPECT_FALSE(hears(0.05f));
  EXPECT_TRUE(hears(0.4f));
  for (const char* answer : {"马拉多纳", "贝利", "齐达内"}) {
    board_->removeAll();
    button(answer);
    EXPECT_TRUE(hears(0.05f)) << answer;
  }
}

// Rows "delete" their club; the next one comes up.
struct Clubs : TableSource {
  std::vector<std::string> names{"666", "888", "999"};
  Listener* listener = nullptr;
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(names.size()); }
  Size cellSizeForTable(TableView*) override { return {640, 200}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override {
    Ref<TableCell> cell = table->dequeue();
    if (!cell) {
      cell = make<TableCell>();
      cell->add(make<Label>("", 20.0f), 20, 20);
      ControlButton* button = cell->add(make<ControlButton>("btn_normal.png"), 320, 100);
      button->setSize(200, 80);
      button->onTap({listener, &Listener::control});
    }
    static_cast<Label&>(*cell->children()[0]).setText(names[static_cast<size_t>(index)]);
    return cell;
  }
};

TEST_F(Taps, TheNextRowOfAListIsNotTheOneThatHasGone) {
  Clubs clubs;
  clubs.listener = &listener_;
  auto* table = scene_->add(make<TableView>(&clubs, Size{640, 600}));
  frames(1);
  tap(kPlace);
  EXPECT_EQ(listener_.take(), "c");
  clubs.names[0] = "667";  // the row itself has changed, as a count does
  table->reloadInPlace();
  EXPECT_TRUE(hears());
  clubs.names.erase(clubs.names.begin());
  table->reloadInPlace();
  EXPECT_FALSE(hears());
  EXPECT_TRUE(hears(0.4f));
}

}  // namespace
