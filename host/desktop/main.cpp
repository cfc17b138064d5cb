#include <SDL2/SDL.h>

#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <string>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "host/common/desktophost.h"
#include "host/common/keyring.h"
#include "host/common/places.h"
#include "host/common/program.h"
#include "host/common/window.h"
#include "sample/world/tour.h"
#include "sample/maker/maker.h"
#include "sample/server/server.h"

namespace {

struct Options {
  Program::Options program;
  bool headless = false, tour = false;
  std::string tourFolder = "build/tour";
};

[[noreturn]] void leave(const std::string& fault) {
  std::fprintf(stderr, "%s\n./run --help tells the options.\n", fault.c_str());
  std::exit(2);
}

Options read(int count, char** arguments) {
  Options options;
  for (int i = 1; i < count; ++i) {
    const std::string name = arguments[i];
    const auto value = [&]() -> std::string {
      if (i + 1 >= count) leave(name + " wants a value.");
      return arguments[++i];
    };
    if (name == "--help") {
      std::fputs(files::readPath(places::sources() + "/host/desktop/help.txt").value_or("").c_str(), stdout);
      std::exit(0);
    } else if (name == "--headless") {
      options.headless = true;
    } else if (name == "--tour") {
      options.tour = true;
      if (i + 1 < count && arguments[i + 1][0] != '-') options.tourFolder = arguments[++i];
    } else if (name == "--size") {
      const std::string size = value();
      char end = 0;
      int &width = options.program.width, &height = options.program.height;
      if (std::sscanf(size.c_str(), "%dx%d%c", &width, &height, &end) != 2 || width < 100 || height < 100 ||
          width > 8192 || height > 8192)
        leave("--size wants something like 640x1386, each between 100 and 8192.");
    } else if (name == "--data") {
      options.program.data = value();
    } else if (name == "--resources") {
      options.program.resources = value();
    } else {
      leave("Unknown option: " + name);
    }
  }
  return options;
}

bool hasDisplay() { return std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY"); }

void onKey(const SDL_KeyboardEvent& key) {
  const bool typing = keyboard::openFor() != nullptr;
  switch (key.keysym.sym) {
    case SDLK_BACKSPACE:
      if (typing) keyboard::erase();
      break;
    case SDLK_RETURN:
    case SDLK_KP_ENTER:
      if (typing) keyboard::confirm();
      break;
    case SDLK_ESCAPE:
    case SDLK_AC_BACK:
      if (typing)
        keyboard::dismiss();
      else if (!key.repeat)
        touches::backKey();
      break;
    default:
      break;
  }
}

void handle(const SDL_Event& event, Program& program, const GlWindow& window) {
  switch (event.type) {
    case SDL_QUIT:
      stage::end();
      break;
    case SDL_MOUSEBUTTONDOWN:
      if (event.button.button == SDL_BUTTON_LEFT) touches::press(window.toStage(event.button.x, event.button.y));
      break;
    case SDL_MOUSEMOTION:
      touches::move(window.toStage(event.motion.x, event.motion.y));
      break;
    case SDL_MOUSEBUTTONUP:
      if (event.button.button == SDL_BUTTON_LEFT) touches::lift(window.toStage(event.button.x, event.button.y));
      break;
    case SDL_KEYDOWN:
      onKey(event.key);
      break;
    case SDL_TEXTINPUT:
      if (keyboard::openFor()) keyboard::type(event.text.text);
      break;
    case SDL_WINDOWEVENT:
      if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) program.toBackground();
      if (event.window.event == SDL_WINDOWEVENT_RESTORED) program.toForeground();
      break;
    case SDL_RENDER_DEVICE_RESET:
      graphics::contextLost();
      break;
    default:
      break;
  }
}

void play(Program& program, GlWindow& window) {
  const double ticksASecond = static_cast<double>(SDL_GetPerformanceFrequency());
  Uint64 before = SDL_GetPerformanceCounter();
  while (!stage::hasEnded()) {
    SDL_Event event;
    if (program.isInBackground() && SDL_WaitEventTimeout(&event, 100)) handle(event, program, window);
    while (SDL_PollEvent(&event)) handle(event, program, window);
    const Uint64 now = SDL_GetPerformanceCounter();
    const double seconds = static_cast<double>(now - before) / ticksASecond;
    before = now;
    if (program.isInBackground()) continue;
    stage::step(static_cast<float>(seconds));
    stage::draw();
    window.show();
    // Without a display nothing else holds the loop back.
    const double spent = static_cast<double>(SDL_GetPerformanceCounter() - now) / ticksASecond;
    if (spent < 0.004) SDL_Delay(static_cast<Uint32>((1 / 60.0 - spent) * 1000));
  }
}

}  // namespace

int main(int count, char** arguments) {
  Options options = read(count, arguments);
  if (!options.headless && !options.tour && !hasDisplay()) {
    std::printf("There is no display, so the tour plays by itself.\n");
    options.tour = true;
  }
  options.program.world = places::build() + "/world";
  const auto faults = sample::makeWorld(places::sources() + "/sample", options.program.world);
  for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
  options.program.server = true;
  if (options.tour && options.program.data.empty()) {  // nothing of the player's own
    options.program.data = places::build() + "/tour-data";
    files::removeTree(options.program.data);
  }
  if (options.program.data.empty()) options.program.data = places::data();
  if (!files::makeFolder(options.program.data)) leave("This folder cannot be made: " + options.program.data);

  GlWindow window(options.program.width, options.program.height, options.headless || options.tour, "Goalmere");
  if (!window.isOpen()) return 1;
  options.program.width = window.width();
  options.program.height = window.height();
  options.program.device = graphics::Device::OpenGl;
  options.program.sound = !options.headless && !options.tour;
  DesktopHost app;
  Keyring keyring;
  Program program(options.program);
  if (options.tour) return sample::tour(options.tourFolder, options.program.world, program.server()->address()) ? 0 : 1;
  program.launch();
  play(program, window);
  return 0;
}
