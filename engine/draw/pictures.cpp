#include <algorithm>
#include <cstdio>
#include <fstream>
#include <unordered_map>
#include <unordered_set>

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/propertylist.h"
#include "engine/draw/store.h"

namespace {

constexpr size_t kMuch = 128 << 20;  // bytes
constexpr unsigned kLongAgo = 600;   // frames

struct Frame {
  std::string sheet;
  Rect area;
};
template <class T>
using ByName = std::unordered_map<std::string, T, TextHash, std::equal_to<>>;

struct State {
  ByName<Ref<Picture>> byName;
  ByName<Frame> frames;
  std::unordered_set<const Picture*> all;
  // The last sheet that was read: its frames are mostly wanted together.
  std::string sheetPath;
  Pixels sheet;
};
State& state() {
  static State& one = *new State;  // pictures can outlive everything else
  return one;
}

bool part(const Pixels& whole, const Rect& frame, Pixels& out) {
  const int x = static_cast<int>(frame.x), y = static_cast<int>(frame.y);
  out.width = static_cast<int>(frame.width), out.height = static_cast<int>(frame.height);
  if (x + out.width > whole.width || y + out.height > whole.height) return false;
  const size_t row = static_cast<size_t>(out.width) * 4;
  out.bytes.resize(row * static_cast<size_t>(out.height));
  for (int i = 0; i < out.height; ++i)
    std::copy_n(whole.bytes.data() + (static_cast<size_t>(y + i) * whole.width + x) * 4, row,
                out.bytes.data() + static_cast<size_t>(i) * row);
  return true;
}

bool sizeOf(const std::string& path, int& width, int& height) {
  std::ifstream in(path, std::ios::binary);
  std::string head(24, '\0');
  in.read(head.data(), 24);
  if (pictures::readSize(head, width, height)) return true;
  const auto whole = files::readPath(path);
  return whole && pictures::readSize(*whole, width, height);
}

}  // namespace

bool Picture::Source::read(Pixels& out) const {
  if (!pixels.bytes.empty()) {
    out = pixels;
    return true;
  }
  if (path.empty()) return pictures::decode(bytes, out);
  State& s = state();
  if (frame.width <= 0 || s.sheetPath != path) {
    const auto file = files::readPath(path);
    if (!file || !pictures::decode(*file, out)) return false;
    if (frame.width <= 0) return true;
    s.sheetPath = path, s.sheet = std::move(out);
  }
  return part(s.sheet, frame, out);
}

Picture::Picture(std::string name, int width, int height, std::unique_ptr<Source> source)
    : name_(std::move(name)), width_(width), height_(height), source_(std::move(source)) {
  state().all.insert(this);
}

Picture::~Picture() {
  pages::release(spot_, width_, height_);
  state().all.erase(this);
}

void Picture::place() const {
  if (broken_) return;
  if (source_->drawn) {
    spot_ = pages::target(width_, height_, source_->pixels.bytes.data());
    return;
  }
  Pixels pixels;
  if (!pages::onHardware()) {
    spot_ = pages::put(width_, height_, nullptr, pages::Kind::Picture);
  } else if (std::max(width_, height_) <= pages::largest() && source_->read(pixels) && pixels.width == width_ &&
             pixels.height == height_) {
    spot_ = pages::put(width_, height_, pixels.bytes.data(), pages::Kind::Picture);
    opaque_ = true;
    for (size_t i = 3; opaque_ && i < pixels.bytes.size(); i += 4) opaque_ = pixels.bytes[i] == 255;
  } else {
    broken_ = true;
    logWarnOnce("broken picture: " + name_);
  }
}

void Picture::replace(const Pixels& pixels) {
  if (pixels.width != width_ || pixels.height != height_) return;
  *source_ = Source{};
  source_->pixels = pixels;
  seen_.clear();
  broken_ = false;
  pages::release(spot_, width_, height_);
  spot_ = {};
}

bool Picture::isOpaqueAt(int x, int y) const {
  if (x < 0 || y < 0 || x >= width_ || y >= height_) return false;
  if (seen_.empty()) {
    Pixels pixels;
    const bool fine = source_->read(pixels) && pixels.width == width_ && pixels.height == height_;
    seen_.resize(static_cast<size_t>(width_) * height_, true);
    for (size_t i = 0; fine && i < seen_.size(); ++i) seen_[i] = pixels.bytes[i * 4 + 3] > 24;
  }
  return seen_[static_cast<size_t>(y) * width_ + x];
}

void PictureStore::forgetSpots() {
  for (const Picture* picture : state().all) picture->spot_ = {};
}
Ref<Picture> PictureStore::drawnInto(int width, int height) {
  auto source = std::make_unique<Picture::Source>();
  source->drawn = true;
  source->pixels = {width, height, std::vector<uint8_t>(static_cast<size_t>(width) * height * 4)};
  return make<Picture>("", width, height, std::move(source));
}
Pixels PictureStore::readBack(const Picture& picture) {
  Pixels& pixels = picture.source_->pixels;
  pages::read(picture.spot_, pixels.width, pixels.height, pixels.bytes.data());
  return pixels;
}
void PictureStore::keepDrawn() {
  for (const Picture* picture : state().all)
    if (picture->source_->drawn) readBack(*picture);
}

// When much lies on the hardware, what nobody uses goes, and what was not drawn for a while is read again when it is.
void PictureStore::afterFrame() {
  State& s = state();
  s.sheetPath.clear(), s.sheet = {};
  if (pages::bytes() < kMuch || pages::frameNumber() % 60 != 0) return;
  pictures::dropUnused();
  for (const Picture* picture : s.all)
    if (picture->spot_ && !picture->source_->drawn && pages::frameNumber() - picture->drawn_ > kLongAgo) {
      pages::release(picture->spot_, picture->width_, picture->height_);
      picture->spot_ = {};
    }
}

namespace pictures {

Ref<Picture> load(std::string_view name) {
  if (name.empty()) return {};
  State& s = state();
  if (auto known = s.byName.find(name); known != s.byName.end()) return known->second;
  auto source = std::make_unique<Picture::Source>();
  int width = 0, height = 0;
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

Ref<Picture> fromBytes(std::string_view file) {
  int width, height;
  if (!readSize(file, width, height)) return {};
  auto source = std::make_unique<Picture::Source>();
  source->bytes = file;
  return make<Picture>("", width, height, std::move(source));
}

Ref<Picture> fromPixels(const Pixels& pixels) {
  if (pixels.width <= 0 || pixels.height <= 0 ||
      pixels.bytes.size() != static_cast<size_t>(pixels.width) * static_cast<size_t>(pixels.height) * 4)
    return {};
  auto source = std::make_unique<Picture::Source>();
  source->pixels = pixels;
  return make<Picture>("", pixels.width, pixels.height, std::move(source));
}

// A sheet is a property list: "picture" names its file (else the one beside it that ends in ".png"), "frames" gives a
// name and "x y width height" in pixels from the upper left corner.
void addSheet(std::string_view plist) {
  const Json::Value sheet = readPropertyList(plist);
  std::string file = text(sheet, "picture");
  if (file.empty()) file = std::string(plist.substr(0, plist.rfind('.'))) + ".png";
  const Json::Value& frames = member(sheet, "frames");
  if (!frames.isObject()) return logInfo("no sheet: %s", plist);
  for (const std::string& name : frames.getMemberNames()) {
    int x, y, w, h;
    if (std::sscanf(text(frames[name]).c_str(), "%d %d %d %d", &x, &y, &w, &h) != 4 || x < 0 || y < 0 || w <= 0 ||
        h <= 0 || x > 16384 || y > 16384 || w > 16384 || h > 16384) {
      logWarnOnce("broken frame " + name + " in " + std::string(plist));
      continue;
    }
    state().frames[name] = {
        file, Rect{static_cast<float>(x), static_cast<float>(y), static_cast<float>(w), static_cast<float>(h)}};
    state().byName.erase(name);
  }
}

void removeSheet(std::string_view plist) {
  const Json::Value sheet = readPropertyList(plist);
  const Json::Value& frames = member(sheet, "frames");
  if (!frames.isObject()) return;
  for (const std::string& name : frames.getMemberNames()) {
    state().frames.erase(name);
    state().byName.erase(name);
  }
}

bool hasFrame(std::string_view frame) { return state().frames.find(frame) != state().frames.end(); }

void dropUnused() {
  std::erase_if(state().byName, [](const auto& entry) { return entry.second->keepers() == 1; });
}
int count() { return static_cast<int>(state().all.size()); }
size_t bytesHeld() { return pages::bytes(); }

}  // namespace pictures
