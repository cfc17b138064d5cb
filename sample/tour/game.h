#pragma once
#include <string>
#include <vector>

#include "sample/world/account.h"

namespace sample {

// The running game, as the tour plays it. The desktop program and the tests each have a class for it.
class Game {
 public:
  virtual ~Game() = default;
  virtual void step(float seconds) = 0;  // lets this time pass in the game, and handles the responses that are due
  virtual void start() = 0;  // starts or restarts the game, with the data that it and the sample server have saved
  virtual void forgetClubs() = 0;  // all clubs are new after the next start
  // Must be called after a start and before the login.
  virtual void changeClub(Account account, const std::string& lua) = 0;
  virtual void beforeTap() {}                    // called before each tap of an errand
  virtual void afterTap() {}                     // called after it; touches::place() is where it was
  virtual bool arrives() const { return true; }  // false: an errand need not end at its screen
  virtual void picture(const std::string& file) = 0;
  virtual std::vector<std::string> warnings() = 0;  // those since the last call
};

}  // namespace sample
