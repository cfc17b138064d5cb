/*
 * Walks through the clan's lineup screen against a test server. Every test starts with enter(),
 * which can first change the server's data by script, and then works the screen by dragging cards
 * or pressing buttons. Results are compared in up to three places: the request that was sent, the
 * client's shared ClanUserData, and what the pitch or the list shows. Several tests also look at
 * user(), because the club keeps a lineup, kit and tactic of its own that must not follow the
 * clan's.
 */
#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Squads/ClanLineup/ClanCardInfoLayer.h"
#include "Scenes/Squads/ClanLineup/ClanLineupLayer.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/ClanUserData.h"
#include "tests/Scenes/Clans/Clan/clan_fixture.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"

namespace {

class ClanLineupWalk : public SquadTest<ClanWalk> {
 protected:
  // The script in prepare runs before open(), so the screen loads data that is already changed. It
  // can use the local name own for the clan lineup's data and club for the whole club. The spare
  // players are named after walkIn(), because at() needs them in playerDic.
  void enter(const std::string& prepare = "") {
    walkIn();
    user().playerDic.at(kSpare)->setName("新援");
    user().playerDic.at(kSpare + 1)->setName("二号新援");
    if (!prepare.empty()) onServer("local own = require('ClanLineup').own(club) " + prepare);
    open();
  }
  // Can be called again after leaving the screen: img_icon is pressed only while zrgl is not on
  // view. It returns void because ASSERT_TRUE requires that.
  void open() {
    if (!has("zrgl")) press("img_icon");
    press("zrgl");
    step(0.5f);
    ASSERT_TRUE(isOnTop<ClanLineupLayer>());
  }
  static ClanUserData& clan() { return *ClanUserData::getInstance(); }
  // Gives whoever holds the position now, so a test that compares before and after a swap has to
  // store the id or name first.
  static PlayerInstanceVo& at(int position) { return *clan().lineup().at(position); }

  static constexpr long long kSpare = 9000000019;  // a player of the club who is not in its lineup
};

TEST_F(ClanLineupWalk, TwoSwappedPlayersAreStillSwappedAtTheNextVisit) {
  enter();
  const long long keeper = at(1).getId(), borrowed = at(11).getId();
  EXPECT_EQ(at(11).getRentStatus(), 1);
  const std::string ratings = text("ratings");
  dragCard(1, 11);
  EXPECT_NE(text("ratings"), ratings);
  press("back");
  press("ok");
  step(0.5f);
  // Position 1 now carries the id that was read at position 11 before the drag.
  EXPECT_EQ(sent("1736", "position1"), std::to_string(borrowed));
  EXPECT_TRUE(shows(texts::lineup("saveOk2")));
  EXPECT_FALSE(isOnTop<ClanLineupLayer>());

  // The client's clan data is cleared before the second visit, so the arrangement checked below
  // has to come from the server again.
  clan().purgeSelf();
  open();
  EXPECT_EQ(pitch().getPositions()[1], borrowed);
  EXPECT_EQ(pitch().getPositions()[11], keeper);
  EXPECT_EQ(user().playerDic.at(keeper)->getPosition(), 1) << "the club's own lineup is another";
}

TEST_F(ClanLineupWalk, APlayerOfTheClubIsSwappedInAndASubstituteIsTakenOut) {
  enter();
  const std::string spare = user().playerDic.at(kSpare)->getName(), starter = at(3).getName();
  const long long substitute = at(12).getId();
  const int shirt = at(3).getNumber();
  for (int position = 1; position <= 11; ++position)
    EXPECT_EQ(at(position).getZhanLi(), clan().ownPower(at(position)))
        << "no swap changes the powers that the server has sent";
  press("md");
  EXPECT_EQ(rowOf(starter)->find("rating")->shownText(), std::to_string(at(3).getZonghe3()));
  // A swap in the list takes two steps: a tap on one player's row chooses him, then the button in
  // the other player's row carries it out.
  tap(rowOf(spare));
  pressIn(rowOf(starter), "swap");
  EXPECT_EQ(sent("1737", "playerId2"), std::to_string(kSpare));
  EXPECT_EQ(at(3).getId(), kSpare);
  // The shirt number stays with the position: the newcomer takes over the number of the player he
  // replaces.
  EXPECT_EQ(at(3).getNumber(), shirt);
  EXPECT_EQ(at(3).getZhanLi(), clan().ownPower(at(3)));
  // Position 0 in the club's data means that he has joined the clan's lineup without entering the
  // club's own.
  EXPECT_EQ(user().playerDic.at(kSpare)->getPosition(), 0);

  tap(rowOf(at(12)));
  pressIn(rowOf(at(12)), "off");
  EXPECT_EQ(sent("1738", "playerId"), std::to_string(substitute));
  press("zr");
  EXPECT_EQ(pitch().getPositions()[3], kSpare);
  EXPECT_FALSE(pitch().cardAt(12));
}

TEST_F(ClanLineupWalk, APlayerWithAnAppointmentCanStillPlayForTheClan) {
  enter("club.cards[9000000003].outStatus = 1");
  press("md");
  tap(rowOf(at(12)));
  EXPECT_TRUE(as<Widget>(rowOf(at(3))->find("swap"))->isTouchable());
}

TEST_F(ClanLineupWalk, TrainingAndBuildingsOfTheClubCountAtOnce) {
  enter();
  PlayerInstanceVo& owned = *user().playerDic.at(at(3).getId());
  // The clan has its own object for a player whom the club also holds as owned. The number 38 is
  // set only on the clan's object and must survive the refresh, while power and rating follow the
  // club's player.
  at(3).setNumber(38);
  clubChanged();
  const int power = at(3).getZhanLi(), rating = at(3).getZonghe3();
  owned.setAddQiangduan(owned.getAddQiangduan() + 500);
  // Leaving the club's lineup must not remove him from the clan's, so at(3) still has to find him
  // below.
  owned.setPosition(0);
  playerChanged(owned);
  EXPECT_GT(at(3).getZhanLi(), power);
  EXPECT_EQ(at(3).getNumber(), 38);
  const int trained = at(3).getZonghe3();
  EXPECT_GT(trained, rating);
  user().setSouvenirAdd(user().getSouvenirAdd() + 500);
  clubChanged();
  EXPECT_GT(at(3).getZonghe3(), trained);
}

TEST_F(ClanLineupWalk, ASwapInTheListSurvivesALateResponseWithTheSavedLineup) {
  enter();
  dragCard(2, 3);
  press("md");
  press("ok");
  ASSERT_EQ(editor()->currentTab(), SquadEditor::kList);
  // The list is already open, but the clan's playerDic does not hold the spare yet. The swap is
  // therefore made before that data has arrived, and his row is looked up through the club's
  // player.
  ASSERT_FALSE(clan().playerDic.has(kSpare));
  tap(rowOf(*user().playerDic.at(kSpare)));
  pressIn(rowOf(at(5)), "swap");
  ASSERT_TRUE(clan().lineup().has(5));
  EXPECT_EQ(at(5).getId(), kSpare);
}

TEST_F(ClanLineupWalk, ALentPlayerStaysOutsideAndAPlayerWhoseLoanHasEndedLeaves) {
  // Sets up two cases at once: the spare is lent to others, and every borrowed player gets
  // rentStatus 3, the state in which a loan is over.
  enter("own.lentOut = {9000000019} for _, card in pairs(own.borrowed) do card.rentStatus = 3 end");
  EXPECT_TRUE(says("lineup_tip"));
  const std::string ended = at(11).getName();
  press("md");
  ASSERT_EQ(clan().playerDic.at(kSpare)->getRentStatus(), 2);
  // Counted before the swap. The player whose loan has ended does not go back among the others
  // once he is replaced, so one row fewer remains.
  const int rows = static_cast<int>(node<RowList>("players")->count());
  tap(rowOf(ended));
  EXPECT_FALSE(as<Widget>(rowOf(*user().playerDic.at(kSpare))->find("swap"))->isTouchable());
  pressIn(rowOf(*user().playerDic.at(kSpare + 1)), "swap");
  EXPECT_EQ(at(11).getId(), kSpare + 1);
  EXPECT_EQ(static_cast<int>(node<RowList>("players")->count()), rows - 1);
}

TEST_F(ClanLineupWalk, ACardShowsNoInjuryOffersNoTrainingAndKeepsTheArrangement) {
  enter();
  // Without an injured player at position 4, the missing injury sign would prove nothing.
  ASSERT_GT(at(4).getWound(), 0);
  EXPECT_EQ(pitch().cardAt(4)->getItemType(), CardSmallItem::kNoInjuries);
  openCard(4);
  EXPECT_FALSE(has("injury") || has("refill") || has("skin"));
  press("back");

  const long long forward = at(10).getId();
  dragCard(10, 9);
  openCard(9);
  ASSERT_TRUE(isOnTop<ClanCardInfoLayer>());
  // The drag is not saved yet: the pitch has the forward at 9 while lineup() still has him at 10.
  // The card opened at 9 must therefore show the rating of at(10).
  EXPECT_NE(text("bigCard").find(std::to_string(at(10).getZonghe3())), std::string::npos);
  press("jianjie");
  EXPECT_FALSE(has("develop"));
  press("peiyang");
  step(0.3f);
  press("develop");
  EXPECT_TRUE(says("reforce_tip1"));
  press("back");
  EXPECT_EQ(pitch().getPositions()[9], forward);
}

TEST_F(ClanLineupWalk, TheClanCanWearAnotherKitThanTheClubButNotEvolveIt) {
  enter();
  for (const char* button : {"kits", "xzqy", "wdqyg", "kit 6103"}) press(button);
  EXPECT_TRUE(says("cloth_tip2"));
  press("kit 6002");
  press("evolve");
  EXPECT_TRUE(says("cloth_tip1"));
  // The evolve button only gives a tip here; no request to evolve may leave the client.
  EXPECT_EQ(net().count("1608"), 0);
  press("action");
  EXPECT_EQ(sent("1748", "debrisId"), "6002");
  EXPECT_FALSE(canTap("action"));
  // The clan now wears 6002, and the club must keep 6001.
  EXPECT_EQ(user().clothInfo.getDebrisId(), 6001);
  for (auto [position, player] : clan().lineup())
    EXPECT_EQ(player.getZhanLi(), clan().ownPower(player)) << "with the new kit, at " << position;
  press("back");
  constexpr int kWornMark = 7;
  EXPECT_TRUE(node<Widget>("kit 6002")->get(kWornMark)->isVisible());
  EXPECT_FALSE(node<Widget>("kit 6001")->get(kWornMark)->isVisible());
  press("back");
  EXPECT_TRUE(shows("客场球衣"));
}

TEST_F(ClanLineupWalk, TheClansTacticIsSavedApartFromTheClubs) {
  enter();
  for (const char* button : {"zs", "nzs_icon1", "zw", "ok"}) press(button);
  // The two types differ, 1 for the clan and 2 for the club, so a choice saved in the wrong place
  // would show.
  EXPECT_EQ(onServer("club.clanLineup.tactic.type").asInt(), 1);
  EXPECT_EQ(onServer("club.tactic.type").asInt(), 2);
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kCheer);
  EXPECT_FALSE(node<Widget>("item1")->isTouchable());
}

TEST_F(ClanLineupWalk, AResponseWithoutAListKeepsTheOldOneExceptKitBonusesAndHonourPlayers) {
  enter("own.lentOut = {9000000019}");
  const int players = clan().playerDic.count(), kit = clan().clothInfo.getDebrisId();
  // Both must be filled at first, or finding them empty at the end would prove nothing.
  ASSERT_FALSE(clan().honorPlayerDic.empty() || clan().clothAddDic.empty());
  press("zs");
  // The list is null, so the players and the kit have to stay as they were. The bonus counts in
  // hundredths of a percent: 250 is shown as +2.5%.
  net().answer("1735", R"({"code":200,"data":{"formatId":2,"clubAdd":250,"clubAddId":20101,"corpsList":null}})");
  press("zr");
  EXPECT_EQ(clan().playerDic.count(), players);
  EXPECT_EQ(clan().corpsIdDic.count(), 1);
  EXPECT_EQ(clan().clothInfo.getDebrisId(), kit);
  EXPECT_TRUE(clan().honorPlayerDic.empty() && clan().clothAddDic.empty());
  EXPECT_TRUE(text("set bonus").ends_with("+2.5%"));
}

}  // namespace
