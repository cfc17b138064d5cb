#include "Data/Items/BadgeInfo.h"

namespace {

using Vo = BadgeListlVo;
constexpr Field kBadge[] = {FIELDS(BadgeVo, Id, Name, Desc, Status)};
constexpr Field kNew[] = {FIELDS(BadgeListlVo, Id, Name, Desc, Status, PeopleName, MoreDesc, Attr, AttrValue),
                          {"position", &Vo::mAttPosition}};
const Table<BadgeVo> table{Db::Cache, "common_badge_info", kBadge};
const Table<Vo> listed{Db::Cache, "common_badge_info", kBadge};
const Table<Vo> shown{Db::Cache, "common_badge_info", kNew};

}  // namespace

void BadgeInfo::getBadgeInfoById(int id, BadgeVo& badge) { table.one(badge, "where id = ?", id); }

void BadgeInfo::getAllBadges(Dictionary<Vo>& badges) { listed.all(badges, &Vo::mId, "where status = 1"); }

void BadgeInfo::getAllNewBadges(Dictionary<Vo>& badges) {
  shown.all(badges, &Vo::mId, "where status = 1 and show_status = 1");
}
