/*
 * Walks through both maps of the tactical campaign as a player does, from the home screen to the
 * single block. enter() logs in with a club prepared by Lua and opens the map, touch() taps a
 * block, and confirm() or chooseBuff() answers its page and waits for the hero. The tests then
 * compare the screen, the requests and the state on the server. A block is usually taken with
 * command 2184, and many tests end with a new login to see that the client had kept the same state
 * as the server.
 */
#include "Base/Texts.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

class CampaignMap : public GameTest {
 protected:
  CampaignMap() : GameTest(Account::Veteran) {}
  // "stage" chooses the first or the second map. "prepare" is further Lua in the same script and
  // runs after the stage has been set. It must be complete before the login, since the client
  // reads this state when the map opens.
  void enter(int stage, const std::string& prepare = "") {
    playAs(Account::Veteran, formatted("club.campaign.stage = %d %s", stage, prepare));
    Launcher::useScript();
    showHome();
    press("match001");
    scrollTo("ta001", "modes");
    press("ta001");
    step(1.5f);
  }
  void touch(int id) { press(formatted("block %d", id)); }
  void playMatch() {
    ASSERT_TRUE(waitFor("tiaoguo000", 5));
    press("tiaoguo000");
    press("jieshu000");
    step(1);
  }
  // Taps this button of an event and waits until the hero has walked there.
  void confirm(const char* button) {
    press(button);
    step(3.5f);
  }
  void chooseBuff(int id) {
    press(formatted("buff %d", id));
    confirm("btn");
  }
  int number(const std::string& lua) { return onServer(lua).asInt(); }
  // What the player chose in the latest attack: the id of a buff or of another offer, or "0" where
  // there is nothing to choose.
  std::string option() { return sent("2184", "buffId"); }
};

// ---- the first map

TEST_F(CampaignMap, TheHeroAdvancesRowByRow) {
  // Players 4 and 12 exchange their positions, so that the place in the list and the position on
  // the pitch differ. The injury below must go by position.
  enter(1, "local players = club.campaign.players players[4].position, players[12].position = 12, 4");
  const int medals = number("club.bag[1133]");
  touch(3);
  confirm("ok");
  EXPECT_GT(number("club.bag[1133]"), medals);
  EXPECT_EQ(text("morale"), "11.40k");
  touch(2);
  EXPECT_EQ(net().count("2184"), 1) << "the events of that row are used up";

  touch(5);
  EXPECT_TRUE(shows(texts::tacticalAdvance("layer_matchClub_0")));
  EXPECT_TRUE(shows("x30"));
  const int medalsBefore = number("club.bag[1133]");
  press("btn_match");
  playMatch();
  EXPECT_EQ(number("club.bag[1133]"), medalsBefore + 30);
  EXPECT_TRUE(shows("轻伤")) << "a player was injured";
  EXPECT_EQ(number("find(club.campaign.players, {wound = 1}).position"), 4)
      << "the injured player was in the match, not on the bench";
  press("btn");
  chooseBuff(52);
  EXPECT_EQ(option(), "52");
  // The win alone does not move the hero. He stands on block 5 once the buff has been chosen.
  EXPECT_EQ(number("club.maps.first.here"), 5);
  EXPECT_EQ(number("club.campaign.buffs[52]"), 1);
  // One request for the prize on block 3, one for the match and one for the buff.
  EXPECT_EQ(net().count("2184"), 3) << "the win counts once";
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignMap, AnOpponentOfALaterRowShowsHisValue) {
  enter(1);
  touch(13);
  EXPECT_TRUE(text("lab_value").ends_with("k")) << text("lab_value");
}

TEST_F(CampaignMap, EachMapIsLoadedAgainAfterMidnight) {
  for (const auto& [map, command] : {std::pair{1, "2182"}, {2, "2194"}}) {
    enter(map);
    // Opening the map has already loaded it, so the count is compared with the one before
    // midnight.
    const int requestsBefore = net().count(command);
    passMidnight(*this);
    step(1);
    EXPECT_EQ(net().count(command), requestsBefore + 1) << map;
  }
}

// The day changes while the list is open and the walk to block 8 is still to come. That block 9
// then offers its page shows that the hero did reach 8.
TEST_F(CampaignMap, AHeroWhoWalksOnAfterMidnightArrives) {
  enter(1, "club.maps.first.here = 5 club.maps.first.route = {5}");
  touch(8);
  press("ok");
  SchedulerUtil::getInstance()->serverTime += 86400;
  press("back");  // closes the list of what the team has received
  step(3.5f);
  touch(9);
  EXPECT_TRUE(has("sure"));
}

TEST_F(CampaignMap, EachServiceOfTheFirstMapCanBeUsed) {
  const struct {
    int from, block;
    std::vector<const char*> taps;
    const char* option;
  } cases[] = {
      {2, 4, {"buff 63", "btn"}, "63"}, {3, 6, {"btn"}, "10030411"}, {5, 8, {"ok"}, "56"}, {7, 9, {"sure"}, "0"},
      {9, 12, {"sure"}, "0"},           {12, 14, {"sure"}, "0"}};
  // Each round logs in afresh with the hero beside the block to be used, so that a single tap on
  // it opens its page.
  for (const auto& [from, block, taps, option] : cases) {
    enter(1, formatted("club.maps.first.here = %d club.maps.first.route = {%d}", from, from));
    touch(block);
    for (const char* what : taps) press(what);
    EXPECT_EQ(this->option(), option) << block;
    if (std::string(option) == "56") press("back");  // closes the list of what the team has received
    step(3.5f);
    EXPECT_EQ(number("club.maps.first.here"), block);
  }
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignMap, TheLastPrizeCanBeTakenAfterTheBoss) {
  enter(1, "club.maps.first.here = 37 club.maps.first.route = {37}");
  touch(39);
  press("btn_zhenrong");
  press("start");
  playMatch();
  // This list does not come after every match, so it is closed just if it is there.
  if (has("listView")) press("btn");
  EXPECT_TRUE(shows("士气高昂"));
  press("back");
  // The boss is beaten but his buff has not been chosen yet. Until that is done on block 39, the
  // prize behind him is refused with a tip.
  touch(40);
  EXPECT_TRUE(shows(texts::tacticalAdvance("get_buffTip")));
  touch(39);
  chooseBuff(51);
  touch(40);
  confirm("ok");
  EXPECT_EQ(number("club.maps.first.here"), 40);
  expectSameAfterNewLogin(*this);
}

// Without morale the tap on an event leads to an offer and sends no attack. The purchase fills the
// morale to 12.00k for 50 diamonds. When no purchases are left, "ok" shows a message and sends no
// second 2181.
TEST_F(CampaignMap, MoraleIsBoughtFirstIfNoneIsLeft) {
  enter(1, "club.maps.first.morale = 0");
  const int diamonds = user().teamInfo.getDiamond();
  touch(3);
  EXPECT_EQ(net().count("2184"), 0);
  press("ok");
  EXPECT_EQ(text("morale"), "12.00k");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  enter(1, "club.maps.first.morale = 0 club.maps.first.buys = 0");
  const int bought = net().count("2181");
  touch(3);
  press("ok");
  EXPECT_TRUE(shows(texts::tacticalAdvance("gou_numTip")));
  EXPECT_EQ(net().count("2181"), bought);
  expectSameAfterNewLogin(*this);
}

// ---- the second map. The hero begins on block 128.

TEST_F(CampaignMap, ATapLoadsAMapThatCouldNotBeLoadedBefore) {
  // The trouble has to be set before the map opens, so that the first loading is the one that
  // fails. The tap then has no map to work on, and must ask for it again and not take the missing
  // moves for used-up ones.
  net().troubleOnce("2194", TestNet::Trouble::Refused);
  enter(2);
  touch(127);
  EXPECT_FALSE(has("ok")) << "no moves are sold";
  EXPECT_EQ(net().count("2194"), 2);
}

TEST_F(CampaignMap, TheHeroWalksToAFarEventAndTakesIt) {
  enter(2);
  touch(126);
  step(2);
  EXPECT_EQ(number("club.maps.second.here"), 126) << "over the road and on to the prize";
  // One request for the road block between 128 and 126, and one for the prize itself.
  EXPECT_EQ(net().count("2184"), 2);
  EXPECT_TRUE(shows(texts::tacticalAdvance("moveNumLa", 19))) << "the road costs nothing";
  confirm("ok");
  touch(128);
  step(2);
  EXPECT_EQ(number("club.maps.second.here"), 128);
  expectSameAfterNewLogin(*this);
}

// The way from 145 to 112 leads over 128, and the slow answer keeps the hero on the road for a
// while. The tap on block 129 in that time must not turn him aside: he stops at 128, where the
// tactic's page waits for a choice.
TEST_F(CampaignMap, AHeroOnHisWayToATacticIgnoresOtherTaps) {
  enter(2, "club.maps.second.here = 145 club.maps.second.route = {128, 145}");
  touch(112);
  net().setSlow("2184", 60);
  press("btn");
  // The place is tapped directly, because the tap is meant to have no effect.
  const Vec road = node("block 129")->toWorld({});
  tapAt(road);
  step(5);
  EXPECT_EQ(number("club.maps.second.here"), 128);
  chooseBuff(63);
  EXPECT_EQ(number("club.maps.second.here"), 112);
}

TEST_F(CampaignMap, TheLoadingSignAppearsOnlyIfAWalkTakesLong) {
  enter(2, "club.maps.second.here = 145 club.maps.second.route = {128, 145}");
  touch(112);
  net().setSlow("2184", 180);
  press("btn");
  EXPECT_FALSE(shows("Loading")) << "on most lines it would only flash";
  step(1);
  EXPECT_TRUE(shows("Loading"));
  step(5);
  EXPECT_FALSE(shows("Loading"));
  EXPECT_TRUE(canTap("btn")) << "the hero has arrived";
}

TEST_F(CampaignMap, EachEventOfTheSecondMapCanBeUsed) {
  const struct {
    int from, block;
    std::vector<const char*> taps;
    const char* option;
  } cases[] = {{128, 112, {"buff 65", "btn"}, "65"},
               {129, 130, {"btn"}, "10030411"},
               {145, 146, {"ok"}, "56"},
               {113, 97, {"sure"}, "0"},
               {113, 96, {"sure"}, "0"},
               {113, 114, {"sure"}, "0"},
               {127, 111, {"sure"}, "0"},
               {112, 95, {"sure"}, "0"}};
  // The hero starts on a block next to the service, and the route holds just that block, so the
  // rest of the map is still unwalked.
  for (const auto& [from, block, taps, option] : cases) {
    enter(2, formatted("club.maps.second.here = %d club.maps.second.route = {%d}", from, from));
    touch(block);
    for (const char* what : taps) press(what);
    EXPECT_EQ(this->option(), option) << block;
    if (std::string(option) == "56") press("back");
    step(2);
    EXPECT_EQ(number("club.maps.second.here"), block);
  }
  expectSameAfterNewLogin(*this);
}

// Nobody is asked here: the empty morale is filled to 12.00k for 50 diamonds and the event then
// takes 600 of it, which leaves 11.40k.
TEST_F(CampaignMap, MoraleThatIsRefilledAutomaticallyIsPaidForWhenItIsUsedUp) {
  enter(2, "merge(club.maps.second, {morale = 0, autoAdd = 1})");
  const int diamonds = user().teamInfo.getDiamond();
  touch(112);
  press("buff 65");
  confirm("btn");
  EXPECT_EQ(number("club.maps.second.here"), 112);
  EXPECT_EQ(text("morale"), "11.40k");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignMap, TheRewardOfAMatchThatEndsAfterMidnightCanBeTaken) {
  enter(2);
  touch(144);
  press("btn_match");
  // The match has to be running before the clock moves, so that midnight falls between the attack
  // and the choice of the reward.
  ASSERT_TRUE(waitFor("tiaoguo000", 5));
  SchedulerUtil::getInstance()->serverTime += 86400;
  playMatch();
  if (has("listView")) press("btn");
  chooseBuff(52);
  EXPECT_EQ(number("club.maps.second.here"), 144);
}

TEST_F(CampaignMap, APrizeThatCannotBeReachedShowsAMessage) {
  enter(2, "club.maps.second.all = 10");
  touch(126);
  EXPECT_TRUE(shows(texts::tacticalAdvance("findWayFail")));
}

TEST_F(CampaignMap, AStrongholdIsTakenFromAnotherClub) {
  enter(2, "club.maps.second.here = 144 club.maps.second.route = {144}");
  const int medals = number("club.bag[1133]");
  touch(159);
  EXPECT_TRUE(shows(texts::tacticalAdvance("layer_matchClub_1")));
  press("btn_rank");
  EXPECT_TRUE(shows("第2阶段"));
  press("closeBtn");
  // The server assigns the holder by block number: 159 % 3 is 0, so this is rival 2. The attack
  // has to name him in lookUid.
  const std::string holder = onServer("rival(2 + 159 % 3).uid").asString();
  press("btn_match");
  playMatch();
  EXPECT_EQ(sent("2184", "lookUid"), holder);
  EXPECT_EQ(number("club.bag[1133]"), medals + 300);
  EXPECT_FALSE(has("ta_boss_start.png"));
  if (has("listView")) press("btn");
  // A stronghold gives medals but no choice of buffs, so the match is the sole request.
  EXPECT_EQ(net().count("2184"), 1);
  touch(159);
  EXPECT_TRUE(shows("星河王朝"));
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignMap, AStrongholdThatHasChangedHandsShowsItsNewHolder) {
  enter(2, "club.maps.second.here = 144 club.maps.second.route = {144}");
  touch(159);
  // The page is already open when the server marks the stronghold as taken, so the client attacks
  // with an outdated holder. It must show the message in place of a match, and the new holder at
  // the next tap.
  onServer("club.maps.second.beaten[159] = true");
  press("btn_match");
  EXPECT_TRUE(shows("据点已经易主"));
  step(3);
  touch(159);
  EXPECT_TRUE(shows("星河王朝"));
}

// Without moves an event leads to an offer to buy some, while the road to 129 can still be walked.
// After the purchase 5 moves are shown.
TEST_F(CampaignMap, WithoutMovesOnlyTheRoadIsOpen) {
  enter(2, "club.maps.second.moves = 0");
  touch(112);
  EXPECT_TRUE(shows(texts::tacticalAdvance("gou_move")));
  press("cancel");
  touch(129);
  step(2);
  EXPECT_EQ(number("club.maps.second.here"), 129);
  touch(130);
  press("ok");
  EXPECT_TRUE(shows(texts::tacticalAdvance("moveNumLa", 5)));
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignMap, AMapFullOfOpponentsDrawsOnlyThoseInView) {
  // range(41, 296) marks 296 - 41 + 1 = 256 blocks as walked, so none is hidden by fog and the
  // limits below test the drawing at its heaviest.
  enter(2, "club.maps.second.all = 2 club.maps.second.route = range(41, 296)");
  const Canvas::Counts frame = draw();
  EXPECT_LE(frame.drawCalls, 100);
  EXPECT_LE(frame.quads, 1500) << "all 256 blocks have more than 3,000";
  EXPECT_EQ(HonourUserData::getInstance()->getTeamValue(), number("require('TacticalLineup').value(club)"));
}

// Coming back from the page opened by "zrgl" keeps the loaded map. Leaving for the hub and
// entering again must fetch it anew.
TEST_F(CampaignMap, TheSecondMapIsLoadedAgainWhenItIsOpenedFromTheHub) {
  enter(2);
  press("zrgl");
  press("back");
  EXPECT_EQ(net().count("2194"), 1);
  press("back");
  scrollTo("ta001", "modes");
  press("ta001");
  EXPECT_EQ(net().count("2194"), 2);
}

}  // namespace
