#include "Data/Competitions/CommonGlobalLeagueBuff.h"

namespace {

constexpr Field kBuff[] = {FIELDS(SummitBuffVo, Id, Type, MinType, BuffType, Name), {"desc", &SummitBuffVo::mBuffDesc}};
const Table<SummitBuffVo> table{Db::Cache, "common_global_league_buff", kBuff};

}  // namespace

void CommonGlobalLeagueBuff::getAllBuffInfo(Dictionary<SummitBuffVo>& buffs) { table.all(buffs, &SummitBuffVo::mId); }
