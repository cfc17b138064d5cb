#pragma once
#include <functional>

#include "sample/tour/seen.h"

// Plays the game as a person does: taps what can be seen, drags, and types. These functions return why something could
// not be done, or "".
class Finger {
 public:
  using Wait = std::function<void(float seconds)>;  // lets this time pass in the game
  explicit Finger(Wait wait) : wait_(std::move(wait)) {}

  std::string tap(Node& node);
  std::string tap(const std::string& what, int which = 1);
  void tapAt(Vec place);
  std::string reach(Node& node);  // presses the node and cancels the touch: returns why a tap would not reach it
  std::string drag(const std::string& what, Vec delta);  // slowly, so that nothing moves on afterwards
  void dragAt(Vec from, Vec delta, float seconds = 0.5f);
  // Drags a list, table or scroll view until the whole thing can be seen.
  std::string scrollTo(const std::string& what, const std::string& list, Vec delta = {0, 1});
  std::string type(const std::string& box, const std::string& text);  // replaces the text of the box
  void back();                                                        // presses the phone's back key

 private:
  std::string press(Node& node);
  void frame() { wait_(1 / 60.0f); }
  Wait wait_;
};
