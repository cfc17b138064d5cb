// The tour that ./run plays, and how it finds its way.
#include "sample/tour/tour.h"

#include "Scenes/Common/Pages/TouchCovers.h"
#include "engine/ui/controls.h"
#include "host/desktop/places.h"
#include "sample/tour/explorer.h"
#include "tests/driver/game_test.h"

namespace {

class Tour : public GameTest {
 protected:
  struct Played : sample::Game {
    explicit Played(Tour& test) : test(test) {}
    void step(float seconds) override { test.step(seconds); }
    void start() override {
      test.net().answers().choose(Account::ByServer);
      std::exchange(isInstalled, true) ? test.restart() : test.launch();
    }
    bool picture(const std::string&) override { return true; }
    std::vector<std::string> warnings() override { return test.takeWarnings(); }
    Tour& test;
    bool isInstalled = false;
  };
  Played game_{*this};
};

TEST_F(Tour, LeadsANewPlayerThroughTheGame) {
  const sample::Album album = sample::playTour(game_, "", 300);
  for (const std::string& fault : album.faults()) ADD_FAILURE() << fault;
  EXPECT_GT(album.screens().size(), 20u);
  EXPECT_EQ(onServer("club.account"), "veteran") << "he is the last to look round";
}

// ---- a house with rooms

struct Room : Layer {
  void door(const std::string& name, Control::Handler opens) {
    ControlButton* button = add(make<ControlButton>("btn_normal.png"), 320, y_ -= 100);
    button->setName(name);
    button->setTitle(name);
    button->onTap(opens);
  }
  bool init() override {
    takeTouches();
    return true;
  }
  bool touchBegan(const Touch&) override { return true; }
  template <class R>
  void enter() {
    stage::running()->add(make<R>());
  }
  void leave() { remove(); }
  float y_ = 1300;
};

struct Cellar : Room {
  bool init() override {
    door("leave", {this, &Cellar::leave});
    return Room::init();
  }
};
struct Kitchen : Room {
  bool init() override {
    door("to the cellar", {this, &Kitchen::enter<Cellar>});
    door("close", {this, &Kitchen::leave});
    return Room::init();
  }
};
struct Trap : Room {
  bool init() override {
    door("nothing", {});
    return Room::init();
  }
};
struct Hall : Room {
  bool init() override {
    door("to the kitchen", {this, &Hall::enter<Kitchen>});
    if (hasTrap) door("into the trap", {this, &Hall::enter<Trap>});
    if (freezes) door("freeze", {this, &Hall::freeze});
    return Room::init();
  }
  void freeze() { TouchDisabled::show(); }
  static inline bool hasTrap = false, freezes = false;
};

TEST_F(Tour, FindsEveryRoomAndTheOnesThatLock) {
  const struct {
    bool hasTrap, freezes;
    std::string fault;
  } houses[] = {{false, false, ""},
                {true, false, "Trap: no way leads back from here"},
                {false, true, "Hall takes no touches any more (Hall: ControlButton freeze freeze)"}};
  for (const auto& house : houses) {
    Hall::hasTrap = house.hasTrap;
    Hall::freezes = house.freezes;
    show(make<Hall>());
    sample::Album album(game_, "");
    sample::Explorer explorer(game_, album, [] { return std::string(); });
    EXPECT_EQ(explorer.run("Hall", 100), house.fault);
    const std::vector<std::string> rooms{"Hall", "Kitchen", "Cellar"};
    ASSERT_GE(album.screens().size(), rooms.size());
    EXPECT_TRUE(std::equal(rooms.begin(), rooms.end(), album.screens().begin()));
  }
}

}  // namespace
