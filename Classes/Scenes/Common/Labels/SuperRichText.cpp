/*
 * Turns markup into a column of text lines, each with room for a number on its left. The Renderer
 * walks the parsed tree depth first, passes the current font down into nested elements, and
 * appends to the last entry of lines_. Afterwards updateLine() places all lines from top to bottom
 * and measures them. CommonRichText is separate: it builds one row from plain texts and colour
 * keys.
 */
#include "Scenes/Common/Labels/SuperRichText.h"

#include <algorithm>

#include "Util/Helpers/MarkUp.h"
#include "engine/base/text.h"

namespace {

constexpr float kNumberGap = 5;

std::string upper(std::string_view text) {
  std::string result(text);
  std::ranges::transform(result, result.begin(), [](char c) { return c >= 'a' && c <= 'z' ? char(c - 32) : c; });
  return result;
}

// Reads six hexadecimal digits without "#". Anything else gives black.
Color colorOf(std::string_view text, int opacity) {
  const auto digit = [](char c) {
    return c >= '0' && c <= '9'   ? c - '0'
           : c >= 'a' && c <= 'f' ? c - 'a' + 10
           : c >= 'A' && c <= 'F' ? c - 'A' + 10
                                  : 0;
  };
  // "FFE08A" gives 255, 224 and 138. Within six characters, one that is no hexadecimal digit
  // counts as 0.
  const auto part = [&](size_t at) {
    return text.size() == 6 ? static_cast<uint8_t>(digit(text[at]) * 16 + digit(text[at + 1])) : uint8_t{0};
  };
  return {part(0), part(2), part(4), static_cast<uint8_t>(opacity)};
}

// Works on a copy of the font, so the text after a closing FONT tag has its former look again.
// Attributes with other names are skipped.
SuperRichText::Font changed(SuperRichText::Font font, const tinyxml2::XMLElement& element) {
  for (const auto* one = element.FirstAttribute(); one; one = one->Next()) {
    const std::string name = upper(one->Name());
    // Keeps the present opacity, so COLOR and OPACITY can come in either order, and an inner FONT
    // inherits the opacity of the outer one.
    if (name == "COLOR") font.color = colorOf(one->Value(), font.color.a);
    if (name == "SIZE") font.size = static_cast<float>(std::clamp(toInt(one->Value()), 0, 200));
    if (name == "OPACITY") font.color.a = static_cast<uint8_t>(toInt(one->Value()));
  }
  return font;
}

// "wanted" must be in upper case, since the names are converted before the comparison. A missing
// attribute gives an empty text.
std::string attribute(const tinyxml2::XMLElement& element, std::string_view wanted) {
  for (const auto* one = element.FirstAttribute(); one; one = one->Next())
    if (upper(one->Name()) == wanted) return one->Value();
  return "";
}

}  // namespace

class SuperRichText::Renderer {
 public:
  explicit Renderer(SuperRichText& text) : text_(text) {}

  // Accepts null, which is what an element without content passes. Nodes that are neither text nor
  // element, such as comments, are skipped.
  void renderNodes(const tinyxml2::XMLNode* node, const SuperRichText::Font& font) {
    for (; node; node = node->NextSibling()) {
      if (const auto* text = node->ToText())
        text_.lines_.back().text->addText(text->Value(), font.color, font.size);
      else if (const auto* element = node->ToElement())
        renderElement(*element, font);
    }
  }

 private:
  void renderElement(const tinyxml2::XMLElement& element, const SuperRichText::Font& font) {
    const std::string name = upper(element.Name());
    // This reference is valid only until addNewLine() extends the vector, so the branches that can
    // add lines don't use it afterwards. For the same reason renderNodes() asks for the last line
    // anew at each text.
    const SuperRichText::Line& line = text_.lines_.back();
    if (name == "FONT") {
      renderNodes(element.FirstChild(), changed(font, element));
    } else if (name == "BR") {
      text_.addNewLine();
    } else if (name == "IMG") {
      // Starts from a default Font, so the picture follows its own COLOR and OPACITY and not those
      // of the text around it.
      line.text->addPicture(attribute(element, "SRC"), changed({}, element).color);
    } else if (name == "NUM") {
      // A line has just one number label: a second NUM in the same line replaces the first.
      const SuperRichText::Font own = changed(font, element);
      line.number->setText(attribute(element, "ORDER"));
      line.number->setFontSize(own.size);
      line.number->setColor(own.color);
      line.number->setOpacity(own.color.a);
    }
  }

  SuperRichText& text_;
};

SuperRichText::SuperRichText() { addNewLine(); }

void SuperRichText::addNewLine() {
  auto* text = add(make<RichTextView>());
  auto* number = addNode(make<Label>());
  // The number's upper right corner is its position, so longer numbers grow to the left, away from
  // the text.
  number->setAnchor(1, 1);
  lines_.push_back({text, number});
}

void SuperRichText::renderHtml(const std::string& markup, float width) {
  Renderer(*this).renderNodes(MarkUp(markup).first(), font_);
  updateLine(width);
}

// Places all lines again, also those of earlier calls. Lines with heights of 30 and 20 get the
// positions 0 and -30, and the total height is 50. The width has to be set before the height is
// read, because it decides where the text wraps.
void SuperRichText::updateLine(float width) {
  float y = 0;
  realSize_ = {};
  for (const Line& line : lines_) {
    line.text->setWidth(width);
    line.text->setPosition(0, y);
    line.number->setPosition(-width / 2 - kNumberGap, y);
    y -= line.text->height();
    realSize_.width = std::max(realSize_.width, line.text->widestRow());
  }
  realSize_.height = -y;
}

std::string SuperRichText::shownText() const {
  std::string all;
  for (const Line& line : lines_) all += line.text->shownText();
  return all;
}

Ref<RichTextView> CommonRichText::parseRichText(float fontSize, Size size, const std::vector<std::string>& texts,
                                                const std::vector<std::string>& colorKeys) {
  static const std::pair<std::string_view, Color> kColors[] = {
      {"color1", colors::white}, {"color2", colors::green}, {"color3", colors::red}, {"color4", {255, 181, 13}}};
  if (texts.empty() || colorKeys.empty()) return {};
  auto row = make<RichTextView>(size.width);
  // Texts and keys are matched by index; what the longer list has in excess is ignored.
  for (size_t i = 0; i < std::min(texts.size(), colorKeys.size()); ++i)
    for (const auto& [key, color] : kColors)
      if (colorKeys[i] == key) row->addText(texts[i], color, fontSize, 1);
  return row;
}
