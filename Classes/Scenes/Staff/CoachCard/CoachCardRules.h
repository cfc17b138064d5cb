#pragma once
#include <string>
#include <utility>

#include "Base/Texts.h"
#include "Scenes/Staff/Coach/CoachFacts.h"

// What the steps of a coach's development cost and give back.

inline constexpr const char* kCoachesTransferred = "coachTransDataUpdate";  // with a Box<CoachPair>
using CoachPair = std::pair<int, int>;                                      // source and target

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
int bucketOf(int option, const CoachInstanceVo& source);  // picks the row of the price; 0: none

struct Outcome {
  CoachInstanceVo source, target;
  IntDictionary returned;  // counts by item
  int warnings = 0;
};
Outcome outcomeOf(int options, const CoachInstanceVo& source, const CoachInstanceVo& target, int teamLevel);

}  // namespace coachTransfer
