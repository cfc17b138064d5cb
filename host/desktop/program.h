#pragma once
#include <memory>
#include <string>

#include "host/common/runtime.h"

namespace sample {
class Server;
class World;
}  // namespace sample

// A separate base class, so that its members are destroyed after the game.
struct SampleSide {
  std::unique_ptr<sample::World> world_;
  std::unique_ptr<sample::Server> server_;
};

// The running game, in which sample content replaces missing resources and the server. The desktop program and the
// tests each have one.
class Program : private SampleSide, public Runtime {
 public:
  struct Options {
    int width = 640, height = 1386;  // pixels
    std::string data;                // folder for settings and downloads
    std::string resources;           // folder of the game's own files; missing ones come from the sample world
    std::string world;               // folder of a generated sample world, or ""
    bool server = false;             // starts the sample server in place of addresses on this machine
    bool showsProgress = true;       // the sample server sends the story's package slowly, as a real one does
    graphics::Device device = graphics::Device::Null;
    bool sound = false;
  };
  static constexpr const char* kClubs = "/sample-clubs";  // the folder of the sample server in "data"
  explicit Program(const Options& options);
  ~Program();

  static void readKeys(const std::string& resources);  // reads the keys in this folder, or else the project's own

  sample::Server* server() { return server_.get(); }  // null without Options::server
};
