/*
 * Registers the contest layer and five pops that belong to it. The layer comes back from its
 * builder as a Ref, while the pops are opened by void functions that over<> adapts to screen
 * entries.
 */
#include "Scenes/Games/AllWayAlong/AWAAwardPop.h"
#include "Scenes/Games/AllWayAlong/AWAGetSealPop.h"
#include "Scenes/Games/AllWayAlong/AWAMyVotePop.h"
#include "Scenes/Games/AllWayAlong/AWAVotePop.h"
#include "Scenes/Games/AllWayAlong/AllWayAlongLayer.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<AllWayAlongLayer> openContests() {
  // Must come before the layer is made, so that its constructor already finds status 1 in the user
  // data.
  user().setAllWayAlongStatus(1);  // in the game the hub does this
  return make<AllWayAlongLayer>();
}
// Team and player votes use the same pop class; the argument, 1 here and 3 for players, tells them
// apart.
void openTeamVote() { Pop::show<AWAVotePop>(1); }
void openPlayerVote() { Pop::show<AWAVotePop>(3); }
void openOwnVotes() { Pop::show<AWAMyVotePop>(); }
void openSealTasks() { Pop::show<AWAGetSealPop>(); }
void openVoteAwards() { Pop::show<AWAAwardPop>(); }

const Screen wayAlongScreens[] = {{"way along", &openContests},
                                  {"way along teams", &over<openTeamVote>},
                                  {"way along players", &over<openPlayerVote>},
                                  {"way along own votes", &over<openOwnVotes>},
                                  {"way along seals", &over<openSealTasks>},
                                  {"way along awards", &over<openVoteAwards>}};

}  // namespace
