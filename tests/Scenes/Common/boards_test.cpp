/*
 * Drives the shared boards, tickers, rule pops and countdowns through a shown screen, apart from
 * the prize bar, whose arithmetic is checked without one. BoardHost supplies the callbacks: some
 * fill rows and lines, the others log what they hear. Most checks depend on time, so the steps
 * between them are chosen to fall between two changes and not on one.
 */
#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Common/Boards/ChestBar.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Leagues/Cups/CupMatchRulesPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/richtext.h"
#include "tests/driver/game_test.h"
#include "tests/driver/night.h"

namespace {

using Boards = GameTest;

// All events share one log and are told apart by sign: a claim adds its positive id, a jump its
// negated target and an idle strip 0.
struct BoardHost : WidgetLayer {
  void claimed(const Claim& claim) { heard.push_back(claim.id); }
  void went(const Claim& claim) { heard.push_back(-claim.jump); }
  void showNumber(Widget& line, size_t index) { line.add(make<TextView>(formatted("line %d", int(index))), 50, 15); }
  void showRank(Widget& row, size_t index) { showPlace(row, static_cast<int>(index) + 1); }
  void idle() { heard.push_back(0); }
  std::vector<int> heard;
};

TEST(ChestBar, ThePrizeBarFillsByItsRule) {
  // With steps, each chest gets an equal share of the bar. From zero there are five shares of 20%,
  // and 45 lies halfway between 30 and 60, so 2.5 shares give 50. From the first chest there are
  // four of 25%, so 1.5 give 37.5. Straight is 45 / 150 = 30%. Results stay within 0 and 100.
  const Chest chests[] = {{1, 10}, {2, 30}, {3, 60}, {4, 100}, {5, 150}};
  const struct {
    ChestRule rule;
    long long have;
    float percent;
  } cases[] = {
      {ChestRule::StepsFromZero, 5, 10}, {ChestRule::StepsFromZero, 45, 50},     {ChestRule::StepsFromZero, 999, 100},
      {ChestRule::StepsFromFirst, 9, 0}, {ChestRule::StepsFromFirst, 45, 37.5f}, {ChestRule::Straight, 45, 30},
      {ChestRule::Straight, -3, 0}};
  for (const auto& [rule, have, percent] : cases) EXPECT_FLOAT_EQ(chestPercent(rule, chests, have), percent) << have;
  // The last argument sets the number of places, so a share is 20% although there are three
  // chests: 20 is 1.5 shares, or 30%.
  EXPECT_FLOAT_EQ(chestPercent(ChestRule::StepsFromZero, std::span(chests, 3), 20, 5), 30) << "two places are free";
  // Two chests at 0 leave steps without width, which must count as reached and not divide by zero:
  // two of three shares are 66.67%.
  const Chest alike[] = {{1, 0}, {2, 0}, {3, 10}};
  EXPECT_NEAR(chestPercent(ChestRule::StepsFromZero, alike, 0), 66.67f, 0.01f);
}

TEST_F(Boards, AListOfAwardsClaimsThemOpensTheirScreensAndDrawsOnlyVisibleRows) {
  auto* host = show(make<BoardHost>());
  auto* list = host->add(make<ClaimList>(ClaimKind{.goods = {.across = 4, .down = 100}}, Size{570, 700}));
  list->onClaim = {host, &BoardHost::claimed};
  list->onGo = {host, &BoardHost::went};
  std::vector<Claim> claims{
      {1, ClaimState::Ready}, {2, ClaimState::Locked}, {.id = 3, .jump = 8}, {4, ClaimState::Taken}};
  // Five goods at four across need a second line, which the height of row 2 below has to allow
  // for.
  claims[1].goods.assign(5, make<GoodsVo>());
  for (int id = 5; id <= 500; ++id) claims.push_back({id, ClaimState::Unknown});
  list->show(claims);
  // There are 500 claims, but only the rows in view exist as nodes.
  EXPECT_EQ(list->inner()->children().size(), 5u);
  EXPECT_EQ(node("row 2")->height(), 230);
  for (const char* dead : {"claim 2", "claim 4", "claim 5"}) EXPECT_FALSE(node<Widget>(dead)->isTouchable()) << dead;
  tap("claim 1");
  tap("claim 3");
  EXPECT_EQ(host->heard, (std::vector{1, -8}));
  EXPECT_EQ(list->countReady(), 1);
  list->markTaken(1);
  step();
  EXPECT_EQ(list->countReady(), 0);
  EXPECT_FALSE(node<Widget>("claim 1")->isTouchable());
  list->scrollToEnd();
  EXPECT_EQ(list->inner()->children().size(), 6u);
  EXPECT_TRUE(has("claim 500"));
  list->show({{7, ClaimState::Ready}});
  list->inner();
  EXPECT_TRUE(canTap("claim 7"));
}

TEST_F(Boards, ARankingOpensAtTheRequestedRow) {
  auto* host = show(make<BoardHost>());
  auto* board = host->add(make<RankBoard>(RankKind{.tabs = {{1, "rankRow.json"}}, .emptyPicture = "ph_wu.png"},
                                          Size{540, 300}, RankBoard::Fill(host, &BoardHost::showRank)));
  // The second argument is a row index counted from 0. Row 41 exists and row 38 does not, so rows
  // before the requested one are not built.
  board->show(100, 40);
  EXPECT_TRUE(board->rows(1).row(41));
  EXPECT_FALSE(board->rows(1).row(38));
  EXPECT_FALSE(has("empty"));
  // With no ranks the requested row 3 does not exist, and the empty picture must appear instead.
  board->show(0, 3);
  EXPECT_TRUE(has("empty"));
}

TEST_F(Boards, OnlyAnotherTabsRanksBeginAtTheTop) {
  auto* host = show(make<BoardHost>());
  auto* board = host->add(make<RankBoard>(RankKind{.tabs = {{1, "rankRow.json"}, {2, "rankRow.json"}}}, Size{540, 300},
                                          RankBoard::Fill(host, &BoardHost::showRank)));
  board->show(100);
  board->rows(1).scrollTo(50);
  const float before = board->rows(1).innerPosition().y;
  // The same tab is filled again, so the scroll position wins over the requested row 3.
  board->show(100, 3);  // the player has come back from another screen
  EXPECT_EQ(board->rows(1).innerPosition().y, before);
  board->choose(2);
  board->show(100);
  EXPECT_EQ(board->rows(2).percent(), 0);
}

TEST_F(Boards, ATickerRollsOnlyWhatDoesNotFit) {
  auto* host = show(make<BoardHost>());
  auto* ticker =
      host->add(make<Ticker>(Size{300, 60}, TickerKind{.lines = 2}, Ticker::Fill(host, &BoardHost::showNumber)));
  // Two lines share a height of 60, so visible ones lie near 0 and 30, and the margin of 1 absorbs
  // rounding. Only the last character is kept, which identifies a line while its index has one
  // digit.
  const auto inView = [&] {
    std::string lines;
    for (const Ref<Node>& line : ticker->children())
      if (line->position().y > -1 && line->position().y < 31) lines += line->children()[0]->shownText().back();
    return lines;
  };
  ticker->setCount(2);
  step(10);
  EXPECT_EQ(inView(), "01");
  ticker->setCount(3);
  step(1.5f);
  for (const char* lines : {"01", "12", "20", "01"}) {
    EXPECT_EQ(inView(), lines);
    step(2);
  }
  EXPECT_EQ(ticker->children().size(), 3u);
}

TEST_F(Boards, NoticesCrossAStripOneAfterTheOther) {
  auto* host = show(make<BoardHost>());
  auto* strip = host->add(make<TickerStrip>(Size{300, 40}, StripKind{.speed = 100, .most = 1}));
  strip->onIdle = {host, &BoardHost::idle};
  const Ref<Node> notices[] = {make<Panel>(100.0f, 20.0f), make<Panel>(100.0f, 20.0f), make<Panel>(100.0f, 20.0f)};
  for (const Ref<Node>& notice : notices) strip->push(notice);
  // A notice enters at 300 and moves 100 a second, so it is at 100 after two seconds. It has left
  // after four, having covered 300 plus its own width of 100. The second then starts and is at 200
  // after five, and the strip falls idle at eight.
  step(2);
  EXPECT_NEAR(notices[0]->position().x, 100, 4);
  EXPECT_FALSE(notices[1]->parent());
  step(3);
  EXPECT_FALSE(notices[0]->parent());
  EXPECT_NEAR(notices[1]->position().x, 200, 8);
  step(3.5f);  // the third notice was one too many and has been dropped
  EXPECT_EQ(host->heard, std::vector{0});

  auto* again = host->add(make<TickerStrip>(Size{300, 40}, StripKind{.seconds = 2, .repeatsLast = true}));
  again->push(notices[2]);
  // Crossing 400 in two seconds means 200 a second. The repeat begins at two seconds and is at 100
  // one second later.
  step(3);
  EXPECT_NEAR(notices[2]->position().x, 100, 12);
}

TEST_F(Boards, ARuleIsShownToItsLastCharacter) {
  constexpr int kWithAFullStopBehindAFullLine = 79;
  show(make<Layer>());
  CommonRulePop::show(kWithAFullStopBehindAFullLine);
  // The last child is the end of the text. Its right edge is compared with that of the enclosing
  // list in world coordinates, as the two have different parents.
  const Node* line = node<RichTextView>("四、人气达到目标时，所有球迷都能领取福袋。")->children().back().get();
  const Node* list = line;
  while (list && !as<ListView>(list)) list = list->parent();
  ASSERT_TRUE(list);
  EXPECT_LE(line->toWorld({line->size().width, 0}).x, list->toWorld({list->size().width, 0}).x);
}

TEST_F(Boards, RulePagesChangeByTheirTabsAndCloseBesideThem) {
  show(make<Layer>());
  ClanRulePop::show(ClanRulePop::Lease);
  EXPECT_TRUE(has("clan_rule2.png"));
  EXPECT_FALSE(canTap("page 2"));
  tap("page 4");
  EXPECT_TRUE(has("clan_rule4.png"));
  EXPECT_FALSE(has("clan_rule2.png"));
  tapAt({5, 5});
  EXPECT_FALSE(has("page 1"));

  CupMatchRulesPop::show();
  EXPECT_TRUE(has("matchrule_league.png"));
  tap("page 4");
  // Neither the chosen tab nor the middle of the page may close this pop or change its page.
  tapAt(node("page 4")->toWorld({20, 20}));
  tapAt(stage::window().middle());
  EXPECT_TRUE(has("matchrule_lianmeng.png"));
  EXPECT_FALSE(has("matchrule_league.png"));
  back();
  EXPECT_FALSE(has("page 1"));
}

TEST_F(Boards, APictureOfRulesClosesAtAnyTapAndAnUnknownOneAutomatically) {
  show(make<Layer>());
  const Weak<Pop> letter = ActivityPop::show(ActivityPop::kNewPlayerLetter), unknown = ActivityPop::show(126);
  step(1.1f);
  EXPECT_FALSE(unknown);
  EXPECT_TRUE(shows(user().teamInfo.getTeamName()));
  tapAt(stage::window().middle());
  EXPECT_FALSE(letter);
}

TEST_F(Boards, TheCountdownOfAnEventRunsOnWhileItIsHiddenAndStopsAtZero) {
  auto* host = show(make<Layer>());
  const auto timer = make<BashenTimer>();
  startClock();
  // 90061 seconds are 1 day, 1 hour, 1 minute and 1 second. The server clock moves on an hour
  // before the timer is shown, which leaves 1 day, 0 hours, 1 minute and 1 second.
  timer->start(90061, BashenTimer::Plain);
  SchedulerUtil::getInstance()->serverTime += 3600;
  host->add(timer, 300, 300);
  EXPECT_TRUE(shows("1天00时01分01秒"));
  timer->start(2, 4);
  step(1.1f);
  EXPECT_TRUE(shows("活动剩余：0天00时00分01秒"));
  step(5);
  EXPECT_TRUE(shows("活动剩余：0天00时00分00秒"));
}

}  // namespace
