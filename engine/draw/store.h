#pragma once
#include <string>

#include "engine/draw/picture.h"

// Where a picture's pixels come from each time that the hardware needs them.
struct Picture::Source {
  std::string path;  // a file; "frame" is the part of it to use
  Pixels pixels;
  Rect frame;          // without size: the whole picture
  bool drawn = false;  // nodes were drawn into it: it has its own page, and "pixels" are a saved copy of that
  bool read(Pixels& out) const;
};

// Smaller copies for drawing at less than half the size, where the picture itself would lose lines: a half, a quarter,
// an eighth.
struct Picture::Reduced {
  static constexpr int kLevels = 3;
  Spot spots[kLevels];
  int wanted = 0;      // number of frames in a row that could use one
  unsigned frame = 0;  // the last of these frames
};

// Functions for all existing pictures.
struct PictureStore {
  static int count();
  static void forgetSpots();  // called when the graphics hardware has lost all pictures
  static void afterFrame();
  static Ref<Picture> drawnInto(int width, int height);
  static Pixels readBack(const Picture& picture);
  static void keepDrawn();

  // Returns the part inside the frame. The result is empty if the frame extends beyond the edge.
  static Pixels part(const Pixels& whole, const Rect& frame);
  static bool isOpaque(const Pixels& pixels);

  // Pictures that are new in a frame are noted while it is drawn for the first time. Then several threads read them
  // together, and the frame is drawn again.
  static void noteNew(bool on);
  static bool note(const Picture& picture, int level);  // false: the picture has to be read at once
  static bool readNoted();                              // returns whether there was anything to read; ends the noting
  static void noteHeldParts();
  // Pictures from sheets that are in use, but not on the hardware.
  static std::vector<const Picture*> heldParts();
  static size_t room();  // bytes that can be added before all pictures are removed from the hardware
};
