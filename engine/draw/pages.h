#pragma once
#include <cstdint>
#include <vector>

// Where pixels are in the memory of the graphics hardware. A page is a texture; a shared page is a texture atlas. Only
// the pictures, the fonts and the canvas use this file.
struct Spot {
  int page = -1;  // -1: not on the hardware
  int x = 0, y = 0;
  explicit operator bool() const { return page >= 0; }
};

// Divides a page into shelves, and each shelf into spans, for pictures of different sizes ("shelf packing"). Free spans
// beside each other are joined again, and so are empty shelves.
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

enum class Kind : uint8_t { Picture, Glyphs };  // Picture: four bytes per pixel. Glyphs: two, for whiteness and opacity

struct Page {
  unsigned texture = 0;  // 0 without graphics hardware
  int width = 0, height = 0;
  float perPixelX = 0, perPixelY = 0;
  Kind kind = Kind::Picture;
  bool used = false;
  Shelves shelves{0, 0};  // without size: the page belongs to one picture
  bool shared = false;
  unsigned batch = 0;  // the last batch that used the page; "unit" is its index there
  int unit = 0;
};

void open(bool hardware);
void close();
bool onHardware();
void lost();         // the hardware has lost everything; earlier spots are invalid
Page& at(int page);  // valid until put() or target() is called, which may create a page
int largest();       // longest possible side of a texture

// Copies pixels to the hardware, rows from the top. The border pixels of a picture are repeated around it, so that its
// neighbours on the page never show through.
Spot put(int width, int height, const uint8_t* bytes, Kind kind);
void write(const Spot& spot, int width, int height, const uint8_t* bytes);
// Frees the space after the current frame.
void release(const Spot& spot, int width, int height);
void afterFrame();
// Creates a page for one picture that can be drawn into.
Spot target(int width, int height, const uint8_t* bytes);
// Copies pixels back from the hardware, in the order in which they are in the texture.
bool read(const Spot& spot, int width, int height, uint8_t* bytes);

inline unsigned frame = 0;
inline unsigned frameNumber() { return frame; }
int loads();  // number of textures, and parts of them, written since the program started
size_t bytes();
size_t mostBytes();  // the most since the program started
size_t glyphBytes();

}  // namespace pages
