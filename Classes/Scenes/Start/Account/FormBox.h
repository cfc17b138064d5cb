#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Adds a text field to the layout of a pop that asks for accounts or names. "hint": key of a text in "login.xml", which
// also becomes the field's name.
EditBox* addFormBox(const Pop& pop, Widget& layout, const char* hint, float y,
                    EditBox::Hides hides = EditBox::Hides::Sensitive);
