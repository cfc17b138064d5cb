/*
 * Draws the game's buttons on a canvas. paintButton is the way in for a picture: it sets aside
 * room for the roof and the pointer, handles hexagons and underlines at once, and packs the rest
 * into a Key for drawButton. drawButton needs no picture, so other code can pass it a Key
 * directly. faceOf chooses the colours by role or caption, and strokesOf replaces a few signs by
 * drawn lines. Order matters throughout, since later shapes cover earlier ones.
 */
#include "sample/painter/families/buttons.h"

#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

constexpr Face kGo{0xFFA53A, 0xEE6216, 0x97360A, 0x7C2A06};
constexpr Face kSee{0x3FA6EC, 0x1C68C2, 0x0F3F80, 0x0C3468};
constexpr Face kYes{0x43C463, 0x17893F, 0x0B5427, 0x0A4822};
constexpr Face kQuiet{0x5D8196, 0x395769, 0x1F3442, 0x1A2D39};
constexpr Face kNo{0xF2604F, 0xBE2A25, 0x73130F, 0x65110E};
// drawButton also uses this face for state 3, whatever face the key has.
constexpr Face kOff{0x77848C, 0x555F66, 0x343B40, 0x31383D};

// A role named in the picture wins over the caption. The result refers to one of the constants
// above, so it stays valid.
const Face& faceOf(const Picture& picture) {
  static constexpr std::pair<std::string_view, const Face*> kRoles[] = {
      {"go", &kGo}, {"see", &kSee}, {"yes", &kYes}, {"quiet", &kQuiet}, {"no", &kNo}, {"off", &kOff}};
  for (const auto& [role, face] : kRoles)
    if (picture.is(role)) return *face;
  // The colour shows what a button does, so it depends on the word.
  static constexpr std::pair<std::string_view, const Face*> kWords[] = {
      {"取消", &kQuiet}, {"返回", &kQuiet}, {"放弃", &kQuiet}, {"关闭", &kQuiet}, {"删除", &kNo},  {"解散", &kNo},
      {"退出", &kNo},    {"拒绝", &kNo},    {"×", &kNo},       {"同意", &kYes},   {"加入", &kYes}, {"一键", &kYes},
      {"恢复", &kYes},   {"前往", &kSee},   {"查看", &kSee},   {"详情", &kSee},   {"预览", &kSee}, {"统计", &kSee},
      {"更换", &kSee},   {"规则", &kSee},   {"记录", &kSee},   {"排行", &kSee},   {"切换", &kSee}, {"阵容", &kSee},
      {"观看", &kSee},   {"复制", &kSee},   {"报告", &kSee},   {"更名", &kSee},   {"荣誉", &kSee}, {"途径", &kSee},
      {"随机", &kSee},   {"找回", &kSee},   {"去看看", &kSee}, {"刷新", &kSee},   {"注册", &kSee}};
  // The word may stand anywhere in the caption, and the first hit in table order wins: "取消加入"
  // contains both 取消 and 加入 and gets kQuiet, since 取消 comes earlier.
  for (const auto& [word, face] : kWords)
    if (picture.caption.find(word) != std::string::npos) return *face;
  // This is also the result for an empty caption.
  return kGo;
}

// Returns a path for cross, plus and minus, since those of the font are too small for a button. Returns "" for other
// words.
std::string strokesOf(std::string_view word, double x, double y) {
  constexpr double kArm = 8;
  if (word == "×")
    return path("M", x - kArm, y - kArm, "L", x + kArm, y + kArm, "M", x + kArm, y - kArm, "L", x - kArm, y + kArm);
  const std::string minus = path("M", x - kArm, y, "H", x + kArm);
  if (word == "+" || word == "＋") return minus + path("M", x, y - kArm, "V", y + kArm);
  return word == "-" || word == "−" || word == "－" ? minus : "";
}

// The looks are: outer, pressed, centre, and then the same for two other seasons. The picture's state selects one.
void paintHexagon(Canvas& canvas, const Picture& picture) {
  struct Look {
    Tone tone;
    Colour edge;
  };
  static constexpr Look kLooks[] = {
      {{0x2C7596, 0x14394D}, kIce},     {{0xF58A2C, 0xA33E0A}, 0xFFE3B0}, {{0xFFB648, 0xD4560F}, 0xFFE3B0},
      {{0xB8403A, 0x5A1518}, 0xFFD98A}, {{0xF58A2C, 0xA33E0A}, 0xFFE3B0}, {{0xFFD061, 0xC8851A}, 0xFFF6DC},
      {{0x5DA5C4, 0x1F4F6A}, kWhite},   {{0xF58A2C, 0xA33E0A}, 0xFFE3B0}, {{0xFFB648, 0xD4560F}, 0xFFE3B0}};
  // State 1 gives 9 % 9 = 0, the first look; 4 gives 3, where the second season starts; 9 gives 8.
  // State 0 also ends at 8.
  const auto& [tone, edge] = kLooks[(picture.state + 8) % 9];
  const double x = picture.width / 2., y = picture.height / 2., radius = x * .91;
  const std::string shape = regular(x, y, radius, 6, 12);
  canvas.shadow(shape, 0, 4, .34, 3);
  canvas.edged(shape, canvas.radial(x, y, radius + 3, {tone.light, tone.dark}), 3);
  canvas.line(regular(x, y, radius - 3.5, 6, 10), edge, 2, .75);
  canvas.line(regular(x, y, radius - 9, 6, 8), kWhite, 1, .12);
}

}  // namespace

void drawButton(Canvas& canvas, const Key& key) {
  const Face& face = key.state == 3 ? kOff : key.face;
  // The body leaves 2 units above it and 4 below for the shadow. A key of 200 x 60 without side
  // has a body of 196 x 54, from y = 2 to 56.
  const double x = 2 + key.side, y = 2, w = key.w - 2 * x, h = key.h - 6, middle = key.w / 2;
  const double radius = std::min(14., h * .28);
  // Without a given size, a height of 60 asks for 25.2, and from about 67 on the limit of 28
  // holds. The 16 units keep the word off the ends.
  const double size = Canvas::fitted(key.word, key.size > 0 ? key.size : std::min(28., key.h * .42), w - 16);
  // This look returns early, so the key's face, symbol and up have no effect on it.
  if (key.state == 4) {  // done: a sunken button with a tick before the word
    const std::string well = box(x, y + 2, w, h - 2, radius);
    canvas.fill(well, kNight, .6);
    canvas.line(well, 0x3C8F5A, 2);
    // The tick goes left of the word and the word moves 10 to the right to make room. Without a
    // word, the tick stands in the middle and its size depends on the height.
    const double small = size * .86, tick = middle - Canvas::widthOf(key.word, small) / 2 - 3;
    drawTick(canvas, key.word.empty() ? middle : tick - 4, y + h / 2, key.word.empty() ? h * .6 : small);
    canvas.text(middle + 10, y + h / 2, key.word, small, {.fill = 0x9FE8AE});
    return;
  }
  const bool pressed = key.state == 2;
  // The lower edge of the rim stays in place while the face sinks. With h = 54 the face covers 2
  // to 50 and shows 6 units of rim below it; pressed, it covers 6 to 54 and shows 2.
  const double lower = pressed ? 4 : 0, faceHeight = h - 6;
  canvas.shadow(box(x, y + 4, w, h - 4, radius), 1, 2, .3, 2);
  canvas.edged(box(x, y + lower, w, h - lower, radius), face.rim);
  const std::string shape = box(x + .5, y + lower + .5, w - 1, faceHeight - 1, radius);
  // When pressed, the darker mixture is at the top, which makes the face look hollow.
  canvas.fill(shape, canvas.down(y + lower, y + lower + faceHeight,
                                 {pressed ? mix(face.bottom, face.rim, .25) : face.top,
                                  pressed ? mix(face.top, face.bottom, .45) : face.bottom}));
  {
    const auto inside = canvas.clip(shape);
    for (int i = 0; i < 2; ++i) {  // two slanted bands, as on a shirt
      // The bands start at y even if the face is lowered by 4; the extra 6 at their lower end
      // still takes them past its bottom, and the clip cuts off the rest.
      const double band = x + w - 44 + i * 22;
      canvas.fill(path("M", band + 12, y, "H", band + 26, "L", band + 10, y + faceHeight + 6, "H", band - 4, "Z"),
                  kWhite, i ? .07 : .1);
    }
  }
  if (!pressed) canvas.line(path("M", x + radius * .7, y + 2, "H", x + w - radius * .7), kWhite, 2, .5);
  // Contains lower, so that the word and symbol sink together with the face.
  const double line = y + lower + faceHeight / 2 - key.up;
  if (!key.symbol.empty())
    drawSymbol(canvas, key.symbol, middle, line, std::min(faceHeight * .74, 46.), "pale", 4, face.ink);
  // The signs ignore the key's size, since their arms have a fixed length. The wide dark line
  // under the narrow one leaves a border of 2 on each side.
  if (const std::string sign = strokesOf(key.word, middle, line); !sign.empty()) {
    canvas.line(sign, face.ink, 9);
    canvas.line(sign, key.state == 3 ? 0xCDD5D9 : kWhite, 5);
  } else if (!key.word.empty()) {
    canvas.text(middle, line, key.word, size,
                {.fill = key.state == 3 ? 0xCDD5D9 : kWhite, .bold = .045, .outline = static_cast<int>(face.ink)});
  }
}

void paintButton(Canvas& canvas, const Picture& picture) {
  const double roof = picture.amount("roof");  // transparent part at the top, where the game writes a number
  const auto below = canvas.move(0, roof);
  const double pointer = picture.amount("pointer"), w = picture.width, h = picture.height - roof - pointer;
  // Drawn before the button, which then hides the pointer's base: that lies 12 above the end of h,
  // while the button's body reaches further down.
  if (pointer > 0)
    canvas.edged(path("M", w / 2 - 18, h - 12, "h", 36, "L", w / 2, h + pointer - 3, "z"), 0xFFC670, 3, 0x12303F);
  if (picture.is("hexagon")) return paintHexagon(canvas, picture);
  if (picture.is("underline")) return canvas.line(path("M4", h - .5, "H", w - 4), kMist, 1, .7);
  // The word is lower if the game writes a caption above the middle.
  const bool low = picture.name.starts_with("btn_") || picture.name.starts_with("right_btn") || picture.is("low");
  // drawButton tests only for states 2, 3 and 4, so any other state looks normal.
  drawButton(canvas, {.w = w,
                      .h = h - (low ? 4 : 0),
                      .word = picture.caption,
                      .symbol = picture.value("symbol"),
                      .face = faceOf(picture),
                      .state = picture.state,
                      .size = picture.amount("size"),
                      .up = picture.amount("up"),
                      .side = picture.amount("side")});
}

}  // namespace painter
