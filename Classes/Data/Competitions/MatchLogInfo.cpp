/*
 * Reads the descriptions of match actions, in bulk keyed by id or one at a time.
 */
#include "Data/Competitions/MatchLogInfo.h"

namespace {

constexpr FieldOf<MatchLogVo> kAction[] = {FIELDS(MatchLogVo, Id, Desc, Type, Atkhead1, Atkhead2, Atkskill, Defhead1,
                                                  Defhead2, Defskill, Atkid, Atktext, Defid, Deftext, Resid, Anim),
                                           {"resttext", &MatchLogVo::mRestext}};
const Table<MatchLogVo> matchLogTable{Db::Cache, "common_match_log", kAction};

}  // namespace

void MatchLogInfo::getAllInfo(Dictionary<MatchLogVo>& actions) {
  matchLogTable.all(actions, &MatchLogVo::mId, "where status = 1");
}

void MatchLogInfo::getMatchLogInfoById(int id, MatchLogVo& action) {
  // The status condition matches the one in getAllInfo, so an action left out there cannot be
  // found by its id either.
  matchLogTable.one(action, "where id = ? and status = 1", id);
}
