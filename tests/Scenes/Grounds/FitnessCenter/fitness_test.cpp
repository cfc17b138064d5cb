/*
 * Raises items in the fitness centre and checks what that costs, what it adds to the team and when
 * an item is locked. A raise is sent at once as request 2287, while the team's power follows
 * through request 2288 when the player leaves the screen. The client keeps the levels in the
 * user's fitnessCenterDic, from which FitnessState derives stage, costs and bonus; the last test
 * writes levels there directly to check those rules.
 */
#include "Base/Texts.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Grounds/FitnessCenter/FitnessRules.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class FitnessCentre : public TrainingRoomTest {
 protected:
  void arrive(const std::string& prepare = "") {
    enterHub(prepare);
    press("fitness");
  }
  void raise(int item) { pressIn(formatted("item %d", item), "btn"); }
};

TEST_F(FitnessCentre, ARaisedItemRaisesTheTeamsPower) {
  // The list gives the levels by item, so item 1 starts at level 4 and item 2 is not active yet.
  // Item 2 needs item 1 at level 5, one raise away.
  arrive("club.fitness = {4}");
  const auto power = [] {
    int sum = 0;
    for (auto [id, player] : user().playerDic) sum += isStarter(player) ? player.getZonghe() : 0;
    return sum;
  };
  const int before = power();
  EXPECT_FALSE(part("item 2", "btn")->isTouchable());
  raise(1);
  EXPECT_EQ(part<TextView>("item 1", "addValue")->text(), "+10");
  // This first press only activates item 2 at level 0. The four that follow take it to level 4,
  // which is worth +8 at two points a level.
  raise(2);
  for (int level = 1; level <= 4; ++level) raise(2);
  EXPECT_EQ(part<TextView>("item 2", "level")->text(), "Lv.4");
  EXPECT_EQ(text("coins"), std::to_string(onTheServer("club.coin")));
  EXPECT_EQ(text("props"), std::to_string(onTheServer("count(1555)")));
  press("btn_text_jc");
  EXPECT_TRUE(shows("+10"));
  EXPECT_NE(text("lab").find("+8"), std::string::npos);
  press("btn");
  back();
  step(0.5f);
  // Five raises of item 2 and one of item 1 lead to a single request on leaving.
  EXPECT_EQ(net().count("2288"), 1);
  EXPECT_GT(power(), before);
}

TEST_F(FitnessCentre, ARaisedLevelCountsHoweverThePlayerLeavesTheScreen) {
  arrive("club.fitness = {4}");
  raise(1);
  for (const int tab : {tab::kLineup, tab::kHome}) {  // the links for missing items lead to these tabs
    goToTab(tab);
    step(0.5f);
  }
  walkToHub();
  // Two tab changes and the walk back must not send the raise again, nor may leaving by a tab skip
  // it.
  EXPECT_EQ(net().count("2288"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(FitnessCentre, ALockedItemShowsWhyItIsLocked) {
  arrive("club.fitness = {}");
  const auto* plain = part<TextView>("item 1", "tip");
  EXPECT_TRUE(plain->isVisible());
  EXPECT_EQ(plain->text(), "暂未开启");
  EXPECT_EQ(part<TextView>("item 2", "tip")->text(), texts::stadium("fc_active_condition", "爆发力", 5));
}

TEST_F(FitnessCentre, ALevelThatCannotBePaidForIsNotSent) {
  // Item 2 fails for want of props, with three held, and item 1 for want of coins. The two cases
  // end in different pops, and neither may send a request.
  arrive("club.fitness = {14, 9} club.bag[1555] = 3 club.coin = 25000");
  raise(2);
  EXPECT_TRUE(shows(texts::activity("not_enought_pro")));
  raise(1);
  EXPECT_TRUE(has("cancel"));
  EXPECT_EQ(net().count("2287"), 0);
}

TEST_F(FitnessCentre, CoinsAndItemsStayIfTheResponseLeavesThemOut) {
  arrive();
  const std::string coins = text("coins"), props = text("props");
  // The answer names another prop and no coins. What it leaves out must keep its value and not
  // fall to zero, while the level it does name is stored.
  net().answer("2287", R"({"code":200,"data":{"propList":[{"id":742,"num":1}],"infoList":[{"type":99,"grade":3}]}})");
  raise(1);
  EXPECT_EQ(text("coins"), coins);
  EXPECT_EQ(text("props"), props);
  EXPECT_EQ(numberIn(user().fitnessCenterDic.at(99)), 3);
}

TEST_F(FitnessCentre, TheRankingAppearsInTheTabThatIsChosenWhenItArrives) {
  arrive();
  // The tab is changed while the ranking is still on its way, so the answer has to fill the second
  // tab and not the one that asked for it. Both tabs then live on this one request.
  net().hold();
  press("jsph");
  node<Widget>("btn2")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_TRUE(has("band 1"));
  EXPECT_FALSE(has("myRank"));
  press("btn1");
  EXPECT_EQ(part<TextView>("myRank", "rank")->text(), "19");
  EXPECT_EQ(part<TextView>("rank 4", "score")->text(), "80级");
  EXPECT_EQ(net().count("2293"), 1);
}

TEST_F(FitnessCentre, CostsAndBonusesFollowTheBandOfTheLevel) {
  // From level 1 on the coins are 4000 plus 2000 a level, so level 9 costs 22000. Props are due
  // for the activation at level -1 and for the step from 9 to 10, but not at 8 or 10. The bonus is
  // twice the level, and at level 60 nothing is left to pay.
  const struct {
    int level;
    FitnessState::Stage stage;
    long long coins, props;
    int added;
  } cases[] = {{-1, FitnessState::Inactive, 50000, 5, 0}, {1, FitnessState::Active, 6000, 0, 2},
               {8, FitnessState::Active, 20000, 0, 16},   {9, FitnessState::Active, 22000, 4, 18},
               {10, FitnessState::Active, 24000, 0, 20},  {13, FitnessState::Active, 30000, 0, 26},
               {60, FitnessState::Full, 0, 0, 120}};
  const FitnessCenterActiveVo& item = *FitnessCenterData::getInstance()->getFcActiveData().at(1);
  for (const auto& [level, stage, coins, props, added] : cases) {
    user().fitnessCenterDic.set(1, make<Box<int>>(level));
    const FitnessState state = FitnessState::of(item);
    EXPECT_EQ(std::tie(state.stage, state.coins, state.props, state.added), std::tie(stage, coins, props, added))
        << level;
  }
}

}  // namespace
