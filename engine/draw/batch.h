#pragma once
#include <cstddef>
#include <cstdint>

#include "engine/draw/picture.h"

// The quads that wait to be sent, and the programs that draw them. Used by the canvas alone.
struct Vertex {
  float x, y, u, v;
  uint32_t color;  // red in the lowest byte, multiplied by its opacity
  uint8_t unit;    // which of the bound pages; kNoPage: none, white
  uint8_t grey;
  uint8_t spare[2];
};

namespace batch {

constexpr int kUnits = 8, kNoPage = 15;
constexpr size_t kMostQuads = 16384;

void open(bool hardware);
void close();
void lost();

// Where points of the window lie on what is drawn to: (x, y) -> (x * scaleX + x0, y * scaleY + y0), -1 to 1.
void setView(float scaleX, float scaleY, float x0, float y0);
Vertex* addQuad(int page, uint8_t& unit);  // room for four corners; page -1: none
void flush();
void dropWaiting();       // something covers it all
void setSilent(bool on);  // while it is, nothing is sent: the frame is drawn again anyway

// How what follows is drawn.
struct Mode {
  enum class Blend : uint8_t { Cover, Add, Erase };
  Blend blend = Blend::Cover;
  bool paints = true;  // false: only marks the mask
  int mask = 0;        // draws only where the mask has this mark; 0: anywhere
  int change = 0;      // what is added to the mark there
  float cut = 0;       // what is less opaque is left out
  bool operator==(const Mode&) const = default;
};
void setMode(const Mode& mode);
const Mode& mode();

// Draws into a page of its own instead of the frame. Without hardware the shapes are filled in the pixels, as if every
// picture were white and opaque, so that what was covered or erased can be read all the same.
void setTarget(unsigned texture, Pixels& pixels);
void leaveTarget();

int drawCalls();  // so far
int quads();

}  // namespace batch
