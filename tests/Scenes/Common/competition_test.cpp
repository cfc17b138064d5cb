/*
 * Tests the shared pieces of the competition screens: pickers, fixture lists, standings, tabs, the
 * clock that asks for results, award pages, saved lineups and server names. Most tests put a host
 * on the stage, hang one piece on it, let time pass and then read back what the piece drew or
 * reported. Reports of the pickers and clocks end up in one list of numbers on the host, so a
 * single comparison checks both their values and their order. The award test uses a small model
 * and page of its own and feeds them a prepared response instead.
 */
#include "Base/Texts.h"
#include "Model/Readers/RankAwards.h"
#include "Model/Squads/Lineup/SavedLineupModel.h"
#include "Scenes/Common/Competition/AwardPage.h"
#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Common/Competition/StageTabs.h"
#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Squads/Lineup/SquadView.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/Squad.h"
#include "engine/base/clock.h"
#include "tests/driver/game_test.h"

namespace {

struct CompetitionPieces : GameTest {
  // Walks the tree depth first and notes the picture of each image. A set drops duplicates, so
  // hasPictures can tell that a picture is there, but not how often.
  static void collect(Node& from, std::set<std::string>& pictures) {
    if (auto* view = dynamic_cast<ImageView*>(&from)) pictures.insert(view->pictureName());
    for (const Ref<Node>& child : from.children()) collect(*child, pictures);
  }
  bool hasPictures(std::initializer_list<const char*> names) {
    // The step comes before the walk, so that the tree is read after the latest changes had a
    // frame to take effect. Pictures beyond the named ones don't matter.
    step();
    std::set<std::string> pictures;
    collect(*stage::running(), pictures);
    return std::ranges::all_of(names, [&](const char* name) { return pictures.contains(name); });
  }
};

// Keeps the sources of the reports apart by sign: a tier is stored as it is, a group negated and a
// request of the clock as 0. Tier 3 followed by group 1 gives {3, -1}.
struct CupHost : WidgetLayer {
  void tier(int number) { heard.push_back(number); }
  void group(int number) { heard.push_back(-number); }
  void asked() { heard.push_back(0); }
  void addNote(Widget& row, const Fixture& fixture) { row.add(make<TextView>(fixture.home.name + " cheers"), 100, 10); }
  std::vector<int> heard;
};

TEST_F(CompetitionPieces, TwoWheelsOfOnePickerEachReportTheirChoice) {
  auto* host = show(make<CupHost>());
  auto* picker = host->add(make<GroupPicker>(PickerKind{.panelY = 143.5f, .toggleY = 100, .wheels = 2}));
  picker->onChoose = {host, &CupHost::tier};
  picker->wheel(2).onChoose = {host, &CupHost::group};
  picker->setEntries({"tier A", "tier B", "tier C"}, 1);
  picker->wheel(2).setEntries({"group 1", "group 2"}, 2);
  pressAndWait("groups", 0.5f);
  // One entry is 44 high, so 88 moves the first wheel two entries on, from tier 1 to 3. The second
  // wheel starts at group 2 and goes back one entry to 1, which the host stores as -1.
  drag("group wheel", {0, 88});
  step(1);
  drag("group wheel 2", {0, -44});
  step(1);
  EXPECT_EQ(host->heard, (std::vector{3, -1}));
  // A wheel with a single entry has nothing else to choose: neither the new entries nor the drag
  // may add a third report.
  picker->wheel(2).setEntries({"the only group"}, 1);
  drag("group wheel 2", {0, 44});
  step(1);
  EXPECT_EQ(host->heard.size(), 2u);
}

TEST_F(CompetitionPieces, FixturesShowTheTeamsIconsAndTheNotesOfTheirCompetition) {
  auto* host = show(make<CupHost>());
  const FixtureKind kind{.step = 165, .foot = 26, .icons = &AuditUtil::getTeamImage, .hidesGoalless = true};
  auto* list = host->add(make<FixtureList>(Size{640, 480}, kind), 0, 100);
  list->onRow = {host, &CupHost::addNote};
  list->show({{.home = {"lions", "1", 3, 0}, .away = {"bears", "2", 4, 0}, .id = 1, .played = true},
              {.home = {"lions", "1", 3, 2}, .away = {"bears", "2", 4, 0}, .id = 2, .played = true}});
  EXPECT_TRUE(hasPictures({"t_icon3.png", "t_icon4.png"}));
  // Both matches have been played, but the first has no goals, so hidesGoalless puts this text in
  // place of 0:0. Two home goals are enough for the second to show its real score.
  EXPECT_EQ(node("row 1")->find("score")->shownText(), "<;");
  EXPECT_EQ(node("row 2")->find("score")->shownText(), "2:0");
  EXPECT_TRUE(shows("lions cheers"));
}

TEST_F(CompetitionPieces, ATableOfTeamsLeavesOutTheColumnsThatOnlyClubsHave) {
  auto* host = show(make<CupHost>());
  // The 0 among the column positions leaves that column out. The row still carries its value, 77
  // draws, which must then not appear, while the 66 wins do.
  auto* table = host->add(make<Standings>(StandingsKind{.frame = {.picker = false},
                                                        .icons = &AuditUtil::getTeamImage,
                                                        .marksChampions = false,
                                                        .columns = {330, 381, 0, 432, 483, 535, 586}}));
  Dictionary<LeagueRankVo> rows;
  LeagueRankVo& row = rows.need(1);
  row.setRank(1);
  row.setTeamIcon(5);
  row.setTeamName("lions");
  row.setTotalDraw(77);
  row.setTotalWin(66);
  table->show(rows);
  EXPECT_TRUE(hasPictures({"t_icon5.png"}));
  EXPECT_TRUE(shows("lions") && shows("66"));
  EXPECT_FALSE(shows("77"));
}

TEST_F(CompetitionPieces, TabsTakeTheirCaptionsFromAnyTextTable) {
  auto* host = show(make<CupHost>());
  host->add(make<StageTabs>(StageTabs::Kind{.tabs = {{"form_3", 120}}, .texts = {"main.xml"}}));
  EXPECT_TRUE(shows(texts::main("form_3")));
}

TEST_F(CompetitionPieces, ResultsAreLoadedAfterEachKickOffAndNotByAllPlayersAtOnce) {
  auto* host = show(make<CupHost>());
  // The hours are minutes of the day: from 1320 to 1330 in steps of 5, so the kick-offs are at
  // 22:00, 22:05 and 22:10.
  auto* news = host->add(make<NewsClock>(Call<>(host, &CupHost::asked), NewsHours(22 * 60, 22 * 60 + 10, 5)));
  // A reference to the shared server time, so that assigning to it moves the time for the clocks
  // on the stage too.
  long long& server = SchedulerUtil::getInstance()->serverTime;
  // Midnight in China comes eight hours before midnight in UTC, hence the 8 * 3600 taken from the
  // start of the day.
  const long long midnight = wallClock::day(server) * 86400 - 8 * 3600;  // Chinese time
  const auto pass = [&](int second) {
    server = midnight + 22 * 3600 + second;
    step(1);
  };
  // Seconds after 22:00. One ask each belongs to the kick-offs at 0, 300 and 600; -1 is too early,
  // 299 still belongs to the first kick-off, and 920 lies after the last one.
  for (const int second : {-1, 20, 299, 320, 620, 920}) pass(second);
  EXPECT_EQ(host->heard.size(), 3u);
  // Keeps the clock alive while it is off the stage, so that the same object, with its memory of
  // the last request, can be added again.
  const Ref<Node> held(news);
  news->remove();
  server += 86400;
  host->add(held);
  step(1);
  // A whole day of kick-offs has gone by, yet the returning clock asks just once more, because one
  // request brings the page up to date.
  EXPECT_EQ(host->heard.size(), 4u) << "in the background matches were played";

  host->heard.clear();
  // Goes back to the second before 22:15 of the first day, so the new clocks start before the
  // kick-off they are to wait for.
  pass(899);
  for (int page = 0; page < 200; ++page) host->add(make<NewsClock>(Call<>(host, &CupHost::asked)));
  size_t most = 0, all = 0;
  for (int second = 900; second < 900 + NewsClock::kSpread; ++second) {
    pass(second);
    // The size has to be added before the exchange below, which empties the list so that the next
    // second is counted from zero.
    all += host->heard.size();
    most = std::max(most, std::exchange(host->heard, {}).size());
  }
  // A total of 200 means one request per new clock; the older clock adds none, as its hours ended
  // at 22:10. The limit of 40 keeps a fifth of the players from asking in the same second.
  EXPECT_EQ(all, 200u);
  EXPECT_LT(most, 40u);
}

struct RankAwardsModel : BaseModel {
  Dictionary<PeakAwardVo> awardDic;
  bool award(Call<> done) { return post(1352, &RankAwardsModel::onAwardCb, done); }
  // The response has no ids of its own, so the awards are numbered from firstId: the two entries
  // of the test become 1 and 2, which the page turns into "title 1" and "title 2".
  void onAwardCb(const Json::Value& data) { readRankAwards(list(data, "awardList"), awardDic, {.firstId = 1}); }
};

struct RankAwardsPage : AwardPage {
  explicit RankAwardsPage(bool titles) : AwardPage(kAwardHeader), titles_(titles) {}
  static PrizeBand band(const PeakAwardVo& award) { return {.title = formatted("title %d", award.getId())}; }
  // Both ways send the same request. With titles, band makes the heading of each award; without
  // them, the headings are built from the ranks in the response.
  void request() override {
    if (titles_)
      ask(model_, &RankAwardsModel::award, &band);
    else
      askRanks(model_, &RankAwardsModel::award);
  }
  Pending<RankAwardsModel> model_;
  bool titles_;
};

TEST_F(CompetitionPieces, AwardsAreListedUnderTitlesOrRanks) {
  answerWith(1352, R"({"awardList":[{"topRank":1,"lastRank":1,"propList":[{"id":717,"type":3,"num":5}]},
                                    {"topRank":501,"lastRank":-1,"propList":[]}]})");
  const auto open = [this](bool titles) {
    const auto page = make<RankAwardsPage>(titles);
    show(page);
    step(0.5f);
  };
  open(true);
  EXPECT_TRUE(shows("title 1") && shows("title 2"));
  open(false);
  EXPECT_FALSE(shows("title"));
  EXPECT_TRUE(hasPictures({"ls_cup1.png", "rank_add01.png"}));
  // The second band starts at rank 501 and has -1 as its last rank; it is written with 500, one
  // below its start.
  EXPECT_TRUE(shows("500"));
}

// Feeds data straight into the reader of saved lineups, without a request.
struct CoachedLineupModel : SavedLineupModel {
  bool take(const Json::Value& data) { return readSavedLineup(data); }
};

struct CoachedLineup : SquadView {
  explicit CoachedLineup(bool present)
      : SquadView({.bonus = {}, .coach = SquadViewKind::Coach::Saved, .savesPresent = present}) {}
};

TEST_F(CompetitionPieces, ASavedLineupBringsItsCoachAndMayWearThePlainKit) {
  Json::Value data;
  data["coachId"] = 7;
  data["jerseysId"] = 3;
  // No coach has the id 7. The lineup keeps the id all the same, as the check below shows.
  expectWarning("unknown coach 7");
  data["playerList"] = Json::arrayValue;
  CoachedLineupModel model;
  model.take(data);
  EXPECT_EQ(model.shown().coachId, 7);
  EXPECT_EQ(model.shown().kit, 3);
  // Asking for the plain kit gives no kit at all, although the lineup was saved with kit 3.
  EXPECT_FALSE(model.shown(SavedLineupModel::Kit::Plain).kit);
  for (const bool present : {true, false}) {
    auto* view = show(make<CoachedLineup>(present));
    view->showSaved(model.shown());  // nobody plays, so nothing is earned
    // With an empty lineup the view's bonus matches that of the club's present squad only if
    // savesPresent is set, so the comparison must come out like the flag.
    EXPECT_EQ(view->bonus().text() == clubSquad().bonus().text(), present);
  }
}

TEST_F(CompetitionPieces, EachCompetitionNamesServersInItsOwnWay) {
  // The mark depends on the channel: 101 gives _A7 where 1 and 5 give _S7. The id ignores the
  // channel, and a server number of 0 adds nothing in either case.
  const struct {
    int channel, sid;
    const char *mark, *id;
  } cases[] = {{1, 7, "lions_S7", "lions_S7"},
               {101, 7, "lions_A7", "lions_S7"},
               {5, 7, "lions_S7", "lions_S7"},
               {101, 0, "lions", "lions"}};
  for (const auto& [channel, sid, mark, id] : cases) {
    EXPECT_EQ(nameWithServerMark("lions", channel, sid), mark);
    EXPECT_EQ(nameWithServerId("lions", sid), id);
  }
  const TextTable texts{"ladder.xml"};
  EXPECT_EQ(nameOnPhones("lions", 1, 7, texts), nameWithServer("lions", 1, 7));
  // Channel 5 gets no name on phones, while nameWithServer still returns the bare name for it.
  EXPECT_EQ(nameOnPhones("lions", 5, 7, texts), "");
  EXPECT_EQ(nameWithServer("lions", 5, 7), "lions");
}

}  // namespace
