/*
 * Reads items from one table with three choices of columns: everything, everything but the selling
 * data, and only the price. Nothing is kept here, so each call queries the table again.
 */
#include "Data/Items/Property.h"

#include "Data/Unknown.h"

namespace {

// The order matters: "offers" takes the columns before SellStatus, so a column added behind it
// would be missing there. The item id comes from "type", which does not fill PropType.
constexpr FieldOf<PropertyVo> kItem[] = {{"type", &PropertyVo::mPropId},
                                         FIELDS(PropertyVo, Name, Desc, Icon, Price, ClickStatus),
                                         {"output", &PropertyVo::mOutPut},
                                         FIELDS(PropertyVo, JumpTag, SellStatus, SellPrice)};
constexpr FieldOf<PropertyVo> kPrice[] = {{"type", &PropertyVo::mPropId}, FIELDS(PropertyVo, SellPrice)};
const Table<PropertyVo> items{Db::Cache, "common_property", kItem};
const Table<PropertyVo> offers{Db::Cache, "common_property",
                               Fields(kItem).before(&PropertyVo::mSellStatus)};  // without the columns about selling
const Table<PropertyVo> prices{Db::Cache, "common_property", kPrice};

}  // namespace

void Property::getPropertyByType(int itemId, PropertyVo& item) {
  if (!items.one(item, "where type = ?", itemId)) warnUnknown("item", itemId);
}

std::string Property::getPropertyName(int itemId) {
  return config::text(Db::Cache, "select name from common_property where type = ?", itemId);
}

// The limits apply to the row's id, not to the item id, and include both ends. Items are appended
// to what the vector already holds.
void Property::getPropertys(std::vector<Ref<PropertyVo>>& all) {
  offers.each([&](const Ref<PropertyVo>& item) { all.push_back(item); }, "where id >= 1502 and id <= 1551");
}

void Property::getPropertysPrice(Dictionary<PropertyVo>& all) {
  prices.all(all, &PropertyVo::mPropId, "where sell_status = 1");
}
