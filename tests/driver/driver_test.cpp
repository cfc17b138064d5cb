// Tests of the driver itself: it taps and reads only what a player could.
#include <gtest/gtest-spi.h>

#include "Net/BaseModel.h"
#include "Util/Phone/App.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Phone/SystemUtil.h"
#include "engine/base/clock.h"
#include "engine/base/log.h"
#include "engine/ui/controls.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "engine/ui/widgets.h"
#include "tests/driver/game_test.h"

namespace {

// Has one button directly in the layer and one inside a widget layer, so that the driver is tried
// on both kinds. The text shows the count after each tap.
struct Shop : Layer {
  bool init() override {
    ControlButton* buy = add(make<ControlButton>("btn_normal.png"), 320, 900);
    buy->setName("buy");
    buy->setTitle("购买");
    buy->onTap(this, &Shop::bought);
    WidgetLayer* widgets = add(make<WidgetLayer>(0));
    Button* sell = widgets->add(make<Button>("btn_normal.png"), 320, 700);
    sell->setCaption("出售");
    sell->onTap(this, &Shop::sold);
    coins = widgets->add(make<TextView>("0"), 100, 1300);
    coins->setName("coins");
    return true;
  }
  void bought() { coins->setText(++count); }
  void sold() { coins->setText(--count); }
  void cover() { add(make<Cover>()); }
  // Accepts the touches that reach it by returning true, so a tap on a button beneath it goes no
  // further.
  struct Cover : ColorLayer {
    Cover() { takeTouches(-128); }
    bool touchBegan(const Touch&) override { return true; }
  };
  TextView* coins = nullptr;
  int count = 0;
};

class Driver : public GameTest {
 protected:
  // Points to the fixture of the running test, since gtest creates a new one for each test and the
  // constructor sets it.
  static inline Driver* self = nullptr;
  Driver() { self = this; }
};

TEST_F(Driver, ControlsAreTappedByTheirNameOrText) {
  show(make<Shop>());
  // The first two taps hit the same button, by name and by title, and the third takes one off: 1 +
  // 1 - 1 = 1.
  tap("buy");
  tap("购买");
  tap("出售");
  EXPECT_EQ(text("coins"), "1");
  EXPECT_TRUE(shows("出"));
  EXPECT_EQ(tappable().size(), 2u);
}

TEST_F(Driver, ATapThatAPlayerCouldNotMakeFailsAndSaysWhy) {
  Shop* shop = show(make<Shop>());
  node<ControlButton>("buy")->setEnabled(false);
  EXPECT_FALSE(canTap("buy"));
  // The expected failure is caught here, so the test passes only if the driver reports it with
  // this text.
  EXPECT_NONFATAL_FAILURE(self->tap("buy"), "takes no touch now");
  EXPECT_TRUE(canTap("出售"));
  shop->cover();
  EXPECT_NONFATAL_FAILURE(self->tap("出售"), "the touch went to Cover");
  EXPECT_NONFATAL_FAILURE(self->tap("nobody"), "there is no such thing");
  EXPECT_NONFATAL_FAILURE(self->tap(shop->Node::find("nobody")), "is not there");
  // None of the refused taps may have reached a button.
  EXPECT_EQ(shop->count, 0);
}

// Each call must both report a failure and throw; going on without the thing would use something
// that isn't there.
TEST_F(Driver, AMissingThingEndsTheTestBeforeItIsUsed) {
  show(make<Shop>())->coins->setVisible(false);
  EXPECT_NONFATAL_FAILURE(EXPECT_ANY_THROW(self->text("coins")), "it is hidden");
  EXPECT_NONFATAL_FAILURE(EXPECT_ANY_THROW(self->node<EditBox>("buy")), "buy is of another kind");
  EXPECT_NONFATAL_FAILURE(EXPECT_ANY_THROW(self->pressIn("出售", "price")), "holds no price");
}

// Records the code of every answer, so a test can see how often and with what result the callback
// ran.
struct Buyer : BaseModel {
  bool buy() { return post(7, Parameters(), Call<>(this, &Buyer::answered), Ordered); }
  void answered() { codes.push_back(getCode()); }
  std::vector<int> codes;
};

TEST_F(Driver, AnOrderWhoseResponseIsLostIsStillCarriedOut) {
  // Replaces the server's handler of command 7 by one that takes a coin, which shows whether an
  // order was carried out.
  onServer("answer[7] = function(_, club) club.coin = club.coin - 1 return {} end");
  onServer("club.coin = 10");
  const auto buyer = make<Buyer>();
  // Affects just the first order: its answer is lost on the way back, after the server has handled
  // it.
  net().troubleOnce("7", TestNet::Trouble::Lost);
  for (int i = 0; i < 2; ++i) {
    buyer->buy();
    step();
  }
  // The lost response still runs the callback, with code 0. The coins fall from 10 to 8, so both
  // orders were carried out.
  EXPECT_EQ(buyer->codes, (std::vector<int>{0, 200}));
  EXPECT_EQ(onServer("club.coin"), 8);
}

// Is its own table source. Fifty rows of height 60 make 3000, in a view of height 400, so most
// rows start outside it.
struct Ranks : Layer, TableSource {
  bool init() override {
    TableView* table = add(make<TableView>(this, Size{300, 400}), 100, 300);
    table->setName("ranks");
    table->reloadData();
    return true;
  }
  int numberOfCellsInTableView(TableView*) override { return 50; }
  Size cellSizeForTable(TableView*) override { return {300, 60}; }
  Ref<TableCell> tableCellAtIndex(TableView*, int index) override {
    auto cell = make<TableCell>();
    cell->add(make<Label>("rank " + std::to_string(index + 1)), 150, 30);
    return cell;
  }
  // Cells count from 0 but labels from 1, hence the added 1: "rank 37" is the cell with index 36.
  void tableCellTouched(TableView*, TableCell* cell) override { chosen = cell->index() + 1; }
  int chosen = 0;
};

TEST_F(Driver, ARowOutsideTheViewCanBeScrolledToAndTapped) {
  const Ranks* ranks = show(make<Ranks>());
  // Makes sure that the row is out of reach at first, or the scrolling would prove nothing.
  EXPECT_FALSE(has("rank 37"));
  scrollTo("rank 37", "ranks");
  tap("rank 37");
  EXPECT_EQ(ranks->chosen, 37);
  EXPECT_NONFATAL_FAILURE(self->scrollTo("rank 51", "ranks"), "rank 51 is not in ranks");
}

// The icons have names but no texts, so scrolling can't tell from texts whether the list has moved
// or ended.
struct Icons : Layer {
  bool init() override {
    constexpr int kIcons = 40;
    auto* list = add(make<WidgetLayer>(0))->add(make<ListView>());
    list->setName("icons");
    list->setSize(300, 400);
    for (int i = 1; i <= kIcons; ++i) {
      const auto icon = make<ImageView>("btn_normal.png");
      icon->setName(formatted("icon %d", i));
      list->append(icon);
    }
    return true;
  }
};

TEST_F(Driver, AListWithoutTextsCanBeScrolledToItsEnd) {
  show(make<Icons>());
  scrollTo("icon 40", "icons");
  // One past the last icon: the search must end with a failure, not go on forever.
  EXPECT_NONFATAL_FAILURE(self->scrollTo("icon 41", "icons"), "icon 41 is not in icons");
}

TEST_F(Driver, LogLinesAndNotificationsAreRecorded) {
  notifications::post("event");
  // The log is searched with its arguments filled in, and a part of the line is enough.
  logInfo("company name:%s", "x");
  logWarn("expected %d", 1);
  expectWarning("expected 1");
  EXPECT_EQ(posted("event"), 1);
  EXPECT_TRUE(logged("company"));
}

TEST_F(Driver, TimeMovesByStepsAndPicturesCanBeSaved) {
  show(make<Shop>());
  const long long before = wallClock::milliseconds();
  // The game's clock moves by exactly the 60 seconds asked for, however long the step really
  // takes.
  step(60);
  EXPECT_EQ(wallClock::milliseconds() - before, 60000);
  picture("driver.png");
  EXPECT_GT(draw().drawCalls, 0);
}

// Starts listening before it asks, so even an immediate answer would be received. The answer's
// second parameter is then opened as an address.
struct Login : Layer {
  bool init() override {
    observe("getAppInfo", &Login::onInfo);
    app::getAppInfo();
    return true;
  }
  void onInfo(Object* object) { SystemUtil::getInstance()->openURL(as<IpcMsg>(object)->param2); }
};

TEST_F(Driver, TheTestPhoneAnswersCallsAndRecordsThem) {
  // Keeps the phone from answering by itself, so nothing is opened until the test gives the
  // answer.
  phone().refuse("getAppInfo");
  show(make<Login>());
  EXPECT_EQ(phone().count("getAppInfo"), 1);
  EXPECT_EQ(phone().count("showWebViewWithBrowser"), 0);
  phone().say("getAppInfo", "0", "https://a.cn");
  // The answer given above reaches the layer during this step.
  step();
  EXPECT_EQ(phone().last("showWebViewWithBrowser"), "https://a.cn");
}

}  // namespace
