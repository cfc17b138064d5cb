#pragma once
#include <string>

#include "Base/TextTable.h"
#include "Scenes/Shops/Recruit/RecruitConfirmPop.h"
#include "engine/base/text.h"

// The question before the draw of that number, out of a table of texts.
inline RecruitConfirmPop::Texts drawQuestion(TextTable table, int number) {
  return {table(format("costmsg%d", number)), table(format("nummsg%d", number)), table(format("descmsg%d", number))};
}
