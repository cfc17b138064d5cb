/*
 * Reads the historic matches and sorts them into the chapters that the caller has already loaded
 * with CsEuroCupHistoryCategory. With an empty dictionary, no match is kept.
 */
#include "Data/Campaigns/CsEuroCupHistoryMatch.h"

#include "Data/Campaigns/CsEuroCupHistoryCategory.h"

namespace {

constexpr FieldOf<CsEuroCupHistoryMatchVo> kCsEuroCupHistoryMatchFields[] = {
    FIELDS(CsEuroCupHistoryMatchVo, Id, CategoryId, Name, Team1, Team2, Icon1, Icon2, PositionName, Content, Sort,
           SpecialName, RobotId)};
const Table<CsEuroCupHistoryMatchVo> csEuroCupHistoryMatchTable{Db::Cache, "common_europe_cup_history_match",
                                                                kCsEuroCupHistoryMatchFields};

}  // namespace

void CsEuroCupHistoryMatch::getCsEuroCupHistoryMatchDic(Dictionary<CsEuroCupHistoryCategoryVo>& chapters) {
  csEuroCupHistoryMatchTable.each(
      [&](const Ref<CsEuroCupHistoryMatchVo>& match) {
        // CategoryId selects the chapter, and the match's own id is the key within it. A match
        // without a loaded chapter is skipped.
        if (auto* chapter = chapters.at(match->getCategoryId())) chapter->matchDic.set(match->getId(), match);
      },
      "");
}
