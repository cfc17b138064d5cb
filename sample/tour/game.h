#pragma once
#include <string>
#include <vector>

namespace sample {

// The running game, as the tour plays it. The desktop program and the tests have one each.
class Game {
 public:
  virtual ~Game() = default;
  virtual void step(float seconds) = 0;  // of the game's time, with the answers that are due
  // Starts it, again if need be, with what it has kept. The sample server knows who plays: someone who has never
  // played, or the manager of a grown club.
  enum class Who { Newcomer, Manager };
  virtual void start(Who who) = 0;
  virtual bool picture(const std::string& file) = 0;
  virtual std::vector<std::string> warnings() = 0;  // since the last call
};

}  // namespace sample
