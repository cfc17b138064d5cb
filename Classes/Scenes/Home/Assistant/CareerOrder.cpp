/*
 * Works out an order of career sweeps in a choices object that belongs to the caller. begin has to
 * come first, as it loads the day's data and restores the last order; takeCounts and setPurchases
 * then tighten the limits, and price reads the result. Both kinds of levels go through the same
 * code, which reaches their fields through the member pointers in kSweepKinds. A limit is found in
 * two steps: the server's count gives the most regardless of stamina, and the stamina then lowers
 * it.
 */
#include "Scenes/Home/Assistant/CareerOrder.h"

#include <algorithm>

#include "Util/Team/UserData.h"

namespace {

constexpr int kUsualSweeps = 5, kUsualOptions = 3;
constexpr long long kStaminaPerPurchase = 120;

}  // namespace

void CareerOrder::begin(const HelpTrainCareerVo& career, const HelpTrainLevelVo& last) {
  career_ = career;
  choices_ = {};
  choices_.setType(last.getType());
  choices_.setMinType(last.getType() == kNoChore ? kUsualOptions : last.getMinType());
  choices_.setNorCateId(career.getMaxCatergoryId());
  choices_.setEliCateId(career.getMaxEliteCatergoryId());
  choices_.setMaxBuyCount(career.getMaxTiliBuyNum());
  // The last order may hold more purchases than are allowed now: 5 with a maximum of 3 becomes 3.
  choices_.setBuyNum(std::min(last.getBuyNum(), career.getMaxTiliBuyNum()));
  for (const SweepKind& kind : kSweepKinds) {
    choices_.*kind.count = last.getType() <= kQuickSweep ? kUsualSweeps : 0;
    // Only the kind that was ordered last gets its category, match and count back, in place of the
    // defaults set above.
    if (last.getType() == kind.chore) {
      choices_.*kind.category = last.getCategoryId();
      choices_.*kind.match = last.getMatchId();
      choices_.*kind.count = last.getSweepNum();
    }
    // limitCount returns early if counts or level are missing, so the limit starts out equal to
    // the count.
    choices_.*kind.most = choices_.*kind.count;
    choices_.*kind.mostWithStamina = kUsualSweeps;
    // The level comes first, since limitCount does nothing without one.
    settleLevel(kind);
    limitCount(kind);
  }
}

// If the chosen level is unknown, the first one of the category is chosen.
void CareerOrder::settleLevel(const SweepKind& kind) {
  if (const HelpCareerLevelVo* level = chosenLevel(kind)) return void(choices_.*kind.level = level->getId());
  const auto levels = levelsOf(kind);
  const auto first = std::ranges::find(levels, 1, &HelpCareerLevelVo::getId);
  choices_.*kind.level = 1;
  // If the category has no level with id 1 of this kind, the match becomes 0, which isComplete
  // rejects.
  choices_.*kind.match = first == levels.end() ? 0 : (*first)->getMatchId();
}

const Dictionary<HelpCareerLevelVo>& CareerOrder::categoryLevels(int categoryId) const {
  if (!careerLevelDic_.has(categoryId))
    PlayerCareerMatch::getInstance()->getPlayerCareerMatchInfoDicById2(user().teamInfo.getClub(), categoryId,
                                                                       careerLevelDic_.need(categoryId));
  return *careerLevelDic_.at(categoryId);
}

std::vector<const HelpCareerLevelVo*> CareerOrder::levelsOf(const SweepKind& kind) const {
  std::vector<const HelpCareerLevelVo*> levels;
  for (auto [id, level] : categoryLevels(choices_.*kind.category))
    if (level.getType() == kind.chore) levels.push_back(&level);
  return levels;
}

const HelpCareerLevelVo* CareerOrder::chosenLevel(const SweepKind& kind) const {
  return categoryLevels(choices_.*kind.category).at(choices_.*kind.match);
}

const SweepKind* CareerOrder::chosenKind() const {
  for (const SweepKind& kind : kSweepKinds)
    if (kind.chore == choices_.getType()) return &kind;
  return nullptr;
}

// ---- counts

void CareerOrder::takeCounts(const SweepKind& kind, const HelpCareerLevelVo& counts) {
  // Stored by kind, so new counts replace those of the level chosen before.
  career_.matchDic.set(kind.chore, make<HelpCareerLevelVo>(counts));
  limitCount(kind);
}

void CareerOrder::setPurchases(int purchases) {
  choices_.setBuyNum(purchases);
  // Purchases change the stamina for both kinds, but only the chosen kind has its count lowered.
  for (const SweepKind& kind : kSweepKinds) findLimit(kind);
  if (const SweepKind* kind = chosenKind()) limitCount(*kind);
}

void CareerOrder::findLimit(const SweepKind& kind) {
  const HelpCareerLevelVo* level = chosenLevel(kind);
  if (!level) return;
  const long long stamina = user().teamInfo.getTili() + kStaminaPerPurchase * choices_.getBuyNum();
  // With 50 stamina and two purchases there are 290; at 12 a sweep that is enough for 24, and a
  // mostWithStamina of 10 cuts it to 10. A level without a stamina cost gives 0 and avoids a
  // division by zero.
  const long long affordable = stamina > 0 && level->getTili() > 0 ? stamina / level->getTili() : 0;
  choices_.*kind.most = static_cast<int>(std::min<long long>(affordable, choices_.*kind.mostWithStamina));
}

void CareerOrder::limitCount(const SweepKind& kind) {
  const HelpCareerLevelVo* counts = career_.matchDic.at(kind.chore);
  if (!counts || !chosenLevel(kind)) return;
  choices_.*kind.mostWithStamina = counts->getMaxNum();
  findLimit(kind);
  // The count is only ever lowered here, so buying more stamina later does not bring back a
  // reduced one.
  choices_.*kind.count = std::min(choices_.*kind.count, choices_.*kind.most);
}

// ---- price

bool CareerOrder::isComplete() const {
  const SweepKind* kind = chosenKind();
  // A quick sweep needs no level, while any other type outside kSweepKinds is never complete.
  return kind ? choices_.*kind->category > 0 && choices_.*kind->match > 0 : choices_.getType() == kQuickSweep;
}

long long CareerOrder::price() const {
  const long long stamina = 1LL * career_.getTiliDiamond() * choices_.getBuyNum();
  if (choices_.getType() == kQuickSweep) return career_.getQuickDiamond() + stamina;
  const SweepKind* kind = chosenKind();
  if (!kind) return 0;
  const HelpCareerLevelVo *level = chosenLevel(*kind), *counts = career_.matchDic.at(kind->chore);
  // The base price of the kind and the stamina are due in any case; resets are added only if both
  // the level and its counts are known.
  return (kind->chore == kNormalSweep ? career_.getNormalDiamond() : career_.getCreamDiamond()) + stamina +
         (level && counts ? resetCost(*counts, level->getMatchCount(), choices_.*kind->count) : 0);
}

long long CareerOrder::resetCost(const HelpCareerLevelVo& counts, int sweepsPerReset, int sweeps) {
  const long long missing = 0LL + sweeps - counts.getCurNum();
  if (missing <= 0) return 0;
  // Rounds up. For 12 sweeps with 5 in hand, 7 are missing, and at 3 per reset that takes (7 + 2)
  // / 3 = 3 resets. Without a valid size a single reset is assumed.
  const long long resets = sweepsPerReset > 0 ? (missing + sweepsPerReset - 1) / sweepsPerReset : 1;
  long long cost = 0;
  for (auto [place, price] : counts.diamondList)
    if (place < resets) cost += price.value;
  return cost;
}
