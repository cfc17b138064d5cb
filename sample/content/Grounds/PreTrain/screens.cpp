/*
 * Builds the pre-training screens, the later ones from players that trainees picks out of the
 * shared user data. The start page and the running pop use the same drill and the same choice of
 * players, so they agree with each other.
 */
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Grounds/PreTrain/PreTrainAwardLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainConLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainStartLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainStartPop.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kAttackDrill = 4;

pretrain::Ids trainees() {
  pretrain::Ids ids;
  // Takes starters from position 5 upwards, in the order of the dictionary; the list is empty if
  // nobody fits.
  for (auto [id, player] : user().playerDic)
    if (player.getPosition() >= 5 && isStarter(player)) ids.push_back(id);
  return ids;
}

Ref<PreTrainStartLayer> sampleStart() {
  PreTrainStartVo terms;
  terms.setCount(10);
  terms.setBaoDi(2);
  terms.setFrontMin(-20);
  terms.setBackMin(20);
  // The entry is keyed by the number of trainees, so it matches the list passed below: with six
  // trainees, key 6 holds 100. Both calls to trainees give the same list, as nothing changes the
  // players in between.
  terms.countDic.set(static_cast<int>(trainees().size()), make<Box<int>>(100));
  return make<PreTrainStartLayer>(kAttackDrill, terms, trainees());
}

// A function without parameters, so that it can be the template argument of over.
void showTraining() { Pop::show<PreTrainStartPop>(kAttackDrill, trainees(), 0.016f, "5-12-19,6-13-20,7-12-21,"); }

const Screen preTrainScreens[] = {{"pre-training", +[] { return make<PreTrainLayer>(); }},
                                  {"pre-training state", &over<PreTrainStatePop::show>},
                                  {"pre-training items", +[] { return make<PreTrainConLayer>(1); }},
                                  {"pre-training awards", +[] { return make<PreTrainAwardLayer>(); }},
                                  {"pre-training start", &sampleStart},
                                  {"pre-training run", &over<showTraining>}};

}  // namespace
