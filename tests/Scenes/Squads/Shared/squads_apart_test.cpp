/*
 * Checks that the six lineup screens keep their squads apart although they share one model and one
 * kind of interface. The fixture loads each squad that has a load request, and its helpers then
 * save, swap or dress one squad by way of its row in the table. Before and after such a step,
 * stateOf turns each squad into a string, and comparing the strings shows which squads the step
 * touched. Further tests cover a player who is used up, a saved lineup that drops a player, and a
 * logout.
 */
#include "Control/ReloginUtil.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Scenes/Squads/ClanLineup/ClanLineupLayer.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Util/Players/PlayerChanges.h"
#include "tests/Model/model_test.h"

namespace {

// One for each squad that can be arranged.
struct SquadRow {
  const char* name;
  const SquadMode& mode;
  const KitMode* kits = nullptr;   // null: the squad has no kits
  const char* dressing = nullptr;  // the command that puts on a kit, if its response can contain one
};
// The last two rows leave out the kits, so both pointers fall back to null and dress does nothing
// for them.
const SquadRow kSquads[] = {{"club", kClubMode, &kClubKits, "1609"},
                            {"clan", kClanMode, &kClanKits, "1748"},
                            {"nation", kNationMode, &kNationKits, "1911"},
                            {"best world cup", kBwcMode, &kBwcKits, "2079"},
                            {"campaign", kTacticalMode},
                            {"euro cup", kEuroMode}};

class SquadsApart : public ModelTest {
 protected:
  void SetUp() override {
    playAs(Account::Veteran);
    ModelTest::SetUp();
    for (const SquadRow& row : kSquads) load(row);
  }

  // A mode without a load request is skipped here, so its squad must already have been filled by
  // other means. For the rest, loaded() follows the request because it works on what the response
  // brought.
  void load(const SquadRow& row) {
    if (!row.mode.requests.load) return;
    carryOut(&SquadLineupModel::load, row.mode.requests);
    row.mode.squad().loaded();
  }

  // Saves the squad in another formation, with its first two players swapped.
  void save(const SquadRow& row) {
    Squad& squad = row.mode.squad();
    std::map<int, long long> ids, names;
    for (auto [position, player] : squad.lineup()) {
      // Positions count from 1, so 3 - position turns 1 into 2 and 2 into 1, while 3 and above
      // stay as they are.
      const int place = static_cast<int>(position <= 2 ? 3 - position : position);
      // Two maps are needed because the id under which the squad knows a player and the id that is
      // sent to the server come from different calls.
      ids[place] = squad.idOf(player);
      names[place] = squad.sentIdOf(player);
    }
    // Gives another formation within 1 to 12 for each present one: 3 becomes 4, and 12 wraps round
    // to 1.
    const int formation = squad.formation() % 12 + 1;
    // The request carries the sent ids. The squad itself is then arranged with its own ids, so
    // that both sides hold the same lineup.
    carryOut(&SquadLineupModel::save, row.mode.requests, formation, names);
    squad.arrange(ids, formation);
  }

  static void swap(const SquadRow& row) {
    Squad& squad = row.mode.squad();
    // Needs players at positions 3 and 12, since at() is dereferenced for both.
    squad.swap({squad.idOf(*squad.lineup().at(3)), 3}, {squad.idOf(*squad.lineup().at(12)), 12}, -1);
  }

  void dress(const SquadRow& row) {
    if (!row.kits) return;
    ClothInfoVo kit;
    // Picks a kit other than the worn one (6002 leads to 6101, any other to 6002), so that
    // dressing is sure to change the state.
    kit.setDebrisId(row.kits->worn().getDebrisId() == 6002 ? 6101 : 6002);
    kit.setLevel(1);
    // The answer has to be in place before the request below goes out. It names the new kit and
    // one bonus, of type 4 with the value 77.
    if (row.dressing)
      answerWith(row.dressing, formatted(R"({"jerseysvo":{"vo":{"debrisId":%d},"addList":[{"type":4,"value":77}]}})",
                                         kit.getDebrisId()));
    carryOut(row.kits->use, kit.getDebrisId());
    // Where the kits belong to a squad and the answer dresses it, the request has already done the
    // work. In the other cases the kit is put on here.
    if (!row.kits->squad || !row.kits->answerDresses) row.kits->dress(kit);
  }

  // Describes the formation, the worn kit, and the position and shirt number of each player.
  static std::string stateOf(const SquadRow& row) {
    Squad& squad = row.mode.squad();
    std::string state = formatted("formation %d", squad.formation());
    if (row.kits) {
      state += formatted(" kit %d", row.kits->worn().getDebrisId());
      for (auto [kind, value] : row.kits->bonuses()) state += formatted(" %lld=%d", kind, value.value);
    }
    // Players without a position are left out, so a change among them alone does not show in the
    // string.
    for (auto [id, player] : squad.players())
      if (squad.positionOf(player) > 0)
        state += formatted(" %lld:%d:%d", id, squad.positionOf(player), player.getNumber());
    return state;
  }
};

// The changes pile up over the 18 combinations of squad and action. The states are therefore taken
// anew before each action instead of once at the start.
TEST_F(SquadsApart, ChangesToOneSquadLeaveTheOthersUnchanged) {
  const std::pair<const char*, std::function<void(const SquadRow&)>> kActions[] = {
      {"is saved", [this](const SquadRow& row) { save(row); }},
      {"swaps two players", [](const SquadRow& row) { swap(row); }},
      {"is dressed", [this](const SquadRow& row) { dress(row); }}};
  for (const SquadRow& row : kSquads)
    for (const auto& [what, act] : kActions) {
      std::vector<std::string> before;
      for (const SquadRow& other : kSquads) before.push_back(stateOf(other));
      act(row);
      for (size_t i = 0; i < before.size(); ++i) {
        const SquadRow& other = kSquads[i];
        // Both loops run over the same array, so comparing addresses tells whether this is the
        // squad that was acted on.
        if (&other != &row)
          EXPECT_EQ(stateOf(other), before[i]) << other.name << ", when the " << row.name << " " << what;
        else if (row.kits || what != std::string("is dressed"))
          EXPECT_NE(stateOf(other), before[i]) << "the " << row.name << " " << what;
      }
    }
}

// Here the loaded squad is compared too: loading it a second time must give back the same
// formation, kit and positions.
TEST_F(SquadsApart, LoadingASquadChangesNoSquadsPlayers) {
  for (const SquadRow& row : kSquads) {
    std::vector<std::string> before;
    for (const SquadRow& other : kSquads) before.push_back(stateOf(other));
    load(row);
    for (size_t i = 0; i < before.size(); ++i) EXPECT_EQ(stateOf(kSquads[i]), before[i]) << "loading the " << row.name;
  }
}

TEST_F(SquadsApart, APlayerWhomTheClubUsesUpLeavesTheSquadsThatHaveACopyOfHim) {
  Squad &clan = kClanMode.squad(), &cup = kBwcMode.squad(), &nation = kNationMode.squad();
  const long long used = clan.idOf(*clan.lineup().at(5));
  // The test only means something if the player from the clan's lineup is also in the club and in
  // the cup squad.
  ASSERT_TRUE(user().playerDic.has(used) && cup.players().has(used));
  // The nation's players are counted to show that using up a club player takes nobody away from
  // that squad.
  const int recommended = nation.players().count();
  removePlayer(used);
  EXPECT_FALSE(user().playerDic.has(used) || clan.players().has(used) || cup.players().has(used));
  EXPECT_FALSE(clan.lineup().has(5));
  EXPECT_EQ(nation.players().count(), recommended);
}

TEST_F(SquadsApart, APlayerWhoIsMissingInASavedLineupLosesHisPosition) {
  for (const SquadRow& row : kSquads) {
    Squad& squad = row.mode.squad();
    std::map<int, long long> ids;
    for (auto [position, player] : squad.lineup()) ids[static_cast<int>(position)] = squad.idOf(player);
    // Position 3 gets the player from 12, and 12 is then dropped. The former third player thus
    // appears nowhere in the new lineup.
    const long long left = std::exchange(ids[3], ids[12]);
    ids.erase(12);
    squad.arrange(ids, squad.formation());
    EXPECT_EQ(squad.idOf(*squad.lineup().at(3)), ids[3]) << row.name;
    // He remains among the squad's players; position 0 marks him as not lined up.
    EXPECT_EQ(squad.positionOf(*squad.players().at(left)), 0) << row.name;
  }
}

TEST_F(SquadsApart, ALogoutEmptiesAllSquads) {
  // Without this check the test would also pass if the squads had been empty before the logout.
  for (const SquadRow& row : kSquads) EXPECT_GE(row.mode.squad().lineup().count(), 11) << row.name;
  ReloginUtil::getInstance()->logout();
  for (const SquadRow& row : kSquads) EXPECT_TRUE(row.mode.squad().players().empty()) << row.name;
}

}  // namespace
