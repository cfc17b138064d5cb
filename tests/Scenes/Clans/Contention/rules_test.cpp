// The rules of the contention: stages, maps, the order of stadiums, and the buttons of a position.
#include "Scenes/Clans/Contention/ContentionRanks.h"
#include "Scenes/Clans/Contention/PositionRow.h"
#include "Scenes/Clans/Contention/SocietyStadiumSelectPop.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

using ContentionRules = GameTest;

TEST_F(ContentionRules, TheStageFollowsFromTheDayAndItsTimeWindow) {
  // Each row is day, window, expected stage. Day 1 accepts windows 1 and 2 and day 2 accepts 3 to
  // 7, where the stage equals the window; a window of the wrong day gives 0. Day 3 is stage 8 even
  // with window 0.
  constexpr int kCases[][3] = {{1, 1, 1}, {1, 2, 2}, {1, 3, 0}, {1, 0, 0}, {2, 2, 0}, {2, 3, 3},
                               {2, 7, 7}, {2, 8, 0}, {3, 0, 8}, {0, 2, 0}, {4, 4, 0}};
  for (const auto& [day, window, stage] : kCases) {
    ContentionStateVo state;
    state.setDayStatus(day);
    state.setTimeStatus(window);
    EXPECT_EQ(state.stage(), stage) << day << " " << window;
  }
}

TEST_F(ContentionRules, EachMapHasItsOwnTypesOfBlocks) {
  // The character at index i is the type of block i + 1, since blocks count from 1. Maps 0 and 5
  // lie outside the four real maps and must give type 0 for any block asked here.
  const std::string kMaps[] = {"000", "11222322211", "1122224222211", "1321222234322221231", "132122323242323221231",
                               "000"};
  for (int map = 0; map < 6; ++map) {
    std::string blocks;
    while (blocks.size() < kMaps[map].size()) blocks += std::to_string(int(getBlockType(map, int(blocks.size()) + 1)));
    EXPECT_EQ(blocks, kMaps[map]) << map;
  }
}

TEST_F(ContentionRules, StadiumsAreOfferedInTheOrderOfTheirBlocksAndLevels) {
  Dictionary<SocietyStadiumInfoVo> stadiums;
  int field = 0;
  // Ids run from 1 while keys run from 0, so the third level, 2, belongs to stadium 3 under key 2.
  // Stadiums 1 and 7 are the player's own and stadium 8 has level 0; none of these may be offered.
  for (const int level : {3, 1, 2, 3, 3, 1, 2, 0, 2, 3}) {
    SocietyStadiumInfoVo& stadium = stadiums.need(field++);
    stadium.setStadiumId(field);
    stadium.setStadiumLevel(level);
    stadium.setMyStatus(field == 1 || field == 7);
  }
  const auto offered = [&](int map) {
    std::vector<int> ids;
    for (const auto& choice : SocietyStadiumSelectPop::choicesOf(stadiums, map))
      ids.push_back(choice.stadium->getStadiumId());
    return ids;
  };
  // Blocks 10 and 4 of map 3 have types 4 and 1, and their level 3 stadiums come first. Stadium 5
  // is also of level 3, but its block has type 2 and it is left out. Levels 2 and 1 follow. On map
  // 0, where blocks have type 0, no level 3 stadium remains.
  EXPECT_EQ(offered(3), (std::vector{10, 4, 3, 9, 2, 6}));
  EXPECT_EQ(offered(0), (std::vector{3, 9, 2, 6}));
}

TEST_F(ContentionRules, TheRankingScrollsToThePlayersRow) {
  // Marks a missing result, which no real percentage can equal.
  constexpr float kStays = -1;
  // The values fit (rank - 7) / (count - 11): rank 15 of 30 gives 8 / 19, or 42.1 percent. Rank 0
  // ends at 0 instead of below it. Eleven rows or fewer, or a rank beyond the count, cause no
  // scrolling.
  constexpr struct {
    int count, rank;
    float percent;
  } kCases[] = {{11, 11, kStays}, {12, 0, 0},    {12, 7, 0},      {12, 8, 100},
                {30, 15, 42.1f},  {30, 26, 100}, {30, 31, kStays}};
  for (const auto& c : kCases)
    EXPECT_NEAR(NewStaRankPop::scrollFor(c.count, c.rank).value_or(kStays), c.percent, 0.1) << c.count << " " << c.rank;
}

TEST_F(ContentionRules, APositionShowsTheButtonsThatItsStageAndThePlayersRightsAllow) {
  const std::string vacant, own = user().getUid(), other = "9-9";
  const struct {
    int window;
    std::string uid;
    const char* buttons;  // greyed ones in brackets
    // A case names only the fields up to the last one it changes. By default the position is
    // intact and one free challenge is left, so a greyed challenge in the last cases comes from
    // durable 0 or from free and paid both 0.
    int guildStatus = 0, myStatus = 0, posStatus = 1, durable = 1, free = 1, paid = 0;
  } kCases[] = {{2, vacant, "assist"},
                {2, vacant, "limit (assist)", 1, 1, 0},
                {2, own, "release", 1},
                {2, other, "view release lineup", 1},
                {2, other, "(assist) lineup"},
                {4, other, "lineup", 1, 2},
                {4, vacant, "", 1, 1},
                {4, vacant, "(challenge)"},
                {6, other, "(challenge) lineup", 0, 0, 1, 0},
                {6, own, "challenge lineup"},
                {4, other, "challenge lineup", 0, 0, 1, 1, 0, 1},
                {4, other, "(challenge) lineup", 0, 0, 1, 1, 0, 0},
                {5, other, "lineup"},
                {5, own, ""},
                {1, vacant, ""}};
  // One row for all cases: nothing of an earlier case may remain.
  const Ref<Widget> row = loadLayout("contentionPosition.json");
  for (const auto& c : kCases) {
    StadiumDefenceVo stadium;
    // Windows 1 and 2 count only on day 1 and the later ones only on day 2, so the stage equals
    // the window in each case.
    stadium.setDayStatus(c.window <= 2 ? 1 : 2);
    stadium.setTimeStatus(c.window);
    stadium.setGuildStatus(c.guildStatus);
    stadium.setMyStatus(c.myStatus);
    stadium.setFreeCount(c.free);
    stadium.setDiamondCount(c.paid);
    StadiumContentionVo position;
    position.setDefendUId(c.uid);
    position.setPosStatus(c.posStatus);
    position.setCurDurable(c.durable);
    showPositionRow(*row, stadium, position);
    std::string buttons;
    // The order of these names is the order of the words in the expected strings.
    for (const std::string name : {"limit", "view", "challenge", "release", "assist", "lineup"})
      if (const Widget* button = row->get(name); button->isVisible())
        buttons += (buttons.empty() ? "" : " ") + (button->isTouchable() ? name : "(" + name + ")");
    EXPECT_EQ(buttons, c.buttons) << "case " << &c - kCases;
    EXPECT_EQ(row->get("fallen")->isVisible(), c.durable < 1);
  }
}

}  // namespace
