/*
 * Plays the training of honour players: levels, stars, grades and star-ups in a batch. SetUp
 * replaces the club's honour cards with one trained card and five spare ones whose differences
 * decide which may be used as material. The tests then open a screen for the trained card, press
 * its buttons, and check the card, the requests and the messages. Others check the rules for
 * numbers, grades and batch plans directly, or lose a response on purpose to see whether the
 * client catches up with the server.
 */
#include "Model/Cards/HonourGrowth/StarMaterials.h"
#include "Scenes/Cards/HonourGrowth/HorBatchStarUpLayer.h"
#include "Util/Helpers/Util.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

namespace {

// The honour player has two stars, level 12 and grade 1. The spare cards 1 to 5 have one star each: 1 and 2 are the
// same player as he, 3 to 5 another one. Card 3 is followed, and card 4 has level 2.
struct HonourGrowth : TrainingTest {
  static constexpr long long kHonour = 9100000001;
  // The card must exist. For one that may have been used up, call cardOf and test its result, as
  // the star test does with card 5.
  static PlayerInstanceVo& honour() { return *honourGrowth::cardOf(kHonour); }

  void SetUp() override {
    // The list is rebuilt from the one card, so no other honour card of the account can serve as
    // material. The position in the list of differences becomes the id of each spare card.
    start(Account::Veteran, R"(
      local own = club.honourPlayers[9100000001]
      local other = sql("select player_id from common_player_data where honor_status = 1 and player_id <> " .. own.playerId)[1].player_id
      club.honourPlayers = {[own.id] = own}
      for id, differs in ipairs{{}, {}, {playerId = other, follow = 1}, {playerId = other, level = 2}, {playerId = other}} do
        club.honourPlayers[id] = merge(merge(copy(own), {id = id, star = 1, level = 1}), differs)
      end)");
  }
  void enter(const char* screen, int tab = 0) {
    openScreen(screen, PlayerWish{.id = kHonour, .tab = tab});
    step(1);
  }
  void chooseBatch() {
    // The club below is set on the client's card only. With the sync flag cleared, no reload of
    // the players replaces it before the batch screen reads it.
    user().setHpSyncFlag(0);
    honour().setClubAdd(20101);
    LayerController::getInstance()->pushSubLayer(make<HorBatchStarUpLayer>());
    step(1);
    tap("chooseBtn");
    step(0.5f);
    tap(node<Widget>("content")->get("CheckBox_1"));
    tap("sureBtn");
    step(0.5f);
    choose("slot 1", {kHonour});
  }
};

TEST(HonourGrowthNumbers, LargeNumbersAreCutToFourDigits) {
  // Digits are cut off, not rounded: 99999 gives 99.99k and not 100.0k. The larger unit starts
  // late, so one million is still 1000k.
  const std::pair<long long, const char*> cases[] = {{9999, "9999"},        {10000, "10.00k"},    {99999, "99.99k"},
                                                     {999999, "999.9k"},    {1000000, "1000k"},   {12045678, "12.04m"},
                                                     {999999999, "999.9m"}, {1000000000, "1000m"}};
  for (const auto& [value, text] : cases) EXPECT_EQ(Util::shortNumber(value), text);
}

TEST_F(HonourGrowth, ALevelNeedsMoreCoinsThanItsPrice) {
  enter("HorReinforceLayer");
  // Two quick taps must raise the level only once, from 12 to 13. The count of requests at the end
  // of the test confirms it.
  tapTwice("shengji", "2218");
  EXPECT_EQ(honour().getLevel(), 13);
  EXPECT_EQ(user().honourRecordDic.at(kHonour)->getLevel(), 13);
  step(5);
  user().teamInfo.setCoin(14000);
  tap("shengji");
  step(1);
  EXPECT_EQ(net().count("2218"), 1);
}

TEST_F(HonourGrowth, ANotificationDecidesWhetherTheNextTabShowsTheSamePlayer) {
  enter("HorReinforceLayer");
  // With 0 the other tab does not show the player's facts, and with 1 it does. Each pass returns
  // to the first tab, so that both start alike.
  for (const int needed : {0, 1}) {
    notifications::post("HorSetIsNeedUpdateCard", needed);
    tap("rysx");
    step(1);
    EXPECT_EQ(has("facts"), needed == 1);
    tap("rysj");
    step(1);
  }
}

TEST_F(HonourGrowth, TwoQuickTapsCloseTheMessageOfSuccessAndPayForNoSecondLevel) {
  enter("HorReinforceLayer");
  const Vec place = seen::area(*node("shengji")).middle();
  tapAt(place);
  // By now the message of success covers the button, so the next two taps must not reach it.
  step(0.8f);
  tapAt(place);
  tapAt(place);
  step(1);
  EXPECT_EQ(net().count("2218"), 1);
  tapAt(place);
  EXPECT_EQ(net().count("2218"), 2) << "the sign has gone";
}

TEST_F(HonourGrowth, ANewStarUsesUpOnlyUntrainedAndUnfollowedCards) {
  enter("HorReinforceLayer", 1);
  tap("shengxin");
  EXPECT_TRUE(toasts("hp_ref_tjbz"));
  // Of the five spare cards, 3 is followed and 4 is trained, so neither may be chosen. The request
  // then names cards 5 and 1, and card 2 is left over.
  tap("onekey");
  step(3);
  EXPECT_EQ(text("chosen 1"), "1/1");
  choose("slot 2", {});
  EXPECT_EQ(text("chosen 3"), "1/1") << "the choice outlasts the list";
  tap("shengxin");
  step(0.5f);
  tap("ok");
  step(1);
  EXPECT_EQ(net().last("2219")["condition"].asString(), "5#1");
  EXPECT_EQ(honour().getStar(), 3);
  EXPECT_FALSE(honourGrowth::cardOf(5));
  EXPECT_TRUE(honourGrowth::cardOf(2));
}

TEST_F(HonourGrowth, ChosenMaterialsRemainIfTheListOfPlayersIsRefused) {
  enter("HorReinforceLayer", 1);
  tap("onekey");
  step(3);
  // Opening the list now makes the client load the players again, and that request is refused. The
  // earlier choice must not be lost with it.
  user().setHpSyncFlag(1);
  net().trouble("2202", TestNet::Trouble::Refused);
  choose("slot 2", {});
  EXPECT_EQ(text("chosen 3"), "1/1");
}

TEST(HonourGrades, AGradeWithoutAStepCountsAsTheFirstStepOfItsStage) {
  // The thousands are the stage and the rest is the step. 1003 gives 1-3, while 1000 has step 0
  // and is read as 1-1.
  const std::pair<int, const char*> cases[] = {{0, "0-1"}, {1, "0-1"}, {9, "0-9"}, {1000, "1-1"}, {1003, "1-3"}};
  for (const auto& [gradation, key] : cases) EXPECT_EQ(honourGrowth::gradeKey(gradation), key);
}

TEST_F(HonourGrowth, AnAdvanceTakesTheGradeFromTheResponse) {
  enter("HorAdvancedLayer");
  tapTwice("jinjie", "2233");
  EXPECT_EQ(honour().getGradation(), 2);
  step(5);
  // The answer deliberately names a lower grade than the card has. The grade must follow it from 2
  // down to 1 instead of being counted up. The 25 is in tenths of a percent and shows as +2.5%.
  net().answer("2233", R"({"code":200,"data":{"gradation":1,"addProb":25,"propList":[{"type":3,"id":734,"num":1}]}})");
  tap("jinjie");
  step(0.3f);
  EXPECT_EQ(honour().getGradation(), 1);
  EXPECT_TRUE(shows("+2.5%"));
  EXPECT_EQ(text("material"), "1/2");
}

TEST_F(HonourGrowth, AnAdvanceOrLevelUpIsNotOfferedAgainAfterALostResponse) {
  enter("HorAdvancedLayer");
  EXPECT_TRUE(shows("100%"));
  // The server has carried out the advance although no response arrives. The screen must show the
  // new grade with its chance of 95%, not offer the old one at 100%.
  net().troubleOnce("2233", TestNet::Trouble::Lost);
  press("jinjie");
  step(1);
  EXPECT_EQ(honour().getGradation(), 2);
  EXPECT_TRUE(shows("95%"));

  enter("HorReinforceLayer");
  net().troubleOnce("2218", TestNet::Trouble::Lost);
  press("shengji");
  step(1);
  EXPECT_EQ(text("upper"), "13");
}

TEST_F(HonourGrowth, AnotherTabLoadsTheItemCountsAgainAfterALostResponse) {
  enter("HorReinforceLayer", 1);
  const int requestsBefore = net().count("1186");
  net().troubleOnce("1186", TestNet::Trouble::Lost);
  press("rysj");
  // Makes sure that the request for the counts was really sent and lost. Otherwise the level-up
  // below would prove nothing.
  ASSERT_EQ(net().count("1186"), requestsBefore + 1);
  step(10);
  press("shengji");
  EXPECT_EQ(honour().getLevel(), 13);
}

TEST_F(HonourGrowth, TheGradeStaysIfTheResponseToAnAdvanceHasNone) {
  enter("HorAdvancedLayer");
  net().answer("2233", R"({"code":200,"data":{}})");
  tap("jinjie");
  step(0.3f);
  EXPECT_TRUE(shows("data error"));
  EXPECT_EQ(honour().getGradation(), 1);
}

TEST_F(HonourGrowth, ABatchOfStarUpsServesEarlierCardsFirstAndSparesCardsInTheHall) {
  using honourGrowth::Ids;
  // Raises both cards to three stars. The honour card needs one step for 20000 coins, card 2 needs
  // two for 10000 and 20000. Card 2 is itself a target and cannot be material, so the honour card
  // gets 1 and 5 and nothing remains for card 2.
  const honourGrowth::BatchPlan both({kHonour, 2}, 0, 3);
  EXPECT_EQ(both.coins, 20000 + 10000 + 20000);
  EXPECT_FALSE(both.enough());
  EXPECT_EQ(both.shares()[kHonour], (Ids{1, 5}));
  EXPECT_EQ(both.shares()[2], Ids{});
  // Card 1 is now in the hall and must be spared. Card 2 is no longer a target in this plan and
  // takes its place.
  user().honourRecordDic.at(1)->setHallStatus(1);
  EXPECT_EQ(honourGrowth::BatchPlan({kHonour}, 0, 3).materials(), (Ids{2, 5}));
}

TEST_F(HonourGrowth, ABatchOfStarUpsRaisesTheChosenCardsOfAClub) {
  chooseBatch();
  tapTwice("shengxin", "2238");
  EXPECT_EQ(honour().getStar(), 3);
  // Six cards less the two used as material.
  EXPECT_EQ(user().honourCardDic.keys().size(), 4u);
}

TEST_F(HonourGrowth, NoCardStaysChosenForABatchAfterALostResponse) {
  chooseBatch();
  net().troubleOnce("2238", TestNet::Trouble::Lost);
  press("shengxin");
  step(3);
  EXPECT_EQ(honour().getStar(), 3);
  // The star-up went through on the server, so the choice has to be empty, and a second press may
  // only show the message.
  press("shengxin");
  EXPECT_TRUE(toasts("hp_ref_noplayer"));
}

}  // namespace
