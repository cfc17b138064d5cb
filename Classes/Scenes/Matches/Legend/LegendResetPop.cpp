/*
 * Shows the price with two buttons: OK runs the callback and then closes, while cancel closes
 * without running it.
 */
#include "Scenes/Matches/Legend/LegendResetPop.h"

#include "Base/Texts.h"

bool LegendResetPop::init() {
  setUp({});
  addText(texts::popup("legendstore", price_), 22, board()->width() / 2, board()->height() - 100)->setAnchor(0.5f, 1);
  addOkAndCancel({this, &LegendResetPop::okBtnCallback}, {this, &LegendResetPop::close});
  return true;
}

void LegendResetPop::okBtnCallback() {
  yes_();
  close();
}
