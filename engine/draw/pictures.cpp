/*
 * Turns names into pictures through two tables: one of pictures already loaded, one of frames that
 * sheets have defined. load asks the first, then the second, and only then looks for a file of
 * that name. addSheet and removeSheet also take the names they change out of the first table, so
 * that the next load follows the new definition. Pixels aren't decoded here; a new picture only
 * gets its source and its size.
 */
#include <algorithm>
#include <cstdio>
#include <fstream>
#include <unordered_map>
#include <utility>

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/propertylist.h"
#include "engine/draw/bitmapfont.h"
#include "engine/draw/store.h"

namespace {

struct Frame {
  std::string sheet;
  Rect area;
};
template <class T>
using ByName = std::unordered_map<std::string, T, TextHash, std::equal_to<>>;

struct State {
  ByName<Ref<Picture>> byName;
  ByName<Frame> frames;
  int version = 0;  // state of the files when the pictures were read (files::changedSince)
};
State& state() {
  static State& one = *new State;  // never deleted, since pictures may outlive static objects
  return one;
}

// The first 24 bytes hold the size of a PNG. In a JPEG it can come later, so the whole file is
// read if they aren't enough.
bool sizeOf(const std::string& path, int& width, int& height) {
  std::ifstream in(path, std::ios::binary);
  std::string head(24, '\0');
  in.read(head.data(), 24);
  if (pictures::readSize(head, width, height)) return true;
  const auto whole = files::readPath(path);
  return whole && pictures::readSize(*whole, width, height);
}

}  // namespace

namespace pictures {

Ref<Picture> load(std::string_view name) {
  if (name.empty()) return {};
  State& s = state();
  // This gives up only the table's own references. Pictures held elsewhere live on, and the next
  // load of their names makes new objects.
  if (files::changedSince(s.version)) s.byName.clear();
  if (auto known = s.byName.find(name); known != s.byName.end()) return known->second;
  auto source = std::make_unique<Picture::Source>();
  int width = 0, height = 0;
  // A frame hides a file of the same name. Its size comes from the sheet, so the picture file
  // isn't opened here.
  if (auto frame = s.frames.find(name); frame != s.frames.end()) {
    source->path = files::find(frame->second.sheet);
    source->frame = frame->second.area;
    width = static_cast<int>(source->frame.width), height = static_cast<int>(source->frame.height);
  } else {
    source->path = files::find(name);
    if (!source->path.empty() && !sizeOf(source->path, width, height)) {
      logWarnOnce("broken picture: " + std::string(name));
      return {};
    }
  }
  if (source->path.empty()) {
    logWarnOnce("no picture: " + std::string(name));
    return {};
  }
  auto picture = make<Picture>(std::string(name), width, height, std::move(source));
  s.byName.emplace(name, picture);
  return picture;
}

Ref<Picture> fromPixels(const Pixels& pixels) {
  // A picture of 2 by 3 needs exactly 24 bytes. The factors are widened first, so that the product
  // can't overflow an int.
  if (pixels.width <= 0 || pixels.height <= 0 ||
      pixels.bytes.size() != static_cast<size_t>(pixels.width) * static_cast<size_t>(pixels.height) * 4)
    return {};
  auto source = std::make_unique<Picture::Source>();
  source->pixels = pixels;
  return make<Picture>("", pixels.width, pixels.height, std::move(source));
}

// A sheet is a property list. "picture" is the name of its picture file; without it, that is the name of the list with
// ".png". "frames" has the name of each frame, and its "x y width height" in pixels from the upper left corner.
void addSheet(std::string_view plist) {
  const Json::Value sheet = readPropertyList(plist);
  std::string file = text(sheet, "picture");
  // "ui.plist" gives "ui.png". A name without a dot is kept whole, since substr then gets npos as
  // its length.
  if (file.empty()) file = std::string(plist.substr(0, plist.rfind('.'))) + ".png";
  const Json::Value& frames = member(sheet, "frames");
  if (!frames.isObject() && files::find(plist).empty()) return logInfo("no sprite sheet: %s", plist);
  if (!frames.isObject()) return logWarnOnce("broken sprite sheet: " + std::string(plist));
  for (const std::string& name : frames.getMemberNames()) {
    int x, y, w, h;
    if (std::sscanf(text(frames[name]).c_str(), "%d %d %d %d", &x, &y, &w, &h) != 4 || x < 0 || y < 0 || w <= 0 ||
        h <= 0 || x > 16384 || y > 16384 || w > 16384 || h > 16384) {
      logWarnOnce("broken frame " + name + " in " + std::string(plist));
      continue;
    }
    state().frames[name] = {
        file, Rect{static_cast<float>(x), static_cast<float>(y), static_cast<float>(w), static_cast<float>(h)}};
    // Without this, load would go on returning the picture made from the earlier definition.
    state().byName.erase(name);
  }
}

void removeSheet(std::string_view plist) {
  // The names to remove come from reading the list again, so it must still be readable when this
  // is called.
  const Json::Value sheet = readPropertyList(plist);
  const Json::Value& frames = member(sheet, "frames");
  if (!frames.isObject()) return;
  for (const std::string& name : frames.getMemberNames()) {
    state().frames.erase(name);
    state().byName.erase(name);
  }
}

void dropUnused() {
  // Fonts go first, because one that is dropped can release a picture that then has no other user.
  BitmapFont::dropUnused();
  // A count of 1 means that only this table holds the picture.
  std::erase_if(state().byName, [](const auto& entry) { return entry.second->keepers() == 1; });
}
int count() { return PictureStore::count(); }
size_t bytesHeld() { return pages::bytes(); }

}  // namespace pictures
