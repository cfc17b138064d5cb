/*
 * Loads the history chapters from the Cache database into the caller's dictionary, keyed by id,
 * ready for matches to be attached.
 */
#include "Data/Competitions/CsEuroCupHistoryCategory.h"

namespace {

using Vo = CsEuroCupHistoryCategoryVo;
constexpr Field kChapter[] = {FIELDS(CsEuroCupHistoryCategoryVo, Id, Name, Icon, Content, Sort)};
const Table<Vo> table{Db::Cache, "common_europe_cup_history_category", kChapter};

}  // namespace

void CsEuroCupHistoryCategory::getCsEuroCupHistoryCategoryDic(Dictionary<Vo>& chapters) {
  table.all(chapters, &Vo::mId);
}
