/*
 * Draws flags as flat shapes on a field of 90 x 60 units. drawFlag looks the number up in a table
 * that is built once, or makes up a flag if it is not there, then paints the ground, the patches
 * in their order and a shading of folds on top. The small functions before the table return path
 * data, so their results can be joined with + into one patch of a single colour. paintFlag uses
 * drawFlag for a picture that shows nothing but a flag.
 */
#include "sample/painter/families/flags.h"

#include <algorithm>
#include <string>
#include <vector>

#include "sample/painter/drawing/palette.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

constexpr Colour kRed = 0xD8242F, kDeepRed = 0xA8202C, kBlue = 0x1D4FA8, kNavy = 0x14306E, kSky = 0x6CB6E8,
                 kGreen = 0x0F8A4A, kYellow = 0xFFCE1F, kBlack = 0x1B2228;

// Part of a flag, in a field of 90 x 60. Later parts cover earlier ones.
struct Patch {
  Colour colour;
  std::string shape;
};
// The ground fills the whole cloth, so the patches hold only what differs from it. Green with
// white from 30 to 60 and red from 60 to 90 gives three columns from two patches.
struct Flag {
  unsigned icon;  // number of the flag's picture
  Colour ground;
  std::vector<Patch> patches;
};

// Both take two edges, not an edge and a size: rows(20, 40) is the middle third of the field.
std::string rows(double from, double to) { return box(0, from, 90, to - from); }
std::string columns(double from, double to) { return box(from, 0, to - from, 60); }
// The horizontal bar is always in the middle of the height. cross(33, 16) covers 25 to 41 across
// and 22 to 38 down; a second, narrower cross with the same x gives the first one a border.
std::string cross(double x, double width) {  // "x" is the middle of its vertical bar
  return columns(x - width / 2, x + width / 2) + rows(30 - width / 2, 30 + width / 2);
}
// x, y is the centre, and the straight sides end at this height; below it two curves meet in the
// point. A size of 17 at 36, 30 reaches from 21.5 to 38.5 and about 7 to either side. A smaller
// shield with the same centre leaves a border.
std::string shield(double x, double y, double size) {
  const double w = size * .42, h = size / 2;
  return path("M", x - w, y - h, "H", x + w, "V", y, "Q", x + w, y + h * .7, x, y + h, "Q", x - w, y + h * .7, x - w, y,
              "Z");
}
std::string stars(const std::vector<Point>& places, double radius) {
  std::string all;
  for (const Point& place : places) all += star(place.x, place.y, radius, .382);
  return all;
}
// Counting every second square works because a row has an odd number of them: row 0 gets columns
// 0, 2 and 4, and row 1 gets 1 and 3. With an even number per row the squares would form columns
// instead.
std::string checks(double left, double top, double side) {  // the dark squares of a board of five by five
  std::string all;
  for (int i = 0; i < 25; i += 2) all += box(left + i % 5 * side, top + i / 5 * side, side, side);
  return all;
}
// With a height of 60 / 9 the rows begin at about 6.7, 20, 33.3 and 46.7, four stripes among nine.
// The limit is 59 and not 60, so that a rounding error in the sum cannot add a sliver at the lower
// edge.
std::string everyOther(double height) {  // rows of this height with equal gaps; begins with a gap
  std::string all;
  for (double y = height; y < 59; y += 2 * height) all += rows(y, y + height);
  return all;
}

// The points reach 9 units beyond "width", and the edge returns to "width" between them. teeth(26,
// 5) has steps of 12, so its first point is at 35, 6 and the edge is back at 26 at y = 12.
std::string teeth(double width, int count) {  // a field on the left with a jagged right edge
  std::string edge = path("M0 0H", width);
  const double step = 60. / count;
  for (int i = 0; i < count; ++i) edge += path("L", width + 9, (i + .5) * step, "L", width, (i + 1) * step);
  return edge + "H0Z";
}
// The bars lie at right angles to the direction "turn" and 4 units apart along it. They are 14
// long and 2.4 thick.
std::string trigram(double x, double y, double turn) {  // three bars
  std::string all;
  for (const double shift : {-4., 0., 4.}) {
    // "a" and "b" are the two ends of a bar. "thick" is measured from 0, 0, so it is an offset to
    // add and not a place on the flag.
    const Point middle = around(x, y, shift, turn), a = around(middle.x, middle.y, 7, turn + 90),
                b = around(middle.x, middle.y, -7, turn + 90), thick = around(0, 0, 1.2, turn);
    // The corners go around the bar in order; if two were swapped, its sides would cross.
    all += polygon({{a.x - thick.x, a.y - thick.y},
                    {a.x + thick.x, a.y + thick.y},
                    {b.x + thick.x, b.y + thick.y},
                    {b.x - thick.x, b.y - thick.y}});
  }
  return all;
}

// The table is built at the first call and then kept, so references and iterators into it stay
// valid. It is searched by number, so the order of the entries does not matter, but that of the
// patches within one does: a white disc has to come before the smaller one that cuts a crescent
// out of it. Numbers in the gaps, such as 30031, get an invented flag.
const std::vector<Flag>& flags() {
  static const std::vector<Flag> all{
      // China, Brazil, Argentina, Spain, Italy
      {30001, kRed, {{kYellow, star(16, 16, 10, .382) + stars({{31, 6}, {37, 13}, {37, 22}, {31, 29}}, 3.6)}}},
      {30002,
       kGreen,
       {{kYellow, "M45 6L83 30L45 54L7 30Z"},
        {kNavy, disc(45, 30, 13)},
        {kWhite, "M32.6 26C41 24.5 51 27.5 57 34.5L55.5 37C49 30.5 41 28 32 29.4Z"}}},
      {30003, kSky, {{kWhite, rows(20, 40)}, {0xF0A81C, star(45, 30, 8.5, .62, 12)}}},
      {30004,
       kRed,
       {{kYellow, rows(15, 45)}, {kDeepRed, shield(29, 31, 16)}, {0xE8B23A, "M23 21L24.5 17L29 19L33.5 17L35 21Z"}}},
      {30005, kGreen, {{kWhite, columns(30, 60)}, {kRed, columns(60, 90)}}},
      // Germany, France, the Netherlands, Portugal, England
      {30006, kBlack, {{kRed, rows(20, 40)}, {kYellow, rows(40, 60)}}},
      {30007, kBlue, {{kWhite, columns(30, 60)}, {kRed, columns(60, 90)}}},
      {30008, kRed, {{kWhite, rows(20, 40)}, {kBlue, rows(40, 60)}}},
      {30009,
       kGreen,
       {{kRed, columns(36, 90)},
        {kYellow, disc(36, 30, 12)},
        {kRed, shield(36, 30, 17)},
        {kWhite, shield(36, 30, 10)}}},
      {30010, kWhite, {{kRed, cross(45, 12)}}},
      // Norway, Serbia, Egypt, Nigeria, Japan
      {30011, kRed, {{kWhite, cross(33, 16)}, {kNavy, cross(33, 8)}}},
      {30012,
       kRed,
       {{kBlue, rows(20, 40)},
        {kWhite, rows(40, 60)},
        {kWhite, shield(31, 31, 29)},
        {kRed, shield(31, 31, 24)},
        {kWhite, "M29.3 20H32.7V42H29.3ZM21.5 28H40.5V31.4H21.5Z"},
        {kYellow, "M23 16L21.5 8L27 11.5L31 6.5L35 11.5L40.5 8L39 16Z"}}},
      {30013,
       kRed,
       {{kWhite, rows(20, 40)},
        {kBlack, rows(40, 60)},
        {0xC8962A, "M45 22.5L47.5 25L53 23V34L48.5 33L50 38H40L41.5 33L37 34V23L42.5 25Z"}}},
      {30014, kGreen, {{kWhite, columns(30, 60)}}},
      {30015, kWhite, {{kRed, disc(45, 30, 17)}}},
      // Turkey, Belgium, Croatia, Denmark, Switzerland
      {30016,
       kRed,
       {{kWhite, disc(34, 30, 15)},
        {kRed, disc(38, 30, 12)},
        {kWhite,
         "M46 30L51 28.4V23L54.2 27.3L59.3 25.7L56.2 30"
         "L59.3 34.3L54.2 32.7L51 37V31.6Z"}}},
      {30017, kBlack, {{kYellow, columns(30, 60)}, {kRed, columns(60, 90)}}},
      {30018,
       kRed,
       {{kWhite, rows(20, 40)}, {kBlue, rows(40, 60)}, {kWhite, box(32.5, 16, 25, 25)}, {kRed, checks(32.5, 16, 5)}}},
      {30019, kRed, {{kWhite, cross(33, 9)}}},
      {30020, kRed, {{kWhite, "M39 12H51V24H63V36H51V48H39V36H27V24H39Z"}}},
      // Austria, Poland, Czechia, Hungary, Ukraine
      {30021, kRed, {{kWhite, rows(20, 40)}}},
      {30022, kWhite, {{kRed, rows(30, 60)}}},
      {30023, kWhite, {{kRed, rows(30, 60)}, {kBlue, "M0 0L45 30L0 60Z"}}},
      {30024, kRed, {{kWhite, rows(20, 40)}, {kGreen, rows(40, 60)}}},
      {30025, 0x2A72D4, {{kYellow, rows(30, 60)}}},
      // Sweden, Scotland, Wales, Romania, Slovakia
      {30026, 0x1F65B0, {{kYellow, cross(33, 11)}}},
      {30027, 0x1F62B8, {{kWhite, "M0 0H9L45 24L81 0H90V6L54 30L90 54V60H81L45 36L9 60H0V54L36 30L0 6Z"}}},
      {30028,
       kWhite,
       {{kGreen, rows(30, 60)},
        {kRed,
         "M16 24L24 17L29 20L33 25L38 11L44 19L51 9L53 20L62 13L60 25L66 32L73 27L70 20L78 24L76 34L67 40L64 38"
         "L67 49H59L57 40L44 38L42 49H34L36 38L30 34L25 41L19 39L24 32L23 27Z"}}},
      {30029, kBlue, {{kYellow, columns(30, 60)}, {kRed, columns(60, 90)}}},
      {30030,
       kWhite,
       {{kBlue, rows(20, 40)},
        {kRed, rows(40, 60)},
        {kWhite, shield(30, 31, 36)},
        {kRed, shield(30, 31, 31)},
        {kWhite, "M28.3 19H31.7V40H28.3ZM23.5 22.5H36.5V26H23.5ZM21 29H39V32.5H21Z"},
        {kBlue, "M20.5 38Q25 34 30 38Q35 34 39.5 38Q36 43.5 30 46Q24 43.5 20.5 38Z"}}},
      // Uruguay
      {30037,
       kWhite,
       {{0x2F66B5, everyOther(60 / 9.)}, {kWhite, box(0, 0, 33, 100 / 3.)}, {0xF0A81C, star(16, 16.5, 12, .6, 12)}}},
      // Chile, South Korea, Iran, Qatar, Uzbekistan
      {30038, kWhite, {{kRed, rows(30, 60)}, {kBlue, box(0, 0, 30, 30)}, {kWhite, star(15, 15.5, 9, .382)}}},
      {30041,
       kWhite,
       {{kRed, disc(45, 30, 13)},
        {kBlue, "M32 30A6.5 6.5 0 0 1 45 30A6.5 6.5 0 0 0 58 30A13 13 0 0 1 32 30Z"},
        {kBlack, trigram(20, 14, -34) + trigram(70, 14, 34) + trigram(20, 46, 34) + trigram(70, 46, -34)}}},
      {30042,
       0x1F9A50,
       {{kWhite, rows(20, 40)},
        {kRed, rows(40, 60)},
        {kRed, "M45 23L46.4 36.5H43.6ZM39 25Q36 33 43 36.5Q40 31 41.5 26ZM51 25Q54 33 47 36.5Q50 31 48.5 26Z"}}},
      {30043, 0x8A1E41, {{kWhite, teeth(28, 9)}}},
      {30044,
       0x2E9FD0,
       {{kWhite, rows(20, 40)},
        {0x2FA35A, rows(40, 60)},
        {kRed, rows(19, 20.6) + rows(39.4, 41)},
        {kWhite, disc(15, 10, 6.5)},
        {0x2E9FD0, disc(17.5, 10, 5.6)},
        {kWhite, stars({{28, 14}, {34, 14}, {40, 14}, {34, 7}, {40, 7}}, 2.6)}}},
      // the Emirates, Jordan, Thailand, Vietnam, Bahrain, Indonesia
      {30045, kGreen, {{kWhite, rows(20, 40)}, {kBlack, rows(40, 60)}, {kRed, columns(0, 24)}}},
      {30046,
       kBlack,
       {{kWhite, rows(20, 40)}, {kGreen, rows(40, 60)}, {kRed, "M0 0L45 30L0 60Z"}, {kWhite, star(15, 30, 5, .6, 7)}}},
      {30047, kRed, {{kWhite, rows(10, 50)}, {kNavy, rows(20, 40)}}},
      {30048, kRed, {{kYellow, star(45, 31, 17, .382)}}},
      {30049, kRed, {{kWhite, teeth(26, 5)}}},
      {30050, kRed, {{kWhite, rows(30, 60)}}}};
  return all;
}

// Returns a flag for a team that is no country. Its pattern and colours depend on the number.
Flag invented(unsigned number) {
  // The first colour of a row is the ground, the other two are for the patches in this order.
  static constexpr Colour kColours[][3] = {{kBlue, kWhite, kRed},    {kSky, kWhite, kNavy},  {kRed, kYellow, kBlack},
                                           {kGreen, kYellow, kNavy}, {kNavy, kYellow, kRed}, {kBlack, kWhite, kSky}};
  // 30031 leaves a remainder of 1 after division by 6, so its ground is kSky with white and kNavy
  // on it.
  const auto& colours = kColours[number % std::size(kColours)];
  // The patterns use the chosen colours, so they are built anew at each call, all four of them,
  // although only one is returned.
  const std::vector<Patch> patterns[] = {{{colours[1], "M0 60L90 0V60Z"}, {colours[2], "M0 60L90 20V60Z"}},
                                         {{colours[1], rows(22, 38)}, {colours[2], disc(45, 30, 15)}},
                                         {{colours[1], "M0 0L50 30L0 60Z"}, {colours[2], star(17, 30, 10)}},
                                         {{colours[1], columns(34, 56)}, {colours[2], star(45, 30, 14)}}};
  // The pattern is chosen separately from the colours, so that it is not tied to them. The result
  // is used as an index and must stay below the number of patterns.
  return {number, colours[0], patterns[choose(number, std::size(patterns), 2)]};
}

}  // namespace

void drawFlag(Canvas& canvas, double x, double y, double width, unsigned icon) {
  const auto known = std::find_if(flags().begin(), flags().end(), [&](const Flag& flag) { return flag.icon == icon; });
  // A copy, since the invented flag is a temporary value and both cases need the same type.
  const Flag flag = known == flags().end() ? invented(icon) : *known;
  // The field's height is two thirds of its width, so width / 3 is half the height. This takes the
  // centre to the upper left corner: a flag 90 wide at 45, 30 begins at 0, 0 with scale 1.
  const auto placed = canvas.move(x - width / 2, y - width / 3, width / 90);
  const std::string cloth = box(0, 0, 90, 60, 7);
  canvas.edged(cloth, flag.ground, 3);
  // Patches reach to the straight edges of the field, and the clip trims them to the rounded
  // corners. The ground is drawn before it, so that the clip does not cut its outline.
  const auto inside = canvas.clip(cloth);
  for (const Patch& patch : flag.patches) canvas.fill(patch.shape, patch.colour);
  // Faint light and dark bands across the whole cloth look like folds. They come last so that they
  // run over the patches as well; at most .2 opaque, they leave the colours recognisable.
  canvas.fill(
      cloth,
      canvas.across(0, 90, {{0, kWhite, .2}, {.3, kWhite, 0}, {.5, kNight, .16}, {.72, kWhite, .14}, {1, kNight, .2}}));
}

void paintFlag(Canvas& canvas, const Picture& picture) {
  // The size follows from the width alone. The flag is .94 * 2 / 3, or about .63, of the width
  // high, so a picture flatter than that would cut it off.
  drawFlag(canvas, picture.width / 2., picture.height / 2., picture.width * .94, picture.number);
}

}  // namespace painter
