/*
 * Shows the saved sets as a grid of tappable places, with buttons that act on the chosen one.
 * fill() rebuilds the whole grid from the wardrobe on each entry and after a deletion, so changes
 * made in the editor appear on return. selectIndex_ survives a rebuild, and showChoice() brings
 * the pictures and the buttons in line with it.
 */
#include "Scenes/Equipment/Wardrobe/WardrobePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Equipment/Wardrobe/WardrobeEquipLayer.h"
#include "engine/base/text.h"

namespace {

constexpr int kSetsAcross = 3;

}  // namespace

bool WardrobePop::init() {
  setUpBoard("wardrobe_title1.png", true);
  actions_ = {offer("yingyonBtn", this, &WardrobePop::apply), offer("bianjiBtn", this, &WardrobePop::edit),
              offer("deleteBtn", this, &WardrobePop::askDelete)};
  return true;
}

void WardrobePop::onEnter() {
  Pop::onEnter();
  fill();
}

// The layout is larger than the visible board "bg".
void WardrobePop::touchEnded(const Touch& touch) {
  if (!root_->get("bg")->contains(touch.start)) close();
}

void WardrobePop::fill() {
  list_->removeAll();
  // These pointers refer to widgets that removeAll() has just dropped, so both must be emptied
  // together.
  sets_.clear();
  const int count = wardrobe::count();
  for (int index = 0; index < count; ++index) addSet(index);
  if (count < wardrobe::kMostSets) {
    // The place for a new set comes right after the last one, and is left out once the wardrobe is
    // full.
    Widget* add = addPlace(count, make<Button>("re_head.png"));
    add->setName("add set");
    add->setY(90);
    add->add(make<ImageView>("add.png"));
    add->onTap(this, &WardrobePop::addNew);
  }
  // After the last set is deleted the index would point past the end. With 3 sets and index 2, the
  // count falls to 2 and the choice is cleared.
  if (selectIndex_ >= count) selectIndex_ = kNone;
  // The position is a percentage of the rows. Set 4 of 7 sets lies in row 1 of 3, which gives 100
  // / 2 = 50. A single row is skipped, as it would divide by zero.
  if (selectIndex_ != kNone && list_->count() > 1)
    list_->scrollTo(static_cast<float>(selectIndex_ / kSetsAcross * 100) / static_cast<float>(list_->count() - 1));
  showChoice();
}

Widget* WardrobePop::addPlace(int index, const Ref<Widget>& place) {
  // A new row starts at every third index, so places must be added in ascending order without
  // gaps. Index 4 goes to row 1 at x = 263.
  if (index % kSetsAcross == 0) list_->append(make<Panel>(526.0f, 160.0f));
  return list_->row(index / kSetsAcross)->add(place, static_cast<float>(index % kSetsAcross * 163 + 100), 0);
}

void WardrobePop::addSet(int index) {
  const WardrobeVo& set = *wardrobe::at(index);
  Widget* place = sets_.emplace_back(addPlace(index, loadLayout("wardrobeSet.json")));
  auto* name = place->get<TextView>("name");
  name->setAlign(Align::Center);
  name->setText(set.getPresetName());
  Widget* button = place->get("choose");
  button->setName(formatted("set %d", index + 1));
  // choose() reads the index back from this tag.
  button->setTag(index);
  button->onTap(this, &WardrobePop::choose);
  // Marks a set when a piece of its outfit is no longer in the store.
  const auto missing = [&](long long id) { return !mode_.store().pieces.has(id); };
  button->addNode(make<TipItem>(), button->width() / 2 - 13, button->height() / 2 - 13)
      ->setShown(std::ranges::any_of(wardrobe::outfitOf(set), missing));
}

void WardrobePop::showChoice() {
  constexpr Color kDimmed{110, 110, 110};
  int index = 0;
  for (Widget* set : sets_) {
    const bool chosen = index++ == selectIndex_;
    set->get("picture")->setColor(chosen ? kDimmed : colors::white);
    set->get("chosen")->setVisible(chosen);
  }
  // Without a choice the buttons are disabled, so edit() can't pass kNone and open a new set by
  // mistake.
  for (Widget* button : actions_) button->setEnabled(selectIndex_ != kNone);
}

void WardrobePop::choose(Widget* button) {
  selectIndex_ = button->tag();
  showChoice();
}

void WardrobePop::openEditor(int index) {
  LayerController::getInstance()->pushSubLayer(make<WardrobeEquipLayer>(playerId_, index, mode_));
}

void WardrobePop::apply() {
  if (const WardrobeVo* set = wardrobe::at(selectIndex_))
    desk_.apply(selectIndex_, wardrobe::outfitOf(*set), *this, applied_);
}

void WardrobePop::askDelete() {
  if (needConfirm_)
    WardrobeDesk::ask(texts::cardinfo("wardrobe_deleteTitle"), "wardrobe_deleteTip", {this, &WardrobePop::deleteSet});
  else
    deleteSet();
}

void WardrobePop::deleted() {
  // Set only once a deletion has gone through, so a cancelled question is asked again next time.
  needConfirm_ = false;
  fill();
}
