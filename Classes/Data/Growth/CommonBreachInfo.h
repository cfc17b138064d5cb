#pragma once
#include "Data/Table.h"

// One breakthrough stage of a player.
struct BreachLevelInfoVo : BaseObject {
  FIELD(int, Stage)
  FIELD(int, PlayerId)
  FIELD(std::string, CounterStr)  // effects: "kind-value#kind-value"
  FIELD(std::string, PropStr)     // costs: "item-count#item-count"
};

class CommonBreachInfo : public Reader<CommonBreachInfo> {
 public:
  void getAllBreachInfo(Dictionary<BreachLevelInfoVo>& stages);  // by row id
  bool getIsBreachPlayer(int playerId);
  bool getIsMaxBreach(int playerId, int stage);  // whether the player has that stage
  std::string getBreachStrByLevel(int stage, int playerId);
  std::string getAllBreachPropByLevel(int stage, int playerId);  // costs of all stages up to this one
  std::string getBreachDecomposeStr(int score);                  // what decomposing a player with this score gives back
};
