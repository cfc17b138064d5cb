/*
 * Shows the cup in each of its phases with made-up results, along with its pops and rankings. The
 * phase screens fill a BWCMainInfoVo, starting from cupInfo, and give it to CupPhase, which shows
 * it on first entry. Matches come from cupMatch, score histories from addScores and ranking tiers
 * from tierOf. The pops open over a PopStage and reuse cupMatch where they need a match.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupAwardPop.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupLayer.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupMatchPop.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupPreviewPop.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupRankLayer.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupStartPop.h"
#include "Scenes/Countries/BestWorldCup/BwcSelectPop.h"
#include "Util/Team/Squad.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Shows a later phase, which the club of these screens has not reached.
struct CupPhase : BestWorldCupLayer {
  explicit CupPhase(const BWCMainInfoVo& info) : info(info) {}
  // Calls SubLayer::onEnter and so passes over BestWorldCupLayer's own version; the phase comes
  // from info alone.
  void onEnter() override {
    SubLayer::onEnter();
    // exchange returns the old flag while setting it, so the info is shown on the first entry only
    // and a later return leaves the layer as it is.
    if (!std::exchange(isShown, true)) show(info);
  }
  BWCMainInfoVo info;
  bool isShown = false;
};

// "time" selects the moment to which the countdown runs.
BWCMainInfoVo cupInfo(int phase, int time) {
  BWCMainInfoVo info;
  info.setCompeteStatus(phase), info.setTimeStatus(time), info.setCountDown(277200);
  return info;
}

// Appends one entry per score and works out its result from the score before it. For 1000, 1060,
// 1035 the counts are 1, 2, 3 and the win statuses 0, 1, 3: the first has nothing to compare with,
// then a rise, then a fall. An unchanged score would also give 3.
void addScores(Dictionary<LadderMatchListVo>& log, std::initializer_list<int> scores) {
  // Starts at 0 on each call, so the first score of a second log counts as a first entry too, even
  // where it continues an earlier log.
  int before = 0;
  for (const int score : scores) {
    const auto match = make<LadderMatchListVo>();
    match->setCount(static_cast<int>(log.count()) + 1);
    match->setScore(score);
    match->setWinStatus(before == 0 ? 0 : score > before ? 1 : 3);
    // The size before the insertion is the new key, so keys run from 0 while the match counts set
    // above run from 1.
    log.set(log.count(), match);
    before = score;
  }
}

// Gives each type a band of 200 points that joins the next: type 2 covers 1001 to 1200, type 3
// covers 1201 to 1400. The top score is the lower end and the last score the upper one.
Ref<LadderRankListVo> tierOf(int type, const char* name) {
  auto tier = make<LadderRankListVo>();
  tier->setType(type);
  tier->setName(name);
  tier->setTopScore(600 + 200 * type + 1);
  tier->setLastScore(800 + 200 * type);
  return tier;
}

Ref<Layer> cupGroups() {
  BWCMainInfoVo info = cupInfo(BWCMainInfoVo::kGroups, 2);
  // The score equals the last value of scoreLogDic below, 1405, and falls into the tier of type 4,
  // 1401 to 1600. Keep these in step when changing one.
  info.setRemainNum(3), info.setWinNum(9), info.setLoseNum(5), info.setScore(1405), info.setRank(4);
  addScores(info.primaryScoreLogDic, {1000, 1060, 1035, 1090, 1150, 1125, 1180, 1240});
  addScores(info.scoreLogDic, {1240, 1285, 1255, 1300, 1345, 1315, 1360, 1405});
  // Both lists get three neighbouring tiers, one step apart: types 2 to 4 for rankListDic and 3 to
  // 5 for normalRankListDic. Subtracting 2 turns the type into an index into the four names.
  for (auto* tiers : {&info.rankListDic, &info.normalRankListDic}) {
    const int first = tiers == &info.rankListDic ? 2 : 3;
    for (int place = 0; place < 3; ++place)
      tiers->set(place, tierOf(first + place,
                               std::array{"白银", "精英", "黄金", "白金"}[static_cast<size_t>(first + place - 2)]));
  }
  return make<CupPhase>(info);
}

// Makes match 1 to 7 of the knock-out. The number settles clubs, round and score, so the same
// number gives the same match on every screen.
BWCMatchVo cupMatch(int number, bool played) {
  constexpr const char* kNames[] = {"银杉镇",   "赤岭流浪者", "北湾联", "长河竞技",
                                    "星河王朝", "云州城",     "铁炉堡", "南岛海神"};
  constexpr int kIcons[] = {20317, 20508, 20402, 20318, 20101, 20506, 20105, 20120};
  // Pairs neighbours in the tables: match 1 takes entries 0 and 1, match 4 takes 6 and 7, and
  // match 5 wraps round to 0 and 1. The home index is even, so the visiting one stays at 7 or
  // below.
  const auto home = static_cast<size_t>(2 * number - 2) % 8, visiting = home + 1;
  BWCMatchVo match;
  match.setId(number), match.setMatchId(number), match.setMatchNumber(number), match.setMatchStatus(played);
  // Matches 1 to 4 are of type 1, 5 and 6 of type 2, and 7 of type 3.
  match.setMatchType(number < 5 ? 1 : number < 7 ? 2 : 3);
  match.setMatchDate("10月28日 20:00");
  match.setHomeName(kNames[home]), match.setHomeIcon(kIcons[home]), match.setHomeSid(3), match.setHomeChannel(1);
  match.setVisitingName(kNames[visiting]), match.setVisitingIcon(kIcons[visiting]);
  match.setVisitingSid(number == 7 ? 0 : 12), match.setVisitingChannel(101);
  // Match 1 ends 3:2 and match 2 ends 2:3, so both home and visiting wins occur. An unplayed match
  // keeps its default scores.
  if (played) match.setHomeScore(2 + number % 2), match.setVisitingScore(1 + number % 3);
  return match;
}

Ref<Layer> cupKnockOut() {
  BWCMainInfoVo info = cupInfo(BWCMainInfoVo::kKnockOut, 4);
  // The first four matches are played and the last three are still to come.
  for (int number = 1; number <= 7; ++number)
    info.matchLevel1Dic.set(number, make<BWCMatchVo>(cupMatch(number, number < 5)));
  return make<CupPhase>(info);
}

// The flag is a template argument so that both variants are functions without parameters, as the
// table needs. It sets the match status and also the moment for the countdown, 5 when played and 4
// before.
template <bool Played>
Ref<Layer> cupFinal() {
  BWCMainInfoVo info = cupInfo(BWCMainInfoVo::kFinal, Played ? 5 : 4);
  info.matchLevel1Dic.set(1, make<BWCMatchVo>(cupMatch(1, Played)));
  return make<CupPhase>(info);
}

void openCupStart() { BestWorldCupStartPop::show(); }
void openCupAwards() { BestWorldCupAwardPop::show(); }
// Uses an unplayed match, so the pop gets no scores.
void openCupMatch() { BestWorldCupMatchPop::show(cupMatch(2, false)); }

void openCupPreview() {
  MatchPreViewVo lines;
  lines.setHomeFormatId(3), lines.setVisitingFormatId(10);
  lines.setHomeFw(433), lines.setHomeMf(401), lines.setHomeDf(390);
  lines.setVisitingFw(398), lines.setVisitingMf(401), lines.setVisitingDf(421);
  BestWorldCupPreviewPop::show(lines, cupMatch(1, false), BWCMainInfoVo::kFinal);
}

// Offers the first six players of the user's lineup, stored under keys 1 to 6. A shorter lineup
// gives fewer, and the loop passes over the rest without adding them.
void openCupStars() {
  Dictionary<PlayerInstanceVo> stars;
  int key = 0;
  // Ref wraps the address of the player, so the pop is given the club's own object and not a copy.
  for (auto [position, player] : clubSquad().lineup())
    if (key < 6) stars.set(++key, Ref(&player));
  BwcSelectPop::show(stars, {});
}

// The choice screen uses the plain layer with the club's real state, while the phases after it
// come from the CupPhase factories. The argument of the ranking layer selects clubs with 1 and
// countries with 0.
const Screen bestWorldCupScreens[] = {{"best world cup choice", +[] { return make<BestWorldCupLayer>(); }},
                                      {"best world cup groups", &cupGroups},
                                      {"best world cup knock-out", &cupKnockOut},
                                      {"best world cup final", &cupFinal<false>},
                                      {"best world cup final played", &cupFinal<true>},
                                      {"best world cup club ranks", +[] { return make<BestWorldCupRankLayer>(1); }},
                                      {"best world cup country ranks", +[] { return make<BestWorldCupRankLayer>(0); }},
                                      {"best world cup match-up", &over<openCupStart>},
                                      {"best world cup awards", &over<openCupAwards>},
                                      {"best world cup match", &over<openCupMatch>},
                                      {"best world cup preview", &over<openCupPreview>},
                                      {"best world cup stars", &over<openCupStars>}};

}  // namespace
