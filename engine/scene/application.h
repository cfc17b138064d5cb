#pragma once
#include <memory>

// Base of the program that runs on the engine. The game derives one class from it, and the host calls that.
class Application {
 public:
  virtual ~Application() = default;
  virtual void launched() = 0;  // runs the first scene; the window's size is known, and files can be found
  virtual void enteredBackground() {}
  virtual void willEnterForeground() {}
};

std::unique_ptr<Application> makeApplication();  // implemented by the game
