/*
 * Gives summit screens a background, a bottom bar and buttons on that bar. The layers run from -2
 * for the background over -1 for the bar to 2 for the buttons, which leaves room for a screen's
 * own content between them.
 */
#include "Scenes/Summit/SummitFrame.h"

#include "Util/Helpers/LayoutHelp.h"

namespace {

float barFoot() { return LayoutHelp::getInstance()->getOffsetBottom(); }

// Before the hub's cups, which reach down to the bar in a short window.
ControlButton* addOnBar(SubLayer& screen, const Ref<ControlButton>& button, float x) {
  button->setTouchPriority(-2);
  // Measured from the bar's foot, so button and bar move together.
  return screen.add(button, Vec{x, barFoot() + 32}, 2);
}

}  // namespace

void addSummitFrame(SubLayer& screen, const char* background) {
  screen.add(make<Sprite>(background), screen.size().middle(), -2);
  screen.add(BottomPanel::createWithType(&screen), Vec{320, barFoot() + 40}, -1);
}

ControlButton* addSummitTextButton(SubLayer& screen, const char* key, const Tap& tap) {
  return addOnBar(screen, GmControl::createTextButton(key, tap), 320);
}

ControlButton* addSummitImageButton(SubLayer& screen, const char* picture, const Tap& tap) {
  return addOnBar(screen, GmControl::createImageButton(picture, tap), 560);
}
