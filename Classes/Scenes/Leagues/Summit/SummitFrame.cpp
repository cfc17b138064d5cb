/*
 * Gives the summit's screens a common look. The background lies at depth -2, behind content added
 * at the default depth. A text button's key serves both as its label and as its name in the bar.
 */
#include "Scenes/Leagues/Summit/SummitFrame.h"

#include "Scenes/Common/Pages/BarButton.h"
#include "Util/Helpers/LayoutHelp.h"

void addSummitFrame(SubLayer& screen, const char* background) {
  screen.add(make<Sprite>(background), screen.size().middle(), -2);
  addBackBar(screen);
}

ControlButton* addSummitTextButton(SubLayer& screen, const char* key, const Tap& tap) {
  return addBarButton(screen, GmControl::createTextButton(key, tap), key, 320);
}

ControlButton* addSummitImageButton(SubLayer& screen, const char* picture, const char* name, const Tap& tap) {
  return addBarButton(screen, GmControl::createImageButton(picture, tap), name, 560);
}
