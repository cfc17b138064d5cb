#include "tests/driver/holdings.h"

#include <set>
#include <span>

#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Cards/Card/Fresh.h"
#include "Util/Team/UserData.h"

namespace {

Account accountNamed(const std::string& name) {
  return name == "veteran" ? Account::Veteran : name == "manager" ? Account::Manager : Account::Newcomer;
}

}  // namespace

Holdings Holdings::inTeamState() {
  const TeamInfoVo& team = user().teamInfo;
  Holdings held;
  auto& all = held.all_;
  all = {{"coins", std::to_string(team.getCoin())},
         {"diamonds", std::to_string(team.getDiamond())},
         {"level", std::to_string(team.getLevel())},
         {"formation", std::to_string(team.getformationId())}};
  for (auto [id, card] : user().playerDic) {
    all[format("card %lld", id)] = format("player %d, level %d, %d stars, grade %d, place %d", card.getPlayerId(),
                                          card.getLevel(), card.getStar(), card.getGradation(), card.getPosition());
    all[format("power of %lld", id)] = std::to_string(card.getZhanLi());
  }
  for (auto [id, piece] : user().equipmentDic)
    all[format("piece %lld", id)] =
        format("kind %d, level %d, %d stars, identified as %d, worn by %lld", piece.getEid(), piece.getLevel(),
               piece.getStar(), piece.getAuthType(), piece.getPid());
  return held;
}

Holdings Holdings::fetched(GameTest& game) {
  Fresh lists(Fresh::kSquad | Fresh::kEquipment | Fresh::kHonourPlayers);
  lists.need({});
  for (int answers = 0; answers < 5; ++answers) game.step();
  return inTeamState();
}

std::string Holdings::differencesFrom(const Holdings& brought) const {
  auto before = all_, after = brought.all_;
  for (const auto& [what, value] : after) before.try_emplace(what, "none");
  std::string told;
  for (const auto& [what, value] : before)
    if (const std::string& anew = after.try_emplace(what, "none").first->second; anew != value)
      told += format("  %s: held %s; the login brings %s\n", what, value, anew);
  return told;
}

void expectSameAfterNewLogin(GameTest& game, GameTest::Here here) {
  const Holdings held = Holdings::fetched(game);
  const std::string commands = changingCommands(game.net());
  game.playAs(accountNamed(game.onServer("club.account").asString()));
  if (const std::string told = held.differencesFrom(Holdings::fetched(game)); !told.empty())
    ADD_FAILURE_AT(here.file, here.line) << "after" << commands << "\n" << told;
}

std::string changingCommands(const TestNet& net, size_t first) {
  std::set<std::string> changing;
  for (const auto& request : std::span(net.sent()).subspan(first))
    if (TestNet::answers().hasChangedAClub(request.name)) changing.insert(request.name);
  std::string names;
  for (const std::string& name : changing) names += " " + name;
  return names;
}
