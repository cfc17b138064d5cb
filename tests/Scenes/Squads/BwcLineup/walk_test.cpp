/*
 * Walks through the screens of the best world cup squad as a player would and checks what is sent,
 * what is shown and what the squad holds afterwards. The tests often purge the local squad and
 * open it again, so that the values compared come from the server and not from memory. Beside that
 * they check that the club's own lineup and kit stay as they were. Several end with a comparison
 * after a new login.
 */
#include "Base/Texts.h"
#include "Scenes/Squads/BwcLineup/BwcCardInfoLayer.h"
#include "tests/Scenes/Squads/BwcLineup/bwc_fixture.h"
#include "tests/driver/holdings.h"

namespace {

TEST_F(BwcWalk, TheSavedSquadIsLoadedAgainAndTheClubsLineupStaysUnchanged) {
  open();
  const long long keeper = at(1).getId(), forward = at(10).getId();
  EXPECT_TRUE(text("set bonus").starts_with("中国 +"));
  dragCard(1, 10);
  press("save lineup");
  EXPECT_TRUE(shows(texts::lineup("saveOk2")));
  press("back");
  // Without the purge the swapped places could simply be left over in memory, and the save would
  // not be proved.
  bwc().purgeSelf();
  openLineup();
  EXPECT_EQ(at(1).getId(), forward);
  EXPECT_EQ(at(10).getId(), keeper);
  // The club's lineup still has the same player in goal.
  EXPECT_EQ(user().playerDic.at(keeper)->getPosition(), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(BwcWalk, ALentPlayerEntersTheLineupAndTakesOverTheEquipmentOfThePlayerHeReplaces) {
  open();
  press("md");
  const long long out = at(11).getId();
  const int pieces = worn(out);
  // With no pieces on the replaced player the handover below would compare 0 with 0.
  ASSERT_GT(pieces, 0);
  const std::string name = at(11).getName();
  tap(rowOf("苏扬帆"));
  pressIn(rowOf(name), "swap");
  EXPECT_EQ(at(11).getPlayerId(), kLent);
  EXPECT_EQ(worn(at(11).getId()), pieces);
  // Calculated by the game after the swap. The same numbers have to come back after the purge,
  // when the squad is loaded from the server.
  const int power = at(11).getZhanLi(), rating = at(11).getZonghe();

  bwc().purgeSelf();
  press("zr");
  EXPECT_EQ(at(11).getPlayerId(), kLent);
  EXPECT_EQ(at(11).getZhanLi(), power) << "as the server has it";
  EXPECT_EQ(at(11).getZonghe(), rating);
  EXPECT_EQ(user().playerDic.at(out)->getPosition(), 11);

  press("md");
  const std::string substitute = at(12).getName();
  tap(rowOf(substitute));
  pressIn(rowOf(substitute), "off");
  EXPECT_FALSE(bwc().lineup().has(12));
  expectSameAfterNewLogin(*this);
}

// The refusal hits the first request for the lineup. Opening the list has to ask again, which
// makes two requests, and must not show an empty squad.
TEST_F(BwcWalk, TheListTabLoadsTheLineupIfThePitchTabCouldNot) {
  net().troubleOnce("2080", TestNet::Trouble::Refused);
  open();
  press("md");
  EXPECT_EQ(net().count("2080"), 2);
  EXPECT_FALSE(bwc().lineup().empty());
}

TEST_F(BwcWalk, EquipmentSetsAndSpiritsArePutOnInThisSquadOnly) {
  constexpr int kWinger = 9;  // his sixth slot is empty
  open();
  const long long winger = at(kWinger).getId();
  openCard(kWinger);
  turnPage(1);
  const int pieces = worn(winger), power = at(kWinger).getZhanLi();
  press("slot 6");
  tap(node<Widget>("equipment 1")->get("tick"));
  press("queding");
  EXPECT_EQ(sent("2085", "playerId"), std::to_string(winger));
  EXPECT_EQ(worn(winger), pieces + 1);
  EXPECT_GT(at(kWinger).getZhanLi(), power);
  // The same slot now opens with the new piece in it, and this takes the piece off again, back to
  // the count from before.
  press("slot 6");
  press("xxzb");
  press("back");
  EXPECT_EQ(worn(winger), pieces);

  // Measured after the piece is off, so that the gain in rating below comes from the spirits
  // alone.
  const int bare = at(kWinger).getZonghe();
  pressIn("fight spirits", "bg");
  press("btn3");
  EXPECT_EQ(sent("2265", "layerType"), "1");
  EXPECT_GT(spirits(winger), 0);
  press("back");
  EXPECT_GT(at(kWinger).getZonghe(), bare);

  press("wardrobe");
  press("set 2");
  press("yingyonBtn");
  EXPECT_EQ(sent("2214", "playerId"), std::to_string(winger));
  // The set fills all six slots, including the one that was empty at the start.
  EXPECT_EQ(worn(winger), 6);
  const int dressed = at(kWinger).getZhanLi();
  bwc().purgeSelf();
  showHome();
  openLineup();
  EXPECT_EQ(at(kWinger).getZhanLi(), dressed) << "as the server has it";
  EXPECT_GT(spirits(winger), 0);
  // The name of the wearer has to be right after loading too, not just his id.
  for (auto [id, spirit] : bwc().fightSpiritDic)
    if (spirit.getPlayerId() == winger) EXPECT_EQ(spirit.getWearName(), at(kWinger).getName());
  expectSameAfterNewLogin(*this);
}

TEST_F(BwcWalk, TheSquadCanWearAnotherKitThanTheClub) {
  open();
  for (const char* button : {"kits", "xzqy", "wdqyg", "kit 6002"}) press(button);
  press("evolve");
  EXPECT_TRUE(shows(texts::clanNew("cloth_tip1")));
  // The total bonus of the kit is remembered by value, since evolving changes the entry itself.
  const int before = bwc().clothAddDic.at(99)->value;
  press("action");
  EXPECT_EQ(sent("2079", "debrisId"), "6002");
  EXPECT_EQ(bwc().clothInfo.getDebrisId(), 6002);
  EXPECT_NE(bwc().clothAddDic.at(99)->value, before);
  // The squad now wears kit 6002 while the club keeps 6001.
  EXPECT_EQ(user().clothInfo.getDebrisId(), 6001);
  expectSameAfterNewLogin(*this);
}

TEST_F(BwcWalk, ACardShowsTheInjuryAndOffersNoTraining) {
  open();
  openCard(4);
  // The test needs an injured player at place 4 and says nothing without one.
  ASSERT_GT(at(4).getWound(), 0);
  press("injury");
  // Tapping the injury must not send a request.
  EXPECT_EQ(net().count("1206"), 0);
  EXPECT_FALSE(has("refill") || has("skin"));
  // The button can be pressed, but it answers with a tip that refuses the training.
  press("develop");
  EXPECT_TRUE(shows(texts::bestWorldCup("reforce_tip1")));
}

}  // namespace
