#pragma once
#include <string>
#include <vector>

#include "sample/tour/seen.h"

// A control, as a loop over all screens taps it: another node stands there each time that the screen is opened.
struct TapSpot {
  std::string kind;  // class and name
  Vec place;
};

std::string kindOf(const Node* node);  // "" for none
// Of those that look alike but for numbers and goods the last, since the first is often chosen already; or all.
std::vector<TapSpot> spotsOf(const std::vector<Node*>& controls, bool all);
bool closes(const Node& control);  // what it lies on, by its name

// The layers that can be seen, without what only tells something for a moment.
std::vector<Weak<Node>> layersShown();
bool hasLeft(const std::vector<Weak<Node>>& layers);  // whether one of them is gone
