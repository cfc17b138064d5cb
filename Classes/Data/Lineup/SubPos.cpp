/*
 * Reads the substitute places in the order of their sort column and counts those tied to a team
 * level. The ordinary and the clan lists hold the same places and differ only in the status given
 * to them.
 */
#include "Data/Lineup/SubPos.h"

namespace {

constexpr FieldOf<SubPosVo> kPlace[] = {{"id", &SubPosVo::mPos}, FIELDS(SubPosVo, Type, Level)};
const Table<SubPosVo> subPosTable{Db::Player, "common_player_alternate", kPlace};

void fill(Dictionary<SubPosVo>& places, int status) {
  subPosTable.each(
      [&](const Ref<SubPosVo>& place) {
        place->setStatus(status);
        places.set(place->getPos(), place);
      },
      "order by sort asc");
}

}  // namespace

void SubPos::getAllSubPos(Dictionary<SubPosVo>& places) { fill(places, 0); }
void SubPos::getAllClanSubPos(Dictionary<SubPosVo>& places) { fill(places, 1); }

// Counts only places of type 1 at exactly this level, not those of lower levels.
int SubPos::getSubPosByLevel(int teamLevel) {
  return config::integer(Db::Player, "select count(id) from common_player_alternate where type = 1 and level = ?",
                         teamLevel);
}
