// Until the edit boxes are there.
#include "engine/ui/editbox.h"
#define LATER __attribute__((weak))
LATER EditBox* keyboard::openFor() { return nullptr; }
LATER void keyboard::type(std::string_view) {}
LATER void keyboard::erase() {}
LATER void keyboard::confirm() {}
LATER void keyboard::dismiss() {}
