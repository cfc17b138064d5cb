#pragma once
#include "engine/ui/controls.h"

// Puts a button on the back bar.
ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, float x);
// The same for a screen with tabs or one of its pages, where it stands before these.
ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, const char* name, float x);
