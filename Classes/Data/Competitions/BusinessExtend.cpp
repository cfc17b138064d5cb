/*
 * Loads the cells of one business-game map, chosen by type, into a dictionary keyed by grid id;
 * the key is unique only within a map, so use a separate dictionary for each type.
 */
#include "Data/Competitions/BusinessExtend.h"

namespace {

constexpr FieldOf<BusinessExtendVo> kCell[] = {FIELDS(BusinessExtendVo, Id, Type, GridId, Status),
                                               {"grid_status", &BusinessExtendVo::mGirdStatus}};
const Table<BusinessExtendVo> businessExtendTable{Db::Cache, "common_extend", kCell};

}  // namespace

void BusinessExtend::getExtendDic(int type, Dictionary<BusinessExtendVo>& cells) {
  businessExtendTable.all(cells, &BusinessExtendVo::mGridId, "where type = ? order by grid_id asc", type);
}
