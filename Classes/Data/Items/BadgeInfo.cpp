/*
 * Reads badges from the cache database, either one by id whatever its status, or lists keyed by id
 * that contain only badges with status 1.
 */
#include "Data/Items/BadgeInfo.h"

#include "Data/Unknown.h"

namespace {

constexpr FieldOf<BadgeVo> kBadge[] = {FIELDS(BadgeVo, Id, Name, Desc, Status)};
constexpr FieldOf<BadgeListlVo> kNew[] = {
    FIELDS(BadgeListlVo, Id, Name, Desc, Status, PeopleName, MoreDesc, Attr, AttrValue),
    {"position", &BadgeListlVo::mAttPosition}};
const Table<BadgeVo> badgeInfoTable{Db::Cache, "common_badge_info", kBadge};
// Uses the larger record but fills only the four basic fields, so PeopleName, Attr and the other
// details are present only in records read through shown.
const Table<BadgeListlVo> listed{Db::Cache, "common_badge_info", kBadge};
const Table<BadgeListlVo> shown{Db::Cache, "common_badge_info", kNew};

}  // namespace

void BadgeInfo::getBadgeInfoById(int id, BadgeVo& badge) {
  if (!badgeInfoTable.one(badge, "where id = ?", id)) warnUnknown("badge", id);
}

void BadgeInfo::getAllBadges(Dictionary<BadgeListlVo>& badges) {
  listed.all(badges, &BadgeListlVo::mId, "where status = 1");
}

void BadgeInfo::getAllNewBadges(Dictionary<BadgeListlVo>& badges) {
  shown.all(badges, &BadgeListlVo::mId, "where status = 1 and show_status = 1");
}
