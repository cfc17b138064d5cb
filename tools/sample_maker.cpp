#include <cstdio>

#include "sample/maker/maker.h"

int main(int count, char** arguments) {
  if (count != 3) {
    std::fprintf(stderr, "usage: sample-maker <folder sample> <folder to fill>\n");
    return 2;
  }
  const auto faults = sample::makeWorld(arguments[1], arguments[2]);
  for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
  return faults.empty() ? 0 : 1;
}
