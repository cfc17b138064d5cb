/*
 * Reads formations from one table, with buffs for the list and without them for a single
 * formation.
 */
#include "Data/Lineup/Formation.h"

namespace {

constexpr FieldOf<FormationVo> kFormation[] = {FIELDS(FormationVo, Id, Name, Desc, Image, Buff)};
const Table<FormationVo> formationWhole{Db::Cache, "common_formation_info", kFormation};
// Buff and whatever is added after it in the field list are not read here.
const Table<FormationVo> plain{Db::Cache, "common_formation_info", Fields(kFormation).before(&FormationVo::mBuff)};

}  // namespace

void Formation::getFormationList(Dictionary<FormationVo>& formations) {
  formationWhole.all(formations, &FormationVo::mId);
}

void Formation::getFormationInfoById(int id, FormationVo& formation) { plain.one(formation, "where id = ?", id); }
