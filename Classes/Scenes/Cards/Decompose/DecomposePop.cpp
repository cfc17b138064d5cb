#include "Scenes/Cards/Decompose/DecomposePop.h"

#include "Base/Texts.h"

void DecomposePop::show(const Subject& subject) {
  static Weak<DecomposePop> shown;
  if (!shown || !shown->isOnStage()) shown = Pop::show<DecomposePop>(subject);
}

bool DecomposePop::init() {
  setUp({});
  const Vec middle = board()->size().middle();
  addText(texts::popup(subject_.question), 20, middle.x, middle.y + 20, 320, Align::Left);
  addOkAndCancel({this, &DecomposePop::okBtnCallback}, {this, &DecomposePop::close});
  return true;
}

void DecomposePop::okBtnCallback() {
  notifications::post(subject_.confirmed);
  close();
}
