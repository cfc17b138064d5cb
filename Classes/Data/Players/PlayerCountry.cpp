/*
 * Reads countries and their flag pictures, and passes on the bonus rows that belong to a country.
 * Flags come from short queries, full records through a table description. The bonus rows use the
 * same reader as those of clubs, with the country's id in place of the club's.
 */
#include "Data/Players/PlayerCountry.h"

namespace {

constexpr FieldOf<PlayerCountryVo> kCountry[] = {FIELDS(PlayerCountryVo, Id, Icon, CountryName)};
const Table<PlayerCountryVo> countries{Db::Player, "common_player_country", kCountry};
const ClubAddTable countryRows("common_player_country_add");

}  // namespace

int PlayerCountry::getPlayerCountryIconById(int id) {
  return config::integer(Db::Player, "select icon from common_player_country where id = ?", id);
}

void PlayerCountry::getAllPlayerCountryIcon(IntDictionary& icons) {
  config::integers(Db::Player, icons, "select id, icon from common_player_country where id > 0 and icon > 0");
}

void PlayerCountry::getSomePlayerCountryIcon(std::string_view ids, IntDictionary& icons) {
  // The text of ids goes inside the brackets of the query. An id that is unknown or has no flag
  // gets no entry.
  config::queryIds(Db::Player, "select id, icon from common_player_country where id > 0 and icon > 0 and id in (", ids,
                   ")", [&](const config::Row& row) { icons.set(row.integer(0), make<Box<int>>(row.integer(1))); });
}

void PlayerCountry::getAllPlayerCountryDic(Dictionary<PlayerCountryVo>& all) {
  countries.all(all, &PlayerCountryVo::mId);
}

void PlayerCountry::getCountryAddDic(int countryId, Dictionary<ClubAddVo>& rows) {
  countryRows.ofClub(countryId, rows);
}

void PlayerCountry::getAllCountryAddDic(Dictionary<Dictionary<ClubAddVo>>& all) { countryRows.ofAll(all); }
