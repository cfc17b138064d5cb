/*
 * Loads the stops of one map area, either as a dictionary by id or as a list, and finds the area
 * to which a stop belongs. Area alone selects the rows; OpenStatus is read but does not filter.
 */
#include "Data/Campaigns/PveCategory.h"

namespace {

constexpr FieldOf<PveCategoryVo> kPveCategoryFields[] = {
    FIELDS(PveCategoryVo, Id, AreaId, Name, Icon, PositionX, PositionY, OpenStatus)};
const Table<PveCategoryVo> pveCategoryTable{Db::Cache, "common_pve_category", kPveCategoryFields};
constexpr const char* kOfArea = "where area_id = ?";

}  // namespace

void PveCategory::getPveCategoryDicByState(int areaId, Dictionary<PveCategoryVo>& categories) {
  pveCategoryTable.all(categories, &PveCategoryVo::mId, kOfArea, areaId);
}

void PveCategory::getPveCategoryByState(int areaId, std::vector<PveCategoryVo>& categories) {
  // Appends copies, so entries already in the list stay.
  pveCategoryTable.each([&](const Ref<PveCategoryVo>& category) { categories.push_back(*category); }, kOfArea, areaId);
}

int PveCategory::getAreaIdByCategoryId(int categoryId) {
  // If an id occurs more than once, the row with the highest rowid comes first.
  return config::integer(Db::Cache, "select area_id from common_pve_category where id = ? order by rowid desc",
                         categoryId);
}
