#pragma once
#include <string>

namespace font {

struct File {
  std::string path;
  int index = 0;  // of the face in a collection
};

// Only the host knows where the system keeps its fonts. It is asked once, before the first text is measured.
void setFinder(File (*finder)());

}  // namespace font
