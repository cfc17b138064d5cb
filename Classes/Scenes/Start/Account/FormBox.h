#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A line to type into, on the layout of a pop that asks for accounts or names. "hint" is a key of "login.xml", and the
// box's name.
EditBox* addFormBox(const Pop& pop, Widget& layout, const char* hint, float y,
                    EditBox::Hides hides = EditBox::Hides::Sensitive);
