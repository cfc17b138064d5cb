/*
 * Turns mark-up into a view of coloured texts. parsed() walks the nodes in reading order, and each
 * text is added both to the view, in the current colour, and to plainText_. finish() and the
 * variants measure that plain copy, since it holds no tags.
 */
#include "Util/Helpers/RichStringParser.h"

#include "Util/Helpers/MarkUp.h"
#include "engine/base/text.h"

namespace {

constexpr float kFontSize = 20;

// A text with some free room below its last row.
class Roomy : public RichTextView {
 public:
  // The extra height is matched by childOrigin(), which lifts the rows by the same amount, so the
  // room lies below them.
  Size size() const override {
    const Size rows = RichTextView::size();
    return {rows.width, rows.height + kBelow};
  }

 protected:
  Vec childOrigin() const override { return {0, kBelow}; }

 private:
  static constexpr float kBelow = 10;
};

constexpr Color kBlue{90, 245, 222}, kRed{252, 72, 71};
constexpr struct {
  std::string_view name;
  Color color;
} kColors[] = {{"skill", {251, 180, 85}}, {"c1", {253, 137, 14}},  {"c2", {0, 255, 0}},  {"c3", {255, 0, 0}},
               {"c4", {255, 210, 0}},     {"c5", {166, 166, 166}}, {"c6", {255, 255, 0}}};

constexpr struct {
  std::string_view sign, name;
} kSigns[] = {{"<", "&lt;"}, {">", "&gt;"}, {"\"", "&quot;"}, {"'", "&apos;"}};

}  // namespace

Ref<RichTextView> RichStringParser::parseRichString(const std::string& text, Size size, bool swap, bool ignoreSize) {
  return parsed(text, swap).finish(size, ignoreSize);
}

Ref<RichTextView> RichStringParser::parseRichString2(const std::string& text, Size size, bool swap, bool ignoreSize) {
  const RichStringParser parser = parsed(text, swap);
  const Ref<RichTextView> view = parser.finish(size, ignoreSize);
  view->setUserObject(make<Box<float>>(measureText(parser.plainText_, kFontSize, size).width));
  return view;
}

Ref<RichTextView> RichStringParser::parseRichString3(const std::string& text, Size size, bool swap, bool ignoreSize) {
  const RichStringParser parser = parsed(text, swap);
  const Ref<RichTextView> view = parser.finish(size, ignoreSize);
  // Only the width is given, so the height can grow with the rows. It does not include the extra
  // room of the view.
  view->setUserObject(make<Box<float>>(measureText(parser.plainText_, kFontSize, {size.width, 0}).height));
  return view;
}

std::string RichStringParser::escape(const std::string& text) {
  // The "&" has to be replaced first, which is why it is not in kSigns. Afterwards it would turn
  // "&lt;" into "&amp;lt;".
  std::string escaped = replaceAll(text, "&", "&amp;");
  for (const auto& sign : kSigns) escaped = replaceAll(escaped, sign.sign, sign.name);
  return escaped;
}

RichStringParser::RichStringParser(bool swapPlayerColors)
    : richText_(make<Roomy>()), swapPlayerColors_(swapPlayerColors) {}

RichStringParser RichStringParser::parsed(const std::string& text, bool swap) {
  RichStringParser parser(swap);
  // The nodes belong to the temporary MarkUp, which lives until the end of this statement, so
  // parse() must not keep them.
  parser.parse(MarkUp(text).first());
  return parser;
}

void RichStringParser::parse(const tinyxml2::XMLNode* node) {
  for (; node; node = node->NextSibling()) {
    if (node->ToText()) textHandler(node->Value());
    if (!node->ToElement()) continue;
    startElement(node->Value());
    parse(node->FirstChild());
  }
}

void RichStringParser::startElement(std::string_view name) {
  // An unknown name gives white. The colour is not restored when an element ends: in
  // <row>a<c2>b</c2>c</row>, "a" is white, and both "b" and "c" are green.
  color_ = colors::white;
  if (name == "player1") color_ = swapPlayerColors_ ? kBlue : kRed;
  if (name == "player2") color_ = swapPlayerColors_ ? kRed : kBlue;
  for (const auto& known : kColors)
    if (known.name == name) color_ = known.color;
}

void RichStringParser::textHandler(const std::string& text) {
  richText_->addText(text, color_, kFontSize, 1);
  plainText_ += text;
}

Ref<RichTextView> RichStringParser::finish(Size size, bool ignoreSize) const {
  // The measured width can be smaller than the given one, so a short text gets a narrow view.
  if (!ignoreSize) richText_->setWidth(measureText(plainText_, kFontSize, size).width);
  return richText_;
}
