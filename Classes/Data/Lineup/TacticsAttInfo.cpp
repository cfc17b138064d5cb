/*
 * Reads tactics options from two tables of the cache database through one shared field list and
 * one record type. Both classes look up a single option by id, or collect those of a type under
 * their ids.
 */
#include "Data/Lineup/TacticsAttInfo.h"

namespace {

// The order matters: ofScript takes only the part before Chuanq, so a field that its table lacks
// must come after Bianl.
constexpr FieldOf<TacticsAttInfoVo> kTacticsAttOptionFields[] = {
    FIELDS(TacticsAttInfoVo, Id, Type, Name, Jing, Fangs, Zhongl, Bianl, Chuanq, Guoren, AtkTactics, DefTactics)};
const Table<TacticsAttInfoVo> tacticsAttTable{Db::Cache, "common_tactics_att_info", kTacticsAttOptionFields};
const Table<TacticsAttInfoVo> ofScript{Db::Cache, "common_lua_tactics_att_info",
                                       Fields(kTacticsAttOptionFields).before(&TacticsAttInfoVo::mChuanq)};

// A row with another status isn't found, even by its id.
constexpr const char* kById = "where id = ? and status = 1";
constexpr const char* kByType = "where type = ? and status = 1";

}  // namespace

void TacticsAttInfo::getTacticsAttInfoById(int id, TacticsAttInfoVo& option) { tacticsAttTable.one(option, kById, id); }

void TacticsAttInfo::getTacticsAttInfos(int type, Dictionary<TacticsAttInfoVo>& options) {
  tacticsAttTable.all(options, &TacticsAttInfoVo::mId, kByType, type);
}

void LuaTacticsAttInfo::getLuaTacticsAttInfoById(int id, TacticsAttInfoVo& option) { ofScript.one(option, kById, id); }

void LuaTacticsAttInfo::getLuaTacticsAttInfos(int type, Dictionary<TacticsAttInfoVo>& options) {
  ofScript.all(options, &TacticsAttInfoVo::mId, kByType, type);
}
