/*
 * Answers questions about breakthrough stages and their costs, and about what decomposing a player
 * returns. Unlike the building tables, these are read from Db::Player. Costs that span several
 * rows are glued into one text in the same "item-count#item-count" form that a single row uses.
 */
#include "Data/Growth/CommonBreachInfo.h"

namespace {

constexpr FieldOf<BreachLevelInfoVo> kStage[] = {FIELDS(BreachLevelInfoVo, Stage, PlayerId, CounterStr, PropStr)};

// Joins the first column of the rows with "#", so "5-2" and "7-1" become "5-2#7-1". No rows give
// an empty text. Equal items are not added up, so one item can occur more than once.
std::string joined(std::string_view sql, int first, int second) {
  std::string all;
  config::query(
      Db::Player, sql, [&](const config::Row& row) { all += (all.empty() ? "" : "#") + row.text(0); }, first, second);
  return all;
}

}  // namespace

void CommonBreachInfo::getAllBreachInfo(Dictionary<BreachLevelInfoVo>& stages) {
  config::query(Db::Player, "select stage, player_id, counter_str, prop_str, id from common_legendary_counter_stage",
                [&](const config::Row& row) {
                  auto stage = make<BreachLevelInfoVo>();
                  row.fill(*stage, kStage);
                  // The id is no field of the record; it is selected last and read as column 4,
                  // counted from 0.
                  stages.set(row.integer(4), stage);
                });
}

bool CommonBreachInfo::getIsBreachPlayer(int playerId) {
  return config::integer(Db::Player, "select count(*) from common_legendary_counter_stage where player_id = ?",
                         playerId) > 0;
}

// Tests for a row with exactly this stage; it does not compare the stage with the player's
// highest.
bool CommonBreachInfo::getIsMaxBreach(int playerId, int stage) {
  return config::integer(Db::Player,
                         "select count(*) from common_legendary_counter_stage where player_id = ? and stage = ?",
                         playerId, stage) > 0;
}

// The stage comes first in the parameters but second in the SQL; both are ints, so a swap would
// still compile.
std::string CommonBreachInfo::getBreachStrByLevel(int stage, int playerId) {
  return config::text(Db::Player,
                      "select counter_str from common_legendary_counter_stage where player_id = ? and stage = ?",
                      playerId, stage);
}

// For stage 3 this includes the costs of stage 3 itself and of the lower ones.
std::string CommonBreachInfo::getAllBreachPropByLevel(int stage, int playerId) {
  return joined("select prop_str from common_legendary_counter_stage where player_id = ? and stage <= ?", playerId,
                stage);
}

// The score is passed twice, once for each end of the range, and both ends belong to it.
std::string CommonBreachInfo::getBreachDecomposeStr(int score) {
  return joined("select prop_str from common_player_decompose_prop where min_score <= ? and max_score >= ?", score,
                score);
}
