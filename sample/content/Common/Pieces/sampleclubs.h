#pragma once
#include <cstddef>
#include <iterator>

// Returns a club's name for a place in a ranking, from 0.
inline const char* sampleClub(int place) {
  static constexpr const char* kClubs[] = {"银杉镇",     "赤岭流浪者", "云顶城", "北岸灯塔", "玄岩铁骑", "港湾联",
                                           "绿洲巡游者", "风车堡",     "黑曜石", "曙光海鸥", "雷鸣矿工", "望海角"};
  return kClubs[static_cast<size_t>(place) % std::size(kClubs)];
}
