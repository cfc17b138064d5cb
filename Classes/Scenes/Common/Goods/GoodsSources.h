#pragma once
#include <string>

// Where goods come from. A jump tag is "3" or "3-2": a category, and a page in it.
namespace goodsSources {

struct Place {
  int category = 0, page = 0;
  bool operator==(const Place&) const = default;
};

bool isOpen(const std::string& jumpTag);                   // for the team's level
void jump(const std::string& jumpTag, const Place& from);  // from: the screen that shows the goods now

}  // namespace goodsSources
