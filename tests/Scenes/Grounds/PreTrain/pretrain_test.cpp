/*
 * Follows a training from the choice of an item and four players to its booked result. Request
 * 1615 loads the gains and the trainings left, and request 1621 pays for and books a training.
 * chooseFour() needs the page that arrive() opens and leaves it ready for ksxl, the press that
 * starts the training. The last two tests call the rules in pretrain directly, with tables for the
 * gain, the averages, the random range, stamina and praise.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/PreTrain/PreTrainLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"
#include "Util/Helpers/Util.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"

namespace {

class PreTraining : public TrainingRoomTest {
 protected:
  // This card has to be among the first four rows of the picker, because chooseFour() ticks rows
  // without looking at who is in them and the tests then check his stamina.
  static constexpr long long kStriker = 9000000010;

  void arrive(const std::string& prepare = "") {
    enterHub("club.cards[9000000011].star = 6 " + prepare, Account::Veteran);
    notifications::post("EnterPreTrain");
    step(0.5f);
  }
  void chooseFour(const std::string& item) {
    press("attack");
    press(item);
    for (int row = 1; row <= 4; ++row) press("tick", row);
    press("queding");
  }
  static PlayerInstanceVo& striker() { return *user().playerDic.at(kStriker); }
};

TEST_F(PreTraining, ATrainingIsPaidShownAndBooked) {
  // The sum does not fit into 32 bits, so a cut amount would show when 20000 are paid.
  arrive("club.coin = 5000000000");
  // The limit of this gain is 20%, so 3.5% fills 17.5% of the bar, cut to 17.
  EXPECT_EQ(part<LoadingBar>("gain9", "pg")->percent(), 17);
  EXPECT_EQ(part<TextView>("gain9", "label")->text(), "+3.5%");
  chooseFour("training 4");
  const std::string shown = part<TextView>("gain", "add")->text();
  // With the answers held back, even four seconds must not bring up the result, which may appear
  // only after the server has answered.
  net().hold();
  press("ksxl");
  step(4);
  EXPECT_FALSE(has("trainingResult"));
  net().release();
  waitFor("trainingResult");

  const auto ranges = Util::numbers(net().last("1621")["addValue"].asString(), ",", "-", 3);
  ASSERT_EQ(ranges.size(), 3u);
  EXPECT_EQ(ranges[2][0], 7);
  // Gains are counted in tenths of a percent, so 124 is 12.4%, to which the upper end of the first
  // range sent is added. The tolerance allows for one tenth of rounding.
  EXPECT_NEAR(toDouble(shown), (124 + ranges[0][1]) / 10.0, 0.11);
  EXPECT_EQ(team().getCoin(), 5000000000 - 20000);
  press("btn");
  EXPECT_EQ(striker().getTili(), 97 - 15);
  EXPECT_EQ(text("trainings left"), texts::train("left_count", 9));
  EXPECT_EQ(part<TextView>("gain", "cur")->text(), formatted("%.1f%%", onTheServer("club.preTrain.gains[5]") / 10.0));
  back();
  step(0.5f);
  EXPECT_TRUE(has("training 1")) << "the picker is gone";
}

TEST_F(PreTraining, ARefusedTrainingChangesNothing) {
  arrive("club.coin = 10");
  chooseFour("training 1");
  press("ksxl");
  step(3);
  EXPECT_EQ(posted("TrainFinish"), 0);
  EXPECT_EQ(striker().getTili(), 97);
  EXPECT_TRUE(canTap("ksxl"));
}

TEST_F(PreTraining, AFullGainAndTiredPlayersNeedAConfirmationAndDrinksHelp) {
  // 200 tenths are the full 20%, so both ends of the expected range read the same.
  arrive("club.preTrain.gains[5] = 200 club.cards[9000000010].stamina = 20");
  chooseFour("training 1");
  EXPECT_EQ(text("add"), "20.0%-20.0%");
  press("ksxl");
  press("ok");
  // Confirming the full gain is not enough, since a stamina of 20 counts as exhausted and blocks
  // the start. One drink per slot lifts the striker above 20, where he is merely tired and tip5
  // asks for another confirmation.
  EXPECT_TRUE(shows(texts::train("tip4")));
  for (int slot = 1; slot <= 4; ++slot) press(formatted("slot%d", slot));
  EXPECT_GT(striker().getTili(), 20);
  press("ksxl");
  press("ok");
  EXPECT_EQ(text("message"), texts::train("tip5"));
  press("cancel");
  press("btn2");
  press("ok");
  EXPECT_EQ(striker().getTili(), 100);
  EXPECT_TRUE(has(std::to_string(onTheServer("count(742)"))));
  // Everybody was filled up by the press before, so this one has nothing to do and only shows a
  // message.
  press("btn2");
  EXPECT_TRUE(shows(texts::train("tip7")));
  EXPECT_EQ(net().count("1621"), 0);
}

TEST_F(PreTraining, NothingStartsBeforeTheGainsAreKnown) {
  arrive();
  net().trouble("1615", TestNet::Trouble::Refused);
  chooseFour("training 1");
  net().trouble("1615", TestNet::Trouble::None);
  // The gains were refused when the page needed them. This press may load them now, but must not
  // pay for a training yet.
  press("ksxl");
  EXPECT_EQ(net().count("1621"), 0);
  EXPECT_TRUE(has("gain"));
}

TEST_F(PreTraining, TheStartPageShowsTheNewDaysNumberOfTrainings) {
  arrive();
  chooseFour("training 1");
  answerWith(1615, R"({"count":7})");
  notifications::post("screensOutdated");
  step(1);
  EXPECT_EQ(text("trainings left"), texts::train("left_count", 7));
}

TEST_F(PreTraining, GainsThatRanOutInTheBackgroundAreGone) {
  arrive();
  net().answer("1615", R"({"code":200,"data":{"count":7,"addAll":0,"remainingTime":0}})");
  // Only the client's clock jumps, by a day. The page has to notice by itself that the gains have
  // ended and send 1615 a second time.
  SchedulerUtil::getInstance()->serverTime += 86400;
  step(4);
  EXPECT_EQ(net().count("1615"), 2);
  EXPECT_EQ(part<TextView>("gain9", "label")->text(), "+0.0%");
  EXPECT_EQ(text("trainings left"), texts::train("left_count", 7));
}

TEST_F(PreTraining, AnAwardIsActivatedOnce) {
  arrive();
  press("xljl");
  EXPECT_FALSE(part("award 3", "btn")->isTouchable());
  pressIn("award 2", "btn");
  EXPECT_EQ(integer(net().last("1618"), "id"), 2);
  // One award was already active before this press, hence two.
  EXPECT_EQ(find("activated").size(), 2u);
  EXPECT_FALSE(part("award 2", "btn")->isVisible());
}

TEST_F(PreTraining, TheGainFollowsTheServersTerms) {
  PreTrainStartVo terms;
  terms.mMinValue = 100, terms.mRate = 50, terms.mCurvature = 5, terms.mBaoDi = 1, terms.mMinAttValue = 50;
  terms.countDic.set(4, make<Box<int>>(150));
  // The gain grows in step with the rate: 12 instead of 10 turns 0.03 into 0.036. Low averages
  // give 0 and nothing negative. The terms have a count for four players only, so five gain
  // nothing.
  const struct {
    double average;
    int players, rate;
    double gain;
  } cases[] = {{500, 4, 10, 0.03}, {500, 4, 12, 0.036}, {221, 4, 10, 0.023},
               {50, 4, 10, 0},     {80, 4, 10, 0},      {500, 5, 10, 0}};
  for (const auto& [average, players, rate, gain] : cases)
    EXPECT_DOUBLE_EQ(pretrain::baseGain(average, players, rate, terms), gain) << average;

  // Type 1 averages the first three sums, 90 / 3 = 30, type 2 the next three, 6 / 3 = 2, and type
  // 3 the last two, 16 / 2 = 8. Types 6 and 15 each take a single sum, and 11 gives 0.
  const pretrain::Sums sums{10, 20, 60, 1, 2, 3, 7, 9};
  for (const auto& [type, average] : {std::pair{1, 30}, {2, 2}, {3, 8}, {6, 20}, {15, 9}, {11, 0}})
    EXPECT_DOUBLE_EQ(pretrain::averageOf(sums, type), average) << type;

  // The number drawn picks a percentage from the range: -30 + 13 = -17 gives 1 - 0.17 = 0.83. From
  // 20 to 19 there are no values to take a remainder by, so the start is used, 1 + 0.20.
  EXPECT_DOUBLE_EQ(pretrain::rangeEnd(1, -30, -10, 0), 0.7);
  EXPECT_DOUBLE_EQ(pretrain::rangeEnd(1, -30, -10, 1 << 30), 0.83);  // 1000 mod 21 is 13
  EXPECT_DOUBLE_EQ(pretrain::rangeEnd(1, 20, 19, 1 << 30), 1.2);
}

TEST_F(PreTraining, StaminaAndGainsAreRatedByTheirLimits) {
  using pretrain::Stamina;
  // A drink restores 5, rounded up to whole drinks: 19 missing points need 4. The colour of the
  // bar and the state have separate limits, so 80 is fit but yellow, and 39 is tired but red. Id 7
  // beside the striker changes neither result.
  const struct {
    int stamina, drinks;
    Stamina state;
    std::string bar;
  } cases[] = {{100, 0, Stamina::Fit, "green"}, {81, 4, Stamina::Fit, "green"},
               {80, 4, Stamina::Fit, "yellow"}, {40, 12, Stamina::Tired, "yellow"},
               {39, 13, Stamina::Tired, "red"}, {20, 16, Stamina::Exhausted, "red"}};
  for (const auto& [stamina, drinks, state, bar] : cases) {
    striker().setTili(stamina);
    EXPECT_EQ(pretrain::drinksNeeded({kStriker, 7}), drinks);
    EXPECT_EQ(pretrain::staminaOf({kStriker, 7}), state);
    EXPECT_EQ(pretrain::staminaBar(stamina), "tx_tl_" + bar + ".png");
  }
  // The limit 0.125 corresponds to a granted 125, which is just enough. Of three gains the first
  // and the last have to reach it while the middle one does not count; two gains are not praised
  // even if both reach it.
  const std::pair<std::vector<int>, bool> results[] = {
      {{125}, true}, {{124}, false}, {{130, 130}, false}, {{130, 1, 1}, false}, {{130, 1, 125}, true}};
  for (const auto& [gains, praised] : results) {
    IntDictionary granted;
    for (const int gain : gains) granted.set(granted.count(), make<Box<int>>(gain));
    EXPECT_EQ(pretrain::wentWell(granted, 0.125f), praised) << gains.size();
  }
}

}  // namespace
