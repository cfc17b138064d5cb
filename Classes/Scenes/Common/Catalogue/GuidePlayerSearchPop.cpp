/*
 * Asks for a text in an edit box and hands it to a callback when the player taps OK.
 * editBoxReturned() stores the text, okBtnCallback() passes it on, and cancel closes the pop
 * without a search.
 */
#include "Scenes/Common/Catalogue/GuidePlayerSearchPop.h"

#include "Base/Texts.h"

bool GuidePlayerSearchPop::init() {
  if (!setUp({.board = "sale_panel_001.png"})) return false;
  const Size plate = board()->size();
  addText(texts::guide(subject_ == kPlayer ? "title1" : "title2"), 26, plate.width / 2, plate.height - 50);
  EditBox* box = board()->add(GmControl::createEditBox({410, 50}, "friend_editbox.png", texts::guide("initstr"),
                                                       EditBox::Hides::Nothing, EditBox::Mode::SingleLine, this),
                              plate.width / 2, 140);
  box->setName("search text");
  box->setFont(16, colors::black);
  box->setTouchPriority(buttonPriority());
  addButton("sale_ok_001bt.png", "sale_ok_002bt.png", plate.width / 4, 60, {this, &GuidePlayerSearchPop::okBtnCallback})
      ->setName("ok");
  addButton("sale_cancel_001bt.png", "sale_cancel_002bt.png", plate.width * 3 / 4, 60, {this, &Pop::close})
      ->setName("cancel");
  return true;
}

void GuidePlayerSearchPop::okBtnCallback() {
  // The callback gets a reference to a member of this pop, so it runs before close().
  search_(searchText_);
  close();
}
