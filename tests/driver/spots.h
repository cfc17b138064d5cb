#pragma once
#include <string>
#include <vector>

#include "sample/tour/seen.h"

// A control as the loops over all screens tap it. Its node is another one each time that the screen is opened.
struct TapSpot {
  std::string kind;  // class and name
  Vec place;
};

std::string kindOf(const Node* node);  // "" for null
// Returns one spot for all controls that differ only in numbers and goods: the last one, since the first is often
// chosen already. With "all", returns every spot.
std::vector<TapSpot> spotsOf(const std::vector<Node*>& controls, bool all);
bool isThere(const TapSpot& spot);  // whether such a control is at that place now
bool closes(const Node& control);   // whether it closes the pop or page that it is on, judged by its name

// The visible layers, without the loading sign and the effects of touches.
std::vector<Weak<Node>> layersShown();
bool hasLeft(const std::vector<Weak<Node>>& layers);  // whether one of them is gone
