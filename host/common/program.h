#pragma once
#include <memory>
#include <string>

#include "engine/draw/canvas.h"
#include "engine/scene/application.h"

namespace sample {
class Server;
class World;
}  // namespace sample

// The running game without its window: files, settings, graphics, sound, stage and application, from start to end. The
// desktop program and the tests hold one.
class Program {
 public:
  struct Options {
    int width = 640, height = 1386;  // pixels
    std::string data;                // settings and downloads
    std::string resources;           // the game's own files; what is missing there comes from the sample world
    std::string world;               // a made sample world, or none
    bool server = false;             // the world's server stands in for addresses on this machine
    bool newPlayer = false;          // it has never seen the player
    graphics::Device device = graphics::Device::Null;
    bool sound = false;
  };
  // A current OpenGL context has to be there for Device::OpenGl, and until the program is gone.
  explicit Program(const Options& options);
  ~Program();
  Program(const Program&) = delete;

  void launch();  // runs the game's first scene
  void launch(std::unique_ptr<Application> application);
  void toBackground();
  void toForeground();
  bool isInBackground() const { return inBackground_; }

  sample::Server* server() { return server_.get(); }  // null unless asked for

 private:
  std::unique_ptr<sample::World> world_;
  std::unique_ptr<sample::Server> server_;
  std::unique_ptr<Application> application_;
  bool inBackground_ = false;
};
