#include "Data/Competitions/MatchesWorldCup.h"

namespace {

using Vo = MatchesWorldCupVo;
constexpr Field kStage[] = {FIELDS(MatchesWorldCupVo, Id, Name, Type, Icon, Param, PlayerId)};
const Table<Vo> table{Db::Cache, "common_world_cup_pve", kStage};

}  // namespace

void MatchesWorldCup::getWorldCupDicByType(int type, Dictionary<Vo>& stages) {
  table.all(stages, &Vo::mId, "where type = ?", type);
}

void MatchesWorldCup::getWorldCupMatchInfo(int type, int param, Vo& stage) {
  table.one(stage, "where type = ? and param = ?", type, param);
}

void MatchesWorldCup::getWorldCupMatchInfoByPveId(int id, Vo& stage) { table.one(stage, "where id = ?", id); }

int MatchesWorldCup::getMatchPlayerById(int id) {
  return config::integer(Db::Cache, "select player_id from common_world_cup_pve where id = ?", id);
}
