#pragma once
#include "engine/scene/layer.h"

// The window and the scene in it. A change of scene takes effect at the end of the step that runs or comes next.
namespace stage {

// The window is 640 points wide and as high as the frame's shape asks.
void open(int frameWidth, int frameHeight);  // pixels
// The same window in another part of what is drawn to: pixels from its lower left corner.
void moveFrame(int left, int low, int width, int height);
Size window();
Size frame();   // pixels
float scale();  // pixels a point

Scene* running();                       // none before the first scene
int depth();                            // scenes on the stack
void run(const Ref<Scene>& scene);      // the first one, or in place of all others
void replace(const Ref<Scene>& scene);  // in place of the running one
void push(const Ref<Scene>& scene);
void pop();
void end();  // from any thread: the program stops after this frame
bool hasEnded();

// One frame: what worker threads left, timers, actions, change of scene; then the drawing. A stopped loop does nothing
// and makes up for nothing afterwards.
void step(float seconds);
void draw();
long long frameNumber();  // grows with each step
void stopLoop();
void startLoop();

// Drops the running scenes and everything that hangs on them, so that nothing is left when the program ends.
void close();

}  // namespace stage
