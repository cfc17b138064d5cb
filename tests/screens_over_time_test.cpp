// Every registered screen as time passes: it is reloaded (leaves the stage and enters it again), its requests fail, or
// their responses are lost.
#include <algorithm>
#include <cstdlib>
#include <regex>
#include <set>

#include "Data/Table.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"
#include "engine/base/json.h"
#include "engine/base/text.h"
#include "engine/scene/reentry.h"
#include "engine/ui/editbox.h"
#include "engine/ui/rows.h"
#include "tests/driver/deeds.h"
#include "tests/driver/night.h"
#include "tests/driver/screens.h"

namespace {

using loops::Screens;

// Reloading a screen changes nothing in the club. A list in which nothing else is chosen keeps its scroll position. A
// few screens scroll to their news or to the player's own row each time.
TEST_P(Screens, SendNoOrdersAndKeepTheirScrollPositionWhenReloaded) {
  const std::set<std::string> seeking{"contention news", "points match league", "showroom levels"};
  open();
  struct Place {
    Ref<ScrollView> list;
    float below;  // distance scrolled from the top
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

// The seconds in "1天02:03:04", "2时3分4秒" or "03:04"; -1 for any other text.
long long secondsOf(const std::string& text) {
  static const std::regex kTime("(?:([0-9]+)天)?(?:([0-9]+)(?::|时|小时))?([0-9]+)(?::|分)([0-9]+)");
  std::smatch parts;
  if (!std::regex_search(text, parts, kTime)) return -1;
  long long seconds = 0;
  for (const auto& [part, length] : {std::pair{1, 86400}, {2, 3600}, {3, 60}, {4, 1}})
    if (parts[part].matched) seconds += std::stoll(parts[part]) * length;
  return seconds;
}

// What a tap has changed only on the page, and not in the club, is still there after the page was reloaded.
TEST_P(Screens, KeepThePlayersChoicesWhenReloaded) {
  // These screens show what happens elsewhere, or something else each time. After a reload the privileges show the next
  // level again, and the big wheel is back in its corner.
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
    if (deeds(*this).size() != done) {  // the next control needs an unchanged club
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

// The game is in the background for a night and then reloads its screen. The countdowns are right before any response
// arrives.
TEST_P(Screens, ShowCorrectCountdownsAndKeepTypedTextAfterANight) {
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
  const bool beginsAnew = GetParam()->feature() == "Facility";  // produces one item after the other
  for (const auto& [node, seconds] : times)
    if (node->isOnStage() && !beginsAnew)
      EXPECT_LE(secondsOf(node->shownText()), std::max(seconds - kNight, 0LL)) << seen::describe(*node);
  net().release();
  step(2);
  for (const Ref<EditBox>& box : boxes) EXPECT_TRUE(box->isOnStage() && box->text() == "7") << seen::describe(*box);
}

// Each request that a screen sends automatically fails once. Soon afterwards the screen shows the same texts and sends
// the same requests as without the failure. The test tries two ways to fail for each request, always the same; with
// ALL_WAYS_TO_FAIL=1 all eight.
TEST_P(Screens, RequestTheirDataAgainAfterAFailure) {
  struct Way {
    TestNet::Trouble trouble = TestNet::Trouble::None;
    int later = 0;  // 1: the second request fails, not the first
    // Hours that pass before the page is watched, since many requests are only sent at the end of a countdown.
    int hours = 0;
  };
  constexpr auto kRefused = TestNet::Trouble::Refused, kUnsent = TestNet::Trouble::NoConnection;
  static constexpr Way kWays[] = {{kRefused, 0, 0}, {kRefused, 0, 5}, {kUnsent, 0, 0}, {kRefused, 1, 0},
                                  {kUnsent, 1, 5},  {kUnsent, 0, 5},  {kUnsent, 1, 0}, {kRefused, 1, 5}};
  if (isPreparedByTaps()) return;
  // After a refusal, these chats are not requested again until the player writes.
  const std::set<std::string> chats{"1145", "1420", "1742", "1904"};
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
    wallClock::advance(3600.0 * way.hours);
    SchedulerUtil::getInstance()->serverTime += 3600 * way.hours;
    if (entersAgain) notifications::post("screensOutdated");
    pass(20);
    const size_t before = net().sent().size();
    Sight sight;  // some texts alternate, so only the permanent ones are compared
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
    net().troubleOnce(failed, TestNet::Trouble::None);  // a second request may never have been sent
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

// An order is carried out, but its response is lost. A minute later the page has been reloaded. It is compared with the
// page after a response, and with the page opened again: old texts that neither of them shows must be gone, and new
// texts that both show must be there. The test tries three orders for each screen, always the same, each sent by one
// tap or by a short series of taps; with ALL_ORDERS=1 all that one tap sends, and thirty series.
TEST_P(Screens, ShowTheClubsRealStateAfterAnOrdersResponseWasLost) {
  using Sights = std::set<std::string>;
  struct Way {
    std::vector<size_t> taps;  // positions among what can be tapped; the last one sends the order
    std::string control, order;
  };
  struct Sight {
    Sights always, ever;
  };
  // The clubs to find and the tour's sights differ each time, and a player who has evolved leaves the page. The sample
  // has given the coach his stars, the youth player his change and the poster its parts only on the phone, not on the
  // server. Cards for an appointment or a training are only chosen over the home screen.
  const Sights others{"friends to find", "world tour",    "world tour begins", "training evolve", "training level up",
                      "coach awakening", "youth changes", "poster parts",      "appointment task"};
  if (others.contains(GetParam()->name())) return;
  const Sights questions{"1110", "1143", "1399", "1902"};  // sent by a page when it opens, so also when it is reloaded
  // The sample opens these with the same data whatever has been ordered: only the response changes what they show.
  const Sights handed{"tourism story", "classic matches", "guild battle lineup", "guild battle order"};
  const bool all = std::getenv("ALL_ORDERS");
  const int most = all ? 1000 : 3, walks = all ? 30 : 4;
  const auto inBoth = [](const Sights& one, const Sights& other) { return without(one, without(one, other)); };

  const auto playAnew = [&] {
    setTime("2026-03-04 10:00:00");
    TestNet::answers().reset();
    playAs(GetParam()->account());
  };
  const auto openAnew = [&] {
    startClock();
    openRefreshed();
    pass(1);
    step();
  };
  const auto watch = [&](int looks) {  // some texts come and go
    Sight seen;
    seen.always = seen.ever = sightAfter(1);
    for (; looks > 1; --looks) {
      const Sights now = sightAfter(3);
      seen.always = inBoth(seen.always, now);
      seen.ever.insert(now.begin(), now.end());
    }
    return seen;
  };
  // Taps a control and confirms the question that follows. Returns the first command that has changed the club, or "".
  const auto tapAndAgree = [&](size_t place) -> std::string {
    const size_t sentBefore = net().sent().size();
    const std::vector<Node*> controls = tappable();
    if (place < controls.size()) tapAt(seen::area(*controls[place]).middle());
    pass(1);
    answerQuestion(controls);
    return orderSince(sentBefore);
  };
  // Taps until something is ordered, mostly on controls that the last tap has brought.
  const auto walk = [&](unsigned chance) {
    constexpr int kMostTaps = 10;
    Way way;
    Sights known;
    for (int tap = 0; tap < kMostTaps && way.order.empty(); ++tap) {
      const std::vector<Node*> controls = tappable();
      if (controls.empty()) break;
      std::vector<size_t> places, fresh;
      for (size_t i = 0; i < controls.size(); ++i) {
        places.push_back(i);
        if (known.insert(seen::describe(*controls[i])).second) fresh.push_back(i);
      }
      chance = chance * 1103515245 + 12345;
      const std::vector<size_t>& from = fresh.empty() || (chance >> 16) % 4 == 0 ? places : fresh;
      way.taps.push_back(from[(chance >> 18) % from.size()]);
      way.control = seen::describe(*controls[way.taps.back()]);
      way.order = tapAndAgree(way.taps.back());
    }
    return way;
  };

  // Called when the order of "way" has just got its response. Sends it once more in a new club, loses the response, and
  // compares what the page shows.
  const auto loseAnswer = [&](const Way& way) {
    const auto timesDone = [&] { return std::ranges::count(deeds(*this), way.order); };
    const auto usual = timesDone();
    const Sight answered = watch(6);

    playAnew();
    openAnew();
    const Sight before = watch(3);
    for (size_t i = 0; i + 1 < way.taps.size(); ++i)
      if (!tapAndAgree(way.taps[i]).empty()) return;  // something else is there this time
    const Weak<Pop> pop(popInFront(*stage::running()));
    const bool isPop = bool(pop);
    net().troubleOnce(way.order, TestNet::Trouble::Lost);
    if (tapAndAgree(way.taps.back()) != way.order) return;
    pass(56);
    EXPECT_LE(timesDone(), usual) << way.control << ", " << way.order << ", is done again";
    if (isPop && !pop) openAnew();
    const Sight now = watch(4);

    playAs(GetParam()->account());
    openAnew();
    Sight anew = watch(4);
    openAnew();
    const Sight twice = watch(1);
    anew.always = inBoth(anew.always, twice.always);
    anew.ever.insert(twice.ever.begin(), twice.ever.end());
    Sights old = without(inBoth(before.always, now.always), answered.ever);
    if (!handed.contains(GetParam()->name())) old = without(old, anew.ever);
    const Sights missing = without(without(inBoth(anew.always, answered.always), before.ever), now.ever);
    std::string list;
    for (const std::string& text : old) list += " | still " + text;
    for (const std::string& text : missing) list += " | no " + text;
    if (!list.empty()) ADD_FAILURE() << way.control << ", " << way.order << ":" << list;
  };

  Sights tried, orders;
  const auto take = [&](const Way& way) {
    if (way.order.empty()) return openAnew();
    if (!questions.contains(way.order) && orders.insert(way.order).second) loseAnswer(way);
    playAnew();
    openAnew();
  };
  openAnew();
  for (size_t place = 0; place < tappable().size() && std::ssize(orders) < most; ++place) {
    const Node& node = *tappable()[place];
    if (!all && !tried.insert(std::regex_replace(node.name(), std::regex("[0-9]+"), "")).second) continue;
    Way way{{place}, seen::describe(node), ""};
    way.order = tapAndAgree(place);
    take(way);
  }
  for (int i = 1; i <= walks && std::ssize(orders) < most; ++i) take(walk(static_cast<unsigned>(i)));
}

// An hour passes, with a clock that is behind the server's. The screen must also send few requests and run few queries.
// Then 40 days pass at once, and every countdown ends.
TEST_P(Screens, SpendNothingWhileNobodyTouchesThem) {
  constexpr int kBehind = 90, kHour = 3600, kLongest = 40 * 86400;
  startClock();
  openRefreshed();
  const auto holds = [this] {
    return onServer("{club.coin, club.diamond, club.tili, club.jingli, club.score, club.bag}");
  };
  pass(3);  // some of the sample's screens send an order when they open
  const Json::Value before = holds();
  SchedulerUtil::getInstance()->serverTime -= kBehind;
  const size_t sentBefore = net().sent().size();
  const int queries = config::queriesRun();
  pass(kHour, 1);
  const bool isLive = GetParam()->feature() == "Qualifying";  // requests a match each second when its time is up
  EXPECT_LE(net().sent().size() - sentBefore, isLive ? kHour : kHour / 5) << "requests";
  EXPECT_LT(config::queriesRun() - queries, kHour) << "queries";
  const Json::Value after = holds();
  for (Json::ArrayIndex purse = 0; purse < 5; ++purse) EXPECT_GE(after[purse].asInt64(), before[purse].asInt64());
  for (const std::string& item : before[5].getMemberNames())
    EXPECT_GE(after[5][item].asInt64(), before[5][item].asInt64()) << item;

  const std::vector<Weak<Node>> usual = covers();
  wallClock::advance(kLongest);
  SchedulerUtil::getInstance()->serverTime += kLongest;
  pass(10);
  EXPECT_EQ(staysOver(usual), "");
}

// The server may have carried out an order whose response was lost. Failed requests for data are repeated
// automatically; such an order must not be.
TEST_P(Screens, RepeatNoOrderAutomaticallyAfterItsResponseWasLost) {
  const auto deeds = [this] { return onServer("require('club/clubs').deeds"); };  // commands that have changed a club
  for (int command = 1002; command < 2400; ++command)
    net().troubleOnce(std::to_string(command), TestNet::Trouble::Lost);
  openRefreshed();
  pass(6);
  tapEverywhere();
  const Json::ArrayIndex tapped = deeds().size();
  pass(30);
  // These only read, but change the club on the server: matches and construction go on whenever they are requested, and
  // the chats note which messages each club has received.
  const std::set<std::string> polls{"1165", "1234", "1293", "1297", "1354", "1494", "2277", "1143",
                                    "1145", "1399", "1420", "1740", "1742", "1902", "1904"};
  const Json::Value all = deeds();
  std::set<std::string> done;
  for (Json::ArrayIndex i = 0; i < all.size(); ++i) {
    const std::string deed = all[i].asString();
    EXPECT_TRUE(done.insert(deed).second || i < tapped || polls.contains(deed)) << deed;
  }
}

}  // namespace
