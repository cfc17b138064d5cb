/*
 * Runs the screen on which coins and materials are spent to roll a piece's additional attributes
 * again, while locked slots are kept. The piece, its slots and the price are worked out from
 * equipId_ and option_ whenever they are needed, and updateAllInfo() hands them to the card and
 * the board. Locking and remoulding share one pending request and one requested_ record, which
 * says what the answer belongs to. Answers change the user's stored records first and then redraw,
 * so the display follows the stored data.
 */
#include "Scenes/Equipment/EquipCraft/EquipNewRemouldLayer.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Data/Names/Items.h"
#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Scenes/Equipment/EquipCraft/CraftParts.h"
#include "Scenes/Equipment/Gear/EquipBoard.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/taps.h"

namespace {

// The first door opens the screen without a piece, the second with the one that was asked for.
const Door equipRemouldDoor{"EquipNewRemouldLayer", [](int) { return make<EquipNewRemouldLayer>(); }};
const Door equipRemouldPieceDoor{"EquipNewRemouldLayer",
                                 [](const EquipToTrain& wish) { return make<EquipNewRemouldLayer>(wish.equipId); }};

// Forces an option into 1 to kRemouldOptions: 0 becomes 1. Other methods use option_ - 1 as an
// index into the materials, so an option must pass through here before it is stored.
int knownOption(int option) { return std::clamp(option, 1, kRemouldOptions); }

}  // namespace

bool EquipNewRemouldLayer::init() {
  constexpr int kRule = 9;
  const float barY = barButtonY();
  setUp("rl_bkg.jpg", "zbgz");
  remould_ =
      add(GmControl::createTextButton("gz", {this, &EquipNewRemouldLayer::gaiZaoBtnCallback}), Vec{320, barY}, 2);
  add(CommonRulePop::button(kRule), Vec{560, barY}, 2);

  Widget& root = *addSheetWith(*this, "EquipRemouldLayer.json", {width() / 2, top()}, {.foot = 112});
  const TapItem::Handler pick(this, &EquipNewRemouldLayer::equipSelectCallback);
  card_ = root.addNode(make<CardSlot<EquipBigItem>>(pick, CardSlotLook{.sign = "chooseequip.png"}), 144, 750, 2);
  board_.initLayout(root);
  board_.onLock = {this, &EquipNewRemouldLayer::toggleLock};
  board_.onOption = {this, &EquipNewRemouldLayer::chooseOption};
  addBalances();
  // A remould replaces the previous result. The coins count as the price here, since each remould changes them: the
  // button ignores hasty taps for a second after a change.
  taps::markPrice(*remould_, true, coins_);

  // updateAllInfo() works out a price and fills the card, the board and the labels, so it has to
  // come after all of them are set up.
  CommonEquipmentReformProp::getInstance()->getEquipmentReformProp(prices_.byLocks, prices_.byOption);
  updateAllInfo();
  return true;
}

void EquipNewRemouldLayer::addBalances() {
  constexpr float kFontSize = 22;
  Widget& line = *add(make<Widget>(), 0, LayoutHelp::getInstance()->getOffsetBottom() + 95);
  TextView* caption = line.add(make<TextView>(texts::reinforce("yiyou"), kFontSize), 5, 0);
  caption->setAnchor(0, 0.5f);
  lockItems_ =
      addAmount(line, "lock items", make<LabelCoin>("0", kFontSize, Currency::RemouldLock), {rightOf(*caption), 0});
  coins_ = addAmount(line, "coins", make<LabelCoin>("0", kFontSize, Currency::Coin, false), {width() - 5, 0});
  for (LabelCoin* amount : {lockItems_, coins_}) amount->setColor(colors::green);
  // Gets no place here. updateCost() sets it, because it depends on how wide the number of coins
  // is.
  coinsCaption_ = line.add(make<TextView>(texts::reinforce("has_ouyuan"), kFontSize));
  coinsCaption_->setAnchor(1, 0.5f);
}

void EquipNewRemouldLayer::onEnter() {
  SubLayer::onEnter();
  updateAllInfo();
  // Asks for the materials of every option together with the lock item, so that changing the
  // option needs no further request.
  std::vector<int> items(kRemouldMaterials.begin(), kRemouldMaterials.end());
  items.push_back(item::kRemouldLock);
  if (!std::exchange(backFromPicker_, false)) held_.ask(items, {this, &EquipNewRemouldLayer::updateCost});
  // equipListCallback() clears the flag for a newly chosen piece, and the next entry then looks up
  // its option once. Entering again with the same piece keeps the option the player has chosen.
  if (!std::exchange(optionRecalled_, true)) recallOption();
}

// ---- what is shown

EquipmentInstanceVo* EquipNewRemouldLayer::piece() const { return user().equipmentDic.at(equipId_); }

// Put together anew on each call and returned by value. A change must therefore be written to
// user().equipRemouldDic, as the callbacks below do, and not to this result.
Dictionary<EquipRemouldVo> EquipNewRemouldLayer::slots() const {
  return piece() ? remouldSlotsOf(*piece(), clubGear()) : Dictionary<EquipRemouldVo>();
}

// The price depends on how many slots are locked, not on which. With slots 2 and 4 locked,
// costOf() gets 2 and the option.
EquipRemouldCost EquipNewRemouldLayer::cost() const {
  return prices_.costOf(static_cast<int>(lockedSlots(slots()).size()), option_);
}

void EquipNewRemouldLayer::updateAllInfo() {
  const EquipmentInstanceVo* shown = piece();
  shown ? card_->show(itemOfPiece(*shown)) : card_->clear();
  // The button needs only a piece. Whether the player can pay is checked at the tap, where
  // checkCost() can say what is missing.
  remould_->setEnabled(shown != nullptr);
  board_.showSlots(slots(), user().getEquipRemouldValue(equipId_));
  updateCost();
}

// The part of the display that depends on the option and the held items. It is enough when only
// these change; the slots need updateAllInfo().
void EquipNewRemouldLayer::updateCost() {
  board_.showOption(option_);
  board_.showCost(cost(), option_, held_, piece() != nullptr);
  lockItems_->setText(std::to_string(held_[item::kRemouldLock]));
  coins_->setText(std::to_string(user().teamInfo.getCoin()));
  // Has to follow setText(), which changes the width. If the coins stand at 635 and are 80 wide,
  // the caption ends at 555.
  coinsCaption_->setX(coins_->position().x - coins_->width());
}

// ---- the piece and its option

void EquipNewRemouldLayer::equipSelectCallback() {
  const auto list = make<EquipListLayer>();
  list->setEquipId(EquipListLayer::kRemould, equipId_);
  // Tells onEnter() that the screen comes back from the list and need not ask for the item counts.
  backFromPicker_ = true;
  list->chooseOne({this, &EquipNewRemouldLayer::equipListCallback});
}

void EquipNewRemouldLayer::equipListCallback(const Ref<ConfigEquipItem>& item) {
  equipId_ = item->equipVo.getId();
  // The option is not looked up here but in onEnter(), which checks this flag. The roll on the
  // board belongs to the previous piece and is cleared.
  optionRecalled_ = false;
  board_.showRoll(nullptr);
  updateAllInfo();
}

// Chooses the option of the piece's last remould, which is requested only once for each piece.
void EquipNewRemouldLayer::recallOption() {
  const EquipmentInstanceVo* shown = piece();
  if (!shown) return;
  // A stored option above 0 is used directly. Otherwise it is requested, and recalled_ notes the
  // piece only if the request was accepted.
  if (shown->getRemouldItemType() > 0) return chooseOption(shown->getRemouldItemType());
  if (request_.ask(this, &EquipNewRemouldLayer::equipItemCb, &EquipmentModel::equipReouldItem, equipId_))
    recalled_ = equipId_;
}

void EquipNewRemouldLayer::equipItemCb(EquipmentModel& model) {
  const int option = knownOption(model.getRemouldType());
  // The stored option is at least 1 after knownOption(), even if the answer says 0. That is what
  // makes recallOption() skip the request next time. The option is kept for the piece it was
  // requested for, but chosen only if that piece is still the current one.
  if (EquipmentInstanceVo* equipment = user().equipmentDic.at(recalled_)) equipment->setRemouldItemType(option);
  if (recalled_ == equipId_) chooseOption(option);
}

void EquipNewRemouldLayer::chooseOption(int option) {
  option_ = knownOption(option);
  updateCost();
}

// ---- locks and rolls

void EquipNewRemouldLayer::toggleLock(int slot) {
  const Dictionary<EquipRemouldVo> shown = slots();
  const EquipRemouldVo* line = shown.at(slot);
  // Only a slot that has been rolled can be locked. The waiting test also protects requested_,
  // which a pending lock or remould still needs for its answer.
  if (!line || !isRemoulded(*line) || request_.waiting()) return;
  requested_.equipId = equipId_;
  requested_.slot = slot;
  // Flips the state: 1 becomes 0, and any other value becomes 1.
  requested_.lockStatus = line->getLockStatus() != 1;
  request_.send(this, &EquipNewRemouldLayer::onRemouldLockCb, &EquipmentModel::equipRemouldLock, equipId_, slot,
                requested_.lockStatus);
}

void EquipNewRemouldLayer::onRemouldLockCb(EquipmentModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  // The lock changes only after the request has succeeded. Everything is redrawn afterwards, as
  // the number of locked slots also sets the price.
  if (EquipRemouldVo* line = user().equipRemouldDic.need(requested_.equipId).at(requested_.slot))
    line->setLockStatus(requested_.lockStatus);
  updateAllInfo();
}

bool EquipNewRemouldLayer::checkCost() const {
  const EquipRemouldCost needed = cost();
  const auto has = [this](int item, int need, int tip) {
    if (held_[item] < need) CommonTip::show(texts::reinforce(formatted("remouldTip%d", tip)));
    return held_[item] >= need;
  };
  // Index of the option's own material. Option 3 gives 2, so materials[2] is checked and a
  // shortage shows remouldTip3. Option 1 gives 0, which repeats the check of the first material
  // and changes nothing. The checks stop at the first shortage, so only one message appears.
  const auto extra = static_cast<size_t>(option_ - 1);
  return affordsCoins(needed.coins, OutOfMoneyPop::Training) && has(item::kRemouldLock, needed.lockItems, 0) &&
         has(kRemouldMaterials[0], needed.materials[0], 1) &&
         has(kRemouldMaterials[extra], needed.materials[extra], option_);
}

void EquipNewRemouldLayer::gaiZaoBtnCallback() {
  if (!piece() || request_.waiting() || !checkCost()) return;
  requested_.equipId = equipId_;
  requested_.option = option_;
  // Remembers the locks as they are at sending; the callback needs them to pick the best roll.
  requested_.locked = lockedSlots(slots());
  std::string lockType;
  // Joins the slots with dashes: slots 1 and 3 give "1-3", and no locks give an empty text.
  for (const int slot : requested_.locked) lockType += formatted(lockType.empty() ? "%d" : "-%d", slot);
  request_.send(this, &EquipNewRemouldLayer::onEquipRemouldCb, &EquipmentModel::equipRemould, equipId_, option_,
                lockType);
}

void EquipNewRemouldLayer::onEquipRemouldCb(EquipmentModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  // The answer holds the new counts themselves, which replace the held ones.
  for (auto [item, count] : model.propDic) held_.set(static_cast<int>(item), count.value);
  Dictionary<EquipRemouldVo>& owned = user().equipRemouldDic.need(requested_.equipId);
  // Only slots contained in the answer are overwritten; the piece's other slots keep their lines.
  for (auto [slot, line] : model.remouldDic) copy(owned.need(slot), line, kEquipRemould);
  if (EquipmentInstanceVo* rolled = user().equipmentDic.at(requested_.equipId)) {
    // Storing the option here spares recallOption() a request when this piece is chosen again.
    rolled->setRemouldItemType(requested_.option);
    playerChanged(rolled->getPid());
  }
  TipUtil::getInstance()->setNeedRequestCostTip(1);
  updateAllInfo();
  // The records above are updated in any case, but the roll is displayed only if its piece is
  // still the chosen one.
  if (requested_.equipId == equipId_) board_.showRoll(bestRoll(model.remouldDic, requested_.locked));
}
