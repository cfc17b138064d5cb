#pragma once
#include <string>
#include <vector>

namespace font {

struct File {
  std::string path;
  int index = 0;  // of the face in a collection
};

// Only the host knows where the system keeps its fonts. It is asked once, before the first text is measured, and names
// them in the order in which a sign is looked for: Chinese, emoji, others. They are opened as they are needed.
void setFinder(std::vector<File> (*finder)());

}  // namespace font
