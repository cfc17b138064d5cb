#pragma once
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

// Writes a drawing as SVG text. It has only what the pictures need: paths, strokes, gradients, clips and words. y grows
// downwards.
namespace painter {

using Colour = unsigned;  // 0xRRGGBB

Colour mix(Colour a, Colour b, double shareOfB);
inline Colour lite(Colour colour, double share = .25) { return mix(colour, 0xFFFFFF, share); }
inline Colour dark(Colour colour, double share = .3) { return mix(colour, 0x04101A, share); }

// ---- path data

void append(std::string& path, std::string_view command);
void append(std::string& path, double number);

// Joins commands and numbers to path data: path("M", x, y, "H", x + w, "Z").
template <class... Parts>
std::string path(const Parts&... parts) {
  std::string data;
  (append(data, parts), ...);
  return data;
}

struct Point {
  double x, y;
};
// Point on a circle; 0 degrees is to the right, 90 below.
Point around(double x, double y, double radius, double degrees);

std::string box(double x, double y, double w, double h, double radius = 0);
std::string oval(double x, double y, double rx, double ry);
inline std::string disc(double x, double y, double radius) { return oval(x, y, radius, radius); }
std::string polygon(const std::vector<Point>& corners, double rounding = 0);
std::string regular(double x, double y, double radius, int corners, double rounding = 0);  // one corner points up
std::string star(double x, double y, double radius, double waist = .5, int points = 5, double rounding = 0);

// ---- gradients: along a line, or from the centre outwards

struct Stop {
  Stop(Colour colour) : colour(colour) {}  // stops without a position are spaced evenly
  Stop(double at, Colour colour, double alpha = 1) : at(at), colour(colour), alpha(alpha) {}
  double at = -1;
  Colour colour;
  double alpha = 1;
};
using Stops = std::vector<Stop>;

struct Paint {
  Paint(Colour colour);
  explicit Paint(std::string text) : text(std::move(text)) {}
  std::string text;  // value of an SVG attribute
};

// How lines end: Flat and Mitred at the last point, Square half a width behind it. All but Round have sharp corners;
// Mitred cuts off the sharpest.
enum class Ends { Round, Flat, Mitred, Square };
enum class Side { Left, Middle, Right };

struct Letters {
  Paint fill = 0xFFFFFF;
  double bold = .03;         // share of the size
  int outline = -1;          // a colour; below 0: no outline
  double outlineWidth = .2;  // share of the size
  Side side = Side::Middle;  // the part of the text that is at x
};

class Canvas {
 public:
  Canvas(double width, double height) : width_(width), height_(height) {}

  Paint linear(double x1, double y1, double x2, double y2, const Stops& stops);
  Paint down(double top, double bottom, const Stops& stops) { return linear(0, top, 0, bottom, stops); }
  Paint across(double left, double right, const Stops& stops) { return linear(left, 0, right, 0, stops); }
  Paint radial(double x, double y, double radius, const Stops& stops);

  void fill(const std::string& path, const Paint& paint, double alpha = 1);
  void line(const std::string& path, const Paint& paint, double width, double alpha = 1, Ends ends = Ends::Round);
  void edged(const std::string& path, const Paint& paint, double width = 2, Colour edge = 0x040D15);
  void shadow(const std::string& path, double down = 3, double spread = 6, double alpha = .3, int steps = 3);

  // y is the middle of the line.
  void text(double x, double y, std::string_view text, double size, const Letters& letters = {});
  static double widthOf(std::string_view text, double size);
  // Returns the size at which the text fits into the room.
  static double fitted(std::string_view text, double size, double room);

  // While a group exists, everything that is drawn is moved, cut off or faded with it.
  class Group {
   public:
    explicit Group(Canvas& canvas) : canvas_(canvas) {}
    ~Group() { canvas_.body_ += "</g>\n"; }
    Group(const Group&) = delete;
    Group& operator=(const Group&) = delete;

   private:
    Canvas& canvas_;
  };
  [[nodiscard]] Group move(double x, double y, double scale = 1, double turn = 0);
  [[nodiscard]] Group stretch(double x, double y);
  [[nodiscard]] Group slant(double x, double y, double degrees);
  [[nodiscard]] Group clip(const std::string& path);
  [[nodiscard]] Group fade(double alpha);

  std::string svg() const;

 private:
  std::string define(std::string_view element, const std::string& content);
  Group transform(const std::string& transformation);

  double width_, height_;
  std::string definitions_, body_;
  std::unordered_map<std::string, std::string> known_;  // id of each definition, so that equal ones are written once
};

}  // namespace painter
