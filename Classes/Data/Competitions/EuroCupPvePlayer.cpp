/*
 * Reads country records of one europe type, either those of a given type into a dictionary keyed
 * by id or a single one.
 */
#include "Data/Competitions/EuroCupPvePlayer.h"

namespace {

using Vo = EuroCupPvePlayerVo;
constexpr Field kCountry[] = {FIELDS(EuroCupPvePlayerVo, Id, EuropeType, Name, Icon, Title, Desc, Type, AddType,
                                     AddValue, AddDesc, PlayerId, PropId, PropNum, PropDesc, PlayerParam)};
const Table<Vo> table{Db::Cache, "common_europe_cup_pve_player", kCountry};

}  // namespace

void EuroCupPvePlayer::getCountryWithType(int europeType, int type, Dictionary<Vo>& countries) {
  table.all(countries, &Vo::mId, "where europe_type = ? and type = ?", europeType, type);
}

void EuroCupPvePlayer::getCountryInfoWithType(int europeType, int id, Vo& country) {
  // The id alone does not select the row: it must also belong to the given europe type.
  table.one(country, "where europe_type = ? and id = ?", europeType, id);
}
