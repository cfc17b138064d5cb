#pragma once
#include <memory>
#include <string>

#include "host/common/runtime.h"

namespace sample {
class Server;
class World;
}  // namespace sample

// A base of its own, so that both outlive the game.
struct SampleSide {
  std::unique_ptr<sample::World> world_;
  std::unique_ptr<sample::Server> server_;
};

// The running game with the sample content standing in for what is missing. The desktop program and the tests hold one.
class Program : private SampleSide, public Runtime {
 public:
  struct Options {
    int width = 640, height = 1386;  // pixels
    std::string data;                // settings and downloads
    std::string resources;           // the game's own files; what is missing there comes from the sample world
    std::string world;               // a made sample world, or none
    bool server = false;             // the world's server stands in for addresses on this machine
    graphics::Device device = graphics::Device::Null;
    bool sound = false;
  };
  static constexpr const char* kClubs = "/sample-clubs";  // the sample server's folder in "data"
  explicit Program(const Options& options);
  ~Program();

  static void readKeys(const std::string& resources);  // their own, else the project's

  // The game's time goes by as fast as the machine can.
  static void pass(float seconds);

  sample::Server* server() { return server_.get(); }  // null unless asked for
};
