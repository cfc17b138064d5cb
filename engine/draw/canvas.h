#pragma once
#include <cstdint>
#include <span>
#include <vector>

#include "engine/draw/picture.h"
#include "engine/scene/geometry.h"

struct Spot;

// The one door to the graphics hardware. It gathers quads in drawing order and sends them together as long as picture
// pages allow it; shade, blending and clipping never part them. Nodes get it in draw(); what they give is in their own
// space.
class Canvas {
 public:
  enum class Shade : uint8_t { Tinted, Plain, Grey };  // Plain ignores tint and opacity
  enum class Blend : uint8_t { Normal, Add };

  void setTransform(const Transform& toWindow) { transform_ = based_ ? base_ * toWindow : toWindow; }
  const Transform& transform() const { return transform_; }

  // A part of a picture (pixels from its upper left corner) into a rectangle.
  void picture(const Picture& picture, const Rect& part, const Rect& to, Color tint, Shade shade = Shade::Tinted,
               Blend blend = Blend::Normal, bool flipX = false, bool flipY = false);
  void picture(const Picture& picture, const Rect& to, Color tint, Shade shade = Shade::Tinted);
  // The corners keep their size while the middle stretches. "middle": in pixels from the part's upper left corner;
  // empty: equal thirds.
  void nineSlice(const Picture& picture, const Rect& part, const Rect& middle, const Rect& area, Color tint,
                 Shade shade = Shade::Tinted);
  // The sector of a picture between two shares of a full turn, clockwise from the top.
  void pie(const Picture& picture, const Rect& to, float from, float until, Color tint);
  // Pixels of a page; "part" counts from the page's upper left corner.
  void pixels(const Spot& spot, const Rect& part, const Rect& to, Color tint, Shade shade = Shade::Tinted,
              Blend blend = Blend::Normal);
  void fill(const Rect& area, Color color);
  void fan(std::span<const Vec> corners, Color color);        // a filled convex polygon
  void triangles(std::span<const Vec> corners, Color color);  // three corners each, with hard edges
  // One pixel that fades out round a polygon with slanted edges.
  void softEdge(std::span<const Vec> corners, Color color);
  void line(Vec from, Vec to, float width, Color color);

  // Everything until the matching unclip is cut off outside the window area; clips inside clips cut further.
  void clip(const Rect& window);
  void unclip();

  // ---- masks: what is drawn after makeMask() marks the shape, whatever its colours; what is drawn after useMask()
  // shows only there, or, inverted, everywhere else. Masks inside masks cut further.
  void makeMask(bool inverted, float threshold);
  void useMask();
  void dropMask();
  // Nodes that hang elsewhere, or nowhere, are drawn as if they stood in this space. The answer is the space before.
  Transform enterSpace(const Transform& space);
  void leaveSpace(const Transform& before) { base_ = before, based_ = base_ != Transform{}; }

  // ---- what follows goes into a picture until drawIntoFrame(); its space is the picture's own, in points.
  enum class Into : uint8_t { Cover, Add, Erase };
  void drawInto(const Picture& picture, Into how);
  void drawIntoFrame();

  float pixelsPerPoint() const { return pixelsPerPoint_; }  // of what is drawn to

  // ---- frames; the stage calls these
  void begin(int left, int low, int frameWidth, int frameHeight, Size window);
  // Whether the frame has to be drawn once more: what it is the first to show was only read now.
  bool again();
  void end();

  struct Counts {
    int drawCalls = 0, quads = 0, textureLoads = 0;
  };
  Counts counts() const;  // of the last frame, as far as it is drawn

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
  bool shapes_ = false;  // only shapes count: everything is drawn white
  bool inverted_ = false;
  int masks_ = 0;  // in use, one inside the other
  Rect clip_, window_;
  std::vector<Rect> clips_;
  float pixelsPerPoint_ = 1;
  struct Frame {  // what is taken up again after a picture was drawn into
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
// Null: everything but the hardware calls, for tests and benchmarks without pictures.
enum class Device { OpenGl, Null };
void open(Device device);  // a current context has to be there for OpenGl
void keepDrawn();          // before the program leaves the screen: what was drawn into pictures is read back
void contextLost();        // all that lay on the hardware is made anew when it is next drawn
void close();
// The frame that was drawn last, rows from the top, four bytes a pixel.
std::vector<uint8_t> readFrame(int& width, int& height);

}  // namespace graphics
