/*
 * Converts loaded training results into signed changes, which can be summed or added to a card.
 */
#include "Model/Cards/Develop/DevelopTrial.h"

#include <numeric>

#include "Util/Power/Power.h"

int sublimatedValue(const PlayerInstanceVo& player, int kind) {
  return power::attributesOf(player).of(kind) + power::sublimationOf(player).points.of(kind);
}

DevelopTrial::DevelopTrial(long long id, const Dictionary<DevelopVo>& loaded) : cardId(id) {
  for (size_t i = 0; i < changes.size(); ++i) {
    const DevelopVo* change = loaded.at(kTrainedAttributes[i].attType);
    // An attribute that was not loaded, or has another type, stays at 0. A fall of 3 is stored as
    // -3.
    if (change && change->getType() == DevelopVo::kRises) changes[i] = change->getNum();
    if (change && change->getType() == DevelopVo::kFalls) changes[i] = -change->getNum();
  }
}

int DevelopTrial::sum() const { return std::accumulate(changes.begin(), changes.end(), 0); }

void DevelopTrial::applyTo(PlayerInstanceVo& player) const {
  // The changes go on top of the present additions, so a second call would count them twice.
  for (size_t i = 0; i < changes.size(); ++i) player.*kTrainedAttributes[i].addition += changes[i];
}
