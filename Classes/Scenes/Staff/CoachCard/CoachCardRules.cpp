/*
 * Works out what developing a coach costs and what a reset or a transfer gives back. Card costs
 * come from the CoachGrow table and levels from CoachLevel, and a missing row counts as 0. The
 * coaches passed in stay unchanged, as outcomeOf edits copies.
 */
#include "Scenes/Staff/CoachCard/CoachCardRules.h"

#include <initializer_list>

#include "Data/Coaches/CoachGrow.h"
#include "Data/Coaches/CoachLevel.h"
#include "Data/Coaches/CoachStudy.h"
#include "Util/Power/CoachUtil.h"

namespace {

constexpr int kVouchersPerCard = 400;

int cardsFrom(int star, int quality) {
  const CoachGrowVo* row = CoachGrow::getInstance()->getCoachGrowByStar(star, quality);
  return row ? row->getNeedStar() : 0;
}

// The tops must ascend, as the first one that fits wins: with 50, 80, 100 and 400, level 55 gives
// 80. A value below 1 or above the last top gives 0.
int firstAtLeast(int value, std::initializer_list<int> tops) {
  for (const int top : tops)
    if (value >= 1 && value <= top) return top;
  return 0;
}

int levelOfBoth(const CoachInstanceVo& source, const CoachInstanceVo& target) {
  Dictionary<CoachLevelVo> levels;
  CoachLevel::getInstance()->getCoachLevelDic(levels);
  int seconds = 0;
  for (const CoachInstanceVo* coach : {&source, &target})
    if (const CoachLevelVo* row = levels.at(coach->getLevel())) seconds += row->getLevelTime();
  return CoachLevel::getInstance()->getLevelByLevelTime(seconds);
}

}  // namespace

int cardsToAdvance(const CoachInstanceVo& coach) { return cardsFrom(coach.getStar(), coach.getQuality()); }

CoachRefund refundOfStars(const CoachInstanceVo& coach, int stars) {
  CoachRefund refund;
  // The row of a star holds the cards for leaving it, so this starts one below the present star:
  // taking 2 from star 5 refunds rows 4 and 3.
  for (int i = 1; i <= stars; ++i)
    refund.vouchers += kVouchersPerCard * cardsFrom(coach.getStar() - i, coach.getQuality());
  return refund;
}

// Returns four fifths of the awakening items, rounded up, and vouchers in place of the cards.
CoachRefund refundOfAwakenings(const CoachInstanceVo& coach, int levels) {
  int cards = 0, items = 0;
  // These rows are read from the present level downwards: taking 2 from level 6 refunds rows 6 and
  // 5.
  for (int i = 0; i < levels; ++i)
    if (const CoachAwakeVo* row = CoachGrow::getInstance()->getCoachAwakenByLevel(coach.getAwakeLevel() - i)) {
      cards += row->getNeedCount();
      items += row->getNeedPropNum();
    }
  return {kVouchersPerCard * cards, (4 * items + 4) / 5};
}

namespace coachTransfer {

bool applies(int option, const CoachInstanceVo& source) {
  if (option == kMastery) return source.getFormatId1() > 0 && source.getFormatLevel1() > 0;
  if (option == kAdept) return source.getFormatId2() > 0 && source.getFormatLevel2() > 0;
  return option == kLevel && source.getLevel() >= 2;
}

int bucketOf(int option, const CoachInstanceVo& source) {
  if (option == kLevel) return firstAtLeast(source.getLevel(), {50, 80, 100, 400});
  return firstAtLeast(option == kMastery ? source.getFormatLevel1() : source.getFormatLevel2(), {10, 20, 30, 40});
}

Outcome outcomeOf(int options, const CoachInstanceVo& source, const CoachInstanceVo& target, int teamLevel) {
  Outcome outcome{source, target, {}};
  if (options & kLevel) {
    const int level = levelOfBoth(source, target);
    if (level == target.getLevel()) outcome.warnings |= kNoRise;
    // A combined level of 60 under a team level of 50 sets kCapped, and the target gets 50.
    if (level > teamLevel) outcome.warnings |= kCapped;
    outcome.target.setLevel(std::min(level, teamLevel));
    outcome.source.setLevel(1);
  }
  const auto giveUp = [&](int option, int& formation, int& level) {
    // The check uses the untouched source. The refund must be looked up before the level is set to
    // 0 below.
    if (!(options & option) || !applies(option, source)) return;
    CoachStudy::getInstance()->getTotleStudyProByLevel(level, outcome.returned);
    formation = level = 0;
  };
  giveUp(kMastery, outcome.source.mFormatId1, outcome.source.mFormatLevel1);
  giveUp(kAdept, outcome.source.mFormatId2, outcome.source.mFormatLevel2);
  for (CoachInstanceVo* coach : {&outcome.source, &outcome.target}) CoachUtil::getInstance()->calcCoachDataItem(*coach);
  return outcome;
}

}  // namespace coachTransfer
