/*
 * Shows the group stage of both cups as tabs with a table and a page of matches. The base class
 * owns the tabs and keeps both pages on the same group; a derived class supplies its own match
 * page and passes it the matches of each accepted response, followed by the ranks for the table.
 */
#include "Scenes/Countries/CupFinals/FinalsGroups.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Countries/CupFinals/MatchCheers.h"

namespace {

constexpr int kEuroGroups = 6, kStarsGroups = 4;

}  // namespace

FinalsGroups::FinalsGroups(const FinalsStage& stage, int groups, int firstRanks)
    : CompetitionHome(stage.groupGroup), count_(groups) {
  tabs_ = add(make<GroupTabs>());
  table_ = tabs_->addPage(GroupTabs::kTable,
                          make<Standings>(StandingsKind{
                              .firstRanks = firstRanks, .otherIcon = "", .marksChampions = false, .marksEmpty = true}));
  table_->onGroup = {this, &CompetitionHome::groupChangeCb};
}

void FinalsGroups::addMatchPage(const Ref<GroupPage>& page) {
  matches_ = tabs_->addPage(GroupTabs::kFixtures, page);
  // Both pages report a change of group to the same callback, so it does not matter on which tab
  // the player makes it.
  matches_->onGroup = {this, &CompetitionHome::groupChangeCb};
  feed();
}

void FinalsGroups::showTable(const Dictionary<CseuMatchRankVo>& ranks) {
  table_->show(standingsOf(ranks));
  feed();
}

void FinalsGroups::feed() {
  const Groups groups{count_, [](int group) { return groupLetter(group); },
                      [](int group) { return texts::match("xiaozu", groupLetter(group)); }};
  // Both pages are used without a null check, so addMatchPage has to run before showTable. The
  // cast gives the list one common pointer type.
  for (GroupPage* page : {static_cast<GroupPage*>(table_), matches_}) page->setGroups(groups, group());
}

// ---- the euro cup

CsFinalXiaozuMain::CsFinalXiaozuMain()
    : SchedulePage(
          {.weeks = kGroupRounds, .weekPicture = "cup_main_panel4.png", .stripLeft = -287, .rows = kCountryFixtures}) {
  list().onOpen = {this, &CsFinalXiaozuMain::viewMatchBtnCallback};
}

void CsFinalXiaozuMain::setParam(int matchLevel, const Dictionary<Dictionary<CseuMatchVo>>& levels) {
  // Stored before the week is shown, because fixturesOfWeek reads its matches from here.
  levels_ = levels;
  showWeek(groupRound(matchLevel));
}

std::vector<Fixture> CsFinalXiaozuMain::fixturesOfWeek(int week) const {
  const Dictionary<CseuMatchVo>* matches = levels_.at(week);
  // A week that the response lacks gives an empty list.
  return matches ? fixturesOf(*matches) : std::vector<Fixture>();
}

CsFinalGroups::CsFinalGroups(const FinalsStage& stage)
    : FinalsGroups(stage, kEuroGroups, 1), matchLevel_(stage.matchLevel) {
  schedule_ = addMatches(make<CsFinalXiaozuMain>());
}

void CsFinalGroups::onXiaozuInfoCb(CsFinalModel& model) {
  // A response that is not accepted leaves both pages as they were.
  if (!accepts(model)) return;
  schedule_->setParam(matchLevel_, model.levelDic);
  showTable(model.rankDic);
}

// ---- the stars league

StarsFinalXiaozuMain::StarsFinalXiaozuMain() : GroupPage(Frame{}) {
  constexpr float kDepth = 80;
  // A copy, so the wider step and the foot stay out of the shared kCountryFixtures.
  FixtureKind rows = kCountryFixtures;
  rows.step = 190;
  rows.foot = 26;
  const float height = listHeight(kDepth, 585);
  // The lower edge is placed at top() - 80 - height, which puts the upper edge 80 below the top
  // for every height.
  list_ = add(make<FixtureList>(Size{640, height}, rows), 0, top() - kDepth - height);
  list_->onRow = {this, &StarsFinalXiaozuMain::showRow};
  list_->onOpen = {this, &StarsFinalXiaozuMain::viewMatchBtnCallback};
}

void StarsFinalXiaozuMain::setParam(const Dictionary<CseuMatchVo>& matches) {
  std::vector<Fixture> fixtures = fixturesOf(matches);
  // Nothing is lost by this: showRow takes the date from the record, not from the fixture.
  for (Fixture& fixture : fixtures) fixture.date.clear();  // the date is shown above the card instead
  list_->show(std::move(fixtures));
}

void StarsFinalXiaozuMain::showRow(Widget& row, const Fixture& fixture) {
  const auto* match = as<CseuMatchVo>(fixture.record.get());
  // A row whose record is not a CseuMatchVo stays without date and cheers.
  if (!match) return;
  row.add(make<TextView>(match->getMatchDate() + " " + texts::cseurocup(formatted("finalweek%d", match->getTimeWeek())),
                         18.0f, Color{255, 255, 0}),
          320, 150);
  addCheers(row, *match);
}

StarsFinalGroups::StarsFinalGroups(const FinalsStage& stage) : FinalsGroups(stage, kStarsGroups, 2) {
  list_ = addMatches(make<StarsFinalXiaozuMain>());
}

void StarsFinalGroups::onXiaozuInfoCb(StarsFinalModel& model) {
  if (!accepts(model)) return;
  list_->setParam(model.matchDic);
  showTable(model.rankDic);
}
