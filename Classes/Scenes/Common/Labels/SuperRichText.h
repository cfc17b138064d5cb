#pragma once
#include "engine/ui/richtext.h"

// A text with markup, as in the table of rules. The node's position is the middle of its upper edge.
//   <FONT COLOR="FFE08A" SIZE="24">Title</FONT><BR/><NUM ORDER="1."/>First ...<IMG SRC="coin.png"/>
// FONT also has OPACITY, and can contain other FONTs; FACE is ignored, since the engine has only one font. NUM puts a
// number in front of its line. Tags can be in lower case. A text that can't be parsed is shown without its tags.
class SuperRichText : public Widget {
 public:
  SuperRichText();
  void renderHtml(const std::string& markup, float width);  // appends to the present text
  Size getRealSize() const { return realSize_; }
  void setFontSize(float size) { font_.size = size; }
  std::string shownText() const override;

  struct Font {
    float size = 22;
    Color color = colors::white;
  };

 private:
  class Renderer;
  struct Line {
    RichTextView* text;
    Label* number;
  };
  void addNewLine();
  void updateLine(float width);
  std::vector<Line> lines_;
  Font font_;
  Size realSize_;
};

namespace CommonRichText {
// Returns a row of texts, each in the colour of its key: "color1" white, "color2" green, "color3" red, "color4" orange.
// Texts with other keys are left out. Returns null if there are no texts or no keys.
Ref<RichTextView> parseRichText(float fontSize, Size size, const std::vector<std::string>& texts,
                                const std::vector<std::string>& colorKeys);
}  // namespace CommonRichText
