#include "engine/scene/stage.h"

#include <atomic>
#include <cmath>

#include "engine/base/mainthread.h"
#include "engine/draw/canvas.h"
#include "engine/scene/actions.h"
#include "engine/scene/reentry.h"
#include "engine/scene/taps.h"

namespace stage {
namespace {

struct State {
  int left = 0, low = 0, frameWidth = 640, frameHeight = 1386;  // pixels
  Size window{640, 1386};
  std::vector<Ref<Scene>> stack, dropped;
  Ref<Scene> shown;
  Weak<Node> part;  // the node that is to leave the stage and enter it again
  long long number = 0;
  bool stopped = false, entersAgain = false;
};
State& state = *new State;  // never deleted, since nodes may outlive static objects
std::atomic<bool> ended{false};

void drop(const Ref<Scene>& scene) { state.dropped.push_back(scene); }

}  // namespace

// Replaces the scene on stage by the topmost one of the stack.
class Changer {
 public:
  static void change() {
    const Ref<Scene> next = state.stack.empty() ? Ref<Scene>() : state.stack.back();
    if (std::exchange(state.entersAgain, false) || next != state.shown) {
      const Ref<Scene> old = std::exchange(state.shown, Ref<Scene>());
      if (old) old->exit();
      state.shown = next;
      if (next) next->enter();
    } else if (const Ref<Node> part(state.part.get()); part && part->isOnStage()) {
      part->exit();
      if (part->parent() && part->parent()->isOnStage()) part->enter();
    }
    state.part = nullptr;
    while (!state.dropped.empty()) {
      const Ref<Scene> gone = std::move(state.dropped.back());
      state.dropped.pop_back();
      if (std::find(state.stack.begin(), state.stack.end(), gone) == state.stack.end()) gone->leaveForGood();
    }
  }
};

void open(int frameWidth, int frameHeight) {
  if (frameWidth <= 0 || frameHeight <= 0) return;
  ended = false;  // an end() that came late was meant for the previous run of the program in this process
  // Points: the window's width, and its least height; a frame that is too wide stays empty at its sides.
  constexpr int kWidth = 640, kLowest = 960;
  const int shown = std::min(frameWidth, (frameHeight * kWidth + kLowest - 1) / kLowest);
  moveFrame((frameWidth - shown) / 2, 0, shown, frameHeight);
  const float height = std::ceil(static_cast<float>(frameHeight) / (static_cast<float>(shown) / kWidth));
  state.window = {kWidth, std::max<float>(height, kLowest)};
}
void moveFrame(int left, int low, int width, int height) {
  state.left = left, state.low = low;
  state.frameWidth = std::max(width, 1), state.frameHeight = std::max(height, 1);
}
Size window() { return state.window; }
Size frame() { return {static_cast<float>(state.frameWidth), static_cast<float>(state.frameHeight)}; }
float scale() { return static_cast<float>(state.frameWidth) / state.window.width; }

Scene* running() { return state.shown.get(); }
int depth() { return static_cast<int>(state.stack.size()); }

void run(const Ref<Scene>& scene) {
  for (const Ref<Scene>& old : state.stack) drop(old);
  state.stack.clear();
  push(scene);
}
void replace(const Ref<Scene>& scene) {
  if (!scene) return;
  pop();
  push(scene);
}
void push(const Ref<Scene>& scene) {
  if (scene) state.stack.push_back(scene);
}
void pop() {
  if (state.stack.empty()) return;
  drop(state.stack.back());
  state.stack.pop_back();
}
void enterAgain() { state.entersAgain = true; }
void enterAgain(Node& part) { state.part = &part; }
void end() { ended = true; }
bool hasEnded() { return ended; }

void step(float seconds) {
  constexpr float kLongest = 1;  // seconds; limits the step after a stall
  if (state.stopped) return;
  seconds = std::min(seconds, kLongest);
  ++state.number;
  taps::step(seconds);
  runWaitingOnMain();
  timers::step(seconds);
  actions::step(seconds);
  Changer::change();
}

void draw() {
  taps::draw();
  Canvas& canvas = graphics::canvas();
  canvas.begin(state.left, state.low, state.frameWidth, state.frameHeight, state.window);
  if (state.shown) {
    state.shown->visit(canvas);
    if (canvas.again()) state.shown->visit(canvas);
  }
  canvas.end();
}

long long frameNumber() { return state.number; }
void stopLoop() { state.stopped = true; }
void startLoop() { state.stopped = false; }

void close() {
  touches::cancel();
  taps::forget();
  while (!state.stack.empty() || state.shown) {  // onExit() of a scene may open another one
    run({});
    Changer::change();
  }
  state.stopped = false;
  ended = false;
}

}  // namespace stage
