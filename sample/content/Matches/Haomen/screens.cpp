/*
 * Builds the elite-club screens from made-up data. eliteDay fills one day that the start, map,
 * challenge and result screens share, so a change there shows in all of them. The league map and
 * the recruit pop have builders of their own, and the award pops take their lists from eliteGoods.
 * The table at the end ties a name to a function, so a screen is built when that function is
 * called.
 */
#include "Scenes/Matches/Haomen/HaomenLeaguePops.h"
#include "Scenes/Matches/Haomen/MatchesCountryLayer.h"
#include "Scenes/Matches/Haomen/MatchesHaomenLayer.h"
#include "Scenes/Matches/Haomen/NewHaomenAwardPop.h"
#include "Scenes/Matches/Haomen/NewHaomenMapPage.h"
#include "Scenes/Matches/Haomen/NewHaomenPage.h"
#include "Scenes/Matches/Haomen/NewHaomenResult.h"
#include "Scenes/Matches/Haomen/NewMatchesHaomenLayer.h"
#include "Scenes/Matches/Haomen/NewMatchesHaomenPage.h"
#include "Scenes/Matches/Haomen/NewMatchesHaomenRecord.h"
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/world/screen.h"

namespace {

using EliteClub = NewHaomenMatchListVo;
constexpr int kFeaturedPlayer = 10030610;

// The elite-club day at its sixth club.
NewHaomenEnterCbVo eliteDay(EliteClub::Event event = EliteClub::kSettled) {
  // The day is returned by value, so a screen gets its own and cannot change that of another.
  NewHaomenEnterCbVo day;
  day.setMatchName("铁骑联队");
  day.setMatchClub(6);
  day.setLaxative(2);
  day.setAddId1("对手前锋射门提升5%");
  day.setAddId2("对手后卫抢断提升5%");
  day.setWinNum(9);
  day.setFailNum(4);
  day.setAwardNum(11);
  for (int n = 1; n <= 6; ++n) {
    EliteClub& club = day.matchListDic.need(n);
    club.setClub(n);
    // Clubs 1, 2, 4 and 5 are won, club 3 is lost and club 6 is current, which agrees with
    // setMatchClub(6) above.
    club.setMatchStatus(n == 6 ? EliteClub::kCurrent : n == 3 ? EliteClub::kLost : EliteClub::kWon);
    club.setMatchEventStatus(event);
    NewHaomenGoalListVo& goal = day.goalListDic.need(n);
    goal.setType(n);
    // The goals count down from 9 for type 1 to 4 for type 6.
    goal.setNum(10 - n);
    goal.setAwardStatus(2);
    // The effects are keyed from 0 to 5, while the clubs and goals are keyed from 1 to 6.
    NewHaomenStatusListVo& effect = day.statusListDic.need(n - 1);
    // The types for n = 1 to 6 come out as 2, 1, 2, 1, 2, 3, so all three kinds appear.
    effect.setType(n == 6 ? 3 : n % 2 + 1);
    // The remainder keeps the position within 1 to 4: the six effects get 2, 3, 4, 1, 2, 3.
    effect.setAddPosition(n % 4 + 1);
    effect.setAddType(4 + n);
    effect.setAddCount(n % 3 + 1);
    effect.setNum(2);
  }
  return day;
}

// The order of the ids is kept and a repeated id would give a second entry. An empty list gives
// empty goods.
GoodsList eliteGoods(std::initializer_list<int> items) {
  GoodsList all;
  for (const int item : items) all.push_back(make<GoodsVo>(3, item, 5));
  return all;
}

Ref<Layer> eliteLeague() {
  HaomenLeagueMatchVo league;
  league.setLeagueId(1);
  league.setPlayerId(kFeaturedPlayer);
  Dictionary<HaomenPveMatchVo> states;
  // The stars come from the id: 101 gets 1, 102 gets 2 and 103 gets 3.
  for (const int id : {101, 102, 103}) states.need(id).setStar(id - 100);
  return make<MatchesCountryLayer>(league, 25, states);
}

Ref<Layer> eliteRecruit() {
  Dictionary<HaomenZhaomuVo> recruits;
  // Keys 0 to 3 get player ids going down from 10030610 to 10030607.
  for (int n = 0; n < 4; ++n) recruits.need(n).setPlayerId(kFeaturedPlayer - n);
  // One recruit is marked as given; the other three keep their default status.
  recruits.need(0).setStatus(HaomenZhaomuVo::kGiven);
  return make<HaomenZhaomuPop>(recruits, Call<>());
}

// The plus turns a lambda without captures into a plain function pointer, so such a lambda must
// not capture anything.
const Screen eliteScreens[] = {
    {"elite start", +[] { return overGround("hm_bkg.jpg", make<NewMatchesHaomenLayer>(eliteDay())); }},
    {"elite map", +[] { return make<NewHaomenMapPage>(eliteDay(EliteClub::kNotDrawn)); }},
    {"elite challenge", +[] { return make<NewHaomenPage>(eliteDay()); }},
    {"elite trick", +[] { return make<HaomenJicePop>(HaomenJicePop::kXiayao); }},
    {"elite record", +[] { return make<NewMatchesHaomenRecord>(); }},
    {"elite result", +[] { return make<NewHaomenResult>(eliteDay()); }},
    {"elite awards",
     +[] {
       // Items 701 and 718 stand in both lists, so the pop is shown with goods that overlap.
       return make<NewHaomenAwardPop>(eliteGoods({718, 701}), eliteGoods({701, 706, 713, 717, 718, 782, 783}));
     }},
    {"elite plain challenge", +[] { return make<NewMatchesHaomenPage>(eliteDay()); }},
    {"elite plain result", +[] { return make<NewMatchesHaomenResult>(eliteDay()); }},
    {"elite leagues", +[] { return overGround("hm_bkg.jpg", make<MatchesHaomenLayer>()); }},
    {"elite league map", &eliteLeague},
    {"elite league recruit", &eliteRecruit},
    {"elite league awards", +[] {
       return make<HaomenAwardPop>(eliteGoods({718, 701}), eliteGoods({706, 717}));
     }}};

}  // namespace
