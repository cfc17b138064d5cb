#include "Data/Lineup/TacticsAttInfo.h"

namespace {

using Vo = TacticsAttInfoVo;
constexpr Field kOption[] = {
    FIELDS(TacticsAttInfoVo, Id, Type, Name, Jing, Fangs, Zhongl, Bianl, Chuanq, Guoren, AtkTactics, DefTactics)};
const Table<Vo> table{Db::Cache, "common_tactics_att_info", kOption};
const Table<Vo> ofScript{Db::Cache, "common_lua_tactics_att_info", std::span(kOption).first(7)};

constexpr const char* kById = "where id = ? and status = 1";
constexpr const char* kByType = "where type = ? and status = 1";

}  // namespace

void TacticsAttInfo::getTacticsAttInfoById(int id, Vo& option) { table.one(option, kById, id); }

void TacticsAttInfo::getTacticsAttInfos(int type, Dictionary<Vo>& options) {
  table.all(options, &Vo::mId, kByType, type);
}

void LuaTacticsAttInfo::getLuaTacticsAttInfoById(int id, Vo& option) { ofScript.one(option, kById, id); }

void LuaTacticsAttInfo::getLuaTacticsAttInfos(int type, Dictionary<Vo>& options) {
  ofScript.all(options, &Vo::mId, kByType, type);
}
