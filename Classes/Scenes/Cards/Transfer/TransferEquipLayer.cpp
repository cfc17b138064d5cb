/*
 * Lets the user choose two pieces of equipment and the options for a transfer, then previews or
 * sends it. The page keeps ids and selected options, and looks the pieces up in the user's
 * equipment whenever it needs them. A new piece goes through choose() to showCards(), which also
 * renews the price. Preview and transfer both start from outcome(), which is worked out here
 * without a request. A transfer then has its warnings confirmed one by one before it is sent, and
 * transferCb() brings the user's data and the page up to date.
 */
#include "Scenes/Cards/Transfer/TransferEquipLayer.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Cards/Transfer/TransferPops.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Equipment/Equip/EquipGrowth.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

// Null if no piece is chosen or the user no longer has it, so callers have to test the result.
const EquipmentInstanceVo* TransferEquipLayer::piece(Side side) const { return user().equipmentDic.at(ids_[side]); }

// Needs a chosen source, which viable() makes sure of through isReady(). Null if there is no entry
// for the source's eid.
const EquipUpgradeVo* TransferEquipLayer::recipe() const { return recipes_.at(piece(kSource)->getEid()); }

bool TransferEquipLayer::init() {
  CommonPlayerInheritConsume& table = *CommonPlayerInheritConsume::getInstance();
  // The options have to be read before setUp(), which makes one button for each of them.
  table.getTransferEquipOpenItem(options_.groups[0], options_.groups[1]);
  table.getAllEquipTransferCost(equipTransfer::kStar, equipTransfer::kIdentity, equipTransfer::kReturn, costs_);
  CommonEquipUpgradeInfo::getInstance()->getAllEquipBackDic(recipes_);
  setUp({.layout = "NewEquipTransfer.json",
         .button = "zbcc",
         .rule = 125,
         .secondButtons = 3,
         .countedItems = equipTransfer::kItems,
         .tells = "TransferPlayerLayerUpdateCoin",
         .hears = "TransferEquipLayerUpdateCoin"});
  slots_ = {addSlot<EquipBigItem>(kSource, {this, &TransferEquipLayer::onSource}),
            addSlot<EquipBigItem>(kTarget, {this, &TransferEquipLayer::onTarget})};
  beginVisit();
  return true;
}

void TransferEquipLayer::beginVisit() {
  // transferCb() still needs the ids and options that were sent, so they must not be cleared while
  // a request is open.
  if (isAway() || request_.waiting()) return;
  ids_ = {};
  options_.selectAll(TransferOptions::kFirst, true);
  options_.selectAll(TransferOptions::kSecond, false);
  showCards();
}

// ---- pieces and options

void TransferEquipLayer::openList(Side side) {
  if (request_.waiting()) return;
  const auto list = make<EquipListLayer>();
  list->setEquipTransferId(ids_[side], ids_[side == kSource ? kTarget : kSource]);
  leaveForList();
  list->chooseOne({this, side == kSource ? &TransferEquipLayer::updateLeftCard : &TransferEquipLayer::updateRightCard});
}

void TransferEquipLayer::choose(Side side, long long id) {
  // An id that the user doesn't own leaves the earlier choice as it is.
  if (!user().equipmentDic.has(id)) return;
  ids_[side] = id;
  showCards();
}

void TransferEquipLayer::showCards() {
  for (const Side side : {kSource, kTarget}) {
    if (!piece(side)) {
      slots_[side]->clear();
      continue;
    }
    const auto item = make<ConfigEquipItem>();
    item->equipVo = *piece(side);
    slots_[side]->show(item);
  }
  updateCost();
}

// Only options of one group can be selected at a time.
void TransferEquipLayer::toggle(TransferItemVo& option, TransferOptions::Group group) {
  if (request_.waiting()) return;
  // Read before the second group is cleared, because the option may belong to it. A second tap on
  // a selected option thus turns it off: was is true, the group is cleared, and !was sets false.
  const bool was = option.getSelect();
  options_.selectAll(TransferOptions::kSecond, false);
  if (group == TransferOptions::kFirst) return options_.toggle(option);
  options_.selectAll(TransferOptions::kFirst, false);
  option.setSelect(!was);
}

// Gives 0 if nothing can be transferred, which both price() and outcome() rely on. The order
// matters: isReady() guarantees the source, and past the check of returns() the target too.
int TransferEquipLayer::viable() const {
  if (!isReady()) return 0;
  if (returns()) return recipe() ? equipTransfer::kReturn : 0;
  return equipTransfer::viable(options_.selected(), *piece(kSource), *piece(kTarget));
}

TransferPrice TransferEquipLayer::price() const {
  return isReady() ? equipTransfer::priceOf(viable(), *piece(kSource), costs_) : TransferPrice{equipTransfer::kItems};
}

// ---- preview and transfer

std::optional<equipTransfer::Outcome> TransferEquipLayer::outcome(const char* nothingChosen) const {
  // Any result but 0 means that the pieces dereferenced below exist, and for a return also the
  // recipe.
  if (viable() == 0) {
    reinforceTip(!isReady() ? nothingChosen : returns() ? "tr_tip3" : "tr_tip4");
    return {};
  }
  return returns() ? equipTransfer::outcomeOfReturn(*piece(kSource), *recipe())
                   : equipTransfer::outcomeOf(options_.selected(), *piece(kSource), *piece(kTarget));
}

void TransferEquipLayer::onPreview() {
  const auto after = outcome("tr_tip3");
  if (!after) return;
  Pop::overScreen(parent(), make<NewTransferEquipShowPop>(*after));
  // Makes isAway() true, so that coming back from the preview keeps the choices. The pop posts
  // false when it closes.
  notifications::post(kPreviewShown, make<Box<bool>>(true));
}

void TransferEquipLayer::onTransfer() {
  if (request_.waiting()) return;
  const auto after = outcome("tr_tip1");
  // Comes after outcome(), so a missing piece or a useless option is reported before a shortage.
  if (!after || !canPay()) return;
  warnings_ = after->warnings;
  confirmOrSend();
}

void TransferEquipLayer::onConfirmed(int warning) {
  warnings_ &= ~warning;
  confirmOrSend();
}

void TransferEquipLayer::confirmOrSend() {
  // Takes the lowest bit that is set. With warnings 6, 6 & -6 is 2, so "equip_trans_tip2" is asked
  // first; onConfirmed(2) leaves 4, which asks "equip_trans_tip4", and at 0 the request goes out.
  // Declining sends nothing, and the next onTransfer() sets the warnings anew.
  if (const int lowest = warnings_ & -warnings_)
    CsCommonPop::show("", texts::reinforce(formatted("equip_trans_tip%d", lowest)),
                      {this, &TransferEquipLayer::onConfirmed, lowest});
  else
    request_.ask(this, &TransferEquipLayer::transferCb, &EquipmentModel::equipTransfer, ids_[kSource], ids_[kTarget],
                 options_.selected());
}

void TransferEquipLayer::transferCb(EquipmentModel& model) {
  // A return passes 0, since a target may still be chosen but takes no part.
  equipTransfer::take(model, ids_[kSource], returns() ? 0 : ids_[kTarget]);
  for (const Side side : {kSource, kTarget}) {
    const EquipmentInstanceVo* changed = piece(side);
    // A return needs no target, so that side can be empty.
    if (!changed) continue;
    playerChanged(changed->getPid());
    soulHasGrown(*changed);
  }
  for (auto [item, count] : model.propDic) setCount(static_cast<int>(item), count.value);
  showCards();
  celebrate(model.awardDic);
}
