/*
 * Creates the field at a fixed x of 342, with a touch priority two below the pop's number.
 */
#include "Scenes/Start/Account/FormBox.h"

#include "Base/Texts.h"

EditBox* addFormBox(const Pop& pop, Widget& layout, const char* hint, float y, EditBox::Hides hides) {
  EditBox* box = layout.addNode(GmControl::createEditBox({340, 40}, "tc_4.png", texts::login(hint), hides), 342, y);
  box->setName(hint);
  box->setTouchPriority(pop.touchPriority() - 2);
  return box;
}
