#include "sample/world/world.h"

#include "sample/painter/picture.h"
#include "sample/world/sounds.h"

namespace sample {

World::World(const std::string& folder)
    : files_(folder + "/files/"), sounds_(folder + "/sounds"), pictures_(folder + "/painted") {
  painter::useTable(folder + "/pictures.tsv");
}

// Returns the path of a file, or "". The files are all in one folder, but the game may ask for them with a folder in
// the name.
std::string World::path(std::string_view name) const {
  for (std::string path; !name.empty();) {
    path = files_ + std::string(name);
    if (files::isFile(path)) return path;
    const size_t slash = name.find('/');
    name = slash == std::string_view::npos ? "" : name.substr(slash + 1);
  }
  return "";
}

bool World::has(std::string_view name) { return !path(name).empty() || sounds::has(name) || pictures_.has(name); }

std::string World::make(std::string_view name) {
  if (std::string found = path(name); !found.empty()) return found;
  return sounds::has(name) ? sounds::make(name, sounds_) : pictures_.make(name);
}

}  // namespace sample
