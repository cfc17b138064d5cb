/*
 * Lists the texts of user().updateInfoDic on a board, one below the other, with a close button
 * underneath.
 */
#include "Scenes/Start/Login/IpcInfoPop.h"

#include "Util/Team/UserData.h"

bool IpcInfoPop::init() {
  if (!setUp({.board = "ipc_pop.png"})) return false;
  setOpacity(100);
  const Vec middle = board()->size().middle();
  board()->setPosition(board()->position() + Vec{0, 70});
  board()->add(make<Sprite>("ipc_title.png"), middle + Vec{0, 195});
  float y = 160;
  const auto& lines = user().updateInfoDic;
  for (int i = 1; i <= lines.count(); ++i) {
    const auto* text = lines.at(i);
    Label* line = addText(text ? text->value : "", 24, middle.x - 251, middle.y + y, 502, Align::Left);
    line->setAnchor(0, 1);
    // The label hangs from its top edge, so a text that wraps pushes the next one down by its full
    // height.
    y -= line->height() + 5;
  }
  addButton("cs_close_1t.png", "cs_close_2t.png", middle.x, middle.y - 178, {this, &Pop::close});
  return true;
}
