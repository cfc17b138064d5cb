#pragma once
#include <cstdint>
#include <span>
#include <vector>

#include "engine/draw/picture.h"
#include "engine/scene/geometry.h"

struct Spot;

// Draws pictures, texts and shapes. Nodes get it in draw(), and use their own coordinates. It collects quads in drawing
// order, and sends them to the graphics hardware together while their pictures are on few pages (textures). Shade,
// blending and clipping do not separate them.
class Canvas {
 public:
  enum class Shade : uint8_t { Tinted, Plain, Grey };  // Plain ignores tint and opacity
  enum class Blend : uint8_t { Normal, Add };

  void setTransform(const Transform& toWindow) { transform_ = based_ ? base_ * toWindow : toWindow; }
  const Transform& transform() const { return transform_; }

  // Draws a part of a picture (in pixels from its upper left corner) into a rectangle.
  void picture(const Picture& picture, const Rect& part, const Rect& to, Color tint, Shade shade = Shade::Tinted,
               Blend blend = Blend::Normal, bool flipX = false, bool flipY = false);
  void picture(const Picture& picture, const Rect& to, Color tint, Shade shade = Shade::Tinted);
  // Stretches the middle of a picture, while its corners keep their size. "middle" is in pixels from the part's upper
  // left corner; empty: equal thirds.
  void nineSlice(const Picture& picture, const Rect& part, const Rect& middle, const Rect& area, Color tint,
                 Shade shade = Shade::Tinted);
  // Draws the sector of a picture between two angles. They are shares of a full turn, clockwise from the top.
  void pie(const Picture& picture, const Rect& to, float from, float until, Color tint);
  // Draws pixels of a page; "part" is counted from the page's upper left corner.
  void pixels(const Spot& spot, const Rect& part, const Rect& to, Color tint, Shade shade = Shade::Tinted,
              Blend blend = Blend::Normal);
  void fill(const Rect& area, Color color);
  void fan(std::span<const Vec> corners, Color color);        // a filled convex polygon
  void triangles(std::span<const Vec> corners, Color color);  // three corners each, with hard edges
  // Draws a border of one pixel that fades out around a polygon, if that has slanted edges.
  void softEdge(std::span<const Vec> corners, Color color);
  void line(Vec from, Vec to, float width, Color color);

  // Cuts off everything outside an area of the window until unclip() is called. Inside another clip() only the common
  // area stays visible.
  void clip(const Rect& window);
  void unclip();

  // ---- masks. What is drawn after makeMask() gives the mask its shape; its colours do not matter. What is drawn after
  // useMask() is visible only inside the shape or, if "inverted", only outside. dropMask() ends the mask. Masks can be
  // used inside masks.
  void makeMask(bool inverted, float threshold);
  void useMask();
  void dropMask();
  // Draws nodes from elsewhere, in or outside of the scene tree, as if they were children of a node with this
  // transform. Returns the previous space for leaveSpace().
  Transform enterSpace(const Transform& space);
  void leaveSpace(const Transform& before) { base_ = before, based_ = base_ != Transform{}; }

  // ---- drawing into a picture, until drawIntoFrame() is called. The coordinates are points of the picture.
  enum class Into : uint8_t { Cover, Add, Erase };
  void drawInto(const Picture& picture, Into how);
  void drawIntoFrame();

  float pixelsPerPoint() const { return pixelsPerPoint_; }  // of the frame, or of the picture that is drawn into

  // ---- frames: called by the stage
  void begin(int left, int low, int frameWidth, int frameHeight, Size window);
  // Returns whether the frame has to be drawn once more, because pictures that are new in it have only been loaded now.
  bool again();
  void end();

  struct Counts {
    int drawCalls = 0, quads = 0, textureLoads = 0;
  };
  Counts counts() const;  // of the current frame so far, or of the last one

 private:
  struct Corner;
  void start();
  void fillFan(std::span<const Vec> corners, Color color);
  void quad(const Corner (&corners)[4], int page, Shade shade);
  void cut(const Corner (&corners)[4], int page, Shade shade);
  uint32_t shaded(Color tint, Shade shade, Blend blend) const;
  void markAll(int mask, int change);
  bool coversAll(const Rect& area) const;
  Rect onPixels(const Rect& area) const;

  Transform transform_, base_;
  bool based_ = false;
  bool shapes_ = false;  // draws everything in white, since only the shapes matter
  bool inverted_ = false;
  int masks_ = 0;  // number of masks in use, one inside the other
  Rect clip_, window_;
  std::vector<Rect> clips_;
  float pixelsPerPoint_ = 1;
  struct Frame {  // restored after drawing into a picture
    Transform transform, base;
    Rect clip, window;
    std::vector<Rect> clips;
    float pixelsPerPoint;
    int masks;
  };
  Frame frame_;
};

namespace graphics {

Canvas& canvas();
// Null: does everything except for the calls of the hardware, for tests and benchmarks without pictures.
enum class Device { OpenGl, Null };
void open(Device device);  // OpenGl needs a current context
void keepDrawn();          // called before the program leaves the screen: saves the pictures that were drawn into
void contextLost();        // everything is copied to the hardware again when it is next drawn
void close();
// Returns the last frame: rows from the top, four bytes per pixel.
std::vector<uint8_t> readFrame(int& width, int& height);

}  // namespace graphics
