#pragma once
#include <memory>
#include <string>

#include "engine/draw/canvas.h"
#include "engine/scene/application.h"

// The running game without its window: files, settings, graphics, sound, stage and application, from start to end. Who
// holds it loads the keys (Base/Keys.h) and names the font (engine/draw/fontfile.h) before launch().
class Runtime {
 public:
  static constexpr const char* kKeyFile = "/config/settings.json";  // below the resources

  struct Setup {
    int width, height;      // pixels
    std::string data;       // settings and downloads
    std::string resources;  // the game's own files
    graphics::Device device;
    bool sound;
  };
  // A current OpenGL context has to be there for Device::OpenGl, and until this is gone.
  explicit Runtime(const Setup& setup);
  ~Runtime();
  Runtime(const Runtime&) = delete;

  void launch();  // runs the game's first scene
  void launch(std::unique_ptr<Application> application);
  void toBackground();
  void toForeground();
  bool isInBackground() const { return inBackground_; }

 private:
  std::unique_ptr<Application> application_;
  bool inBackground_ = false;
};
