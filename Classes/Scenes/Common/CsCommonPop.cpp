/*
 * Fills a pop with a title, a message and up to two buttons, and answers by posting a
 * notification. The names to post and the object to send with them are stored in the pop until a
 * button is tapped.
 */
#include "Scenes/Common/CsCommonPop.h"

CsCommonPop* CsCommonPop::show(std::string_view title, const std::string& text, const std::string& ok,
                               const Ref<Object>& object, Align align, Buttons buttons, const std::string& cancel) {
  CsCommonPop* pop = Pop::show<CsCommonPop>();
  // No pop was laid, so the caller gets null and must check for it.
  if (!pop) return nullptr;
  pop->setUserObject(object);
  pop->ok_ = ok;
  pop->cancel_ = cancel;
  const Size board = pop->board()->size();
  if (!title.empty()) pop->addText(std::string(title), 24, board.width / 2, board.height - 55);
  pop->message_ = pop->addText(text, 20, board.width / 2, board.height / 2 + 10, 340, align);
  pop->message_->setName("message");
  const Tap yes{pop, &CsCommonPop::okBtnCallback};
  if (buttons == OkAndCancel) pop->addOkAndCancel(yes, {pop, &CsCommonPop::cancelBtnCallback});
  if (buttons == OkOnly)
    pop->addButton("quding001_1t.png", "quding001_2t.png", board.width / 2, 55, yes)->setName("ok");
  return pop;
}

void CsCommonPop::answer(const std::string& name) {
  // An empty name means that nobody is told. Posting comes before close(), while the pop still
  // holds its object.
  if (!name.empty()) notifications::post(name, userObject());
  close();
}

bool CsImagePop::init() {
  if (!setUp({.board = picture_, .closesAnywhere = true})) return false;
  // Without its picture the pop would be an empty cover, so it goes away by itself.
  if (!as<Sprite>(board())->hasPicture()) closeAfter(1);
  return true;
}
