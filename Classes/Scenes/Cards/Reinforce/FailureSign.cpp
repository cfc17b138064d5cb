/*
 * Fades a sign in and out while the cover is shown, and hides both at the end or on leaving.
 */
#include "Scenes/Cards/Reinforce/FailureSign.h"

#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

FailureSign::FailureSign()
    : sign_(add(make<Sprite>("promote_fail.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() - 510)) {
  sign_->setName("promote_fail");
  sign_->setVisible(false);
}

void FailureSign::play() {
  show();
  sign_->run(act::sequence(
      {act::show(), act::fadeIn(0.2f), act::delay(0.5f), act::fadeOut(0.4f), act::call(this, &FailureSign::end)}));
}

// Leaving halfway through must hide both here, as the sequence may not reach its last step.
void FailureSign::onExit() {
  end();
  TouchCover::onExit();
}

void FailureSign::end() {
  sign_->stopActions();
  sign_->setVisible(false);
  hide();
}
