#include "host/common/phonekeyboard.h"

#include "engine/ui/editbox.h"
#include "engine/ui/typing.h"

namespace phoneKeyboard {

int inputType() {
  constexpr int kText = 1, kNumber = 2, kEmail = 0x20, kPassword = 0x80;
  const EditBox* box = keyboard::openFor();
  if (!box) return 0;
  if (box->mode() == EditBox::Mode::Number) return kNumber;
  if (keyboard::hidesText()) return kText | kPassword;
  return box->mode() == EditBox::Mode::Email ? kText | kEmail : kText;
}

}  // namespace phoneKeyboard
