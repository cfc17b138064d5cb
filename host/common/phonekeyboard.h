#pragma once

struct Display;

// What a phone's keyboard has to know of the box that the player types into.
namespace phoneKeyboard {

int inputType();  // as Android's EditorInfo has it; 0: none is wanted
// Moves the stage up as far as the box needs to stand above the keyboard, which covers so many pixels; each frame.
void clear(Display& display, int covered);

}  // namespace phoneKeyboard
