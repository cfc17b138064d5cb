#pragma once
#include <string>
#include <vector>

namespace sample {

// The running game, as the tour plays it. The desktop program and the tests have one each.
class Game {
 public:
  virtual ~Game() = default;
  virtual void step(float seconds) = 0;  // of the game's time, with the answers that are due
  virtual void restart() = 0;            // ends it and starts it again, with what it has kept
  virtual bool picture(const std::string& file) = 0;
  virtual void remember(const std::string& name, const std::string& value) = 0;  // the sample server, from now on
  virtual void startOver() = 0;                     // the sample server: who plays has a grown club
  virtual std::vector<std::string> warnings() = 0;  // since the last call
};

}  // namespace sample
