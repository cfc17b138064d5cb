/*
 * Loads the paths between seats of the football trials, building each record by hand from the
 * columns of one query.
 */
#include "Data/Competitions/CommonBallParkTrialPosition.h"

void CommonBallParkTrialPosition::getSeatOpenStatus(Dictionary<FootballAllSeatVo>& roads) {
  config::query(Db::Cache, "select id, line, position, next_position, desc from common_ball_park_trial_position",
                [&](const config::Row& row) {
                  // Columns are read by position, so the indexes must follow the order in the
                  // select. The id in column 0 becomes the key only, since the record has no field
                  // for it.
                  auto road = make<FootballAllSeatVo>();
                  road->setLine(row.integer(1));
                  road->setPositions(row.integer(2));
                  road->setNextPosition(row.integer(3));
                  road->setDescs(row.text(4));
                  roads.set(row.integer(0), road);
                });
}
