/*
 * Asks for a text and hands it to the owner through written_. The box's text reaches boxText_ in
 * editBoxReturned(), and the OK button passes on what is stored there. Cancelling passes an empty
 * text and removes the pop.
 */
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineEditPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"

bool SpecialMagazineEditPop::init() {
  if (!setUp({.board = ""})) return false;
  const auto plate = make<NineSlice>("emailpop002.png", Rect{0, 0, 438, 384}, Rect{30, 30, 378, 324});
  plate->setAnchor(0.5f, 0.5f);
  plate->setSize(542, 360);
  setBoard(plate);
  const Vec middle = plate->size().middle();
  addText(texts::activity("sm_tip1"), 28, middle.x, middle.y + 100, 480);
  const auto box =
      GmControl::createEditBox({350, 40}, "editbkg2.png", "", EditBox::Hides::Nothing, EditBox::Mode::SingleLine, this);
  box->setFont(20, colors::white);
  box->setPlaceholder(texts::activity("sm_edit_tip1"), 20, colors::white);
  box->setMaxLength(0);
  box->setTouchPriority(buttonPriority());
  plate->add(box, middle)->setName("cover text");
  addOk({this, &SpecialMagazineEditPop::okBtnCallback}, {middle.x - 100, middle.y - 120});
  addCancel({this, &SpecialMagazineEditPop::cancelBtnCallback}, {middle.x + 100, middle.y - 120});
  return true;
}

void SpecialMagazineEditPop::okBtnCallback() {
  constexpr int kLongest = 50;
  // A length of exactly 50 is accepted. A longer text gets a tip, and written_ isn't called.
  if (Util::getStrLength(boxText_) > kLongest) return void(CommonTip::show(texts::activity("sm_edit_tip")));
  // The owner may close the pop from within written_, so this reference keeps it alive until the
  // method returns.
  const Ref<SpecialMagazineEditPop> held(this);
  written_(boxText_);
}

void SpecialMagazineEditPop::cancelBtnCallback() {
  const Ref<SpecialMagazineEditPop> held(this);
  written_(std::string());
  remove();
}
