/*
 * Builds two pops: a comparison of the present roll with a new one, and a picture with a close
 * button. The comparison lays out both texts, marks how the value changed, and then decides which
 * answers to offer. Saving only calls the given callback, so the caller has to close the pop or
 * report a failure.
 */
#include "Scenes/Equipment/EquipCraft/IdentifyPops.h"

#include "Scenes/Equipment/EquipCraft/CraftParts.h"

// Where a single answer is placed, and the point around which onFailure() mirrors two.
static constexpr float kAnswersMiddle = 226;

bool EquipIdentifyConfirmPop::init() {
  setUp({.board = ""});
  Widget& root = *addLayout("EquipCentifyConfirmPop.json");
  root.get<ImageView>("img_bg")->load("commonpop.png");
  showRolls(root);
  addAnswers(root);
  return true;
}

void EquipIdentifyConfirmPop::showRolls(Widget& root) const {
  auto *kept = root.get<TextView>("lab1"), *rolled = root.get<TextView>("lab2");
  kept->setText(identifiedText(kept_.attribute, kept_.value));
  rolled->setText(identifiedText(rolled_.attribute, rolled_.value));

  const Widget* last = rolled;
  Widget* most = root.get("lab_max");
  // At the highest value an extra mark follows the new roll, so the texts move to fixed places
  // that leave room for it.
  most->setVisible(rolled_.value >= maxValue_);
  if (most->isVisible()) {
    kept->setX(141);
    root.get("img_arr_left")->setX(187);
    rolled->setX(234);
    most->setX(rolled->position().x + rolled->width() + 1);
    last = most;
  }
  auto* arrow = root.get<ImageView>("img_arrow");
  arrow->load(rolled_.value < kept_.value ? "rl_arrow_down.png" : "rl_arrow_up.png");
  arrow->setVisible(rolled_.value != kept_.value);
  // The arrow follows whichever comes last, the roll or the mark. It is hidden if the values are
  // equal.
  arrow->setX(last->position().x + last->width() + 2);
}

// If both rolls have the same attribute, only the button for the higher value is shown.
void EquipIdentifyConfirmPop::addAnswers(Widget& root) {
  keep_ = root.get("btn_save");
  cancel_ = root.get("btn_cancel");
  keep_->onTap(this, &EquipIdentifyConfirmPop::save);
  cancel_->onTap(this, &Pop::close);
  if (kept_.attribute != rolled_.attribute) return;
  // An equal value does not count as better: 12 against 12 leaves only the cancel button.
  const bool better = rolled_.value > kept_.value;
  (better ? keep_ : cancel_)->setX(kAnswersMiddle);
  (better ? cancel_ : keep_)->setVisible(false);
}

void EquipIdentifyConfirmPop::onFailure() {
  // With cancel visible, the player can already decline. Otherwise only the save button was
  // offered, so cancel comes back and save moves to its mirror position: with cancel at 120, save
  // goes to 2 * 226 - 120 = 332.
  if (cancel_->isVisible()) return;
  cancel_->setVisible(true);
  keep_->setX(2 * kAnswersMiddle - cancel_->position().x);
}

bool EquipIdentifyInfoPop::init() {
  setUp({.board = "idty_award_pop_bg.png"});
  addButton("fl_close_btn_1t.png", "fl_close_btn_2t.png", board()->width() - 3, board()->height() - 5,
            {this, &Pop::close})
      ->setName("close");
  return true;
}
