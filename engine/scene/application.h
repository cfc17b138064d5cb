#pragma once
#include <memory>

// What a program does with the stage. The game has one; the host calls it.
class Application {
 public:
  virtual ~Application() = default;
  virtual void launched() = 0;  // the window is known and files can be found: runs the first scene
  virtual void enteredBackground() {}
  virtual void willEnterForeground() {}
};

std::unique_ptr<Application> makeApplication();  // the game defines it
