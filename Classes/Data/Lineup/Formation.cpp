#include "Data/Lineup/Formation.h"

namespace {

constexpr Field kFormation[] = {FIELDS(FormationVo, Id, Name, Desc, Image, Buff)};
const Table<FormationVo> formationWhole{Db::Cache, "common_formation_info", kFormation};
const Table<FormationVo> plain{Db::Cache, "common_formation_info", std::span(kFormation).first(4)};

}  // namespace

void Formation::getFormationList(Dictionary<FormationVo>& formations) {
  formationWhole.all(formations, &FormationVo::mId);
}

void Formation::getFormationInfoById(int id, FormationVo& formation) { plain.one(formation, "where id = ?", id); }
