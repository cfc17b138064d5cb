#pragma once
#include <string>
#include <vector>

#include "sample/world/account.h"

namespace sample {

// The running game, as the tour plays it. The desktop program and the tests have one each.
class Game {
 public:
  virtual ~Game() = default;
  virtual void step(float seconds) = 0;  // of the game's time, with the answers that are due
  virtual void start() = 0;              // again if need be, with what it and the sample server have kept
  virtual void forgetClubs() = 0;        // each begins anew at the next start
  virtual void changeClub(Account account, const std::string& lua) = 0;  // after a start, before the login
  virtual void beforeTap() {}                                            // of an errand
  virtual void afterTap() {}                                             // at touches::place()
  virtual bool arrives() const { return true; }                          // else an errand may end elsewhere
  virtual void picture(const std::string& file) = 0;
  virtual std::vector<std::string> warnings() = 0;  // since the last call
};

}  // namespace sample
