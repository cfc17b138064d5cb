#include "host/desktop/play.h"

#include <SDL2/SDL.h>

#include "engine/draw/canvas.h"
#include "engine/scene/backkey.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "engine/ui/typing.h"
#include "host/desktop/program.h"
#include "host/desktop/window.h"
#include "sample/tour/seen.h"
#include "sample/tour/view.h"

namespace {

// Points that one notch of the mouse wheel drags, and the most in one frame.
constexpr float kNotch = 90, kFastest = 30;
constexpr unsigned kFramesATitle = 20;
// Frames for which the wheel's finger rests before it is lifted, so that the list does not move on.
constexpr int kStill = 8;

class Player {
 public:
  Player(Program& program, GlWindow& window) : program_(program), window_(window) {}

  void handle(const SDL_Event& event) {
    switch (event.type) {
      case SDL_QUIT:
        return stage::end();
      case SDL_MOUSEBUTTONDOWN:
        stopWheel();
        if (event.button.button == SDL_BUTTON_LEFT) window_.press(event.button.x, event.button.y);
        return;
      case SDL_MOUSEMOTION:
        if (!wheeling_) touches::move(window_.toStage(event.motion.x, event.motion.y));
        return;
      case SDL_MOUSEBUTTONUP:
        if (event.button.button == SDL_BUTTON_LEFT) touches::lift(window_.toStage(event.button.x, event.button.y));
        return;
      case SDL_MOUSEWHEEL:
        return turnWheel(event.wheel);
      case SDL_KEYDOWN:
        return press(event.key);
      case SDL_TEXTINPUT:
        return keyboard::type(event.text.text);
      case SDL_WINDOWEVENT:
        return handle(event.window);
      default:
        return;
    }
  }

  // Called once a frame: drags for the mouse wheel, shows the name of the topmost screen in the window's title, and
  // turns the system's text input on and off.
  void step() {
    if (wheeling_) {
      const float distance = std::clamp(wheel_, -kFastest, kFastest);
      wheel_ -= distance;
      still_ = distance != 0 ? 0 : still_ + 1;
      touches::move(touches::place() - Vec{0, distance});
      if (still_ > kStill) stopWheel();
    }
    if (const Node* top = frames_++ % kFramesATitle ? nullptr : sample::topScreen()) {
      const std::string& screen = seen::className(*top);
      if (std::exchange(screen_, screen) != screen) window_.setTitle("Goalmere: " + screen);
    }
    const EditBox* box = keyboard::openFor();
    if (box) window_.typeAt(keyboard::place());
    if (bool(box) == typing_) return;
    typing_ = box;
    typing_ ? SDL_StartTextInput() : SDL_StopTextInput();
  }

 private:
  void turnWheel(const SDL_MouseWheelEvent& wheel) {
    if (!wheeling_) {
      if (touches::isDown()) return;
      int x = 0, y = 0;
      SDL_GetMouseState(&x, &y);
      window_.press(x, y);
      if (!touches::isDown()) return;
      wheeling_ = true;
    }
    wheel_ += static_cast<float>(wheel.y) * kNotch;
  }
  void stopWheel() {
    if (std::exchange(wheeling_, false)) touches::cancel();  // not lifted, which would be a tap
    wheel_ = 0;
  }

  static void press(const SDL_KeyboardEvent& key) {
    const bool typing = keyboard::openFor();
    switch (key.keysym.sym) {
      case SDLK_ESCAPE:
      case SDLK_AC_BACK:
        if (typing)
          keyboard::dismiss();
        else if (!key.repeat)
          pressBackKey();
        return;
      case SDLK_BACKSPACE:
        return keyboard::erase();
      case SDLK_RETURN:
      case SDLK_KP_ENTER:
        return keyboard::confirm();
      case SDLK_v:
        if (typing && (key.keysym.mod & KMOD_CTRL)) paste();
        return;
      default:
        return;
    }
  }
  static void paste() {
    char* text = SDL_GetClipboardText();
    if (text) keyboard::type(text);
    SDL_free(text);
  }

  void handle(const SDL_WindowEvent& event) {
    if (event.event == SDL_WINDOWEVENT_SIZE_CHANGED) window_.resized();
    if (event.event == SDL_WINDOWEVENT_MINIMIZED) program_.toBackground();
    if (event.event == SDL_WINDOWEVENT_RESTORED) program_.toForeground();
  }

  Program& program_;
  GlWindow& window_;
  float wheel_ = 0;  // points that are still to be dragged
  int still_ = 0;
  unsigned frames_ = 0;
  std::string screen_;
  bool wheeling_ = false, typing_ = true;
};

}  // namespace

void play(Program& program, GlWindow& window) {
  Player player(program, window);
  const double ticksASecond = static_cast<double>(SDL_GetPerformanceFrequency()), frame = window.frameSeconds();
  Uint64 before = SDL_GetPerformanceCounter();
  while (!stage::hasEnded()) {
    SDL_Event event;
    if (program.isInBackground() && SDL_WaitEventTimeout(&event, 100)) player.handle(event);
    while (SDL_PollEvent(&event)) player.handle(event);
    const Uint64 now = SDL_GetPerformanceCounter();
    const double seconds = static_cast<double>(now - before) / ticksASecond;
    before = now;
    if (program.isInBackground()) continue;
    player.step();
    stage::step(static_cast<float>(seconds));
    stage::draw();
    window.show();
    // Without a display nothing limits the number of frames, so the loop waits here.
    const double spent = static_cast<double>(SDL_GetPerformanceCounter() - now) / ticksASecond;
    if (spent < frame * 0.8) SDL_Delay(static_cast<Uint32>((frame - spent) * 1000));
  }
}
