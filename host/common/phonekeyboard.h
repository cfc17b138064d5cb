#pragma once

struct Display;

// Connects the phone's keyboard with the edit box that the player types into.
namespace phoneKeyboard {

int inputType();  // a value of Android's EditorInfo; 0: no keyboard is needed
// Moves the stage up until the edit box is above the keyboard, which covers this number of pixels. Called in each
// frame.
void clear(Display& display, int covered);

}  // namespace phoneKeyboard
