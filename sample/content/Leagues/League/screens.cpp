/*
 * Lists the screens of the cup hub, the league and the amateur league, each under a name with a
 * function that builds it. Most are layers made with fixed arguments. The fixtures entries pass a
 * finished table layer through onFixtures, and the history entry fills its own records before it
 * shows a pop.
 */
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Leagues/League/LeagueAwards.h"
#include "Scenes/Leagues/League/MatchCupLayer.h"
#include "Scenes/Leagues/League/MatchLianSaiHomeLayer.h"
#include "Scenes/Leagues/League/MatchLianSaiLayer.h"
#include "Scenes/Leagues/League/MatchLiansaiHistoryPop.h"
#include "Scenes/Leagues/League/MatchLiansaiLineup.h"
#include "Scenes/Leagues/League/MatchYeyuLianSaiHomeLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Takes the base Layer so that the league and the amateur home can both pass through. The layer
// must already hold a GroupTabs called "group tabs" when it gets here.
Ref<Layer> onFixtures(const Ref<Layer>& home) {
  home->find<GroupTabs>("group tabs")->select(GroupTabs::kFixtures);
  return home;
}

void openLeagueHistory() {
  constexpr std::pair<const char*, int> kWinners[] = {{"银杉镇", 20317}, {"赤岭流浪者", 20508}, {"星河竞技", 20101}};
  Dictionary<HistoryRankVo> seasons;
  // Every season is stored under its own number, from 14 down to 1, and the winners take turns by
  // remainder: 14 % 3 = 2 gives the third club.
  for (int fall = 14; fall >= 1; --fall) {
    HistoryRankVo& season = seasons.need(fall);
    season.setFall(fall);
    season.setTeamName(kWinners[fall % 3].first);
    season.setClubIcon(kWinners[fall % 3].second);
    // Multiplies before taking the remainder, so scores stay within 30 to 38: season 14 gives 98 %
    // 9 = 8, hence 38.
    season.setScore(30 + fall * 7 % 9);
  }
  MatchLiansaiHistoryPop::show(seasons);
}

const Screen leagueScreens[] = {
    {"cup hub", +[] { return make<MatchCupLayer>(); }},
    {"league levels", +[] { return make<MatchLianSaiLayer>(); }},
    {"league table", +[] { return make<MatchLianSaiHomeLayer>(3, 2, 12, 1); }},
    {"league fixtures", +[] { return onFixtures(make<MatchLianSaiHomeLayer>(1, 1, 12, 1)); }},
    {"league awards", +[] { return make<MatchLianSaiJiangLiLayer>(); }},
    {"league lineup", +[] { return make<MatchLiansaiLineup>(); }},
    {"league history", &over<openLeagueHistory>},
    {"amateur table", +[] { return make<MatchYeyuLianSaiHomeLayer>(12); }},
    {"amateur fixtures", +[] { return onFixtures(make<MatchYeyuLianSaiHomeLayer>(5)); }},
    {"amateur awards", +[] { return make<MatchYeyuLianSaiAward>(); }}};

}  // namespace
