#pragma once
#include <string>

#include "Base/TextTable.h"
#include "Scenes/Shops/Recruit/RecruitConfirmPop.h"
#include "engine/base/text.h"

// Returns the texts of the question before a draw. "number" is the draw's number in the text table.
inline RecruitConfirmPop::Texts drawQuestion(TextTable table, int number) {
  return {table(formatted("costmsg%d", number)), table(formatted("nummsg%d", number)),
          table(formatted("descmsg%d", number))};
}
