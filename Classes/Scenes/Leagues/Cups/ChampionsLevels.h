#pragma once

// The rounds of the champions cup as the server counts them: the weeks of the groups from 1, then the legs of the
// knock-out and the final; the two qualifying stages come last.
namespace championsLevel {

inline constexpr int kLastWeek = 6, kFinal = 13, kFirstQualifying = 14;

}  // namespace championsLevel
