/*
 * Reads the chapters of the history from the cache database into a dictionary by id.
 */
#include "Data/Campaigns/CsEuroCupHistoryCategory.h"

namespace {

// Only these columns are read. Status, LockStatus and matchDic, for example, do not come from this
// table.
constexpr FieldOf<CsEuroCupHistoryCategoryVo> kChapter[] = {
    FIELDS(CsEuroCupHistoryCategoryVo, Id, Name, Icon, Content, Sort)};
const Table<CsEuroCupHistoryCategoryVo> csEuroCupHistoryCategoryTable{Db::Cache, "common_europe_cup_history_category",
                                                                      kChapter};

}  // namespace

void CsEuroCupHistoryCategory::getCsEuroCupHistoryCategoryDic(Dictionary<CsEuroCupHistoryCategoryVo>& chapters) {
  csEuroCupHistoryCategoryTable.all(chapters, &CsEuroCupHistoryCategoryVo::mId);
}
