#pragma once

// The rounds of the champions cup, as numbered by the server: the weeks of the groups from 1, then the legs of the
// knock-out and the final. The two qualifying stages come last.
namespace championsLevel {

inline constexpr int kLastWeek = 6, kFinal = 13, kFirstQualifying = 14;

}  // namespace championsLevel
