#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/boards.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// The game stretches plain boards, so they only have ornaments in the corners.
void drawBoard(Canvas& canvas, double w, double h, bool ornaments) {
  const std::string shape = box(8, 4, w - 16, h - 16, 22);
  canvas.shadow(shape, 4, 6, .32, 4);
  canvas.edged(shape, canvas.down(0, h, {0x1C4E67, 0x112F40, 0x0A1E2B}), 4);
  if (ornaments) {
    const auto inside = canvas.clip(shape);
    canvas.fill(box(0, 0, w, std::min(h, w)),
                canvas.radial(w / 2, -30, w * .55, {{0, 0x8FE0FF, .34}, {1, 0x8FE0FF, 0}}));
    for (int i = 0; i < 3; ++i) {
      canvas.line(regular(w - 44 + i * 34, h - 40 - i % 2 * 58, 36, 6, 4), 0x8FD4F0, 1.5, .07);
      canvas.line(regular(38 - i * 34, 40 + i % 2 * 58, 36, 6, 4), 0x8FD4F0, 1.5, .06);
    }
  }
  canvas.line(box(11, 7, w - 22, h - 22, 19),
              canvas.down(0, h, {{0, 0xC6F1FF, .85}, {.3, 0x5DA5C4, .45}, {1, 0x2F6A85, .35}}), 2);
}

// The game also uses this board as the frame of a page, and stretches all but the outer 12 points. So the corners are
// smaller than that.
void drawTightBoard(Canvas& canvas, double w, double h) {
  canvas.edged(box(2, 2, w - 4, h - 4, 10), canvas.down(0, h, {0x1C4E67, 0x112F40, 0x0A1E2B}), 4);
  canvas.line(box(4, 4, w - 8, h - 8, 8),
              canvas.down(0, h, {{0, 0xC6F1FF, .85}, {.3, 0x5DA5C4, .45}, {1, 0x2F6A85, .35}}), 2);
}

void drawRule(Canvas& canvas, double x, double y, double half) {  // a line below a title
  canvas.line(path("M", x - half, y, "H", x + half),
              canvas.across(x - half, x + half, {{0, 0xFFB14A, 0}, {.5, 0xFFB14A, .95}, {1, 0xFFB14A, 0}}), 2);
  canvas.edged(regular(x, y, 6, 4), 0xFFC670, 3, 0x12303F);
}

void drawTitle(Canvas& canvas, double x, double y, const std::string& title, double room) {
  canvas.text(x, y, title, Canvas::fitted(title, 26, room), {.bold = .04, .outline = 0x0A2230});
}

// Returns the headings and texts of a page of rules, from a caption "title/heading=rule/...". If the caption is only a
// title, returns rules that suit every feature.
std::vector<std::pair<std::string_view, std::string_view>> rulesOf(std::string_view caption) {
  std::vector<std::pair<std::string_view, std::string_view>> rules;
  while (caption.find('/') != caption.npos) {
    caption.remove_prefix(caption.find('/') + 1);
    const std::string_view entry = caption.substr(0, caption.find('/'));
    rules.emplace_back(entry.substr(0, entry.find('=')), entry.substr(entry.find('=') + 1));
  }
  if (!rules.empty()) return rules;
  return {{"参与条件", "球队达到开放等级后即可参加。"},    {"开放时间", "每天零点重置次数与进度。"},
          {"比赛结算", "胜负由双方阵容与战力共同决定。"},  {"积分排行", "积分相同时，先达到者排名在前。"},
          {"奖励发放", "奖励通过邮件发放，请及时领取。"},  {"道具说明", "点击道具图标，可以查看它的用途。"},
          {"温馨提示", "留意球员体能，状态好发挥更稳定。"}};
}

void paintRules(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  double y = 40;
  if (picture.is("alone")) {
    drawBoard(canvas, w, h, true);
    y = 58;
  }
  drawTitle(canvas, w / 2, y, picture.caption.substr(0, picture.caption.find('/')), w - 60);
  drawRule(canvas, w / 2, y + 30, w * .36);
  const auto rules = rulesOf(picture.caption);
  size_t number = 0;
  for (y += 76; y + 76 < h && number < rules.size(); y += (h > 900 ? 118 : 100)) {
    const auto& [heading, rule] = rules[number++];
    canvas.edged(disc(50, y, 15), canvas.down(y - 15, y + 15, {0xFFB648, 0xE25F12}));
    canvas.text(50, y, std::to_string(number), 18, {.bold = .05});
    canvas.text(78, y, heading, 22, {.fill = 0xFFE08A, .side = Side::Left});
    canvas.text(78, y + 34, rule, Canvas::fitted(rule, 20, w - 110), {.fill = 0xE6F4FA, .bold = 0, .side = Side::Left});
  }
}

// A list of features that open at higher levels.
void drawFeatures(Canvas& canvas, double w, double top) {
  static constexpr struct {
    const char *symbol, *tone, *name, *level;
  } kFeatures[] = {{"globe", "blue", "世界排名", "10级"},  {"train", "steel", "球员特训", "12级"},
                   {"boot", "orange", "装备强化", "15级"}, {"crown", "gold", "传奇挑战", "17级"},
                   {"cup", "gold", "杯赛", "20级"},        {"heart", "red", "球员羁绊", "23级"},
                   {"coin", "gold", "商业大亨", "25级"},   {"star", "violet", "欧洲杯", "30级"},
                   {"rank", "green", "天梯赛", "60级"}};
  int place = 0;
  for (const auto& [symbol, tone, name, level] : kFeatures) {
    const double x = w / 2 + (place % 3 - 1) * 172, y = top + place / 3 * 214;
    drawPlate(canvas, x - 78, y - 96, 156, 198, 14);
    drawSymbol(canvas, symbol, x, y - 28, 92, tone, 3);
    canvas.text(x, y + 46, name, 23, {.bold = .04});
    canvas.text(x, y + 76, level, 19, {.fill = 0xFFD23C});
    ++place;
  }
}

// Background for the result of a match: rays behind the word at y = "word", and dark grass below, where the game shows
// the rewards.
void drawOutcomeGround(Canvas& canvas, double w, double h, double word) {
  const double line = h * .72;
  const auto inside = canvas.clip(box(12, 8, w - 24, h - 24, 18));
  drawRays(canvas, w / 2, word - 8, 96, 14, 0xBFEFFF, .3);
  canvas.fill(box(0, h * .45, w, h * .55),
              canvas.down(h * .45, h, {{0, 0x12512D, 0}, {.5, 0x12512D, .6}, {1, 0x06301A, .7}}));
  canvas.line(oval(w / 2, line, 170, 62) + path("M0", line, "H", w), 0xE9FFF0, 3, .13, Ends::Flat);
  canvas.fill(oval(w / 2, line, 9, 4), 0xE9FFF0, .13);
}

// The centre circle with the ball, dark enough for a long text over it.
void drawLawn(Canvas& canvas, double w, double h) {
  const double line = h - 92;
  const auto inside = canvas.clip(box(12, 8, w - 24, h - 24, 18));
  canvas.fill(box(0, line - 130, w, 222),
              canvas.down(line - 130, h, {{0, 0x12512D, 0}, {.5, 0x12512D, .55}, {1, 0x06301A, .7}}));
  canvas.line(oval(w / 2, line, 170, 52) + path("M0", line, "H", w), 0xE9FFF0, 3, .1, Ends::Flat);
  const auto faint = canvas.fade(.1);
  drawSymbol(canvas, "ball", w / 2, line - 44, 116, "pale", 3);
}

// The customer service: a person and what he helps with. The bottom stays free for buttons.
void drawAgent(Canvas& canvas, double w, double) {
  static constexpr struct {
    const char *symbol, *tone, *heading, *text;
  } kServices[] = {{"chat", "green", "在线咨询", "游戏中的任何问题，都有专人解答"},
                   {"gem", "blue", "充值帮助", "订单没有到账？客服为你逐笔核对"},
                   {"shield", "gold", "账号安全", "找回账号、绑定手机与实名认证"}};
  drawPortrait(canvas, w / 2, 146, 54, guide(), tileTone("blue"), 0xFFA53A);
  canvas.text(w / 2, 222, "每天 9:00 - 23:00 为你服务", 21, {.fill = 0xFFE08A});
  double y = 246;
  for (const auto& [symbol, tone, heading, text] : kServices) {
    drawRow(canvas, 44, y, w - 88, 78);
    drawSymbol(canvas, symbol, 90, y + 39, 46, tone, 4);
    canvas.text(132, y + 24, heading, 22, {.side = Side::Left});
    canvas.text(132, y + 54, text, 18, {.fill = 0xB9D6E4, .bold = 0, .side = Side::Left});
    y += 88;
  }
}

// The letter of the club's board to a new manager. The game writes the club's name in black after the greeting.
void drawLetter(Canvas& canvas, double w, double h) {
  static constexpr const char* kLines[] = {"董事会一致决定，把球队交到你的手中。", "发掘新星，排出最强的十一人；",
                                           "扩建球场，让每个主场之夜座无虚席。", "从生涯赛的第一场比赛开始，",
                                           "我们期待奖杯摆满陈列室的那一天。"};
  const Letters ink{.fill = 0x3A2A12, .bold = 0, .side = Side::Left};
  canvas.fill(box(36, 110, w - 72, h - 150, 10), canvas.down(110, h - 40, {0xFFF4D6, 0xFFE2A0}));
  canvas.text(70, 172, "尊敬的", 20, ink);
  canvas.text(310, 172, "主教练：", 20, ink);
  double y = 236;
  for (const char* line : kLines) {
    canvas.text(70, y, line, 22, ink);
    y += 52;
  }
  drawSymbol(canvas, "cup", 130, h - 130, 100, "gold", 3);
  canvas.text(w - 220, h - 110, "俱乐部董事会", 22, ink);
}

}  // namespace

void paintPop(Canvas& canvas, const Picture& picture) {
  if (picture.is("rules")) return paintRules(canvas, picture);
  // Height of the board, at the bottom of the picture; the rest is transparent.
  const double w = picture.width, h = picture.amount("lower", picture.height);
  const auto lowered = canvas.move(0, picture.height - h);
  if (picture.is("narrow")) {  // the board is narrower than the picture
    const auto placed = canvas.move(50, 60);
    drawBoard(canvas, w - 100, h - 53, true);
    drawTitle(canvas, w / 2 - 50, 33, picture.caption, w - 200);
    return;
  }
  if (picture.is("tight")) return drawTightBoard(canvas, w, h);
  const bool plain = picture.is("plain");
  drawBoard(canvas, w, picture.is("flush") ? h + 10 : h, !plain);
  if (const double word = picture.amount("outcome"); word > 0) drawOutcomeGround(canvas, w, h, word);
  if (picture.is("lawn")) drawLawn(canvas, w, h);
  if (const double row = picture.amount("underline"); row > 0) drawRule(canvas, w / 2, row, w * .4);
  if (picture.is("result")) {  // the game writes names and goals on both sides of "VS"
    drawRow(canvas, 24, 54, w - 48, 68);
    canvas.text(w / 2, 88, "VS", 44, {.fill = 0xFFD23C, .bold = .06, .outline = 0x0A2230});
  }
  if (picture.is("agent")) drawAgent(canvas, w, h);
  if (picture.is("letter")) drawLetter(canvas, w, h);
  if (picture.is("features")) drawFeatures(canvas, w, 204);
  if (picture.is("rows"))
    for (double y = 82; y < 340; y += 62) drawRow(canvas, 20, y, w - 40, 50);
  if (const double under = picture.amount("tabs"); under > 0) {  // a sunken area below tabs, for their content
    drawWell(canvas, 16, under, w - 32, h - under - 92, 4, picture.is("deep") ? .92 : .45);
    canvas.line(path("M12", under, "H", w - 12), kIce, 2, .8, Ends::Flat);
  }
  if (const double foot = picture.amount("foot"); foot > 0) drawWell(canvas, 18, h - foot, w - 36, foot - 22, 14);
  const std::string field = picture.value("field");  // a label for an edit box
  if (!field.empty()) canvas.text(140, h / 2, field, 22, {.fill = kMist, .side = Side::Right});
  const std::string note = picture.value("note");  // a line for the costs
  if (!note.empty()) canvas.text(w / 2, h / 2 - 58, note, 20, {.fill = 0xFFE08A, .bold = 0});
  if (picture.is("rule")) drawRule(canvas, w / 2, 9, w * .3);  // a line at the upper edge
  if (picture.caption.empty()) return;
  const double y = picture.amount("title", 46);
  drawTitle(canvas, w / 2, y, picture.caption, w - 90);
  if (const double deep = picture.amount("well"); deep > 0) return drawWell(canvas, 26, y + 26, w - 52, deep, 10);
  if (h > 300) drawRule(canvas, w / 2, y + 30, w * .4);
}

}  // namespace painter
