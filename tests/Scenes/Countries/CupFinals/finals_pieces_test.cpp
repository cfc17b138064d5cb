/*
 * Builds match values by hand or from JSON and checks what the readers, the bracket widget and the
 * single match row make of them. The reader tests need no screen; the others put a widget on a
 * layer, feed it values, let time pass and look up nodes by name. Changed values are handed over
 * again through updateData or setData, while the row's countdown also follows the shared server
 * time.
 */
#include "Base/Texts.h"
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"
#include "Scenes/Countries/CupFinals/MatchViewItem.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/json.h"
#include "tests/driver/game_test.h"

namespace {

using FinalsPieces = GameTest;

// One entry feeds all three readers, so each difference comes from the member a cup reads: the
// icon is homeCountryIcon 6 for the euro cup but homeIcon 5 for the others, and the stars' inspire
// count 1 equals homeMyStatus, not homeInspireCount 9.
TEST(CupMatchReaders, MatchesOfEachCupAreReadByTheirOwnMemberNames) {
  const Json::Value entry = parseJson(
      R"({"homeName":"lions","homeSid":3,"homeChannel":101,"homeIcon":5,"homeCountryIcon":6,"homeMyStatus":1,
          "homeInspireCount":9,"europeLevel":4,"matchLevel":2,"homeCheerValue":"12"})");
  const auto euro = readCseuMatch<CseuAnswer::EuroFinals>(entry), fuzion = readCseuMatch<CseuAnswer::Fuzion>(entry),
             stars = readCseuMatch<CseuAnswer::StarsFinals>(entry);
  EXPECT_EQ(euro->getHomeName(), "lions_A3");
  EXPECT_EQ(fuzion->getHomeName(), "lions");
  EXPECT_EQ(std::tuple(euro->getHomeCountryIcon(), fuzion->getHomeCountryIcon(), stars->getHomeCountryIcon()),
            std::tuple(6, 5, 5));
  EXPECT_EQ(std::tuple(euro->getHomeInspireCount(), fuzion->getHomeInspireCount(), stars->getHomeInspireCount()),
            std::tuple(0, 9, 1));
  EXPECT_EQ(std::tuple(euro->getLevel(), fuzion->getLevel(), stars->getLevel()), std::tuple(4, 4, 2));
  // Cheer values are strings, so + joins them: "12" and "0" for the absent visiting side give
  // "120".
  EXPECT_EQ(euro->getHomeCheerValue() + euro->getVisitingCheerValue(), "120");

  // An empty name gets no suffix although homeSid is 3, and an absent peraltyScore is -1, which
  // keeps it apart from a real 0.
  const auto team = readTeamMatch(parseJson(R"({"homeName":"","homeSid":3,"myHomeStatus":2})"));
  EXPECT_EQ(std::tuple(team->getHomeName(), team->getMyHomeSatus(), team->getPeraltyScore()),
            std::tuple(std::string(), 2, -1));
  EXPECT_EQ(readTeamMatch(parseJson(R"({"peraltyScore":0})"))->getPeraltyScore(), 0);
}

TEST_F(FinalsPieces, ABracketOfFourMarksTheClubThatGoesOn) {
  auto* screen = show(make<WidgetLayer>());
  auto* euro = screen->add(make<CsFourToOneView>(fourToOne::kEuroKnockOut), 320, 500);
  Dictionary<CseuMatchVo> matches;
  CseuMatchVo& match = matches.need(1);
  match.setMatchId(7), match.setHomeScore(1), match.setVisitingScore(3), match.setHomeName("lions");
  euro->updateData(matches);
  step();
  EXPECT_EQ(node("tie 1")->find("result")->shownText(), "1:3");
  EXPECT_TRUE(has("away goes on") && shows("lions"));
  EXPECT_FALSE(has("home goes on"));
  // The match id stays 7, so this is a known match at 0:0, and the bracket shows a text in place
  // of the score.
  match.setHomeScore(0), match.setVisitingScore(0);
  euro->updateData(matches);
  EXPECT_EQ(node("tie 1")->find("result")->shownText(), texts::cseurocup("starsfinaltext6"));
  euro->updateData(Dictionary<CseuMatchVo>());
  EXPECT_FALSE(shows("lions"));
  // Both brackets name their nodes "tie 1" and so on, so the first must go before the second is
  // looked up.
  euro->remove();

  auto* team = screen->add(make<CsFourToOneView>(fourToOne::kTeamKnockOut), 320, 500);
  Dictionary<TeamMatchVo> teams;
  for (int place = 1; place <= 3; ++place) teams.need(place).setMatchId(place);
  // Tie 1 keeps its default status, tie 2 belongs to the own team, and tie 3 has ended with two
  // home goals, so it loses its open button.
  teams.at(2)->setMyHomeSatus(2);
  teams.at(3)->setMatchEndStatus(2);
  teams.at(3)->setHomeScore(2);
  team->updateData(teams);
  step();
  EXPECT_FALSE(static_cast<Widget*>(node("tie 1")->find("open"))->isTouchable())
      << "the match is running, and belongs to another team";
  EXPECT_TRUE(static_cast<Widget*>(node("tie 2")->find("open"))->isTouchable());
  EXPECT_FALSE(node("tie 3")->find("open"));
  EXPECT_TRUE(has("home goes on"));
}

TEST_F(FinalsPieces, TheLightBehindTheChampionKeepsTurningWhenResultsAreUpdated) {
  auto* screen = show(make<WidgetLayer>());
  auto* bracket = screen->add(make<CsFourToOneView>(fourToOne::kEuroSemiFinal), 320, 500);
  EXPECT_FALSE(has("champion light"));
  bracket->setAnima(true);
  bracket->updateData(Dictionary<CseuMatchVo>());
  step();
  const float before = node("champion light")->rotation();
  step(1);
  EXPECT_NE(node("champion light")->rotation(), before);
  bracket->setAnima(false);
  EXPECT_FALSE(has("champion light"));
}

// Records both callbacks in one list, 0 for a beginning and the match id for a view, so their
// order is checked too.
struct ViewHost : WidgetLayer {
  void view(const TeamMatchVo& match) { heard.push_back(match.getMatchId()); }
  void begin() { heard.push_back(0); }
  std::vector<int> heard;
};

TEST_F(FinalsPieces, ASingleMatchCountsDownAndCanThenBeSeen) {
  auto* host = show(make<ViewHost>());
  auto* row = host->add(make<MatchViewItem>(MatchViewKind{.inspires = true}), 320, 500);
  row->onView = {host, &ViewHost::view};
  row->onBegin = {host, &ViewHost::begin};
  const auto match = make<TeamMatchVo>();
  match->setRemaingTime(3), match->setType(1), match->setMyInspire(1);
  row->setData(match, MatchViewItem::Own::Visiting);
  EXPECT_TRUE(shows("???") && shows("0分03秒"));
  EXPECT_FALSE(has("score") || canTap("view") || canTap("inspire home"));
  EXPECT_TRUE(canTap("inspire visiting"));
  // The three seconds pass in server time; the steps only let the row notice it and report the
  // beginning once.
  SchedulerUtil::getInstance()->serverTime += 3;
  step(2);
  EXPECT_EQ(text("score"), "<;");
  match->setRemaingTime(0), match->setMatchId(4);
  match->setHomeScore(3), match->setVisitingScore(2), match->setPeraltyScore(1);
  row->setData(match, MatchViewItem::Own::Visiting);
  EXPECT_EQ(text("score"), "3:2");
  EXPECT_TRUE(shows(":2;") && shows(":1;"));
  press("view");
  EXPECT_EQ(host->heard, (std::vector{0, 4}));
}

}  // namespace
