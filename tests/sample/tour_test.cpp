// The tour that ./run plays, and how it finds its way through the screens.
#include "sample/tour/tour.h"

#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Team/UserData.h"
#include "engine/scene/reentry.h"
#include "engine/ui/controls.h"
#include "sample/tour/explorer.h"
#include "sample/tour/view.h"
#include "sample/tour/visit.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/deeds.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

class Tour : public GameTest {
 protected:
  // Forwards the calls of the tour to the fixture, which it holds by reference, so it must not
  // outlive the test. Pictures are dropped, as the tests look at the album's screens and faults.
  struct Played : sample::Game {
    explicit Played(Tour& test) : test(test) {}
    void step(float seconds) override {
      test.step(seconds);
      awaitUnpacking();
    }
    void start() override {
      test.net().answers().choose(Account::ByServer);
      // The first start launches the app and later ones restart it: std::exchange returns the old
      // false once and true from then on.
      std::exchange(isInstalled, true) ? test.restart() : test.launch();
    }
    void forgetClubs() override { test.net().answers().reset(); }
    // The account is chosen just for the script. Afterwards the choice goes back to what start()
    // has set, so it does not carry over to the next login.
    void changeClub(Account account, const std::string& lua) override {
      test.net().answers().choose(account);
      test.onServer(lua);
      test.net().answers().choose(Account::ByServer);
    }
    void picture(const std::string&) override {}
    std::vector<std::string> warnings() override { return test.takeWarnings(); }
    Tour& test;
    bool isInstalled = false;
  };
  Played game_{*this};
};

TEST_F(Tour, TheTourLeadsANewPlayerThroughTheGame) {
  const auto errand = sample::Errands::all().first(1);
  const sample::Album album = sample::playTour(game_, "", 150, errand);
  for (const std::string& fault : album.faults()) ADD_FAILURE() << fault;
  EXPECT_GT(album.screens().size(), 20u);
  EXPECT_TRUE(album.hasMet(errand.front().screen));
}

TEST_F(Tour, TheTourSearchesForMissedScreensAndReportsThoseItCannotFind) {
  sample::Album album = sample::playErrands(game_, "", {});
  sample::searchFor(game_, album, {"SignInPop", "LostLayer"}, 120);
  EXPECT_TRUE(album.hasMet("SignInPop"));
  EXPECT_EQ(album.faults(), std::vector<std::string>{"no way was found to LostLayer"});
}

TEST_F(Tour, ASingleScreenCanBeOpenedOverTheHomeScreen) {
  const struct {
    const char *screen, *shown, *close;
    Account account;
  } visits[] = {{"kit detail", "ClothInfoLayer", "back", Account::Veteran},
                {"relation rename", "RelationModifyNamePop", "cancel", Account::Manager},
                {"login team", "TeamCreateScene", nullptr, Account::Veteran}};  // a scene of its own
  for (const auto& visit : visits) {
    SCOPED_TRACE(visit.screen);
    game_.start();
    const auto screen = std::ranges::find(Screen::all(), visit.screen, &Screen::name);
    ASSERT_NE(screen, Screen::all().end());
    const auto wait = [this](float seconds) { step(seconds); };
    ASSERT_EQ(sample::visit(**screen, visit.account, TestNet::world(), wait), "");
    step(1);
    EXPECT_EQ(seen::className(*sample::topScreen()), visit.shown);
    EXPECT_EQ(onServer("club.account"), visit.account == Account::Veteran ? "veteran" : "manager");
    if (!visit.close) continue;
    press(visit.close);
    step(1);
    EXPECT_EQ(seen::className(*sample::topScreen()), "HomeLayer");
  }
}

// The ways in which each errand is played. Most of the later ways are only used for errands that change the club.
// Whatever happens, a new login must bring what the screens show.
struct Way {
  const char* name;
  bool doublesTaps = false;
  bool answersLate = false;
  bool hidesBalances = false;
  bool sleeps = false;
  bool renews = false;
  bool losesAnswer = false;
};
// The order matters, since a way uses what earlier ones have left in the fixture. The sleeping way
// needs the number of taps that a hasty way has counted. The renewed way compares its commands
// with those of the way played before it. The last way needs deed_, which is found by the way that
// hides the balances, as that one is played by Watched itself.
constexpr Way kWays[] = {{.name = "with a hasty finger", .doublesTaps = true},
                         {.name = "with an impatient finger", .doublesTaps = true, .answersLate = true},
                         {.name = "when no answer tells the money that is left", .hidesBalances = true},
                         {.name = "when each screen asks anew between the taps", .renews = true},
                         {.name = "with a night before the last tap", .sleeps = true},
                         {.name = "when the last answer to a deed is lost", .losesAnswer = true}};

// One fixture object plays all ways of an errand, so hasty_.taps, deed_ and done_ carry over from
// way to way, while enter() resets the server and logs in anew.
class Errands : public Tour, public testing::WithParamInterface<sample::Errand> {
 protected:
  // Records the last request that has changed what the club owns.
  struct Watched : Played {
    // The baseline is what the club owns at construction, and requests sent before it are passed
    // over. So this must be built after enter().
    explicit Watched(Tour& test) : Played(test), owned_(owned()), checkedRequests_(test.net().sent().size()) {}
    void step(float seconds) override {
      Played::step(seconds);
      // While a response is due, nothing is checked. The index stays where it is, and a later step
      // catches up with the requests sent meanwhile.
      if (test.net().waiting() > 0) return;
      for (const std::vector<TestNet::Request>& sent = test.net().sent(); checkedRequests_ < sent.size();
           ++checkedRequests_) {
        if (!TestNet::answers().hasChangedAClub(sent[checkedRequests_].name)) continue;
        if (Json::Value now = owned(); now != owned_) {
          deed = sent[checkedRequests_].name;
          owned_ = std::move(now);
        }
      }
    }
    Json::Value owned() const {
      return test.onServer(
          "{club.coin, club.diamond, club.tili, club.jingli, club.experience, club.bag, club.cards, club.equipment}");
    }
    std::string deed;

   private:
    Json::Value owned_;
    size_t checkedRequests_;
  };

  // After each tap that sends a request, the same spot is tapped once more when the response has arrived, however late.
  // The second tap must cost no diamonds. It may repeat the request, but must not send another one that changes the
  // club.
  struct Hasty : Played {
    using Played::Played;
    // Delays the responses from just before the tap until afterTap(), so other requests keep their
    // usual speed. The count of sent requests marks where those of this tap begin.
    void beforeTap() override {
      ++taps;
      sentBefore_ = test.net().sent().size();
      test.net().setLate(late);
    }
    void afterTap() override {
      test.net().setLate(0);
      if (test.net().sent().size() == sentBefore_) return;
      // The delay is in frames of a 60th of a second: 30 frames make 0.5 s, and 0.1 s more leaves
      // time to take in the response.
      if (late > 0) test.step(static_cast<float>(late) / 60 + 0.1f);
      // Splits the list of requests between the two taps. With 10 sent before and 12 by now,
      // entries 10 and 11 belong to the first tap and those from 12 on to the second. The diamonds
      // are read here too, after the wait, so the price of the first tap is not blamed on the
      // second.
      const size_t answered = test.net().sent().size();
      const int left = diamonds();
      test.tapAt(touches::place());
      const std::vector<TestNet::Request>& sent = test.net().sent();
      const auto first = std::span(sent).subspan(sentBefore_, answered - sentBefore_);
      SCOPED_TRACE("the second tap after " + first.front().name);
      EXPECT_GE(diamonds(), left) << "costs diamonds";
      for (const TestNet::Request& request : std::span(sent).subspan(answered)) {
        const auto isSame = [&](const TestNet::Request& r) { return r.name == request.name && r.data == request.data; };
        // A request that changes no club may be new. One that does must equal a request of the
        // first tap in name and data.
        if (TestNet::answers().hasChangedAClub(request.name))
          EXPECT_TRUE(std::ranges::any_of(first, isSame)) << "sends " << request.name << " " << request.data;
      }
    }
    int diamonds() const { return test.onServer("club.diamond").asInt(); }
    int taps = 0, late = 0;  // frames
    size_t sentBefore_ = 0;
  } hasty_{*this};

  // The last tap comes on a page that was open over midnight, or on one that was opened after it. The tap may lead
  // elsewhere then, but must not cost more on the first page than on the second.
  struct Sleepy : Played {
    using Played::Played;
    // Counts down to the last tap. With left at 3, the first two taps leave 2 and 1, and the third
    // reaches 0. There the night passes first and the diamonds are read afterwards, so paid()
    // gives the cost of the tap without what the night has changed.
    void beforeTap() override {
      if (--left != 0) return;
      if (!isNextDay) passMidnight(test);
      diamonds = test.onServer("club.diamond").asInt();
    }
    // The last tap may open something else on the new day, so changesClub() must not demand the
    // errand's screen.
    bool arrives() const override { return false; }
    int paid() const { return left <= 0 ? diamonds - test.onServer("club.diamond").asInt() : 0; }
    int left = 0, diamonds = 0;
    bool isNextDay = false;
  } sleepy_{*this};

  // The screen is reloaded before each tap and soon after it, unless that would disturb. The tap must do the same as
  // usual.
  struct Renewed : Played {
    using Played::Played;
    void beforeTap() override {
      if (std::exchange(tries, true)) return;  // the control may still be sliding in
      notifications::post("screensOutdated");
      test.step(0.5f);
    }
    void afterTap() override {
      tries = false;
      notifications::post("screensOutdated");
    }
    bool tries = false;
  } renewed_{*this};

  // Plays the same errand with the page opened ten minutes after midnight and checks that the
  // order made on the page from the day before cost no more. The errand's own preparation runs on
  // the earlier day, so its effects are a night old here as well. isNextDay keeps sleepy_ from
  // passing another midnight.
  void comparePrice(int paid) {
    net().answers().reset();
    net().answers().choose(GetParam().account);
    setTime("2026-03-04 10:00:00");
    if (*GetParam().before) onServer(GetParam().before);
    setTime("2026-03-05 00:10:00");
    playAs(GetParam().account);
    sleepy_.left = hasty_.taps;
    sleepy_.isNextDay = true;
    start();
    sample::Album album(sleepy_, "");
    sample::runErrand(sleepy_, album, GetParam());
    if (sleepy_.left <= 0) EXPECT_LE(paid, sleepy_.paid()) << "the order costs less at the beginning of the day";
  }

  void start() {
    Launcher::useScript();  // some screens come after a match that only scripts play
    startClock();
    stage::run(GmHomeScene::scene());
    step(1);
  }

  // The switch for balances is set in both directions, which turns it off again after the way that
  // hides them.
  void enter(const Way& way) {
    net().answers().reset();
    net().hideBalances(way.hidesBalances);
    net().forget();
    playAs(GetParam().account, GetParam().before);
    start();
  }

  void closePops() {
    constexpr int kMost = 5;
    for (int closed = 0; closed < kMost; ++closed)
      if (Pop* pop = popInFront(*stage::running())) {
        pop->close();
        step(0.5f);
      }
  }

  // Plays the errand in one way, then compares the screens with those after a new login. Returns
  // whether a command has changed the club, from which the test decides whether later ways are
  // played.
  bool changesClub(const Way& way) {
    enter(way);
    // These are the taps counted by the latest hasty way. They must be read before the count is
    // cleared for another one.
    sleepy_.left = hasty_.taps;
    hasty_.late = way.answersLate ? 30 : 0;
    if (way.doublesTaps) hasty_.taps = 0;
    Watched watched(*this);
    Played& game = way.doublesTaps ? hasty_
                   : way.sleeps    ? sleepy_
                   : way.renews    ? renewed_
                                   : static_cast<Played&>(watched);
    sample::Album album(game, "");
    const std::string fault = sample::runErrand(game, album, GetParam());
    if (game.arrives()) {
      EXPECT_EQ(fault, "");
      EXPECT_TRUE(album.hasMet(GetParam().screen));
    }
    for (const std::string& fault : album.faults()) ADD_FAILURE() << fault;
    EXPECT_FALSE(user().getDoubtful()) << "a response that may have changed the club was given up";
    // The changes, the price and the deeds are read before the checks below, because a new login
    // and comparePrice() go on using the same server and sleepy_.
    const bool changes = !changingCommands(net()).empty();
    const int paid = way.sleeps ? sleepy_.paid() : 0;
    const std::vector<std::string> done = deeds(*this), before = std::exchange(done_, done);
    // A reload must not add, drop or reorder deeds, so the list must equal that of the way played
    // before, whichever that was.
    if (way.renews) EXPECT_EQ(done, before);
    if (way.sleeps) closePops();          // the pages below them load the new day's data then
    if (way.hidesBalances || way.sleeps)  // a night brings prizes, which the game only learns with the next balance
      expectSameButMoneyAfterNewLogin(*this);
    else
      expectSameAfterNewLogin(*this);
    if (paid > 0) comparePrice(paid);
    // Watched finds a deed only when it plays the way itself, so the other ways must not overwrite
    // the name with an empty one.
    if (!watched.deed.empty()) deed_ = watched.deed;
    return changes;
  }

  // All visible prices, and all texts that call something free.
  static std::multiset<std::string> prices() {
    // Equal texts are kept as often as they are shown, so a price that vanishes is noticed even if
    // another node shows the same.
    std::multiset<std::string> all;
    for (const Node* node : seen::all())
      if (const std::string text = node->shownText();
          (as<LabelCoin>(node) && !as<BalanceLabel>(node)) || text.find("免费") != std::string::npos)
        all.insert(text);
    return all;
  }

  // Loses the response to the order. The prices that are shown then must be the same after the page was reloaded, and
  // on the home screen the club must be as the server has it.
  void loseAnswer(const Way& way) {
    if (deed_.empty()) return;
    // Thrown from step() to leave runErrand() as soon as the order is sent, before the errand can
    // tap again.
    struct Lost {};
    struct Cut : Played {
      Cut(Tour& test, const std::string& deed) : Played(test), deed(deed) {}
      void step(float seconds) override {
        Played::step(seconds);
        if (test.net().count(deed) > 0) throw Lost();
      }
      const std::string deed;
    } game(*this, deed_);
    enter(way);
    // Comes after enter(), so the login is not hit, and applies to the order once, so that its
    // repetition can get through.
    net().troubleOnce(deed_, TestNet::Trouble::Lost);
    sample::Album album(game, "");
    EXPECT_THROW(sample::runErrand(game, album, GetParam()), Lost);
    step(5);  // failed requests are repeated by then
    const std::multiset<std::string> read = prices();
    if (Pop* pop = popInFront(*stage::running()))
      stage::enterAgain(*pop);
    else
      stage::enterAgain();
    step(1);
    EXPECT_EQ(read, prices());
    stage::run(GmHomeScene::scene());
    step(1);
    expectSameAfterNewLogin(*this);
  }

  std::string deed_;
  std::vector<std::string> done_;  // commands that changed the club in the last way
};

TEST_P(Errands, ReachTheirScreenHoweverThePlayerTaps) {
  if (GetParam().logsOut) {  // only a launched game can return to its login
    const sample::Album album = sample::playErrands(game_, "", {&GetParam(), 1});
    EXPECT_TRUE(album.hasMet(GetParam().screen));
    for (const std::string& fault : album.faults()) ADD_FAILURE() << fault;
    return;
  }
  bool changes = true;
  for (const Way& way : kWays) {
    SCOPED_TRACE(way.name);
    // Once a way has changed nothing, changes stays false. If the first way already does so, just
    // the reloading way is still played and the other four are skipped.
    if (!changes && !way.renews) continue;
    if (way.losesAnswer)
      loseAnswer(way);
    else
      changes = changesClub(way) && changes;
  }
}

// The feature and the screen name the test case, so they must be made of letters, digits and
// underscores, and no two errands may share the pair.
INSTANTIATE_TEST_SUITE_P(Tour, Errands, testing::ValuesIn(sample::Errands::all().begin(), sample::Errands::all().end()),
                         [](const auto& info) { return info.param.feature + "_" + info.param.screen; });

// ---- test screens: a house with rooms

struct Room : Layer {
  ControlButton* door(const std::string& name, Control::Handler opens) {
    ControlButton* button = add(make<ControlButton>("btn_normal.png"), 320, y_ -= 100);
    button->setName(name);
    button->setTitle(name);
    button->onTap(opens);
    return button;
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
    // The flags are read while the hall is built, so a test must set them before make<Hall>().
    if (hasTrap) door("into the trap", {this, &Hall::enter<Trap>});
    if (freezes) door("freeze", {this, &Hall::freeze});
    return Room::init();
  }
  void freeze() { TouchDisabled::show(); }
  static inline bool hasTrap = false, freezes = false;
};

TEST_F(Tour, TheExplorerFindsEveryScreenAndReportsThoseWithoutAWayBack) {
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
    if (house.fault.empty()) EXPECT_EQ(album.screens(), (std::vector<std::string>{"Hall", "Kitchen", "Cellar"}));
  }
}

// ---- test screens: a house whose doors appear and disappear

template <int kNumber>
struct Chamber : Room {
  bool init() override {
    door("close", {this, &Chamber::leave});
    return Room::init();
  }
};
struct Club : Room {
  bool init() override {
    door("resign", {this, &Club::resign});
    door("bar", {this, &Club::enter<Chamber<3>>});
    door("close", {this, &Club::leave});
    return Room::init();
  }
  // From here on the yard's club door opens nothing. The flag is static and outlasts a new Yard,
  // so forgetClubs() has to set it again.
  void resign() {
    isMember = false;
    leave();
  }
  static inline bool isMember = true;
};
struct Yard : Room {
  bool init() override {
    door("turn", {this, &Yard::turn});
    front = door("club", {this, &Yard::enterClub});
    rear = door("attic", {this, &Yard::enter<Chamber<0>>});
    rear->setVisible(false);
    door("house 1", {this, &Yard::choose<1>});
    door("house 2", {this, &Yard::choose<2>});
    bubble = door("go in", {this, &Yard::goIn});
    bubble->setVisible(false);
    return Room::init();
  }
  // Swaps the two doors. From front shown and rear hidden, front takes rear's false, and rear then
  // takes the opposite of front's new value, true. The second line relies on the first having run.
  void turn() {
    front->setVisible(rear->isVisible());
    rear->setVisible(!front->isVisible());
  }
  void enterClub() {
    if (Club::isMember) enter<Club>();
  }
  template <int kHouse>
  void choose() {
    // Both houses share one bubble, which moves to x = 200 for house 1 and to 400 for house 2. So
    // the same button leads to different rooms, depending on the last choice.
    house = kHouse;
    bubble->setVisible(true);
    bubble->setPosition(200.0f * kHouse, 300);
  }
  void goIn() { house == 1 ? enter<Chamber<1>>() : enter<Chamber<2>>(); }
  Node *front = nullptr, *rear = nullptr, *bubble = nullptr;
  int house = 0;
};

TEST_F(Tour, TheExplorerFindsScreensBehindButtonsThatComeAndGo) {
  struct Yarded : Played {
    using Played::Played;
    void start() override { test.show(make<Yard>()); }
    void forgetClubs() override { Club::isMember = true; }
  } game(*this);
  game.forgetClubs();
  game.start();
  sample::Album album(game, "");
  EXPECT_EQ(sample::Explorer(game, album, [] { return std::string(); }).run("Yard", 300), "");
  for (const char* room : {"Chamber<0>", "Chamber<1>", "Chamber<2>", "Chamber<3>"})
    EXPECT_TRUE(album.hasMet(room)) << room;
}

// The control that reveals the back door leads elsewhere at its next tap.
struct Lobby : Room {
  bool init() override {
    door("sign", {this, &Lobby::read});
    door("hide", {this, &Lobby::hide});
    door("to the kitchen", {this, &Lobby::enter<Kitchen>});
    back = door("back door", {this, &Lobby::enter<Chamber<1>>});
    hide();
    return Room::init();
  }
  // The first tap finds isRead false and shows the back door. Later taps open Chamber<0>, so a
  // back door that is hidden after the first tap stays hidden for good in this lobby.
  void read() { std::exchange(isRead, true) ? enter<Chamber<0>>() : back->setVisible(true); }
  void hide() { back->setVisible(false); }
  Node* back = nullptr;
  bool isRead = false;
};

TEST_F(Tour, TheExplorerGoesOnElsewhereIfAButtonCannotBeFoundAgain) {
  show(make<Lobby>());
  sample::Album album(game_, "");
  sample::Explorer explorer(game_, album, [] { return std::string(); });
  explorer.keepClub();
  EXPECT_EQ(explorer.run("Lobby", 300), "");
  EXPECT_TRUE(album.hasMet("Cellar"));
}

// Two controls reveal the back doors. The one that was tapped last leads elsewhere at its next tap.
struct Porch : Room {
  bool init() override {
    door("lever", {this, &Porch::reveal});
    door("shut", {this, &Porch::hide});
    door("sign", {this, &Porch::read});
    door("hide", {this, &Porch::hide});
    // Here "one" refers into the array, so its address minus the start gives the index, and the
    // names run from 0 to 5. All six doors lead to the same chamber.
    for (Node*& one : back) one = door(formatted("back door %d", &one - back), {this, &Porch::enter<Chamber<1>>});
    hide();
    return Room::init();
  }
  // Unlike the sign, the lever reveals the doors at each tap, so a way to them remains after the
  // sign has changed.
  void reveal() { show(true); }
  void hide() { show(false); }
  void read() { std::exchange(isRead, true) ? enter<Chamber<0>>() : reveal(); }
  void show(bool areVisible) {
    for (Node* one : back) one->setVisible(areVisible);
  }
  Node* back[6] = {};
  bool isRead = false;
};

TEST_F(Tour, TheExplorerRevealsAButtonInAnotherWayIfTheLastOneLeadsAwayNow) {
  show(make<Porch>());
  sample::Album album(game_, "");
  sample::Explorer explorer(game_, album, [] { return std::string(); });
  explorer.keepClub();
  EXPECT_EQ(explorer.run("Porch", 300), "");
  EXPECT_TRUE(album.hasMet("Chamber<1>"));
}

}  // namespace
