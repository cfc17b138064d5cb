#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/scenery.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/boards.h"
#include "sample/painter/families/crests.h"
#include "sample/painter/painters.h"
#include "sample/painter/places/chapters.h"
#include "sample/painter/places/maps.h"
#include "sample/painter/places/matchcards.h"
#include "sample/painter/places/office.h"
#include "sample/painter/places/openings.h"

namespace painter {
namespace {

Season seasonOf(const Picture& picture) {
  return picture.is("winter")     ? Season::Winter
         : picture.is("gala")     ? Season::Gala
         : picture.is("festival") ? Season::Festival
                                  : Season::Usual;
}

// Dark grass in front of a goal, whose line is at y = "line". The lower end of a list can be anywhere over it.
void drawLawn(Canvas& canvas, double line, double h) {
  constexpr double kDeep = 420;
  const double top = line - kDeep;
  canvas.fill(box(0, top, 640, h - top),
              canvas.down(top, line, {{0, 0x0B4426, 0}, {.6, 0x0B4426, .5}, {1, 0x0B3320, .8}}));
  for (double y = line, band = 62; y > top + 110; y -= 1.85 * band, band *= .72)
    canvas.fill(box(0, y - band, 640, band), 0x2F9A55, .08 * (y - top) / kDeep);
  const auto placed = canvas.move(320, line);
  canvas.line("M-320 0H320M-286 0L-216 -196H216L286 0M-132 0L-116 -84H116L132 0M-92 -196Q0 -262 92 -196", 0xE9FFF0, 3,
              .13);
  canvas.fill(oval(0, -142, 7, 4), 0xE9FFF0, .16);
}

// A team behind its banner, which ends "foot" above the lower edge. With "lawn", for lists and texts, only the grass is
// drawn.
void drawTeamLine(Canvas& canvas, const Picture& picture) {
  const double scale = picture.width / 640., h = picture.height / scale, foot = h - picture.amount("foot", 80);
  const auto scaled = canvas.move(0, 0, scale);
  if (picture.is("lawn")) return drawLawn(canvas, foot - 58, h);
  const int kit = static_cast<int>(picture.amount("kit", 3));
  const Tone& colours = clubColours(kit);
  for (const int place : {-3, 3, -2, 2, -1, 1, 0}) {  // the captain last, since he is in front
    const double size = 1.5 - .1 * std::abs(place);
    const auto placed = canvas.move(320 + 88 * place - 50 * size, foot - 54 - 106 * size, size);
    drawPerson(canvas, {.number = static_cast<unsigned>(45 + kit + 7 * place),
                        .woman = 0,
                        .below = 20,
                        .shirt = &colours,
                        .young = picture.is("young")});
  }
  canvas.edged(box(-4, foot - 58, 648, h - foot + 62), canvas.down(foot - 58, h, {0x1F5670, 0x0B2231}), 3);
  canvas.line(path("M0", foot - 52, "H640"), 0xFFC53A, 3);
  if (picture.is("blank")) return;
  canvas.text(320, foot - 24, "并肩作战  共创荣耀", 26, {.fill = 0xFFE08A});
  for (const double x : {130., 510.}) drawStars(canvas, x, foot - 24, 3, 22, 28);
}

void paintStadium(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const double scale = std::max(w, 400.) / 640, horizon = picture.amount("horizon", h > w ? 747 : 0);
  {
    const auto scaled = canvas.move(0, 0, scale);
    drawStadium(canvas, w / scale, h / scale, horizon > 0 ? horizon : h / scale * .64, seasonOf(picture));
  }
  if (const double circle = picture.amount("circle"); circle > 0)  // the centre circle of the pitch at this y
    canvas.line(oval(w / 2, circle, 226, 158) + path("M0", circle, "H", w), 0xE9FFF0, 4, .34, Ends::Flat);
  if (picture.is("calm"))  // without lamps and with a dark stand, for plates with gaps between them
    canvas.fill(box(0, 0, w, horizon),
                canvas.down(horizon - 200, horizon, {{0, 0x0B2231, 1}, {.2, 0x0B2231, .72}, {1, 0x0B2231, .4}}));
  if (picture.is("dusk"))  // darker grass, for texts on it
    canvas.fill(box(0, 0, w, h), canvas.down(0, h, {{0, 0x061420, 0}, {.6, 0x061420, .25}, {1, 0x061420, .6}}));
  if (picture.is("dark"))
    canvas.fill(box(0, 0, w, h), canvas.down(0, h, {{0, 0x061420, .5}, {.5, 0x061420, .72}, {1, 0x061420, .86}}));
  if (const double glow = picture.amount("glow"); glow > 0)  // light in the empty sky around this y
    canvas.fill(box(0, 0, w, h), canvas.radial(w / 2, glow, w * .85, {{0, 0x2C86A6, .5}, {1, 0x2C86A6, 0}}));
  if (picture.amount("foot") > 0) drawTeamLine(canvas, picture);
  if (const double bar = picture.amount("goal"); bar > 0) {  // a goal whose crossbar is at this y
    const auto placed = canvas.move(22, bar);
    drawGoal(canvas, w - 44, 250);
  }
}

// A calm night sky behind plates, with a team below them.
void paintTeam(Canvas& canvas, const Picture& picture) {
  const double scale = picture.width / 640., h = picture.height / scale, foot = h - picture.amount("foot", 80);
  {
    const auto scaled = canvas.move(0, 0, scale);
    drawStadium(canvas, 640, h, foot - 60, seasonOf(picture));
    if (picture.is("unlit"))  // in a short window the lamps would be visible between the plates
      canvas.fill(box(0, 0, 640, foot), canvas.down(foot - 300, foot - 150, {{0, 0x0B2231, 1}, {1, 0x0B2231, 0}}));
    canvas.fill(box(0, 0, 640, foot),
                canvas.down(foot - 560, foot, {{0, 0x0B2231, 1}, {.3, 0x0B2231, .7}, {1, 0x0B2231, 0}}));
    if (picture.is("bunting")) drawBunting(canvas, 640);
    if (picture.is("lamps")) drawFloodlights(canvas, 640, 160);  // above the part that a short window shows
  }
  drawTeamLine(canvas, picture);
}

void paintFans(Canvas& canvas, const Picture& picture) {  // one of the parts of the stadium's stand, each 64 wide
  constexpr double kPart = 64;
  const double left = (picture.number - 1) * kPart;
  const auto moved = canvas.move((picture.width - kPart) / 2 - left, 0);
  drawFans(canvas, 640, picture.height - 8, left, left + kPart);
}

// The lawn in front of a row of three holes, whose front halves are cut out of its upper edge.
void paintHoledLawn(Canvas& canvas, const Picture& picture) {
  constexpr double kBand = 100;
  const std::string edge = "M0 0H12A88 20 0 0 0 188 0H232A88 20 0 0 0 408 0H452A88 20 0 0 0 628 0H640";
  const auto inside = canvas.clip(edge + path("V", picture.height, "H0Z"));
  canvas.fill(box(0, 0, 640, picture.height), 0x1F7C46);
  for (double y = kBand; y < picture.height; y += 2 * kBand) canvas.fill(box(0, y, 640, kBand), 0x06301A, .3);
  canvas.line(edge, 0x7BE08A, 5, .6);
}

void paintPitch(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.is("small")) {  // the picture is too low for lines of the usual size
    const auto halved = canvas.move(0, 0, .5);
    return drawPitch(canvas, 2 * w, 2 * h, h, h - 8);
  }
  if (picture.is("holes")) return paintHoledLawn(canvas, picture);
  if (!picture.is("lines")) return drawPitch(canvas, w, h, h / 2, h * .47, false);
  drawPitch(canvas, w, h, h * .474, h * .445);
  if (!picture.is("squad")) return;
  static constexpr Point kPlaces[] = {{.5, .84}, {.15, .67}, {.38, .7}, {.62, .7}, {.85, .67}, {.25, .43},
                                      {.5, .48}, {.75, .43}, {.2, .19}, {.5, .14}, {.8, .19}};
  unsigned player = 20;
  for (const Point& place : kPlaces) {
    player += 7;
    drawPortrait(canvas, w * place.x, h * place.y, 42, {.number = player, .woman = 0, .shirt = &clubColours(3)},
                 tileTone("blue"), player == 27 ? 0xFFC53A : 0x8FE0FF);
  }
}

// What a tall window shows around the pitch of a lineup: the far stand, the boards, and the near stand, which fades
// into the dark below the ratings.
void paintSurround(Canvas& canvas, const Picture& picture) {
  constexpr double kFar = 262, kNear = 1016, kBoards = 42;
  const double w = picture.width, h = picture.height;
  drawStadium(canvas, w, h, kFar);
  canvas.fill(box(0, 0, w, kFar), canvas.down(0, kFar, {{0, 0x061420, .85}, {1, 0x061420, .4}}));
  {
    const auto grass = canvas.move(0, kFar);
    drawPitch(canvas, w, kNear - kFar, 376, 301, false);
  }
  {
    const auto near = canvas.clip(box(0, kNear, w, h - kNear));
    drawStadium(canvas, w, h, kNear + 196);
  }
  canvas.fill(box(0, kNear, w, h - kNear), canvas.down(kNear + kBoards, kNear + 124, {{0, kDusk, .55}, {1, kDusk, 1}}));
  static constexpr const char* kSlogans[] = {"并肩作战", "永不言弃", "共创荣耀", "主场必胜"};
  for (int i = 0; i < 4; ++i) {
    canvas.edged(box(w / 4 * i + 2, kNear, w / 4 - 4, kBoards, 4),
                 canvas.down(kNear, kNear + kBoards, {0x1F5670, 0x102C3A}), 2);
    canvas.text(w / 4 * (i + .5), kNear + kBoards / 2, kSlogans[i], 21, {.fill = kMist});
  }
}

// A calm background for the commentary of a match. Only a tall window shows the stand, above the pitches of the two
// teams.
void paintMatchNight(Canvas& canvas, const Picture& picture) {
  constexpr double kHorizon = 392;
  const double w = picture.width, h = picture.height;
  drawGround(canvas, w, h, "club");
  const auto above = canvas.clip(box(0, 0, w, kHorizon - 18));
  drawStadium(canvas, w, h, kHorizon);
  canvas.fill(
      box(0, 0, w, kHorizon),
      canvas.down(0, kHorizon - 18, {{0, 0x061420, .2}, {.5, 0x0B2231, .66}, {.85, 0x10303F, .8}, {1, 0x143B50, 1}}));
}

void paintRoom(Canvas& canvas, const Picture& picture) {
  drawRoom(canvas, picture.width, picture.height, picture.value("room", "lockers"));
}

// A tactical move drawn on the wall with chalk, so faint that texts can be over it.
void drawMural(Canvas& canvas, double x, double y) {
  static constexpr Point kOwn[] = {{-250, 0}, {-170, -70}, {-170, 70}, {-80, 10}, {30, -80}, {40, 76}, {130, -10}},
                         kOthers[] = {{90, 36}, {170, -78}, {176, 72}, {250, 0}};
  const auto placed = canvas.move(x, y);
  canvas.fill(box(-300, -135, 600, 270, 14), 0x0B4426, .14);
  canvas.line(box(-284, -119, 568, 238, 4) + disc(0, 0, 44) + "M0 -119V119M-284 -62h66v124h-66M284 -62h-66v124h66",
              kIce, 2.5, .07);
  canvas.line("M-64 0Q-30 -60 12 -74M48 -76Q96 -66 118 -26M148 -12L206 -22m-14 -8l14 8l-11 12", 0xFFB648, 3, .1);
  for (const Point& own : kOwn) canvas.fill(disc(own.x, own.y, 12), 0x5AF5DE, .06);
  for (const Point& other : kOthers)
    canvas.line(path("M", other.x - 9, other.y - 9, "l18 18m0 -18l-18 18"), 0xFF8A78, 4, .1);
}

void paintHall(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // Low furniture is below the part that a short window shows, and leaves the floor free for costs and dots above the
  // bar at the bottom.
  const bool low = picture.is("low");
  const double floor = h * (picture.is("high") ? .8 : low ? .902 : .92);
  drawHall(canvas, w, h, floor, h * (low ? .11 : .17), picture.value("hall", "shelves"));
  if (low) {  // darkened, since its shelves would look like buttons
    const double dusk = floor - h * .24;
    canvas.fill(box(0, dusk, w, h - dusk),
                canvas.down(dusk, h, {{0, 0x081A26, 0}, {.4, 0x081A26, .5}, {1, 0x081A26, .55}}));
  }
  if (const double row = picture.amount("mural"); row > 0) drawMural(canvas, w / 2, row);
}

void paintBanner(Canvas& canvas, const Picture& picture) {  // a club's stadium and crest
  const double w = picture.width, h = picture.height;
  const double scale = w / 640;
  {
    const auto placed = canvas.move(0, 0, scale);
    const auto higher = canvas.move(0, -190);
    drawStadium(canvas, 640, h / scale + 190, 190 + h / scale * .62);
  }
  canvas.fill(box(0, 0, w, h), canvas.radial(w / 2, h * .45, w * .5, {{0, 0x061420, .1}, {1, 0x061420, .6}}));
  if (picture.is("fading"))  // fades into the night sky that a tall window shows above it
    canvas.fill(box(0, 0, w, h), canvas.down(0, h * .5, {{0, 0x091D2C, 1}, {1, 0x091D2C, 0}}));
  drawCrest(canvas, w / 2, h * .48, h * .7, picture.number);
}

void paintFund(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  static constexpr const char* kTones[] = {"national", "vip", "honour"};
  const auto inside = canvas.clip(box(2, 2, w - 4, h - 4, 14));
  drawGround(canvas, w, h, kTones[picture.number % 3]);
  drawRays(canvas, w * .8, h * .5, h, 16, 0xFFD98A, .4);
  drawSymbol(canvas, "money", w * .8, h * .5, h * .72, "gold", 4);
  drawSymbol(canvas, "coin", w * .67, h * .72, h * .3, "gold", 4);
  drawSymbol(canvas, "gem", w * .92, h * .74, h * .32, "blue", 4);
  canvas.text(34, h * .4, "成长基金", 46,
              {.fill = canvas.down(h * .25, h * .55, {0xFFF3B0, 0xFF9A1F}),
               .bold = .05,
               .outline = 0x5A2003,
               .side = Side::Left});
  canvas.text(36, h * .72, "升级即领丰厚钻石", 24, {.outline = kNight, .side = Side::Left});
}

void paintPage(Canvas& canvas, const Picture& picture) {  // a page of a carousel: a building and its name
  const double w = picture.width, h = picture.height;
  drawStadium(canvas, w, h, h * .6);
  canvas.fill(box(0, 0, w, h), canvas.across(0, w, {{0, 0x061420, .8}, {.6, 0x061420, .3}, {1, 0x061420, 0}}));
  drawSymbol(canvas, picture.value("symbol", "house"), w * .74, h * .48, h * .56, "pale", 4);
  canvas.text(44, h * .36, picture.caption, 44, {.bold = .05, .outline = 0x0A2230, .side = Side::Left});
  canvas.text(46, h * .52, "点击进入，壮大俱乐部", 22, {.fill = 0xFFE08A, .outline = 0x0A2230, .side = Side::Left});
}

void paintMatchHead(Canvas& canvas, const Picture& picture) {  // the lit stand between the colours of both sides
  const double w = picture.width, h = picture.height;
  {
    const auto higher = canvas.move(0, -250);
    drawStadium(canvas, w, h + 340, 420);
  }
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {{0, 0x061420, .55}, {1, 0x061420, .82}}));
  canvas.fill(path("M0 0H250L190", h, "H0Z"), canvas.across(0, 230, {{0, 0x15A0BE, .62}, {1, 0x15A0BE, 0}}));
  canvas.fill(path("M", w, "0H", w - 250, "L", w - 190, h, "H", w, "Z"),
              canvas.across(w - 230, w, {{0, 0xD8352E, 0}, {1, 0xD8352E, .62}}));
  canvas.line(path("M0", h - 1, "H", w), 0x8FE0FF, 2, .6);
}

void paintStage(Canvas& canvas, const Picture& picture) {  // spotlights on a round floor, or on a team
  const double w = picture.width, h = picture.height;
  drawGround(canvas, w, h, picture.value("tone", "vip"));
  for (const double x : {.12, .38, .62, .88})
    canvas.fill(path("M", w * x - 12, 0., "h24L", w * (x + (.5 - x) * .6) + w * .2, h * .56, "H",
                     w * (x + (.5 - x) * .6) - w * .2, "Z"),
                canvas.down(0, h * .56, {{0, 0xFFE9F4, .34}, {1, 0xFFE9F4, 0}}));
  if (picture.amount("foot") > 0) {
    drawTeamLine(canvas, picture);
    if (!picture.is("podium")) return;
  }
  canvas.fill(oval(w / 2, h * .61, w * .48, h * .05), 0x0A1B28, .7);
  const Stops golden{0xFFE9A6, 0xC9952C, 0x3A2A12}, violet{0xFFD9EC, 0x8B52E0, 0x2A1C52};
  canvas.edged(oval(w / 2, h * .597, w * .46, h * .043),
               canvas.radial(w / 2, h * .597, w * .46, picture.value("tone") == "honour" ? golden : violet), 4);
}

// Poster of an activity: a shining symbol at y = "row", a plate for texts from y = "plate" on, and labels.
void paintActivityPoster(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = picture.amount("column", w / 2);
  const double y = picture.amount("row", h / 2), large = picture.amount("large", 200);
  if (!picture.is("clear")) {
    drawGround(canvas, w, h, picture.value("tone", "events"));
    drawRays(canvas, x, y, large * 2.2, 20, 0xFFE9C0, .3);
  }
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, x, y, large, picture.value("ink", "gold"), 4);
  if (const double plate = picture.amount("plate"); plate > 0) {
    const bool isWall = picture.is("wall");  // the plate hides the background
    const double margin = isWall ? 2 : 28;
    const std::string shape = box(margin, plate, w - 2 * margin, picture.amount("deep", 110), 14);
    canvas.fill(shape, 0x0A1B28, isWall ? 1 : .8);
    canvas.line(shape, 0xFFE08A, 2, .6);
  }
  if (const double slot = picture.amount("slot"); slot > 0) canvas.fill(box(100, slot - 22, w - 200, 44, 22), 0x06131D);
  if (picture.amount("foot") > 0) drawTeamLine(canvas, picture);
  drawLabels(canvas, picture);
}

void paintFloor(Canvas& canvas, const Picture& picture) {  // the floor under a carousel; transparent around it
  const double w = picture.width, h = picture.height;
  canvas.edged(oval(w / 2, h * .56, w * .47, h * .38), 0x0A1B28, 4);
  canvas.fill(oval(w / 2, h * .5, w * .47, h * .38),
              canvas.radial(w / 2, h * .5, w * .47, {0xA9E8FF, 0x2C7596, 0x102C3A}));
  canvas.line(oval(w / 2, h * .5, w * .4, h * .31), kIce, 2, .5);
  if (picture.is("winter")) drawSnow(canvas, w * .2, h * .83, w * .6);
}

void paintHaze(Canvas& canvas, const Picture& picture) {  // only at the upper and lower edge
  const double w = picture.width, h = picture.height;
  canvas.fill(box(0, 0, w, h),
              canvas.down(0, h, {{0, 0xFFD9EC, .4}, {.16, 0xFFD9EC, 0}, {.84, 0xFFD9EC, 0}, {1, 0xFFD9EC, .1}}));
}

void paintAlbum(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  drawGround(canvas, w, h, "events");
  drawPlate(canvas, 6, 262, w - 12, h - 462, 20, {0x5A3242, 0x2A161E});
  canvas.line(box(14, 270, w - 28, h - 478, 14), 0xFFD9EC, 2, .35);
}

void paintScene(Canvas& canvas, const Picture& picture) {  // one of several scenes, depending on the number
  const double w = picture.width, h = picture.height;
  static constexpr const char* kRooms[] = {"lockers", "shelves", "weights"};
  const unsigned kind = picture.choose(5, 61);
  if (kind < 3) {
    const double scale = w / 640;
    const auto scaled = canvas.move(0, -h * .35, scale);
    drawRoom(canvas, 640, h * 1.7 / scale, kRooms[kind]);
  } else {
    const double scale = w / 640;
    const auto scaled = canvas.move(0, 0, scale);
    drawStadium(canvas, 640, h / scale, h / scale * .62, kind == 4 ? Season::Festival : Season::Usual);
  }
  if (picture.is("vacant")) return;  // the game puts something of its own there
  drawSymbol(canvas, std::array{"horn", "cup", "ball", "shield", "star"}[picture.choose(5, 62)], w / 2, h * .55, h * .4,
             "gold", 4);
}

void paintGround(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  drawGround(canvas, w, h, picture.value("tone", "club"));
  if (picture.is("rays")) drawRays(canvas, w / 2, h / 2, h * .62, 22, 0xE6D3FF, .16);
  if (picture.amount("foot") > 0) drawTeamLine(canvas, picture);
}

// A board with two captains in front of the stand; room for a title below.
void paintDuel(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, foot = h - 84;
  const std::string board = box(4, 4, w - 8, h - 8, 22);
  {
    const auto inside = canvas.clip(board);
    paintMatchHead(canvas, picture);
    for (const int side : {0, 1}) {
      const auto placed = canvas.move(side ? w - 250 : 10, foot - 250, 2.4);
      drawPerson(canvas, {.number = 48u + 7 * side, .woman = 0, .below = 20, .shirt = &clubColours(1 - side)});
    }
    canvas.edged(box(0, foot, w, h - foot), canvas.down(foot, h, {0x1F5670, 0x0B2231}), 3);
  }
  canvas.line(board, kNight, 4);
  canvas.text(w / 2, h * .42, "VS", 84, {.fill = 0xFFD23C, .bold = .06, .outline = kNight});
  canvas.text(w / 2, foot + 40, picture.caption, 36, {.fill = 0xFFE08A, .bold = .05, .outline = kNight});
}

using Painter = void (*)(Canvas&, const Picture&);
constexpr std::pair<std::string_view, Painter> kScenes[] = {{"stadium", paintStadium},
                                                            {"fans", paintFans},
                                                            {"pitch", paintPitch},
                                                            {"room", paintRoom},
                                                            {"hall", paintHall},
                                                            {"desk", paintDesk},
                                                            {"opening", paintOpening},
                                                            {"banner", paintBanner},
                                                            {"fund", paintFund},
                                                            {"page", paintPage},
                                                            {"match", paintMatchHead},
                                                            {"stage", paintStage},
                                                            {"floor", paintFloor},
                                                            {"haze", paintHaze},
                                                            {"album", paintAlbum},
                                                            {"scene", paintScene},
                                                            {"versus", paintVersus},
                                                            {"chapter", paintChapter},
                                                            {"land", paintLand},
                                                            {"country", paintCountry},
                                                            {"stop", paintStop},
                                                            {"event", paintEventCard},
                                                            {"tower", paintOfficeTower},
                                                            {"department", paintOfficeRoom},
                                                            {"mode", paintMode},
                                                            {"sidepitch", paintSidePitch},
                                                            {"poster", paintActivityPoster},
                                                            {"team", paintTeam},
                                                            {"surround", paintSurround},
                                                            {"duel", paintDuel},
                                                            {"matchnight", paintMatchNight}};

}  // namespace

void paintBackground(Canvas& canvas, const Picture& picture) {
  for (const auto& [name, painter] : kScenes)
    if (picture.is(name) || !picture.value(name).empty()) return painter(canvas, picture);
  paintGround(canvas, picture);
}

}  // namespace painter
