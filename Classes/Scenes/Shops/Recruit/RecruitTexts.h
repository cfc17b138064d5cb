#pragma once
#include <string>

#include "Base/TextTable.h"
#include "Scenes/Shops/Recruit/RecruitConfirmPop.h"
#include "engine/base/text.h"

// The question before the draw of that number, out of a table of texts.
inline RecruitConfirmPop::Texts drawQuestion(TextTable table, int number) {
  return {table(formatted("costmsg%d", number)), table(formatted("nummsg%d", number)),
          table(formatted("descmsg%d", number))};
}
