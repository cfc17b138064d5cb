#pragma once
#include "Data/Table.h"

// The price of transferring one part of a card's development to another card.
struct PlayerInheritConsumeVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GrowTypeMin)
  FIELD(int, GrowTypeMax)
  FIELD(int, InheritType)  // bit that stands for the part
  FIELD(int, TypeNum)
  FIELD(int, PercentType)
  FIELD(std::string, PropStr)  // "item-count#item-count"
  FIELD(int, Coin)
};

// A part of a card's development that can be transferred.
struct TransferItemVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, InheritType)  // list of the part: 1 and 2 for players, 3 and 6 for equipment, 4 and 5 for coaches
  FIELD(int, OpenStatus)
  FIELD(std::string, Desc)
  FIELD(bool, Select)
};

class CommonPlayerInheritConsume : public Reader<CommonPlayerInheritConsume> {
 public:
  using Costs = TextDictionary<PlayerInheritConsumeVo>;
  void getAllPlayerInheritInfo(int growType, Costs& costs);  // by "inheritType-typeNum-percentType"
  void getPlayerInheritInfoByType(int assessmentId, PlayerInheritConsumeVo& cost);  // for a youth player
  // Adds the costs of the inherit types from "low" to "high" and, unless it is 0, of "extra". The keys are
  // "growTypeMax_inheritType".
  void getAllEquipTransferCost(int low, int high, int extra, Costs& costs);

  // The parts that can be transferred, by type, in two lists.
  using Items = Dictionary<TransferItemVo>;
  void getTransferOpenItem(Items& first, Items& second);  // for players
  void getTransferEquipOpenItem(Items& first, Items& second);
  void getCoachTransferItem(Items& first, Items& second);
};
