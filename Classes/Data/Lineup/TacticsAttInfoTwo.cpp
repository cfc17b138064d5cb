/*
 * Reads the options of the tactics panel from the cache database, all of them keyed by id or a
 * single one. Both queries accept only rows with status 1.
 */
#include "Data/Lineup/TacticsAttInfoTwo.h"

namespace {

// The organisation columns begin with zz_, unlike their members, so they are paired by hand.
// AtkTactics and DefTactics aren't read here.
constexpr FieldOf<TacticsAttInfoTwoVo> kTacticsAttInfoTwoOptionFields[] = {
    FIELDS(TacticsAttInfoTwoVo, Id, Type, Name, AtkPosition, AtkXt, AtkZyd, AtkJz, DefPosition, DefMs, DefYpd, DefCqqd),
    {"zz_position", &TacticsAttInfoTwoVo::mOrgPosition},
    {"zz_fs", &TacticsAttInfoTwoVo::mOrgFs},
    {"zz_dq", &TacticsAttInfoTwoVo::mOrgDq},
    {"zz_fj", &TacticsAttInfoTwoVo::mOrgFj}};
const Table<TacticsAttInfoTwoVo> tacticsAttInfoTwoTable{Db::Cache, "common_tactics_att_info_two",
                                                        kTacticsAttInfoTwoOptionFields};

}  // namespace

void TacticsAttInfoTwo::getTacticsAttInfos(Dictionary<TacticsAttInfoTwoVo>& options) {
  tacticsAttInfoTwoTable.all(options, &TacticsAttInfoTwoVo::mId, "where status = 1");
}

void TacticsAttInfoTwo::getTacticsAttInfoById(int id, TacticsAttInfoTwoVo& option) {
  tacticsAttInfoTwoTable.one(option, "where id = ? and status = 1", id);
}
