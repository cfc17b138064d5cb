/*
 * Picks the keyboard type for the open edit box and keeps that box visible above the keyboard.
 */
#include "host/common/phonekeyboard.h"

#include "engine/scene/stage.h"
#include "engine/scene/touch.h"
#include "engine/ui/editbox.h"
#include "engine/ui/typing.h"
#include "host/common/display.h"

namespace phoneKeyboard {

int inputType() {
  constexpr int kText = 1, kNumber = 2, kEmail = 0x20, kPassword = 0x80;
  const EditBox* box = keyboard::openFor();
  if (!box) return 0;
  if (box->mode() == EditBox::Mode::Number) return kNumber;
  if (keyboard::hidesText()) return kText | kPassword;
  return box->mode() == EditBox::Mode::Email ? kText | kEmail : kText;
}

void clear(Display& display, int covered) {
  if (touches::isDown()) return;  // the stage must not move under the finger
  constexpr float kGap = 12;      // points between the box and the keyboard
  const Rect box = display.toPixels(keyboard::place());
  // Adding the present raise gives the box's place on an unraised stage, so the result does not
  // swing from frame to frame.
  const float top = box.y + static_cast<float>(display.raised), gap = kGap * stage::scale();
  const float hidden = top + box.height + gap - static_cast<float>(display.height - covered);
  // Raising by more than top would push the box off the screen; without an open box the stage goes
  // back down.
  const int most = keyboard::openFor() ? std::min(covered, static_cast<int>(top)) : 0;
  display.raiseStage(std::max(0, std::min(static_cast<int>(hidden), most)));
}

}  // namespace phoneKeyboard
