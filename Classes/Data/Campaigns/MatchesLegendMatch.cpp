/*
 * Reads the stages of this match from the cache database, either a whole stage or only the id of
 * its player.
 */
#include "Data/Campaigns/MatchesLegendMatch.h"

namespace {

constexpr FieldOf<MatchesLegendVo> kMatchesLegendMatchStageFields[] = {
    FIELDS(MatchesLegendVo, Id, MatchIcon, MatchDesc, MatchPlayer, MatchNumber, MatchAwardType, MatchAwardCount,
           PropType1, PropId1, PropType2, PropId2),
    {"name", &MatchesLegendVo::mMatchName},
    {"prop_random1", &MatchesLegendVo::mPropNum1},  // columns such as "10-20", of which the first number is read
    {"prop_random2", &MatchesLegendVo::mPropNum2}};
const Table<MatchesLegendVo> matchesLegendMatchTable{Db::Cache, "common_pve_match_climbing_tower",
                                                     kMatchesLegendMatchStageFields};

}  // namespace

void MatchesLegendMatch::getMatchesLegendInfoById(int id, MatchesLegendVo& stage) {
  // Status is not read from the table, so 1 tells the caller that the stage exists.
  if (matchesLegendMatchTable.one(stage, "where id = ?", id)) stage.setStatus(1);
}

int MatchesLegendMatch::getMatchPlayerId(int id) {
  // Asks for the one column without loading a stage. The table's name is repeated here and must
  // match the one above.
  return config::integer(Db::Cache, "select match_player from common_pve_match_climbing_tower where id = ?", id);
}
