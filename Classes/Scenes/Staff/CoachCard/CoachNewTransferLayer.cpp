/*
 * Runs the transfer page and its preview. ids_ holds the chosen coaches, and prices and outcomes
 * are worked out from them and the selected options at the time of the call. onPreview and
 * onTransfer check that both coaches are there before they ask which options apply. A transfer
 * then passes through canPay, the warnings of the outcome and the request, and transferCb brings
 * counts and cards up to date.
 */
#include "Scenes/Staff/CoachCard/CoachNewTransferLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ScreenPop.h"
#include "Scenes/Staff/Coach/CoachListLayer.h"
#include "Scenes/Staff/CoachCard/CoachItemIcon.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr std::array kTransferItems{item::kTransfer, 1132};

}  // namespace

bool CoachNewTransferLayer::init() {
  CommonPlayerInheritConsume& table = *CommonPlayerInheritConsume::getInstance();
  table.getCoachTransferItem(options_.groups[TransferOptions::kFirst], options_.groups[TransferOptions::kSecond]);
  table.getAllEquipTransferCost(coachTransfer::kLevel, coachTransfer::kAdept, 0, costs_);
  setUp({.layout = "NewCoachTransfer.json",
         .button = "cc",
         .rule = 128,
         .secondButtons = 2,
         .countedItems = kTransferItems,
         .firstButtons = 3,
         .cardsY = 744,
         .coinsY = -9});
  for (const Side side : {kSource, kTarget})
    slots_[side] = addSlot<CoachBigItem>(side, {this, &CoachNewTransferLayer::openList});
  return true;
}

// Null while the side has no coach, as the target at the start, whose id is 0.
const CoachInstanceVo* CoachNewTransferLayer::coach(Side side) const { return user().coachDic.at(ids_[side]); }

void CoachNewTransferLayer::showCards() {
  for (const Side side : {kSource, kTarget}) slots_[side]->show(coach(side) ? coachItemOf(*coach(side)) : nullptr);
  updateCost();
}

void CoachNewTransferLayer::openList(Node* card) {
  // ids_ must not change while a request runs, because transferCb posts the ids it finds there.
  if (request_.waiting()) return;
  const bool left = card == &slots_[kSource]->card();
  auto picker = make<CoachListLayer>(
      Call<int>(this, left ? &CoachNewTransferLayer::updateLeftCard : &CoachNewTransferLayer::updateRightCard));
  picker->setTransferMaterialCard(ids_[kSource], ids_[kTarget]);
  leaveForList();
  LayerController::getInstance()->pushSubLayer(picker);
}

// Until both coaches are chosen, an option can be selected, but not deselected.
void CoachNewTransferLayer::toggle(TransferItemVo& option, TransferOptions::Group group) {
  if (isReady() || !option.getSelect()) TransferPage::toggle(option, group);
}

// Needs a source coach: the lambda dereferences him, so callers test isReady first.
int CoachNewTransferLayer::getTransferViable() const {
  return TransferOptions::filter(options_.selected(),
                                 [&](int option) { return coachTransfer::applies(option, *coach(kSource)); });
}

TransferPrice CoachNewTransferLayer::price() const {
  TransferPrice price{.items = kTransferItems};
  const int viable = isReady() ? getTransferViable() : 0;
  // The key of a cost is the upper end of the band and the option: a source of level 55 looks up
  // "80_32768" for his level. Options that do not apply add nothing.
  for (const int option : {coachTransfer::kLevel, coachTransfer::kMastery, coachTransfer::kAdept})
    if (viable & option)
      price.add(costs_.at(formatted("%d_%d", coachTransfer::bucketOf(option, *coach(kSource)), option)));
  price.items = kTransferItems;
  return price;
}

coachTransfer::Outcome CoachNewTransferLayer::outcome() const {
  return coachTransfer::outcomeOf(options_.selected(), *coach(kSource), *coach(kTarget), user().teamInfo.getLevel());
}

void CoachNewTransferLayer::onPreview() {
  if (!isReady()) return reinforceTip("tr_tip3");
  if (getTransferViable() == 0) return reinforceTip("tr_tip4");
  ScreenPop::show(make<CoachNewTransferShowPop>(outcome()));
  // Paired with the false that the pop posts when it closes.
  notifications::post(kPreviewShown, make<Box<bool>>(true));
}

void CoachNewTransferLayer::onTransfer() {
  if (request_.waiting()) return;
  if (!isReady()) return reinforceTip("tr_tip1");
  if (getTransferViable() == 0) return reinforceTip("tr_tip4");
  if (!canPay()) return;
  // Worked out afresh for each attempt, so flags left over from a warning that was not confirmed
  // do not count.
  warnings_ = outcome().warnings;
  warnOrSend();
}

// Asks about one warning at a time; confirmTransferCb clears its flag and comes back here. With
// warnings_ at 3, the player confirms tip 1, then tip 2, and at 0 the request goes out.
void CoachNewTransferLayer::warnOrSend() {
  if (warnings_ == 0) {
    request_.ask(this, &CoachNewTransferLayer::transferCb, &CoachModel::coachNewTransfer, ids_[kSource], ids_[kTarget],
                 options_.selected());
    return;
  }
  const int first = warnings_ & coachTransfer::kNoRise ? coachTransfer::kNoRise : coachTransfer::kCapped;
  CsCommonPop::show("", texts::reinforce(formatted("coach_transfer_tip%d", first)),
                    {this, &CoachNewTransferLayer::confirmTransferCb, first});
}

void CoachNewTransferLayer::confirmTransferCb(int warning) {
  warnings_ &= ~warning;
  warnOrSend();
}

void CoachNewTransferLayer::transferCb(CoachModel& model) {
  coachesChanged();
  for (auto [place, left] : model.costPropDic) setCount(left.getGoodsId(), left.getGoodsNum());
  for (auto [place, goods] : model.returnPropDic)
    PropertyUtil::getInstance()->updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  // Comes after the new counts, as showCards also updates the cost.
  showCards();
  celebrate(model.returnPropDic);
  notifications::post(kCoachesTransferred, make<Box<CoachPair>>(CoachPair{ids_[kSource], ids_[kTarget]}));
}

// ---- the preview

bool CoachNewTransferShowPop::init() {
  constexpr int kAcross = 4;
  Widget& root = setUpPreview("NewCoachTransferPop.json", 618);
  for (const bool source : {true, false}) {
    auto* card = addCard<CoachBigItem>(source, 466);
    card->setConfigData(coachItemOf(source ? outcome_.source : outcome_.target));
    card->setTouchPriority(buttonPriority() - 1);
    card->onTap(this, &CoachNewTransferShowPop::showCoach);
  }
  int place = 0;
  for (auto [item, count] : outcome_.returned) {
    // Skipped before place moves on, so that no gap is left in the grid.
    if (count.value < 1) continue;
    // Four icons to a row: place 5 lands in the second column of the second row, at x 221 and y
    // 122.
    root.addNode(coachItemIcon(static_cast<int>(item), 72, count.value, buttonPriority() - 1),
                 static_cast<float>(101 + 120 * (place % kAcross)), static_cast<float>(210 - 88 * (place / kAcross)));
    ++place;
  }
  return true;
}

void CoachNewTransferShowPop::showCoach(Node* card) {
  openCoachCard(as<CoachBigItem>(card)->item()->coachVo, false, false);
}

void CoachNewTransferShowPop::close() {
  notifications::post(TransferPage::kPreviewShown, make<Box<bool>>(false));
  Pop::close();
}
