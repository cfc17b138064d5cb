/*
 * Keeps the items of one player table in memory after the first read and answers lookups from
 * there.
 */
#include "Data/PlayerDataItem.h"

namespace {

constexpr Field kItem[] = {FIELDS(PlayerDataItemVo, Id, ItemName, ParentId, Gk)};
const Table<PlayerDataItemVo> table{Db::Player, "common_player_data_item", kItem};

}  // namespace

PlayerDataItem* PlayerDataItem::getInstance() {
  static PlayerDataItem instance;
  return &instance;
}

// An empty dictionary means not yet read, so every access must go through this method.
const Dictionary<PlayerDataItemVo>& PlayerDataItem::items() {
  if (items_.empty()) table.all(items_, &PlayerDataItemVo::mId);
  return items_;
}

// Leaves the caller's item unchanged if the id isn't positive or isn't found.
void PlayerDataItem::getDataItemById(int id, PlayerDataItemVo& item) {
  if (const PlayerDataItemVo* found = id > 0 ? items().at(id) : nullptr) item = *found;
}

// Hands out the kept objects themselves, not copies.
void PlayerDataItem::getAllDataItem(Dictionary<PlayerDataItemVo>& all) {
  for (auto [id, item] : items()) all.set(id, Ref(&item));
}

// Walks the ids from 1 and stops at the first missing one: with 1, 2 and 4, it never reaches 4.
void PlayerDataItem::getDataListByParentId(int parentId, std::vector<PlayerDataItemVo>& list) {
  const PlayerDataItemVo* item = nullptr;
  for (int id = 1; (item = items().at(id)); ++id)
    if (item->getParentId() == parentId) list.push_back(*item);
}
