#pragma once
#include <cstddef>
#include <cstdint>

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

int drawCalls();  // so far
int quads();

}  // namespace batch
