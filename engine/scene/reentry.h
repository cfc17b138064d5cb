#pragma once

class Node;

namespace stage {

// Makes the running scene leave the stage and enter it again at the end of the current or next step(), so that onExit()
// and onEnter() of its nodes run. Separate from stage.h, which nearly every file includes.
void enterAgain();
void enterAgain(Node& part);  // only this part of the scene

}  // namespace stage
