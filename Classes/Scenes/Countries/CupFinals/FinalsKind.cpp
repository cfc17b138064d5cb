/*
 * Holds what differs between the euro cup and the stars league, and converts match records for the
 * shared competition widgets. The screens keep a reference to one of the two FinalsKind tables and
 * call its function pointers to open matches, stages, awards and pages, so they need not know
 * which cup they show. fixtureOf() and fixturesOf() turn matches into rows of a list, and
 * standingsOf() turns group ranks into rows of a league table.
 */
#include "Scenes/Countries/CupFinals/FinalsKind.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"
#include "Scenes/Countries/CupFinals/FinalAwards.h"
#include "Scenes/Countries/CupFinals/FinalMatch.h"
#include "Scenes/Countries/CupFinals/FinalsGroups.h"
#include "Scenes/Countries/CupFinals/FinalsHome.h"
#include "Scenes/Countries/CupFinals/FinalsKnockOut.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/ServerMark.h"

namespace {

// Returns the time of the evening in which results arrive. Later stages take less time.
NewsHours starsNews(int level) {
  constexpr int kSemiFinal = 5, kFinal = 6, kBegin = 19 * 60, kNever = -1;
  // A level outside 1 to 6 gets a span that ends at -1, before its start at 0, so no time lies
  // within it.
  if (level < 1 || level > kFinal) return {0, kNever, 1};
  // Counted in minutes of the day, the span starts at 19 * 60 = 1140. Level 2 ends at 1200
  // (20:00), level 5 at 1175 (19:35) and level 6 at 1160 (19:20).
  return {kBegin, kBegin + (level <= kGroupRounds ? 60 : level <= kSemiFinal ? 35 : 20), 5};
}

}  // namespace

// The fields must stay in the order in which FinalsKind declares them, as designated initializers
// require. Here levels 4 and 5 are knock-out rounds, 6 is the semi-final and 7 the final, so all
// four captions are in use.
const FinalsKind kEuroFinals{
    .ground = "cseu_bkg4.jpg",
    .stageGround = "bkg005.jpg",
    .captions = {"finallevel4", "finallevel5", "finallevel2", "finallevel3"},
    .semiFinal = 6,
    .sections = 4,
    .section = "finalgroup%d",
    .knockOut = &fourToOne::kEuroKnockOut,
    .semiFinals = &fourToOne::kEuroSemiFinal,
    .hidesGoalless = false,
    .asksAgain = false,
    .clockPlate = false,
    .news = [](int) { return NewsHours(20); },
    .lastGroupNews = 7,
    .view = [](int matchId) { startCSEUFinalPvpMatch(nullptr, matchId); },
    .stages = [](const FinalsStage& stage) -> Ref<Layer> { return make<CsFinalXiaozuHome>(stage); },
    .awards = []() -> Ref<Layer> { return make<CsFinalAwardLayer>(); },
    .groupPage = [](const FinalsStage& stage) -> Ref<CompetitionHome> { return make<CsFinalGroups>(stage); },
    .knockOutPage = [](const FinalsStage& stage) -> Ref<CompetitionHome> { return make<CsFinalJuesai>(stage); },
    .finalPage = []() -> Ref<FinalMatch> { return make<CsFinalJuesaiFinJuesai>(); }};

// This cup has one knock-out round fewer: level 4 is followed by the semi-final at 5 and the final
// at 6. The value of semiFinal has to agree with the order of the captions, because tabOf() uses
// the one and levelCaption() the other.
const FinalsKind kStarsFinals{
    .ground = "st_bg2.jpg",
    .stageGround = "st_bg2.jpg",
    .captions = {"finallevel1", "finallevel2", "finallevel3", ""},
    .semiFinal = 5,
    .sections = 2,
    .section = "stargroup%d",
    .knockOut = &fourToOne::kStarsKnockOut,
    .semiFinals = &fourToOne::kStarsSemiFinal,
    .hidesGoalless = true,
    .asksAgain = true,
    .clockPlate = true,
    .news = &starsNews,
    .lastGroupNews = kGroupRounds,
    .view = [](int matchId) { openScreen("StarsMatchViewLayer", matchId); },
    .stages = [](const FinalsStage& stage) -> Ref<Layer> { return make<StarsFinalXiaozuHome>(stage); },
    .awards = []() -> Ref<Layer> { return make<StarsFinalAwardLayer>(); },
    .groupPage = [](const FinalsStage& stage) -> Ref<CompetitionHome> { return make<StarsFinalGroups>(stage); },
    .knockOutPage = [](const FinalsStage& stage) -> Ref<CompetitionHome> { return make<StarsFinalJuesai>(stage); },
    .finalPage = []() -> Ref<FinalMatch> { return make<StarsFinalJuesaiFinJuesai>(); }};

std::string levelCaption(const FinalsKind& kind, int group, int level) {
  // The group matters only in these rounds; the captions of later levels ignore it.
  if (level >= 1 && level <= kGroupRounds)
    return texts::cseurocup("finallevel0") + groupLetter(group) + texts::cseurocup(formatted("finallun%d", level));
  // Level 4 gives index 0 and level 7 gives index 3. The subtraction is unsigned, so level 0 wraps
  // round to a huge number and fails the same bounds check as level 8, which needs no test of its
  // own.
  const size_t later = static_cast<size_t>(level) - kGroupRounds - 1;
  return later < kind.captions.size() ? texts::cseurocup(kind.captions[later]) : "";
}

// A match counts as played once it has an id of at least 1, and as the player's own if the inspire
// count of either side is exactly 1. Group and level go along so that a row can build its caption
// from the fixture alone.
Fixture fixtureOf(const CseuMatchVo& match) {
  constexpr int kOwn = 1;
  return {.home = {match.getHomeName(), match.getHomeUid(), match.getHomeCountryIcon(), match.getHomeScore()},
          .away = {match.getVisitingName(), match.getVisitingUid(), match.getVisitingCountryIcon(),
                   match.getVisitingScore()},
          .matchId = match.getMatchId(),
          .played = match.getMatchId() >= 1,
          .own = match.getHomeInspireCount() == kOwn || match.getVisitingInspireCount() == kOwn,
          .time = match.getTime(),
          .date = match.getMatchDate(),
          .stage = {.group = match.getGroup(), .level = match.getLevel()}};
}

std::vector<Fixture> fixturesOf(const Dictionary<CseuMatchVo>& matches) {
  std::vector<Fixture> fixtures;
  // The record points to the match itself, which lets FinalsLayer::showRow() get back to the
  // cheers that a Fixture has no field for.
  for (auto [place, match] : matches) fixtures.emplace_back(fixtureOf(match)).record = Ref<Object>(&match);
  return fixtures;
}

Dictionary<LeagueRankVo> standingsOf(const Dictionary<CseuMatchRankVo>& ranks) {
  Dictionary<LeagueRankVo> rows;
  for (auto [rank, club] : ranks) {
    // The row is filed under the key of the source dictionary, while the rank that it carries
    // comes from the club's own record.
    LeagueRankVo& row = rows.need(rank);
    row.setRank(club.getRank());
    row.setTeamUid(club.getUid());
    row.setTeamName(nameWithServerMark(club.getTeamName(), club.getChannel(), club.getTeamSid()));
    row.setTeamIcon(club.getCountryIcon());
    row.setScore(club.getScore());
    row.setTotalWin(club.getWin());
    row.setTotalDraw(club.getDraw());
    row.setTotalLose(club.getFail());
    row.setTotalGoal(club.getGoal());
    row.setTotalShiQiu(club.getFumble());
    row.setNetGoal(club.getClean());
  }
  return rows;
}
