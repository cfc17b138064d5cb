#include "engine/draw/picture.h"

#include <algorithm>
#include <unordered_set>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/draw/store.h"

namespace {

// Bytes; the rest up to 128 MB is for the pictures that a new screen loads in one frame.
constexpr size_t kMuch = 88 << 20;
constexpr unsigned kBetweenSweeps = 600;  // frames
constexpr int kSteady = 4;  // frames; for how long a picture has to be small before it gets a smaller copy

std::unordered_set<const Picture*>& all() {
  // Never deleted, since pictures may outlive static objects.
  static auto& one = *new std::unordered_set<const Picture*>;
  return one;
}
// The last sheet that was read, since several of its pictures are mostly needed together.
struct Sheet {
  std::string path;
  Pixels pixels;
} sheet;

}  // namespace

Pixels PictureStore::part(const Pixels& whole, const Rect& frame) {
  Pixels out;
  const int x = static_cast<int>(frame.x), y = static_cast<int>(frame.y);
  out.width = static_cast<int>(frame.width), out.height = static_cast<int>(frame.height);
  if (x + out.width > whole.width || y + out.height > whole.height) return {};
  const size_t row = static_cast<size_t>(out.width) * 4;
  out.bytes.resize(row * static_cast<size_t>(out.height));
  for (int i = 0; i < out.height; ++i)
    std::copy_n(whole.bytes.data() + (static_cast<size_t>(y + i) * whole.width + x) * 4, row,
                out.bytes.data() + static_cast<size_t>(i) * row);
  return out;
}

bool PictureStore::isOpaque(const Pixels& pixels) {
  for (size_t i = 3; i < pixels.bytes.size(); i += 4)
    if (pixels.bytes[i] != 255) return false;
  return true;
}

bool Picture::Source::read(Pixels& out) const {
  if (!pixels.bytes.empty()) {
    out = pixels;
    return true;
  }
  if (frame.width <= 0 || sheet.path != path) {
    const auto file = files::readPath(path);
    if (!file || !pictures::decode(*file, out)) return false;
    if (frame.width <= 0) return true;
    sheet = {path, std::move(out)};
  }
  out = PictureStore::part(sheet.pixels, frame);
  return out.width > 0;
}

Picture::Picture(std::string name, int width, int height, std::unique_ptr<Source> source)
    : name_(std::move(name)), width_(width), height_(height), source_(std::move(source)) {
  all().insert(this);
}

Picture::~Picture() {
  takeOff();
  all().erase(this);
}

void Picture::takeOff() const {
  pages::release(spot_, width_, height_);
  spot_ = {};
  if (!reduced_) return;
  for (int i = 0; i < Reduced::kLevels; ++i) {
    const int block = 2 << i;
    pages::release(reduced_->spots[i], (width_ + block - 1) / block, (height_ + block - 1) / block);
  }
  reduced_ = {};
}

void Picture::place(int level) const {
  if (broken_) return;
  if (source_->drawn) {
    spot_ = pages::target(width_, height_, source_->pixels.bytes.data());
    return;
  }
  if (!pages::onHardware()) {
    spot_ = pages::put(width_, height_, nullptr, pages::Kind::Picture);
  } else if (!PictureStore::note(*this, level)) {
    Pixels pixels;
    source_->read(pixels);
    place(pixels, PictureStore::isOpaque(pixels), level);
  }
}

void Picture::place(const Pixels& pixels, bool opaque, int level) const {
  if (pixels.width != width_ || pixels.height != height_ || std::max(width_, height_) > pages::largest()) {
    broken_ = true;
    return logWarnOnce("broken picture: " + name_);
  }
  spot_ = pages::put(width_, height_, pixels.bytes.data(), pages::Kind::Picture);
  opaque_ = opaque;
  if (level > 0) reduce(pixels, level);
}

// Makes a smaller copy: each pixel is the mean of a square block. At the right and lower edge the blocks may be
// incomplete.
void Picture::reduce(const Pixels& from, int level) const {
  const int block = 1 << level, width = (width_ + block - 1) / block, height = (height_ + block - 1) / block;
  std::vector<uint8_t> bytes(static_cast<size_t>(width) * height * 4);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      const int right = std::min((x + 1) * block, width_), low = std::min((y + 1) * block, height_);
      unsigned sum[4] = {};
      for (int i = y * block; i < low; ++i)
        for (int k = x * block; k < right; ++k)
          for (size_t c = 0; c < 4; ++c) sum[c] += from.bytes[(static_cast<size_t>(i) * width_ + k) * 4 + c];
      const auto count = static_cast<unsigned>((right - x * block) * (low - y * block));
      for (size_t c = 0; c < 4; ++c)
        bytes[(static_cast<size_t>(y) * width + x) * 4 + c] = static_cast<uint8_t>((sum[c] + count / 2) / count);
    }
  if (!reduced_) reduced_ = std::make_unique<Reduced>();
  reduced_->spots[level - 1] = pages::put(width, height, bytes.data(), pages::Kind::Picture);
}

const Spot& Picture::reduced(int& level) const {
  const unsigned now = drawn_ = pages::frameNumber();
  if (!spot_) place(level);
  if (!spot_) {
    level = 0;
    return spot_;
  }
  if (reduced_ && reduced_->spots[level - 1]) return reduced_->spots[level - 1];
  // A smaller copy is only made if the picture stays small. One that is just growing needs none.
  if (pages::onHardware() && !source_->drawn && !broken_) {
    if (!reduced_) reduced_ = std::make_unique<Reduced>();
    if (reduced_->frame != now) reduced_->wanted = reduced_->frame + 1 == now ? reduced_->wanted + 1 : 1;
    reduced_->frame = now;
    if (Pixels pixels; reduced_->wanted >= kSteady && source_->read(pixels) && pixels.width == width_) {
      reduce(pixels, level);
      return reduced_->spots[level - 1];
    }
  }
  level = 0;
  return spot_;
}

void Picture::replace(const Pixels& pixels) {
  if (pixels.width != width_ || pixels.height != height_) return;
  *source_ = Source{};
  source_->pixels = pixels;
  broken_ = false;
  takeOff();
}

int PictureStore::count() { return static_cast<int>(all().size()); }

std::vector<const Picture*> PictureStore::heldParts() {
  std::vector<const Picture*> parts;
  for (const Picture* picture : all()) {
    const bool isHeld = picture->keepers() > 1;  // one keeper is the list of pictures by name
    if (isHeld && !picture->spot_ && !picture->broken_ && picture->source_->frame.width > 0) parts.push_back(picture);
  }
  return parts;
}

size_t PictureStore::room() { return kMuch - std::min(kMuch, pages::bytes()); }

void PictureStore::forgetSpots() {
  for (const Picture* picture : all()) picture->spot_ = {}, picture->reduced_ = {};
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
  for (const Picture* picture : all())
    if (picture->source_->drawn) readBack(*picture);
}

// If the pictures take too much memory of the hardware, all are removed from it, which also closes the gaps in shared
// pages. Those that are still shown are read again for the next frame. If a screen really needs so much, the limit is
// raised for a while.
void PictureStore::afterFrame() {
  static size_t most = kMuch;
  static unsigned swept = 0;
  sheet = {};
  const unsigned since = pages::frameNumber() - swept;
  if (since == 1) most = std::max(kMuch, pages::bytes() + kMuch / 4);
  if (since == kBetweenSweeps) most = kMuch;
  if (pages::bytes() <= most) return;
  swept = pages::frameNumber();
  pictures::dropUnused();
  for (const Picture* picture : all())
    if (!picture->source_->drawn) picture->takeOff();
}
