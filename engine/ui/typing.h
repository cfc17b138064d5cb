#pragma once

// What the host that shows the keyboard has to know of the box that is typed into.
namespace keyboard {

bool hidesText();  // a password is

}  // namespace keyboard
