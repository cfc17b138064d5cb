#pragma once
#include "Control/BaseLayer.h"
#include "Scenes/Common/Pops/PopCallback.h"

class BaseModel;

// What all screens before the home screen share.
namespace startScreen {

void addLogo(Node& screen);  // adds the animated background
void addAgeBadge(Node& screen);
Ref<Scene> sceneOf(const Ref<Layer>& screen);  // adds the sparks that follow touches
// Shows why the start has failed, with a button to try again.
void offerAnotherTry(const std::string& why, const PopCallback& retry);
// Shows the message of a failed request, with a button to try again.
void offerAnotherTry(const BaseModel& failed, const PopCallback& retry);

}  // namespace startScreen
