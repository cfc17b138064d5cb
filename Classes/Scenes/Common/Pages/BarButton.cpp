/*
 * Puts a button at the common height on the back bar, with z 2, or 3 for a named one, and returns
 * it.
 */
#include "Scenes/Common/Pages/BarButton.h"

#include "Scenes/Common/Pages/BarLine.h"

ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, float x) {
  return screen.add(button, Vec{x, barButtonY()}, 2);
}

ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, const char* name, float x) {
  button->setName(name);
  return screen.add(button, Vec{x, barButtonY()}, 3);
}
