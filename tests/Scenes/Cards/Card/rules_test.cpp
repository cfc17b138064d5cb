/*
 * Checks the rules that order cards, decide which may be sold or used up, and price equipment.
 * Cards and pieces are built in memory with a few fields set, and no screen is opened. Two of the
 * rules also read shared state, the corps types and the saved wardrobe sets, so their tests fill
 * it before asking.
 */
#include "Model/Equipment/Wardrobe/Wardrobe.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Util/Team/ClanUserData.h"
#include "tests/driver/game_test.h"

namespace {

using DressingRules = GameTest;

// Baseline that passes both isForSale and isSpare. The cases below change it in one respect at a
// time, so a changed verdict can be traced to that change.
PlayerInstanceVo spareCard() {
  PlayerInstanceVo card;
  card.setId(77);
  card.setPlayerId(10031303);
  card.setPosition(0);
  card.setSex(0);
  card.setStar(3);
  card.setLevel(25);
  return card;
}

TEST_F(DressingRules, ScoresOrderTheCardsOfEachList) {
  PlayerInstanceVo card = spareCard();
  card.setPosition(12);
  card.setHonourStaus(1);
  card.setSelfPosition(4);
  card.setCommentBase(70);
  // The digits run from strong to weak criteria: 3 (star), 25 (level) and 010031303 (player ID)
  // stand side by side, so the ID decides only between cards equal in the digits before it.
  EXPECT_EQ(cardRules::squadScore(card), 11'132'501'003'130'300);
  EXPECT_EQ(cardRules::saleScore(card), 1'510'031'303'000);
  EXPECT_EQ(cardRules::wearerScore(card, true), 1'870'357'010'031'303'000);
  // Being away costs trailing digits: the sale score falls to exactly a thousandth, which puts the
  // card far below those at home.
  card.setOutStatus(1);
  EXPECT_EQ(cardRules::squadScore(card), 113'325'010'031'303);
  EXPECT_EQ(cardRules::saleScore(card), 1'510'031'303);
  EXPECT_EQ(cardRules::wearerScore(card, false), 870'357'010'031'303);
}

TEST_F(DressingRules, CardsInUseAreNotForSaleAndValuableOnesAreNotSpare) {
  using Card = PlayerInstanceVo;
  // In these cases a spare card is also for sale, but not the reverse: the last three may be sold
  // by hand and still are not spare.
  const struct {
    const char* who;
    void (*change)(Card&);
    bool forSale, spare;
  } cases[] = {{"free", [](Card&) {}, true, true},
               {"substitute", [](Card& c) { c.setPosition(12); }, false, false},
               {"locked", [](Card& c) { c.setLockStatus(1); }, false, false},
               {"lent", [](Card& c) { c.setId(78); }, false, false},
               {"in the academy", [](Card& c) { c.setAcademyId(5); }, false, false},
               {"signed from it", [](Card& c) { c.setAcademyId(5), c.setSign(4); }, true, true},
               {"honour player", [](Card& c) { c.setHonorId(3), c.setHonourStaus(1); }, false, false},
               {"four stars", [](Card& c) { c.setStar(4); }, true, false},
               {"experience card", [](Card& c) { c.setSex(1); }, true, false},
               {"away", [](Card& c) { c.setOutStatus(1); }, true, false}};
  // Makes ID 78 a lent card. The baseline's ID 77 has no entry, so the "lent" case needs nothing
  // but the other ID.
  ClanUserData::getInstance()->corpsTypeDic.set("78", make<Box<int>>(8));
  for (const auto& c : cases) {
    Card card = spareCard();
    c.change(card);
    EXPECT_EQ(cardRules::isForSale(card), c.forSale) << c.who;
    EXPECT_EQ(cardRules::isSpare(card), c.spare) << c.who;
  }
}

TEST_F(DressingRules, EquipmentOfASavedSetIsSoldOnlyByHand) {
  EquipmentInstanceVo piece;
  piece.setId(5);
  piece.setStar(3);
  EXPECT_TRUE(cardRules::isSpare(piece));
  // The new set contains piece 5, which is enough to make it no longer spare.
  wardrobe::append("", 9, {0, 5});
  EXPECT_FALSE(cardRules::isSpare(piece));
  EXPECT_TRUE(cardRules::isForSale(piece));
}

TEST_F(DressingRules, TheSalePriceOfEquipmentFollowsItsStarsAndLevel) {
  const struct {
    int star, level;
    // The last price is above 2'147'483'647, so it has to be computed in 64 bits.
    long long price;
  } cases[] = {{1, 1, 26}, {3, 3, 594}, {8, 500, 3'125'000'056}};
  for (const auto& c : cases) {
    EquipmentInstanceVo piece;
    piece.setStar(c.star);
    piece.setLevel(c.level);
    EXPECT_EQ(cardRules::priceOf(piece), c.price);
  }
}

}  // namespace
