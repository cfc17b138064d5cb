// A tap reaches only what the player saw when he decided to tap.
#include "engine/scene/taps.h"

#include <cmath>

#include "engine/base/log.h"
#include "engine/ui/table.h"
#include "tests/engine/ui.h"

namespace {

// The finger lands here unless a test names another place, and button() centres its buttons here,
// so one can replace another under the same finger. A button of 200 by 80 covers x 220 to 420 and
// y 460 to 540.
constexpr Vec kPlace{320, 500};

class Taps : public UiKit {
 protected:
  // The sink keeps a pointer to the fixture. It therefore has to be cleared in the destructor, or
  // a later log line would be written into a vector that no longer exists.
  Taps() {
    board_ = layer_->add(panel(640, 1000));
    setLogSink([this](LogLevel, const std::string& line) { log_.push_back(line); });
  }
  ~Taps() override { setLogSink({}); }
  // Adds to whatever board_ points to at the time, so a test that replaces the board must set
  // board_ before it calls this. The buttons share one listener, which therefore tells that a tap
  // arrived but not, by its letter, at which button.
  Button* button(const std::string& caption, const std::string& name = "") {
    Button* made = board_->add(make<Button>(), kPlace.x, kPlace.y);
    made->setSize(200, 80);
    made->setCaption(caption);
    made->setName(name);
    made->onTap(&listener_, &Listener::tap);
    return made;
  }
  // Whether the second of two taps reaches a button.
  bool hears(float secondsLater = 0.1f, Vec place = kPlace) {
    // Time passes in a single long frame before the tap. The tap made here is in turn the previous
    // one for the next call, so the seconds of consecutive calls add up.
    frames(1, secondsLater);
    // Empties the record first, so that a letter left by an earlier tap is not taken for this one.
    listener_.take();
    tap(place);
    return !listener_.take().empty();
  }
  Panel* board_;
  Listener listener_;
  std::vector<std::string> log_;
};

TEST_F(Taps, ANewButtonAtTheSpotOfATapIgnoresTapsForAMoment) {
  Button* upgrade = button("升级");
  tap(kPlace);
  upgrade->setVisible(false);
  Button* finish = button("完成");
  EXPECT_FALSE(hears(0.1f));
  EXPECT_FALSE(hears(0.1f)) << "nor the third tap of a hasty finger";
  // The three taps come 0.1, 0.2 and 0.4 seconds after the button appeared. If an ignored tap
  // started the pause afresh, the third would come only 0.2 seconds into it and be ignored like
  // the second.
  EXPECT_TRUE(hears(0.2f)) << "ignored taps do not extend the pause";
  finish->setVisible(false);
  button("后面");
  // 90 points to the right is x 410, still on the button. What differs from the ignored taps is
  // only the distance from the last one.
  EXPECT_TRUE(hears(0.1f, kPlace + Vec{90, 0})) << "a finger that has moved on";
}

TEST_F(Taps, EachIgnoredTapIsLoggedWithItsReason) {
  Button* const buy = button("购买", "buy");
  tap(kPlace);
  taps::purposeChanged(*buy);
  EXPECT_FALSE(hears());
  // Lets a second go by, so that the next refusal can only come from what follows.
  frames(1, 1);
  touches::press(kPlace);
  // The change falls between press and lift, so the player aimed at the old purpose. This gives a
  // reason of its own in the log.
  taps::purposeChanged(*buy);
  touches::lift(kPlace);
  auto* const price = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
  taps::markPrice(*price);
  // The price is first drawn here. A tap 0.5 seconds later is too early, one at 0.5 + 0.6 = 1.1
  // seconds is accepted and pays, and one 0.1 seconds after that counts as a double payment.
  stage::draw();
  EXPECT_FALSE(hears(0.5f));
  EXPECT_TRUE(hears(0.6f));
  EXPECT_FALSE(hears());
  const std::string ignored = "a tap on \"buy\" was ignored: ";
  // Compares the whole log, so it also shows that the accepted taps in between have logged
  // nothing.
  EXPECT_EQ(log_, (std::vector{ignored + "it has only just appeared there, or got another purpose",
                               ignored + "it got another purpose while the finger was on it",
                               ignored + "its price has only just appeared or changed",
                               ignored + "so soon after the last tap, the player might pay twice by mistake"}));
}

TEST_F(Taps, ARecreatedButtonWithTheSamePurposeAcceptsTheNextTap) {
  // The first two rows change only an amount, Lv3 to Lv4 and 9999 to 1万, and keep their purpose. A
  // free refresh that now costs 30 does not. The last two rows differ in the name alone, which
  // counts with equal captions as well as with empty ones.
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
    // Separates the cases: without this second, the first tap of a case would follow hastily on
    // the last tap of the case before.
    frames(1, 1);
    button(caption, name);
    tap(kPlace);
    board_->removeAll();
    button(next, nextName);
    EXPECT_EQ(hears(), isHeard);
  }
}

TEST_F(Taps, AButtonThatComesWithALateResponseIgnoresTapsForAMoment) {
  for (const int frame : {10, 60}) {  // frames per second
    SCOPED_TRACE(frame);
    const auto wait = [&](float seconds) {
      // Rounds instead of truncating, since a product just below a whole number would lose a
      // frame. At ten frames a second, 0.2 seconds are two frames; at sixty they are twelve.
      frames(static_cast<int>(std::lround(seconds * static_cast<float>(frame))), 1 / static_cast<float>(frame));
    };
    board_->removeAll();
    frames(2, 1);
    button("删除", "friend 7");
    tap(kPlace);
    // The tap is now two seconds old, so its age alone would no longer make the next one hasty. It
    // is the response that brings the new button and starts a pause.
    wait(2);
    taps::answered();
    board_->removeAll();
    button("删除", "friend 8");
    EXPECT_FALSE(hears(0.1f)) << "the player could not see the new button yet";
    wait(0.2f);
    // Here 0.1 + 0.2 + 0.1 = 0.4 seconds have passed since the button was replaced.
    EXPECT_TRUE(hears(0.1f));
    wait(2);
    taps::answered();
    EXPECT_TRUE(hears(0.1f)) << "nothing has changed there";
  }
}

// While the price stays the same, the player can buy again after each response, also on a phone that shows ten frames a
// second.
TEST_F(Taps, TenPurchasesInARowAreAllAccepted) {
  button("购买");
  taps::markPrice(*board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60));
  stage::draw();
  // Two seconds make the price an old one, so that only the purchases themselves can cause a
  // refusal.
  frames(2, 1);
  for (int bought = 0; bought < 10; ++bought) {
    // No time passes before this tap. Within a round the response comes after 0.1 seconds, the
    // impatient tap after 0.2, and the next purchase after 0.4, which is only 0.2 seconds after
    // the ignored tap.
    EXPECT_TRUE(hears(0)) << bought;
    stage::draw();
    frames(1, 0.1f);
    taps::answered();
    EXPECT_FALSE(hears(0.1f)) << "an impatient finger";
    frames(2, 0.1f);
  }
}

// The player taps on without waiting until the loading sign has disappeared.
TEST_F(Taps, TapsInASteadyRhythmBuyAgainThoughEachResponseTakesAMoment) {
  const struct {
    const char* next;
    bool isHeard;
  } cases[] = {{"购买", true}, {"领取", false}};
  for (const auto& [next, isHeard] : cases) {
    SCOPED_TRACE(next);
    board_->removeAll();
    Button* buy = button("购买");
    taps::markPrice(*board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60));
    stage::draw();
    frames(2, 1);
    tap(kPlace);
    for (int bought = 0; bought < 3; ++bought) {
      frames(1, 0.2f);
      taps::answered();
      // Setting the same caption again is no change. The other caption gives the button a new
      // purpose 0.2 seconds before the next tap, though that tap comes 0.4 seconds after the last
      // one.
      buy->setCaption(next);
      EXPECT_EQ(hears(0.2f), isHeard) << bought;
      // The caption changes only in the first round, so later rounds would no longer test a new
      // purpose.
      if (!isHeard) break;
    }
  }
}

// Changes its text at each tap.
struct Grades : Object {
  TextView* grade = nullptr;
  int steps = 0;
  // Writes x, xx, xxx and so on: letters, so that the change cannot pass for a number that ticks.
  void next() { grade->setText(std::string(static_cast<size_t>(++steps), 'x')); }
};

TEST_F(Taps, ATapIsIgnoredAfterAChangeThatTheLastTapHasNotMade) {
  Grades grades;
  Panel* row = board_->add(panel(640, 200, 0, 400));
  grades.grade = row->add(make<TextView>("传奇"), 100, 100);
  Button* more = row->add(make<Button>(), 320, 100);
  more->setSize(100, 100);
  more->onTap(&grades, &Grades::next);
  // Each tap changes the text in its row and the next follows after 0.1 seconds. All three count,
  // because the change was made by the tap itself.
  for (int taps = 0; taps < 3; ++taps) {
    tap(kPlace);
    frames(1, 0.1f);
  }
  EXPECT_EQ(grades.steps, 3);
  // The same kind of change, but now from outside the handler. The count staying at 3 shows that
  // the tap was dropped.
  grades.grade->setText("名帅");
  tap(kPlace);
  EXPECT_EQ(grades.steps, 3);
}

TEST_F(Taps, TheSameButtonOnASecondPopIgnoresAHastyTap) {
  button("确定");
  tap(kPlace);
  board_->remove();
  // The panel itself is new here, unlike in the test that only empties the board and fills it
  // again. An equal caption is therefore not enough for the same purpose.
  board_ = layer_->add(panel(640, 1000));
  button("确定");
  EXPECT_FALSE(hears());
}

TEST_F(Taps, AButtonWithANewPurposeIgnoresAHastyTap) {
  Button* train = button("");
  tap(kPlace);
  // Shows first that this button accepts a second tap after 0.1 seconds, so the refusal below can
  // only be due to the changed purpose.
  EXPECT_TRUE(hears());
  taps::purposeChanged(*train);
  EXPECT_FALSE(hears());
}

TEST_F(Taps, ADoubleTapPaysOnceAndANewPriceIgnoresTapsForASecond) {
  button("搜索");
  TextView* price = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
  taps::markPrice(*price);
  // Draws before the time passes, so that a price set just before is on the screen for the whole
  // of the given seconds.
  const auto hearsAfter = [&](float seconds) {
    stage::draw();
    return hears(seconds);
  };
  EXPECT_TRUE(hearsAfter(0.1f)) << "the price was visible before the first tap";
  price->setVisible(false);
  EXPECT_TRUE(hearsAfter(0.5f));
  // The first round brings back a hidden price, the second changes a visible one. The taps come
  // 0.5, 0.9 and 1.1 seconds after it is drawn, and only the last pays. Of the two after that, the
  // one 0.1 seconds after the payment is ignored and the one at 0.4 is heard.
  for (const char* next : {"10", "20"}) {
    stage::draw();
    frames(1, 0.2f);  // the response arrives
    price->setVisible(true);
    price->setText(next);
    EXPECT_FALSE(hearsAfter(0.5f)) << next;
    EXPECT_FALSE(hearsAfter(0.4f));
    EXPECT_TRUE(hearsAfter(0.2f));
    EXPECT_FALSE(hearsAfter(0.1f)) << "a double tap would pay twice";
    EXPECT_TRUE(hearsAfter(0.3f)) << "a player who has paid can tap on";
  }
}

// Each purchase raises the price 0.3 seconds after its tap.
TEST_F(Taps, ARisingPriceDelaysAHastyPlayerButNotOneWhoTapsOnceASecond) {
  const struct {
    float rhythm;  // seconds
    bool isHeard;
  } cases[] = {{1, true}, {0.6f, false}};
  for (const auto& [rhythm, isHeard] : cases) {
    SCOPED_TRACE(rhythm);
    board_->removeAll();
    button("购买");
    auto* price = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
    taps::markPrice(*price);
    stage::draw();
    frames(2, 1);
    tap(kPlace);
    for (const char* next : {"20", "30", "40"}) {
      frames(1, 0.3f);
      price->setText(next);
      stage::draw();
      // With a rhythm of 1 the tap comes 0.7 seconds after the new price, with 0.6 only 0.3
      // seconds after it. So a price that rises through the player's own purchase needs less than
      // a full second.
      EXPECT_EQ(hears(rhythm - 0.3f), isHeard) << next;
      // An ignored tap has bought nothing, so a further rise would not be the result of a
      // purchase.
      if (!isHeard) break;
    }
  }
}

// Takes all touches, as the loading sign does.
struct Cover : Node {
  Cover() { takeTouches(-99); }
  // Claiming the touch keeps it from the button behind the sign.
  bool touchBegan(const Touch&) override { return true; }
};

TEST_F(Taps, TapsOnTheLoadingSignCountAsHaste) {
  button("购买");
  auto* price = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
  taps::markPrice(*price);
  stage::draw();
  frames(2, 1);
  tap(kPlace);
  Node* sign = scene_->add(make<Cover>());
  // The taps come at 0, 0.6 and 1.2 seconds, and the new price at 0.7. If this one on the sign
  // were not counted, the last would seem to come a calm 1.2 seconds after the purchase.
  EXPECT_FALSE(hears(0.6f));
  frames(1, 0.1f);
  sign->remove();
  taps::answered();
  price->setText("20");
  stage::draw();
  EXPECT_FALSE(hears(0.5f)) << "the third tap in a rhythm of 0.6 seconds";
}

// The player taps once a second.
TEST_F(Taps, APriceThatIsNotTheNextOneOfTheLastPurchaseIgnoresTapsForASecond) {
  // In each case the second tap comes 0.3 + 0.7 = 1 second after the first, with the price 20 on
  // view for 0.7 seconds. That is enough only if the first tap paid a price and the question is
  // still the same.
  const struct {
    const char *what, *firstPrice, *question, *nextQuestion;
    bool isHeard;
  } cases[] = {{"the same purchase", "10", "刷新名单", "刷新名单", true},
               {"it was free", "", "刷新名单", "刷新名单", false},
               {"another question", "10", "刷新名单", "解雇教练", false}};
  for (const auto& [what, firstPrice, question, nextQuestion, isHeard] : cases) {
    SCOPED_TRACE(what);
    // Builds the whole board anew, as a pop that opens again would. No node survives, so old and
    // new can only be matched by what they show. An empty amount leaves out the price.
    const auto show = [&](const char* text, const std::string& amount) {
      board_->remove();
      board_ = layer_->add(panel(640, 1000));
      Panel* pop = board_->add(panel(640, 300, 0, 400));
      pop->add(make<TextView>(text), 320, 250);
      Button* ok = pop->add(make<Button>(), 320, 100);
      ok->setSize(200, 80);
      ok->setCaption("确定");
      ok->onTap(&listener_, &Listener::tap);
      if (!amount.empty()) taps::markPrice(*pop->add(make<TextView>(amount), 320, 40));
      stage::draw();
    };
    show(question, firstPrice);
    frames(2, 1);
    tap(kPlace);
    frames(1, 0.3f);
    show(nextQuestion, "20");
    EXPECT_EQ(hears(0.7f), isHeard);
  }
}

TEST_F(Taps, APriceBelowTheShadeOfAPopCountsAsUnseen) {
  const struct {
    const char* what;
    float seconds;  // the price was visible before the pop opened
    const char* then;
    int shade;
    bool isPaid, isHeard;
  } cases[] = {{"he knows it", 1.5f, "10", 180, false, true},
               {"he has hardly seen it", 0.3f, "10", 180, false, false},
               {"it has changed there", 1.5f, "20", 180, false, false},
               {"the pop has no shade", 0.3f, "10", 0, false, true},
               {"the pop brings what he has paid for", 1.5f, "10", 180, true, false}};
  const auto pass = [](float seconds) {
    // The limit of 0.01 absorbs rounding: 0.3 less three times 0.1 may leave a tiny rest, which
    // would otherwise cost a fourth frame. Drawing each frame lets the price be seen all the
    // while.
    for (; seconds > 0.01f; seconds -= 0.1f) {
      frames(1, 0.1f);
      stage::draw();
    }
  };
  for (const auto& [what, seconds, then, shade, isPaid, isHeard] : cases) {
    SCOPED_TRACE(what);
    board_->removeAll();
    pass(1);
    button("购买");
    auto* price = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
    taps::markPrice(*price);
    stage::draw();
    pass(seconds);
    // The pop then follows a purchase and its response, so even a price seen for 1.5 seconds has
    // to be looked at again.
    if (isPaid) {
      tap(kPlace);
      taps::answered();
    }
    auto* pop = scene_->add(make<ColorLayer>(Color{0, 0, 0, static_cast<uint8_t>(shade)}));
    pop->takeTouches(-1);
    // The button's layer gets -2 against the -1 of the shade, so that it comes before the shade
    // that holds it.
    auto* ok = pop->add(make<WidgetLayer>(-2, false))->add(make<Button>(), kPlace.x, kPlace.y);
    ok->setSize(200, 80);
    ok->onTap(&listener_, &Listener::tap);
    price->setText(then);
    pass(1.5f);
    EXPECT_TRUE(hears(0)) << "on the pop";
    pop->remove();
    pass(0.4f);
    // 0.4 seconds after the pop has gone. A price seen for only 0.3 seconds before is still new,
    // for the 1.5 seconds under the shade do not count; without a shade they do.
    EXPECT_EQ(hears(0), isHeard);
    pass(0.7f);
    // After 0.4 + 0.7 = 1.1 seconds in view the price is known in every case.
    EXPECT_TRUE(hears(0));
  }
}

TEST_F(Taps, TheAmountCanBeRaisedQuicklyThoughThePriceChanges) {
  Grades amount;
  amount.grade = board_->add(make<TextView>("10"), kPlace.x, kPlace.y - 60);
  taps::markPrice(*amount.grade);
  // The handler changes the price during the tap itself. That is why taps 0.1 seconds apart all
  // count here, while a price that changes after the tap makes the next one wait.
  button("+")->onTap(&amount, &Grades::next);
  for (int taps = 0; taps < 4; ++taps) {
    tap(kPlace);
    stage::draw();
    frames(1, 0.1f);
  }
  EXPECT_EQ(amount.steps, 4);
}

TEST_F(Taps, AQuickGameAcceptsAllTapsAfterTheOneThatHasOpenedIt) {
  button("开始");
  tap(kPlace);
  taps::allowDoubleTapsBelow(*board_->add(panel(640, 1000)));
  // The new panel lies inside the old board. From here on button() fills the new one, so the
  // answers fall under the permission.
  board_ = static_cast<Panel*>(board_->widgets().back());
  button("程晚舟");
  // The tap that opened the game was meant for the start button, so the permission does not yet
  // help 0.05 seconds after it.
  EXPECT_FALSE(hears(0.05f));
  EXPECT_TRUE(hears(0.4f));
  for (const char* answer : {"罗听潮", "宋野渡", "方半山"}) {
    board_->removeAll();
    button(answer);
    // Each answer is a new button with another caption at the same spot, which elsewhere would be
    // ignored this soon.
    EXPECT_TRUE(hears(0.05f)) << answer;
  }
}

// A table in which the next row moves up when a club is deleted.
struct Clubs : TableSource {
  std::vector<std::string> names{"666", "888", "999"};
  Listener* listener = nullptr;
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(names.size()); }
  Size cellSizeForTable(TableView*) override { return {640, 200}; }
  // Cells are reused: a dequeued one keeps its button and handler and only gets another text. The
  // same button can thus stand for another club after a deletion, so its identity tells nothing
  // about its purpose.
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override {
    Ref<TableCell> cell = table->dequeue();
    if (!cell) {
      cell = make<TableCell>();
      cell->add(make<Label>("", 20.0f), 20, 20);
      ControlButton* button = cell->add(make<ControlButton>("btn_normal.png"), 320, 100);
      button->setSize(200, 80);
      button->onTap({listener, &Listener::control});
    }
    // Relies on the label having been added before the button.
    static_cast<Label&>(*cell->children()[0]).setText(names[static_cast<size_t>(index)]);
    return cell;
  }
};

// Five rows of 120 points, the first on top; each has two buttons.
TEST_F(Taps, AHastyTapOnAListOnlyReachesTheRowThatThePlayerSaw) {
  ListView* list = board_->add(make<ListView>());
  list->setSize(640, 600);
  const auto show = [&](const std::vector<std::string>& names) {
    list->removeAll();
    for (const std::string& name : names) {
      Panel* row = list->append(panel(640, 120));
      row->add(make<TextView>(name), 60, 60);
      // Both buttons have the same caption and no name, so only the text of the row and the
      // position tell them apart.
      for (const float x : {200.0f, 400.0f}) {
        Button* made = row->add(make<Button>(), x, 60);
        made->setSize(150, 80);
        made->setCaption("同意");
        made->onTap(&listener_, &Listener::tap);
      }
    }
    stage::draw();
  };
  // The centre of a button: row 0 lies at 600 - 60 = 540, row 1 at 420, row 4 at 60.
  const auto place = [](int row, float x = 200) { return Vec{x, 540 - 120 * static_cast<float>(row)}; };
  // The first tap is on row 0. If that row goes, place(1) shows 梧桐巷 where 猎鹰崖 was, so the tap
  // would hit the wrong one. Place(4) was empty before, so nobody can have aimed at another row
  // there.
  const struct {
    const char* what;
    std::vector<std::string> rows;
    Vec next;
    bool isHeard;
  } cases[] = {{"nothing has changed", {"临江城 1", "猎鹰崖 1", "梧桐巷 1", "落霞湾 1"}, place(1), true},
               {"the numbers tick", {"临江城 2", "猎鹰崖 2", "梧桐巷 2", "落霞湾 2"}, place(2), true},
               {"the next one has come up", {"猎鹰崖 1", "梧桐巷 1", "落霞湾 1"}, place(1), false},
               {"so it has for the other button", {"猎鹰崖 1", "梧桐巷 1", "落霞湾 1"}, place(0, 400), false},
               {"one from below the window", {"猎鹰崖 1", "梧桐巷 1", "落霞湾 1", "金沙洲 1"}, place(3), false},
               {"a new one at the end", {"临江城 1", "猎鹰崖 1", "梧桐巷 1", "落霞湾 1", "金沙洲 1"}, place(4), true}};
  for (const auto& [what, rows, next, isHeard] : cases)
    for (const float late : {0.0f, 1.0f}) {
      SCOPED_TRACE(what);
      show({"临江城 1", "猎鹰崖 1", "梧桐巷 1", "落霞湾 1"});
      frames(2, 1);
      tap(place(0));
      // With 1 the response arrives a second after the tap, and the new rows must be guarded just
      // as after an immediate one.
      frames(1, late);
      taps::answered();
      show(rows);
      EXPECT_EQ(hears(0.2f, next), isHeard) << late;
      EXPECT_TRUE(hears(0.2f, next)) << late;
    }
}

TEST_F(Taps, ARowThatReplacesADeletedOneIgnoresAHastyTap) {
  Clubs clubs;
  clubs.listener = &listener_;
  auto* table = scene_->add(make<TableView>(&clubs, Size{640, 600}));
  frames(1);
  tap(kPlace);
  EXPECT_EQ(listener_.take(), "c");
  clubs.names[0] = "667";  // the text of the row has changed, as a count does
  table->reloadInPlace();
  EXPECT_TRUE(hears());
  // The first row now shows 888 instead of 667, again a change of digits only. The text cannot
  // tell this from the change above, but the table has become one row shorter.
  clubs.names.erase(clubs.names.begin());
  table->reloadInPlace();
  EXPECT_FALSE(hears());
  EXPECT_TRUE(hears(0.4f));
}

}  // namespace
