#pragma once
#include <string>

#include "engine/draw/picture.h"

// Where a picture's pixels come from, as often as the hardware needs them.
struct Picture::Source {
  std::string path;  // a file; with "frame" only a part of it
  Pixels pixels;
  Rect frame;          // of no size: the whole picture
  bool drawn = false;  // into: has a page of its own, "pixels" are what was last read back
  bool read(Pixels& out) const;
};

// Copies for drawing at less than half the size, where a picture would else lose lines: a half, a quarter, an eighth.
struct Picture::Reduced {
  static constexpr int kLevels = 3;
  Spot spots[kLevels];
  int wanted = 0;      // for how many frames running
  unsigned frame = 0;  // the last of them
};

// All pictures that there are.
struct PictureStore {
  static int count();
  static void forgetSpots();  // the hardware has none of them any more
  static void afterFrame();
  static Ref<Picture> drawnInto(int width, int height);
  static Pixels readBack(const Picture& picture);
  static void keepDrawn();

  // None when the frame reaches over the edge.
  static Pixels part(const Pixels& whole, const Rect& frame);
  static bool isOpaque(const Pixels& pixels);

  // What a frame is the first to show is noted while it is drawn once, and read by several threads together.
  static void noteNew(bool on);
  static bool note(const Picture& picture, int level);  // false: it has to be read at once
  static bool readNoted();                              // whether there was anything; ends the noting
  static void noteHeldParts();
  static std::vector<const Picture*> heldParts();  // of any sheet, that are not on the hardware
  static size_t room();                            // bytes, before the hardware is swept
};
