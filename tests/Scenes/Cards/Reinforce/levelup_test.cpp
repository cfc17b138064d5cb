/*
 * Tests how books and spare players become experience for a card, first as plain arithmetic on
 * book counts, then on the level-up page itself. The page tests share the account that SetUp
 * prepares, and some log in again with other cards. A typical one picks a card, picks materials by
 * tap, hold, list or one-key button, reads the preview texts and sends request 1008. It then
 * compares the card, the coins and the item counts with what the preview said.
 */
#include "Data/Records/EquipmentInstanceVo.h"
#include "Scenes/Cards/Reinforce/LevelUpRules.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"
#include "tests/driver/night.h"

namespace {

// A book gives 500 points, a large one 5,000; level 40 starts at 93,600.
struct LevelUpPage : TrainingTest {
  void SetUp() override { start(Account::Manager, "club.bag[981] = 7 club.bag[982] = 44"); }
};

// Here a small book is worth 1,000 and a large one 5,000. For 10,500 points two large books leave
// 500, which one small book covers with 500 to spare, so the answer is {1, 2}. Without small books
// a third large one is taken, and when both kinds together fall short, as for 14,500, all of them
// go.
TEST(LevelUpRules, LargeBooksComeFirstAndTheLastOneMayOvershoot) {
  const struct {
    int need, small, large;
    std::pair<int, int> taken;
  } cases[] = {{10500, 9, 9, {1, 2}}, {10000, 9, 2, {0, 2}}, {10500, 0, 5, {0, 3}}, {10500, 9, 1, {6, 1}},
               {10500, 3, 1, {3, 1}}, {14500, 2, 2, {2, 2}}, {300, 0, 0, {0, 0}},   {-5, 9, 9, {0, 0}}};
  for (const auto& [need, small, large, taken] : cases)
    EXPECT_EQ(levelUp::booksFor(need, {1000, small}, {5000, large}), taken) << need << " " << small << " " << large;
  // Books worth 0 points cannot cover any need, so none is taken although five of each are there.
  EXPECT_EQ(levelUp::booksFor(100, {0, 5}, {0, 5}), std::pair(0, 0));
}

TEST_F(LevelUpPage, OneKeyChoosesEnoughBooksForAPlayersTopLevel) {
  tap("ReinforceLayer");
  step(1);
  tap("entry 1");
  step(0.5f);
  tap("kuaisuAddjinyanBook");
  EXPECT_TRUE(toasts("bigcard"));
  choose("bigCard", {kBack});
  const long long coins = user().teamInfo.getCoin();
  const EightValues before = trainedValues(card(kBack));
  // The card holds 75,630 points, which is 17,970 short of the 93,600 where level 40 starts.
  EXPECT_EQ(text("needed"), "17970");

  tap("kuaisuAddjinyanBook");
  // Three large books give 15,000, and the other 2,970 take six small ones: 18,000 in all, 30 more
  // than needed.
  EXPECT_EQ(text("provided"), "18000");
  EXPECT_EQ(text("level reached"), "40");
  EXPECT_EQ(text("coin cost"), "7200");
  // The labels count from 1 and the values from 0, so "attribute 4" belongs to index 3.
  const int promised = before[3] + gainBehind("attribute 4");
  EXPECT_GT(promised, before[3]);

  tapTwice("shengji", "1008");
  EXPECT_EQ(net().last("1008")["propStuffId"].asString(), "981-6|982-3");
  EXPECT_EQ(card(kBack).getLevel(), 40);
  EXPECT_EQ(trainedValues(card(kBack))[3], promised);
  EXPECT_EQ(card(kBack).getSkillBreakLv(), 5) << "the response has no skill level, so it stays";
  EXPECT_EQ(text("coins held"), std::to_string(coins - 7200));
  EXPECT_EQ(text("owned 982"), "x41");
  EXPECT_FALSE(canTap("shengji"));

  // The preview, the value after the response and the value loaded at a new login must all agree.
  playAs(Account::Manager);
  EXPECT_EQ(trainedValues(card(kBack))[3], promised) << "after a new login";
}

TEST_F(LevelUpPage, ABookIsAddedByATapOrByHoldingItUntilNoneIsLeft) {
  open(NewReinforceLayer::kLevelUp, kBack);
  tap("book 981");
  EXPECT_EQ(text("chosen 981"), "1");
  // A drag of one unit that lasts 2 seconds is a hold. It adds the other six books and stops
  // silently, while a further tap explains that none is left.
  dragAt(NewbieHelper::middleOf(*node("book 981")), {1, 0}, 2);
  EXPECT_EQ(text("chosen 981"), "7");
  EXPECT_FALSE(toasts("noprop"));
  tap("book 981");
  EXPECT_TRUE(toasts("noprop"));
  dragAt(NewbieHelper::middleOf(*node("book 982")), {1, 0}, 3);
  EXPECT_EQ(text("chosen 982"), "3") << "3,500 and 15,000 are the first to cover 17,970";
  tap("book 982");
  EXPECT_TRUE(toasts("fulllevel"));
  tap("quxiaoAddjinyanBook");
  EXPECT_EQ(text("provided"), "0");

  forget();
  tap("book 981");
  tapTwice("shengji", "1008");
  // 75,630 + 500 is still level 36, and no "updatePlayer" is expected for that.
  EXPECT_EQ(card(kBack).getExp(), 76130);
  EXPECT_EQ(card(kBack).getLevel(), 36);
  EXPECT_EQ(posted("updatePlayer"), 0);
}

TEST_F(LevelUpPage, OneKeyUsesUpIdlePlayersWithFewStarsTheLeastFirst) {
  // Card 9000000038 is locked and card 77 is in the academy, so the request below must name
  // neither.
  start(Account::Manager, "club.cards[9000000038].lock = 1; addCard(10030102, {id = 77, star = 1})");
  card(77).setAcademyId(3);
  open(NewReinforceLayer::kLevelUp, kStriker);
  tap("kuaisuAddQiuyuan");
  step(0.5f);
  EXPECT_TRUE(canTap("quxiaoAddQiuyuan"));
  EXPECT_EQ(text("coin cost"), "9000");
  tapTwice("shengji", "1008");
  EXPECT_EQ(net().last("1008")["playerStuffId"].asString(), "9000000039,9000000037,9000000028");
  EXPECT_FALSE(user().playerDic.has(9000000039));
  EXPECT_TRUE(user().playerDic.has(9000000038));
  EXPECT_EQ(card(kStriker).getLockStatus(), 1);
}

TEST_F(LevelUpPage, OneKeyReplacesPlayersChosenByHandUntilTheExperienceSuffices) {
  start(Account::Manager, "for id = 71, 74 do addCard(10030102, {id = id, star = 3, level = 20}) end");
  open(NewReinforceLayer::kLevelUp, kBack);
  choose("material", {71});
  // Without this check the last expectation could already hold before the button is tapped.
  ASSERT_LT(toInt(text("provided")), toInt(text("needed")));
  tap("kuaisuAddQiuyuan");
  step(0.5f);
  EXPECT_GE(toInt(text("provided")), toInt(text("needed")));
}

TEST_F(LevelUpPage, AValuablePlayerIsUsedUpOnlyAfterAQuestionAndStaysAfterAFailure) {
  constexpr long long kFiveStars = 9000000017;
  open(NewReinforceLayer::kLevelUp, kBack);
  tap("book 981");
  choose("material", {kFiveStars});
  EXPECT_EQ(text("coin cost"), "1600") << "the book is still chosen";
  tap("shengji");
  step(0.5f);
  EXPECT_EQ(net().count("1008"), 0);

  const long long coins = user().teamInfo.getCoin();
  // The empty response does not say what happened, so the player and the coins stay as they were
  // while the choice is cleared.
  net().trouble("1008", TestNet::Trouble::EmptyData);
  tap("ok");
  step(0.5f);
  EXPECT_TRUE(shows("data error"));
  EXPECT_TRUE(user().playerDic.has(kFiveStars));
  EXPECT_EQ(user().teamInfo.getCoin(), coins);
  EXPECT_EQ(text("coin cost"), "0") << "the chosen materials may have been used up";
}

TEST_F(LevelUpPage, ChosenMaterialsRemainAfterATimeInAnotherApp) {
  open(NewReinforceLayer::kLevelUp, kBack);
  choose("material", {9000000038});
  const std::string provided = text("provided");
  sleepFor(*this, 11);
  EXPECT_EQ(text("provided"), provided);
  tap("shengji");
  step(0.5f);
  EXPECT_EQ(net().last("1008")["playerStuffId"].asString(), "9000000038");
  const int requestsBefore = net().count("1186");
  step(0.5f);
  EXPECT_EQ(net().count("1186"), requestsBefore) << "the player's new levels are shown to the end first";
  step(3);
  EXPECT_EQ(net().count("1186"), requestsBefore + 1) << "the page loads the counts again";
}

TEST_F(LevelUpPage, TheNextLevelUpDoesNotWaitForTheCountOfTheBooks) {
  open(NewReinforceLayer::kLevelUp, kBack);
  net().trouble("1186", TestNet::Trouble::NoConnection);
  for (int times = 1; times <= 2; ++times) {
    press("book 981");
    press("shengji");
    step(3);
    EXPECT_EQ(net().count("1008"), times);
    // With request 1186 failing, the count still has to follow the server: x6 after the first
    // round and x5 after the second.
    EXPECT_TRUE(has(formatted("x%d", onServer("count(981)").asInt())));
  }
}

TEST_F(GameTest, NoCardOrEquipmentOfTheSampleClubIsAboveTheLevelItsStarsAllow) {
  // Five stars, for example, allow level 50. The checks on the counts keep an empty club from
  // passing unnoticed.
  const auto& players = user().playerDic;
  ASSERT_GT(players.count(), 0);
  for (auto [id, player] : players) EXPECT_LE(player.getLevel(), player.getStar() * 10) << id;
  const auto& pieces = user().equipmentDic;
  ASSERT_GT(pieces.count(), 0);
  for (auto [id, piece] : pieces) EXPECT_LE(piece.getLevel(), piece.getStar() * 10) << id;
}

}  // namespace
