/*
 * Spirits are worn in six slots, fed, evolved, exchanged and won in a campaign. The slot geometry
 * and the choice of materials are checked as plain calculations, the rest by walking through the
 * screens with a prepared club. Results are read from the user's data, where a spirit carries the
 * id of its wearer, and from the texts on the screen.
 */
#include "Control/Doors.h"
#include "Scenes/FightSpirit/FightSpiritAttrLayer.h"
#include "Scenes/FightSpirit/SpiritMaterials.h"
#include "tests/Scenes/Matches/mode_fixture.h"
#include "tests/Scenes/Show/launches.h"

namespace {

class SpiritWalk : public ModeTest {
 protected:
  // The one player whose slots these tests open; a spirit with player id 0 is worn by nobody.
  static constexpr long long kWearer = 9000000010;

  // The notice and the help are marked as done before the home scene runs, so that neither gets in
  // the way of the taps.
  void openSlots() {
    playAs(Account::Veteran);
    user().setAffiche(true);
    user().setHelpStep(100);
    stage::run(GmHomeScene::scene());
    step(1);
    openScreen("FightSpiritAttrLayer", SpiritWearer{kWearer});
    step(0.5f);
  }
  static int wornCount() { return static_cast<int>(spiritsWornBy(kWearer, user().fightSpiritDic).count()); }
};

TEST(SpiritSlots, FollowEachOtherAnticlockwise) {
  // Places are measured from the centre with y upwards: slot 1 is at the top, 2 at the upper left,
  // and so on round to 6. A point near the centre, such as 5, 5, belongs to no slot.
  const std::pair<Vec, int> cases[] = {{{0, 50}, 1},   {{-50, 20}, 2}, {{-50, -20}, 3}, {{0, -50}, 4},
                                       {{50, -20}, 5}, {{50, 20}, 6},  {{5, 5}, 0}};
  for (const auto& [place, slot] : cases) EXPECT_EQ(FightSpiritAttrLayer::slotAt(place), slot);
}

TEST(SpiritFeeding, OneKeySpendsTheLowerItemFirstAndSparesGoodSpirits) {
  const auto good = make<FightSpiritVo>();
  good->setQuality(3);
  SpiritMaterials materials{{{782, 10, 30}, {783, 2, 100}, {0, 1, 500, 0, good}}};
  // For 250, nine of the lower item give 270, while eight give only 240. For 301, all ten give
  // 300, so one of the higher is added. For 9000 both run out and the good spirit is still spared.
  // Each call starts its choice anew, as the second row shows.
  const std::array<int, 3> cases[] = {{250, 9, 0}, {301, 10, 1}, {9000, 10, 2}};
  for (const auto& [needed, lower, higher] : cases) {
    materials.oneKey(needed);
    EXPECT_EQ(materials.chosenOf(782), lower);
    EXPECT_EQ(materials.chosenOf(783), higher);
    EXPECT_EQ(materials.spiritIds(), "");
  }
}

TEST_F(SpiritWalk, OneKeyChangesTheSlotsOnlyOnSuccess) {
  openSlots();
  go("btn3");
  EXPECT_EQ(wornCount(), 6);
  // From here the server refuses 2265, and the six spirits must stay where they are.
  net().answer("2265", R"({"code":500,"msg":"no"})");
  go("btn3");
  EXPECT_EQ(wornCount(), 6);
  go("btn2");
  EXPECT_EQ(wornCount(), 0);
}

TEST_F(SpiritWalk, ASpiritEvolvesFromTheList) {
  walkIn("cqdh001", "club.level = 100 club.coin = 9000000 gain{[782] = 200}");
  openScreen("FightSpiritListLayer");
  step(0.5f);
  go("head");
  go("btn");
  go("material 3");
  go("jinhua");
  // The spirit chosen as material is used up by the first step; the second is fed by the one key.
  EXPECT_FALSE(user().fightSpiritDic.has(9300000009));
  go("one key");
  go("jinhua");
  EXPECT_EQ(user().fightSpiritDic.at(9300000001)->getStar(), 4);
  // The first step used one material and the second 72, at 5000 coins each: 365000 in all.
  EXPECT_EQ(user().teamInfo.getCoin(), 9000000 - (1 + 72) * 5000);
}

TEST_F(SpiritWalk, AWornSpiritIsReplacedAndTakenOff) {
  openSlots();
  openScreen("FightSpiritListLayer");
  step(0.5f);
  go("head");
  go("replace");
  go("tick");
  go("queding");
  // An exchange changes two spirits: the old one loses its wearer and the new one gets the same
  // player. Checking one of them would not notice a spirit worn twice or by nobody.
  EXPECT_EQ(user().fightSpiritDic.at(9300000001)->getPlayerId(), 0);
  EXPECT_EQ(user().fightSpiritDic.at(9300000011)->getPlayerId(), kWearer);
  go("xxdh");
  EXPECT_EQ(wornCount(), 3);
}

TEST_F(SpiritWalk, TheCampaignSellsAChallengeAndLocksHigherGrades) {
  // With no challenges left, the start button offers one for 50 diamonds. The 70 pay for it and
  // leave 20.
  walkIn("cqdh001", "club.level = 100 club.diamond = 70 club.spirits.left = 0");
  go("kaishi");
  EXPECT_TRUE(shows("花费50钻石"));
  notifications::post("FightSpiritBuyCount");
  step(0.5f);
  EXPECT_EQ(user().teamInfo.getDiamond(), 20);
  EXPECT_TRUE(shows("剩余挑战次数：1"));
  // Grade 2 has not been reached, so choosing it only brings the tip.
  notifications::post("FightSpiritLevelNode", 2);
  EXPECT_TRUE(has("tip"));
}

TEST_F(SpiritWalk, AWinOpensTheNextGrade) {
  walkIn("cqdh001", "club.level = 100");
  // The match must be set to run by script before it starts; the two buttons then skip it and end
  // it.
  Launcher::useScript();
  go("kaishi");
  for (const char* button : {"tiaoguo000", "jieshu000"}) {
    ASSERT_TRUE(waitFor(button, 5));
    go(button);
  }
  step(1);
  EXPECT_TRUE(shows("剩余挑战次数：2"));
  // The picture of the second grade together with the absent tip shows that the grade is open,
  // unlike before a win.
  EXPECT_EQ(as<ImageView>(node("buyCount")->parent()->find("bg"))->pictureName(), "fsm_player2.png");
  EXPECT_FALSE(has("tip"));
}

}  // namespace
