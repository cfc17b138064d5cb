#pragma once
#include "engine/ui/richtext.h"

// A text with mark-up, as the rule table and many screens have it. Its place is the top centre of the block.
//   <FONT COLOR="FFE08A" SIZE="24">Title</FONT><BR/><NUM ORDER="1."/>First ...<IMG SRC="coin.png"/>
// FONT also takes OPACITY and may hold others; every FACE is the one font that the engine has. NUM hangs a number
// before its line. Names may be in small letters. What cannot be parsed is shown without its tags.
class SuperRichText : public Widget {
 public:
  SuperRichText();
  void renderHtml(const std::string& markup, float width);  // adds to what is there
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
// One row of texts, each in the colour of its key: "color1" white, "color2" green, "color3" red, "color4" orange; texts
// with other keys are left out. None without texts or keys.
Ref<RichTextView> parseRichText(float fontSize, Size size, const std::vector<std::string>& texts,
                                const std::vector<std::string>& colorKeys);
}  // namespace CommonRichText
