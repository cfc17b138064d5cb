/*
 * Runs the screen on which a piece gets its additional attribute and on which that attribute is
 * rolled again. Both tabs share one card: equipId_ names the chosen piece, onCard_ tells whether
 * it is displayed, and redraw() passes both on to the card, the button and the current panel. A
 * roll first goes through prepare(), which notes the piece and the item it costs, so that the
 * answer is booked to these even if the choice has changed since. The first roll is stored as soon
 * as it arrives. A later one is only offered in a pop, and is stored once the player has saved it.
 */
#include "Scenes/Equipment/EquipCraft/EquipIdentifyLayer.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Scenes/Equipment/EquipCraft/CraftParts.h"
#include "Scenes/Equipment/EquipCraft/IdentifyPops.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"

namespace {

// Both doors have the same name and differ in their argument: a tab alone, or a piece together
// with its tab.
const Door equipIdentifyDoor{"EquipIdentifyLayer", [](int tab) { return make<EquipIdentifyLayer>(tab); }};
const Door equipIdentifyPieceDoor{
    "EquipIdentifyLayer", [](const EquipToTrain& wish) { return make<EquipIdentifyLayer>(wish.tab, wish.equipId); }};

}  // namespace

bool EquipIdentifyLayer::init() {
  constexpr int kRule = 103;
  const LayoutHelp& frame = *LayoutHelp::getInstance();
  add(make<Sprite>("title_bg_1.png"), 320, frame.getMidLayoutTop() + 51);
  Widget& sheet = *IdentifyPanel::addSheetTo(*this);
  const Tap explain{this, &EquipIdentifyLayer::showPropBtnCallback};
  sheet.add(GmControl::createButton("idty_show_btn1t.png", "idty_show_btn2t.png", explain), 550, top() - 57)
      ->setName("explain");
  const TapItem::Handler pick(this, &EquipIdentifyLayer::equipSelectCallback);
  card_ = sheet.add(make<CardSlot<EquipBigItem>>(pick, CardSlotLook{.sign = "chooseequip.png"}), 320, top() - 212);

  const float barY = frame.getOffsetBottom() + 32;
  identify_ =
      add(GmControl::createTextButton("rz", {this, &EquipIdentifyLayer::centifyBtnCallback}), Vec{320, barY}, 2);
  add(CommonRulePop::button(kRule), Vec{560, barY}, 2);

  // The costs come before the tabs, since the panels are built from them and look up their
  // material icons in init().
  CommonEquipmentAuthCost::getInstance()->getAllEquipAuthCost(costs_);
  const Call<int> wash{this, &EquipIdentifyLayer::requestWashEquipe};
  setTabs({{kIdentify, "zbrz", pageOf<EquipCentifyPanel>(costs_)},
           {kConvert, "rzzh", pageOf<EquipTransfromPanel>(costs_, wash)}},
          {.background = "rl_bkg.jpg", .swipes = true}, firstTab_);
  return true;
}

void EquipIdentifyLayer::onEnter() {
  TabHost::onEnter();
  // equipSelectCallback() sets the flag and this line uses it up, so coming back from the list
  // does not ask for the item counts again.
  if (!std::exchange(backFromPicker_, false))
    held_.ask({1087, 1088, 1089, 1090, 1091, 1092, 1093}, {this, &EquipIdentifyLayer::redraw});
  if (user().getEquiptSyncFlag()) pieces_.need(this, &EquipIdentifyLayer::redraw);  // the response to a roll was lost
}

// ---- what is shown

// A piece that has just been identified stays on the card until the tab is left.
void EquipIdentifyLayer::entered(int tag) {
  // filledTab_ starts as kNoTab, so the first entry also decides whether the piece given to the
  // constructor fits. Entering the same tab again leaves onCard_ as it is.
  if (std::exchange(filledTab_, tag) != tag) onCard_ = suitsTab(user().equipmentDic.at(equipId_));
  redraw();
}

// Looks the piece up by its id each time instead of keeping a pointer. The result is null while
// the card is empty, so callers have to test it.
EquipmentInstanceVo* EquipIdentifyLayer::shown() const { return onCard_ ? user().equipmentDic.at(equipId_) : nullptr; }

// The identify tab takes pieces without an attribute, the other tab those with one. An attribute
// type of 0 gives false == false on the identify tab, which fits, and false == true on the other,
// which does not. Null fits neither.
bool EquipIdentifyLayer::suitsTab(const EquipmentInstanceVo* piece) const {
  return piece && (piece->getAuthType() > 0) == (currentTab() == kConvert);
}

void EquipIdentifyLayer::redraw() {
  const EquipmentInstanceVo* piece = shown();
  piece ? card_->show(itemOfPiece(*piece)) : card_->clear();
  identify_->setVisible(currentTab() == kIdentify);
  // A piece that was just identified is still on the card but no longer suits the tab, so the
  // button stays visible and is disabled.
  identify_->setEnabled(currentTab() == kIdentify && suitsTab(piece));
  page<IdentifyPanel>(currentTab())->show(piece, held_);
}

void EquipIdentifyLayer::showPropBtnCallback() { Pop::show<EquipIdentifyInfoPop>(); }

void EquipIdentifyLayer::equipSelectCallback() {
  const auto list = make<EquipListLayer>();
  // The id is passed only if the piece still suits the tab. After an identification it does not,
  // and the list gets 0.
  list->setEquipId(currentTab() == kIdentify ? EquipListLayer::kIdentify : EquipListLayer::kConvertIdentified,
                   suitsTab(shown()) ? equipId_ : 0);
  backFromPicker_ = true;
  list->chooseOne({this, &EquipIdentifyLayer::equipListCallback});
}

void EquipIdentifyLayer::equipListCallback(const Ref<ConfigEquipItem>& item) {
  equipId_ = item->equipVo.getId();
  onCard_ = suitsTab(&item->equipVo);
  redraw();
}

// ---- rolls

bool EquipIdentifyLayer::prepare(int costKey, const char* tooFewKey) {
  // The key is a piece's category or a washCostKey(). Without a cost for it, or while an answer is
  // pending, the tap is dropped without a message.
  const EquipAuthCostVo* cost = costs_.at(costKey);
  if (!cost || request_.waiting()) return false;
  if (held_[cost->getPropId()] < cost->getPropNum()) {
    CommonTip::show(texts::reinforce(tooFewKey));
    return false;
  }
  // Set only after all checks have passed. The answer's callbacks use these two fields and not
  // equipId_, which the player can change in the meantime.
  requestedId_ = equipId_;
  requestedItem_ = cost->getPropId();
  return true;
}

EquipmentInstanceVo* EquipIdentifyLayer::takePayment(const EquipIdentifyModel& model) {
  // The answer carries the new count of the item, which replaces the held one; nothing is
  // subtracted here.
  held_.set(requestedItem_, model.getPropNum());
  EquipmentInstanceVo* piece = user().equipmentDic.at(requestedId_);
  if (piece) piece->setAuthCount(model.getWashCount());
  return piece;
}

// Writes the roll into the stored piece before playerChanged() is told. The screen is redrawn even
// if the piece is gone, because the item count has changed too.
void EquipIdentifyLayer::takeRoll(const EquipIdentifyModel& model) {
  if (EquipmentInstanceVo* piece = user().equipmentDic.at(requestedId_)) {
    piece->setAuthType(model.getAddType());
    piece->setAuthValue(model.getAddValue());
    playerChanged(piece->getPid());
  }
  redraw();
}

void EquipIdentifyLayer::centifyBtnCallback() {
  const EquipmentInstanceVo* piece = shown();
  // The order matters: suitsTab() rules out null before the category is read, and prepare() makes
  // sure that the cost exists before its coins are read.
  if (suitsTab(piece) && prepare(piece->getCategory(), "ei_tip1") &&
      affordsCoins(costs_.at(piece->getCategory())->getCoin(), OutOfMoneyPop::Training))
    request_.ask(this, &EquipIdentifyLayer::identifyCb, &EquipIdentifyModel::getIdentifyEquipe, requestedId_);
}

void EquipIdentifyLayer::identifyCb(EquipIdentifyModel& model) {
  // Payment is booked first, so that the redraw in takeRoll() already shows the new item count.
  takePayment(model);
  takeRoll(model);
  AnimateCommon::show({"idty_ren.png", "idty_zheng.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}

void EquipIdentifyLayer::requestWashEquipe(int wash) {
  if (currentTab() == kConvert && shown() && prepare(IdentifyPanel::washCostKey(wash), "ei_tip2"))
    request_.ask(this, &EquipIdentifyLayer::waashEquipeCb, &EquipIdentifyModel::getIdentifyWashEquipe, requestedId_,
                 wash);
}

void EquipIdentifyLayer::waashEquipeCb(EquipIdentifyModel& model) {
  using Roll = EquipIdentifyConfirmPop::Roll;
  // The item is paid for whether or not the player keeps the roll. Only the wash count is written
  // to the piece here; the new attribute and value live in the pop until they are saved.
  if (const EquipmentInstanceVo* piece = takePayment(model))
    roll_ = Pop::show<EquipIdentifyConfirmPop>(Roll{piece->getAuthType(), piece->getAuthValue()},
                                               Roll{model.getAddType(), model.getAddValue()}, model.getMaxValue(),
                                               Call<>(this, &EquipIdentifyLayer::saveEquipIdentifyCb));
  redraw();
}

void EquipIdentifyLayer::saveEquipIdentifyCb() {
  request_.send(this, &EquipIdentifyLayer::saveEquipeCb, &EquipIdentifyModel::getIdentifySaveEquipe, requestedId_);
}

void EquipIdentifyLayer::saveEquipeCb(EquipIdentifyModel& model) {
  // After a failure the piece keeps its old attribute and the pop stays open for another try.
  // roll_ is weak, so the pop may already be gone and is tested before each use.
  if (CommonTip::showFailure(model)) return roll_ ? roll_->onFailure() : void();
  if (roll_) roll_->close();
  takeRoll(model);
}
