/*
 * Puts a question with OK and Cancel, and runs the callback only on OK.
 */
#include "Scenes/Cards/Decompose/DecomposePop.h"

void DecomposePop::show(const std::string& question, const PopCallback& yes) {
  // Weak, so a closed pop is not kept alive; a question asked during another is dropped.
  static Weak<DecomposePop> shown;
  if (!shown || !shown->isOnStage()) shown = Pop::show<DecomposePop>(question, yes);
}

bool DecomposePop::init() {
  setUp({});
  const Vec middle = board()->size().middle();
  addText(question_, 20, middle.x, middle.y + 20, 320, Align::Left);
  addOkAndCancel({this, &DecomposePop::okBtnCallback}, {this, &DecomposePop::close});
  return true;
}

void DecomposePop::okBtnCallback() {
  yes_();
  close();
}
