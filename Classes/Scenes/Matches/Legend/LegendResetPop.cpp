#include "Scenes/Matches/Legend/LegendResetPop.h"

#include "Base/TextKey.h"

bool LegendResetPop::init() {
  setUp({});
  addText(TextKey{"popup.xml", "legendstore"}.text(price_), 22, board()->width() / 2, board()->height() - 100)
      ->setAnchor(0.5f, 1);
  addOkAndCancel({this, &LegendResetPop::okBtnCallback}, {this, &LegendResetPop::close});
  return true;
}

void LegendResetPop::okBtnCallback() {
  notifications::post(kConfirmed);
  close();
}
