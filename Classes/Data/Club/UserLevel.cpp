/*
 * Answers questions about team levels with one query each on common_user_level, and derives the
 * progress within a level from two neighbouring thresholds.
 */
#include "Data/Club/UserLevel.h"

#include "engine/base/text.h"

long long UserLevel::getLevelMinExp(int level) {
  // The column holds the number as text, which is converted to 64 bits here.
  return toLong(config::text(Db::Cache, "select experience_str from common_user_level where level = ?", level));
}

long long UserLevel::getLevelMaxExp(int level) { return getLevelMinExp(level + 1); }

UserLevel::Progress UserLevel::getProgress(int level, long long experience) {
  const long long least = getLevelMinExp(level), most = getLevelMaxExp(level);
  // The upper bound is exclusive: with thresholds 100 and 250, experience 180 gives 80 of 150, but
  // 250 belongs to the next level. At the highest level most is 0, so the result is empty.
  return experience >= least && experience < most ? Progress{experience - least, most - least} : Progress{};
}

int UserLevel::getMaxUserLevel() { return config::integer(Db::Cache, "select max(level) from common_user_level"); }

int UserLevel::getTongyuByLevel(int level) {
  return config::integer(Db::Cache, "select leader_ship from common_user_level where level = ?", level);
}
