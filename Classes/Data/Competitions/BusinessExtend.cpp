#include "Data/Competitions/BusinessExtend.h"

namespace {

using Vo = BusinessExtendVo;
constexpr Field kCell[] = {FIELDS(BusinessExtendVo, Id, Type, GridId, Status), {"grid_status", &Vo::mGirdStatus}};
const Table<Vo> table{Db::Cache, "common_extend", kCell};

}  // namespace

void BusinessExtend::getExtendDic(int type, Dictionary<Vo>& cells) {
  table.all(cells, &Vo::mGridId, "where type = ? order by grid_id asc", type);
}
