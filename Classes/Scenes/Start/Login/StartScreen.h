#pragma once
#include "Control/BaseLayer.h"
#include "Scenes/Common/Pops/Answer.h"

class BaseModel;

// What all screens before the game share.
namespace startScreen {

void addLogo(Node& screen);  // the moving picture behind everything
void addAgeBadge(Node& screen);
Ref<Scene> sceneOf(const Ref<Layer>& screen);  // with the sparks under the finger
// Tells why the start does not go on.
void offerAnotherTry(const std::string& why, const Answer& retry);
// The same for a request that failed.
void offerAnotherTry(const BaseModel& failed, const Answer& retry);

}  // namespace startScreen
