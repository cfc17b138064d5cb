/*
 * Checks the set bonus with a fixed table and with a squad built by hand. The first test turns the
 * four steps of a bonus into a string of colours and compares it with the table. The second builds
 * one squad, keyed by position, and values it under several rules, so a different result comes
 * from the rule alone. It later changes a player of that same squad, so the order of its checks
 * matters.
 */
#include "Data/Lineup/ClubAdd.h"
#include "Scenes/Squads/Lineup/LineupClubPop.h"
#include "tests/driver/game_test.h"

namespace {

TEST(LineupClubPop, TheStepsOfTheSetBonusAreColouredByCountAndValue) {
  // The first two cases differ in the value alone: with 11 players, 400 leaves the fourth step
  // white and 401 turns it red.
  const struct {
    bool country;
    int count, value;
    const char* steps;  // grey, white, red
  } cases[] = {{false, 11, 400, "rrrw"}, {false, 11, 401, "rrrr"}, {false, 9, 150, "rrww"}, {false, 9, 250, "rrwr"},
               {false, 6, 100, "rwww"},  {false, 4, 100, "wwwr"},  {false, 2, 100, "gggg"}, {false, 9, 0, "gggg"},
               {true, 10, 100, "rrrr"},  {true, 7, 100, "rrww"},   {true, 3, 100, "gggg"}};
  for (const auto& [country, count, value, steps] : cases) {
    std::string found;
    for (int step = 1; step <= 4; ++step)
      found += "gwr"[static_cast<int>(LineupClubPop::stepOf({count, 7, value, ""}, country, 7, step))];
    EXPECT_EQ(found, steps) << count << " for " << value;
  }
}

// In the sample a club earns 200 from three starters, 500 from five, and 300 for three of its named players.
TEST_F(GameTest, CompetitionsCountTheSetBonusDifferently) {
  constexpr int kNamed = 20508, kWithoutRows = 7;
  Dictionary<ClubAddVo> rows;
  ClubAdd::getInstance()->getClubAddDic(kNamed, rows);
  const ClubAddVo& trio = *rows.at(kNamed * 10 + 9);
  Dictionary<PlayerInstanceVo> players;
  const auto field = [&](int position, int club, int playerId) -> PlayerInstanceVo& {
    PlayerInstanceVo& player = players.need(position);
    player.setPosition(position);
    player.setClubAdd(club);
    player.setPlayerId(playerId);
    return player;
  };
  // Four starters of the club without rows outnumber the three of kNamed, so a bonus for kNamed
  // has to come from the second look.
  for (int position = 1; position <= 4; ++position) field(position, kWithoutRows, position);
  field(5, kNamed, trio.getPlayerId1());
  field(6, kNamed, trio.getPlayerId2());
  field(7, kNamed, 7);
  // He sits on the bench, so his honour helps under Honours::Squad, which gives 300, and not under
  // Honours::Starters, which gives 0.
  field(12, kNamed, 12).setHonourStaus(1);

  using Rule = SetBonusRule;
  const auto value = [&](const Rule& rule) { return setBonusOf(arrangementOf(players), rule, 20101).value; };
  EXPECT_EQ(value({.honours = Rule::Honours::Squad}), 300) << "the second look takes named rows alone";
  EXPECT_EQ(value({.honours = Rule::Honours::Starters}), 0);
  EXPECT_EQ(value({.honours = Rule::Honours::Squad, .second = Rule::Second::Clubless}), 0);
  EXPECT_EQ(value({.honours = Rule::Honours::Squad, .second = Rule::Second::None}), 0);

  players.at(1)->setAcademyId(1);
  players.at(1)->setExtraAdd(1);
  const SetBonus youth = setBonusOf(arrangementOf(players), {.byCountry = true}, 20101);
  EXPECT_EQ(std::tuple(youth.club, youth.count, youth.value), std::tuple(kYouthBonusId, 1, 100));
}

}  // namespace
