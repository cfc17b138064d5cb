/*
 * Checks the parts that several country cups share: the axis of the score chart, the names of
 * clubs, the group board, the ranking row and the preview of a match. The parts are built directly
 * from small values, without walking through a cup, and their options are varied to stand for
 * different cups. The same naming function serves the table of names and the group board.
 */
#include "Base/Texts.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Boards/CupRankRow.h"
#include "Scenes/Countries/Shared/CupGroupBoard.h"
#include "Scenes/Countries/Shared/CupNames.h"
#include "Scenes/Countries/Shared/CupPreviewPop.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"
#include "engine/ui/layout.h"
#include "tests/driver/game_test.h"

namespace {

using CountryCups = GameTest;

TEST(DayScoreAxisRules, TheStepsOfTheAxisFollowTheRangeOfTheScores) {
  constexpr DayScoreKind kNation{.layout = "", .spareAbove = 1, .spareBelow = 1}, kTop{.layout = ""};
  // An axis is given as step, lowest mark and number of steps. Scores from 2600 to 4700 span 2100
  // and take steps of 1000; one spare step below 2000 starts the axis at 1000, and five steps
  // reach 6000. A score exactly on a mark needs one step more, as 950 and 1000 show. Reversed
  // scores still give three steps, and huge ones stop at 100.
  const struct {
    const DayScoreKind& kind;
    ScoreRange scores;
    DayScoreAxis axis;
  } cases[] = {{kNation, {0, 950}, {200, 0, 6}},     {kNation, {0, 1000}, {200, 0, 7}},
               {kNation, {0, 150}, {200, 0, 3}},     {kNation, {2600, 4700}, {1000, 1000, 5}},
               {kTop, {1000, 2150}, {500, 1000, 5}}, {kTop, {1500, 2000}, {200, 1400, 6}},
               {kTop, {1000, 2000}, {200, 1000, 8}}, {kTop, {0, 2000}, {500, 0, 7}},
               {kTop, {900, 100}, {200, 800, 3}},    {kNation, {0, 2000000000}, {1000, 0, 100}}};
  for (const auto& [kind, scores, axis] : cases) EXPECT_EQ(DayScoreAxis::of(scores, kind), axis) << scores.most;
}

// Fixes the texts and the fallback key, so that its address fits the board's nameOf.
std::string side(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::worldcup2018, "ranknone");
}

// Channel 1 uses the Android text and channel 101 the iOS one. Another channel gives an empty name
// if there is a server id, and the bare name if the id is 0.
TEST_F(CountryCups, ClubsAreNamedWithTheirServerForPhoneChannelsOnly) {
  const struct {
    const char* name;
    int channel, sid;
    std::string shown;
  } cases[] = {{"lions", 1, 7, texts::worldcup2018("name_android", "lions", 7)},
               {"lions", 101, 7, texts::worldcup2018("name_ios", "lions", 7)},
               {"lions", 5, 7, ""},
               {"lions", 5, 0, "lions"},
               {"", 1, 0, texts::worldcup2018("ranknone")}};
  for (const auto& [name, channel, sid, shown] : cases) EXPECT_EQ(side(name, channel, sid), shown);
}

// Collects both callbacks in one list, rounds as positive numbers and match ids as negative ones,
// so that kind and order can be compared at once: round 4 and then match 31 give {4, -31}.
struct CupHostLayer : WidgetLayer {
  void round(int number) { heard.push_back(number); }
  void open(const Ref<CupMatchVo>& match) { heard.push_back(-match->getId()); }
  std::vector<int> heard;
};

TEST_F(CountryCups, AGroupReportsTheTappedRoundAndMatch) {
  auto* host = show(make<CupHostLayer>());
  Widget* form = host->add(loadLayout("NationXiaoZuLayer.json"), 0, 150);
  const auto board = make<CupGroupBoard>(*form, CupGroupKind{.rounds = 6, .nameOf = &side, .waitsForSides = true});
  board->onRound = {host, &CupHostLayer::round};
  board->onOpen = {host, &CupHostLayer::open};
  const auto match = make<CupMatchVo>();
  match->setId(31), match->setMatchId(5), match->setHomeScore(2), match->setVisitingScore(1);
  match->setHomeSid(1), match->setVisitingSid(2);
  board->showMatch(1, match, "first");
  board->showMatch(2, {}, "");
  EXPECT_FALSE(has("node_match2"));
  EXPECT_EQ(node("node_match1")->find("lab_score")->shownText(), "2:1");
  press("btn4");
  EXPECT_FALSE(canTap("btn4"));
  press("bnt_yulan");
  EXPECT_EQ(host->heard, (std::vector{4, -31}));
  // With waitsForSides set, a match lacking one side hides its score of 2:1 and its preview
  // button, although the score is still stored.
  match->setVisitingSid(0);
  board->showMatch(1, match, "first");
  EXPECT_FALSE(has("bnt_yulan"));
  EXPECT_EQ(node("node_match1")->find("lab_score")->shownText(), "<;");
}

TEST_F(CountryCups, RanksWithoutTheirOwnPrizeShowTheOneForParticipation) {
  const Ref<Widget> row = loadLayout("cupRankRow.json");
  show(make<WidgetLayer>())->add(row, 0, 300);
  NationRankVo club;
  club.setSid(3), club.setChannel(1), club.setTeamName("lions"), club.setScore(70);
  const std::string tookPart = texts::worldcup2018("wp_tm_participation_award");
  // The flag unranked decides which row stands for participation without a club's name: rank 0 if
  // it is set, the first rank past the prizes, 11, if it is not. Ranks 3 and 10 lie within
  // prizesUpTo and show their own prize.
  const struct {
    int rank;
    bool unranked, part, named;
  } cases[] = {{3, false, false, true}, {10, false, false, true}, {11, false, true, false},
               {11, true, true, true},  {0, true, true, false},   {0, false, false, true}};
  for (const auto& [rank, unranked, part, named] : cases) {
    club.setRank(rank);
    showCupRank(*row, club, {.myRank = 3, .prizesUpTo = 10, .unranked = unranked});
    EXPECT_EQ(shows(tookPart), part) << rank;
    EXPECT_EQ(shows("lions"), named) << rank;
    EXPECT_EQ(has("digits"), rank == 3);
  }
  // A server id of 0 marks an empty place, so the row ignores the team name that is still set.
  club.setSid(0), club.setRank(5);
  showCupRank(*row, club, {});
  EXPECT_TRUE(shows(texts::worldcup2018("ranknone")));
}

TEST_F(CountryCups, APreviewShowsTheNameOfItsMatch) {
  show(make<Layer>());
  CupMatchVo match;
  match.setHomeName("lions"), match.setVisitingName("bears");
  // The preview data is empty, so both names on the pop must come from the match.
  CupPreviewPop::show(MatchPreViewVo(), match, {"nation_lab19.png", CupPreviewPop::finalName(2)});
  EXPECT_EQ(text("matchName"), texts::main("3_34top_match_jeusai"));
  EXPECT_TRUE(shows("lions") && shows("bears"));
  press("btn");
  EXPECT_FALSE(has("matchName"));
}

}  // namespace
