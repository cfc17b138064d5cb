#pragma once
#include <cstddef>
#include <cstdint>

#include "engine/draw/picture.h"

// A corner of a quad, as the shader programs read it. A "page" is a texture (pages.h).
struct Vertex {
  float x, y, u, v;
  uint32_t color;  // red in the lowest byte, multiplied by its opacity
  uint8_t unit;    // which of the bound pages; kNoPage: a plain colour without picture
  uint8_t grey;
  uint8_t spare[2];
};

// Collects quads until they are sent to the graphics hardware, and has the shader programs that draw them. Only the
// canvas uses it.
namespace batch {

constexpr int kUnits = 8, kNoPage = 15;
constexpr size_t kMostQuads = 16384;

void open(bool hardware);
void close();
void lost();

// Sets how points of the window are converted to the coordinates of the hardware, which are -1 to 1: (x, y) -> (x *
// scaleX + x0, y * scaleY + y0).
void setView(float scaleX, float scaleY, float x0, float y0);
// Returns room for four corners, which must be written before the next call. Page -1: no picture.
Vertex* addQuad(int page, uint8_t& unit);
void flush();
void dropWaiting();       // for when something opaque covers the whole window
void setSilent(bool on);  // "true": nothing is sent, since the frame will be drawn again

// How the following quads are drawn.
struct Mode {
  enum class Blend : uint8_t { Cover, Add, Erase };
  Blend blend = Blend::Cover;
  bool paints = true;  // false: only changes the mask
  int mask = 0;        // draws only where the mask has this value; 0: everywhere
  int change = 0;      // added to the mask where something is drawn
  float cut = 0;       // leaves out pixels with less opacity
  bool operator==(const Mode&) const = default;
};
void setMode(const Mode& mode);
const Mode& mode();

// Draws into a page instead of the frame. Without graphics hardware the processor fills the shapes in "pixels", as if
// every picture were white and opaque: that is enough to see what was covered or erased.
void setTarget(unsigned texture, Pixels& pixels);
void leaveTarget();

int drawCalls();  // since the program started
int quads();

}  // namespace batch
