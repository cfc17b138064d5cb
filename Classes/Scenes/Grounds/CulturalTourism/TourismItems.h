#pragma once
#include "Data/Competitions/CulturalTourismData.h"
#include "Util/Team/UserData.h"

// Shared by the pages of the cultural tourism.
namespace tourism {

inline constexpr int kStoryPoint = 1557;  // id of the item

// Kinds of bonuses in the team state: 1 for areas, 2 and 3 for the two types of stories.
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
