#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/object.h"
#include "engine/draw/pages.h"
#include "engine/scene/geometry.h"

// Decoded pixels: four bytes each, rows from the top. The colours are multiplied by their opacity.
struct Pixels {
  int width = 0, height = 0;
  std::vector<uint8_t> bytes;
};

// A picture. Its pixels are read from the file when it is first drawn, and are then in the memory of the graphics
// hardware; small pictures share a texture, so that they can be drawn together. Loading the same name again gives the
// same object, as long as it is used and some time longer.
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
  void replace(const Pixels& pixels);  // they must have the same size

 private:
  friend class Canvas;
  friend struct PictureStore;
  const Spot& spot() const {
    drawn_ = pages::frameNumber();
    if (!spot_) place(0);
    return spot_;
  }
  // Returns a mipmap, a copy at 1 / 2^level of the size, which is only made when it is needed. If there is none yet,
  // sets "level" to 0 and returns the picture itself.
  const Spot& reduced(int& level) const;
  void place(int level) const;
  void place(const Pixels& pixels, bool opaque, int level) const;
  void reduce(const Pixels& pixels, int level) const;
  void takeOff() const;  // removes it from the hardware

  std::string name_;
  int width_ = 0, height_ = 0;
  std::unique_ptr<Source> source_;
  mutable Spot spot_;
  mutable std::unique_ptr<Reduced> reduced_;
  mutable unsigned drawn_ = 0;  // the last frame that used it
  mutable bool broken_ = false, opaque_ = false;
};

namespace pictures {

// Finds a picture by its file name, or by the name of its frame in a sheet (addSheet). Returns null if there is none;
// the log has one line about it.
Ref<Picture> load(std::string_view name);
Ref<Picture> fromPixels(const Pixels& pixels);
bool decode(std::string_view file, Pixels& pixels);  // for any thread; false for broken and for huge pictures
bool readSize(std::string_view file, int& width, int& height);  // of a PNG or JPEG, from its first bytes

void addSheet(std::string_view plist);  // a property list that divides one picture file into named frames
void removeSheet(std::string_view plist);
void dropUnused();
int count();
size_t bytesHeld();

}  // namespace pictures
