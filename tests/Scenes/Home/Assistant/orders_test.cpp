// The limits and prices of the assistant's orders.
#include "Scenes/Home/Assistant/CareerOrder.h"
#include "Scenes/Home/Assistant/TrainerPlan.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

using AssistantCareer = GameTest;

// An offer with all modes open. The cup has 3 free matches and up to 4 further ones; a match costs
// 5 diamonds, the job a fee of 2, and just the first two purchases have a price.
TrainerOffer openOffer() {
  TrainerOffer offer;
  offer.fee = 2;
  offer.haoMenInfo.mOpenStatus = offer.legendInfo.mOpenStatus = offer.peakInfo.mOpenStatus = kModeOpen;
  TrainerEuroCupVo& cup = offer.euroCupInfo;
  cup.mOpenStatus = kModeOpen;
  cup.mMaxMatchCount = 3, cup.mMaxBuyCount = 4, cup.mMatchDiamond = 5;
  cup.buyPrices = {{1, 10}, {2, 20}};
  cup.openTypes = {3, 5};
  return offer;
}

TEST(AssistantTrainer, CupMatchesBeyondTheFreeOnesCostDiamonds) {
  const struct {
    int played, bought, wanted, matches, price;
  } cases[] = {{0, 0, 3, 3, 17}, {2, 0, 3, 3, 47}, {3, 1, 2, 2, 32}, {3, 3, 4, 1, 7}, {3, 4, 2, 1, 0}};
  for (const auto& one : cases) {
    TrainerOffer offer = openOffer();
    offer.euroCupInfo.mMatchCount = one.played, offer.euroCupInfo.mBuyCount = one.bought;
    offer.lastRequest.mEurope = 1, offer.lastRequest.mMatchCount = one.wanted;
    const TrainerPlan plan(offer);
    EXPECT_EQ(plan.job().getMatchCount(), one.matches) << one.price;
    EXPECT_EQ(plan.getNeedDiamond(), one.price);
  }
}

TEST(AssistantTrainer, TheBossCanBeChosenOnlyWithEightEvents) {
  using enum TrainerPlan::Arrow;
  TrainerPlan plan(openOffer());
  plan.choose(TrainerPlan::kEliteClubs, true);
  // The steps act on one plan, so their order matters. The first step up goes from 0 to 8 events
  // and 11 is the most. While the boss is chosen the count can't fall below 8; without him it goes
  // from 8 straight to 0.
  const struct {
    TrainerPlan::Arrow arrow;
    int events;
    std::string tip = "";
  } steps[] = {{kBossOn, 0, "tip4"}, {kMoreEvents, 8},  {kBossOn, 8},      {kFewerEvents, 8, "tip5"},
               {kBossOff, 8},        {kFewerEvents, 0}, {kMoreEvents, 8},  {kMoreEvents, 9},
               {kMoreEvents, 10},    {kMoreEvents, 11}, {kMoreEvents, 11}, {kFewerEvents, 10}};
  for (const auto& one : steps) {
    EXPECT_EQ(plan.step(one.arrow), one.tip);
    EXPECT_EQ(plan.job().getEventCount(), one.events);
  }
}

TEST(AssistantTrainer, AClosedModeShowsTheReason) {
  using enum TrainerPlan::Mode;
  // An empty tip does not mean that the mode was chosen: a closed cup with status 2 gives no
  // reason, and still nothing is played.
  const struct {
    TrainerPlan::Mode mode;
    int status;
    std::string tip;
  } cases[] = {{kEliteClubs, 0, "tip1"}, {kEliteClubs, 2, "tip7"}, {kTower, 0, "tip1"},
               {kTower, 2, "tip2"},      {kEuroCup, 0, "tip8"},    {kEuroCup, 1, "tip3"},
               {kEuroCup, 2, ""},        {kPeak, 0, ""},           {kPeak, 2, "tip10"}};
  for (const auto& one : cases) {
    TrainerOffer offer;
    offer.haoMenInfo.mOpenStatus = offer.legendInfo.mOpenStatus = one.status;
    offer.euroCupInfo.mOpenStatus = offer.peakInfo.mOpenStatus = one.status;
    TrainerPlan plan(offer);
    EXPECT_EQ(plan.choose(one.mode, true), one.tip);
    EXPECT_FALSE(plan.playsAny()) << one.mode;
  }
}

TEST_F(AssistantCareer, EachFurtherResetOfALevelHasItsOwnPrice) {
  const struct {
    int sweeps, perReset, prices, cost;
  } cases[] = {{3, 3, 3, 0}, {4, 3, 3, 20}, {9, 3, 3, 60}, {10, 3, 3, 140}, {10, 3, 2, 60}, {10, 0, 3, 20}};
  for (const auto& one : cases) {
    HelpCareerLevelVo counts;
    counts.setCurNum(3);
    for (int reset = 0; reset < one.prices; ++reset) counts.diamondList.set(reset, make<Box<int>>(20 << reset));
    EXPECT_EQ(CareerOrder::resetCost(counts, one.perReset, one.sweeps), one.cost) << one.sweeps;
  }
}

TEST_F(AssistantCareer, StaminaAndTheDailyLimitRestrictTheNumberOfSweeps) {
  HelpTrainCareerVo career;
  career.mMaxCatergoryId = 501, career.mMaxTiliBuyNum = 2;
  career.matchDic.need(kNormalSweep).setMaxNum(30);
  HelpTrainLevelVo last;
  // The last order exceeds today's limits, so its 40 sweeps are cut to 30 and its 9 purchases to
  // 2.
  last.mType = kNormalSweep, last.mCategoryId = 501, last.mMatchId = 1, last.mSweepNum = 40, last.mBuyNum = 9;
  HelpUserVo choices;
  CareerOrder order(choices);
  order.begin(career, last);
  const HelpCareerLevelVo* level = order.chosenLevel(kSweepKinds[0]);
  ASSERT_TRUE(level) << "the first level replaces an unknown one";
  EXPECT_EQ(choices.getBuyNum(), 2);
  EXPECT_EQ(choices.getNorCount(), 30);
  // One point short of 17 sweeps, so 16 are possible. Purchases raise the maximum to 30 again, but
  // the number already cut stays at 16.
  user().teamInfo.setTili(17 * level->getTili() - 1);
  order.setPurchases(0);
  EXPECT_EQ(std::pair(choices.getMaxNorCount(), choices.getNorCount()), std::pair(16, 16));
  order.setPurchases(2);
  EXPECT_EQ(std::pair(choices.getMaxNorCount(), choices.getNorCount()), std::pair(30, 16));
  EXPECT_EQ(choices.getEliMatchId(), 0);
}

}  // namespace
