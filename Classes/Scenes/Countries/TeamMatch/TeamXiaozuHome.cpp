/*
 * Builds the group stage of the team league from two tabs, a table and a list of fixtures, for one
 * group at a time. A change of group in either tab goes to the same handler of the base class. The
 * response then fills both tabs, and feed() sets the same groups and the same selection in both,
 * so that they agree whichever tab the player used.
 */
#include "Scenes/Countries/TeamMatch/TeamXiaozuHome.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Countries/CupFinals/FinalsKind.h"
#include "Scenes/Countries/TeamMatch/TeamFixtures.h"

namespace {

constexpr int kTeamRounds = 6, kGroupsOfTeams = 4;

}  // namespace

TeamXiaozuMain::TeamXiaozuMain()
    : SchedulePage(
          {.weeks = kTeamRounds, .weekPicture = "gj_main_panel.png", .stripLeft = -287, .rows = kTeamFixtures}) {
  list().onRow = {this, &TeamXiaozuMain::showRow};
  list().onOpen = {this, &TeamXiaozuMain::viewMatchBtnCallback};
}

void TeamXiaozuMain::setParam(int round, const Dictionary<Dictionary<TeamMatchVo>>& rounds) {
  // Stored before showWeek(), because fixturesOfWeek() reads the matches from rounds_.
  rounds_ = rounds;
  // Rounds 1 to 6 are shown as they are. Anything else leads to the last round: both 0 and 7
  // become 6.
  showWeek(round >= 1 && round <= kTeamRounds ? round : kTeamRounds);
}

std::vector<Fixture> TeamXiaozuMain::fixturesOfWeek(int round) const {
  // A round that is not in the data gives an empty list.
  const Dictionary<TeamMatchVo>* matches = rounds_.at(round);
  return matches ? fixturesOf(*matches, round) : std::vector<Fixture>();
}

void TeamXiaozuMain::showRow(Widget& row, const Fixture& fixture) { dressTeamRow(row, fixture); }
void TeamXiaozuMain::viewMatchBtnCallback(const Fixture& fixture) { openTeamMatch(fixture.matchId); }

bool TeamXiaozuHome::init() {
  setUp();
  auto* tabs = add(make<GroupTabs>());
  table_ =
      tabs->addPage(GroupTabs::kTable, make<Standings>(StandingsKind{.heading = "t_bg14.png",
                                                                     .rankX = 34,
                                                                     .iconX = 100,
                                                                     .icons = &AuditUtil::getTeamImage,
                                                                     .nameX = 125,
                                                                     .marksChampions = false,
                                                                     .marksEmpty = true,
                                                                     .emptyX = 180,
                                                                     .columns = {330, 381, 0, 432, 483, 535, 586}}));
  matches_ = tabs->addPage(GroupTabs::kFixtures, make<TeamXiaozuMain>());
  for (GroupPage* page : {static_cast<GroupPage*>(table_), static_cast<GroupPage*>(matches_)})
    page->onGroup = {this, &CompetitionHome::groupChangeCb};
  addClock(kTeamMatchNews);
  // Gives both tabs their groups at once, without waiting for the first response.
  feed();
  return true;
}

void TeamXiaozuHome::onXiaozuInfoCb(TeamMatchModel& model) {
  // A response that the base class does not accept must change neither the table nor the fixtures.
  if (!accepts(model)) return;
  table_->show(standingsOf(model.rankDic));
  // matchLevel_ serves as the round to open, so each accepted response leads back to that round.
  matches_->setParam(matchLevel_, model.levelDic);
  feed();
}

void TeamXiaozuHome::feed() {
  const Groups groups{kGroupsOfTeams, [](int group) { return groupLetter(group); },
                      [](int group) { return texts::match("xiaozu", groupLetter(group)); }};
  for (GroupPage* page : {static_cast<GroupPage*>(table_), static_cast<GroupPage*>(matches_)})
    page->setGroups(groups, group());
}
