/*
 * Keeps the two attributes chosen for a player's skin in team state, each under its own key. The
 * keys contain the user, player and skin but no card, so all cards of the player share one choice.
 */
#include "Model/Cards/Remould/SkinChoice.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

std::string skinKey(int playerId, int skinId, int which) {
  return formatted("%s-%d-%d-%d", user().getUid(), playerId, skinId, which);
}

}  // namespace

std::optional<std::pair<int, int>> skinChoiceOf(int playerId, int skinId) {
  const Box<int>* first = user().seniorRemouldDic.at(skinKey(playerId, skinId, 1));
  const Box<int>* second = user().seniorRemouldDic.at(skinKey(playerId, skinId, 2));
  if (!first || !second) return {};
  return std::pair(first->value, second->value);
}

void chooseSkinAttributes(const PlayerInstanceVo& card, int skinId, const RemouldChoice& choice) {
  user().seniorRemouldDic.set(skinKey(card.getPlayerId(), skinId, 1), make<Box<int>>(choice.value));
  user().seniorRemouldDic.set(skinKey(card.getPlayerId(), skinId, 2), make<Box<int>>(choice.value2));
  // The given card is skipped, so its caller has to announce the change itself, as
  // RemouldTree::advance does.
  for (auto [id, other] : user().playerDic)
    if (other.getPlayerId() == card.getPlayerId() && id != card.getId()) playerChanged(other, Announce::InLineup);
}
