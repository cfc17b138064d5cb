/*
 * Opens the training hub by its door and the training pages directly, each with a tab and a sample
 * player, or with neither. Two of the screens change the team's level in the shared data before
 * they open.
 */
#include "Control/Doors.h"
#include "Scenes/Cards/Reinforce/NewReinforceLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kSampleBack = 9000000002, kSampleStriker = 9000000010, kSamplePlaymaker = 9000000007;

Ref<Layer> hub() { return makeScreen("ReinforceLayer"); }
Ref<Layer> hubOfBeginner() {
  // The level is set to 16 before the hub is made, so that it is built for a beginner.
  user().teamInfo.setLevel(16);
  return hub();
}
Ref<Layer> noPlayer() { return make<NewReinforceLayer>(); }
Ref<Layer> levelUpPage() { return make<NewReinforceLayer>(NewReinforceLayer::kLevelUp, kSampleBack); }
Ref<Layer> evolvePage() { return make<NewReinforceLayer>(NewReinforceLayer::kEvolve, kSamplePlaymaker); }
Ref<Layer> promotePage() { return make<NewReinforceLayer>(NewReinforceLayer::kPromote, kSamplePlaymaker); }
Ref<Layer> sublimePage() {
  // Here too the level comes first, so that the page is built for level 68.
  user().teamInfo.setLevel(68);
  return make<NewReinforceLayer>(NewReinforceLayer::kSublime, kSampleStriker);
}

const Screen screens[] = {{"training", &hub},
                          {"training of a beginner", &hubOfBeginner},
                          {"training without a player", &noPlayer},
                          {"training level up", &levelUpPage},
                          {"training evolve", &evolvePage},
                          {"training promote", &promotePage},
                          {"training sublime", &sublimePage}};

}  // namespace
