// Whatever the player has done in an evening, a new login must bring what his screens have shown. A difference is a
// fault of a screen, or of the sample's response to one of the commands that the failure names.
//
//   RANDOM_SEEDS=1-40 RANDOM_ACTIONS=4000 build/test/tests --gtest_filter='*OneClub*'
#include <algorithm>

#include "Util/Team/UserData.h"
#include "sample/world/screen.h"
#include "tests/driver/holdings.h"
#include "tests/random/random_player.h"

namespace {

struct OneClub : RandomPlayer {
  // Each evening starts on another registered screen, or at home if that screen sets up a club of its own.
  std::string beginEvening(int number) {
    constexpr size_t kStride = 7919;  // a prime
    const Screen& screen = *Screen::all()[static_cast<size_t>(number) * kStride % Screen::all().size()];
    if (screen.account() != Account::Veteran || screen.name().starts_with("kit detail"))
      return "home";  // the screens "kit detail" show a made-up kit that the club does not own
    note("visit " + screen.feature() + "/" + screen.name());
    const Holdings before = Holdings::fetched(*this);
    if (screen.name() == "player collection") {  // opened from the palace, which takes over what it has changed
      visit(named("palace").alone());
      tap("rysj");
      return screen.name();
    }
    if (screen.feature().starts_with("Coach")) visit(named("coach hall").alone());  // loads all coaches
    const bool visited = visit(screen.alone());
    user().calePlayerCollectAddZhanli();
    user().updatePlayersZhanli();
    if (Holdings::inTeamState() == before) return visited ? screen.name() : "home";
    goHome(Account::Veteran);
    return "home";
  }

  static const Screen& named(const std::string& name) {
    return **std::ranges::find(Screen::all(), name, &Screen::name);
  }
};

TEST_P(OneClub, ANewLoginBringsTheClubThatTheScreensHaveShown) {
  constexpr int kEvening = 30;  // taps
  constexpr int kPoll = 30;     // seconds, after which the game learns what a payment has brought
  const int evenings = actionsWanted(4 * kEvening) / kEvening;
  goHome(Account::Veteran);
  for (int evening = 0; evening < evenings && !isFaulty(); ++evening) {
    const size_t first = net().sent().size();
    const bool hidesMoney = evening % 4 == 3;
    net().hideBalances(hidesMoney);
    const std::string place = beginEvening(GetParam() * evenings + evening);
    explore(kEvening);
    leave();
    step(2);  // the store tells the server of a payment
    if (changingCommands(net(), first).find("paid") != std::string::npos) step(kPoll);
    const bool stillIn = has("more");
    const auto fetched = [&] {
      return hidesMoney ? Holdings::fetched(*this).withoutMoney() : Holdings::fetched(*this);
    };
    const Holdings held = stillIn ? fetched() : Holdings{};
    const std::string commands = changingCommands(net(), first);
    note("changed by" + commands);
    goHome(Account::Veteran);
    if (const std::string told = stillIn ? held.differencesFrom(fetched()) : ""; !told.empty())
      ADD_FAILURE() << "after" << commands << ", from " << place << "\n" << told;
  }
}

INSTANTIATE_TEST_SUITE_P(Seeds, OneClub, testing::ValuesIn(RandomPlayer::seeds()));

}  // namespace
