/*
 * Builds the screen of one piece from top to bottom: the board, the description, the training
 * buttons and the buttons for wearing. The item given by the opener stays unchanged, while owned()
 * reads the squad's current record from the store. Each time the screen is entered, the board and
 * the buttons are refreshed from that record, which shows the result of training on another
 * screen. Taking a piece or its soul off is a request, and the store and the buttons change only
 * in its callback.
 */
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Equipment/Gear/EquipBoard.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"

namespace {

constexpr float kFirstColumn = 80, kSecondColumn = 240;
constexpr int kMaxMark = 101, kUntouchedMark = 102, kSoulLevel = 110;

struct TrainingButton {
  const char* name;
  const char* pictures;
  float x;
  EquipTraining::State EquipTraining::*state;
  const char* screen;
  int tab = 0;
};
// A button's tag is its index in this table, which is how train() and updateButtons() find its
// row. The pictures' names take 1 to 3 for the three pictures of a button.
constexpr TrainingButton kTrainingButtons[] = {
    {"level up", "eq_info_sj_%dt.png", kFirstColumn, &EquipTraining::levelUp, "EquipReinforceLayer"},
    {"identify", "eq_info_rz_%dt.png", 560, &EquipTraining::identify, "EquipIdentifyLayer"},
    {"convert", "eq_info_zh_%dt.png", 560, &EquipTraining::convert, "EquipIdentifyLayer", 1},
    {"evolve", "eq_info_jh_%dt.png", kSecondColumn, &EquipTraining::evolve, "EquipReinforceLayer", 1},
    {"remould", "eq_info_gz_%dt.png", 400, &EquipTraining::remould, "EquipNewRemouldLayer"},
    {"break through", "eq_info_tp_%dt.png", kSecondColumn, &EquipTraining::breakThrough, "EquipTupoLayer"},
    {"add soul", "eq_info_fh_%dt.png", kSecondColumn, &EquipTraining::addSoul, "EquipAddSoulLayer"}};

const Door goodsInfoDoor{
    "GoodsInfoLayer", [](const ConfigEquipItem& item) { return make<GoodsInfoLayer>(item, GoodsInfoLayer::Wish{}); }};

}  // namespace

GoodsInfoLayer::GoodsInfoLayer(const ConfigEquipItem& item, const Wish& wish) : item_(item), wish_(wish) {
  // Replaces the store that came with the item, so that the item belongs to the same squad as the
  // mode.
  item_.gear = wish.mode->store;
}

const EquipmentInstanceVo* GoodsInfoLayer::owned() const {
  // Looked up anew at each call, since the store can change while the screen is open. The result
  // is null if the squad doesn't have the piece.
  return wish_.mode->store().pieces.at(item_.equipVo.getId());
}

bool GoodsInfoLayer::init() {
  setUp("info_bkg_new.jpg", "zbxq");
  addBoard();
  // Each part is placed below the one before, so the board must exist before the description, and
  // the description before the training buttons.
  const float below = addEquipDescription(*this, item_.equipVo, board_->position().y);
  const EquipmentInstanceVo& piece = item_.equipVo;
  // Pieces of another competition can't be trained, but can have a soul.
  if (wish_.training || (!wish_.mode->ownPieces && piece.getPid() > 0 && piece.getStar() > kMostPlainStars))
    addTraining(below);
  if (wish_.slot != 0) {
    const float y = barButtonY();
    // Without an unload request in the mode, the piece can only be replaced.
    if (wish_.mode->unload)
      wearing_.push_back(add(GmControl::createTextButton("xxzb", {this, &GoodsInfoLayer::unload}), 320, y));
    wearing_.push_back(add(GmControl::createImageButton("btn_text_th.png", {this, &GoodsInfoLayer::replace}), 560, y));
    wearing_.back()->setName("replace");
  }
  return true;
}

void GoodsInfoLayer::addBoard() {
  const EquipmentInstanceVo &shown = item_.equipVo, *own = owned();
  board_ = add(make<EquipBoard>(item_, own != nullptr));
  board_->setPosition((width() - board_->width()) / 2, top() - board_->height());
  EquipmentInstanceVo piece;
  // The squad's own record is used if there is one. Otherwise, and for a jersey upgrade, the
  // attributes come from the table, where an owned piece takes the star of the given item. The
  // level is the item's in both cases.
  if (own && !wish_.jerseyUpgrade) {
    piece = *own;
  } else {
    Equipment::getInstance()->getEquipInfoById(shown.getEid(), piece);
    if (own) piece.setStar(shown.getStar());
  }
  board_->showAttributes(piece, shown.getLevel());
  if (own) board_->showGrowth(shown, wish_.mode->store());
}

void GoodsInfoLayer::addTraining(float top) {
  Sprite* title = add(make<Sprite>("eq_info_title2.png"), 0, top - 25);
  title->setAnchor(0, 0.5f);
  for (const TrainingButton& kind : kTrainingButtons) {
    // The tag is the number of buttons made so far, so the buttons must be added in the order of
    // the table.
    ControlButton* button = add(GmControl::createButton(formatted(kind.pictures, 1), formatted(kind.pictures, 2),
                                                        formatted(kind.pictures, 3), {this, &GoodsInfoLayer::train}),
                                Vec{kind.x, title->position().y - 80}, 0, static_cast<int>(training_.size()));
    button->setName(kind.name);
    button->add(make<Sprite>("eq_info_max.png"), Vec{0, 58}, 0, kMaxMark)->setAnchor(0, 0);
    button->add(make<Sprite>("eq_info_wgz.png"), Vec{0, 58}, 0, kUntouchedMark)->setAnchor(0, 0);
    training_.push_back(button);
  }
  // Needed here although onEnter() refreshes the buttons too, since updateView() returns early for
  // some pieces and would leave them without a state.
  updateButtons(item_.equipVo);
}

void GoodsInfoLayer::onEnter() {
  SubLayer::onEnter();
  user().setEntryInfo(true);
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
  updateView();
  updateSoul();
}

// The piece can only have changed if it can be trained from here.
void GoodsInfoLayer::updateView() {
  const EquipmentInstanceVo* piece = owned();
  // An item that was given with level 0 or star 0 keeps the attributes that addBoard() showed.
  if (!piece || !wish_.training || item_.equipVo.getLevel() == 0 || item_.equipVo.getStar() == 0) return;
  board_->showAttributes(*piece, piece->getLevel());
  board_->showGrowth(*piece, wish_.mode->store());
  updateButtons(*piece);
}

void GoodsInfoLayer::updateSoul() {
  const EquipmentInstanceVo* piece = owned();
  board_->showSoul(piece, wish_.mode->store());
  // For a jersey upgrade the card keeps the level and star of the given item, which the owned
  // record would replace.
  if (piece && !wish_.jerseyUpgrade) board_->showCard(itemOfPiece(*piece, wish_.mode->store));
}

void GoodsInfoLayer::updateButtons(const EquipmentInstanceVo& piece) {
  using enum EquipTraining::State;
  const EquipTraining offer = EquipTraining::of(piece, remouldSlotsOf(piece, wish_.mode->store()),
                                                {.growth = isOpen(Feature::EquipGrowth),
                                                 .remould = isOpen(Feature::EquipRemould),
                                                 .identify = isOpen(Feature::EquipIdentify),
                                                 .ownPiece = wish_.mode->ownPieces});
  for (ControlButton* button : training_) {
    const TrainingButton& kind = kTrainingButtons[button->tag()];
    const EquipTraining::State state = offer.*kind.state;
    button->setVisible(state != Hidden);
    // Relies on the order of the states: On, OnAtMax and OnUntouched can be tapped, while Hidden,
    // Off and Max come before them.
    button->setEnabled(state >= On);
    button->child(kMaxMark)->setVisible(state == Max || state == OnAtMax);
    button->child(kUntouchedMark)->setVisible(state == OnUntouched);
    // Breaking through moves from x 240 to 80 when levelling up is hidden, which leaves 240 to
    // adding a soul. Otherwise it returns to its own column.
    if (kind.state == &EquipTraining::breakThrough) button->setX(offer.levelUp == Hidden ? kFirstColumn : kind.x);
  }
}

void GoodsInfoLayer::train(Control* button) {
  const TrainingButton& kind = kTrainingButtons[button->tag()];
  // Below level 110 the button for souls stays enabled, but a tap only shows a tip.
  if (kind.state == &EquipTraining::addSoul && user().teamInfo.getLevel() < kSoulLevel)
    CommonTip::show(texts::reinforce("equip_soul_tip"));
  else
    openScreen(kind.screen, EquipToTrain{item_.equipVo.getId(), kind.tab, wish_.mode->dataType});
}

void GoodsInfoLayer::replace() {
  // The list takes the place of this screen and gets the opener's callback, so the choice goes to
  // the opener. If the picker returns null, this screen stays.
  const Ref<Layer> list = wish_.mode->picker({.current = item_.equipVo.getId(),
                                              .slot = wish_.slot,
                                              .skillId = wish_.skillId,
                                              .fromTag = wish_.fromTag,
                                              .chosen = wish_.replace});
  if (list) LayerController::getInstance()->replaceSubLayer(list);
}

void GoodsInfoLayer::unload() {
  const long long id = item_.equipVo.getId();
  // A piece with a soul loses only the soul in this request and is not taken off itself. Each
  // request has its own callback, because the store has to change differently.
  if (item_.equipVo.getSoulEquipId() > 0)
    unload_.ask(this, &GoodsInfoLayer::onUnloadSoul, &EquipmentModel::equipUnloadSoul, id, !wish_.mode->ownPieces);
  else
    unload_.ask(this, &GoodsInfoLayer::onUnload, wish_.mode->unload, id);
}

void GoodsInfoLayer::onUnload() {
  // The store must change first, since the soul and the buttons are then drawn from the record
  // that owned() finds there.
  wish_.mode->store().takeOff(item_.equipVo.getId());
  updateSoul();
  if (const EquipmentInstanceVo* piece = owned()) updateButtons(*piece);
  unloaded();
}

void GoodsInfoLayer::onUnloadSoul() {
  wish_.mode->store().takeSoulOff(item_.equipVo.getId());
  unloaded();
}

void GoodsInfoLayer::unloaded() {
  // The item still describes the piece as it was when the screen opened, so neither button may
  // send a further request from it.
  for (ControlButton* button : wearing_) button->setEnabled(false);
  CommonTip::show(texts::reinforce("unload"));
}
