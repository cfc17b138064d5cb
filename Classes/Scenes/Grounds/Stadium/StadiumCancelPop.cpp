/*
 * Asks for a yes or no in a pop that is found by its name, so that a running scene holds one at
 * most.
 */
#include "Scenes/Grounds/Stadium/StadiumCancelPop.h"

#include "Base/Texts.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"

void StadiumCancelPop::show(const PopCallback& yes) {
  constexpr const char* kName = "give up the upgrade";
  Scene* scene = stage::running();
  if (scene && !scene->find(kName)) Pop::show<StadiumCancelPop>(yes)->setName(kName);
}

bool StadiumCancelPop::init() {
  setUp({});
  addText(texts::stadium("cancelpop"), 20, board()->width() / 2, board()->height() / 2 + 30);
  addOkAndCancel({this, &StadiumCancelPop::okBtnCallback}, {this, &StadiumCancelPop::close});
  return true;
}

void StadiumCancelPop::okBtnCallback() {
  // The callback is a member of this pop, so it runs before close().
  yes_();
  close();
}
