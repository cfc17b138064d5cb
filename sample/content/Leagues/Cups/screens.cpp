/*
 * Shows three cups at their various stages, together with statistics, honours, scorers and rules.
 * The cup pages come from templates that turn a stage into a wish, so one layer class per cup
 * serves several entries. The honours and scorers get made-up rows computed from the loop counter,
 * which look the same on each run.
 */
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Leagues/Cups/CupAwards.h"
#include "Scenes/Leagues/Cups/CupMatchHistoryPop.h"
#include "Scenes/Leagues/Cups/CupMatchRulesPop.h"
#include "Scenes/Leagues/Cups/CupRankLayer.h"
#include "Scenes/Leagues/Cups/CupTopRankPop.h"
#include "Scenes/Leagues/Cups/MatchCupGuanjunHome.h"
#include "Scenes/Leagues/Cups/MatchCupLianmengHome.h"
#include "Scenes/Leagues/Cups/MatchCupZuxieLayer.h"
#include "engine/base/text.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// The rows are picked with a remainder of 3, so the table must keep three entries.
constexpr struct {
  const char *name, *player;
  int icon;
} kCupWinners[] = {{"银杉镇", "林一川", 20317}, {"赤岭流浪者", "高远", 20508}, {"星河竞技", "陆星河", 20101}};

void openCupMatchRulesPop() { CupMatchRulesPop::show(); }

void openCupHonours() {
  CupHistory history;
  for (int fall = 16; fall >= 1; --fall) {
    // A reference to the row inside the history, so the setters below fill that row directly.
    HistoryRankVo& season = history.leagueHistory.need(fall);
    season.setFall(fall);
    // Name and icon use the same index, so they belong together. Season 16 leaves 1 and takes the
    // second club, with server 2.
    season.setTeamName(kCupWinners[fall % 3].name);
    season.setClubIcon(kCupWinners[fall % 3].icon);
    season.setServerId(fall % 3 + 1);
    // Gives scores from 30 to 38 in a mixed order: season 16 has 112 % 9 = 4 and so 34, season 5
    // has 38.
    season.setScore(30 + fall * 7 % 9);
    // Copies the finished row, so this must come after the setters. Only the eight even seasons
    // get a champion.
    if (fall % 2 == 0) history.championHistory.need(fall) = season;
  }
  CupMatchHistoryPop::show(history);
}

void openBestScorers() {
  Dictionary<CupRankVo> rows;
  for (int rank = 1; rank <= 20; ++rank) {
    CupRankVo& row = rows.need(rank);
    row.setRank(rank);
    row.setPlayerName(kCupWinners[rank % 3].player);
    row.setTeamName(kCupWinners[rank % 3].name);
    row.setTeamIcon(kCupWinners[rank % 3].icon);
    // Goals fall by 7 with each rank, from 173 for the first to 40 for the twentieth, so the order
    // of the rows fits their ranks.
    row.setJinqiu(180 - 7 * rank);
  }
  CupTopRankPop::show(rows, CupStatistic::kScorers);
}

// The stage is a template argument, which gives each entry its own function without parameters.
template <int stageTag>
Ref<MatchCupZuxieLayer> associationCup() {
  return make<MatchCupZuxieLayer>(AssociationCupWish{stageTag, 9, 1});
}

template <int stageTag, int level>
Ref<MatchCupGuanjunHome> championsCup() {
  return make<MatchCupGuanjunHome>(ChampionsCupWish{stageTag, 1, level, 1, 1});
}

Ref<MatchCupGuanjunHome> championsFixtures() {
  // Starts from the page for stage 1, like the table entry but with level 5 instead of 6, and then
  // moves it to another tab.
  const auto home = championsCup<1, 5>();
  // Works only if the page already has its tabs when the constructor returns.
  home->find<GroupTabs>("group tabs")->select(GroupTabs::kFixtures);
  return home;
}

template <int stageTag>
Ref<MatchCupLianmengHome> allianceCup() {
  return make<MatchCupLianmengHome>(AllianceCupWish{stageTag, 1});
}

const Screen cupScreens[] = {{"association cup qualification", &associationCup<1>},
                             {"association cup preliminaries", &associationCup<2>},
                             {"association cup finals", &associationCup<4>},
                             {"association cup awards", +[] { return make<MatchCupZuxieAward>(); }},
                             {"champions cup table", &championsCup<1, 6>},
                             {"champions cup fixtures", &championsFixtures},
                             {"champions cup knock-out", &championsCup<2, 12>},
                             {"champions cup final", &championsCup<3, 13>},
                             {"champions cup qualification", &championsCup<4, 14>},
                             {"champions cup awards", +[] { return make<MatchCupGuanjunAward>(); }},
                             {"alliance cup knock-out", &allianceCup<1>},
                             {"alliance cup final", &allianceCup<3>},
                             {"alliance cup awards", +[] { return make<MatchCupLianmengAward>(); }},
                             {"cup statistics", +[] { return make<CupRankLayer>(); }},
                             {"cup best scorers", &over<openBestScorers>},
                             {"cup honours", &over<openCupHonours>},
                             {"cup rules", &over<openCupMatchRulesPop>}};

}  // namespace
