#pragma once
#include <cstdint>
#include <vector>

// Where pixels lie on the graphics hardware. Only the pictures, the fonts and the canvas know it.
struct Spot {
  int page = -1;  // -1: not there
  int x = 0, y = 0;
  explicit operator bool() const { return page >= 0; }
};

// Room on a page in shelves: free parts of a shelf join again, and so do empty shelves.
class Shelves {
 public:
  Shelves(int width, int height);
  bool take(int width, int height, int& x, int& y);
  void giveBack(int x, int y, int width);
  bool empty() const { return taken_ == 0; }

 private:
  struct Span {
    int x, width;
    bool free;
  };
  struct Shelf {
    int y, height;
    std::vector<Span> spans;
    bool empty() const { return spans.size() == 1 && spans[0].free; }
  };
  int width_, taken_ = 0;
  std::vector<Shelf> shelves_;
};

namespace pages {

enum class Kind : uint8_t { Picture, Glyphs };  // four bytes a pixel; whiteness and opacity

struct Page {
  unsigned texture = 0;  // 0 on the null device
  int width = 0, height = 0;
  float perPixelX = 0, perPixelY = 0;
  Kind kind = Kind::Picture;
  bool used = false;
  Shelves shelves{0, 0};  // of no size: the page belongs to one picture
  bool shared = false;
  unsigned batch = 0;  // the last batch that it was part of, and its place there
  int unit = 0;
};

void open(bool hardware);
void close();
bool onHardware();
void lost();  // the hardware forgot everything; spots given before are void
Page& at(int page);
int largest();  // side of a texture

// Rows from the top. A picture's border pixels are repeated round it, so that neighbours never shine through.
Spot put(int width, int height, const uint8_t* bytes, Kind kind);
void write(const Spot& spot, int width, int height, const uint8_t* bytes);
// The room is free again after the running frame.
void release(const Spot& spot, int width, int height);
void afterFrame();
// A page of its own that can be drawn into.
Spot target(int width, int height, const uint8_t* bytes);
// Rows from the top, if it was drawn with its first row on top.
bool read(const Spot& spot, int width, int height, uint8_t* bytes);

inline unsigned frame = 0;
inline unsigned frameNumber() { return frame; }
int loads();  // textures and parts of them written so far
size_t bytes();
size_t mostBytes();  // at any moment since the start
size_t glyphBytes();

}  // namespace pages
