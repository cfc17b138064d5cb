/*
 * Checks the rules that turn the numbers of a season into texts, tabs, fixtures and award pages,
 * and how the league's models read complete and broken responses. Some tests call the rules
 * directly; others set an answer and let a model's request parse it. One recomputes the league
 * table from the sample server's own fixtures, which ties the two lists of a response together.
 */
#include "Model/Leagues/League/LeagueModel.h"
#include "Scenes/Common/Competition/MatchStage.h"
#include "Scenes/Leagues/Cups/CupAwards.h"
#include "Scenes/Leagues/League/LeagueAwards.h"
#include "Scenes/Leagues/League/SeasonStages.h"
#include "tests/Model/model_test.h"

namespace {

using LeagueSeason = ModelTest;

TEST_F(LeagueSeason, EachRoundOfACupHasItsTextAndItsTab) {
  using namespace seasonStages;
  const struct {
    // Groups of the association cup run from 1, shown as h1, to 56, shown as a7. The number 57 is
    // outside and loses its label, but the round is still named, as in "预赛组第2轮".
    std::optional<Reached> reached;
    const char* text;
    int tag;
  } cases[] = {{associationCup(1, 56), "资格赛a7组", 1},
               {associationCup(3, 1), "预赛h1组第2轮", 2},
               {associationCup(3, 57), "预赛组第2轮", 2},
               {associationCup(6, 9), "复赛A组第2轮", 3},
               {associationCup(8, 9), "决赛圈第1轮", 4},
               {associationCup(11, 9), "总决赛", 4},
               {associationCup(12, 9), "", 0},
               {championsCup(6, 3), "小组赛C组第6轮", 1},
               {championsCup(7, 3), "1/8决赛第1轮", 2},
               {championsCup(12, 3), "半决赛第2轮", 2},
               {championsCup(13, 3), "决赛", 3},
               {championsCup(14, 3), "资格赛第1轮", 4},
               {championsCup(0, 3), "", 0},
               {allianceCup(3), "淘汰赛第3轮", 1},
               {allianceCup(7), "1/4决赛第2轮", 2},
               {allianceCup(10), "总决赛", 3}};
  for (const auto& one : cases) {
    // A level without a round is treated as an empty text with tag 0, so such cases fit into the
    // same table.
    const Reached reached = one.reached.value_or(Reached{"", 0});
    EXPECT_EQ(std::pair(reached.text, reached.tag), std::pair(std::string(one.text), one.tag));
  }
  // Turning a group into a seat and back must give the same number, also for 0, which stands
  // outside the 56 groups.
  for (int group = 0; group <= 56; ++group) EXPECT_EQ(matchStage::groupOfSeat(matchStage::seat(group)), group);
}

TEST_F(LeagueSeason, PreviewsNumberTheRoundsOfTheCupsInTheirOwnWay) {
  const struct {
    int competition, level;
    Fixture::Stage stage;
  } cases[] = {{3, 6, {3, 5, 6}},  {3, 7, {3, 2, 7}},  {3, 13, {3, 2, 16}}, {3, 15, {3, 2, 19}},
               {3, 16, {3, 2, 0}}, {4, 2, {5, 12, 2}}, {4, 10, {5, 2, 13}}};
  for (const auto& one : cases) {
    // The three group numbers differ, so the result shows which field was read: level 6 of
    // competition 3 gives group 5, while level 7 gives group 2, the one for the final rounds.
    SeasonVo season;
    season.setChampionCupLevel(one.level), season.setChampionCupGroup(5), season.setChampionCupFinGroup(2);
    season.setLmCupLevel(one.level), season.setLmCupGroup(12);
    EXPECT_EQ(seasonStages::stageOf(season, one.competition), one.stage) << one.competition << " " << one.level;
  }
}

TEST_F(LeagueSeason, AChampionsCupFixtureReplacesAnAllianceCupFixture) {
  // Keys 1 to 4 stand for league, association, champions and alliance cup, and their order counts.
  // In the first case a null faCup still makes an entry and key 3 displaces key 4. In the second,
  // 0 and a missing field make none, but the text "x" does. With fall 0 nothing is listed.
  const std::pair<const char*, std::vector<long long>> cases[] = {
      {R"({"fall":1,"league":{},"faCup":null,"championCup":{},"uefaCup":{}})", {2, 1, 3}},
      {R"({"fall":1,"league":0,"championCup":0,"uefaCup":"x"})", {4}},
      {R"({"fall":0,"league":{}})", {}}};
  for (const auto& [data, keys] : cases) {
    answerWith(1195, data);
    const auto model = carryOut(&MatchCupModel::getMatchList);
    EXPECT_EQ(model->season.cupMatchDic.keys(), keys) << data;
    for (auto [key, match] : model->season.cupMatchDic) EXPECT_EQ(match.getHomeUid(), "0");
  }
}

TEST_F(LeagueSeason, AResponseWithoutOneOfItsListsFails) {
  answerWith(1102, R"({"leagueLevelMaxGroup":4,"leagueMatch":[{"week":2,"matchList":[{"id":7,"status":1}]}]})");
  const auto league = ask(&LeagueModel::getLeagueScheduler, 1, 1);
  EXPECT_EQ(league->getMsg(), "data error");
  // The response has no leagueRank and fails, yet the schedule read before that point stays in the
  // model.
  EXPECT_EQ(league->schedulerDic.at(2)->matchDic.at(0)->getId(), 7);
  answerWith(1200, R"({"schedulerList":0,"rankList":[]})");
  EXPECT_EQ(ask(&MatchCupYeyuModel::getYeyuInfo)->getCode(), 0);
  answerWith(1133, R"({"rankList":[{"fall":3}],"chamCupList":[]})");
  EXPECT_EQ(ask(&MatchCupModel::getMatchHistoryList)->getCode(), 0);

  // The response brings a group but no level or status. The group of 3 is not taken over alone;
  // the model keeps status 1, level 4 and group 0.
  answerWith(1101, R"({"leagueGroup":3})");
  const auto info = carryOut(&LeagueModel::getLeagueInfo);
  EXPECT_EQ(std::tuple(info->getLeagueStatus(), info->getLeagueLevel(), info->getLeagueGroup()), std::tuple(1, 4, 0));
}

TEST_F(LeagueSeason, TheSamplesTableAddsUpTheResultsOfItsFixtures) {
  const auto league = carryOut(&LeagueModel::getLeagueScheduler, 1, 1);
  ASSERT_EQ(league->rankDic.count(), 8);
  for (auto [rank, row] : league->rankDic) {
    int points = 0, conceded = 0;
    for (auto [number, week] : league->schedulerDic)
      for (auto [place, match] : week.matchDic) {
        const bool home = match.getHomeUid() == row.getTeamUid();
        // Matches not yet played have a matchId below 1 and must not count, or their scores would
        // add draws. Matches between two other clubs are skipped too.
        if (match.getMatchId() < 1 || (!home && match.getAwayUid() != row.getTeamUid())) continue;
        // The lead is seen from the row's club: an away club in a 1:2 gets (1 - 2) * -1 = 1, hence
        // three points and one goal conceded.
        const int lead = (match.getHomeScore() - match.getAwayScore()) * (home ? 1 : -1);
        // The comparison with 0 yields 1 for a draw and 0 for a defeat, which are just the points
        // due.
        points += lead > 0 ? 3 : lead == 0;
        conceded += home ? match.getAwayScore() : match.getHomeScore();
      }
    EXPECT_EQ(std::pair(row.getScore(), row.getTotalShiQiu()), std::pair(points, conceded));
  }
}

TEST_F(LeagueSeason, AwardPagesDescribeEachRankAndCombineTheLastOnes) {
  // Each text joins title, title picture and picture. An index outside an award list leaves parts
  // empty instead of failing: -1 still has the group stage's title but no picture, and 9 in the
  // league gives nothing at all.
  const std::pair<PrizeBand, const char*> cases[] = {{MatchCupGuanjunAward::band(7), "小组赛||gj_award4.png"},
                                                     {MatchCupGuanjunAward::band(-1), "小组赛||"},
                                                     {MatchCupLianmengAward::band(6), "参与奖||lm_award4.png"},
                                                     {MatchCupLianmengAward::band(0), "||"},
                                                     {MatchCupZuxieAward::band(8), "六十四强||zx_award4.png"},
                                                     {MatchYeyuLianSaiAward::band(9), "|ls_awad6.png|ls_cup4.png"},
                                                     {MatchLianSaiJiangLiLayer::band(5), "|ls_awad5.png|ls_cup5.png"},
                                                     {MatchLianSaiJiangLiLayer::band(7), "第7名||ls_cup7.png"},
                                                     {MatchLianSaiJiangLiLayer::band(9), "||"}};
  for (const auto& [band, shown] : cases) EXPECT_EQ(band.title + "|" + band.titlePicture + "|" + band.picture, shown);
}

}  // namespace
