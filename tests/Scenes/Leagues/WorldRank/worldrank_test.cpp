/*
 * Drives the world ranking screen against a test server, through sparring, worship, the shop, the
 * awards and real challenges. Tests usually walk in with Lua that prepares the club, press buttons
 * by name, and then compare labels, the shared user data and the requests that were sent. Requests
 * are told apart by their command number, so a count shows whether the screen loaded its list once
 * or again.
 */
#include <set>

#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/driver/night.h"

namespace {

struct WorldRank : ModeTest {
  void walkIn(const std::string& prepare = "") { ModeTest::walkIn("wr001", prepare); }
  static int points() { return user().teamInfo.getScore(); }
};

TEST_F(WorldRank, PointsOfPractiseMatchesAndWorshipAreSpentInTheShop) {
  // The numbers below follow from these two. The first spar takes 1 of the 4 energy and brings 10
  // points, the series of three takes the other 3 and brings 30, which makes 140 points and no
  // energy. Worship adds 50 and the purchase takes 120, hence 190 and then 70.
  walkIn("club.jingli = 4 club.score = 100");
  picture("world-rank.png");
  press("spar");
  EXPECT_TRUE(shows("获得积分 10"));
  picture("world-rank-spar.png");
  press("qiecuo3");
  EXPECT_EQ(net().last("2061")["matchCount"].asString(), "3");
  // The series has to meet the same club as the single spar before it.
  EXPECT_EQ(net().last("2061")["oppUid"], net().last("1567")["oppUid"]);
  EXPECT_FALSE(has("qiecuo2")) << "no energy is left for a series";
  press("queding");
  EXPECT_EQ(text("energy"), "0");
  EXPECT_EQ(points(), 140);

  node<ScrollView>("clubs")->scrollToTop();
  step(0.1f);
  press("worship");
  EXPECT_EQ(text("own points"), "当前积分：190");
  EXPECT_FALSE(node<Widget>("worship")->isTouchable());

  press("btn_text_jfsc");
  press("buy 101005");
  press("back");
  EXPECT_EQ(text("own points"), "当前积分：70");
  EXPECT_EQ(net().count("1027"), 1) << "only a challenge changes the list";
}

TEST_F(WorldRank, AClubCanBeWorshippedAgainTheNextDay) {
  walkIn();
  const auto showFirst = [this] {
    node<ScrollView>("clubs")->scrollToTop();
    step(0.1f);
  };
  showFirst();
  press("worship");
  EXPECT_FALSE(node<Widget>("worship")->isTouchable());
  passMidnight(*this);
  showFirst();
  EXPECT_TRUE(node<Widget>("worship")->isTouchable());
}

TEST_F(WorldRank, TheFirstClubCanOnlySparUntilMonday) {
  walkIn("club.worldRank.rank, club.score, club.deedsToday.ranking = 1, 0, 0");
  EXPECT_FALSE(has("challenge"));
  press("spar");
  EXPECT_EQ(onServer("club.deedsToday.ranking"), 1) << "daily tasks count it";
  press("queding");
  // The screen is left and entered again, so that it is built after the clock has moved.
  press("back");
  setTime("2026-03-09 10:00:00");
  press("wr001");
  EXPECT_TRUE(has("challenge"));
  // The score began at 0: the spar brought 10, and each of the five days 985.
  EXPECT_EQ(points(), 10 + 5 * 985) << "five days at the first rank";
  EXPECT_EQ(onServer("club.mailGoods[1033]"), onServer("ask(1033)[1].propList"));
}

TEST_F(WorldRank, ListsEachClubOnce) {
  // For a name that is already in the set, insert gives false in second, so a duplicate fails
  // together with its rank.
  const auto expectNoneTwice = [this] {
    std::set<std::string> names;
    for (const Json::Value& club : onServer("ask(1027).list"))
      EXPECT_TRUE(names.insert(club["name"].asString()).second) << club["name"] << " at rank " << club["rank"];
    EXPECT_EQ(names.size(), 12) << "the best three, the player's club, and four on each side of it";
  };
  playAs(Account::Newcomer);
  expectNoneTwice();
  // In older versions, new clubs began at rank 60. This one has beaten the club at rank 58.
  playAs(Account::Newcomer, "club.worldRank.rank, club.worldRankMoved = 58, {[60] = 58}");
  setTime("2026-03-05 10:00:00");
  expectNoneTwice();
}

TEST_F(WorldRank, TheListIsReloadedAfterAChallenge) {
  walkIn();
  press("challenge");
  watchMatchAndLeave("own points");
  EXPECT_EQ(net().count("1028"), 1);
  // One list request belongs to entering the screen, the other to the return from the match.
  EXPECT_EQ(net().count("1027"), 2);
}

TEST_F(WorldRank, APractiseMatchWithoutEnergyOffersSome) {
  walkIn("club.jingli = 0");
  const int before = points();
  press("spar");
  EXPECT_TRUE(shows("精力"));
  EXPECT_FALSE(has("qiecuo"));
  EXPECT_EQ(points(), before);
}

TEST_F(WorldRank, APractiseMatchShowsTheClubsNameAndUpdatesTheEnergy) {
  walkIn();
  answerWith(1567, R"({"socre":100,"jingli":3,"activityNum":0,"addScore":10,"nickName":"对手","atkScore":3,"defScore":1,
                       "propList":[{"id":710,"type":3,"num":5}]})");
  press("spar");
  EXPECT_TRUE(shows(user().getClubName()));
  EXPECT_FALSE(shows(user().teamInfo.getNickName()));
  press("queding");
  // The label has to show 8: the 3 in the answer plus the 5 of item 710 among its goods.
  EXPECT_EQ(text("energy"), "8");
}

TEST_F(WorldRank, TheAwardsShowTheirRanks) {
  walkIn();
  press("bzjl");
  EXPECT_TRUE(shows("4-10名"));
  EXPECT_FALSE(shows("1-1名")) << "the first three have cups";
}

TEST_F(WorldRank, TheLessonOnTheWorldRankingLeadsThroughTheShop) {
  playLesson(14, "club.level = 10");
  EXPECT_EQ(net().count("1569"), 1);
}

}  // namespace
