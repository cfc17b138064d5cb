/*
 * Checks three pure calculations behind the card screen with tables of input and expected result:
 * the attribute bars, the trainings on offer and the bonuses from favour. No game is started, so
 * these tests need neither user data nor a server.
 */
#include <gtest/gtest.h>

#include "Scenes/Cards/CardInfo/Actions/TrainingRules.h"
#include "Scenes/Cards/CardInfo/CardValues.h"
#include "Scenes/Cards/CardInfo/PlayerFetterItem.h"

namespace {

TEST(CardRules, EachKindOfCardComputesItsAttributesByItsOwnFormula) {
  using namespace cardValues;
  // On the pitch, the wound and the position each halve a value, and the club adds 12.5%: 9/32 of it are left.
  constexpr Terms terms{.base = 1000,
                        .training = 200,
                        .growth = 80,
                        .percent = 20,
                        .stadium = 5,
                        .glory = 120,
                        .gloryPercent = 25,
                        .collection = 64,
                        .badge = 32,
                        .equipment = 256,
                        .coach = 64,
                        .spiritPercent = 50,
                        .rate = 2500,
                        .flat = 7.5,
                        .wound = 50,
                        .position = 50,
                        .club = 1250};
  // Fractions are dropped before the last factors apply. For ownedBar, (1400 * 1.5 + 64) * 9/32 =
  // 608.6 becomes 608, and 608 * 1.875 = 1140; with the fraction it would be 1141. The factor
  // 1.875 is 1.5 for the spirit times 1.25 for the rate. The bonus is 99 * 1.875 + 7.5 = 193. In
  // firstBar it is (256 + 64) * 9/32 + 32 = 122.
  const std::pair<CardBar (*)(const Terms&), CardBar> cases[] = {
      {firstBar, {468, 122}},        // 1280 * 1.25 + 64; the badge is not reduced
      {ownedBar, {1140, 193}},       // 1400 * 1.5 + 64 gives 608, and 352 gives 99; both times 1.875
      {firstHonourBar, {611, 122}},  // 1120 * 1.25 + 64 gives 411; the training is not reduced
      {honourBar, {1023, 193}},      // 1120 * 1.5 + 264 gives 546
      {gloryBar, {480, 103}}};       // 1320 * 1.3, and the club's bonus is 12%
  for (const auto& [bar, expected] : cases) {
    EXPECT_EQ(bar(terms).value, expected.value);
    EXPECT_EQ(bar(terms).bonus, expected.bonus) << expected.value;
  }
}

// The first four trainings share one place, so each row offers exactly one of them. The level
// limit is ten per star: level 30 with three stars is finished, level 20 is not. At the limit,
// from seven stars on, a new remould goes before a remould and both go before a breach. Evolving
// belongs to the stars below seven, sublimation to seven and above.
TEST(CardRules, TrainingIsOfferedByLevelStarAndKindOfPlayer) {
  // One character for each training: level-up, remould, new remould, breach, evolve, sublime, promote, develop.
  // "." not offered, "o" open, "x" locked, "M" finished, "m" finished but still open.
  const std::pair<cardTraining::Facts, const char*> cases[] = {
      {{.level = 20, .star = 3}, "o...x.xx"},
      {{.level = 30, .star = 3, .gradation = 20}, "M...x.Mx"},
      {{.level = 20, .star = 4, .gradation = 19}, "o...o.oo"},
      {{.level = 20, .star = 5, .gradation = 20, .evolveOpen = false, .promoteOpen = false, .developOpen = false},
       "o...x.xx"},
      {{.level = 69, .star = 7, .remoulds = true, .newRemould = true, .breaches = true}, "o....ooo"},
      {{.level = 70, .star = 7, .gradation = 20, .sublimedFully = true}, "M....MMo"},
      {{.level = 70, .star = 7, .sublimedFully = true, .sublimeOpen = false}, "M....xoo"},
      {{.level = 60, .star = 6, .remoulds = true}, "M...o.oo"},
      {{.level = 70, .star = 7, .remoulds = true}, ".o...ooo"},
      {{.level = 80, .star = 8, .remoulds = true, .remouldDone = true}, ".m...ooo"},
      {{.level = 80, .star = 8, .remoulds = true, .newRemould = true}, "..o..ooo"},
      {{.level = 75, .star = 8, .newRemould = true}, "o....ooo"},
      {{.level = 90, .star = 9, .remoulds = true, .newRemould = true}, "M....ooo"},
      {{.level = 50, .star = 5, .breaches = true, .breachLeft = true}, "...oo.oo"},
      {{.level = 70, .star = 7, .breaches = true}, "...M.ooo"},
      {{.level = 70, .star = 7, .remoulds = true, .breaches = true}, ".o...ooo"},
      {{.level = 70, .star = 7, .newRemould = true, .breaches = true}, "..o..ooo"}};
  for (const auto& [facts, expected] : cases) {
    std::string offered;
    // The enum value is the index into this string, so the order of the enumerators must match it:
    // none, open, locked, finished, finished but open.
    for (const cardTraining::Offer offer : cardTraining::offersFor(facts)) offered += ".oxMm"[static_cast<int>(offer)];
    EXPECT_EQ(offered, expected) << facts.level << " " << facts.star;
  }
}

// The order of the result counts, because the vectors are compared as a whole. With 10 for all and
// 5 for one, attribute 6 comes first with 10 + 5 = 15, then its neighbours 5 and 7 with 10 each.
// Amounts of 0 produce no entry, and attribute 12 gets nothing at all.
TEST(CardRules, FavourRaisesThePreferredAttributeFirstAndThenItsGroup) {
  using Bonuses = std::vector<PlayerFetterItem::Bonus>;
  const struct {
    int preferred, all, single;
    Bonuses bonuses;
  } cases[] = {{6, 0, 0, {}},
               {6, 0, 5, {{6, 5}}},
               {6, 10, 5, {{6, 15}, {5, 10}, {7, 10}}},
               {15, 10, 0, {{15, 10}, {14, 10}}},
               {12, 10, 5, {}}};
  for (const auto& c : cases)
    EXPECT_EQ(PlayerFetterItem::bonusesOf(c.preferred, c.all, c.single), c.bonuses) << c.preferred;
}

}  // namespace
