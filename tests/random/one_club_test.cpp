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
#include "tests/random/random_player.h"

namespace {

using Holdings = std::map<std::string, std::string>;

struct OneClub : RandomPlayer {
  Holdings holdings() {
    Fresh lists(Fresh::kSquad | Fresh::kEquipment | Fresh::kHonourPlayers);
    lists.need({});
    for (int answers = 0; answers < 5; ++answers) step();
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
      all[format("piece %lld", id)] = format("kind %d, level %d, %d stars, worn by %lld", piece.getEid(),
                                             piece.getLevel(), piece.getStar(), piece.getPid());
    return all;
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
  constexpr int kEvening = 80;  // taps
  goHome(Account::Veteran);
  for (int taps = actionsWanted(2 * kEvening); taps > 0 && !isFaulty(); taps -= kEvening) {
    const size_t first = net().sent().size();
    explore(kEvening);
    leave();
    step(2);
    const bool stillIn = has("more");
    const Holdings held = stillIn ? holdings() : Holdings{};
    const std::string commands = commandsSince(first);
    goHome(Account::Veteran);
    if (const std::string told = stillIn ? differences(held, holdings()) : ""; !told.empty())
      ADD_FAILURE() << "after" << commands << "\n" << told;
  }
}

INSTANTIATE_TEST_SUITE_P(Seeds, OneClub, testing::ValuesIn(RandomPlayer::seeds()));

}  // namespace
