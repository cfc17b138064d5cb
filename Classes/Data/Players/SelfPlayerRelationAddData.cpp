#include "Data/Players/SelfPlayerRelationAddData.h"

namespace {

using Vo = SelfPlayerRelationAddVo;
constexpr Field kGroup[] = {FIELDS(SelfPlayerRelationAddVo, RelationId, Name, PlayerId1, PlayerId2, PlayerId3,
                                   PlayerId4, PlayerId5, PlayerId6, AddValue1, AddValue2, Club)};
const Table<Vo> ofClubs{Db::Cache, "common_player_relation_add", kGroup};
const Table<Vo> all{Db::Cache, "common_player_relation_add", std::span(kGroup).first(10)};  // without the club
constexpr const char* kOrder = "order by relation_id asc";

}  // namespace

void SelfPlayerRelationAddData::getAllSelfPlayerRelationAddDataDic(Groups& groups) {
  all.each(
      [&](const Ref<Vo>& group) {
        for (auto id :
             {&Vo::mPlayerId1, &Vo::mPlayerId2, &Vo::mPlayerId3, &Vo::mPlayerId4, &Vo::mPlayerId5, &Vo::mPlayerId6}) {
          group->mPlayerIdSum += (*group).*id;
          group->mNum += (*group).*id > 0;
        }
        groups.set(group->getRelationId(), group);
      },
      kOrder);
}

void SelfPlayerRelationAddData::getShowSelfPlayerRelationAddDataDic(Dictionary<Groups>& clubs) {
  clubs.clear();
  ofClubs.each(
      [&](const Ref<Vo>& group) {
        const bool many = group->getPlayerId3() > 0 && group->getPlayerId4() > 0;
        if (group->getClub() > 0) clubs.need(group->getClub()).set(many ? 4 : 2, group);
      },
      kOrder);
}
