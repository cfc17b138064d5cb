/*
 * Plays the clan melee against a scripted server and checks what the player sees and what is sent.
 * Apart from a launch table and a direct test of the card arrangement, the tests walk from the
 * clan page to the melee page and usually on to the map, tap points there and compare texts,
 * pictures and requests. Command 2032 supplies the state of the melee page, 2026 the map, 2027 an
 * attack and 2031 the purchase of a challenge. Many tests change the server's Lua state behind the
 * client's back, so the order of change, request and wait decides what is being tested.
 */
#include "Base/Texts.h"
#include "Scenes/Clans/ClanMelee/MeleeMatch.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeGrapLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleePlayerNode.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeResultLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/NationUserData.h"
#include "engine/base/clock.h"
#include "tests/Scenes/Clans/Clan/clan_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// The three values differ from each other, so a launch that mixed up the point, the occupying
// player and his corps would not match the expected parameters: 7 must arrive as businessId, "1-5"
// as curUid and 9 as curCorpsId.
PromoteMeleeGrapVo heldPoint() {
  PromoteMeleeGrapVo point;
  point.setId(7);
  point.setOccupyUid("1-5");
  point.setOccupyCorpsId(9);
  return point;
}

const Launches kMeleeLaunches{
    {.name = "melee",
     .start = STARTS(startClanPMPvpMatch(screen, heldPoint(), MatchesPromoteMeleeModel::kLeadersChallenge, done)),
     .command = 2027,
     .parameters = R"({"businessId":"7","curCorpsId":"9","curUid":"1-5","type":"2"})",
     .luaTypeName = "clanpmpvp",
     .scripted = R"({"matchStatus":1,"luaMatchStatus":1,$played})"}};

// With the powers 50, 90, 50, 70 the players 1 to 4 rank as 2, 4, 1, 3. Player 2 takes the middle
// slot, index 5, and the others go alternately to the left and right of it: 4 to index 4, 1 to
// index 6, 3 to index 3. Player 1 comes before 3 although both have 50, because he was added
// first.
TEST(MeleeCards, TheStrongestCardsAreInTheMiddleAndEqualOnesKeepTheirOrder) {
  MeleePlayers players;
  for (const int power : {50, 90, 50, 70}) {
    PromoteMeleePlayerVo& player = *players.emplace_back(make<PromoteMeleePlayerVo>());
    // The size is read after the insertion, so the ids start at 1 and 0 can stand for an empty
    // slot in the result.
    player.setPlayerId(static_cast<int>(players.size()));
    player.setZhanli(power);
  }
  EXPECT_EQ(arrangeMeleeCards(players), (std::vector{0, 0, 0, 3, 4, 2, 1, 0, 0, 0, 0}));
}

// On the sample's map the player is at point 22. The neighbouring points 23 and 31 belong to nobody, and another clan
// defends point 24.
class ClanMelee : public ClanWalk {
 protected:
  // The change is Lua that may hold several assignments to the local alias melee. It runs after
  // the melee page has opened but before "chufa" loads the map, so the map already starts from the
  // changed state.
  void toMap(const std::string& change = "") {
    walkIn();
    press("btn_promote");
    if (!change.empty()) onServer("local melee = club.clan.melee " + change);
    press("chufa");
  }
  ImageView* point(int number) { return node("Grap")->find<ImageView>(std::to_string(number)); }
  // Scrolls the map so that the point comes near the middle of the view before it is tapped. The
  // inner position is the view's middle minus the point's position, shifted by a further 50 and
  // 117.
  void openPoint(int number) {
    auto* view = node<ScrollView>("scrollView");
    view->setInnerPosition(view->size().middle() - point(number)->position() - Vec{50, 117});
    tap(point(number));
    step(0.3f);
  }
};

// In each of these phases both buttons answer with a message only. A null arranging text marks the
// phase in which the refusal comes from nation.xml instead of the melee's own texts.
TEST_F(ClanMelee, ThePhaseDecidesWhetherThePlayerMayArrangeHisTeamOrSetOff) {
  const struct {
    const char *state, *arranging, *settingOff;
  } kCases[] = {{R"("myStatus":1,"matchStatus":1,"timeStatus":1)", "pm_tip4", "pm_tip2"},
                {R"("myStatus":1,"timeStatus":4)", "pm_tip3", "pm_tip2"},
                {R"("myStatus":0,"timeStatus":1)", nullptr, "pm_tip1"}};
  walkIn();
  for (const auto& phase : kCases) {
    SCOPED_TRACE(phase.state);
    net().answer("2032", formatted(R"({"code":200,"data":{%s}})", phase.state));
    press("btn_promote");
    press("btn_bzdw");
    EXPECT_TRUE(phase.arranging ? says(phase.arranging) : shows(TextKey{"nation.xml", "nation_tip1"}.text()));
    press("chufa");
    EXPECT_TRUE(says(phase.settingOff));
    press("back");
    // The first two phases expect the same pm_tip2, so time passes between the rounds to keep an
    // earlier message from being taken for the new one.
    step(4);
  }
  // None of the refused attempts may have requested the map or set the sync flag, which the
  // accepted entry below does set.
  EXPECT_EQ(net().count("2026"), 0);
  EXPECT_EQ(NationUserData::getInstance()->getPromoteMeleeSyncFlag(), 0);

  net().answer("2032", R"({"code":200,"data":{"myStatus":1,"timeStatus":1,"battleStatus":1}})");
  press("btn_promote");
  press("ok");
  EXPECT_EQ(NationUserData::getInstance()->getPromoteMeleeSyncFlag(), 1);
}

TEST_F(ClanMelee, APlayerWhoWaitsForTheFightCanEnterOnceItHasBegun) {
  walkIn();
  answerWith(2032, R"({"myStatus":1,"timeStatus":1})");
  press("btn_promote");
  // The server moves on while the page still holds the waiting state. The first press therefore
  // still gives pm_tip1, and by the second the page has to know the new state.
  answerWith(2032, R"({"myStatus":1,"timeStatus":2,"battleStatus":1})");
  press("chufa");
  EXPECT_TRUE(says("pm_tip1"));
  EXPECT_FALSE(has("ok")) << "the question about the lineup comes only when the player enters";
  press("chufa");
  EXPECT_TRUE(isOnTop<PromoteMeleeGrapLayer>());
}

TEST_F(ClanMelee, TheArrowsAreHiddenAtTheEndsOfTheCards) {
  walkIn();
  press("btn_promote");
  // Five steps to the left reach the first card, where the left arrow disappears. The wait after
  // each press lets the cards settle before the next one.
  for (int card = 5; card > 0; --card) {
    press("btn_left");
    step(0.5f);
  }
  EXPECT_FALSE(has("btn_left"));
  press("btn_right");
  step(0.5f);
  EXPECT_TRUE(has("btn_left"));
  press("btn_phb");
  EXPECT_EQ(text("myRank"), texts::clanNew("my_rank", 5));
}

TEST_F(ClanMelee, ThePlayerTakesANeighbouringPointAndGivesItUp) {
  toMap();
  ASSERT_TRUE(isOnTop<PromoteMeleeGrapLayer>());
  EXPECT_EQ(text("lab_score_2"), texts::clanNew("pm_score", 7820));
  EXPECT_EQ(node<ImageView>("img_score2")->pictureName(), "pm_bg8.png");
  // Point 40 does not adjoin the player's point 22, so the attack is refused with pm_tip5, whereas
  // the neighbouring 31 can be taken.
  openPoint(40);
  press("btn_1");
  EXPECT_TRUE(says("pm_tip5"));
  press("btn_close");

  openPoint(31);
  EXPECT_TRUE(has("btn_2")) << "a button leads the leader into a stronghold";
  press("btn_1");
  EXPECT_TRUE(says("pm_fight_succeed"));
  EXPECT_EQ(point(31)->pictureName(), "pm_icon_41.png");
  EXPECT_EQ(text("lab_my_left_count"), texts::clanNew("pm_my_count", 2));
  // Once the point is held, the attack button is gone and btn_2 gives the point up, after which no
  // name is shown.
  openPoint(31);
  EXPECT_FALSE(has("btn_1"));
  press("btn_2");
  EXPECT_EQ(text("lab_my_name"), texts::clanNew("pm_no_name"));

  press("tgxx");
  pressIn("img_bg2", "btn_view");
  EXPECT_EQ(sent("2165", "corpsId"), "250001");
  EXPECT_TRUE(has("member 1"));
}

TEST_F(ClanMelee, ThePlayerBuysAChallengeAndSeesHisWinAfterTheMatch) {
  // With no challenges left an attack on a defended point has to be bought, and taking point 23
  // gives the clan a neighbour of the defended point 24.
  toMap("melee.challenges = 0 melee.taken.p23 = true");
  Launcher::useScript();
  const int diamonds = user().teamInfo.getDiamond();
  openPoint(14);
  press("btn_1");
  EXPECT_EQ(net().count("2027"), 1) << "a vacant point of his clan is free";
  step(4);

  openPoint(24);
  press("btn_1");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  ASSERT_TRUE(waitFor("tiaoguo000"));
  step(3);
  press("tiaoguo000");
  step(1);
  press("jieshu000");
  step(0.5f);
  EXPECT_TRUE(says("pm_fight_succeed"));
  EXPECT_EQ(point(24)->pictureName(), "pm_icon_21.png");

  // Only the client's balance is set to 49, one less than the price of 50, so the purchase must
  // stop before a request: 2031 remains at the one sent for point 24. The real balance is restored
  // before the comparison with a new login.
  const int left = user().teamInfo.getDiamond();
  user().teamInfo.setDiamond(49);
  openPoint(31);
  press("btn_1");
  press("ok");
  EXPECT_EQ(net().count("2031"), 1);
  user().teamInfo.setDiamond(left);
  expectSameAfterNewLogin(*this);
}

TEST_F(ClanMelee, AChallengeIsNotBoughtTwiceAfterALostResponse) {
  toMap("melee.challenges = 0");
  openPoint(31);
  press("btn_1");
  // The server carries out the purchase but its response is lost. The map must find the bought
  // challenge by itself, so the next attack goes through without another question.
  net().troubleOnce("2031", TestNet::Trouble::Lost);
  press("ok");
  step(2);
  EXPECT_EQ(text("lab_my_left_count"), texts::clanNew("pm_my_count", 1));
  openPoint(31);
  press("btn_1");
  EXPECT_TRUE(says("pm_fight_succeed"));
  expectSameAfterNewLogin(*this);
}

TEST_F(ClanMelee, AnOutdatedPollDoesNotUndoAPurchase) {
  toMap("melee.challenges = 0 melee.taken.p23 = true");
  Launcher::useScript();
  // Polls come about every 15 seconds. The wait of 14.5 lets a slow one start just before the
  // purchase, so its answer still describes the time without a challenge. The refused attack
  // leaves the bought challenge unspent, and the second attack must use it instead of buying
  // again.
  net().setSlow("2026", 240);
  net().troubleOnce("2027", TestNet::Trouble::Refused);
  step(14.5f);
  openPoint(24);
  press("btn_1");
  step(1);
  press("ok");
  step(4);
  openPoint(24);
  press("btn_1");
  EXPECT_EQ(net().count("2031"), 1);
  EXPECT_EQ(net().count("2027"), 2);
}

TEST_F(ClanMelee, AnAttackOnAPointThatHasChangedHandsReloadsTheMap) {
  toMap();
  openPoint(31);
  // The point changes hands while its window is open, so the client attacks on outdated knowledge
  // and has to reload the map with 2026.
  onServer("club.clan.melee.taken.p31 = true");
  press("btn_1");
  EXPECT_TRUE(shows("据点已经易主"));
  EXPECT_EQ(sent("2026", "accountType"), "0");
  EXPECT_EQ(point(31)->pictureName(), "pm_icon_41.png");
}

TEST_F(ClanMelee, TheMapShowsTheFightsOfOthersAndKeepsItsScrollPosition) {
  toMap();
  openPoint(31);
  press("btn_close");
  auto* view = node<ScrollView>("scrollView");
  view->setInnerPosition(view->innerPosition() + Vec{40, 30});
  const Vec place = view->innerPosition();
  onServer("club.clan.melee.taken.p31 = true");
  // The first poll fails without a message, and the second, about 15 seconds later, brings the new
  // holder without moving the map.
  net().troubleOnce("2026", TestNet::Trouble::NoConnection);
  step(15.5f);
  EXPECT_FALSE(shows(texts::network("netError")));
  step(15);
  EXPECT_EQ(point(31)->pictureName(), "pm_icon_41.png");
  EXPECT_EQ(view->innerPosition(), place);
  onServer("club.clan.melee.status = 2");
  step(16);
  EXPECT_TRUE(isOnTop<PromoteMeleeResultLayer>());
}

TEST_F(ClanMelee, AnAttackAfterTheEndOfTheFightOpensTheStandings) {
  toMap();
  openPoint(31);
  onServer("club.clan.melee.status = 2");
  // Code 8482 makes the client fetch 2026 with accountType 1 and show the standings, unlike the
  // reload after a changed holder, which sends 0.
  net().answer("2027", R"({"code":8482,"msg":"over"})");
  press("btn_1");
  ASSERT_TRUE(isOnTop<PromoteMeleeResultLayer>());
  EXPECT_EQ(sent("2026", "accountType"), "1");
}

TEST_F(ClanMelee, TheResultReplacesTheMapWhenTheCountdownEnds) {
  toMap("melee.status = 0");
  openPoint(31);
  EXPECT_TRUE(says("pm_not_match_time"));
  onServer("club.clan.melee.status = 2");
  SchedulerUtil::getInstance()->serverTime += 24 * 3600;
  step(4);
  ASSERT_TRUE(isOnTop<PromoteMeleeResultLayer>());
  EXPECT_EQ(node<ImageView>("img_rank")->pictureName(), "pm_result_rank2.png");
  EXPECT_EQ(node("rank2")->find<TextView>("lab_name")->text(), "星辰联盟");
  // The result has taken the map's place, so closing it, by its button or by going back, leads to
  // the melee page.
  press("btn_close");
  EXPECT_TRUE(isOnTop<PromoteMeleeLayer>());
  press("chufa");
  EXPECT_TRUE(isOnTop<PromoteMeleeResultLayer>());
  back();
  step(0.5f);
  EXPECT_TRUE(isOnTop<PromoteMeleeLayer>());
}

TEST_F(ClanMelee, TheResultAppearsOnceTheNetworkIsBackIfTheCountdownEndedWithoutIt) {
  constexpr int kLeft = 30;
  toMap();
  Json::Value state = TestNet::answers().ask("2026");
  state["data"]["countDown"] = kLeft;
  net().answer("2026", compactJson(state));
  // The map takes its countdown from the response to 2026, so it is left and entered again to pick
  // up the 30 seconds.
  press("back");
  press("chufa");
  net().answer("2026", "");
  onServer("club.clan.melee.status = 2");

  net().trouble("", TestNet::Trouble::NoConnection);
  SchedulerUtil::getInstance()->serverTime += kLeft;
  wallClock::advance(kLeft);
  step(2);
  SchedulerUtil::getInstance()->updatePerMinute();
  step(1);
  EXPECT_TRUE(isOnTop<PromoteMeleeGrapLayer>());
  net().trouble("", TestNet::Trouble::None);
  SchedulerUtil::getInstance()->updatePerMinute();
  step(1);
  // One more second on the server clock lets the expired countdown try again now that the network
  // is back.
  SchedulerUtil::getInstance()->serverTime += 1;
  step(4);
  EXPECT_TRUE(isOnTop<PromoteMeleeResultLayer>());
}

TEST_F(ClanMelee, AnExpiredCountdownDoesNotSendARequestEverySecond) {
  toMap();
  Json::Value state = TestNet::answers().ask("2026");
  state["data"]["countDown"] = 0;
  net().answer("2026", compactJson(state));
  // The requests made while opening the map are dropped from the count. One request per second
  // would give about 30 in the period below instead of 4.
  net().forget();
  startClock();
  SchedulerUtil::getInstance()->serverTime += 24 * 3600;
  step(30);
  EXPECT_EQ(net().count("2026"), 4) << "three times for the countdown, and once for the others' fights";
}

TEST_F(ClanMelee, TheMapIsUpdatedAndKeepsItsScrollPositionAfterTheGameWasInTheBackground) {
  toMap();
  openPoint(31);
  press("btn_close");
  const Vec place = node<ScrollView>("scrollView")->innerPosition();
  onServer("club.clan.melee.taken.p31 = true");
  sleepFor(*this, 20);
  EXPECT_EQ(point(31)->pictureName(), "pm_icon_41.png");
  EXPECT_EQ(node<ScrollView>("scrollView")->innerPosition(), place);
}

TEST_F(ClanMelee, AnOutdatedPollDoesNotOfferAPurchaseAgainWhoseResponseWasLost) {
  toMap("melee.challenges = 0");
  net().setSlow("2026", 65);
  step(14.5f);
  openPoint(31);
  press("btn_1");
  net().setLate(20);
  net().troubleOnce("2031", TestNet::Trouble::Lost);
  tap("ok");
  step(0.5f);
  // Requests sent from here on are answered quickly, so a reload after the lost purchase can
  // overtake the slow poll. Whatever arrives last, the bought challenge must still be shown.
  net().setSlow("2026", 0);
  step(4);
  EXPECT_EQ(text("lab_my_left_count"), texts::clanNew("pm_my_count", 1));
}

}  // namespace
