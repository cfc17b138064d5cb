#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"

CsLadderCheckPop* CsLadderCheckPop::show(const std::string& title, const std::string& text, const std::string& ok,
                                         const std::string& cancel, Buttons buttons) {
  CsLadderCheckPop* pop = Pop::show<CsLadderCheckPop>();
  if (!pop) return nullptr;
  pop->ok_ = ok;
  pop->cancel_ = cancel;
  const Size board = pop->board()->size();
  if (!title.empty()) pop->addText(title, 24, board.width / 2, board.height - 55);
  pop->fitMessage(*pop->addText(text, 20, board.width / 2, board.height / 2 + (title.empty() ? 25.0f : 10.0f)));

  const Tap yes{pop, &CsLadderCheckPop::okBtnCallback}, no{pop, &CsLadderCheckPop::cancelBtnCallback};
  if (buttons == OkAndCancel) {
    pop->addOkAndCancel(yes, no);
    return pop;
  }
  const char* pictures = buttons == Tired ? "cseu_24_btn5_%dt.png" : "cseu_24_btn4_%dt.png";
  pop->addButton(format(pictures, 1), format(pictures, 2), board.width * 0.25f, 55, yes)->setName("ok");
  pop->addButton("cseu_24_btn6_1t.png", "cseu_24_btn6_2t.png", board.width * 0.75f, 55, no)->setName("cancel");
  return pop;
}

void CsLadderCheckPop::answer(const std::string& notification) {
  const Ref<CsLadderCheckPop> held(this);
  if (!notification.empty()) notifications::post(notification);
  close();
}
