#pragma once
#include "Control/BaseLayer.h"

// What all screens before the game share.
namespace startScreen {

void addLogo(Node& screen);  // the moving picture behind everything
void addAgeBadge(Node& screen);
Ref<Scene> sceneOf(const Ref<Layer>& screen);  // with the sparks under the finger
// Tells why the start does not go on. Its button posts "tryAgain".
void offerAnotherTry(const std::string& why);

}  // namespace startScreen
