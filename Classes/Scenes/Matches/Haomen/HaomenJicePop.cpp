/*
 * Builds small message pops, whose type decides the text, the buttons and whether they close by
 * themselves.
 */
#include "Scenes/Matches/Haomen/HaomenJicePop.h"

#include "Base/Texts.h"

void HaomenNotice::setUpWith(const std::string& text) {
  setUp({});
  Label* message = addText(text, 22, board()->width() / 2, board()->height() - 100);
  message->setAnchor(0.5f, 1);
  message->setName("message");
}

bool HaomenJicePop::init() {
  // Indexed by type_, so the order must be that of Type: kUsed is 3 and gives "jice2". A new type
  // needs a key at the same place.
  constexpr const char* kKeys[] = {"huanren", "xiayao", "dongyuan", "jice2", "jicesuccess", "jiceother"};
  setUpWith(texts::popup(kKeys[type_]));
  const Tap ok{this, &HaomenJicePop::agree}, cancel{this, &Pop::close};
  switch (type_) {
    case kUsed:
      addText(texts::popup("jice"), 20, board()->width() / 2, board()->height() - 55);
      addOk(cancel);
      break;
    case kSuccess:
      closeAfter(1);
      break;
    case kLeave:
      addOk(ok);
      break;
    default:
      addOkAndCancel(ok, cancel);
  }
  return true;
}

void HaomenJicePop::agree() {
  agreed_(type_);
  close();
}
