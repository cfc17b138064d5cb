/*
 * Hangs the history matches onto chapters that the caller has already loaded, so the chapter
 * dictionary must be filled first.
 */
#include "Data/Competitions/CsEuroCupHistoryMatch.h"

#include "Data/Competitions/CsEuroCupHistoryCategory.h"

namespace {

using Vo = CsEuroCupHistoryMatchVo;
constexpr Field kMatch[] = {FIELDS(CsEuroCupHistoryMatchVo, Id, CategoryId, Name, Team1, Team2, Icon1, Icon2,
                                   PositionName, Content, Sort, SpecialName, RobotId)};
const Table<Vo> table{Db::Cache, "common_europe_cup_history_match", kMatch};

}  // namespace

void CsEuroCupHistoryMatch::getCsEuroCupHistoryMatchDic(Dictionary<CsEuroCupHistoryCategoryVo>& chapters) {
  table.each(
      [&](const Ref<Vo>& match) {
        // A match whose category is not in the dictionary is skipped; the others are stored under
        // their own id.
        if (auto* chapter = chapters.at(match->getCategoryId())) chapter->matchDic.set(match->getId(), match);
      },
      "");
}
