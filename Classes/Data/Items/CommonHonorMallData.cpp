#include "Data/Items/CommonHonorMallData.h"

namespace {

using Vo = HonorMallInfoVo;
constexpr Field kGoods[] = {FIELDS(HonorMallInfoVo, Id, Type, Club, Number, PropType, PropName, PropIcon, PropId,
                                   PropNum, Price, Prop, MaxNum, Vip)};
const Table<Vo> table{Db::Cache, "common_honor_mall_info", kGoods};

}  // namespace

void CommonHonorMallData::getHonorMallList(Dictionary<Vo>& goods) {
  table.all(goods, &Vo::mPropId, "where type = 1 order by sort desc");
}
