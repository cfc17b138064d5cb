/*
 * Picks one query by the kind of name wanted and numbers the rows that it finds as choices.
 */
#include "Data/Records/ReformItemVo.h"

void addNames(NamesOf table, std::string_view ids, Dictionary<ReformItemVo>& names) {
  struct Source {
    Db db;
    const char* select;
    // Closes the id list. For equipment it also groups, so rows with equal relation id and name
    // give one choice.
    const char* after = ")";
  };
  // Indexed by NamesOf, so the entries must keep the order of its enumerators: Clubs is 4, the
  // fifth entry.
  static constexpr Source kSources[] = {
      {Db::Player, "select id, item_name from common_player_data_item where id in ("},
      {Db::Player, "select id, name from common_skill_data where id in ("},
      {Db::Player, "select type, name from common_player_grow_type where type in ("},
      {Db::Equip, "select relation_id, name from common_equipment_info where relation_id in (",
       ") group by relation_id, name"},
      {Db::Player, "select id, club_name from common_player_club where id in ("},
      {Db::Player, "select id, name from common_tactical_match_player_type where type in ("}};
  const Source& source = kSources[static_cast<size_t>(table)];
  int number = 0;
  config::queryIds(source.db, source.select, ids, source.after, [&](const config::Row& row) {
    auto name = make<ReformItemVo>();
    name->setId(++number);
    name->setItemId(row.integer(0));
    name->setName(row.text(1));
    names.set(number, name);
  });
}
