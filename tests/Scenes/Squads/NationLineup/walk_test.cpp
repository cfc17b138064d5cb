/*
 * Plays the nation's lineup screen from the home screen to the saved result, once as manager and
 * once as member, and checks that it stays apart from the melee. Lua code prepares the squad on
 * the server before the screen opens; the tests then compare requests, the shown pitch and the
 * user data. NationUserData is one shared instance for both squads, so entering the other mode has
 * to empty and reload it.
 */
#include "Scenes/Squads/NationLineup/NationCardInfoLayer.h"
#include "tests/Scenes/Squads/NationLineup/nation_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class NationLineupWalk : public NationWalk {};

TEST_F(NationLineupWalk, TheManagerCanChatWithHisPlayersAtAnyLevel) {
  enter("club.level = 70");
  press("jl");
  EXPECT_TRUE(has("send line"));
}

TEST_F(NationLineupWalk, TheManagerChangesLineupTacticAndKitOfTheNation) {
  enter();
  press("zr");
  const std::map<int, long long> before = pitch().getPositions();
  ASSERT_EQ(before.size(), 18u);
  // Taken before the drag, because afterwards another card stands at position 1.
  const int keeper = nation().lineup().at(1)->getIndexId();
  const std::string ratings = text("ratings");
  dragCard(1, 12);
  EXPECT_NE(text("ratings"), ratings);
  press("zs");
  // Leaving the pitch with unsaved changes asks first; accepting saves the lineup and then opens
  // the tactics. The request lists the former keeper as "12-" followed by his index id.
  press("ok");
  step(0.5f);
  EXPECT_NE(sent("1909", "alternate").find(formatted("12-%d", keeper)), std::string::npos);
  ASSERT_EQ(editor()->currentTab(), NationLineupLayer::kTactics);
  press("nzs_icon1");
  press("baocun");
  EXPECT_EQ(onServer(formatted("%s.tactic.type", kOwn)).asInt(), 1);

  press("zr");
  for (const char* button : {"kits", "xzqy", "wdqyg", "kit 6002", "evolve"}) press(button);
  EXPECT_TRUE(shows(said("cloth_tip1")));
  press("action");
  EXPECT_EQ(sent("1911", "debrisId"), "6002");
  EXPECT_FALSE(canTap("action"));
  for (int i = 0; i < 3; ++i) press("back");
  EXPECT_EQ(nation().clothInfo.getDebrisId(), 6002);
  // The club wears its own kit, which a change for the nation must not touch.
  EXPECT_EQ(user().clothInfo.getDebrisId(), 6001);
  EXPECT_EQ(pitch().getPositions()[12], before.at(1));
  EXPECT_EQ(pitch().getPositions()[1], before.at(12));
  expectSameAfterNewLogin(*this);
}

TEST_F(NationLineupWalk, AMemberCannotChangeTheLineupButCanChat) {
  enter("own.role = 2");
  EXPECT_FALSE(has("zs"));
  press("zr");
  for (const char* locked : {"save lineup", "kits", "zhenxing"}) EXPECT_FALSE(has(locked)) << locked;
  const std::map<int, long long> saved = pitch().getPositions();
  // A member's drag must have no effect. The next tab then opens at once, with no question about
  // saving, and the positions and the count of 1909 confirm it.
  dragCard(2, 3);
  press("jl");
  ASSERT_EQ(editor()->currentTab(), NationLineupLayer::kLast);
  type("input", "加油");
  press("send line");
  EXPECT_EQ(sent("1903", "desc"), "加油");
  press("zr");
  EXPECT_EQ(pitch().getPositions(), saved);
  EXPECT_EQ(net().count("1909"), 0);
}

TEST_F(NationLineupWalk, TheNationAndTheMeleeHaveSeparateLineups) {
  enter(
      "require('Clan').own(club) club.clan.melee = {phase = 1, status = 1, challenges = 3, score = 0, place = 0, taken "
      "= {}}");
  press("zr");
  const std::map<int, long long> nations = pitch().getPositions();
  showHome();
  for (const char* button : {"audit_stadium001", "btn_promote", "btn_bzdw"}) press(button);
  // The nation's cards must be gone before the melee lineup is loaded, otherwise they would be
  // taken for its own.
  EXPECT_TRUE(nation().playerDic.empty());
  EXPECT_EQ(net().count("2036"), 1);
  EXPECT_TRUE(shows(said("title3")));
  press("zr");
  const std::map<int, long long> melees = pitch().getPositions();
  ASSERT_EQ(melees.size(), nations.size());
  EXPECT_NE(melees, nations);
  dragCard(2, 3);
  const std::string ratings = text("ratings");
  // The answer is held back so that the state between saving and receiving can be observed: the
  // ratings keep their text until the saved lineup has come.
  net().hold();
  tap("save lineup");
  net().release();
  step();
  EXPECT_EQ(text("ratings"), ratings) << "nothing jumps before the saved lineup has come";
  step(0.5f);
  EXPECT_EQ(net().count("2039"), 1);
  EXPECT_EQ(net().count("1909"), 0);

  // Going back loads the nation's lineup again, unaffected by the change saved for the melee.
  showHome();
  openNation();
  press("zr");
  EXPECT_EQ(pitch().getPositions(), nations);
}

TEST_F(NationLineupWalk, ALineupWithTooFewPlayersOpensTheSelection) {
  enter("for i = 1, 40 do own.candidates[i].position = 0 end");
  press("zr");
  // With no candidate in a position, the tab answers with a hint and sends no request. In step 3
  // the lineup is requested on opening instead, and the screen falls back to the selection.
  EXPECT_TRUE(shows(said("lineupTip1")));
  EXPECT_EQ(net().count("1908"), 0);
  enter("own.step = 3 for i = 1, 40 do own.candidates[i].position = 0 end");
  EXPECT_EQ(net().count("1908"), 1);
  EXPECT_EQ(editor()->currentTab(), NationLineupLayer::kRecruit);
}

TEST_F(NationLineupWalk, ATabThatCouldNotLoadTriesAgainAtTheNextVisit) {
  // Does the work of enter in two parts, since the failures have to be set after reaching the home
  // screen and before opening the nation, which requests the lineup in step 3.
  goHome(formatted("club.month = {mode = 'nation', stage = 3} local own = %s own.step = 3", kOwn));
  net().troubleOnce("1908", TestNet::Trouble::Refused);
  net().troubleOnce("1902", TestNet::Trouble::Refused);
  openNation();
  press("jl");
  EXPECT_FALSE(has("messages") && shows("加油"));
  press("zr");
  EXPECT_EQ(editor()->currentTab(), NationLineupLayer::kPitch);
  // Only the first 1908 is refused, so visiting the tab sends it again and brings all 18 players.
  EXPECT_EQ(nation().lineup().count(), 18);
  press("jl");
  EXPECT_EQ(net().count("1902"), 2);
}

TEST_F(NationLineupWalk, ACardShowsTheBondWithItsOwnerAndOffersNoTraining) {
  enter("own.step = 3");
  const PlayerInstanceVo& injured = *nation().lineup().at(4);
  ASSERT_EQ(injured.getWound(), 1);
  press(injured.getName());
  ASSERT_TRUE(as<NationCardInfoLayer>(LayerController::getInstance()->getCurSubLayer()));
  // Pressing the injury on a card of the nation must not start a treatment, so the number of
  // requests has to stay the same.
  const int sentBefore = static_cast<int>(net().sent().size());
  press("injury");
  EXPECT_EQ(static_cast<int>(net().sent().size()), sentBefore);
  EXPECT_NE(text("favour").find(formatted("Lv%d", nation().favourLevel(injured))), std::string::npos);
  EXPECT_EQ(nation().favourLevel(injured), 34);
  EXPECT_FALSE(has("refill") || has("skin"));
  press("levelUp");
  EXPECT_TRUE(shows(said("reforce_tip1")));
}

}  // namespace
