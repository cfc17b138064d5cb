/*
 * Picks the binding cost for a grow type: column prop for bindCount 0, second_prop for any other
 * count.
 */
#include "Data/Growth/BindHonorPlayerCost.h"

std::string BindHonorPlayerCost::getCostDicByGrowType(int growType, int bindCount) {
  return config::text(Db::Cache,
                      bindCount == 0 ? "select prop from common_bind_honor_player_cost where grow = ?"
                                     : "select second_prop from common_bind_honor_player_cost where grow = ?",
                      growType);
}
