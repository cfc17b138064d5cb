#pragma once
#include <vector>

#include "Model/Home/Assistant/ChoreRecords.h"

// The members of HelpUserVo that hold the choices for one kind of levels.
struct SweepKind {
  using Place = int HelpUserVo::*;
  Chore chore;  // also the type of these levels
  Place category, match, level, count, most, mostWithStamina;
};
inline constexpr SweepKind kSweepKinds[] = {
    {kNormalSweep, &HelpUserVo::mNorCateId, &HelpUserVo::mNorMatchId, &HelpUserVo::mNorLevel, &HelpUserVo::mNorCount,
     &HelpUserVo::mMaxNorCount, &HelpUserVo::mMaxNorNoTiliCount},
    {kEliteSweep, &HelpUserVo::mEliCateId, &HelpUserVo::mEliMatchId, &HelpUserVo::mEliLevel, &HelpUserVo::mEliCount,
     &HelpUserVo::mMaxEliCount, &HelpUserVo::mMaxEliNoTiliCount}};

// The rules of an order of career sweeps: how many sweeps are possible, and what they cost.
class CareerOrder {
 public:
  explicit CareerOrder(HelpUserVo& choices) : choices_(choices) {}
  void begin(const HelpTrainCareerVo& career, const HelpTrainLevelVo& last);
  const HelpTrainCareerVo& career() const { return career_; }

  std::vector<const HelpCareerLevelVo*> levelsOf(const SweepKind& kind) const;  // levels of the chosen category
  const HelpCareerLevelVo* chosenLevel(const SweepKind& kind) const;

  void takeCounts(const SweepKind& kind, const HelpCareerLevelVo& counts);  // sets today's counts of the chosen level
  void setPurchases(int purchases);

  bool isComplete() const;
  long long price() const;

  // Returns the price of the resets that a number of sweeps needs.
  static long long resetCost(const HelpCareerLevelVo& counts, int sweepsPerReset, int sweeps);

 private:
  const Dictionary<HelpCareerLevelVo>& categoryLevels(int categoryId) const;
  const SweepKind* chosenKind() const;
  void settleLevel(const SweepKind& kind);
  void findLimit(const SweepKind& kind);
  void limitCount(const SweepKind& kind);

  HelpUserVo& choices_;
  HelpTrainCareerVo career_;
  mutable Dictionary<Dictionary<HelpCareerLevelVo>> careerLevelDic_;  // by category; filled when first needed
};
