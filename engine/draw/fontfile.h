#pragma once
#include <string>
#include <vector>

namespace font {

struct File {
  std::string path;
  int index = 0;  // of the face in a collection
  bool operator==(const File&) const = default;
};

// Only the host knows where the system keeps its fonts. It is asked for the first one before the first text is
// measured, and for the others, pictures first, when a sign comes that the first one lacks.
void setFinder(File (*first)(), std::vector<File> (*others)());

}  // namespace font
