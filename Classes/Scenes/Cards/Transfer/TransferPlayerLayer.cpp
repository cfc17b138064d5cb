/*
 * Lets the user choose two players and the options of a transfer, and leaves the calculation of
 * the result to the server. Preview, check and transfer are the same request with different modes,
 * sent by send() and answered in different callbacks. A transfer runs in two rounds: onTransfer()
 * tests the choice locally and sends the check, usefulCb() judges its answer, and only then does
 * requestTransfer() send the real one. transferCb() stores the result and renews cards, prices and
 * counts.
 */
#include "Scenes/Cards/Transfer/TransferPlayerLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Model/Cards/Transfer/PlayerTransfer.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Cards/Transfer/TransferPops.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

// Null if no player is chosen or the user no longer has him, so callers test it or rely on
// isReady().
PlayerInstanceVo* TransferPlayerLayer::player(Side side) const { return user().playerDic.at(ids_[side]); }

bool TransferPlayerLayer::init() {
  // Has to come before setUp(), which builds the option buttons from these groups.
  CommonPlayerInheritConsume::getInstance()->getTransferOpenItem(options_.groups[0], options_.groups[1]);
  // The names in tells and hears are those of TransferEquipLayer swapped, so each page hears what
  // the other tells. Changing one means changing both.
  setUp({.layout = "NewPlayerTransfer.json",
         .button = "qycc",
         .rule = 110,
         .secondButtons = 6,
         .countedItems = {1104, item::kTransfer},
         .tells = "TransferEquipLayerUpdateCoin",
         .hears = "TransferPlayerLayerUpdateCoin"});
  slots_ = {addSlot<CardItem>(kSource, {this, &TransferPlayerLayer::onSource}),
            addSlot<CardItem>(kTarget, {this, &TransferPlayerLayer::onTarget})};
  return true;
}

void TransferPlayerLayer::openList(Side side) {
  if (request_.waiting()) return;
  const Side other = side == kSource ? kTarget : kSource;
  const auto list = make<ReinforceListLayer>();
  // The other side's player id goes along with the instance ids, or 0 while that side is empty.
  list->setTransferMaterialCardList(ids_[side], ids_[other], player(other) ? player(other)->getPlayerId() : 0);
  leaveForList();
  list->chooseOne(
      {this, side == kSource ? &TransferPlayerLayer::updateLeftCard : &TransferPlayerLayer::updateRightCard});
}

void TransferPlayerLayer::choose(Side side, long long id) {
  // Choosing the same player again changes nothing, so cards and prices are not rebuilt.
  if (id == ids_[side] || !user().playerDic.has(id)) return;
  ids_[side] = id;
  showCards();
}

// The source's growth type sets the prices, and a transfer may have changed it.
void TransferPlayerLayer::showCards() {
  for (const Side side : {kSource, kTarget})
    slots_[side]->show(player(side) ? make<ConfigCardItem>(*player(side)) : Ref<ConfigCardItem>());
  // Cleared even without a source, so that no prices of an earlier grow type remain.
  costs_.clear();
  if (player(kSource))
    CommonPlayerInheritConsume::getInstance()->getAllPlayerInheritInfo(player(kSource)->getGrowType(), costs_);
  updateCost();
}

TransferPrice TransferPlayerLayer::price() const {
  return isReady() ? playerTransfer::priceOf(options_, *player(kSource), costs_)
                   : TransferPrice{playerTransfer::kItems};
}

void TransferPlayerLayer::send(int mode, void (TransferPlayerLayer::*then)(ReinforceModel&)) {
  request_.ask(this, then, &ReinforceModel::newTransferPlayer, ids_[kSource], ids_[kTarget],
               playerTransfer::kPercentType, options_.selected(), mode);
}

void TransferPlayerLayer::onPreview() {
  if (!isReady()) return reinforceTip("tr_tip3");
  // A preview needs options that would do something, but not the means to pay, so canPay() is not
  // asked.
  if (playerTransfer::viable(options_.selected(), *player(kSource)) == 0) return reinforceTip("tr_tip4");
  send(ReinforceModel::kPreview, &TransferPlayerLayer::previewCb);
}

void TransferPlayerLayer::previewCb(ReinforceModel& model) {
  // The level before comes from the user's own data and the level after from the answer. A player
  // without an entry there starts at level 1.
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(model.targetPlayer->getPlayerId());
  Pop::show<NewTransferShowPop>(*model.sourcePlayer, *model.targetPlayer, model.propListDic,
                                favour ? favour->getLevel() : 1, model.targetFetter.getLevel());
}

void TransferPlayerLayer::onTransfer() {
  if (request_.waiting()) return;
  if (PlayerUtil::getInstance()->getHelpTexun() == 1) return void(CommonTip::show(texts::newhelp("tip6")));
  if (!isReady()) return reinforceTip("tr_tip1");
  const int viable = playerTransfer::viable(options_.selected(), *player(kSource));
  if (viable == 0) return reinforceTip("tr_tip4");
  if (!canPay()) return;
  // If only part of the selected options would have an effect, the user has to agree before the
  // check is sent.
  if (viable != options_.selected())
    return void(CsCommonPop::show("", texts::reinforce("tr_tip5"), {this, &TransferPlayerLayer::requestUserful}));
  requestUserful();
}

// A transfer without any gain has to be confirmed.
void TransferPlayerLayer::usefulCb(ReinforceModel& model) {
  // The answer arrives later, and the target is dereferenced below.
  if (!isReady()) return;
  // Returned goods or a higher getZhanLi() than the target has now count as a gain. An equal value
  // doesn't: 500 against 500 without goods asks for confirmation.
  if (!model.propListDic.empty() || model.targetPlayer->getZhanLi() > player(kTarget)->getZhanLi())
    return requestTransfer();
  CsCommonPop::show("", texts::reinforce("tr_tip6"), {this, &TransferPlayerLayer::requestTransfer});
}

void TransferPlayerLayer::transferCb(ReinforceModel& model) {
  // Comes first, because showCards() reads the changed players and the source's new grow type from
  // the user's data.
  playerTransfer::take(model);
  // These are the counts left over, not the amounts spent. setCount() also passes the shared
  // item's count to the equipment page.
  for (auto [index, item] : model.remainListDic) setCount(item.getGoodsId(), item.getGoodsNum());
  showCards();
  celebrate(model.propListDic);
}
