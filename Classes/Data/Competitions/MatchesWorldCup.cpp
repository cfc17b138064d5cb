/*
 * Reads world-cup stages from one table, which can be addressed in two ways: by id, or by type
 * together with the stage's number in that type.
 */
#include "Data/Competitions/MatchesWorldCup.h"

namespace {

constexpr FieldOf<MatchesWorldCupVo> kMatchesWorldCupStageFields[] = {
    FIELDS(MatchesWorldCupVo, Id, Name, Type, Icon, Param, PlayerId)};
const Table<MatchesWorldCupVo> matchesWorldCupTable{Db::Cache, "common_world_cup_pve", kMatchesWorldCupStageFields};

}  // namespace

void MatchesWorldCup::getWorldCupDicByType(int type, Dictionary<MatchesWorldCupVo>& stages) {
  matchesWorldCupTable.all(stages, &MatchesWorldCupVo::mId, "where type = ?", type);
}

void MatchesWorldCup::getWorldCupMatchInfo(int type, int param, MatchesWorldCupVo& stage) {
  // The number restarts within each type, so param without type would not identify a stage.
  matchesWorldCupTable.one(stage, "where type = ? and param = ?", type, param);
}

void MatchesWorldCup::getWorldCupMatchInfoByPveId(int id, MatchesWorldCupVo& stage) {
  matchesWorldCupTable.one(stage, "where id = ?", id);
}

int MatchesWorldCup::getMatchPlayerById(int id) {
  // Fetches the single column, which spares the caller a whole record when just the lineup is
  // needed.
  return config::integer(Db::Cache, "select player_id from common_world_cup_pve where id = ?", id);
}
