#pragma once
#include <functional>

// The only way back from a worker thread: the function runs on the main thread, in the next frame.
void runOnMain(std::function<void()> function);
void runWaitingOnMain();  // called once a frame
