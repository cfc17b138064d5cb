/*
 * Shows the fixtures and the table of one group on two tabs, with a picker for eight groups above
 * them. A response fills both tabs and then sets the picker to the current group. Club names get
 * their server on the way from the model to the views, and a tap on a fixture starts the match
 * with its id.
 */
#include "Scenes/Leagues/CrossServer/CrossServerXiaozuLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// These rows open a replay, and viewMatchBtnCallback() is what starts it.
constexpr FixtureKind kKuafuFixtures{.background = "ls_main_cell5.png",
                                     .ownBackground = "ls_main_cell6.png",
                                     .scoreY = 55,
                                     .otherIcon = "default002.png",
                                     .slots = true,
                                     .emptyScale = 1.2f,
                                     .opens = FixtureKind::Replay};

// The frame has no picker of its own, because the layer adds one GroupPage that serves both tabs.
constexpr StandingsKind kKuafuTable{.frame = {.picker = false},
                                    .heading = "kf_saichen_bkg1.png",
                                    .headingDepth = 145,
                                    .listDepth = 180,
                                    .listHeight = 575,
                                    .firstRow = "ls_rank_panel7.png",
                                    .upperRow = "ls_rank_panel6.png",
                                    .lowerRow = "ls_rank_panel6.png",
                                    .lowerColor = colors::white,
                                    .rankX = 33,
                                    .iconX = 69,
                                    .otherIcon = "default002.png",
                                    .nameX = 185,
                                    .centredName = true,
                                    .marksEmpty = true,
                                    .columns = {329, 373, 417, 462, 506, 550, 596}};

}  // namespace

bool CrossServerXiaozuLayer::init() {
  // The fixture list stands on foot and ends 171 below head. With head at 1000 and foot at 200,
  // its height is 629.
  const float head = LayoutHelp::getInstance()->getMidLayoutTop(),
              foot = LayoutHelp::getInstance()->getOffsetBottom() + 147;
  crossServer::addStageFrame(*this);
  addClock(crossServer::kMatchHour);
  auto* tabs = add(make<GroupTabs>(GroupTabs::kFixtures, "jfb"));
  fixtures_ = tabs->addPage(GroupTabs::kFixtures, make<FixtureList>(Size{640, head - 171 - foot}, kKuafuFixtures));
  fixtures_->setPosition(0, foot);
  fixtures_->onOpen = {this, &CrossServerXiaozuLayer::viewMatchBtnCallback};
  table_ = tabs->addPage(GroupTabs::kTable, make<Standings>(kKuafuTable));
  groups_ = add(make<GroupPage>(GroupPage::Frame{}));
  groups_->onGroup = {this, &CompetitionHome::groupChangeCb};
  // Sets the picker to the starting group at once, before any response has come. The picker must
  // exist by now.
  feed();
  return true;
}

bool CrossServerXiaozuLayer::request(int group) {
  return model_.send(this, &CrossServerXiaozuLayer::onXiaozuInfoCb, &CrossServerModel::getXiaozuInfo, group);
}

void CrossServerXiaozuLayer::onXiaozuInfoCb(CrossServerModel& model) {
  // A response that is not accepted changes neither tab nor the picker, so fixtures, table and
  // chosen group keep belonging together.
  if (!accepts(model)) return;
  updateXiaozuData(model.xiaozuMatchDic);
  updateRankData(model.xiaozuRankDic);
  feed();
}

void CrossServerXiaozuLayer::feed() {
  // Groups are numbered from 1, so 1 to 8 become the letters A to H, both in the picker and in the
  // title.
  constexpr int kGroups = 8;
  groups_->setGroups({kGroups, [](int group) { return groupLetter(group); },
                      [](int group) { return texts::crossserver("xiaozulabel1", groupLetter(group)); }},
                     group());
}

// Builds a new list each time, so the fixtures of the group shown before are gone even if the new
// group has none. A side whose club is not known yet keeps its empty name.
void CrossServerXiaozuLayer::updateXiaozuData(const Dictionary<MatchKuafuVo>& matches) {
  std::vector<Fixture> fixtures;
  for (auto [place, match] : matches) {
    // The reference holds only until the next emplace_back, which may move the vector's elements,
    // so it must not be kept beyond this pass.
    Fixture& fixture = fixtures.emplace_back(crossServer::fixtureOf(match));
    // fixtureOf() sets no stage, so the group has to be filled in here.
    fixture.stage.group = group();
    for (Fixture::Side* side : {&fixture.home, &fixture.away})
      side->name = crossServer::clubWithServer(side->name, side->sid);
  }
  fixtures_->show(std::move(fixtures));
}

void CrossServerXiaozuLayer::updateRankData(const Dictionary<MatchKuafuRankVo>& ranks) {
  // The records of the model are const and keep their plain names. Each is copied to the same rank
  // here, and the server is added to the copy, so repeated updates cannot add it twice.
  Dictionary<LeagueRankVo> rows;
  for (auto [rank, club] : ranks)
    (rows.need(rank) = club).setTeamName(crossServer::clubWithServer(club.getTeamName(), club.getTeamSid()));
  table_->show(rows);
}

void CrossServerXiaozuLayer::viewMatchBtnCallback(const Fixture& fixture) {
  startKuafuPvpMatch(nullptr, fixture.matchId);
}
