/*
 * Converts between levels and experience, using the experience at which each level starts.
 */
#include "Data/Growth/PlayerLevel.h"

int PlayerLevel::getLevelMinExp(int level) {
  return config::integer(Db::Player, "select need_experience from common_player_level where level = ?", level);
}

int PlayerLevel::getLevelMaxExp(int level) { return getLevelMinExp(level + 1); }

int PlayerLevel::getFullExp(int star) {
  if (star < 1) return 0;
  // Each star allows ten levels, so 3 stars give the experience at which level 30 starts.
  return config::integer(Db::Player, "select max(need_experience) from common_player_level where level = ? * 10", star);
}

int PlayerLevel::getLevelByExp(int exp) {
  return config::integer(Db::Player, "select max(level) from common_player_level where need_experience <= ?", exp);
}
