/*
 * Reads tactics from one table in two widths: every listed field for a single tactic, fewer for
 * the list of a type.
 */
#include "Data/Lineup/TacticsInfo.h"

namespace {

// This order, not that of the struct, decides what the list query reads: Id to FormationDesc, the
// fields before Restrain.
constexpr FieldOf<TacticsVo> kTactic[] = {FIELDS(TacticsVo, Id, Name, Desc, Type, Icon, PositionDesc, FormationDesc,
                                                 Restrain, Restrained, AddPosition, Prop, AddType1, AddValue1, AddType2,
                                                 AddValue2, AddType3, AddValue3)};
const Table<TacticsVo> tacticsWhole{Db::Cache, "common_tactics_info", kTactic};
const Table<TacticsVo> listed{Db::Cache, "common_tactics_info", Fields(kTactic).before(&TacticsVo::mRestrain)};

}  // namespace

void TacticsInfo::getTacticsInfoById(int id, TacticsVo& tactic) { tacticsWhole.one(tactic, "where id = ?", id); }

void TacticsInfo::getTacticsListByType(int type, Dictionary<TacticsVo>& tactics) {
  listed.all(tactics, &TacticsVo::mId, "where type = ?", type);
}
