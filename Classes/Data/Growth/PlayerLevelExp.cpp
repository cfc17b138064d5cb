/*
 * Looks up the experience and the price of a card by its level and star, either one value per
 * query or as a list of all combinations.
 */
#include "Data/Growth/PlayerLevelExp.h"

namespace {

constexpr FieldOf<CardProvideVo> kPlayerLevelExpCardFields[] = {
    FIELDS(CardProvideVo, Level, Star), {"experience", &CardProvideVo::mExp}, FIELDS(CardProvideVo, Price)};
const Table<CardProvideVo> playerLevelExpTable{Db::Player, "common_player_experience", kPlayerLevelExpCardFields};

}  // namespace

int PlayerLevelExp::getExpByLevelAndStar(int level, int star) {
  return config::integer(Db::Player, "select experience from common_player_experience where level = ? and star = ?",
                         level, star);
}

int PlayerLevelExp::getPriceByLevelAndStar(int level, int star) {
  return config::integer(Db::Player, "select price from common_player_experience where level = ? and star = ?", level,
                         star);
}

void PlayerLevelExp::getProvideList(TextDictionary<CardProvideVo>& cards) {
  // The level comes first in the key, so level 10 with 3 stars is "10-3", not "3-10".
  playerLevelExpTable.all(cards, by(&CardProvideVo::mLevel, &CardProvideVo::mStar));
}
