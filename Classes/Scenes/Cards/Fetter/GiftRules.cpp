/*
 * Works out how much experience gifts bring at the full and the reduced rate, and how many are
 * worth spending on a given need.
 */
#include "Scenes/Cards/Fetter/GiftRules.h"

#include <algorithm>
#include <limits>

namespace {

constexpr long long kNoGiftLimit = std::numeric_limits<int>::max();

long long fullGiftsLeft(const PlayerFetterGiftVo& gift) {
  return gift.getNum() < 0 ? kNoGiftLimit : std::max(0, gift.getNum() - gift.getUseNum());
}

long long giftsToReach(long long need, int each) { return need > 0 && each > 0 ? (need + each - 1) / each : 0; }

}  // namespace

long long giftExp(const PlayerFetterGiftVo& gift, int count) {
  const long long full = std::min<long long>(count, fullGiftsLeft(gift));
  return full * gift.getExp() + (count - full) * gift.getDecayNum();
}

// With full 10, reduced 4, 3 full gifts left and a need of 42, the first estimate of 5 exceeds 3,
// so 3 cover 30 and 3 more the remaining 12: 6 in total.
int usefulGifts(const PlayerFetterGiftVo& gift, long long need) {
  const long long full = fullGiftsLeft(gift);
  long long count = giftsToReach(need, gift.getExp());
  if (count >= full) count = full + giftsToReach(need - full * gift.getExp(), gift.getDecayNum());
  return static_cast<int>(std::min(count, kNoGiftLimit));
}

std::vector<OneKeyGiftVo> chooseGifts(const Dictionary<PlayerFetterGiftVo>& gifts, long long need) {
  std::vector<OneKeyGiftVo> chosen;
  int index = 0;
  for (auto [id, gift] : gifts) {
    if (const int count = std::min(gift.getPropNum(), usefulGifts(gift, need)); count > 0) {
      chosen.push_back({gift.getPropId(), count, giftExp(gift, count), index});
      need -= chosen.back().addExp;
    }
    // Skipped gifts count too, since idx must match the row in the list.
    ++index;
  }
  return chosen;
}
