#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// What the summit's screens share: the background, the back bar, and the buttons in the bar's middle and at its right
// end.
void addSummitFrame(SubLayer& screen, const char* background);
ControlButton* addSummitTextButton(SubLayer& screen, const char* key, const Tap& tap);
ControlButton* addSummitImageButton(SubLayer& screen, const char* picture, const char* name, const Tap& tap);
