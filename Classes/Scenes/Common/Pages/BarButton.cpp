#include "Scenes/Common/Pages/BarButton.h"

#include "Scenes/Common/Pages/BarLine.h"

ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, float x) {
  button->setTouchPriority(-10);
  return screen.add(button, Vec{x, barButtonY()}, 2);
}

ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, const char* name, float x) {
  button->setName(name);
  button->setTouchPriority(-20);
  return screen.add(button, Vec{x, barButtonY()}, 3);
}
