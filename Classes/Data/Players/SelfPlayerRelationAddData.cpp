/*
 * Reads groups of players that form relations, in two shapes. One dictionary holds the groups by
 * relation id, with sums for quick comparison. The other holds up to two groups for each club, and
 * leaves those sums at 0.
 */
#include "Data/Players/SelfPlayerRelationAddData.h"

namespace {

constexpr FieldOf<SelfPlayerRelationAddVo> kGroup[] = {FIELDS(SelfPlayerRelationAddVo, RelationId, Name, PlayerId1,
                                                              PlayerId2, PlayerId3, PlayerId4, PlayerId5, PlayerId6,
                                                              AddValue1, AddValue2, Club)};
const Table<SelfPlayerRelationAddVo> ofClubs{Db::Cache, "common_player_relation_add", kGroup};
const Table<SelfPlayerRelationAddVo> all{Db::Cache, "common_player_relation_add",
                                         Fields(kGroup).before(&SelfPlayerRelationAddVo::mClub)};  // without the club
// The order decides which group wins: where several fall under the same key of a club, the one
// with the highest relation id is set last.
constexpr const char* kOrder = "order by relation_id asc";

}  // namespace

void SelfPlayerRelationAddData::getAllSelfPlayerRelationAddDataDic(Groups& groups) {
  all.each(
      [&](const Ref<SelfPlayerRelationAddVo>& group) {
        for (auto id : {&SelfPlayerRelationAddVo::mPlayerId1, &SelfPlayerRelationAddVo::mPlayerId2,
                        &SelfPlayerRelationAddVo::mPlayerId3, &SelfPlayerRelationAddVo::mPlayerId4,
                        &SelfPlayerRelationAddVo::mPlayerId5, &SelfPlayerRelationAddVo::mPlayerId6}) {
          group->mPlayerIdSum += (*group).*id;
          // The comparison adds 1 for each used slot. Ids 10, 20, 30, 0, 0, 0 give a sum of 60 and
          // a count of 3.
          group->mNum += (*group).*id > 0;
        }
        groups.set(group->getRelationId(), group);
      },
      kOrder);
}

void SelfPlayerRelationAddData::getShowSelfPlayerRelationAddDataDic(Dictionary<Groups>& clubs) {
  // Cleared before the query, so the dictionary ends up empty if the query can't run.
  clubs.clear();
  ofClubs.each(
      [&](const Ref<SelfPlayerRelationAddVo>& group) {
        // Needs both slots: a group with a third player but no fourth goes under key 2.
        const bool many = group->getPlayerId3() > 0 && group->getPlayerId4() > 0;
        if (group->getClub() > 0) clubs.need(group->getClub()).set(many ? 4 : 2, group);
      },
      kOrder);
}
