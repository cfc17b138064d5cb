/*
 * Walks through a qualifying season from the home screen: search, picking, lineup, match and the
 * animation of the new rank. `enter` logs in with an optional script for the server, so a test can
 * begin at a later stage of the match. From there the tests press buttons and let game time pass,
 * and compare the screen with `club.qualifyingMatch` on the server and with the number of requests
 * sent. Answers and troubles set on `net()` stay in force for later requests, so a test that goes
 * on to a further step has to lift them itself.
 */
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Leagues/Qualifying/QualifyGetStarLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingAniLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLineupLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Scenes/Leagues/Qualifying/QualifyingMatchLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingPitch.h"
#include "Scenes/Leagues/Qualifying/QualifyingPlayerLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

using Trouble = TestNet::Trouble;

// A match can be missing in two ways: as an error code, or as a successful answer with status 0.
// The client has to treat both alike.
constexpr const char* kGone = R"({"code":9635,"msg":"比赛没有了"})";
constexpr const char* kNoMatch = R"({"code":200,"data":{"matchstatus":0}})";
// Scripts that put the server's match into a stage: status 1 is the search, 2 the picking and 3
// the lineup. They run either during `enter` or in the middle of a test through `onServer`.
constexpr const char* kSearch = "club.qualifyingMatch.status = 1";
constexpr const char* kMyPick = "club.qualifyingMatch.status = 2";
constexpr const char* kTheirPick = "merge(club.qualifyingMatch, {status = 2, myTurn = false, since = now() + 10})";
// Both ranges include their ends, so each side has eleven players and place n of `mine` holds
// player 10030200 + n. Later expectations such as 10030210 for place 10 depend on this.
constexpr const char* kLineup =
    "merge(club.qualifyingMatch, {status = 3, mine = range(10030201, 10030211), theirs = range(10030301, 10030311)})";

class QualifyingSeason : public HomeTest {
 protected:
  // Starts again from the login, so one test can call it for several cases. `prepare` is handed
  // over with the login, before the hub asks for the state of the match.
  void enter(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    Launcher::useScript();
    openHome();
    AuditUtil::getInstance()->setResFlag(1);
    press("match001");
    step(0.5f);
    press("qualifying1");
  }
  template <class S>
  static bool isOn() {
    return as<S>(LayerController::getInstance()->getCurLayer());
  }
  // Looks before each half second and once more at the end: 4 seconds allow up to 8 steps, and a
  // layer that is already in front costs no time.
  template <class S>
  bool comesTo(int seconds) {
    for (int i = 0; i < seconds * 2 && !isOn<S>(); ++i) step(0.5f);
    return isOn<S>();
  }
  // `name` is a format with one number for the places 1 to 5. A star that has been faded out may
  // still exist as a node, so its opacity has to be above zero to count.
  int starsShown(const char* name) {
    int stars = 0;
    for (int i = 1; i <= 5; ++i) stars += has(formatted(name, i)) && node(formatted(name, i))->opacity() > 0;
    return stars;
  }
  std::string pictureOf(const std::string& name) { return node<ImageView>(name)->pictureName(); }
  int playerOn(const std::string& card) { return node<CardSmallItem>(card)->item()->playerVo.getPlayerId(); }

  // Picks the best players who are still free.
  void pick(int count) {
    // Waits up to 20 seconds (40 half steps) until the button is there and no tip covers the page.
    for (int i = 0; i < 40 && (!has("btn") || has("tipPanel")); ++i) step(0.5f);
    for (int place = 1; place <= 25 && count > 0; ++place) {
      // An owner's mark means that one of the clubs has already taken this player, so the place is
      // passed over without using up `count`.
      if (has(formatted("owner %d", place))) continue;
      tap(formatted("pool %d", place));
      --count;
    }
    press("btn");
  }
  // The drag takes a starting point and a distance, so the target is turned into a difference. The
  // pause afterwards gives the save time to reach the server, which callers inspect next.
  void swapPlaces(int first, int second) {
    auto& pitch = *node<QualifyingPitch>("pitch");
    const Vec from = pitch.toWorld(pitch.placeOf(first));
    dragAt(from, pitch.toWorld(pitch.placeOf(second)) - from);
    step(0.3f);
  }
};

TEST_F(QualifyingSeason, ThePlayerIsMatchedPicksHisElevenPlaysAndGainsAStar) {
  enter();
  EXPECT_TRUE(shows("第3赛季"));
  EXPECT_EQ(starsShown("star2_%d"), 2);
  press("match");
  EXPECT_EQ(net().last("2279")["type"], "1");
  ASSERT_TRUE(waitFor("vs", 8));
  step(1);
  EXPECT_TRUE(shows("绿洲巡游者\nA.2"));
  ASSERT_TRUE(comesTo<QualifyingPlayerLayer>(4));

  // One pick and then five times two make eleven players in six turns, hence six requests.
  for (const int count : {1, 2, 2, 2, 2, 2}) pick(count);
  EXPECT_EQ(net().count("2280"), 6);
  ASSERT_TRUE(comesTo<QualifyingLineupLayer>(6));

  // Lua lists count from 1, as the places on the pitch do, so no shift is needed between `mine[1]`
  // and place 1.
  const int keeper = onServer("club.qualifyingMatch.mine[1]").asInt();
  swapPlaces(1, 9);
  EXPECT_EQ(onServer("club.qualifyingMatch.mine[9]").asInt(), keeper);
  EXPECT_EQ(net().last("2282")["alternate"], "");
  press("back");
  press("nzs_icon1");
  // Both answers lead back to the lineup, but the server's tactic changes only after "ok". The
  // choice outlives "cancel": the second round confirms it without pressing the icon again.
  for (const char* answer : {"cancel", "ok"}) {
    press("back");
    EXPECT_NE(onServer("club.qualifyingTactic.type").asInt(), 1);
    press(answer);
    EXPECT_TRUE(canTap("start")) << answer;
    press("back");
  }
  EXPECT_EQ(onServer("club.qualifyingTactic.type").asInt(), 1);
  // The tactic for qualifying matches is stored apart from the club's usual one, which must keep
  // its value.
  EXPECT_EQ(onServer("club.tactic.type").asInt(), 2);
  press("back");

  press("start");
  EXPECT_TRUE(shows("正在等待对手"));
  EXPECT_FALSE(canTap("start"));
  for (const char* button : {"tiaoguo000", "jieshu000"}) {
    ASSERT_TRUE(waitFor(button, 8));
    press(button);
  }
  ASSERT_TRUE(comesTo<QualifyGetStarLayer>(2));
  // One request left the player waiting for his opponent, and the next one brought the match.
  EXPECT_EQ(net().count("2284"), 2);
  ASSERT_TRUE(waitFor("back", 3));
  EXPECT_EQ(starsShown("filled%d"), 3);
  press("back");
  EXPECT_EQ(net().count("2289"), 1);
  EXPECT_EQ(starsShown("star2_%d"), 3);
}

TEST_F(QualifyingSeason, AClubThatWasFoundedByThePlayerIsInNoMatchBeforeItsFirst) {
  playAs(Account::Newcomer);
  // In Lua `a and b` yields b when a holds, so the expression founds the club first and then
  // returns the status. The order matters, because the question is about a club that has just come
  // into being.
  EXPECT_EQ(onServer("(ask(1003, {clubId = 5}) and ask(2278).matchstatus)"), 0);
}

TEST_F(QualifyingSeason, TheRankingHasTenPlacesAndTheAwardsShowTheirRanks) {
  enter();
  press("ranking");
  EXPECT_TRUE(shows("S3.赤岭流浪者"));
  // The list keeps its ten rows even when fewer clubs are ranked; a row without a club is marked
  // as vacant.
  EXPECT_EQ(node<RowList>("ranks")->count(), 10u);
  EXPECT_TRUE(has("vacant"));
  press("awards");
  EXPECT_TRUE(shows("6/10"));
  EXPECT_FALSE(shows("赤岭流浪者"));
  picture("qualifying-awards.png");
  notifications::post("HidePeakAwardPop");
  EXPECT_FALSE(has("awards"));
}

TEST_F(QualifyingSeason, ANewSeasonIsAnnouncedOnceWhicheverWayLeadsToTheHub) {
  // A finished season left in `last` makes the announcement due. Its 12 stars in grade 6 are shown
  // as the number x12.
  const std::string newSeason = "club.qualifying.last = {grade = 6, level = 1, star = 12}";
  enter(newSeason);
  EXPECT_TRUE(shows("x12"));
  // The first skip passes from the old season's rank to the second title, and the next one opens
  // the hub.
  press("skip");
  EXPECT_TRUE(has("title2"));
  EXPECT_FALSE(shows("x12"));
  press("skip");
  ASSERT_TRUE(isOn<QualifyingLayer>());
  EXPECT_EQ(pictureOf("duanwei"), "q_duanwei4_2.png");

  // Makes the announcement due again while the hub is already open, so that this time the way back
  // from the search has to show it.
  onServer(newSeason);
  press("match");
  EXPECT_FALSE(has("cancel"));
  // Going back before the cancel button exists must not end the search, so the button still has to
  // appear afterwards.
  back();
  ASSERT_TRUE(waitFor("cancel", 4));
  back();
  step(0.5f);
  ASSERT_TRUE(isOn<QualifyingAniLayer>());
  // Nothing is skipped this time: the announcement has to reach the hub by itself.
  ASSERT_TRUE(comesTo<QualifyingLayer>(6));
  step(0.5f);
  press("back");
  // A single press must leave no sub layer behind, which shows that the announcement did not stack
  // a second hub upon the first.
  EXPECT_FALSE(LayerController::getInstance()->getCurSubLayer());
}

TEST_F(QualifyingSeason, TheSearchForAnOpponentSurvivesAFailedPollAndAFailedCancellation) {
  enter();
  net().trouble("2277", Trouble::Refused);
  press("match");
  ASSERT_TRUE(waitFor("cancel", 4));
  net().trouble("2279", Trouble::Refused);
  // Holding the answers keeps the cancellation open while a poll falls due. Once its refusal
  // arrives, polling has to go on, or the opponent would never be shown.
  net().hold();
  tap("cancel");
  step(3);  // past the tick of the next poll
  net().trouble("2277", Trouble::None);
  net().release();
  EXPECT_TRUE(waitFor("vs", 3));
}

TEST_F(QualifyingSeason, ASearchWhoseResponseWasLostStillLeadsToTheMatch) {
  enter();
  // With `Lost` the server carries out the request and only the response disappears. The search is
  // therefore running, and the client has to find that out by asking for the state.
  net().troubleOnce("2279", Trouble::Lost);
  press("match");
  EXPECT_TRUE(waitFor("vs", 12));
}

TEST_F(QualifyingSeason, APickedPlayerCanBePutBackUntilThePickIsConfirmed) {
  // Turn 2 grants two picks, and player 10030410 already belongs to the opponent.
  enter(std::string(kMyPick) + " merge(club.qualifyingMatch, {turn = 2, theirs = {10030410}})");
  net().answer("2277", R"({"code":200,"data":{"matchstatus":2,"remainTime":30,"turn":2,"myFirst":1,"isMyTurn":1,
    "myDan1":1,"myDan2":1,"oppoDan1":6,"oppoStar":7,"oppoIcon":3,
    "playerList":"10030202,10030210,10030410,10030201","oppositionsPlayersIds":"10030410"}})");
  LayerController::getInstance()->replaceSubLayer(make<QualifyingPlayerLayer>());
  step(0.5f);
  // The answer lists four players, so the pool ends at place 4.
  EXPECT_FALSE(has("pool 5"));
  // In grade 6 the stars are shown as a number instead of as pictures.
  EXPECT_EQ(text("star_num2"), "x7");
  // The pool has an order of its own, different from that of `playerList`, so a player's place has
  // to be looked up before each tap. The result is 0 if he is in none of the four places.
  const auto place = [&](int playerId) {
    for (int i = 1; i <= 4; ++i)
      if (playerOn(formatted("pool %d", i)) == playerId) return i;
    return 0;
  };
  // Taps a point on the screen, so the touch meets whatever lies on top there. That is how the tip
  // can swallow the first one.
  const auto take = [&](int playerId) { tapAt(seen::area(*node(formatted("pool %d", place(playerId)))).middle()); };
  EXPECT_LT(place(10030210), place(10030202));
  take(10030202);
  EXPECT_EQ(text("lab_num"), "0/2") << "while the tip is up";
  step(2);
  // The opponent's player cannot be taken, and a second tap on 10030202 neither adds him twice nor
  // puts him back, so the count is 1.
  for (const int playerId : {10030410, 10030202, 10030202}) take(playerId);
  EXPECT_EQ(text("lab_num"), "1/2");
  EXPECT_FALSE(canTap("btn"));
  take(10030210);
  // Both places are filled by 10030202 and 10030210 at this point. Tapping the first of them frees
  // it, and 10030201 then moves in there, which makes him playerA while 10030210 stays playerB.
  take(10030201);
  tap("taken 1");
  take(10030201);
  net().trouble("2280", Trouble::Refused);
  press("btn");
  EXPECT_EQ(net().last("2280")["playerA"], "10030201");
  EXPECT_EQ(net().last("2280")["playerB"], "10030210");
  EXPECT_EQ(text("lab_num"), "0/2") << "after a refusal the pick is offered again";
  take(10030202);
  EXPECT_EQ(text("lab_num"), "1/2");
}

TEST_F(QualifyingSeason, PickingContinuesAfterAFailedEntryAndAFailedPoll) {
  enter();
  onServer(kMyPick);
  press("back");
  net().trouble("2277", Trouble::Refused);
  press("qualifying1");
  // The picking opens although the entry's poll was refused; the pool fills as soon as a later
  // poll succeeds.
  ASSERT_TRUE(isOn<QualifyingPlayerLayer>());
  net().trouble("2277", Trouble::None);
  ASSERT_TRUE(waitFor("pool 25", 6));
  net().trouble("2277", Trouble::Refused);
  pick(1);
  // A turn with a single pick sends 0 in place of the second player.
  EXPECT_EQ(net().last("2280")["playerB"], "0");
  net().trouble("2277", Trouble::None);
  step(6);
  EXPECT_EQ(text("lab_num"), "0/2");
}

TEST_F(QualifyingSeason, EitherClubCanGiveUpTheMatch) {
  enter(kMyPick);
  press("back");
  press("cancel");
  EXPECT_EQ(net().count("2281"), 0);
  press("back");
  press("ok");
  ASSERT_TRUE(isOn<QualifyingLayer>());
  // Giving up costs a star: the veteran starts with two.
  EXPECT_EQ(starsShown("star2_%d"), 1);

  enter(kTheirPick);
  // Opens the player's own question whether to give up. It has to disappear together with the page
  // when the opponent escapes first.
  press("back");
  net().answer("2277", R"({"code":200,"data":{"matchstatus":2,"escape":2}})");
  ASSERT_TRUE(comesTo<QualifyingLayer>(6));
  EXPECT_TRUE(shows("对手已经逃跑"));
  EXPECT_FALSE(has("ok"));
}

TEST_F(QualifyingSeason, AMatchThatNoLongerExistsLeadsBackToTheHub) {
  const struct {
    const char *state, *answer;
  } cases[] = {{kSearch, kGone},    {kTheirPick, kGone},    {kLineup, kGone},
               {kSearch, kNoMatch}, {kTheirPick, kNoMatch}, {kLineup, kNoMatch}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.state);
    enter(one.state);
    ASSERT_FALSE(isOn<QualifyingLayer>());
    net().answer("2277", one.answer);
    EXPECT_TRUE(comesTo<QualifyingLayer>(6));
    // No start may be requested for a match that is gone, even if the player was already at the
    // lineup.
    EXPECT_EQ(net().count("2284"), 0);
    net().answer("2277", "");
  }
}

TEST_F(QualifyingSeason, APlayerWhoMissesThePickingContinuesAtTheLineup) {
  for (const char* state : {kSearch, kTheirPick}) {
    SCOPED_TRACE(state);
    enter(state);
    ASSERT_FALSE(isOn<QualifyingLineupLayer>());
    // The server moves on while the client is still searching or waiting for the other side, so
    // the next poll has to take it past the picking.
    onServer(kLineup);
    EXPECT_TRUE(comesTo<QualifyingLineupLayer>(6));
  }
}

TEST_F(QualifyingSeason, TheLineupCanAlwaysBeLeftAfterFailedRequests) {
  for (const char* failing : {"2277", "2284"}) {
    SCOPED_TRACE(failing);
    // Dating the stage back by 85 seconds brings its end near, so the match falls due during the
    // wait below.
    enter(std::string(kLineup) + " club.qualifyingMatch.since = now() - 85");
    ASSERT_TRUE(isOn<QualifyingLineupLayer>());
    net().trouble(failing, Trouble::Refused);
    ASSERT_TRUE(comesTo<QualifyingLayer>(40));
    step(0.5f);
    press("back");
    // Lifts the first trouble before refusing the poll, because `failing` may be the start
    // request, which must not stay refused for the second entry.
    net().trouble(failing, Trouble::None);
    net().trouble("2277", Trouble::Refused);
    press("qualifying1");
    EXPECT_TRUE(isOn<QualifyingLayer>()) << "after a failed entry";
    net().trouble("2277", Trouble::None);
  }
}

TEST_F(QualifyingSeason, TheConfirmationOfATacticClosesWhenTheMatchStarts) {
  enter(std::string(kLineup) + " club.qualifyingMatch.since = now() - 75");
  net().answer("2284", R"({"code":200,"data":{"prepare":3,"grade":4,"level":2,"star":1,"win":0}})");
  // Leaves the question about the changed tactic open, so the match begins underneath it without a
  // press on start.
  for (const char* button : {"back", "nzs_icon1", "back"}) press(button);
  EXPECT_TRUE(has("cancel"));
  ASSERT_TRUE(comesTo<QualifyGetStarLayer>(40));
  EXPECT_FALSE(has("cancel"));
}

TEST_F(QualifyingSeason, AMoveDuringASaveIsSavedAfterwards) {
  enter(kLineup);
  press("赤岭流浪者旧友");
  EXPECT_TRUE(shows("三名赤岭流浪者球员"));
  auto& pitch = *node<QualifyingPitch>("pitch");
  press("formations");
  EXPECT_FALSE(has("赤岭流浪者旧友"));
  // Keeps the first save unanswered, so that the second move happens while it is still under way.
  net().hold();
  swapPlaces(1, 9);
  // The touch goes straight to the pitch, since the loading sign would block a finger.
  const Vec from = pitch.toWorld(pitch.placeOf(2)), to = pitch.toWorld(pitch.placeOf(10));
  Touch touch;
  touch.start = touch.now = from;
  pitch.touchBegan(touch);
  touch.now = to;
  pitch.touchMoved(touch);
  pitch.touchEnded(touch);
  // The second move must wait for the open save; its own request follows after the release and
  // carries the newer order.
  EXPECT_EQ(net().count("2282"), 1);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("2282"), 2);
  EXPECT_EQ(onServer("club.qualifyingMatch.mine[2]").asInt(), 10030210);
}

TEST_F(QualifyingSeason, AMoveThatDidNotReachTheServerIsSavedAgain) {
  enter(kLineup);
  const int keeper = onServer("club.qualifyingMatch.mine[1]").asInt();
  // The request never reaches the server, so the order there changes only if the client sends it
  // again by itself.
  net().troubleOnce("2282", Trouble::NoConnection);
  swapPlaces(1, 9);
  step(3);
  EXPECT_EQ(onServer("club.qualifyingMatch.mine[9]").asInt(), keeper);
  // Here the server has the new order but the client cannot know it and reloads the club. The slow
  // 1001 stretches that reload over the next move.
  net().troubleOnce("2282", Trouble::Lost);
  net().setSlow("1001", 120);
  swapPlaces(2, 10);
  swapPlaces(3, 11);  // while no order can be sent, since the club is being reloaded
  step(3);
  EXPECT_EQ(onServer("club.qualifyingMatch.mine[3]").asInt(), 10030211);
}

TEST_F(QualifyingSeason, RepeatedSavesWithoutAResponseDoNotKeepTheMatchFromStarting) {
  enter(kLineup);
  net().trouble("2282", Trouble::Lost);
  net().setSlow("1001", 90);
  swapPlaces(1, 9);
  step(3);
  // Drops the first save and the reload it caused from the counts, so a 1001 counted from here on
  // would be a further one.
  net().forget();
  step(10);
  EXPECT_GT(net().count("2282"), 5);
  EXPECT_EQ(net().count("1001"), 0) << "the club is long";
  press("start");
  EXPECT_GT(net().count("2284"), 0);
}

TEST_F(QualifyingSeason, AMatchThatCannotBeShownStillShowsItsResult) {
  enter(kLineup);
  // The answer holds the new rank but no match to show, so the start has to lead straight to the
  // result.
  net().answer("2284", R"({"code":200,"data":{"prepare":3,"grade":4,"level":2,"star":1,"win":0}})");
  press("start");
  ASSERT_TRUE(comesTo<QualifyGetStarLayer>(2));
  EXPECT_EQ(pictureOf("title"), "q_lab5.png");
}

TEST_F(QualifyingSeason, EachAnimationEndsAtTheNewRankAndCanBeLeft) {
  struct Rank {
    int grade, level, star;
  };
  // Levels count down to 1 within a grade: a win at grade 2, level 1 leads to grade 3, level 5.
  // From grade 6 on a single star is lit and the number beside it tells the amount, as in x9 for
  // nine stars.
  const struct {
    int win;
    Rank before, after;
    int filled;
    const char *plate, *count = "";
  } cases[] = {{4, {4, 2, 1}, {4, 2, 3}, 3, "q_dan4_2.png"},       {1, {2, 2, 3}, {2, 1, 1}, 1, "q_dan2_1.png"},
               {4, {2, 1, 2}, {3, 5, 1}, 1, "q_dan3_5.png"},       {0, {3, 5, 0}, {2, 1, 2}, 2, "q_dan2_1.png"},
               {0, {4, 2, 2}, {4, 2, 1}, 1, "q_dan4_2.png"},       {0, {1, 2, 2}, {1, 2, 2}, 2, "q_dan1_2.png"},
               {1, {4, 2, 5}, {4, 2, 5}, 5, "q_dan4_2.png"},       {1, {5, 1, 5}, {6, 1, 1}, 1, "q_dan6_0.png", "x1"},
               {1, {6, 1, 8}, {6, 1, 9}, 1, "q_dan6_0.png", "x9"}, {0, {6, 1, 0}, {5, 1, 4}, 4, "q_dan5_1.png"}};
  const auto record = [](Rank rank, int win) {
    QualifyingInfoVo info;
    info.setDan1(rank.grade);
    info.setDan2(rank.level);
    info.setStar(rank.star);
    info.setWin(win);
    qualifying::completeFromTable(info);
    return info;
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(&one - cases);
    // Resets the counts so that the single 2289 expected below belongs to this case alone.
    net().forget();
    auto* screen = show(make<QualifyGetStarLayer>(StarChange{record(one.before, 0), record(one.after, one.win)}));
    ASSERT_TRUE(waitFor("back", 8));
    step(1);
    EXPECT_EQ(starsShown("filled%d"), one.filled);
    EXPECT_EQ(pictureOf("plate"), one.plate);
    EXPECT_EQ(screen->find("count")->shownText(), one.count);
    // The request goes out without a press on back, once per animation.
    EXPECT_EQ(net().count("2289"), 1);
  }
}

}  // namespace
