/*
 * Tests the player collection at two levels. The first tests open the layer, press its buttons and
 * compare props, points and requests with the server's results. The last two fill the user's
 * records directly and ask PlayerCollection which player to suggest and what a round of raises
 * would bring. The layer reports its changes to an opener object, whose counter shows whether a
 * press really changed something.
 */
#include "Scenes/Collections/Collection/PlayerActiveLayer.h"
#include "Scenes/Home/HomeScreen/Refresher.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"

namespace {

// In the sample's tables, star n of a player costs 10 n items and is worth 5 n points.
class PlayerCollectionTest : public GameTest {
 protected:
  using Filter = PlayerCollection::Filter;
  struct Owned {
    int playerId, club, star, maxStar;
  };
  // Plays the screen that opened the layer, and counts how often it is told of a change.
  struct Opener : Object {
    int changes = 0;
    void changed() { ++changes; }
  };

  void open(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    show(make<PlayerActiveLayer>(Call<Object*>(opener_.get(), &Opener::changed)));
    step(0.5f);
  }
  // Clears the dictionary first, so that one case of a loop does not leave players behind for the
  // next. No request is sent.
  static void own(const std::vector<Owned>& players) {
    user().playerCollectDic.clear();
    for (const Owned& one : players) {
      PlayerAchieveVo& record = user().playerCollectDic.need(one.playerId);
      record.setPlayerId(one.playerId);
      record.setClub(one.club);
      record.setStar(one.star);
      record.setMaxStar(one.maxStar);
    }
  }
  // The layer's callback is given a bare pointer, so the fixture holds the object for the whole
  // test.
  Ref<Opener> opener_ = make<Opener>();
};

constexpr int kOwnClub = 20101, kLegends = 20888, kOtherClub = 20508;

TEST_F(PlayerCollectionTest, APlayerIsActivatedAndRaisedUntilThePropsRunOut) {
  // Star 1 costs 10 and star 2 costs 20, so 35 props leave 25 and then 5, too few for star 3. The
  // points go from 20 to 35, by 5 and 10.
  open("club.bag[1156] = 35");
  EXPECT_EQ(text("collect"), "20");
  EXPECT_EQ(text("cur"), "4/20");
  press("collect 10030101");
  press("btn");
  EXPECT_EQ(net().last("2250")["levelType"].asString(), "1");
  EXPECT_EQ(net().last("2250")["id"].asString(), "10030101");
  EXPECT_TRUE(shows("激活成功"));
  EXPECT_EQ(text("num"), "25/20");
  press("btn");
  EXPECT_EQ(net().last("2250")["levelType"].asString(), "2");
  EXPECT_EQ(text("lab3_2"), "扑救 +12");
  press("btn");
  EXPECT_TRUE(shows("图鉴之心不足"));
  // The third press lacked props, so it must not be reported as a change.
  EXPECT_EQ(opener_->changes, 2);

  // A tap beside the pop-up closes it and uncovers the list with the new totals.
  tapAt({10, 100});
  step(0.5f);
  EXPECT_FALSE(has("btn"));
  EXPECT_EQ(text("collect"), "35");
  EXPECT_EQ(text("props"), "5");
  EXPECT_EQ(user().teamInfo.getPlayerColLevel(), 2);
  EXPECT_EQ(TipUtil::getInstance()->getPlayerAchieveTip(), 0);
}

TEST_F(PlayerCollectionTest, AnActivationIsShownEvenIfItsResponseWasLost) {
  open("club.bag[1156] = 35");
  // Added by hand because the layer is shown directly here, not reached from home. The screen then
  // catches up with what the server did: 35 props less 10.
  stage::running()->add(make<Refresher>());
  net().troubleOnce("2250", TestNet::Trouble::Lost);
  press("collect 10030101");
  press("btn");
  step(3);
  EXPECT_FALSE(has("btn"));
  EXPECT_EQ(text("props"), "25");
}

TEST_F(PlayerCollectionTest, OneKeyActivatesOnlyPlayersOfTheChosenClubs) {
  open("club.bag[1156] = 25");
  press("select");
  press("其他球员");
  EXPECT_TRUE(has("collect 10030203")) << "the list is scrolled to the first player who can be activated";
  press("yjjh");
  EXPECT_EQ(text("num"), "25/20");
  // A success without any data must leave the 25 props as they are and report no change to the
  // opener.
  net().answer("2250", R"({"code":200,"data":{}})");
  press("btn1");
  EXPECT_EQ(user().teamInfo.getPlayerColPro(), 25);
  EXPECT_EQ(opener_->changes, 0);

  // The empty answer lifts the override, so the server handles the request itself. Two activations
  // at 10 props each fit into 25, and their 5 points each bring 20 to 30.
  net().answer("2250", "");
  press("yjjh");
  press("btn1");
  EXPECT_EQ(net().last("2250")["type"].asString(), "2");
  EXPECT_EQ(text("collect"), "30");
  EXPECT_EQ(PlayerCollection::starOf(10030203), 1);
  EXPECT_EQ(PlayerCollection::starOf(10030101), 0);
}

TEST_F(PlayerCollectionTest, ADragOverAPlayerScrollsAndOneWhoIsNotOwnedCannotBeActivated) {
  open("removeCard(9000000001)");
  // Starting on a player's head, a drag of 40 must scroll the list and not open the player.
  drag("head 10030101", {0, 40});
  step(1);
  EXPECT_FALSE(has("btn"));
  press("head 10030101");
  press("btn");
  EXPECT_TRUE(shows("球员还没有满足条件"));
  EXPECT_EQ(net().count("2250"), 0);
}

TEST_F(PlayerCollectionTest, ActivationsComeBeforeRaisesLowStarsAndEarlyClubsFirst) {
  // Expected values show the order: in the first case activating player 2 comes before raising
  // player 1, and in the fourth the own club comes before the legends. The filter limits the
  // suggestion but not the marks, as the fifth case shows. In the last, another club's player with
  // a star gives neither tip nor mark.
  const struct {
    std::vector<Owned> owned;
    Filter filter;
    int props, tip;
    bool mainMark, otherMark;
  } cases[] = {{{{1, kOwnClub, 1, 5}, {2, kOtherClub, 0, 5}}, Filter::All, 10, 2, true, true},
               {{{1, kOwnClub, 1, 5}, {2, kOtherClub, 0, 5}}, Filter::Main, 9, 1, false, false},
               {{{1, kOwnClub, 2, 5}, {2, kLegends, 1, 5}}, Filter::All, 10, 2, true, false},
               {{{1, kLegends, 0, 5}, {3, kOwnClub, 0, 5}, {2, kOwnClub, 0, 5}}, Filter::All, 10, 2, true, false},
               {{{1, kOwnClub, 1, 5}}, Filter::Others, 10, 0, true, false},
               {{{1, kOwnClub, 5, 5}, {2, kOtherClub, 1, 5}, {3, kLegends, 9, 10}}, Filter::All, 10, 0, false, false}};
  const PlayerCollection collection;
  for (const auto& one : cases) {
    // The pointer difference is the index of the case, which is printed when a check fails.
    SCOPED_TRACE(&one - cases);
    own(one.owned);
    const auto outlook = collection.outlook(one.filter, one.props);
    EXPECT_EQ(outlook.tipPlayer, one.tip);
    EXPECT_EQ(outlook.mainMark, one.mainMark);
    EXPECT_EQ(outlook.otherMark, one.otherMark);
  }
}

TEST_F(PlayerCollectionTest, TheRaiseEstimatePaysForTheLowestStarsFirst) {
  // Player 3 of another club and player 5 without a star add nothing to the estimate.
  own({{1, kOwnClub, 2, 3}, {2, kLegends, 1, 4}, {3, kOtherClub, 1, 9}, {4, kOwnClub, 8, 10}, {5, kOwnClub, 0, 9}});
  const PlayerCollection collection;
  // Each result is points, then props. With 49 props, player 2 rises to star 2 for 20 and the next
  // raise costs 30, so 29 stay unused. With 119, two raises to star 3 follow: 20 + 30 + 30 = 80.
  // With 9000, player 2 reaches 4 for 40 and player 4 reaches 9 for 90, making 210.
  const std::pair<int, PlayerCollection::Estimate> cases[] = {
      {19, {0, 0}}, {49, {10, 20}}, {119, {40, 80}}, {9000, {105, 210}}};
  for (const auto& [props, expected] : cases) EXPECT_EQ(collection.calMacLevelUpPlayers(props), expected) << props;
}

}  // namespace
