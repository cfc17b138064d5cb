#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/scene/geometry.h"

class Node;

// The positions of all things on a screen, to be compared with the same screen after its names have become longer.
class Sight {
 public:
  explicit Sight(std::string_view name);  // of the current screen; a text that contains "name" counts as a name
  bool hasNames() const;
  // Returns the faults that are new since "usual": a name, or a thing that it has pushed aside, covers something else
  // or sticks out of its panel or the window.
  std::vector<std::string> crowdedSince(const Sight& usual) const;

 private:
  struct Thing {
    std::string path;  // index of the node at each level, from the scene down
    std::string description;
    Rect whole, seen;
    bool isText, isName, isShaded;
  };
  const Thing* usualOf(const Thing& thing) const;
  bool isBesideName(const Thing& thing) const;
  std::vector<Thing> things_;  // in the order of drawing
  std::map<std::string, size_t> byPath_;
};
