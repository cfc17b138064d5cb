#pragma once
#include "Base/TextTable.h"
#include "engine/base/text.h"

inline constexpr TextTable collectionText{"guide.xml"};

inline std::string collectionStarText(int star) { return format(collectionText("player_level"), star); }

inline std::string collectionBonusText(int attribute, int value) {
  return format(collectionText(format("esr_pro_add%d", attribute)), value);
}
