/*
 * Reads one stage of the climbing tower into the caller's record, or just the number of the lineup
 * played against there.
 */
#include "Data/Competitions/MatchesLegendMatch.h"

namespace {

using Vo = MatchesLegendVo;
constexpr Field kStage[] = {FIELDS(MatchesLegendVo, Id, MatchIcon, MatchDesc, MatchPlayer, MatchNumber, MatchAwardType,
                                   MatchAwardCount, PropType1, PropId1, PropType2, PropId2),
                            {"name", &Vo::mMatchName},
                            {"prop_random1", &Vo::mPropNum1},  // texts such as "10-20": the first number
                            {"prop_random2", &Vo::mPropNum2}};
const Table<Vo> table{Db::Cache, "common_pve_match_climbing_tower", kStage};

}  // namespace

void MatchesLegendMatch::getMatchesLegendInfoById(int id, Vo& stage) {
  // Status is not a column of this table's description. It becomes 1 only when the row exists, so
  // a fresh record shows whether the stage was found.
  if (table.one(stage, "where id = ?", id)) stage.setStatus(1);
}

int MatchesLegendMatch::getMatchPlayerId(int id) {
  return config::integer(Db::Cache, "select match_player from common_pve_match_climbing_tower where id = ?", id);
}
