#pragma once
#include <functional>

// Calls the function on the main thread, in the next frame. Worker threads hand over their results with it, since
// nearly everything belongs to the main thread.
void runOnMain(std::function<void()> function);
void runWaitingOnMain();  // called once a frame
