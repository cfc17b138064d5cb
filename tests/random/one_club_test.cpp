// Whatever the veteran has done in an evening, a new login brings what his screens held. A difference is a fault of a
// screen, or of the sample's answer to one of the commands that the failure names.
//
//   RANDOM_SEEDS=1-40 RANDOM_ACTIONS=4000 build/test/tests --gtest_filter='*OneClub*'
#include <algorithm>
#include <set>

#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Card/Fresh.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"
#include "tests/random/random_player.h"

namespace {

using Holdings = std::map<std::string, std::string>;

struct OneClub : RandomPlayer {
  Holdings holdings() {
    Fresh lists(Fresh::kSquad | Fresh::kEquipment | Fresh::kHonourPlayers);
    lists.need({});
    for (int answers = 0; answers < 5; ++answers) step();
    return inTeamState();
  }

  static Holdings inTeamState() {
    const TeamInfoVo& team = user().teamInfo;
    Holdings all{{"coins", std::to_string(team.getCoin())},
                 {"diamonds", std::to_string(team.getDiamond())},
                 {"level", std::to_string(team.getLevel())},
                 {"formation", std::to_string(team.getformationId())}};
    for (auto [id, card] : user().playerDic) {
      all[format("card %lld", id)] = format("player %d, level %d, %d stars, grade %d, place %d", card.getPlayerId(),
                                            card.getLevel(), card.getStar(), card.getGradation(), card.getPosition());
      if (isStarter(card.getPosition())) all[format("power of %lld", id)] = std::to_string(card.getZhanLi());
    }
    for (auto [id, piece] : user().equipmentDic)
      all[format("piece %lld", id)] =
          format("kind %d, level %d, %d stars, identified as %d, worn by %lld", piece.getEid(), piece.getLevel(),
                 piece.getStar(), piece.getAuthType(), piece.getPid());
    return all;
  }

  // The evenings go round all registered screens. One that sets up a club of its own to be shown with is passed over.
  std::string beginEvening(int number) {
    constexpr size_t kStride = 7919;  // a prime
    const Screen& screen = *Screen::all()[static_cast<size_t>(number) * kStride % Screen::all().size()];
    if (screen.account() != Account::Veteran || screen.name() == "kit detail") return "home";  // its kit is made up
    note("visit " + screen.feature() + "/" + screen.name());
    const Holdings before = holdings();
    if (screen.name() == "player collection") {  // the palace takes what it has changed
      visit(named("palace").alone());
      tap("rysj");
      return screen.name();
    }
    if (screen.feature().starts_with("Coach")) visit(named("coach hall").alone());  // it fetches all coaches
    const bool visited = visit(screen.alone());
    user().calePlayerCollectAddZhanli();
    user().updatePlayersZhanli();
    const bool orderedForItself = onServer("club.diamond") != user().teamInfo.getDiamond();
    if (inTeamState() == before && !orderedForItself) return visited ? screen.name() : "home";
    goHome(Account::Veteran);
    return "home";
  }

  static const Screen& named(const std::string& name) {
    return **std::ranges::find(Screen::all(), name, &Screen::name);
  }

  std::string commandsSince(size_t first) {
    std::set<std::string> changing;
    for (const auto& request : std::span(net().sent()).subspan(first))
      if (net().answers().hasChangedAClub(request.name)) changing.insert(request.name);
    std::string names;
    for (const std::string& name : changing) names += " " + name;
    return names;
  }

  static std::string differences(Holdings held, Holdings brought) {
    std::string told;
    for (const auto& [what, value] : brought) held.try_emplace(what, "none");
    for (const auto& [what, value] : held)
      if (const std::string& anew = brought.try_emplace(what, "none").first->second; anew != value)
        told += format("  %s: held %s; the login brings %s\n", what, value, anew);
    return told;
  }
};

TEST_P(OneClub, ANewLoginBringsWhatTheScreensHeld) {
  constexpr int kEvening = 30;  // taps
  constexpr int kPoll = 30;     // seconds, after which the game learns what a payment has brought
  const int evenings = actionsWanted(4 * kEvening) / kEvening;
  goHome(Account::Veteran);
  for (int evening = 0; evening < evenings && !isFaulty(); ++evening) {
    const size_t first = net().sent().size();
    const std::string place = beginEvening(GetParam() * evenings + evening);
    explore(kEvening);
    leave();
    step(commandsSince(first).ends_with("paid") ? kPoll + 1 : 2);
    const bool stillIn = has("more");
    const Holdings held = stillIn ? holdings() : Holdings{};
    const std::string commands = commandsSince(first);
    note("changed by" + commands);
    goHome(Account::Veteran);
    if (const std::string told = stillIn ? differences(held, holdings()) : ""; !told.empty())
      ADD_FAILURE() << "after" << commands << ", from " << place << "\n" << told;
  }
}

INSTANTIATE_TEST_SUITE_P(Seeds, OneClub, testing::ValuesIn(RandomPlayer::seeds()));

}  // namespace
