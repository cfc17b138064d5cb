#pragma once
#include <string>

#include "Util/Power/Power.h"
#include "engine/base/object.h"

struct SelfPlayerRelationVo;

// The relations that the user puts together: each player has up to three stages, each bound to a group of players who
// must all be in the lineup, on the pitch or on the bench.
class SelfPlayerRelationUtil : public Object {
 public:
  static SelfPlayerRelationUtil* getInstance();

  // Returns whether every id above 0 belongs to a player of the lineup; true if there is no such id.
  bool isRelationEnabled(int a, int b, int c, int d, int e, int f);
  const SelfPlayerRelationVo* getPlayerRelationWithPlayerId(int playerId, int relationId);
  bool isCanCombine(int playerId);                             // whether a stage is free
  bool isCanWash(int playerId);                                // whether a bound stage can get other bonuses
  int getPlayerRelationStatus(int playerId, int stage);        // 1 locked, 2 bound, 3 free
  int getPercentByRelation(long long instanceId, int kind);    // tenths of a percent
  power::Kinds<int> percents(const PlayerInstanceVo& player);  // the same for all kinds
  // Returns a text such as "shooting+12.5%(+2.0%)": a bonus and, if it is active, its increase.
  std::string getAddString(int active, int itemId, int value, int upgrade, int club, int favour, int honour);
};
