#pragma once
#include "Control/BaseLayer.h"

class BaseModel;

// What all screens before the game share.
namespace startScreen {

void addLogo(Node& screen);  // the moving picture behind everything
void addAgeBadge(Node& screen);
Ref<Scene> sceneOf(const Ref<Layer>& screen);  // with the sparks under the finger
// Tells why the start does not go on. Its button posts "tryAgain".
void offerAnotherTry(const std::string& why);
// The same for a request that failed. A missing network has been told by then, and ends the game.
void offerAnotherTry(const BaseModel& failed);
bool isOffline(const BaseModel& failed);

}  // namespace startScreen
