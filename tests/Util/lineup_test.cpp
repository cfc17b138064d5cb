/*
 * Checks how the cards in the player dictionary become a lineup, and what the lineup earns: a line
 * and a rate for each position, the bonus of the largest club group, and average ratings. Tests
 * put cards into club.data, call updatePlayerBattleDic or calcBattleZhanli to work out the
 * results, and only then read the getters.
 */
#include "Data/Club/ManagerData.h"
#include "Data/Records/TeamRecords.h"
#include "tests/Util/club.h"

namespace {

TEST(Lineup, AFormationAssignsEachPositionToALine) {
  Club club;
  auto& data = club.data;
  struct Case {
    int position, formation, line, suits, rate;
  };
  const Case cases[] = {{1, 1, 8, 8, 100}, {1, 1, 8, 4, 10},   {2, 1, 4, 4, 100},  {5, 1, 4, 2, 70},
                        {6, 1, 2, 4, 70},  {9, 1, 2, 2, 100},  {10, 1, 1, 1, 100}, {11, 1, 1, 6, 70},
                        {3, 1, 4, 8, 10},  {12, 1, 0, 4, 100}, {0, 1, 0, 4, 100},  {6, 2, 4, 4, 100},
                        {2, 3, 0, 4, 0},   {2, 9, 0, 2, 100},  {11, 0, 1, 1, 100}};
  for (const Case& c : cases) {
    SCOPED_TRACE(testing::Message() << "position " << c.position << " of formation " << c.formation);
    // Formation 0 stands for the team's own in the first call; the rate and the mark are asked
    // with the id already looked up.
    const int formation = c.formation ? c.formation : data.teamInfo.getformationId();
    EXPECT_EQ(data.getPlayerPosByPosAndFora(c.position, c.formation), c.line);
    EXPECT_EQ(data.getPositionRate(c.suits, c.position, formation), c.rate);
    EXPECT_EQ(data.getPoistionMark(c.suits, c.position, formation), c.rate == 100 ? 0 : 2);
  }
}

TEST(Lineup, APlayerMatchesTypesByHisLineAndClub) {
  Club club;
  club.data.teamInfo.setClub(2);
  PlayerInstanceVo player;
  player.setClub(20508);
  player.setClubAdd(21000);
  const std::pair<int, std::vector<int>> matches[] = {
      {0, {}}, {1, {0, 8, 99, 21000}}, {5, {0, 4, 99, 21000}}, {6, {0, 2, 99, 21000}}, {10, {0, 1, 99, 21000}},
      {12, {}}};
  for (const auto& [position, types] : matches) {
    player.setPosition(position);
    std::vector<int> found;
    // Types are tried in ascending order, so the found list is already sorted like the expected
    // one. Types 0 and 99 match any of the starters tried, and 21000 matches through the added
    // club.
    for (const int type : {0, 1, 2, 4, 8, 16, 99, 20888, 21000})
      if (club.data.checkPlayerPos(player, type)) found.push_back(type);
    std::vector<int> expected = types;
    std::ranges::sort(expected);
    EXPECT_EQ(found, expected) << position;
  }
}

TEST(Lineup, ClerksReduceTheEffectOfAnInjury) {
  Club club;
  EXPECT_EQ(club.data.getWoundRate(1), 65);
  EXPECT_EQ(club.data.getWoundRate(2), 10);
  EXPECT_EQ(club.data.getWoundRate(3), 100);
  // At five stars on his own post the clerk is worth 50 + 4 x 10 = 90, the 0.09 below: 100 - 90 x
  // 0.91 = 18.1. On another post he counts as three stars, 50 + 2 x 10 = 70, which gives 16.3.
  put(club.data.managerDic, 1, [](ClerkInstanceVo& clerk) {
    clerk.setStar(5);
    clerk.setDepartment(4);
    clerk.setType(7);
    clerk.setAddType(2);
    clerk.setPosition(2);
    clerk.setCurPosition(2);
    clerk.setAddValue(50);
    clerk.setAddGrow(10);
  });
  EXPECT_EQ(club.data.getWoundRate(2), 18) << "100 - 90 x (1 - 0.09)";
  club.data.managerDic.at(1)->setCurPosition(1);
  EXPECT_EQ(club.data.getWoundRate(2), 16) << "two stars less on another post: 0.07";
  EXPECT_EQ(club.data.getWoundRate(1), 65);
}

constexpr const char* kBonuses = R"(
insert into common_player_club_add (id, club_id, club_name, min_num, max_num, add_value, player_id1, player_id2, player_id3, player_id4) values
  (1, 20508, '三到五', 3, 5, 300, 0, 0, 0, 0), (2, 20508, '六', 6, 11, 600, 0, 0, 0, 0),
  (3, 20402, '四零二', 3, 11, 402, 0, 0, 0, 0), (4, 20101, '一零一', 3, 11, 101, 0, 0, 0, 0),
  (5, 20105, '四人', 0, 0, 70, 10000001, 10000002, 10000003, 10000004), (6, 20999, '别的', 1, 1, 9, 0, 0, 0, 0);
)";

// Fills the lineup from position 1 on. "clubs": clubs, each with the number of its starters.
void field(Club& club, std::initializer_list<std::pair<int, int>> clubs) {
  club.data.playerDic.clear();
  int position = 0;
  for (const auto& [icon, count] : clubs)
    for (int i = 0; i < count; ++i) {
      // The position doubles as the card's id, so clubs of 5 and 5 fill cards 1 to 5 and 6 to 10.
      // More than eleven players would run on to the bench.
      ++position;
      club.add(position, 500 + position, position).setClubAdd(icon);
    }
  club.data.updatePlayerBattleDic();
}

TEST(Lineup, TheLargestGroupOfAClubEarnsItsBonus) {
  Club club(kBonuses);
  auto& data = club.data;
  data.teamInfo.setIcon(20402);
  struct Case {
    std::initializer_list<std::pair<int, int>> clubs;
    int count, icon, value;
  };
  // The size of a group selects the row: five players fall into 3 to 5, six into 6 to 11. A group
  // below its row's minimum does not count at all, so two players report a count and a club of 0.
  const Case cases[] = {{{{20508, 5}}, 5, 20508, 300},
                        {{{20508, 6}}, 6, 20508, 600},
                        {{{20508, 2}}, 0, 0, 0},
                        {{{20101, 5}, {20402, 5}}, 5, 20402, 402},  // the first tie goes to the later club
                        // The first club, with no players, has tied before: further ties change nothing.
                        {{{20508, 5}, {20402, 5}}, 5, 20508, 300},
                        {{{20999, 1}}, 1, 20999, 9}};
  for (const Case& c : cases) {
    field(club, c.clubs);
    EXPECT_EQ(data.getMaxNumClub(), c.count);
    EXPECT_EQ(data.getMaxNumClubId(), c.icon);
    EXPECT_EQ(data.getClubAddValue(), c.value);
    EXPECT_EQ(data.getClubAddName().empty(), c.value == 0);
  }
}

TEST(Lineup, NamedPlayersEarnTheirBonusOnlyTogether) {
  Club club(kBonuses);
  struct Case {
    std::vector<int> players;
    int honours, value;
  };
  // Three of the four named players are enough. With 5 in place of the third the bonus is lost,
  // unless one of the named is an honour player; two honour players without a third earn nothing.
  const Case cases[] = {{{10000001, 10000002, 10000003}, 0, 70},
                        {{10000001, 10000002, 5}, 0, 0},
                        {{10000001, 10000002, 5}, 1, 70},
                        {{10000001, 10000002}, 2, 0}};
  for (const Case& c : cases) {
    club.data.playerDic.clear();
    int position = 0;
    for (const int id : c.players) {
      ++position;
      club.add(position, id, position).setClubAdd(20105);
      club.data.playerDic.at(position)->setHonourStaus(position <= c.honours);
    }
    club.data.updatePlayerBattleDic();
    EXPECT_EQ(club.data.getClubAddValue(), c.value);
  }
}

TEST(Lineup, SpecialPlayersJoinTheLargestOfThreeGroups) {
  Club club;
  club.data.teamInfo.setIcon(20402);
  struct Case {
    std::initializer_list<std::pair<int, int>> clubs;
    int joined;
  };
  const Case cases[] = {
      {{{20402, 3}, {20888, 3}}, 20402}, {{{20402, 2}, {20888, 3}}, 20888}, {{{21000, 1}}, 21000}, {{{20101, 4}}, 7}};
  for (const Case& c : cases) {
    field(club, c.clubs);
    // Both cards join after field has built the lineup, so it must be updated again. The 7 shows
    // whether the starter was moved: with none of the three groups present he keeps it, and with 3
    // against 3 the team's own icon wins.
    PlayerInstanceVo &starter = club.add(90, 10021280, 11), &other = club.add(91, 10021498, 12);
    starter.setClubAdd(7);
    club.data.updatePlayerBattleDic();
    EXPECT_EQ(starter.getClubAdd(), c.joined);
    EXPECT_EQ(other.getClubAdd(), 20402);
  }
}

TEST(Lineup, TheLineupIsRebuiltOnlyAfterAChange) {
  Club club;
  club.add(1, 5, 3).setWound(1);
  club.add(2, 6, 12);
  club.add(3, 7, 0);
  club.data.updatePlayerBattleDic();
  EXPECT_EQ(club.data.playerBattleDic.keys(), (std::vector<long long>{3, 12}));
  EXPECT_TRUE(club.data.getTeamWound());
  // Moving a card in place does not change the dictionary itself, so the update keeps the old
  // lineup of two.
  club.data.playerDic.at(3)->setPosition(4);
  club.data.updatePlayerBattleDic();
  EXPECT_EQ(club.data.playerBattleDic.count(), 2);
}

TEST(Lineup, RatingsAreAveragesOfTheElevenAndOfEachLine) {
  Club club(kBonuses);
  auto& data = club.data;
  for (int position = 1; position <= 11; ++position) {
    PlayerInstanceVo& player = club.add(position, position, position);
    // 15 is 8 + 4 + 2 + 1, so he fits each line and no rate lowers his strength.
    player.setSelfPosition(15);
    player.setClubAdd(20508);
    // Shown as 100, the goalkeeper's as 60: 3.65 x 565^0.515 + 5 and 3.65 x 196^0.515 + 5.
    player.setZhanLi(position == 1 ? 196 : 565);
  }
  EXPECT_EQ(data.calcBattleZhanli(), 96) << "1060 / 11";
  EXPECT_EQ(data.getTotalZonghe(), 96);
  EXPECT_EQ(data.getTotalZhanli(), 196 + 10 * 565);
  EXPECT_EQ(data.getZongheQianchang(), 100);
  EXPECT_EQ(data.getZongheZhongchang(), 100);
  EXPECT_EQ(data.getZongheHouchang(), 82) << "(3 x 60 + 4 x 100) / 7";
  EXPECT_EQ(data.getClubAddValue(), 600);
  // The first call worked out the bonus of 600, which is 6 percent: 196 x 1.06 = 207.76 and 565 x
  // 1.06 = 598.9, both cut.
  data.calcBattleZhanli();
  EXPECT_EQ(data.getTotalZhanli(), 207 + 10 * 598) << "the club's bonus counts from the next time on";

  data.setClubAddValue(0);
  data.playerDic.remove(11);
  // Both forwards are gone now. The other nine make 60 + 8 x 100 = 860, still divided by eleven,
  // and a line without players rates 0.
  data.playerDic.at(10)->setPosition(12);
  data.calcAllPlayerZhanli();
  EXPECT_EQ(data.getTotalZonghe(), 78) << "860 / 11";
  EXPECT_EQ(data.getZongheQianchang(), 0);
  EXPECT_EQ(data.playerDic.at(10)->getZonghe(), 100);
  EXPECT_EQ(data.playerDic.at(10)->getZonghe3(), 5);
}

}  // namespace
