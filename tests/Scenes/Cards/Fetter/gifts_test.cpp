/*
 * Checks the arithmetic of bond gifts without a screen or a server: how many gifts of a kind are
 * of use for the points still needed, what they are worth together, and which ones the one-key
 * choice takes. Each gift is built from a few numbers by giftOf and passed straight to the rules.
 */
#include <gtest/gtest.h>

#include "Scenes/Cards/Fetter/GiftRules.h"
#include "engine/base/text.h"

namespace {

// A fullPerDay of -1 means no daily limit. Otherwise gifts beyond that number, counting those of
// today, give only the decayed points.
struct GiftFacts {
  int exp, fullPerDay, decayed, givenToday, owned = 0;
};

Ref<PlayerFetterGiftVo> giftOf(const GiftFacts& facts, int propId = 1) {
  auto gift = make<PlayerFetterGiftVo>();
  gift->setPropId(propId);
  gift->setExp(facts.exp);
  gift->setNum(facts.fullPerDay);
  gift->setDecayNum(facts.decayed);
  gift->setUseNum(facts.givenToday);
  gift->setPropNum(facts.owned);
  return gift;
}

TEST(BondGifts, AGiftCountsOnlyWhileItIsStillNeeded) {
  // For example, 30 points with two full gifts of 10 leave 10, which take three lesser ones of 4:
  // five gifts, 32 points. With one already given today, one full and five lesser gifts make
  // exactly 30.
  const struct {
    const char* what;
    GiftFacts gift;
    int need, useful, exp;
  } cases[] = {{"no daily limit", {10, -1, 4, 50}, 25, 3, 30},
               {"full ones, then lesser ones", {10, 2, 4, 0}, 30, 5, 32},
               {"the full ones just reach", {10, 3, 4, 0}, 30, 3, 30},
               {"some were given today", {10, 2, 4, 1}, 30, 6, 30},
               {"more than the day's were given", {10, 2, 4, 7}, 30, 8, 32},
               {"at the cap", {10, 2, 4, 0}, 0, 0, 0},
               {"lesser ones are worth nothing", {10, 2, 0, 0}, 30, 2, 20},
               {"worth nothing", {0, -1, 0, 0}, 30, 0, 0}};
  for (const auto& one : cases) {
    const auto gift = giftOf(one.gift);
    EXPECT_EQ(usefulGifts(*gift, one.need), one.useful) << one.what;
    EXPECT_EQ(giftExp(*gift, one.useful), one.exp) << one.what;
  }
}

TEST(BondGifts, OneKeyChoosesTheLeastValuableGiftsFirst) {
  Dictionary<PlayerFetterGiftVo> gifts;
  gifts.set(1, giftOf({10, 2, 4, 0, 5}, 1));
  gifts.set(2, giftOf({20, 2, 5, 0, 0}, 2));
  gifts.set(3, giftOf({50, -1, 50, 0, 3}, 3));
  // Reads as id x number = points @ place in the dictionary. For 33 points, the five gifts of kind
  // 1 give 2 * 10 + 3 * 4 = 32, so one gift of kind 3 has to follow. Kind 2 is skipped because
  // none is owned, but it still counts for the place.
  const std::pair<int, const char*> cases[] = {
      {0, ""}, {15, "1x2=20@0 "}, {33, "1x5=32@0 3x1=50@2 "}, {999, "1x5=32@0 3x3=150@2 "}};
  for (const auto& [need, expected] : cases) {
    std::string chosen;
    for (const OneKeyGiftVo& gift : chooseGifts(gifts, need))
      chosen += formatted("%dx%d=%d@%d ", gift.propId, gift.propNum, gift.addExp, gift.idx);
    EXPECT_EQ(chosen, expected) << need;
  }
}

}  // namespace
