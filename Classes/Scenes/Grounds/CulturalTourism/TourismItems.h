#pragma once
#include "Data/Competitions/CulturalTourismData.h"
#include "Util/Team/UserData.h"

// What the pages of the cultural tourism share.
namespace tourism {

inline constexpr int kStoryPoint = 1557;  // an item

// The kinds of bonuses in the team's list: areas, and above them the two kinds of stories.
inline constexpr int kAreaBonus = 1;
inline int bonusOf(int storyType) { return storyType + 1; }

inline bool isStoryLeft() {
  for (auto [key, story] : CulturalTourismData::getInstance()->getStoriesData())
    if (!user().culturalTourismDic.has(pairKey(bonusOf(story.getType()), story.getSpace()))) return true;
  return false;
}

inline void setBonus(int kind, int place, int level) {
  const auto bonus = make<CulturalTourismGrapVo>();
  bonus->setAddType(kind);
  bonus->setType(place);
  bonus->setLevel(level);
  user().culturalTourismDic.set(pairKey(kind, place), bonus);
}

}  // namespace tourism
