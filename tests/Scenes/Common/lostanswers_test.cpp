// The response to an order is lost after the server has carried it out. Soon afterwards, the page shows the club's true
// state.
#include <algorithm>

#include "Control/LayerController.h"
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Cards/PlayerSkin/SkinExchange.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Opens a screen with a prepared club and presses its controls by name. The tests then break one
// request at the last tap and count what the game sends afterwards.
class LostResponse : public HomeTest {
 protected:
  // The name must be one of the listed screens, and club is a snippet that changes the club's data
  // beforehand. Answers left by the previous case are dropped first, since one test opens many
  // screens.
  void open(const char* name, const std::string& club) {
    const Screen* screen = *std::ranges::find(Screen::all(), name, &Screen::name);
    TestNet::answers().reset();
    playAs(screen->account(), club);
    openHome();
    if (screen->name() == "home") return;
    // Other screens are pushed on top of the home screen, as in the game, so that a reload of the
    // whole club would be noticed.
    const Ref<Node> page = screen->alone();
    LayerController::getInstance()->pushSubLayer(Ref(as<Layer>(page.get())));
    step(1);
  }
  // Presses the control with this name; "row/part" means a part of a row.
  void pressOn(const std::string& what) {
    // Rows repeat the names of their parts: "slot 2/action" looks for "action" inside "slot 2"
    // only.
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
      // The trouble is set just before the last tap, the one that sends the order. The expected
      // text must be missing at this point, or finding it later would prove nothing.
      if (tapped == page.taps.back()) {
        EXPECT_FALSE(has(page.shows));
        net().troubleOnce(page.order, TestNet::Trouble::Lost);
      }
      pressOn(tapped);
    }
    // Since the server has already carried out the order, sending it again would pay twice.
    EXPECT_EQ(net().count(page.order), 1);
    step(2);
    EXPECT_TRUE(has(page.shows)) << page.shows;
    // The text alone could be a lucky guess of the page, so the data is also compared with what a
    // new login brings.
    expectSameAfterNewLogin(*this);
  }
}

TEST_F(LostResponse, NothingClosesOrReloadsAfterATapThatOnlyReadsData) {
  const struct {
    const char *screen, *club;
    std::vector<const char*> taps;
    const char* question;
  } cases[] = {
      {"home", "club.level = 60", {"audit_stadium001"}, "1708"},
      {"home", "club.level = 60", {"match001", "qualifying1"}, "2278"},
      {"summit schedule", "", {"row 1/preview"}, "2226"},
      {"points match league", "club.pointsMatch.seen = 3", {"CheckBox_3", "integralFixture 1/view"}, "2146"},
      {"melee home", "", {"chufa"}, "2026"},
      {"clan borrowing", "", {"rightBtn"}, "1721"},
      {"chat of the world", "require('Chat').sendEnvelope(club)", {"message 1/red envelope"}, "1760"},
      {"chat of the world", "require('Chat').sendEnvelope(club, false, 1)", {"message 1/red envelope"}, "2017"},
      {"card injured", "", {"injury"}, "1231"},
      {"friends to find", "", {"refresh"}, "1110"},
      {"goalkeeper", "", {"difficulty 1", "start"}, "1087"},
      {"settings", "club.setting.email = 'a@b.c'", {"officialAccount"}, "1345"},
      {"skin alone", "", {"exchange"}, "1568"},
      {"ranking", "", {"btn_left", "view"}, "1933"},
  };
  PlayerSkinVo treasure;
  treasure.setType(skins::kBought);
  treasure.setJumpId(1025);
  for (const auto& page : cases) {
    SCOPED_TRACE(std::string(page.screen) + ", " + page.question);
    open(page.screen, page.club);
    // The exchange gets this skin in each case, but only screens that contain one are affected.
    for (Node* node : seen::all())  // the sample's skins are in another shop
      if (auto* exchange = as<SkinExchange>(node)) exchange->setSkin(treasure);
    for (const char* tapped : page.taps) {
      // Forgetting before each tap leaves only the requests of the last one, and of the time after
      // it, to be counted.
      net().forget();
      if (tapped == page.taps.back()) net().troubleOnce(page.question, TestNet::Trouble::Lost);
      pressOn(tapped);
    }
    step(3);
    // A lost answer to a mere question is neither asked again nor followed by a reload.
    EXPECT_EQ(net().count(page.question), 1);
    EXPECT_EQ(net().count("1001"), 0) << "the game has loaded the whole club again";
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
      // The pops need a moment to open and close before the next control can be pressed.
      step(1);
      net().forget();
      // Here the request fails for lack of a connection, so repeating it is right, unlike with an
      // order whose response was lost.
      if (tapped == page.taps.back()) net().troubleOnce(page.question, TestNet::Trouble::NoConnection);
      pressOn(tapped);
    }
    step(6);
    // One failed request and one repetition; the six seconds before leave time for the second and
    // would also reveal a third.
    EXPECT_EQ(net().count(page.question), 2);
  }
}

}  // namespace
