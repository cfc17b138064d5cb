#pragma once
#include <string>

#include "sample/tour/finger.h"
#include "sample/world/screen.h"

namespace sample {

// Logs the launched game in with this account, without the way there, and opens the screen over its home screen. The
// answer is why that failed; "" when the screen is there.
std::string visit(const Screen& screen, Account account, const std::string& world, const Finger::Wait& wait);

// Lays it over the running home screen, as the game would.
void openOver(Scene& home, const Screen& screen);

}  // namespace sample
