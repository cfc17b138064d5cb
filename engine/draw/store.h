#pragma once
#include <string>

#include "engine/draw/picture.h"

// Where a picture's pixels come from, as often as the hardware needs them.
struct Picture::Source {
  std::string path;   // a file; with "frame" only a part of it
  std::string bytes;  // an encoded picture in memory
  Pixels pixels;
  Rect frame;  // of no size: the whole picture
  bool read(Pixels& out) const;
};

struct PictureStore {
  static void add(const Picture* picture);
  static void remove(const Picture* picture);
  static void forgetSpots();  // the hardware has none of them any more
  static void afterFrame();
};
