#pragma once
#include <memory>
#include <string>

#include "engine/draw/canvas.h"
#include "engine/scene/application.h"

// The running game without its window: files, settings, graphics, sound, stage and application, from start to end.
// Before launch(), its owner has to load the keys (Base/Keys.h) and set the function that finds fonts
// (engine/draw/fontfile.h).
class Runtime {
 public:
  static constexpr const char* kKeyFile = "/config/settings.json";  // in the resource folder

  struct Setup {
    int width, height;      // pixels
    std::string data;       // folder for settings and downloads
    std::string resources;  // folder of the game's own files
    graphics::Device device;
    bool sound;
  };
  // Device::OpenGl needs a current OpenGL context for as long as this object exists.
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
