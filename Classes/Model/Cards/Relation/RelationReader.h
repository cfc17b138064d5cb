#pragma once
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/base/json.h"

inline constexpr int kFavourRelationBonus = 5;

// Reads a player's membership in a relation from a response, and sets what his favour adds.
inline Ref<SelfPlayerRelationVo> readMembership(const Json::Value& entry) {
  auto membership = make<SelfPlayerRelationVo>();
  read(*membership, entry, kSelfPlayerRelation);
  if (PlayerUtil::getInstance()->getHasFetterAdd(membership->getPlayerId()))
    membership->setFetterAdd(kFavourRelationBonus);
  return membership;
}

// Replaces all memberships. Their key is made of player id and type.
inline void readMemberships(const Json::Value& entries, Dictionary<SelfPlayerRelationVo>& memberships) {
  memberships.clear();
  for (const Json::Value& entry : entries) {
    const auto membership = readMembership(entry);
    memberships.set(pairKey(membership->getPlayerId(), membership->getType()), membership);
  }
}
