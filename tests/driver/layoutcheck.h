#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/scene/geometry.h"

class Node;

// What lies where on a screen, to be compared with the same screen after its names have grown.
class Sight {
 public:
  explicit Sight(std::string_view name);  // of now; a text that contains the name is one of its names
  bool hasNames() const;
  // What a name, or a thing that it pushed aside, has got in the way of since then, and the boards that it has left.
  std::vector<std::string> crowdedSince(const Sight& usual) const;

 private:
  struct Thing {
    std::string path;  // children's numbers from the scene down
    std::string description;
    Rect whole, seen;
    bool isText, isName, isShaded;
  };
  const Thing* usualOf(const Thing& thing) const;
  bool isBesideName(const Thing& thing) const;
  std::vector<Thing> things_;  // in the order of drawing
  std::map<std::string, size_t> byPath_;
};
