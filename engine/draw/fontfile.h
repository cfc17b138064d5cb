#pragma once
#include <string>
#include <vector>

namespace font {

struct File {
  std::string path;
  int index = 0;  // of the font in a file that holds several
};

// Sets the function that lists the system's font files, since only the host knows them. It is called once, before the
// first text is measured. Characters are looked up in the order of the list: Chinese, emoji, others. The files are
// opened when they are needed.
void setFinder(std::vector<File> (*finder)());

}  // namespace font
