#pragma once

// What a phone's keyboard has to know of the box that the player types into.
namespace phoneKeyboard {

int inputType();  // as Android's EditorInfo has it; 0: none is wanted

}  // namespace phoneKeyboard
