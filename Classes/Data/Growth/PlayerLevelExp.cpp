#include "Data/Growth/PlayerLevelExp.h"

int PlayerLevelExp::getExpByLevelAndStar(int level, int star) {
  return config::integer(Db::Player, "select experience from common_player_experience where level = ? and star = ?",
                         level, star);
}

int PlayerLevelExp::getPriceByLevelAndStar(int level, int star) {
  return config::integer(Db::Player, "select price from common_player_experience where level = ? and star = ?", level,
                         star);
}
