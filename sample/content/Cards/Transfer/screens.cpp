/*
 * Builds the transfer screens, between two players, between two pieces of equipment and of
 * experience, together with the previews of their results. The same two cards and two pieces serve
 * throughout, looked up by id in the shared user data. Previews compute an outcome through
 * equipTransfer and hand it to the pop, without going through the host layer.
 */
#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Scenes/Cards/Transfer/NewTransferEquipInfo.h"
#include "Scenes/Cards/Transfer/NewTransferLayer.h"
#include "Scenes/Cards/Transfer/TransferPanel.h"
#include "Scenes/Cards/Transfer/TransferPlayerLayer.h"
#include "Scenes/Cards/Transfer/TransferPops.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kGiver = 9000000020, kTaker = 9000000022, kGivingPiece = 9200000038, kTakingPiece = 9200000068;

Ref<Layer> betweenPlayers() {
  user().calcAllPlayerZhanli();
  // The host is made first, as both cards are set on its players page.
  const auto host = make<NewTransferLayer>();
  host->page<TransferPlayerLayer>(NewTransferLayer::kPlayers)->updateLeftCard(kGiver);
  host->page<TransferPlayerLayer>(NewTransferLayer::kPlayers)->updateRightCard(kTaker);
  return host;
}

Ref<Layer> betweenPieces() {
  const auto host = make<NewTransferLayer>();
  host->jumpToTag(NewTransferLayer::kEquipment);
  return host;
}

Ref<Layer> ofExperience() {
  user().calcAllPlayerZhanli();
  const auto panel = make<TransferPanel>();
  panel->add(make<Sprite>("rl_bkg.jpg"), panel->size().middle(), -2);
  // The sides are the reverse of betweenPlayers: here the taker is on the left and the giver on
  // the right.
  panel->updateLeftCardCb(kTaker);
  panel->updateRightCardCb(kGiver);
  return panel;
}

// The two flags are combined with a bitwise or, so one outcome covers level and identity. Both
// equipment previews start from it: piecesPreview passes it whole, piecePreview just its target.
equipTransfer::Outcome piecesAfter() {
  return equipTransfer::outcomeOf(equipTransfer::kLevel | equipTransfer::kIdentity,
                                  user().equipmentDic.need(kGivingPiece), user().equipmentDic.need(kTakingPiece));
}

Ref<Layer> playersPreview() {
  user().calcAllPlayerZhanli();
  EquipUpgradeVo recipe;
  // Two entries separated by #, 701 with 20 and 706 with 8, give the preview something to return.
  recipe.setPopStr("701-20#706-8");
  return make<NewTransferShowPop>(user().playerDic.need(kGiver), user().playerDic.need(kTaker),
                                  equipTransfer::outcomeOfReturn({}, recipe).returned, 1, 12);
}

Ref<Layer> piecesPreview() { return make<NewTransferEquipShowPop>(piecesAfter()); }
Ref<Layer> piecePreview() { return make<NewTransferEquipInfo>(piecesAfter().target); }

const Screen transferScreens[] = {
    {"transfer players", &betweenPlayers},         {"transfer players preview", &playersPreview},
    {"transfer equipment", &betweenPieces},        {"transfer equipment preview", &piecesPreview},
    {"transfer equipment in full", &piecePreview}, {"transfer experience", &ofExperience}};

}  // namespace
