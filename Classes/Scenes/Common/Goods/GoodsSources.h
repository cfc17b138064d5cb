#pragma once
#include <string>

// Where goods come from. A jump tag names such a place: "3" is a category, "3-2" a page in it.
namespace goodsSources {

// The parts of a jump tag.
struct Place {
  int category = 0, page = 0;
  bool operator==(const Place&) const = default;
};

bool isOpen(const std::string& jumpTag);                   // whether the club's level is high enough
void jump(const std::string& jumpTag, const Place& from);  // from: the screen that shows the goods now

}  // namespace goodsSources
