#pragma once
#include <string>
#include <utility>

#include "Base/Texts.h"
#include "Scenes/Staff/Coach/CoachFacts.h"

// The costs of developing a coach, and what is given back for them.

inline constexpr const char* kCoachesTransferred = "coachTransDataUpdate";  // notification with a Box<CoachPair>
using CoachPair = std::pair<int, int>;  // ids of the source and the target of a transfer

inline std::string coachStarText(int star) { return texts::stadium(formatted("coachstardes%d", star)); }
int cardsToAdvance(const CoachInstanceVo& coach);

struct CoachRefund {
  int vouchers = 0, awakeningItems = 0;
  bool operator==(const CoachRefund&) const = default;
};
CoachRefund refundOfStars(const CoachInstanceVo& coach, int stars);
CoachRefund refundOfAwakenings(const CoachInstanceVo& coach, int levels);

namespace coachTransfer {

enum Option { kLevel = 32768, kMastery = 65536, kAdept = 131072 };
enum Warning { kNoRise = 1, kCapped = 2 };

bool applies(int option, const CoachInstanceVo& source);
// The upper end of the band of levels that decides the price; 0: none.
int bucketOf(int option, const CoachInstanceVo& source);

struct Outcome {
  CoachInstanceVo source, target;
  IntDictionary returned;  // number of items by item id
  int warnings = 0;
};
Outcome outcomeOf(int options, const CoachInstanceVo& source, const CoachInstanceVo& target, int teamLevel);

}  // namespace coachTransfer
