// Every registered screen, when the response to an order is lost and the player repeats the order at once.
#include <algorithm>
#include <cstdlib>

#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "engine/base/clock.h"
#include "engine/base/text.h"
#include "tests/driver/deeds.h"
#include "tests/driver/night.h"
#include "tests/driver/screens.h"
#include "tests/driver/spots.h"

namespace {

using loops::Screens;
using Sights = std::set<std::string>;

// The player repeats the taps that have led to an order, at an even pace, and confirms each question, until the order
// has been carried out twice. The club is loaded again between two of these taps. Before the last one, the player must
// have seen an effect of the first order. The test tries two orders for each screen, always the same; with ALL_ORDERS=1
// all, at several paces.
TEST_P(Screens, RepeatNoOrderWhoseEffectThePlayerCouldNotSee) {
  constexpr float kFrame = 0.1f;  // seconds
  struct Way {
    std::vector<TapSpot> taps;  // the last one sends the order
    std::string order;
  };
  struct Played {
    // What was visible before the tap that sent the first order, and before the latest of the repeated taps.
    Sights first, last;
    std::ptrdiff_t before = 0;  // number of times that the order had been carried out
    bool isTwice = false;
  };
  // "friends to find" shows other clubs each time. "fierce levels" is a challenge whose match only opens over the home
  // screen.
  if (GetParam()->name() == "friends to find" || GetParam()->name() == "fierce levels") return;
  constexpr std::string_view kNextMail = "1040";  // claims another mail each time
  const bool all = std::getenv("ALL_ORDERS");
  const size_t most = all ? 1000 : 2;
  const std::vector<float> paces = all ? std::vector{0.3f, 1.0f, 4.0f} : std::vector{1.0f};  // seconds

  bool isFresh = true;
  const auto openAnew = [&] {
    if (!std::exchange(isFresh, true)) {
      setTime("2026-03-04 10:00:00");
      TestNet::answers().reset();
      playAs(GetParam()->account());
    }
    seedRandom(1);
    startClock();
    openRefreshed();
    pass(1, 0.05f);  // large maps are built row by row
    step(0.1f);      // prices must be drawn before their buttons react
    pass(1, kFrame);
  };
  const auto wait = [&](float seconds) {
    for (; seconds > 0; seconds -= kFrame) {
      pass(kFrame, kFrame);
      draw();
    }
  };
  const auto isThere = [&](const TapSpot& spot) {
    return std::ranges::any_of(tappable(), [&](const Node* node) {
      return kindOf(node) == spot.kind && seen::area(*node).contains(spot.place);
    });
  };

  // Taps there and confirms the questions that follow: with "yes", or else with a choice and then "yes". Returns these
  // taps and the order that they have sent.
  const auto find = [&](const TapSpot& first) {
    Way way{{first}, ""};
    const Pop* const pop = popInFront(*stage::running());
    for (const bool chooses : {false, true, false, false}) {
      const size_t sentBefore = net().sent().size();
      tapAndType(way.taps.back().place);
      pass(1.2f, kFrame);
      way.order = orderSince(sentBefore);
      const Pop* const question = popInFront(*stage::running());
      const Node* const answer =
          question && question != pop && way.order.empty() ? answerTo(*question, chooses) : nullptr;
      if (!answer) break;
      way.taps.push_back({kindOf(answer), seen::area(*answer).middle()});
    }
    return way;
  };

  const auto timesDone = [&](const Way& way) { return std::ranges::count(deeds(*this), way.order); };
  const auto repeat = [&](const Way& way, float pace, Played& played) {
    constexpr int kTimes = 3;
    size_t sentSoFar = net().sent().size();
    played.isTwice = false;
    const auto isDoneTwice = [&] {  // checked after each tap, since some orders are only sent at the end of a search
      if (std::exchange(sentSoFar, net().sent().size()) != net().sent().size())
        played.isTwice = timesDone(way) > played.before + 1;
      return played.isTwice;
    };
    for (int time = 0; time < kTimes; ++time)
      for (const TapSpot& spot : way.taps) {
        wait(pace);
        if (isDoneTwice()) return;
        const std::vector<Node*> nodes = tappable();
        const auto yes = std::ranges::find_if(nodes, &Screens::saysYes);
        if (!isThere(spot) && yes == nodes.end()) continue;
        played.last = sight();
        tapAndType(isThere(spot) ? spot.place : seen::area(**yes).middle());
        if (isDoneTwice()) return;
      }
  };
  // "told": the number of repeated taps after which the response with the club arrives. Without a value no response is
  // lost.
  const auto play = [&](const Way& way, float pace, std::optional<size_t> told) {
    isFresh = false;
    openAnew();
    isFresh = false;
    Played played;
    for (const TapSpot& spot : way.taps) {
      if (!isThere(spot)) return played;  // something else is there this time
      if (&spot == &way.taps.back()) {
        played.first = sight();
        played.before = timesDone(way);
        if (told) {
          net().setSlow("1001", static_cast<int>((static_cast<float>(*told) + 0.5f) * pace / kFrame));
          net().troubleOnce(way.order, TestNet::Trouble::Lost);
        }
      }
      tapAndType(spot.place);
      if (&spot != &way.taps.back()) wait(1.2f);
    }
    repeat(way, pace, played);
    net().setSlow("1001", 0);
    return played;
  };
  // Returns a text that shows the effect of the first order, but was missing when the player ordered again. Returns ""
  // if he could see the effect, or if nothing ever shows it.
  const auto notShown = [&](const Way& way, float pace, const Played& hurried) -> std::string {
    Played usual = play(way, pace, {});
    if (!usual.isTwice || usual.last == usual.first) {  // the effect only shows when the page is opened again
      openRefreshed();
      pass(1);
      usual.before = timesDone(way) - 1;
      repeat(way, 1, usual);
    }
    openAnew();
    Sights ever, restless;  // seen without any order
    for (int looks = 0; looks < 12; ++looks) {
      const Sights now = sightAfter(1);
      if (looks > 0) restless.merge(without(now, ever)), restless.merge(without(ever, now));
      ever.insert(now.begin(), now.end());
    }
    const Sights old = without(without(usual.first, usual.last), restless);
    const Sights news = without(without(usual.last, usual.first), ever);
    const auto isSeen = [&](const std::string& what) { return hurried.last.contains(what); };
    if (std::ranges::any_of(news, isSeen) || (!old.empty() && std::ranges::none_of(old, isSeen))) return "";
    std::string list;
    for (const std::string& what : old)
      if (isSeen(what)) list += " | still " + what;
    for (const std::string& what : news) list += " | no " + what;
    return list;
  };

  const auto loseAnswer = [&](const Way& way) {
    for (const float pace : paces)
      for (size_t loadedAfter = std::max<size_t>(way.taps.size() - 1, 1); loadedAfter <= way.taps.size();
           ++loadedAfter) {
        const Played played = play(way, pace, loadedAfter);
        const std::string list = played.isTwice ? notShown(way, pace, played) : "";
        if (!list.empty())
          ADD_FAILURE() << way.taps.front().kind << ", " << way.order << ", a tap each " << pace
                        << " seconds, the club loaded after " << loadedAfter << ": done twice, with" << list;
      }
  };
  std::vector<Way> ways;
  Sights known;
  openAnew();
  for (const TapSpot& first : spotsOf(tappable(), all)) {
    openAnew();
    Way way = isThere(first) ? find(first) : Way();
    if (way.order.empty()) continue;
    isFresh = false;
    if (way.order == kNextMail) continue;
    if (known.insert(formatted("%s %zu", way.order, way.taps.size())).second || all) ways.push_back(std::move(way));
  }
  // Orders with a question cost more, so they come first.
  std::ranges::stable_sort(ways, std::greater(), [](const Way& way) { return way.taps.size(); });
  if (ways.size() > most) ways.resize(most);
  for (const Way& way : ways) loseAnswer(way);
}

}  // namespace
