#include "Data/Items/Property.h"

namespace {

using Vo = PropertyVo;
constexpr Field kItem[] = {{"type", &Vo::mPropId},
                           FIELDS(PropertyVo, Name, Desc, Icon, Price, ClickStatus),
                           {"output", &Vo::mOutPut},
                           FIELDS(PropertyVo, JumpTag, SellStatus, SellPrice)};
constexpr Field kPrice[] = {{"type", &Vo::mPropId}, FIELDS(PropertyVo, SellPrice)};
const Table<Vo> items{Db::Cache, "common_property", kItem};
const Table<Vo> offers{Db::Cache, "common_property", std::span(kItem).first(8)};  // without the sale
const Table<Vo> prices{Db::Cache, "common_property", kPrice};

}  // namespace

void Property::getPropertyByType(int itemId, Vo& item) { items.one(item, "where type = ?", itemId); }

std::string Property::getPropertyName(int itemId) {
  return config::text(Db::Cache, "select name from common_property where type = ?", itemId);
}

void Property::getPropertys(std::vector<Ref<Vo>>& all) {
  offers.each([&](const Ref<Vo>& item) { all.push_back(item); }, "where id >= 1502 and id <= 1551");
}

void Property::getPropertysPrice(Dictionary<Vo>& all) { prices.all(all, &Vo::mPropId, "where sell_status = 1"); }
