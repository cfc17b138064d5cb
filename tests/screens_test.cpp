// Every registered screen, as a player may treat it. A new screen is covered from its first day.
// Those of one feature: --gtest_filter='*/Cloth_*'.
#include <algorithm>
#include <cstdlib>
#include <map>
#include <regex>
#include <set>

#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Refresher.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"
#include "engine/base/json.h"
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"
#include "engine/scene/reentry.h"
#include "engine/ui/builtinlayout.h"
#include "engine/ui/editbox.h"
#include "engine/ui/layoutfile.h"
#include "engine/ui/rows.h"
#include "sample/world/screen.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/deeds.h"
#include "tests/driver/firstsight.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"
#include "tests/driver/layoutcheck.h"
#include "tests/driver/night.h"
#include "tests/driver/purses.h"
#include "tests/support/locked.h"

namespace {

class Screens : public GameTest, public testing::WithParamInterface<const Screen*> {
 protected:
  Screens() : GameTest(GetParam()->account()) { Launcher::useScript(); }  // some matches are only played by scripts
  void open() {
    stage::run(GetParam()->open());
    step(2);
  }
  // As in the home scene, where it asks anew for what it was not told.
  void openRefreshed() {
    const Ref<Scene> scene = GetParam()->open();
    scene->add(make<Refresher>());
    stage::run(scene);
  }
  // Without pictures, and in long steps.
  void pass(float seconds, float step = 0.5f) {
    for (; seconds > 0; seconds -= step) {
      wallClock::advance(step);
      net().deliver();
      stage::step(step);
    }
  }
  void passHours(int hours) {
    wallClock::advance(3600.0 * hours);
    SchedulerUtil::getInstance()->serverTime += 3600 * hours;
  }
  void tapEverywhere() {
    std::vector<Vec> places;
    for (const Node* node : tappable()) places.push_back(seen::area(*node).middle());
    for (const Vec place : places) tapAt(place);
    step(2);
  }
  // With yes, when it has come since those nodes were all that a finger reached. How many of something he wants, nobody
  // has said.
  void answerQuestion(const std::vector<Node*>& before) {
    const std::vector<Node*> nodes = tappable();
    if (std::ranges::any_of(nodes, [](Node* node) { return as<Slider>(node); })) return;
    for (const Node* node : nodes)
      for (const char* yes : {"ok", "Button_3", "sureBtn"})
        if (node->name() == yes && std::ranges::count(before, node) == 0)
          return tapAsBuyer(*this, seen::area(*node).middle());
  }
  // Whatever answers a finger gets its touch, unless something lies in front of it: no list takes the touches of what
  // it holds, and no pop those of its list.
  void expectTouchesInFront() {
    const std::vector<Node*> drawn = seen::all();
    std::vector<Ref<Node>> nodes;
    for (Node* node : tappable()) {
      const auto* control = as<Control>(node);
      if ((!control || control->isEnabled()) && !as<TouchEffectLayer>(node)) nodes.emplace_back(node);
    }
    for (const Ref<Node>& node : nodes) {
      const Rect area = seen::area(*node);
      if (!node->isShown() || area.width < 1 || area.height < 1) continue;
      touches::press(area.middle());
      const std::vector<Node*> holders = seen::holders();
      const auto isInFront = [&](const Node* holder) {
        return as<TouchCover>(holder) || holder->isBelow(node.get()) ||
               (!node->isBelow(holder) &&
                std::ranges::count(std::ranges::find(drawn, node.get()), drawn.end(), holder));
      };
      if (!holders.empty() && std::ranges::none_of(holders, isInFront))
        ADD_FAILURE() << "the touch on " << seen::describe(*node) << " went to " << seen::describe(*holders.back());
      touches::cancel();
    }
  }
};

TEST_P(Screens, OpenAndCloseWithoutATrace) {
  open();
  EXPECT_FALSE(isTouchLocked());
  close();  // from here on, what is made once and stays is there
  const int nodes = Node::alive(), timers = timers::count(), actions = actions::count();
  open();
  close();
  EXPECT_EQ(Node::alive(), nodes) << "nodes stay behind";
  EXPECT_EQ(timers::count(), timers) << "timers stay behind";
  EXPECT_EQ(actions::count(), actions) << "actions stay behind";
}

TEST_P(Screens, ShowSomethingAndWhatTheClubReallyHas) {
  open();
  std::string file = GetParam()->name() + ".png";
  std::replace(file.begin(), file.end(), ' ', '-');
  picture(file);
  const Canvas::Counts counts = draw();
  EXPECT_GT(counts.quads, 0);
  EXPECT_LE(counts.drawCalls, 40);

  if (GetParam()->account() == Account::Newcomer) return;  // he has no club yet
  expectMoneyAsOnServer();
  if (countsOfItems().empty()) return;
  playAs(GetParam()->account(), "for item in pairs(club.bag) do club.bag[item] = 9000 + item % 997 end");
  open();
  for (const auto& [item, count] : countsOfItems()) EXPECT_EQ(onServer(formatted("count(%d)", item)), count) << item;
}

// These run and end by themselves, or have to be watched first.
constexpr std::string_view kStayOnBackKey[] = {
    // searches for an opponent
    "BestWorldCupStartPop", "CsFuzionEntryPop", "CsFuzionMatchPop", "CsLadderPop", "FootballClassStartPop",
    "LadderStartPop", "NationStartPop", "PeakBattlePop", "StarsPreparePop",
    // draws, and a result that is still being shown
    "FaResultPop", "GloryRoadPop", "HaomenZhaomuPop",
    "StoryPlotLayer",          // a story, with its own "skip"
    "ResourcesDownloadLayer",  // takes a moment to stop
};

TEST_P(Screens, LoseTheirPopToTheBackKey) {
  open();
  const std::vector<Node*> shown = seen::all();
  const auto front = std::ranges::find_if(shown.rbegin(), shown.rend(), [](const Node* node) { return as<Pop>(node); });
  if (front == shown.rend()) return;
  const Weak<Node> pop(*front);
  const std::string name = seen::className(**front);
  back();
  step(1);
  EXPECT_TRUE(!pop || std::ranges::count(kStayOnBackKey, name) > 0) << name << " stays";
}

// Entering again changes nothing in the club. A list in which nothing else is chosen stands where the player has left
// it. A few look for their news or for his own row at each entry.
TEST_P(Screens, OnlyAskWhenTheyEnterAgainAndKeepTheirPlace) {
  const std::set<std::string> seeking{"contention news", "points match league", "showroom levels"};
  open();
  struct Place {
    Ref<ScrollView> list;
    float below;  // the top
    float present() const { return list->innerSize().height + list->innerPosition().y - list->height(); }
  };
  std::vector<Place> places;
  for (Node* node : seen::all()) {
    if (seeking.contains(GetParam()->name()) || (!as<RowList>(node) && !as<MixedRowList>(node))) continue;
    places.push_back({Ref(as<ScrollView>(node)), 0});
    places.back().list->scrollTo(50);
  }
  step();
  for (Place& place : places) place.below = place.present();
  const std::vector<std::string> done = deeds(*this);
  stage::push(make<Scene>());
  step();
  stage::pop();
  step(2);
  EXPECT_EQ(deeds(*this), done);
  for (const Place& place : places) EXPECT_NEAR(place.present(), place.below, 1) << seen::describe(*place.list);
}

// What "1天02:03:04", "2时3分4秒" or "03:04" tell; -1 for any other text.
long long secondsOf(const std::string& text) {
  static const std::regex kTime("(?:([0-9]+)天)?(?:([0-9]+)(?::|时|小时))?([0-9]+)(?::|分)([0-9]+)");
  std::smatch parts;
  if (!std::regex_search(text, parts, kTime)) return -1;
  long long seconds = 0;
  for (const auto& [part, length] : {std::pair{1, 86400}, {2, 3600}, {3, 60}, {4, 1}})
    if (parts[part].matched) seconds += std::stoll(parts[part]) * length;
  return seconds;
}

// What is seen, and where: the texts and pictures, by the nearest thing above them that has a name. Not the times, and
// not the light that goes round a head.
std::set<std::string> sight() {
  static const std::regex kTime("[0-9](:[0-9]|天|时|分|秒)");
  constexpr const char* kGlow = "headeft";
  std::set<std::string> all;
  for (const Node* node : seen::all()) {
    const auto* image = as<ImageView>(node);
    const auto* sprite = as<Sprite>(node);
    std::string shown = node->shownText();
    if (image) shown += image->pictureName();
    if (sprite && sprite->hasPicture()) shown += sprite->picture()->name();
    if (shown.empty() || shown.starts_with(kGlow) || std::regex_search(shown, kTime)) continue;
    Vec at;
    const Node* in = node;
    for (; in->parent() && (in->name().empty() || in->name() == in->shownText()); in = in->parent())
      at = at + in->position();
    all.insert(formatted("%s: %s at %.0f, %.0f", in->name(), shown, at.x / 4, at.y / 4));
  }
  return all;
}

// Which of them to tap: of those that look alike the last, since the first is often chosen already, and the middle of a
// list. With ALL_CHOICES=1 all.
std::vector<size_t> someOf(const std::vector<Node*>& controls) {
  std::map<std::string, std::vector<size_t>> alike;
  for (size_t i = 0; i < controls.size(); ++i)
    alike[formatted("%s %.0f", seen::className(*controls[i]), controls[i]->height())].push_back(i);
  std::vector<size_t> some;
  for (const auto& [kind, places] : alike) {
    if (std::getenv("ALL_CHOICES"))
      some.insert(some.end(), places.begin(), places.end());
    else if (places.size() > 1 || as<ScrollView>(controls[places[0]]))
      some.push_back(places.back());
  }
  return some;
}

// What a tap changes on the page alone is still there when the page has entered again.
TEST_P(Screens, KeepWhatIsChosenWhenTheyEnterAgain) {
  // They tell what goes on elsewhere, or something else each time; the privileges begin with the next level's, and the
  // wheel in its corner.
  const std::set<std::string> restless{"flip big wheel", "login story download", "peak",
                                       "peak awards",    "pre-training start",   "smackdown",
                                       "vip tab",        "world tour",           "world tour begins"};
  if (restless.contains(GetParam()->name())) return;
  const auto openAnew = [&] {
    close();
    stage::run(GetParam()->open());
    pass(2);
    return tappable();
  };
  const auto sightAfter = [&](float seconds) {
    pass(seconds);
    step();  // lists lay themselves out when they are drawn
    return sight();
  };
  const auto without = [](std::set<std::string> all, const std::set<std::string>& known) {
    std::erase_if(all, [&](const std::string& what) { return known.contains(what); });
    return all;
  };

  const std::vector<size_t> places = someOf(openAnew());
  std::set<std::string> untouched;
  for (const float seconds : {0.0f, 1.0f, 1.5f}) untouched.merge(sightAfter(seconds));
  for (const size_t place : places) {
    const std::vector<Node*> controls = openAnew();
    if (place >= controls.size()) continue;
    const std::string control = seen::describe(*controls[place]);
    const Pop* const pop = popInFront(*stage::running());
    const size_t done = deeds(*this).size();
    tapAt(seen::area(*controls[place]).middle());
    const std::set<std::string> chosen = without(sightAfter(1), untouched);
    const std::set<std::string> fleeting = without(chosen, sightAfter(1.5f));
    if (deeds(*this).size() != done) {  // the next one finds the club as it was
      TestNet::answers().reset();
      playAs(GetParam()->account());
      continue;
    }
    if (chosen == fleeting || popInFront(*stage::running()) != pop || !mayEnterAgain(*stage::running())) continue;
    stage::enterAgain();
    const std::set<std::string> undone = without(without(chosen, sightAfter(2)), fleeting);
    EXPECT_TRUE(undone.empty()) << control << " is undone: " << testing::PrintToString(undone);
  }
}

// The game lies in the background for a night and enters again by itself. The times are right before any answer comes.
TEST_P(Screens, TellTheRightTimeAndKeepWhatIsTypedAfterANight) {
  constexpr int kNight = 9 * 3600;
  startClock();
  open();
  std::vector<std::pair<Ref<Node>, long long>> times;
  std::vector<Ref<EditBox>> boxes;
  for (Node* node : seen::all()) {
    if (const long long seconds = secondsOf(node->shownText()); seconds > 0) times.emplace_back(node, seconds);
    if (auto* box = as<EditBox>(node); box && box->mode() != EditBox::Mode::Number) boxes.emplace_back(box);
  }
  step(3);
  std::erase_if(times, [](const auto& time) {
    const long long passed = time.second - secondsOf(time.first->shownText());
    return passed < 2 || passed > 4;
  });
  for (const Ref<EditBox>& box : boxes) box->setText("7");
  net().hold();
  SchedulerUtil::getInstance()->serverTime += kNight;
  stage::enterAgain();
  step(2);
  const bool beginsAnew = GetParam()->feature() == "Facility";  // one product after the other
  for (const auto& [node, seconds] : times)
    if (node->isOnStage() && !beginsAnew)
      EXPECT_LE(secondsOf(node->shownText()), std::max(seconds - kNight, 0LL)) << seen::describe(*node);
  net().release();
  step(2);
  for (const Ref<EditBox>& box : boxes) EXPECT_TRUE(box->isOnStage() && box->text() == "7") << seen::describe(*box);
}

// The sample opens these by a tap of its own, which it does not repeat; or they come before the home screen, or run.
constexpr std::string_view kPreparedByTaps[] = {"club skill break",
                                                "club skill locked",
                                                "club skill top",
                                                "club skill upgrade",
                                                "login server list",
                                                "login story",
                                                "login story download",
                                                "merchant",
                                                "peak awards",
                                                "pre-training run",
                                                "qualifying pick",
                                                "qualifying ranking",
                                                "smackdown box",
                                                "smackdown ranks",
                                                "special training result",
                                                "stars schedule",
                                                "store scout drawn",
                                                "team league in play",
                                                "team league over",
                                                "team league registration",
                                                "teams member lineup",
                                                "teams own"};

// Each question that a screen sends by itself fails once: a little later it shows the same, and asks for the same, as
// if nothing had been. Two ways to fail for each question, always the same; with ALL_WAYS_TO_FAIL=1 all eight.
TEST_P(Screens, AskOnceMoreForWhatTheyWereNotTold) {
  struct Way {
    TestNet::Trouble trouble = TestNet::Trouble::None;
    int later = 0;  // 1: its second time
    int hours = 0;  // that pass before; many questions wait for the end of a countdown
  };
  constexpr auto kRefused = TestNet::Trouble::Refused, kUnsent = TestNet::Trouble::NoConnection;
  static constexpr Way kWays[] = {{kRefused, 0, 0}, {kRefused, 0, 5}, {kUnsent, 0, 0}, {kRefused, 1, 0},
                                  {kUnsent, 1, 5},  {kUnsent, 0, 5},  {kUnsent, 1, 0}, {kRefused, 1, 5}};
  if (std::ranges::count(kPreparedByTaps, GetParam()->name()) > 0) return;
  const std::set<std::string> chats{"1145", "1420", "1742", "1904"};  // silent after a refusal, until he writes
  struct Sight {
    std::set<std::string> always, ever;
  };
  std::set<std::string> asked;
  const auto watch = [&](const Way& way, const std::string& failed = "", bool entersAgain = false) {
    setTime("2026-03-04 10:00:00");
    TestNet::answers().reset();
    playAs(GetParam()->account());
    net().nameAll("星河");
    startClock();
    net().forget();
    if (!failed.empty()) net().troubleOnce(failed, way.trouble, way.later);
    openRefreshed();
    pass(14);
    if (way.hours > 0) passHours(way.hours);
    if (entersAgain) notifications::post("screensOutdated");
    pass(20);
    const size_t before = net().sent().size();
    Sight sight;  // some things go round, and only what stays is looked for
    for (const float seconds : {25, 17, 23}) {
      pass(seconds);
      const std::vector<std::string> shown = texts();
      const std::set<std::string> now(shown.begin(), shown.end());
      if (sight.ever.empty()) sight.always = now;
      std::erase_if(sight.always, [&](const std::string& text) { return !now.contains(text); });
      sight.ever.insert(now.begin(), now.end());
    }
    for (const TestNet::Request& request : net().sent())
      if (!TestNet::answers().hasChangedAClub(request.name) && !chats.contains(request.name))
        asked.insert(request.name);
    for (size_t i = before; i < net().sent().size(); ++i)
      for (auto* seen : {&sight.always, &sight.ever}) seen->insert("asks " + net().sent()[i].name);
    net().troubleOnce(failed, TestNet::Trouble::None);  // a second question may never have come
    return sight;
  };
  const bool all = std::getenv("ALL_WAYS_TO_FAIL");
  for (const int hours : {0, 5}) {
    asked.clear();
    const Sight usual = watch({.hours = hours}), renewed = watch({.hours = hours}, "", true);
    for (const std::string& name : std::set(asked))
      for (size_t i = 0; i < std::size(kWays); ++i) {
        const Way& way = kWays[i];
        const bool isChosen = i == 0 || i == 1 + static_cast<size_t>(toInt(name)) % (std::size(kWays) - 1);
        if (way.hours != hours || !(all || isChosen)) continue;
        const Sight now = watch(way, name);
        std::string missing;
        for (const std::string& text : usual.always)
          if (renewed.always.contains(text) && !now.ever.contains(text)) missing += " " + text;
        if (missing.empty()) continue;
        ADD_FAILURE() << name << (way.trouble == kRefused ? " refused" : " unsent") << " at its "
                      << (way.later ? "second" : "first") << " time, " << hours << " hours later lacks" << missing;
      }
  }
}

// An order is carried out, but its answer is lost. A minute later stands there what its answer would have shown, if a
// new login shows it, too. Two orders for each screen, always the same; with ALL_ORDERS=1 all.
TEST_P(Screens, ShowWhatTheClubHasAfterAnOrdersLostAnswer) {
  const bool all = std::getenv("ALL_ORDERS");
  // The clubs to find and the tour's sights are others each time. The sample has given that coach his stars only on the
  // phone, and a player who has evolved leaves the page.
  const std::set<std::string> others{"friends to find", "world tour", "world tour begins", "coach awakening",
                                     "training evolve"};
  if (others.contains(GetParam()->name())) return;
  const auto playAnew = [&] {
    setTime("2026-03-04 10:00:00");
    TestNet::answers().reset();
    playAs(GetParam()->account());
  };
  const auto sightAfter = [&](float seconds) {
    pass(seconds);
    step();  // lists lay themselves out when they are drawn
    return sight();
  };
  const auto openAnew = [&] {
    startClock();
    openRefreshed();
    pass(1);
    step();
  };
  const auto tapAndAgree = [&](size_t place) {
    const std::vector<Node*> controls = tappable();
    if (place < controls.size()) tapAt(seen::area(*controls[place]).middle());
    pass(1);
    answerQuestion(controls);
  };
  // The first command that has changed the club; "": none.
  const auto orderBy = [&](size_t place) {
    const size_t asked = net().sent().size();
    tapAndAgree(place);
    const std::vector<TestNet::Request> sent(net().sent().begin() + asked, net().sent().end());
    const std::vector<std::string> done = sent.empty() ? std::vector<std::string>() : deeds(*this);
    const auto order = std::ranges::find_if(sent, [&](const auto& one) { return std::ranges::count(done, one.name); });
    return order == sent.end() ? "" : order->name;
  };
  const auto keep = [](std::set<std::string>& some, bool seen, const std::set<std::string>& sight) {
    std::erase_if(some, [&](const std::string& text) { return sight.contains(text) != seen; });
  };

  std::set<std::string> tried;
  int orders = 0;
  openAnew();
  for (size_t place = 0; place < tappable().size(); ++place) {
    const Node& node = *tappable()[place];
    if (!all && !tried.insert(std::regex_replace(node.name(), std::regex("[0-9]+"), "")).second) continue;
    const std::string control = seen::describe(node), order = orderBy(place);
    if (order.empty()) {
      openAnew();
      continue;
    }
    ++orders;
    std::set<std::string> missing = sightAfter(2);
    keep(missing, true, sightAfter(2));  // the rest comes and goes

    playAnew();
    openAnew();
    keep(missing, false, sight());
    const Weak<Pop> pop(popInFront(*stage::running()));
    const bool isPop = bool(pop);
    net().troubleOnce(order, TestNet::Trouble::Lost);
    tapAndAgree(place);
    keep(missing, false, sightAfter(57));
    if (isPop && !pop) openAnew();
    constexpr int kNews = 10;  // go round
    for (int looks = 0; looks < kNews && !missing.empty(); ++looks) keep(missing, false, sightAfter(3));
    if (!missing.empty()) playAs(GetParam()->account());
    for (int looks = 0; looks < 2 && !missing.empty(); ++looks) {
      openAnew();
      keep(missing, true, sight());
    }
    std::string list;
    for (const std::string& text : missing) list += " | " + text;
    if (!list.empty()) ADD_FAILURE() << control << ", " << order << ", lacks" << list;
    if (!all && orders == 2) return;
    playAnew();
    openAnew();
  }
}

// For an hour, with a clock that is behind the server's.
TEST_P(Screens, SpendNothingWhileNobodyTouchesThem) {
  constexpr int kBehind = 90;
  startClock();
  openRefreshed();
  const auto holds = [this] {
    return onServer("{club.coin, club.diamond, club.tili, club.jingli, club.score, club.bag}");
  };
  pass(3);  // the sample lets some of them begin with an order
  const Json::Value before = holds();
  SchedulerUtil::getInstance()->serverTime -= kBehind;
  pass(3600, 1);
  const Json::Value after = holds();
  for (Json::ArrayIndex purse = 0; purse < 5; ++purse) EXPECT_GE(after[purse].asInt64(), before[purse].asInt64());
  for (const std::string& item : before[5].getMemberNames())
    EXPECT_GE(after[5][item].asInt64(), before[5][item].asInt64()) << item;
}

TEST_P(Screens, StandEveryTap) {
  open();
  expectTouchesInFront();
  const size_t count = tappable().size();
  for (size_t i = 0; i < count; ++i) {
    if (i > 0) open();
    const std::vector<Node*> nodes = tappable();
    if (i >= nodes.size()) break;
    SCOPED_TRACE(seen::describe(*nodes[i]));
    tapAsBuyer(*this, seen::area(*nodes[i]).middle());
    EXPECT_FALSE(isTouchLocked());
    EXPECT_EQ(takerUnderShade(), "");
    expectTouchesInFront();
    answerQuestion(nodes);
  }
}

// Its layout has prices of its own, and free tries: those that the club really has are used up first.
TEST_P(Screens, SellNothingBeforeTheirAnswersCome) {
  constexpr int kFreeTries = 4;
  const auto openInVain = [&] {
    net().trouble("", TestNet::Trouble::NoConnection);
    net().forget();
    open();
    net().trouble("", TestNet::Trouble::None);
    return net().sent().size();
  };
  const auto changesTheClub = [&](size_t control) {
    const size_t asked = openInVain();
    const std::vector<Node*> nodes = tappable();
    if (control >= nodes.size()) return false;
    SCOPED_TRACE(seen::describe(*nodes[control]));
    tapAsBuyer(*this, seen::area(*nodes[control]).middle());
    answerQuestion(nodes);
    return !changingCommands(net(), asked).empty();
  };
  if (openInVain() == 0) return;
  const size_t count = tappable().size();
  for (size_t i = 0; i < count; ++i) {
    if (!changesTheClub(i)) continue;
    for (int tries = 0; tries < kFreeTries && !HasFailure(); ++tries) {
      playAs(GetParam()->account());
      if (!changesTheClub(i)) break;
    }
    TestNet::answers().reset();
    playAs(GetParam()->account());
  }
}

TEST_P(Screens, StandFailedAnswers) {
  for (const auto trouble : {TestNet::Trouble::NoConnection, TestNet::Trouble::Garbage, TestNet::Trouble::Refused}) {
    net().trouble("", trouble);
    open();
    tapEverywhere();
    EXPECT_FALSE(isTouchLocked());
    net().trouble("", TestNet::Trouble::None);
    open();
    net().trouble("", trouble);
    tapEverywhere();
    EXPECT_FALSE(isTouchLocked());
  }
}

// The server may have done it. Questions are asked again, and must not have it done again.
TEST_P(Screens, AskNotTwiceForWhatMayHaveBeenPaid) {
  const auto deeds = [this] { return onServer("require('club/clubs').deeds"); };  // commands that have changed a club
  for (int command = 1002; command < 2400; ++command)
    net().troubleOnce(std::to_string(command), TestNet::Trouble::Lost);
  openRefreshed();
  pass(6);
  tapEverywhere();
  const Json::ArrayIndex tapped = deeds().size();
  pass(30);
  // Matches and works that go on whenever they are looked at, and the chats, which note what each club has been told.
  const std::set<std::string> polls{"1165", "1234", "1293", "1297", "1354", "1494", "2277", "1143",
                                    "1145", "1399", "1420", "1740", "1742", "1902", "1904"};
  const Json::Value all = deeds();
  std::set<std::string> done;
  for (Json::ArrayIndex i = 0; i < all.size(); ++i) {
    const std::string deed = all[i].asString();
    EXPECT_TRUE(done.insert(deed).second || i < tapped || polls.contains(deed)) << deed;
  }
}

// A few choices for each screen, always the same. With ALL_SPOILED_ANSWERS=1: every member with every harm; with a
// larger number: about so many of them for each screen, from all members and with all harms.
TEST_P(Screens, StandSpoiledAnswers) {
  constexpr size_t kFew[] = {1, 4, 16, 34, 59, 77, 110, 151};  // the whole data twice; then each harm once
  const char* const wish = std::getenv("ALL_SPOILED_ANSWERS");
  const size_t most = wish ? std::strtoul(wish, nullptr, 10) : 0;
  const auto spoil = [&](size_t choice) {
    SCOPED_TRACE(choice);
    net().spoil(choice);
    open();
    tapEverywhere();
    ASSERT_FALSE(isTouchLocked());
  };
  spoil(kFew[0]);
  if (!wish) {
    for (size_t i = 1; i < std::min(std::size(kFew), net().spoilings()) && !HasFatalFailure(); ++i) spoil(kFew[i]);
  } else {
    const size_t step = (most > 1 ? net().spoilings() / most : 1) | 1;  // odd: else some harms would never come
    for (size_t choice = 0; choice < net().spoilings() && !HasFatalFailure(); choice += step) spoil(choice);
  }
  takeWarnings();  // of pictures that such answers name, and requests that follow from them
}

// A file can be forgotten among the resources, and a broken one reads as none.
TEST_P(Screens, StandTheLossOfALayout) {
  std::set<std::string, std::less<>> asked;
  std::string lost;
  LayoutFile::Found instead;
  LayoutFile::setSpy([&](std::string_view file, const LayoutFile::Found& found) {
    if (lost.empty() && !BuiltInLayout::find(file)) asked.emplace(file);
    return file == lost ? instead : found;
  });
  open();
  for (const std::string& file : std::set(asked))
    for (const auto& left : {LayoutFile::Found(), std::make_shared<const LayoutFile>()}) {
      SCOPED_TRACE(file + (left ? " is empty" : " is missing"));
      lost = file, instead = left;
      open();
      EXPECT_FALSE(isTouchLocked());
    }
  close();
  LayoutFile::setSpy(nullptr);
  takeWarnings();  // of the widgets that are not there
}

// Whatever players may type when they found a club, or a clan.
TEST_P(Screens, HaveRoomForTheLongestNames) {
  net().nameAll("星河竞技");  // as long as the club's own, which came with the login
  open();
  const Sight usual("星河");
  if (!usual.hasNames()) return;
  net().nameAll("星河万里洛阳城南\n牡丹足球俱乐部");  // pasted
  playAs(GetParam()->account());
  open();
  for (const std::string& fault : Sight("星河").crowdedSince(usual)) ADD_FAILURE() << fault;
  for (const std::string& text : texts()) EXPECT_EQ(text.find("城南\n"), std::string::npos) << text;
}

TEST_P(Screens, LeaveNothingToTheNextClub) {
  open();
  tapEverywhere();
  net().hold();  // what is asked for now comes after the logout
  tapEverywhere();
  const FirstSight next = FirstSight::afterLogout(*this);
  static const FirstSight usual = [this] {
    playAs(Account::Newcomer);  // who has the least to leave
    return FirstSight::afterLogout(*this);
  }();
  next.expectSameAs(usual);
}

TEST_F(GameTest, NothingIsCalledEmptyBeforeTheServerHasSaidSo) {
  const struct {
    const char *screen, *says;
  } kCases[] = {{"fan shop", "还没有顾客留言"}, {"flip eight cards", "lab_empty"}, {"clan home", "队长还没有写下公告"}};
  for (const auto& [name, says] : kCases) {
    SCOPED_TRACE(name);
    const Screen* screen = *std::ranges::find(Screen::all(), name, &Screen::name);
    playAs(screen->account());
    net().hold();
    stage::run(screen->open());
    step(0.5f);
    EXPECT_GT(net().waiting(), 0u);
    EXPECT_FALSE(has(says));
    net().release();
  }
}

GTEST_ALLOW_UNINSTANTIATED_PARAMETERIZED_TEST(Screens);
INSTANTIATE_TEST_SUITE_P(All, Screens, testing::ValuesIn(Screen::all()), [](const auto& info) {
  std::string name = info.param->name();
  std::erase_if(name, [](unsigned char c) { return !std::isalnum(c); });
  return info.param->feature() + "_" + name;
});

}  // namespace
