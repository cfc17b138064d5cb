/*
 * Plays the poster page as a manager of level 100 and compares the requests sent, the texts shown
 * and the client's own totals. Tests that use the screen call enter() first, because its script
 * stocks the club before the page opens. The last test asks PosterState directly.
 */
#include "Scenes/Collections/Poster/PosterState.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// In the sample a step to quality q costs 20 q and a stage 200; a part is worth the two qualities multiplied.
class PosterTest : public HomeTest {
 protected:
  void enter(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    openHome();
    user().teamInfo.setLevel(100);
    press("CardLayer");
    scrollTo("PosterLayer", "rooms");
    press("PosterLayer");
  }
  // Keeps two bits of the status: 0x30 means that both are set, 0x10 that only the lower one is.
  static int dots() { return TipUtil::getInstance()->getNewDebrisStatus() & 0x30; }
};

TEST_F(PosterTest, PartsAreActivatedAndThePosterComposedAndAdvanced) {
  enter("club.bag = {[1577] = 61, [1579] = 1}");
  EXPECT_EQ(dots(), 0x30);
  const int before = user().posterAdd[1];
  press("poster 4");
  press("btn_compose");
  EXPECT_TRUE(shows("激活全部四块碎片后才能合成"));
  pressIn("item2", "img_mask");
  EXPECT_EQ(net().last("2313")["position"].asString(), "2");
  EXPECT_EQ(text("txt_progress"), "3/4");
  pressIn("item4", "img_mask");
  press("btn_compose");
  // One of the 61 pieces went into a part, which leaves 60, exactly the price of quality 3 (20 x
  // 3).
  EXPECT_EQ(text("txt_progress"), "60/60");
  EXPECT_FALSE(has("btn_onekey_stage"));
  press("btn_stage");
  EXPECT_EQ(text("txt_value1"), "+6");
  press("btn_stage");
  EXPECT_TRUE(shows("海报碎片不足"));
  EXPECT_EQ(net().count("2315"), 1);

  back();
  step(1);
  EXPECT_EQ(user().posterAdd[1], before + 6);
  EXPECT_EQ(dots(), 0x10);
}

TEST_F(PosterTest, OneKeyAdvancesToTheLastStageAndAnEmptyResponseChangesNothing) {
  enter("club.bag = {[1564] = 900} merge(club.posters.owned[1], {quality = 5, stage = 18})");
  press("poster 1");
  net().trouble("2327", TestNet::Trouble::EmptyData);
  pressAndWait("btn_onekey_stage", 1);
  EXPECT_EQ(text("txt_name"), "清晨的训练场 +18");
  net().trouble("2327", TestNet::Trouble::None);
  press("btn_onekey_stage");
  EXPECT_EQ(text("txt_value1"), "+205");
  // Two stages at 200 each lead from 18 to 20: 900 - 400 = 500. The button is gone although 500
  // would pay for more.
  EXPECT_EQ(text("txt_progress"), "500/200");
  EXPECT_FALSE(has("btn_stage"));
}

TEST_F(PosterTest, TheListOfPostersOpensAtTheFirstRedDot) {
  // Without any dot the list stays at the top, and with two dots the upper one wins.
  for (const auto& [bag, percent] : {std::pair{"{}", 0}, {"{[1568] = 1, [1600] = 1}", 0}, {"{[1600] = 1}", 100}}) {
    enter(formatted("club.bag = %s", bag));
    EXPECT_NEAR(node<ScrollView>("posters")->percent(), percent, 0.1) << bag;
  }
}

TEST_F(PosterTest, TheFreeDrawIsRepeatedForATicket) {
  enter("club.bag = {[1684] = 1, [1685] = 9}");
  press("recruit");
  pressIn("special", "btn_ten");
  EXPECT_TRUE(shows("珍藏海报券不足"));
  EXPECT_EQ(net().count("2312"), 0);
  pressIn("normal", "btn_one");
  EXPECT_EQ(net().last("2312")["type"].asString(), "1");
  EXPECT_EQ(PosterData::getInstance()->getPropNum(1571), 1);
  // The only ticket pays for the first repeat (type 2). The second finds none and sends nothing,
  // so the count stays at 2.
  for (int again = 0; again < 2; ++again) {
    step(1);
    press("zaichou");
  }
  EXPECT_EQ(net().count("2312"), 2);
  EXPECT_EQ(net().last("2312")["type"].asString(), "2");
  EXPECT_EQ(text("tickets 1"), "0");
}

TEST_F(PosterTest, APosterWhoseQualityHasNoTableRowCannotBeAdvanced) {
  PosterDataVo poster = *PosterData::getInstance()->getPosterDataById(1);
  // The poster is a copy, so the shared data keeps its quality.
  poster.setQuality(9);
  const PosterState state(poster, user().posterDic.at(1));
  EXPECT_FALSE(state.deservesDot(20));
  EXPECT_FALSE(state.hasStagesLeft(20));
}

}  // namespace
