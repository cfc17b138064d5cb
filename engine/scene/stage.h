#pragma once
#include "engine/scene/layer.h"

// The window and the stack of scenes, of which the topmost one is shown. The host calls open() once, then step() and
// draw() for each frame. A change of scene takes effect at the end of the current or next step().
namespace stage {

// The window is always 640 points wide; its height follows from the shape of the frame.
void open(int frameWidth, int frameHeight);  // pixels
// Draws the same window into another rectangle of the framebuffer, in pixels from the lower-left corner.
void moveFrame(int left, int low, int width, int height);
Size window();
Size frame();   // pixels
float scale();  // pixels per point

Scene* running();                       // null before the first scene
int depth();                            // number of scenes on the stack
void run(const Ref<Scene>& scene);      // in place of all scenes on the stack
void replace(const Ref<Scene>& scene);  // in place of the topmost scene
void push(const Ref<Scene>& scene);
void pop();
void end();  // stops the program after this frame; can be called from any thread
bool hasEnded();

// One frame: step() runs callbacks from worker threads, timers and actions, then changes the scene; draw() draws. While
// the loop is stopped, step() does nothing, and the lost time is not made up for.
void step(float seconds);
void draw();
long long frameNumber();  // number of step() calls that were not skipped
void stopLoop();
void startLoop();

// Removes all scenes with everything in them, so that nothing is left when the program ends.
void close();

}  // namespace stage
