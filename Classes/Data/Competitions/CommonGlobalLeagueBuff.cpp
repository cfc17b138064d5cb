/*
 * Loads the buffs of the summit cup from common_global_league_buff into the caller's dictionary,
 * keyed by row id; the desc column goes to BuffDesc.
 */
#include "Data/Competitions/CommonGlobalLeagueBuff.h"

namespace {

constexpr FieldOf<SummitBuffVo> kGlobalLeagueBuffFields[] = {FIELDS(SummitBuffVo, Id, Type, MinType, BuffType, Name),
                                                             {"desc", &SummitBuffVo::mBuffDesc}};
const Table<SummitBuffVo> globalLeagueBuffTable{Db::Cache, "common_global_league_buff", kGlobalLeagueBuffFields};

}  // namespace

void CommonGlobalLeagueBuff::getAllBuffInfo(Dictionary<SummitBuffVo>& buffs) {
  globalLeagueBuffTable.all(buffs, &SummitBuffVo::mId);
}
