#include "Data/Items/CommonHonorMallData.h"

namespace {

constexpr FieldOf<HonorMallInfoVo> kGoods[] = {FIELDS(HonorMallInfoVo, Id, Type, Club, Number, PropType, PropName,
                                                      PropIcon, PropId, PropNum, Price, Prop, MaxNum, Vip)};
const Table<HonorMallInfoVo> honorMallTable{Db::Cache, "common_honor_mall_info", kGoods};

}  // namespace

void CommonHonorMallData::getHonorMallList(Dictionary<HonorMallInfoVo>& goods) {
  honorMallTable.all(goods, &HonorMallInfoVo::mPropId, "where type = 1 order by sort desc");
}
