#pragma once
#include "engine/ui/controls.h"

// Adds a button on the back bar.
ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, float x);
// For screens with tabs, and for their pages: adds the button in front of them, with a name.
ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, const char* name, float x);
