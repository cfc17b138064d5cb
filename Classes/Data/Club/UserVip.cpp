/*
 * Reads VIP thresholds from common_vip, and the diamond price of match resets from a separate
 * table.
 */
#include "Data/Club/UserVip.h"

namespace {

constexpr FieldOf<VipInfoVo> kVip[] = {FIELDS(VipInfoVo, Id, Level, Diamond)};
const Table<VipInfoVo> userVipTable{Db::Cache, "common_vip", kVip};

}  // namespace

int UserVip::getMinDiamondWithLevel(int level) {
  return config::integer(Db::Cache, "select diamond from common_vip where level = ?", level);
}

// A level ends where the next begins, so this asks for the threshold of level + 1; after the last
// level there is no row and the result is 0.
int UserVip::getMaxDiamondWithLevel(int level) { return getMinDiamondWithLevel(level + 1); }

int UserVip::getMaxVip() { return config::integer(Db::Cache, "select max(level) from common_vip"); }

void UserVip::getVipInfoDic(Dictionary<VipInfoVo>& levels) {
  // The keys are row ids, not VIP levels; read the level from the record.
  userVipTable.all(levels, &VipInfoVo::mId, "order by id asc");
}

int UserVip::getDiamondWithResetCount(int count) {
  return config::integer(Db::Cache, "select diamond from common_player_pve_match_reset_count where count = ?", count);
}
