/*
 * Asks for a name and passes it to the callback of the caller. setContent() draws the plate, the
 * input box and the buttons, and name_ holds the current answer from then on. editBoxReturned()
 * updates it, and "ok" checks its length before calling named_.
 */
#include "Scenes/Common/Pops/SetNamePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"

SetNamePop* SetNamePop::show(const std::string& title, const std::string& suggested, const Named& named) {
  auto* pop = Pop::show<SetNamePop>();
  if (pop) pop->setContent(title, suggested, named);
  return pop;
}

void SetNamePop::setContent(const std::string& title, const std::string& suggested, const Named& named, Vec boxShift) {
  // Both start with the suggestion, so "ok" without any typing delivers it.
  name_ = suggested_ = suggested;
  named_ = named;
  auto plate = make<NineSlice>("emailpop002.png", Rect{0, 0, 438, 384}, Rect{30, 30, 378, 324});
  plate->setAnchor(0.5f, 0.5f);
  plate->setSize(542, 360);
  setBoard(plate);
  const Vec middle = plate->size().middle();
  addText(title, 28, middle.x, middle.y + 100, 480);
  auto box =
      GmControl::createEditBox({350, 40}, "editbkg2.png", "", EditBox::Hides::Nothing, EditBox::Mode::SingleLine, this);
  box->setFont(20, colors::white);
  box->setPlaceholder(suggested_, 20, colors::white);
  box->setTouchPriority(buttonPriority());
  plate->add(box, middle + boxShift)->setName("name box");
  addOk({this, &SetNamePop::okBtnCallback}, {middle.x - 100, middle.y - 120});
  addCancel({this, &Pop::close}, {middle.x + 100, middle.y - 120});
}

void SetNamePop::editBoxReturned(EditBox* box) { name_ = box->text().empty() ? suggested_ : box->text(); }

// Lengths from 1 to 8 pass. A length of 9 or of 0 only brings a toast, and the player can go on
// editing.
void SetNamePop::okBtnCallback() {
  constexpr int kLongest = 8;
  const int length = Util::getStrLength(name_);
  if (length > kLongest) {
    CommonTip::show(texts::stadium("teensLength"));
  } else if (length == 0) {
    CommonTip::show(noName_.text());
  } else {
    named_(name_);
  }
}
