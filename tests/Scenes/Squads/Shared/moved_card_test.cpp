/*
 * Moves a substitute into the starting lineup of six kinds of squad and compares the cards before
 * and after saving. The values before the save are computed by the client and those after it
 * follow the server's answer, so a difference means that the two disagree. Each row of the table
 * starts from a new login with its own preparation.
 */
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Util/Power/Power.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"

namespace {

class MovedCard : public SquadTest<> {
 protected:
  MovedCard() : SquadTest(Account::Veteran) {}
  // Returns the rating on the player's card, followed by his bars.
  std::vector<int> cardAt(int position) {
    openCard(position);
    const std::string card = text("bigCard");
    // The rating follows the last space. A bar reads like "125+40" and gives two numbers; without
    // a plus sign, find returns npos, npos + 1 wraps to 0 and the whole text is read twice.
    std::vector<int> numbers{toInt(card.substr(card.rfind(' ') + 1))};
    for (const int kind : power::kShownKinds) {
      const std::string bar = text(formatted("bar %d", kind));
      numbers.push_back(toInt(bar));
      numbers.push_back(toInt(bar.substr(bar.find('+') + 1)));
    }
    press("back");
    return numbers;
  }
};

TEST_F(MovedCard, AMovedPlayersCardShowsTheSameValuesBeforeAndAfterTheSave) {
  const struct {
    const char *name, *prepare;
    std::vector<std::string> way;
    bool dressed = true;  // false: the server equips the starters, so the bars change with the save
  } cases[] = {{"club", "", {"lineup001"}},
               {"clan", "", {"audit_stadium001", "img_icon", "zrgl"}},
               {"nation",
                "club.month = {mode = 'nation', stage = 3}",
                {"match001", ">nation001", "nation001", "gjzr", "zr"},
                false},
               {"melee",
                "require('Clan').own(club) club.clan.melee = {phase = 1, status = 1, challenges = 3, score = 0, "
                "place = 0, taken = {}}",
                {"audit_stadium001", "btn_promote", "btn_bzdw", "zr"},
                false},
               {"best world cup", "require('BwcLineup').choose(club, 1, {10030410, 10030403})", {}},
               {"campaign", "club.campaign.stage = 0", {"match001", ">ta001", "ta001", "zr"}}};
  for (const auto& row : cases) {
    playAs(Account::Veteran, row.prepare);
    showHome();
    // A leading ">" means scrolling the list of modes to that entry instead of pressing it. A row
    // without a way has its layer pushed directly.
    for (const std::string& place : row.way) place[0] == '>' ? scrollTo(place.substr(1), "modes") : press(place);
    if (row.way.empty()) LayerController::getInstance()->pushSubLayer(make<BwcLineupLayer>());
    step(0.5f);
    dragCard(12, 9);
    std::map<int, std::vector<int>> before;
    // Covers both moved players and, at position 3, a starter who stayed.
    for (const int position : {3, 9, 12}) before[position] = cardAt(position);
    press("save lineup");
    step(1);
    for (const auto& [position, stored] : before) {
      const std::vector<int> saved = cardAt(position);
      if (row.dressed)
        EXPECT_EQ(saved, stored) << row.name << " " << position;
      else if (isStarter(position))
        EXPECT_NEAR(saved[0], stored[0], 2) << row.name << " " << position;
    }
  }
}

}  // namespace
