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

// A player who repeats an order on the screen of the test before he has seen the response.
struct HurriedPlayer {
  static constexpr float kFrame = 0.1f;  // seconds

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

  Screens& game;
  bool isFresh = true;  // no order has changed the club yet

  void open() {
    if (!std::exchange(isFresh, true)) game.beginAnew();
    seedRandom(1);
    startClock();
    game.openRefreshed();
    game.pass(1, 0.05f);  // large maps are built row by row
    game.step(0.1f);      // prices must be drawn before their buttons react
    game.pass(1, kFrame);
  }

  void wait(float seconds) {
    for (; seconds > 0; seconds -= kFrame) {
      game.pass(kFrame, kFrame);
      game.draw();
    }
  }

  // Taps there and confirms the questions that follow: with "yes", or else with a choice and then "yes". Returns these
  // taps and the order that they have sent.
  Way find(const TapSpot& first) {
    Way way{{first}, ""};
    const Pop* const pop = popInFront(*stage::running());
    for (const bool chooses : {false, true, false, false}) {
      const size_t sentBefore = game.net().sent().size();
      game.tapAndType(way.taps.back().place);
      game.pass(1.2f, kFrame);
      way.order = game.orderSince(sentBefore);
      if (!way.order.empty()) isFresh = false;
      const Pop* const question = popInFront(*stage::running());
      if (!question || question == pop || !way.order.empty()) break;
      const Node* const answer = game.answerTo(*question, chooses);
      if (!answer) break;
      way.taps.push_back({kindOf(answer), seen::area(*answer).middle()});
    }
    return way;
  }

  // Returns the ways to the screen's orders. Of those with the same order and number of taps this is only the first
  // one, or with "all" each. Orders with a question cost more, so they come first.
  std::vector<Way> findAll(bool all) {
    constexpr std::string_view kNextMail = "1040";  // claims another mail each time
    std::vector<Way> ways;
    std::set<std::string> known;
    open();
    for (const TapSpot& first : spotsOf(seen::tappable(), all)) {
      open();
      Way way = isThere(first) ? find(first) : Way();
      if (way.order.empty() || way.order == kNextMail) continue;
      if (known.insert(formatted("%s %zu", way.order, way.taps.size())).second || all) ways.push_back(std::move(way));
    }
    std::ranges::stable_sort(ways, std::greater(), [](const Way& way) { return way.taps.size(); });
    return ways;
  }

  std::ptrdiff_t timesDone(const Way& way) { return std::ranges::count(deeds(game), way.order); }

  // Repeats the taps up to three times, until the order has been carried out twice.
  void repeat(const Way& way, float pace, Played& played) {
    constexpr int kTimes = 3;
    size_t sentSoFar = game.net().sent().size();
    played.isTwice = false;
    const auto isDoneTwice = [&] {  // checked after each tap, since some orders are only sent at the end of a search
      if (std::exchange(sentSoFar, game.net().sent().size()) != game.net().sent().size())
        played.isTwice = timesDone(way) > played.before + 1;
      return played.isTwice;
    };
    for (int time = 0; time < kTimes; ++time)
      for (const TapSpot& spot : way.taps) {
        wait(pace);
        if (isDoneTwice()) return;
        const std::vector<Node*> nodes = seen::tappable();
        const auto yes = std::ranges::find_if(nodes, &Screens::saysYes);
        if (!isThere(spot) && yes == nodes.end()) continue;
        played.last = Screens::sight();
        game.tapAndType(isThere(spot) ? spot.place : seen::area(**yes).middle());
        if (isDoneTwice()) return;
      }
  }

  // Orders and repeats the order. "loadedAfter": the response to the first order is lost, and the club is loaded again
  // after this number of repeated taps. Without a value no response is lost.
  Played play(const Way& way, float pace, std::optional<size_t> loadedAfter) {
    isFresh = false;
    open();
    isFresh = false;
    Played played;
    for (const TapSpot& spot : way.taps) {
      if (!isThere(spot)) return played;  // something else is there this time
      const bool isLast = &spot == &way.taps.back();
      if (isLast) {
        played.first = Screens::sight();
        played.before = timesDone(way);
      }
      if (isLast && loadedAfter) {
        game.net().setSlow("1001", static_cast<int>((static_cast<float>(*loadedAfter) + 0.5f) * pace / kFrame));
        game.net().troubleOnce(way.order, TestNet::Trouble::Lost);
      }
      game.tapAndType(spot.place);
      if (!isLast) wait(1.2f);
    }
    repeat(way, pace, played);
    game.net().setSlow("1001", 0);
    return played;
  }

  // Returns a text that shows the effect of the first order, but was missing when the player ordered again. Returns ""
  // if he could see the effect, or if nothing ever shows it.
  std::string notShown(const Way& way, float pace, const Played& hurried) {
    Played usual = play(way, pace, {});
    if (!usual.isTwice || usual.last == usual.first) {  // the effect only shows when the page is opened again
      game.openRefreshed();
      game.pass(1);
      usual.before = timesDone(way) - 1;
      repeat(way, 1, usual);
    }
    open();
    Sights ever, restless;  // seen without any order
    for (int looks = 0; looks < 12; ++looks) {
      const Sights now = game.sightAfter(1);
      if (looks > 0) restless.merge(Screens::without(now, ever)), restless.merge(Screens::without(ever, now));
      ever.insert(now.begin(), now.end());
    }
    const Sights old = Screens::without(Screens::without(usual.first, usual.last), restless);
    const Sights news = Screens::without(Screens::without(usual.last, usual.first), ever);
    const auto isSeen = [&](const std::string& what) { return hurried.last.contains(what); };
    if (std::ranges::any_of(news, isSeen) || (!old.empty() && std::ranges::none_of(old, isSeen))) return "";
    std::string list;
    for (const std::string& what : old)
      if (isSeen(what)) list += " | still " + what;
    for (const std::string& what : news) list += " | no " + what;
    return list;
  }
};

// The player repeats the taps that have led to an order, at an even pace, and confirms each question, until the order
// has been carried out twice. The club is loaded again between two of these taps. Before the last one, the player must
// have seen an effect of the first order. The test tries two orders for each screen, always the same; with ALL_ORDERS=1
// all, at several paces.
TEST_P(Screens, RepeatNoOrderWhoseEffectThePlayerCouldNotSee) {
  // "friends to find" shows other clubs each time. "fierce levels" is a challenge whose match only opens over the home
  // screen.
  if (GetParam()->name() == "friends to find" || GetParam()->name() == "fierce levels") return;
  const bool all = std::getenv("ALL_ORDERS");
  const std::vector<float> paces = all ? std::vector{0.3f, 1.0f, 4.0f} : std::vector{1.0f};  // seconds
  HurriedPlayer player{*this};
  std::vector<HurriedPlayer::Way> ways = player.findAll(all);
  if (!all && ways.size() > 2) ways.resize(2);
  for (const auto& way : ways)
    for (const float pace : paces)
      for (size_t loadedAfter = std::max<size_t>(way.taps.size() - 1, 1); loadedAfter <= way.taps.size();
           ++loadedAfter) {
        const HurriedPlayer::Played played = player.play(way, pace, loadedAfter);
        const std::string list = played.isTwice ? player.notShown(way, pace, played) : "";
        if (!list.empty())
          ADD_FAILURE() << way.taps.front().kind << ", " << way.order << ", a tap each " << pace
                        << " seconds, the club loaded after " << loadedAfter << ": done twice, with" << list;
      }
}

}  // namespace
