#include "sample/painter/pictures.h"

#include <cstdint>
#include <cstdio>

#include "engine/base/log.h"
#include "sample/painter/families/fonts.h"
#include "sample/painter/painter.h"
#include "sample/painter/picture.h"

namespace {

std::string fingerprint(std::string_view text) {
  std::uint64_t hash = 14695981039346656037u;
  for (unsigned char c : text) hash = (hash ^ c) * 1099511628211u;
  char out[17];
  std::snprintf(out, sizeof out, "%016llx", static_cast<unsigned long long>(hash));
  return out;
}

}  // namespace

PaintedPictures::PaintedPictures(const std::string& folder) : folder_(folder + "/") { files::makeFolder(folder); }

bool PaintedPictures::has(std::string_view name) { return painter::isFont(name) || painter::knows(name); }

std::string PaintedPictures::make(std::string_view name) {
  const bool font = painter::isFont(name);
  const std::string content = font ? painter::fontText(name) : painter::svg(name);
  if (content.empty()) return "";
  if (const auto picture = painter::find(name); picture && !picture->listed && !painter::isFontPage(name))
    logInfo("%s%s", kPlaceholder, name);
  const std::string path = folder_ + fingerprint(content) + (font ? ".fnt" : name.ends_with(".jpg") ? ".jpg" : ".png");
  if (files::isFile(path)) return path;
  const std::string bytes = font ? content : painter::render(content, name);
  return !bytes.empty() && files::writePath(path, bytes) ? path : "";
}
