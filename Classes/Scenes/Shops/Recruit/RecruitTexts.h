#pragma once
#include <string>

#include "Base/StringHelp.h"
#include "Base/TextTable.h"
#include "Scenes/Shops/Recruit/RecruitConfirmPop.h"
#include "engine/base/text.h"

inline constexpr TextTable recruitText{"recruit.xml"};

// The question before the draw of that number, out of a table of texts.
inline RecruitConfirmPop::Texts drawQuestion(const char* table, int number) {
  return {StringHelp::get(table, format("costmsg%d", number)), StringHelp::get(table, format("nummsg%d", number)),
          StringHelp::get(table, format("descmsg%d", number))};
}
