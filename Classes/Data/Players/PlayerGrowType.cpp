/*
 * Reads the grow types of players: either all records by type, or just the name of one type by a
 * query of its own.
 */
#include "Data/Players/PlayerGrowType.h"

namespace {

using Vo = PlayerGrowTypeVo;
// Most attribute columns have names that can't be derived from the members. DingRen is read from
// "diangren" here, but from "dingren" in the player table.
constexpr Field kType[] = {FIELDS(PlayerGrowTypeVo, Id, Type),
                           {"shemen", &Vo::mSheMen},
                           {"daiqiu", &Vo::mDaiQiu},
                           {"chuanqiu", &Vo::mChuanQiu},
                           {"jiewei", &Vo::mJieWei},
                           {"diangren", &Vo::mDingRen},
                           {"qiangduan", &Vo::mQiangDuan},
                           {"liliang", &Vo::mLiLiang},
                           {"jishu", &Vo::mJiShu},
                           {"sudu", &Vo::mSuDu},
                           {"pujiu", &Vo::mPuJiu},
                           {"vs", &Vo::m1VS1},
                           {"zhikong", &Vo::mZhiKong}};
const Table<Vo> table{Db::Player, "common_player_grow_type", kType};

}  // namespace

void PlayerGrowType::getAllPlayerGrowType(Dictionary<Vo>& types) { table.all(types, &Vo::mType); }

void PlayerGrowType::getNameByType(int type, std::string& name) {
  std::string found;
  const auto ran = config::query(
      Db::Player, "select name from common_player_grow_type where type = ?",
      [&](const config::Row& row) { return found = row.text(0), false; }, type);
  // A type without a row makes the name empty. The caller's old text stays only if the database
  // couldn't be opened.
  if (ran != config::Ran::NoOpen) name = found;
}
