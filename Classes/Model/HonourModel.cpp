/*
 * Reads the team's honours and badges. Both callbacks replace the same badgeDic but use different
 * keys, position in one and id in the other, so a lookup depends on which response came last.
 */
#include "Model/HonourModel.h"

namespace {

constexpr Field kTitles[] = {FIELDS(HonourModel, RegTime, ChamCup, FaCup, SuperLeague, GradeALeague, GradeBLeague,
                                    GradeCLeague, ThreeStatus, PlayerId, PlayerInstanceId, LeagueFall),
                             {"uefaCup", &HonourModel::mGradeLianmen},
                             {"kuafuCount", &HonourModel::mCrossServerTop}};
constexpr Field kBadge[] = {FIELDS(BadgeListlVo, Uid, Num, Position), {"bageId", &BadgeListlVo::mId}};

}  // namespace

void HonourModel::onViewMyHonourCb(const Json::Value& data) {
  read(*this, data, kTitles);
  const Json::Value& badges = member(data, "badgeList");
  if (!badges.isArray()) return;
  badgeDic.clear();
  readList<BadgeListlVo>(badgeDic, badges, kBadge, &BadgeListlVo::mPosition);
  // The response has few values of a badge, so BadgeInfo is asked with its id and the record.
  for (auto [place, badge] : badgeDic) BadgeInfo::getInstance()->getBadgeInfoById(badge.getId(), badge);
}

void HonourModel::badgeInfoCb(const Json::Value& data) {
  setUpdateZhanli(integer(data, "status"));
  const Json::Value& badges = member(data, "list");
  if (!badges.isArray()) return;
  badgeDic.clear();
  readList<BadgeListlVo>(badgeDic, badges, kBadge, &BadgeListlVo::mId);
  // The indexes fall in the order of the dictionary: three different badges get 3, 2 and 1.
  int order = static_cast<int>(badges.size());
  for (auto [id, badge] : badgeDic) badge.setSortIdx(order--);
}
