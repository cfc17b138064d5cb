/*
 * Keeps the ids of the chosen things together with the slots that show them. A change ends in
 * changed(), which enables the action button and then tells the subclass. setUp() has to come
 * first, since the other methods use the nodes it creates.
 */
#include "Scenes/Common/Pages/SlotsPanel.h"

#include <algorithm>

#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/draw/armature.h"

void SlotsPanel::setUp(ControlButton& action, TextKey noCandidate) {
  constexpr int kFirstTag = 700, kColumns = 3;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  sheet_ = addSheet(*this, 965);
  auto* board = sheet_->add(make<Sprite>("rc_board.png"));
  board->setPosition(320, layout.getMidLayoutTop() - 100 - board->height() / 2);
  for (int i = 0; Slot & slot : slots_) {
    // The column runs from -1 to 1. Slot i = 4 has column 0 in the lower row, so it sits 70 below
    // the middle of the board.
    const Vec place =
        board->size().middle() + Vec{154.0f * static_cast<float>(i % kColumns - 1), i < kColumns ? 70.0f : -70.0f};
    slot.item = board->add(makeSlot(), place, 0, kFirstTag + i);
    // The index grows here, after the tag was set: tags count from 700, names from 1.
    slot.item->setName(formatted("slot %d", ++i));
    slot.item->setScale(0.84f);
    slot.item->onTap(this, &SlotsPanel::onSlot);
    slot.marks = board->add(make<Node>(), place);
    for (const char* mark : {"re_head.png", "add.png"}) slot.marks->add(make<Sprite>(mark));
  }
  add(GmControl::createImageButton("btn_text_yjxz.png", {this, &SlotsPanel::onOneKey}), 560,
      layout.getOffsetBottom() + 32);
  cover_ = add(make<TouchCover>());
  action_ = &action;
  action_->setEnabled(false);
  noCandidate_ = noCandidate;
}

// Empties the slots of things that are no longer owned.
void SlotsPanel::onEnter() {
  ScreenPage::onEnter();
  for (Slot& slot : slots_) put(slot, slot.id);
  changed();
}

// Ends a running dissolve at once, so that no effect is left on a slot when the panel enters
// again.
void SlotsPanel::onExit() {
  clearDissolved();
  ScreenPage::onExit();
}

SlotsPanel::Ids SlotsPanel::chosen() const {
  Ids ids;
  for (const Slot& slot : slots_)
    if (slot.id) ids.push_back(slot.id);
  return ids;
}

void SlotsPanel::choose(const Ids& ids) {
  clearDissolved();
  for (size_t i = 0; i < kSlots; ++i) put(slots_[i], i < ids.size() ? ids[i] : 0);
  changed();
}

// An id that showInSlot() refuses becomes 0, so chosen() can't return it.
void SlotsPanel::put(Slot& slot, long long id) {
  slot.id = showInSlot(*slot.item, id) ? id : 0;
  slot.marks->setVisible(slot.id == 0);
}

void SlotsPanel::changed() {
  action_->setEnabled(!chosen().empty());
  choiceChanged();
}

void SlotsPanel::onSlot(Node* item) {
  Slot& slot = *std::ranges::find(slots_, item, &Slot::item);
  if (!slot.id) return openList();
  put(slot, 0);
  changed();
}

// The candidates also replace what was chosen by hand, and choose() ignores those after the sixth.
void SlotsPanel::fillByOneKey() {
  if (chosen().size() == kSlots) return;
  const Ids ids = candidates();
  if (ids.empty()) return void(CommonTip::show(noCandidate_.text()));
  choose(ids);
}

// The ids go first, so chosen() is empty and the action button disabled at once, while the
// pictures stay under the effect for 0.3 seconds. Off stage there is no effect to wait for.
void SlotsPanel::dissolve() {
  if (!isOnStage()) return choose({});
  for (Slot& slot : slots_)
    if (std::exchange(slot.id, 0))
      slot.effect = slot.item->add(make<Particles>("materialCard.plist"), slot.item->size().middle(), 100);
  changed();
  cover_->show();
  scheduleOnce(&SlotsPanel::clearDissolved, 0.3f);
  cover_->scheduleOnce(&TouchCover::hide, 0.5f);
}

// Only slots with an effect are emptied, so the scheduled call leaves alone what choose() has put
// in meanwhile.
void SlotsPanel::clearDissolved() {
  for (Slot& slot : slots_) {
    if (!slot.effect) continue;
    std::exchange(slot.effect, nullptr)->remove();
    put(slot, 0);
  }
}
