/*
 * Reads how each grow type spreads growth over the attributes, and looks up the name of a single
 * type. The list does not fill Name, Buff or Skill.
 */
#include "Data/Growth/PlayerGrowType.h"

namespace {

// The attribute columns are mapped by hand, as their names do not follow the fields: "diangren"
// fills DingRen and "vs" fills 1VS1.
constexpr FieldOf<PlayerGrowTypeVo> kType[] = {
    FIELDS(PlayerGrowTypeVo, Id, Type),           {"shemen", &PlayerGrowTypeVo::mSheMen},
    {"daiqiu", &PlayerGrowTypeVo::mDaiQiu},       {"chuanqiu", &PlayerGrowTypeVo::mChuanQiu},
    {"jiewei", &PlayerGrowTypeVo::mJieWei},       {"diangren", &PlayerGrowTypeVo::mDingRen},
    {"qiangduan", &PlayerGrowTypeVo::mQiangDuan}, {"liliang", &PlayerGrowTypeVo::mLiLiang},
    {"jishu", &PlayerGrowTypeVo::mJiShu},         {"sudu", &PlayerGrowTypeVo::mSuDu},
    {"pujiu", &PlayerGrowTypeVo::mPuJiu},         {"vs", &PlayerGrowTypeVo::m1VS1},
    {"zhikong", &PlayerGrowTypeVo::mZhiKong}};
const Table<PlayerGrowTypeVo> playerGrowTypeTable{Db::Player, "common_player_grow_type", kType};

}  // namespace

void PlayerGrowType::getAllPlayerGrowType(Dictionary<PlayerGrowTypeVo>& types) {
  playerGrowTypeTable.all(types, &PlayerGrowTypeVo::mType);
}

void PlayerGrowType::getNameByType(int type, std::string& name) {
  std::string found;
  const auto ran = config::query(
      Db::Player, "select name from common_player_grow_type where type = ?",
      [&](const config::Row& row) { return found = row.text(0), false; }, type);
  // An unknown type clears the name, because found is still empty then. The old name is kept only
  // if the query reports NoOpen.
  if (ran != config::Ran::NoOpen) name = found;
}
