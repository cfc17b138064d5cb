#pragma once
#include <vector>

#include "Model/Home/Assistant/ChoreRecords.h"

// Where the choices for one kind of levels stand in the order.
struct SweepKind {
  using Place = int HelpUserVo::*;
  Chore chore;  // also the type of its levels
  Place category, match, level, count, most, mostWithStamina;
};
inline constexpr SweepKind kSweepKinds[] = {
    {kNormalSweep, &HelpUserVo::mNorCateId, &HelpUserVo::mNorMatchId, &HelpUserVo::mNorLevel, &HelpUserVo::mNorCount,
     &HelpUserVo::mMaxNorCount, &HelpUserVo::mMaxNorNoTiliCount},
    {kEliteSweep, &HelpUserVo::mEliCateId, &HelpUserVo::mEliMatchId, &HelpUserVo::mEliLevel, &HelpUserVo::mEliCount,
     &HelpUserVo::mMaxEliCount, &HelpUserVo::mMaxEliNoTiliCount}};

// The rules of an order of career sweeps: how many there may be, and what they cost.
class CareerOrder {
 public:
  explicit CareerOrder(HelpUserVo& choices) : choices_(choices) {}
  void begin(const HelpTrainCareerVo& career, const HelpTrainLevelVo& last);
  const HelpTrainCareerVo& career() const { return career_; }

  std::vector<const HelpCareerLevelVo*> levelsOf(const SweepKind& kind) const;  // of the chosen category
  const HelpCareerLevelVo* chosenLevel(const SweepKind& kind) const;

  void takeCounts(const SweepKind& kind, const HelpCareerLevelVo& counts);  // today's, of the chosen level
  void setPurchases(int purchases);

  bool isComplete() const;
  long long price() const;

  // What the resets cost that so many sweeps of a level need.
  static long long resetCost(const HelpCareerLevelVo& counts, int sweepsPerReset, int sweeps);

 private:
  const Dictionary<HelpCareerLevelVo>& categoryLevels(int categoryId) const;
  const SweepKind* chosenKind() const;
  void settleLevel(const SweepKind& kind);
  void findLimit(const SweepKind& kind);
  void limitCount(const SweepKind& kind);

  HelpUserVo& choices_;
  HelpTrainCareerVo career_;
  mutable Dictionary<Dictionary<HelpCareerLevelVo>> careerLevelDic_;  // by category, read when first needed
};
