/*
 * Reads the matches of one category into a dictionary keyed by match id, with position, cost and
 * prizes in each record.
 */
#include "Data/Competitions/PveMatch.h"

namespace {

using Vo = PveMatchVo;
// Columns whose names differ from the members, such as those starting with match_, are paired by
// hand; FIELDS covers the rest.
constexpr Field kMatch[] = {{"id", &Vo::mId},
                            {"match_name", &Vo::mName},
                            {"match_icon", &Vo::mIcon},
                            {"match_desc", &Vo::mDesc},
                            {"match_count", &Vo::mCount},
                            {"match_tili", &Vo::mTili},
                            {"pre_pve_match_id", &Vo::mPrevId},
                            {"boss_status", &Vo::mBoss},
                            {"reset_diamond", &Vo::mresetDiamond},
                            FIELDS(PveMatchVo, PositionX, PositionY, PropType1, PropId1, PropType2, PropId2)};
const Table<Vo> table{Db::Cache, "common_pve_match", kMatch};

}  // namespace

void PveMatch::getPveMatchByCountry(int categoryId, Dictionary<Vo>& matches) {
  // The argument is compared with category_id, so callers must pass a category and not a country.
  table.all(matches, &Vo::mId, "where category_id = ?", categoryId);
}
