/*
 * Loads the matches of one campaign category into a dictionary by match id. Most columns are
 * paired with their members by hand, because members such as Name or Count lack the prefix that
 * their columns carry, as in match_name and match_count.
 */
#include "Data/Campaigns/PveMatch.h"

namespace {

constexpr FieldOf<PveMatchVo> kPveMatchFields[] = {
    {"id", &PveMatchVo::mId},
    {"match_name", &PveMatchVo::mName},
    {"match_icon", &PveMatchVo::mIcon},
    {"match_desc", &PveMatchVo::mDesc},
    {"match_count", &PveMatchVo::mCount},
    {"match_tili", &PveMatchVo::mTili},
    {"pre_pve_match_id", &PveMatchVo::mPrevId},
    {"boss_status", &PveMatchVo::mBoss},
    {"reset_diamond", &PveMatchVo::mresetDiamond},
    FIELDS(PveMatchVo, PositionX, PositionY, PropType1, PropId1, PropType2, PropId2)};
const Table<PveMatchVo> pveMatchTable{Db::Cache, "common_pve_match", kPveMatchFields};

}  // namespace

void PveMatch::getPveMatchByCountry(int categoryId, Dictionary<PveMatchVo>& matches) {
  pveMatchTable.all(matches, &PveMatchVo::mId, "where category_id = ?", categoryId);
}
