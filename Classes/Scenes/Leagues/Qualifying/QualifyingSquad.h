#pragma once
#include <map>

#include "Data/Competitions/CommonQualifyingData.h"
#include "engine/ui/widgets.h"

// The players whom a club has picked, and what they earn together.
struct QualifyingSquad {
  static constexpr int kSize = 11;
  explicit QualifyingSquad(const std::vector<int>& playerIds = {});

  Dictionary<PlayerInstanceVo> players;               // by position: the order of picking
  std::vector<Ref<QualifyingeRelationVo>> relations;  // each once
  std::map<int, int> bonuses;                         // by player id, of those who have one

  Ref<Widget> bonusBadge(int playerId) const;  // anchored at its left end; none without a bonus
};

namespace qualifying {

std::vector<int> playerIds(const std::string& list);  // "11,12,13"
std::vector<int> picks(const std::string& list);      // no more than a squad holds
// A card as the table has it. It is nobody's own, so its id is the player's.
Ref<PlayerInstanceVo> tablePlayer(int playerId);
Ref<Node> ratingDigits(const PlayerInstanceVo& player);

}  // namespace qualifying
