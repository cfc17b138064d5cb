/*
 * Takes two folders from the build's macros and the third from the environment, where an empty
 * variable counts as unset.
 */
#include "host/desktop/places.h"

#include <cstdlib>

namespace places {

std::string sources() { return SOURCE_FOLDER; }
std::string build() { return BUILD_FOLDER; }
std::string data() {
  if (const char* base = std::getenv("XDG_DATA_HOME"); base && *base) return std::string(base) + "/goalmere";
  const char* home = std::getenv("HOME");
  return std::string(home && *home ? home : "/tmp") + "/.local/share/goalmere";
}

}  // namespace places
