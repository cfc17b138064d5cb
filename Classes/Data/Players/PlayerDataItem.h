#pragma once
#include "Data/Table.h"

// The name of an attribute or of a kind of bonus. 5 to 16 are the twelve attributes of a card in their order.
struct PlayerDataItemVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, ItemName)
  FIELD(int, ParentId)  // 0: top level
  FIELD(int, Gk)
};

class PlayerDataItem : public Reader<PlayerDataItem> {
 public:
  void getDataItemById(int id, PlayerDataItemVo& item);
  std::string nameOf(int id);                                // "" if the id is unknown
  void getAllDataItem(Dictionary<PlayerDataItemVo>& items);  // shared records that must not be changed
  void getDataListByParentId(int parentId, std::vector<PlayerDataItemVo>& items);  // up to the first gap in the ids

 private:
  const Dictionary<PlayerDataItemVo>& items();
  config::Kept<Dictionary<PlayerDataItemVo>> items_;
};
