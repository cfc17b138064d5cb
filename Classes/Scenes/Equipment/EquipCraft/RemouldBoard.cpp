/*
 * Draws the slots, options, prices and latest roll of the remould screen and reports taps on its
 * buttons. initLayout() has to run first: it keeps the root, adds the labels and tags the buttons
 * with their slot or option number. After that the show methods only set the state of these
 * widgets from what they are given, and can be called in any order. The board keeps neither the
 * piece nor the chosen option, so its owner must call it again after a change.
 */
#include "Scenes/Equipment/EquipCraft/RemouldBoard.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Equipment/EquipCraft/CraftParts.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"

namespace {

void showChosen(Button& button, bool chosen) {
  button.setBright(chosen);
  button.setHighlighted(chosen);
}

}  // namespace

void RemouldBoard::initLayout(Widget& root) {
  root_ = &root;
  roll_ = addRollLine(*root.get("node_pro"), "roll", 22, {30, 50}, {140, 50});
  for (int slot = 1; slot <= kSlots; ++slot) {
    Widget& button = *root.get(formatted("btn_%d", slot));
    button.onTap(this, &RemouldBoard::baoliuBtnCallback);
    button.setTag(slot);
    // Slots count from 1 and run downwards. For slot 3 this is 2, which puts both labels at a
    // height of 384: 528 - 144 and 526 - 142.
    const auto above = static_cast<float>(slot - 1);
    slots_[static_cast<size_t>(slot - 1)] =
        addRollLine(root, formatted("line %d", slot), 24, {280, 528 - 72 * above}, {410, 526 - 71 * above});
  }
  int option = 0;
  for (const int item : kRemouldMaterials) {
    addMaterial(root, item, 72, {96 + 147 * static_cast<float>(option), 130}, "0-0");
    // The option is raised here, after it has served as the column: the first material stands at
    // 96 and belongs to button 1.
    Widget& button = *root.get(formatted("btn_item_%d", ++option));
    button.onTap(this, &RemouldBoard::itemBtnCallback);
    button.setTag(option);
  }
}

RemouldBoard::Line RemouldBoard::addRollLine(Widget& on, const std::string& name, float fontSize, Vec first,
                                             Vec second) {
  // Labels start hidden, so a line stays invisible until Line::show() gets a roll.
  const auto addLabel = [&](const std::string& called, Vec place) {
    auto* label = on.addNode(make<AddLabel>("", "", colors::white, colors::green, fontSize), place.x, place.y, 2);
    label->setName(called);
    label->setVisible(false);
    return label;
  };
  return {addLabel(name, first), addLabel(name + " extra", second)};
}

void RemouldBoard::Line::show(const EquipRemouldVo* roll) const {
  first->setVisible(roll != nullptr);
  // The second label needs both a type and a value above 0. A null roll hides both labels and
  // leaves their texts alone.
  second->setVisible(roll && roll->getAddType2() != 0 && roll->getAddValue2() > 0);
  if (!roll) return;
  first->updateLabelText(attributeName(roll->getAddType()), formatted("+%d", roll->getAddValue()));
  // This type holds tenths of a percent: 125 is shown as "+12.5%". Other types are shown as whole
  // numbers with the attribute's name.
  if (roll->getAddType2() == kRemouldPerMille)
    second->updateLabelText(texts::reinforce("rollbacktext7"), formatted("+%.1f%%", roll->getAddValue2() / 10.0));
  else if (second->isVisible())
    second->updateLabelText(attributeName(roll->getAddType2()), formatted("+%d", roll->getAddValue2()));
}

void RemouldBoard::showSlots(const Dictionary<EquipRemouldVo>& slots, int points) {
  for (int slot = 1; slot <= kSlots; ++slot) showSlot(slot, slots.at(slot));
  for (const char* part : {"num_bg", "num"}) root_->get(part)->setVisible(points > 0);
  root_->get<PictureTextView>("num")->setText(formatted("/%d", points));
}

void RemouldBoard::showSlot(int slot, const EquipRemouldVo* line) {
  // Stars that the hint names for a slot that is still closed, by slot - 1: slot 4 needs 6. It is
  // only used for the text; whether a slot is open follows from its line.
  constexpr int kOpeningStars[kSlots] = {4, 4, 5, 6, 7};
  const bool rolled = line && isRemoulded(*line), locked = rolled && line->getLockStatus() == 1;
  // A rolled slot counts as open. One without a roll is open only if its level equals
  // kOpenRemouldSlot, and a slot without a line is closed.
  const bool open = rolled || (line && line->getAddLevel() == kOpenRemouldSlot);
  Button& button = *root_->get<Button>(formatted("btn_%d", slot));
  button.setTouchable(open);
  showChosen(button, locked);
  root_->get<ImageView>(formatted("img_status_%d", slot))
      ->load(locked   ? "eq_prop_tip2.png"
             : rolled ? "eq_prop_tip1.png"
                      : "eq_prop_tip3.png");
  root_->get<ImageView>(formatted("icon_%d", slot))
      ->load(formatted("eq_remould_%ds.png", open ? line->getAddLevel() : 0));
  // An open slot without a roll passes null, which hides the roll's labels and leaves the place to
  // the hint below.
  slots_[static_cast<size_t>(slot - 1)].show(rolled ? line : nullptr);

  TextView& hint = *root_->get<TextView>(formatted("lab_pro_%d", slot));
  hint.setVisible(!rolled);
  hint.setText(open ? texts::reinforce("rollbacktext2") : texts::reinforce("rollbacktext1", kOpeningStars[slot - 1]));
  hint.setColor(open ? colors::white : colors::yellow);
}

void RemouldBoard::showOption(int option) {
  for (int other = 1; other <= kRemouldOptions; ++other) {
    Button& button = *root_->get<Button>(formatted("btn_item_%d", other));
    // The chosen option cannot be tapped again, so exactly one stays chosen.
    button.setTouchable(other != option);
    showChosen(button, other == option);
  }
}

void RemouldBoard::showCost(const EquipRemouldCost& cost, int option, const HeldItems& held, bool hasPiece) {
  for (size_t i = 0; i < kRemouldMaterials.size(); ++i)
    showCount(*root_->get(formatted("lab_num_%d", i + 1)), held[kRemouldMaterials[i]], cost.materials[i]);
  root_->get("node_pro")->setVisible(hasPiece);
  const auto extra = static_cast<size_t>(option - 1);
  int number = 0;
  // Fills num_1 to num_4. Option 1 uses no further material, so the fourth is 0 and the first
  // material is not listed twice. Option 3 puts materials[2] there.
  for (const int need : {cost.coins, cost.lockItems, cost.materials[0], extra > 0 ? cost.materials[extra] : 0})
    root_->get<TextView>(formatted("num_%d", ++number))->setText(need);
  // With option 1 the picture is left as it was.
  if (extra > 0) root_->get<ImageView>("img_pro4")->load(formatted("%d.png", kRemouldMaterials[extra]));
}

// A roll without an attribute type is treated like none and hides the line.
void RemouldBoard::showRoll(const EquipRemouldVo* best) { roll_.show(best && best->getAddType() > 0 ? best : nullptr); }
