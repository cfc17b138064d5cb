/*
 * Lists the screens for transferring players and relations. Two come from makeScreen(); the two
 * lists and the pop are created directly and share the pairs of samplePairs().
 */
#include "Control/Doors.h"
#include "Scenes/Trades/PlayerTransfer/ActivityTransferListLayer.h"
#include "Scenes/Trades/PlayerTransfer/ActivityTransferPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Dictionary<ActivityTransferVo> samplePairs() {
  Dictionary<ActivityTransferVo> pairs;
  // Each tuple holds the player given, the player received and the club: three pairs lead to club
  // 20101 and two to 20318.
  for (const auto& [from, to, club] : {std::tuple(10030203, 10030110, 20101), std::tuple(10030207, 10030106, 20101),
                                       std::tuple(10030107, 10030109, 20101), std::tuple(10030306, 10030410, 20318),
                                       std::tuple(10030310, 10030406, 20318)}) {
    const auto pair = make<ActivityTransferVo>();
    pair->setFromId(from);
    pair->setToId(to);
    pair->setToClubId(club);
    // The key is the player given, so each of them can be in one pair only.
    pairs.set(from, pair);
  }
  return pairs;
}

void openPairs() { ActivityTransferPop::show(nullptr, samplePairs()); }
Ref<Layer> playersToTransfer() { return make<ActivityTransferListLayer>(samplePairs(), 0, Call<long long>()); }
// 10030207 is the player given in the second pair, so the id has an entry in the dictionary.
Ref<Layer> relationsToTransfer() { return make<TransferRelationListLayer>(samplePairs(), 10030207, Call<long long>()); }

const Screen transferScreens[] = {
    {"transfer player", +[] { return makeScreen("ActivityTransferLayer", 5218); }},
    {"transfer player list", +[] { return overHomeGround(playersToTransfer()); }, sample::Account::Manager},
    {"transfer relation", +[] { return makeScreen("ActivityTransferRelationLayer", 5255); }, sample::Account::Manager},
    {"transfer relation list", +[] { return overHomeGround(relationsToTransfer()); }},
    {"transfer pairs", &over<openPairs>}};

}  // namespace
