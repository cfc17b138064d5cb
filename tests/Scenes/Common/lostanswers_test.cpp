// The response to an order is lost after the server has carried it out. Soon afterwards, the page shows the club's true
// state.
#include <algorithm>

#include "Control/LayerController.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class LostResponse : public HomeTest {
 protected:
  void open(const char* name, const std::string& club) {
    const Screen* screen = *std::ranges::find(Screen::all(), name, &Screen::name);
    TestNet::answers().reset();
    playAs(screen->account(), club);
    openHome();
    const Ref<Node> page = screen->alone();
    LayerController::getInstance()->pushSubLayer(Ref(as<Layer>(page.get())));
    step(1);
  }
  // Presses the control with this name; "row/part" means a part of a row.
  void pressOn(const std::string& what) {
    const size_t end = what.find('/');
    Node* row = end == std::string::npos ? nullptr : node(what.substr(0, end));
    row ? press(row->find(what.substr(end + 1))) : press(what);
  }
};

TEST_F(LostResponse, PagesShowTheClubsTrueStateAfterALostResponseToAnOrder) {
  const struct {
    const char *screen, *club;
    std::vector<const char*> taps;
    const char *order, *shows;  // shows: a text that appears only after the order
  } cases[] = {
      {"coach awakening", "club.coaches.list[1].star = 7", {"jx"}, "2258", "11/1"},
      {"coach advance", "club.coaches.list[1].num = 30", {"jinjie"}, "1213", "5/36"},
      {"coach training", "", {"slot 2/action"}, "1209", "298"},
      {"coach training", "", {"slot 1/action", "ok"}, "1210", "Lv20"},
      {"office clerk", "", {"jinjie"}, "1931", "4/49"},
      {"academy squad", "", {"lookBtn", "target", "youth 1/tick", "queding", "qycc", "ok"}, "2164", "8994/3"},
      {"football class ranks", "", {"duijue"}, "1942", "830"},
      {"posters", "club.bag = {[1577] = 61, [1579] = 1}", {"poster 4", "item2/img_mask"}, "2313", "3/4"},
      {"souvenir level-up", "", {"up1ji"}, "2320", "8600"},
      {"souvenir trade", "", {"trade"}, "2321", "0"},
      {"souvenir decomposition", "", {"decompose"}, "2322", "9150"},
  };
  for (const auto& page : cases) {
    SCOPED_TRACE(std::string(page.screen) + ", " + page.order);
    open(page.screen, page.club);
    for (const char* tapped : page.taps) {
      if (tapped == page.taps.back()) {
        EXPECT_FALSE(has(page.shows));
        net().troubleOnce(page.order, TestNet::Trouble::Lost);
      }
      pressOn(tapped);
    }
    EXPECT_EQ(net().count(page.order), 1);
    step(2);
    EXPECT_TRUE(has(page.shows)) << page.shows;
    expectSameAfterNewLogin(*this);
  }
}

TEST_F(LostResponse, PagesRepeatAFailedRequestThatWasSentWhenAPopClosed) {
  const struct {
    const char *screen, *club;
    std::vector<const char*> taps;
    const char* question;
  } cases[] = {
      {"world cup", "club.worldCup.level = 0 club.worldCup.points = 0", {"btn_zhuli", "closeBtn"}, "1825"},
      {"national country", "club.support.week = 5", {"awards", "claim 402", "ok", "btn_close"}, "2305"},
      {"youth report", "", {"img_promote", "btn1", "btn_confirm", "btn_cancel"}, "2116"},
      {"skin fragments", "", {"fragment 1/combine", "unlocked skin"}, "1777"},
  };
  for (const auto& page : cases) {
    SCOPED_TRACE(page.screen);
    open(page.screen, page.club);
    for (const char* tapped : page.taps) {
      step(1);
      net().forget();
      if (tapped == page.taps.back()) net().troubleOnce(page.question, TestNet::Trouble::NoConnection);
      pressOn(tapped);
    }
    step(6);
    EXPECT_EQ(net().count(page.question), 2);
  }
}

}  // namespace
