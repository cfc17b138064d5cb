#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/object.h"
#include "engine/draw/pages.h"
#include "engine/scene/geometry.h"

// Decoded pixels: four bytes each, rows from the top, colour multiplied by its opacity.
struct Pixels {
  int width = 0, height = 0;
  std::vector<uint8_t> bytes;
};

// A picture in memory, wherever it lies on the hardware: small ones share pages, so that they are drawn together.
// Pictures are kept by name while anybody uses them, and some time longer. Their pixels are read from their file when
// they are first drawn.
class Picture : public Object {
 public:
  struct Source;
  struct Reduced;
  Picture(std::string name, int width, int height, std::unique_ptr<Source> source);
  ~Picture() override;
  int width() const { return width_; }
  int height() const { return height_; }
  Size size() const { return {static_cast<float>(width_), static_cast<float>(height_)}; }
  const std::string& name() const { return name_; }
  void replace(const Pixels& pixels);  // of the same size

 private:
  friend class Canvas;
  friend struct PictureStore;
  const Spot& spot() const {
    drawn_ = pages::frameNumber();
    if (!spot_) place(0);
    return spot_;
  }
  // For drawing at 1 / 2^level of its size, which it answers, or at its full size (0) as long as there is no such copy.
  const Spot& reduced(int& level) const;
  void place(int level) const;
  void place(const Pixels& pixels, bool opaque, int level) const;
  void reduce(const Pixels& pixels, int level) const;
  void takeOff() const;  // the hardware

  std::string name_;
  int width_ = 0, height_ = 0;
  std::unique_ptr<Source> source_;
  mutable Spot spot_;
  mutable std::unique_ptr<Reduced> reduced_;
  mutable unsigned drawn_ = 0;  // in which frame
  mutable bool broken_ = false, opaque_ = false;
};

namespace pictures {

// By file name, or by a frame's name in a sheet that was added. None when there is no such picture; the log says so
// once.
Ref<Picture> load(std::string_view name);
Ref<Picture> fromPixels(const Pixels& pixels);
bool decode(std::string_view file, Pixels& pixels);  // any thread; false for broken and for absurdly large ones
bool readSize(std::string_view file, int& width, int& height);  // of a PNG or JPEG, by its head

void addSheet(std::string_view plist);  // a property list of frames beside its picture
void removeSheet(std::string_view plist);
void dropUnused();
int count();
size_t bytesHeld();

}  // namespace pictures
