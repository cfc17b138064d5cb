/*
 * Completes remould steps with their bonuses and finds the steps that change a player's position.
 * The steps given to getPlayerReformAddDataDic must already carry their reform ids, as
 * PlayerDataReform reads them, since bonuses are matched by that id and written into the same
 * records.
 */
#include "Data/Growth/PlayerDataReformAdd.h"

namespace {

constexpr FieldOf<PlayerReformAddVo> kBonus[] = {
    FIELDS(PlayerReformAddVo, Id, Type, Level, Name, Desc, MinType, AddValue1, AddValue2, AddValue3, MaxLevel)};
constexpr FieldOf<PlayerReformAddVo> kChange[] = {
    FIELDS(PlayerReformAddVo, PlayerId, Position, Type, MinType, AddValue1)};
const Table<PlayerReformAddVo> bonuses{Db::Player, "common_player_data_reform_add", kBonus};

}  // namespace

void PlayerDataReformAdd::getPlayerReformAddDataById(int id, PlayerReformAddVo& bonus) {
  bonuses.one(bonus, "where id = ?", id);
}

void PlayerDataReformAdd::getPlayerReformAddDataDic(std::string_view ids, Steps& steps) {
  if (ids.starts_with('(') && ids.ends_with(')')) ids = ids.substr(1, ids.size() - 2);
  const int count = steps.count();
  bonuses.complete(ids, [&](int id) {
    // Keys are tried from 1 up to the number of steps, so they must have no gaps: with keys 1, 2
    // and 4 the count is 3 and step 4 is not reached.
    for (int place = 1; place <= count; ++place)
      if (PlayerReformAddVo* step = steps.at(place); step && step->getReformId() == id) return step;
    return static_cast<PlayerReformAddVo*>(nullptr);
  });
}

void PlayerDataReformAdd::getPlayerAllReformPosData(Steps& changes) {
  // The columns must stay in the order of kChange. The conditions on the bonus also drop steps
  // without a bonus row, which the left join alone would keep.
  config::query(Db::Player,
                "select r.player_id, r.position, a.type, a.min_type, a.add_value1 from common_player_data_reform r "
                "left join common_player_data_reform_add a on r.reform_id = a.id "
                "where r.position >= 7 and a.type = 2 and a.min_type = 1",
                [&](const config::Row& row) {
                  auto change = make<PlayerReformAddVo>();
                  row.fill(*change, kChange);
                  changes.set(change->getPlayerId(), change);
                });
}
