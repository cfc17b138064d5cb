#pragma once
#include <string>

#include "sample/tour/finger.h"
#include "sample/world/screen.h"

namespace sample {

// Logs in with this account directly, without the login screens, and opens the screen over the home screen. Returns why
// that failed, or "".
std::string visit(const Screen& screen, Account account, const std::string& world, const Finger::Wait& wait);

// Opens the screen over the running home screen, as the game does.
void openOver(Scene& home, const Screen& screen);

}  // namespace sample
