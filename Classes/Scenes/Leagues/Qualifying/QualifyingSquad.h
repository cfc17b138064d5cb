#pragma once
#include <map>

#include "Data/Competitions/CommonQualifyingData.h"
#include "engine/ui/widgets.h"

// The players whom a club has picked, with their relations and bonuses.
struct QualifyingSquad {
  static constexpr int kSize = 11;
  explicit QualifyingSquad(const std::vector<int>& playerIds = {});

  Dictionary<PlayerInstanceVo> players;               // by position, which is the order of picking
  std::vector<Ref<QualifyingeRelationVo>> relations;  // each only once
  std::map<int, int> bonuses;                         // by player id; only players with a bonus

  Ref<Widget> bonusBadge(int playerId) const;  // anchored at its left end; null without a bonus
};

namespace qualifying {

std::vector<int> playerIds(const std::string& list);  // "11,12,13"
std::vector<int> picks(const std::string& list);      // at most as many as a squad has
// Returns a card from the player table. Nobody owns it, so its id is the player's id.
Ref<PlayerInstanceVo> tablePlayer(int playerId);
Ref<Node> ratingDigits(const PlayerInstanceVo& player);

}  // namespace qualifying
