/*
 * Answers a request for a picture or font with the path of a file, painting it if needed. make()
 * draws the name once to learn its fingerprint, which becomes the file name, and remembers that in
 * a map shared by all objects of the class. Later calls go straight to the file.
 */
#include "sample/painter/pictures.h"

#include <cstdint>
#include <cstdio>
#include <unordered_map>
#include <utility>

#include "engine/base/dictionary.h"
#include "engine/base/log.h"
#include "sample/painter/families/fonts.h"
#include "sample/painter/painter.h"
#include "sample/painter/picture.h"

namespace {

std::string fingerprint(std::string_view text) {
  std::uint64_t hash = 14695981039346656037u;
  for (unsigned char c : text) hash = (hash ^ c) * 1099511628211u;
  // 16 hexadecimal digits and the closing zero.
  char out[17];
  std::snprintf(out, sizeof out, "%016llx", static_cast<unsigned long long>(hash));
  return out;
}

// What was found for a name. It is valid until the tables change.
struct Known {
  std::string file;
  bool isPlaceholder;
};
std::unordered_map<std::string, Known, TextHash, std::equal_to<>>& knownNames() {
  static std::unordered_map<std::string, Known, TextHash, std::equal_to<>> known;
  static int changes = 0;
  // Stores the new counter and compares the old one with it, so the map is emptied once after each
  // change of the tables.
  if (std::exchange(changes, painter::tableChanges()) != painter::tableChanges()) known.clear();
  return known;
}

}  // namespace

PaintedPictures::PaintedPictures(const std::string& folder) : folder_(folder + "/") { files::makeFolder(folder); }

bool PaintedPictures::has(std::string_view name) { return painter::isFont(name) || painter::knows(name); }

std::string PaintedPictures::make(std::string_view name) {
  auto& all = knownNames();
  auto known = all.find(name);
  std::string content;
  const auto draw = [&] { content = painter::isFont(name) ? painter::fontText(name) : painter::svg(name); };
  if (known == all.end()) {
    draw();
    if (content.empty()) return "";
    const auto picture = painter::find(name);
    const char* ending = painter::isFont(name) ? ".fnt" : name.ends_with(".jpg") ? ".jpg" : ".png";
    const bool isPlaceholder = picture && !picture->listed && !painter::isFontPage(name);
    // Named after the drawing, not the picture: a changed drawing gets a new file, and names with
    // equal drawings and endings share one.
    known = all.emplace(name, Known{fingerprint(content) + ending, isPlaceholder}).first;
  }
  if (known->second.isPlaceholder) logInfo("%s%s", kPlaceholder, name);
  const std::string path = folder_ + known->second.file;
  if (files::isFile(path)) return path;
  // The name was known but its file is gone, so the drawing has to be made again.
  if (content.empty()) draw();
  const std::string bytes = painter::isFont(name) ? content : painter::render(content, name);
  return !bytes.empty() && files::writePath(path, bytes) ? path : "";
}
