/*
 * Looks up names of attributes and bonuses in a small table that is read on first use and then
 * kept. Single lookups and lists all go through the same kept dictionary.
 */
#include "Data/Players/PlayerDataItem.h"

namespace {

constexpr FieldOf<PlayerDataItemVo> kPlayerDataItemFields[] = {FIELDS(PlayerDataItemVo, Id, ItemName, ParentId, Gk)};
const Table<PlayerDataItemVo> playerDataItemTable{Db::Player, "common_player_data_item", kPlayerDataItemFields};

}  // namespace

const Dictionary<PlayerDataItemVo>& PlayerDataItem::items() {
  return items_.get([](auto& items) { playerDataItemTable.all(items, &PlayerDataItemVo::mId); });
}

void PlayerDataItem::getDataItemById(int id, PlayerDataItemVo& item) {
  // An id of 0 or less, or an unknown one, leaves the caller's record unchanged.
  if (const PlayerDataItemVo* found = id > 0 ? items().at(id) : nullptr) item = *found;
}

std::string PlayerDataItem::nameOf(int id) {
  const PlayerDataItemVo* found = items().at(id);
  return found ? found->getItemName() : "";
}

void PlayerDataItem::getAllDataItem(Dictionary<PlayerDataItemVo>& all) {
  // Hands out the kept records themselves, so a change to one would show in later lookups.
  for (auto [id, item] : items()) all.set(id, Ref(&item));
}

void PlayerDataItem::getDataListByParentId(int parentId, std::vector<PlayerDataItemVo>& list) {
  const PlayerDataItemVo* item = nullptr;
  // Counts ids up from 1, so the copies come in order of id. With ids 1, 2 and 4 the loop ends at
  // 3.
  for (int id = 1; (item = items().at(id)); ++id)
    if (item->getParentId() == parentId) list.push_back(*item);
}
