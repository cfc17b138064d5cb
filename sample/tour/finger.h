#pragma once
#include <functional>

#include "sample/tour/seen.h"

// Plays the game as a person does: by taps on what can be seen, drags and the keyboard. Each of these says why it could
// not be done; "" when it was.
class Finger {
 public:
  using Wait = std::function<void(float seconds)>;  // lets the game's time go by
  explicit Finger(Wait wait) : wait_(std::move(wait)) {}

  std::string tap(Node& node);
  std::string tap(const std::string& what, int which = 1);
  void tapAt(Vec place);
  std::string reach(Node& node);                       // presses it and calls it off: why a tap would not arrive
  std::string drag(const std::string& what, Vec way);  // slowly: nothing flies on
  void dragAt(Vec from, Vec way, float seconds = 0.5f);
  // Drags a list, table or scroll view on until the thing can be seen whole.
  std::string scrollTo(const std::string& what, const std::string& list, Vec way = {0, 1});
  std::string type(const std::string& box, const std::string& text);  // in place of its text
  void back();                                                        // the phone's back key

 private:
  std::string press(Node& node);
  void frame() { wait_(1 / 60.0f); }
  Wait wait_;
};
