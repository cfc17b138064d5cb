/*
 * Builds the pop from a copy of the result, naming the last match only if the category was not
 * won. The button closes the pop and passes on the caller's closed_ call.
 */
#include "Scenes/Countries/EuroHistory/CsHistoryResultPop.h"

#include "Base/Texts.h"

bool CsHistoryResultPop::init() {
  if (!setUp({.board = "commonpop.png"})) return false;
  const Vec middle = board()->size().middle();
  addText(result_.won ? texts::cseurocup("historyTip1", result_.category)
                      : texts::cseurocup("historyTip2", result_.category, result_.match),
          24, middle.x, middle.y + 60, 360);
  addText(texts::cseurocup("historyCount", result_.points), 24, middle.x, middle.y - 16);
  addOk({this, &CsHistoryResultPop::exitBtnCallback});
  return true;
}

void CsHistoryResultPop::exitBtnCallback() { closeThen(closed_); }
