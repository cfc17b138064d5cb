/*
 * Lists the fixtures of three cup stages: the group weeks of the champions cup, its two qualifying
 * rounds and the qualifying of the association cup. Each page gets its callback for an opened
 * fixture when it is built and its records later through setParam(). The records become fixtures
 * that carry their stage, so whoever receives an opened one knows the cup, group, level and season
 * it belongs to.
 */
#include "Scenes/Leagues/Cups/CupFixtures.h"

#include "Scenes/Leagues/Cups/ChampionsLevels.h"
#include "Scenes/Leagues/Cups/MatchCupGuanjunRank.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// The number of weeks is the same constant that limits weekOf(), so the page is never opened at a
// week it lacks.
constexpr ScheduleKind kChampionsWeeks{.weeks = championsLevel::kLastWeek,
                                       .weekPicture = "gj_main_panel.png",
                                       .stripLeft = -280,
                                       .rows = {.background = "ls_main_cell5.png",
                                                .ownBackground = "ls_main_cell6.png",
                                                .otherIcon = "",
                                                .slots = true,
                                                .iconInEmptySlot = true}};

constexpr FixtureKind kChampionsQualifiers{.background = "ls_main_cell5.png",
                                           .step = 120,
                                           .homeX = 175,
                                           .awayX = 439,
                                           .scoreY = 55,
                                           .captionY = 92,
                                           .captionColor = {255, 240, 0},
                                           .otherIcon = "default002.png",
                                           .marksLoser = true,
                                           .slots = true,
                                           .emptyScale = 1.2f};

}  // namespace

MatchCupGuanjunMain::MatchCupGuanjunMain(const Call<const Fixture&>& open) : SchedulePage(kChampionsWeeks) {
  list().onOpen = open;
}

// Level 3 opens week 3, and level 9, a leg of the knock-out, opens the last week, 6. Levels
// outside 1 to 13, such as 0 or the qualifying level 14, open week 1.
int MatchCupGuanjunMain::weekOf(int level) {
  return level >= 1 && level <= championsLevel::kFinal ? std::min(level, championsLevel::kLastWeek) : 1;
}

void MatchCupGuanjunMain::setParam(int group, int level, int fall, const Dictionary<LeagueSchedulerVo>& weeks) {
  // The level is left out because it depends on the chosen week; fixturesOfWeek() adds it.
  stage_ = {.type = Fixture::Stage::kChampionsCup, .group = group, .fall = fall};
  weeks_ = weeks;
  setGroups(championsGroups(), group);
  // Comes last, since fixturesOfWeek() reads stage_ and weeks_, which must hold the new group by
  // then.
  showWeek(weekOf(level));
}

std::vector<Fixture> MatchCupGuanjunMain::fixturesOfWeek(int week) const {
  // Works on a copy, so the stored stage stays free of a week and the method can be const.
  Fixture::Stage stage = stage_;
  stage.level = week;
  return fixturesOf(weeks_, week, stage);
}

MatchCupGuanjunZige::MatchCupGuanjunZige(const Call<const Fixture&>& open)
    : StageTabs({.tabs = {{"chamzige1", 169}, {"chamzige2", 471}}, .titleKey = "zgs"}) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float foot = layout.getOffsetBottom() + 95;
  // The list stands 95 above the bottom offset and ends 130 below the top of the middle layout, so
  // it takes up whatever height the screen leaves.
  list_ = add(make<FixtureList>(Size{640, layout.getMidLayoutTop() - 130 - foot}, kChampionsQualifiers), 0, foot);
  list_->onOpen = open;
  onChoose = {this, &MatchCupGuanjunZige::updatePanel};
}

// Level 14 selects tab 1 and level 15 tab 2.
void MatchCupGuanjunZige::enterPageWithLevel(int level) { select(level - championsLevel::kFirstQualifying + 1); }

void MatchCupGuanjunZige::setParam(int fall, const Dictionary<MatchCupZuxieVo>& first,
                                   const Dictionary<MatchCupZuxieVo>& second) {
  constexpr int kFirstRound = 18;  // in the numbering of previews and reports
  // The first stage gets level 18 and the second 19, although enterPageWithLevel() knows the same
  // stages as 14 and 15. The two numberings must not be mixed.
  stages_[0] = fixturesOf(first, {.type = Fixture::Stage::kChampionsCup, .level = kFirstRound, .fall = fall});
  stages_[1] = fixturesOf(second, {.type = Fixture::Stage::kChampionsCup, .level = kFirstRound + 1, .fall = fall});
  // Both stages are stored by now, so a later change of tab needs no new data.
  updatePanel();
}

MatchCupZuxieZige::MatchCupZuxieZige(const Call<const Fixture&>& open) : CupStagePage(bySeat("zuzige")) {
  constexpr float kDepth = 165;
  const float height = listHeight(kDepth, 480);
  // The list is placed by its lower edge; taking off the depth and the height keeps the upper edge
  // 165 below top() whatever height listHeight() returns.
  list_ = add(make<FixtureList>(Size{640, height}, FixtureKind{.marksLoser = true}), 0, top() - kDepth - height);
  list_->onOpen = open;
}

// The picker shows the seat that belongs to cupGroup, while the fixtures carry cupGroup itself,
// the number that requests use.
void MatchCupZuxieZige::setParam(int cupGroup, int fall, const Dictionary<MatchCupZuxieVo>& matches) {
  showGroup(cupGroup);
  list_->show(
      fixturesOf(matches, {.type = Fixture::Stage::kAssociationCup, .group = cupGroup, .level = 1, .fall = fall}));
}
