#include "Data/Lineup/TacticsAttInfoTwo.h"

namespace {

using Vo = TacticsAttInfoTwoVo;
constexpr Field kOption[] = {
    FIELDS(TacticsAttInfoTwoVo, Id, Type, Name, AtkPosition, AtkXt, AtkZyd, AtkJz, DefPosition, DefMs, DefYpd, DefCqqd),
    {"zz_position", &Vo::mOrgPosition},
    {"zz_fs", &Vo::mOrgFs},
    {"zz_dq", &Vo::mOrgDq},
    {"zz_fj", &Vo::mOrgFj}};
const Table<Vo> table{Db::Cache, "common_tactics_att_info_two", kOption};

}  // namespace

void TacticsAttInfoTwo::getTacticsAttInfos(Dictionary<Vo>& options) {
  table.all(options, &Vo::mId, "where status = 1");
}

void TacticsAttInfoTwo::getTacticsAttInfoById(int id, Vo& option) {
  table.one(option, "where id = ? and status = 1", id);
}
