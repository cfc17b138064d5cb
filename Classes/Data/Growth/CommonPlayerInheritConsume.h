#pragma once
#include "Data/Table.h"

// What it costs to carry one part of a card's development over to another card.
struct PlayerInheritConsumeVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GrowTypeMin)
  FIELD(int, GrowTypeMax)
  FIELD(int, InheritType)  // the part, a bit
  FIELD(int, TypeNum)
  FIELD(int, PercentType)
  FIELD(std::string, PropStr)  // item-count#item-count ...
  FIELD(int, Coin)
};

// A part that can be carried over.
struct TransferItemVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, InheritType)  // kind of card and group
  FIELD(int, OpenStatus)
  FIELD(std::string, Desc)
  FIELD(bool, Select)
};

class CommonPlayerInheritConsume : public Reader<CommonPlayerInheritConsume> {
 public:
  using Costs = TextDictionary<PlayerInheritConsumeVo>;
  void getAllPlayerInheritInfo(int growType, Costs& costs);  // by inheritType-typeNum-percentType
  void getPlayerInheritInfoByType(int assessmentId, PlayerInheritConsumeVo& cost);  // of a youth player
  // Inherit types from "low" to "high", and "extra" unless it is 0; by growTypeMax_inheritType.
  void getAllEquipTransferCost(int low, int high, int extra, Costs& costs);

  // The parts of two groups, by type.
  using Items = Dictionary<TransferItemVo>;
  void getTransferOpenItem(Items& first, Items& second);  // of players
  void getTransferEquipOpenItem(Items& first, Items& second);
  void getCoachTransferItem(Items& first, Items& second);
};
