/*
 * Edits one saved set, or a new one, on a board of six slots with a summary of its attributes
 * below. The pieces on the board are a draft: picking a piece changes the board and changed_, and
 * the saved set changes only through the desk. update() then brings the name, the buttons and the
 * summary in line with stored() and changed_, so it has to follow whatever alters either. Saving,
 * renaming, deleting and applying are left to the desk, which reports success through a callback.
 */
#include "Scenes/Equipment/Wardrobe/WardrobeEquipLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/EquipRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Scenes/Equipment/Wardrobe/WardrobeEquipListLayer.h"
#include "Util/Power/Power.h"

bool WardrobeEquipLayer::init() {
  setUp("bkg019.png", "qyyg", {.strip = true});
  board_ = add(make<SlotBoard>(mode_.store));
  board_->setPosition(width() / 2, top() - board_->height() / 2);
  board_->onSlot({this, &WardrobeEquipLayer::openPicker});
  board_->add(make<TextView>(texts::cardinfo("wardrobe_title1"), 24.0f), 0, 165);
  name_ = board_->add(make<TextView>("", 24.0f, Color{243, 226, 0}), 0, -165);
  summary_ = add(make<ImageView>("wardrobe_board.png"));
  summary_->setName("summary");
  summary_->setPosition(width() / 2, top() - board_->height() - summary_->height() / 2);
  // Uses the positions of name_ and summary_, so both must be placed before. update() in turn
  // needs the buttons made here.
  addButtons();

  const GearStore store = mode_.store();
  if (stored())
    for (const long long id : wardrobe::outfitOf(*stored()))
      if (const EquipmentInstanceVo* piece = store.pieces.at(id)) board_->put(*piece, store.power());
  noteSet();
  update();
  return true;
}

// An order whose response was lost may have saved or deleted this set, or deleted one before it.
void WardrobeEquipLayer::onEnter() {
  SubLayer::onEnter();
  // A set without an id can't be looked up, so the index and the draft stay as they are.
  if (setId_ == 0) return;
  // The index is found again by id because it shifts when an earlier set is deleted: the set at 3
  // moves to 2.
  setIndex_ = wardrobe::indexOf(setId_);
  // If the saved set already holds the board's pieces, there is nothing left to save.
  if (stored() && wardrobe::holds(*stored(), board_->ids())) changed_ = false;
  update();
}

void WardrobeEquipLayer::addButtons() {
  const auto addButton = [&](Node& on, const char* name, const Ref<Button>& button, Vec place, auto tap) {
    button->setName(name);
    button->onTap(this, tap);
    return on.add(button, place);
  };
  const float y = summary_->position().y - summary_->height() / 2 - 45;
  rename_ =
      addButton(*board_, "rename", make<Button>("wardrobe_xiugai1.png", "wardrobe_xiugai2.png", "wardrobe_xiugai3.png"),
                name_->position(), &WardrobeEquipLayer::rename);
  save_ =
      addButton(*this, "save", make<Button>("wardrobe_saveBtn1.png", "wardrobe_saveBtn2.png", "wardrobe_saveBtn3.png"),
                {width() / 2 - 120, y}, &WardrobeEquipLayer::save);
  addButton(*this, "delete", make<Button>("wardrobe_df1.png", "wardrobe_df2.png"), {width() / 2 + 120, y},
            &WardrobeEquipLayer::askDelete);
  apply_ = add(GmControl::createTextButton("yyfa", {this, &WardrobeEquipLayer::apply}), 320, barButtonY());
}

void WardrobeEquipLayer::update() {
  const WardrobeVo* set = stored();
  name_->setText(set ? set->getPresetName() : "");
  rename_->setVisible(set);
  // Keeps a gap of 10 after the name, whatever its length: a name 100 wide and a button 40 wide
  // give 50 + 10 + 20 = 80.
  rename_->setX(name_->width() / 2 + 10 + rename_->width() / 2);
  // Exactly one of "save" and "apply" is enabled. Applying sends the saved set's id, so a draft
  // has to be saved before it can be applied.
  save_->setEnabled(!set || changed_);
  apply_->setEnabled(set && !changed_);
  showSummary();
}

void WardrobeEquipLayer::showSummary() {
  constexpr Color kSum{0, 255, 0};
  constexpr float kLeft = -255;
  // Rebuilt from nothing on each update, since the number of lines changes with the pieces.
  summary_->removeAll();
  const EquipPower power = mode_.store().power();
  std::vector<const EquipmentInstanceVo*> pieces;
  power::Kinds<int> totals{};
  for (int category = 1; category <= SlotBoard::kSlots; ++category) {
    const EquipmentInstanceVo* piece = board_->pieceIn(category);
    if (!piece) continue;
    pieces.push_back(piece);
    // Adds up each kind over the pieces on the board; a kind that no piece has stays at 0 and is
    // still listed.
    for (auto [kind, sum] : attributeSumsOf(*piece, power)) totals.add(static_cast<int>(kind), sum.value);
  }
  if (pieces.empty()) return void(summary_->add(make<ImageView>("wardrobe_no_equip.png"), 0, 20));

  int n = 0;
  for (const int kind : power::kKinds) {
    // Three columns, 185 apart, in rows 65 apart. The fifth entry, n = 4, is in column 1 of row 1,
    // at x = -255 + 185 = -70 and y = 125 - 65 = 60.
    const Vec place{kLeft + static_cast<float>(n % 3 * 185), static_cast<float>(125 - n / 3 * 65)};
    const TextView* name = addText<TextView>(*summary_, attributeName(kind) + ":", place, {.size = 24});
    addText<TextView>(*summary_, std::to_string(totals.of(kind)), {rightOf(*name) + 10, place.y},
                      {.size = 24, .color = kSum})
        ->setName(formatted("total %d", kind));
    ++n;
  }
  Vec place{kLeft, -70};
  // The lines start to the right of the heading, the first one at its height and the others below
  // it.
  place.x = rightOf(*addText<TextView>(*summary_, texts::reinforce("wardrobe_jhtz"), place, {.size = 24}));
  for (const std::string& line : identifyLines(power.identifySets(pieces))) {
    addText<TextView>(*summary_, line, place, {.size = 24, .color = kSum});
    place.y -= 35;
  }
}

void WardrobeEquipLayer::openPicker(int category) {
  // The picker's callback brings just the id of a piece, so the slot is remembered here for the
  // case that it is to be emptied.
  pickedSlot_ = category;
  const EquipmentInstanceVo* piece = board_->pieceIn(category);
  LayerController::getInstance()->pushSubLayer(make<WardrobeEquipListLayer>(
      piece ? piece->getId() : 0, mode_.store, category, Call<long long>(this, &WardrobeEquipLayer::replaceEquip)));
}

void WardrobeEquipLayer::replaceEquip(long long equipId) {
  const GearStore store = mode_.store();
  // Id 0 empties the slot. An id that isn't in the store leaves the board unchanged.
  if (equipId == 0)
    board_->clear(pickedSlot_);
  else if (const EquipmentInstanceVo* piece = store.pieces.at(equipId))
    board_->put(*piece, store.power());
  // Compared with the saved set instead of simply set to true, so putting the old piece back
  // counts as no change.
  changed_ = !stored() || !wardrobe::holds(*stored(), board_->ids());
  update();
}

void WardrobeEquipLayer::save() {
  const Call<> done{this, &WardrobeEquipLayer::saved};
  if (!stored())
    desk_.saveNew(board_->ids(), done);
  else if (!WardrobeDesk::refusesTwin(board_->ids()))
    desk_.saveOver(setIndex_, board_->ids(), done);
}

void WardrobeEquipLayer::saveAndLeave() {
  // leave() is passed as the callback, so the screen stays open with its draft if saving fails.
  if (stored()) desk_.saveOver(setIndex_, board_->ids(), {this, &WardrobeEquipLayer::leave});
}

void WardrobeEquipLayer::saved() {
  // The desk has appended the new set by now, so it is the last one: with 4 sets its index is 3.
  // The index is set first because the steps after it work on the stored set.
  if (!stored()) setIndex_ = wardrobe::count() - 1;
  noteSet();
  changed_ = false;
  update();
}

void WardrobeEquipLayer::askDelete() {
  if (stored())
    WardrobeDesk::ask("", "wardrobe_deleteTitle", {this, &WardrobeEquipLayer::deleteSet});
  else
    leave();
}

// No callback is needed, because applying changes neither the set nor the board.
void WardrobeEquipLayer::apply() { desk_.apply(setIndex_, board_->ids(), *this, {}); }

void WardrobeEquipLayer::leftItemCb(Object*) {
  // A new set that isn't saved yet is dropped without a question; the question is for changes to a
  // stored set.
  if (!stored() || !changed_) return leave();
  auto* question = WardrobeDesk::ask("", "wardrobe_backTip", {this, &WardrobeEquipLayer::saveAndLeave},
                                     {this, &WardrobeEquipLayer::leave});
  if (question) question->onBackKey({});
}
