/*
 * Builds the remoulding screens around one card of the sample user and pairs their builders with
 * names. The builders put that shared card into a reform state through remoulded, then make a
 * layer from its id or from data derived from it. The state stays in user() afterwards, so a
 * builder sets the level and count it needs and doesn't rely on an earlier one.
 */
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Remould/RemouldTree.h"
#include "Scenes/Cards/Remould/NewRemouldLayer.h"
#include "Scenes/Cards/Remould/PlayerRemouldLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kRemouldedCard = 9000000040;

// Takes the card by reference, so the edits land in the shared dictionary. calcPlayerZhanli runs
// after both setters because it has to work from the new level and count.
PlayerInstanceVo& remoulded(int level, int count) {
  PlayerInstanceVo& card = user().playerDic.need(kRemouldedCard);
  card.setReformLevel(level);
  card.setReformCount(count);
  user().calcPlayerZhanli(card, true);
  return card;
}

Ref<Layer> stages() { return make<PlayerRemouldLayer>(remoulded(3, 2).getId()); }

// The senior string is set before the layer is made, since the layer receives just the id.
Ref<Layer> seniorStages() {
  remoulded(6, 2).setReformSenior("6-2-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0");
  return make<PlayerRemouldLayer>(kRemouldedCard);
}

Ref<Layer> remouldOptions() {
  remoulded(0, 0);
  // The returned entries are ignored: the calls are made so that the keys for types 0 and 5 are
  // present before the layer is made.
  for (const int type : {0, 5}) user().playerReformAddDic.need(kRemouldedCard).need(pairKey(type, 0));
  return make<NewRemouldLayer>(kRemouldedCard);
}

Ref<Layer> optionCandidates() {
  return make<NewRemouldSelectPop>(remouldOptionsOf(remoulded(0, 0)).at(2), RemouldHeld{.value = 6, .percent = 12},
                                   RemouldSelectPop::Picked());
}

Ref<Layer> seniorCandidates() {
  // stage(9) is dereferenced, so the senior tree must have that stage for level 6 and count 2. The
  // temporary tree lives until make returns.
  return make<PlayerRemouldSelectPop>(*RemouldTree(RemouldTree::kSenior, remoulded(6, 2)).stage(9), RemouldHeld{},
                                      RemouldSelectPop::Picked());
}

const Screen remouldScreens[] = {{"remould stages", &stages},
                                 {"remould senior stages", &seniorStages},
                                 {"remould senior candidates", &seniorCandidates},
                                 {"remould options", &remouldOptions},
                                 {"remould option candidates", &optionCandidates}};

}  // namespace
