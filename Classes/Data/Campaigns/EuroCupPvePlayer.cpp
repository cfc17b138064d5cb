/*
 * Reads countries of the campaign from the cache database, either all of one type as a dictionary
 * by id or a single one.
 */
#include "Data/Campaigns/EuroCupPvePlayer.h"

namespace {

constexpr FieldOf<EuroCupPvePlayerVo> kCountry[] = {FIELDS(EuroCupPvePlayerVo, Id, EuropeType, Name, Icon, Title, Desc,
                                                           Type, AddType, AddValue, AddDesc, PlayerId, PropId, PropNum,
                                                           PropDesc, PlayerParam)};
const Table<EuroCupPvePlayerVo> euroCupPvePlayerTable{Db::Cache, "common_europe_cup_pve_player", kCountry};

}  // namespace

void EuroCupPvePlayer::getCountryWithType(int europeType, int type, Dictionary<EuroCupPvePlayerVo>& countries) {
  // The arguments fill the question marks in order, so europeType must stay before type.
  euroCupPvePlayerTable.all(countries, &EuroCupPvePlayerVo::mId, "where europe_type = ? and type = ?", europeType,
                            type);
}

void EuroCupPvePlayer::getCountryInfoWithType(int europeType, int id, EuroCupPvePlayerVo& country) {
  // Whether a row was found is not passed on to the caller.
  euroCupPvePlayerTable.one(country, "where europe_type = ? and id = ?", europeType, id);
}
