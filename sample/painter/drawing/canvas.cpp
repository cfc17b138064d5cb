/*
 * Builds an SVG image as text. Free functions such as box() and star() give path data, and the
 * drawing methods of Canvas wrap it in elements appended to body_, so what is drawn later covers
 * what came before. Gradients and clip paths go to definitions_ through define(), which returns
 * the address that elements refer to. move(), clip() and their like open a group and return a
 * Group for it. svg() joins definitions and body at the end.
 */
#include "sample/painter/drawing/canvas.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <numbers>

#include "engine/base/text.h"

namespace painter {
namespace {

constexpr std::string_view kFont = "'Noto Sans CJK SC', 'WenQuanYi Micro Hei', sans-serif";

bool isChinese(char32_t sign) { return sign > 0x2E80; }

// Serves for text between tags, where quotes need no escape. Control characters, line breaks among
// them, are dropped; the cast keeps the bytes of UTF-8 characters from being taken for such.
std::string escaped(std::string_view text) {
  std::string out;
  for (char c : text) {
    if (c == '&')
      out += "&amp;";
    else if (c == '<')
      out += "&lt;";
    else if (static_cast<unsigned char>(c) >= ' ')
      out += c;
  }
  return out;
}

void appendAttribute(std::string& out, std::string_view name, double value) {
  out += ' ';
  out += name;
  out += "=\"";
  append(out, value);
  out += '"';
}

// Scales need more than the hundredths of append(): .4567 rounded to .46 would move a point at 640
// by about 2 units.
std::string precise(double number) {
  char text[32];
  return {text, std::to_chars(text, text + sizeof text, number, std::chars_format::fixed, 4).ptr};
}

std::string stopsOf(const Stops& stops) {
  std::string out;
  double index = 0;
  for (const Stop& stop : stops) {
    out += "<stop";
    // A negative place means even spacing by index: three such stops lie at 0, .5 and 1.
    appendAttribute(out, "offset", stop.at >= 0 ? stop.at : index / static_cast<double>(stops.size() - 1));
    out += " stop-color=\"" + Paint(stop.colour).text + '"';
    if (stop.alpha < 1) appendAttribute(out, "stop-opacity", stop.alpha);
    out += "/>";
    ++index;
  }
  return out;
}

}  // namespace

// Mixes each channel by itself: half way from 0x000000 to 0xFF0000 is 127.5, rounded to 0x800000.
// The share must lie between 0 and 1, or a channel could spill into the next.
Colour mix(Colour a, Colour b, double share) {
  Colour out = 0;
  for (int shift : {16, 8, 0}) {
    const double from = a >> shift & 0xFF, to = b >> shift & 0xFF;
    out |= static_cast<Colour>(std::lround(from + (to - from) * share)) << shift;
  }
  return out;
}

static bool endsInNumber(const std::string& path) {
  return !path.empty() && std::isdigit(static_cast<unsigned char>(path.back()));
}

void append(std::string& path, std::string_view command) {
  // Two digits in a row would read as one number, so a space divides them, as before the flags in
  // oval().
  if (!command.empty() && std::isdigit(static_cast<unsigned char>(command.front())) && endsInNumber(path)) path += ' ';
  path += command;
}

// Works on whole hundredths to keep numbers short: 12.5 becomes 1250 and is written "12.5",
// without the last zero. A minus sign divides numbers by itself, so 10 and -5 become "10-5". A
// value such as -.001 rounds to 0 and gets no sign.
void append(std::string& path, double number) {
  const long hundredths = std::lround(number * 100);
  if (hundredths >= 0 && endsInNumber(path)) path += ' ';
  char text[24];
  char* end = text;
  if (hundredths < 0) *end++ = '-';
  const long size = std::labs(hundredths);
  end = std::to_chars(end, text + sizeof text, size / 100).ptr;
  if (size % 100) {
    *end++ = '.';
    *end++ = static_cast<char>('0' + size / 10 % 10);
    if (size % 10) *end++ = static_cast<char>('0' + size % 10);
  }
  path.append(text, end);
}

// The y axis of SVG points down, so degrees run clockwise and -90 is at the top.
Point around(double x, double y, double radius, double degrees) {
  const double angle = degrees * std::numbers::pi / 180;
  return {x + radius * std::cos(angle), y + radius * std::sin(angle)};
}

std::string box(double x, double y, double w, double h, double radius) {
  const double r = std::max(0., std::min({radius, w / 2, h / 2}));
  if (r == 0) return path("M", x, y, "H", x + w, "V", y + h, "H", x, "Z");
  // Control points .4477 of the radius from the corner, and so .5523 from the ends of the curve,
  // bring a cubic curve close to a quarter circle.
  const double k = r * .4477, right = x + w, low = y + h;
  return path("M", x + r, y, "H", right - r, "C", right - k, y, right, y + k, right, y + r, "V", low - r, "C", right,
              low - k, right - k, low, right - r, low, "H", x + r, "C", x + k, low, x, low - k, x, low - r, "V", y + r,
              "C", x, y + k, x + k, y, x + r, y, "Z");
}

std::string oval(double x, double y, double rx, double ry) {
  // Two half arcs, since SVG draws no arc whose start and end are the same point.
  return path("M", x - rx, y, "A", rx, ry, "0 1 1", x + rx, y, "A", rx, ry, "0 1 1", x - rx, y, "Z");
}

std::string polygon(const std::vector<Point>& corners, double rounding) {
  std::string out;
  const size_t count = corners.size();
  for (size_t i = 0; i < count; ++i) {
    const Point corner = corners[i];
    append(out, i ? "L" : "M");
    if (rounding <= 0) {
      append(out, corner.x);
      append(out, corner.y);
      continue;
    }
    const auto towards = [&](Point other) {
      const double length = std::hypot(other.x - corner.x, other.y - corner.y);
      // Half a side is the limit, so the curves of neighbouring corners meet instead of crossing:
      // a side of 10 with rounding 8 gives 5 at each end. Neighbouring corners must not coincide,
      // since the length divides.
      const double share = std::min(rounding, length / 2) / length;
      return Point{corner.x + (other.x - corner.x) * share, corner.y + (other.y - corner.y) * share};
    };
    // Adding count keeps the unsigned index from wrapping at the first corner.
    const Point in = towards(corners[(i + count - 1) % count]), back = towards(corners[(i + 1) % count]);
    out += path(in.x, in.y, "Q", corner.x, corner.y, back.x, back.y);
  }
  return out + "Z";
}

std::string regular(double x, double y, double radius, int corners, double rounding) {
  std::vector<Point> points;
  for (int i = 0; i < corners; ++i) points.push_back(around(x, y, radius, -90 + i * 360. / corners));
  return polygon(points, rounding);
}

std::string star(double x, double y, double radius, double waist, int points, double rounding) {
  std::vector<Point> corners;
  // Outer and inner corners alternate, beginning with an outer one at the top; five points give
  // ten corners, 36 degrees apart.
  for (int i = 0; i < 2 * points; ++i)
    corners.push_back(around(x, y, i % 2 ? radius * waist : radius, -90 + i * 180. / points));
  return polygon(corners, rounding);
}

Paint::Paint(Colour colour) : text("#000000") {
  for (int i = 0; i < 6; ++i) text[static_cast<size_t>(6 - i)] = "0123456789ABCDEF"[colour >> 4 * i & 0xF];
}

std::string Canvas::define(std::string_view element, const std::string& content) {
  // Equal definitions share one element. The lookup enters the key before size() is read, so ids
  // begin at "d1".
  std::string& address = known_[std::string(element) + content];
  if (address.empty()) {
    const std::string id = "d" + std::to_string(known_.size());
    definitions_ += "<" + std::string(element) + " id=\"" + id + "\"" + content + "</" + std::string(element) + ">\n";
    address = "url(#" + id + ")";
  }
  return address;
}

Paint Canvas::linear(double x1, double y1, double x2, double y2, const Stops& stops) {
  // User space makes these the coordinates of the drawing, not shares of the filled shape, so one
  // gradient can run across several paths.
  std::string content = " gradientUnits=\"userSpaceOnUse\"";
  appendAttribute(content, "x1", x1);
  appendAttribute(content, "y1", y1);
  appendAttribute(content, "x2", x2);
  appendAttribute(content, "y2", y2);
  return Paint(define("linearGradient", content + ">" + stopsOf(stops)));
}

Paint Canvas::radial(double x, double y, double radius, const Stops& stops) {
  std::string content = " gradientUnits=\"userSpaceOnUse\"";
  appendAttribute(content, "cx", x);
  appendAttribute(content, "cy", y);
  appendAttribute(content, "r", radius);
  return Paint(define("radialGradient", content + ">" + stopsOf(stops)));
}

void Canvas::fill(const std::string& path, const Paint& paint, double alpha) {
  body_ += "<path d=\"" + path + "\" fill=\"" + paint.text + '"';
  if (alpha < 1) appendAttribute(body_, "fill-opacity", alpha);
  body_ += "/>\n";
}

void Canvas::line(const std::string& path, const Paint& paint, double width, double alpha, Ends ends) {
  body_ += "<path d=\"" + path + "\" fill=\"none\" stroke=\"" + paint.text + '"';
  appendAttribute(body_, "stroke-width", width);
  if (alpha < 1) appendAttribute(body_, "stroke-opacity", alpha);
  if (ends == Ends::Round) body_ += " stroke-linecap=\"round\" stroke-linejoin=\"round\"";
  // With this limit, corners sharper than about 63.5 degrees are cut off flat instead of ending in
  // a long point.
  if (ends == Ends::Mitred) body_ += " stroke-miterlimit=\"1.9\"";
  if (ends == Ends::Square) body_ += " stroke-linecap=\"square\"";
  body_ += "/>\n";
}

void Canvas::edged(const std::string& path, const Paint& paint, double width, Colour edge) {
  body_ += "<path d=\"" + path + "\" fill=\"" + paint.text + "\" stroke=\"" + Paint(edge).text + '"';
  appendAttribute(body_, "stroke-width", width);
  body_ += " stroke-linejoin=\"round\"/>\n";
}

void Canvas::shadow(const std::string& path, double down, double spread, double alpha, int steps) {
  const Group lower = move(0, down);
  // Strokes of growing width overlap most near the path, so the shadow fades outwards: spread 6 in
  // 3 steps gives widths 4, 8 and 12, of which half lies outside.
  for (int i = 1; i <= steps; ++i) line(path, 0x040D15, spread * 2 * i / steps, alpha / steps);
  fill(path, 0x040D15, alpha);
}

void Canvas::text(double x, double y, std::string_view text, double size, const Letters& letters) {
  std::string start = "<text";
  appendAttribute(start, "x", x);
  // y is the middle of the letters, while SVG wants the baseline: at size 50 it lies 18 lower.
  appendAttribute(start, "y", y + size * .36);
  appendAttribute(start, "font-size", size);
  if (letters.side == Side::Middle) start += " text-anchor=\"middle\"";
  if (letters.side == Side::Right) start += " text-anchor=\"end\"";
  const std::string end = ">" + escaped(text) + "</text>\n";
  const auto put = [&](const std::string& paint, double stroke) {
    body_ += start + " fill=\"" + paint + '"';
    if (stroke > 0) {
      body_ += " stroke=\"" + paint + "\" stroke-linejoin=\"round\"";
      appendAttribute(body_, "stroke-width", stroke);
    }
    body_ += end;
  };
  // The outline goes first, since its stroke would cover the letters otherwise. A negative colour
  // means no outline.
  if (letters.outline >= 0) put(Paint(static_cast<Colour>(letters.outline)).text, size * letters.outlineWidth);
  const std::u32string signs = codePoints(text);
  // Chinese characters have many strokes, so they are drawn less bold
  const bool dense = std::any_of(signs.begin(), signs.end(), isChinese);
  put(letters.fill.text, size * letters.bold * (dense ? .6 : 1));
}

// Estimates from rough shares of the size, without the font: "A 1" at size 20 gives (.64 + .28 +
// .64) * 20 = 31.2.
double Canvas::widthOf(std::string_view text, double size) {
  double width = 0;
  for (char32_t sign : codePoints(text))
    width += isChinese(sign)                                                          ? 1
             : std::u32string_view(U" .,:!|").find(sign) != std::u32string_view::npos ? .28
             : sign < 'a'                                                             ? .64
                                                                                      : .56;
  return width * size;
}

double Canvas::fitted(std::string_view text, double size, double room) {
  const double width = widthOf(text, size);
  // The estimated width is proportional to the size, so one step is enough: 200 wide at size 20 in
  // a room of 150 gives size 15.
  return width > room ? size * room / width : size;
}

Canvas::Group Canvas::transform(const std::string& transformation) {
  body_ += "<g transform=\"" + transformation + "\">\n";
  return Group(*this);
}

// SVG applies the parts from right to left: a point is scaled, then turned, then moved, so x and y
// are not scaled themselves.
Canvas::Group Canvas::move(double x, double y, double scale, double turn) {
  std::string out = path("translate(", x, y, ")");
  if (turn != 0) out += path("rotate(", turn, ")");
  if (scale != 1) out += "scale(" + precise(scale) + ")";
  return transform(out);
}

Canvas::Group Canvas::stretch(double x, double y) { return transform("scale(" + precise(x) + " " + precise(y) + ")"); }

Canvas::Group Canvas::slant(double x, double y, double degrees) {
  return transform(path("translate(", x, y, ")skewX(", degrees, ")"));
}

Canvas::Group Canvas::clip(const std::string& path) {
  body_ += "<g clip-path=\"" + define("clipPath", "><path d=\"" + path + "\"/>") + "\">\n";
  return Group(*this);
}

// Fades the group as a whole, so overlapping shapes in it do not show through each other, as they
// would with an alpha each.
Canvas::Group Canvas::fade(double alpha) {
  body_ += "<g";
  appendAttribute(body_, "opacity", alpha);
  body_ += ">\n";
  return Group(*this);
}

std::string Canvas::svg() const {
  std::string out = "<svg xmlns=\"http://www.w3.org/2000/svg\"";
  appendAttribute(out, "width", width_);
  appendAttribute(out, "height", height_);
  out += " font-family=\"" + std::string(kFont) + "\">\n<defs>\n" + definitions_ + "</defs>\n" + body_ + "</svg>\n";
  return out;
}

}  // namespace painter
