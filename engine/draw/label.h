#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/draw/sprite.h"

// Anything with a text that can be set. Effects that count a number up or down work with all of them.
class TextTarget {
 public:
  virtual ~TextTarget() = default;
  virtual void setText(const std::string& text) = 0;
  virtual const std::string& text() const = 0;
};

enum class Align { Left = 0, Center = 1, Right = 2 };
enum class VAlign { Top = 0, Center = 1, Bottom = 2 };

// A text in the system's font. Its size is known as soon as the text is set: that of the text or, with a box, that of
// the box (height 0: the height of the lines). Chinese text can break between any two characters.
class Label : public Node, public TextTarget {
 public:
  explicit Label(const std::string& text = "", float fontSize = 20, Color color = colors::white);
  Label(const std::string& text, float fontSize, Size box, Align align = Align::Left, VAlign valign = VAlign::Top);

  void setText(const std::string& text) override;
  void setText(const char* text) { setText(std::string(text ? text : "")); }
  void setText(long long number) { setText(std::to_string(number)); }
  const std::string& text() const override { return text_; }
  void setFontSize(float size);
  float fontSize() const { return fontSize_; }
  void setBox(Size box);  // (0, 0): no box
  Size box() const { return box_; }
  void setAlign(Align align, VAlign valign = VAlign::Top);
  void setOutline(Color color, float width);  // width 0: no outline
  void setGrey(bool grey) override { shade_ = grey ? Canvas::Shade::Grey : Canvas::Shade::Tinted; }
  Size size() const override;
  int lineCount() const;
  void draw(Canvas& canvas) override;
  std::string shownText() const override { return text_; }

 private:
  struct Sign {
    uint16_t glyph;
    Vec pen;      // position of the pen, from the lower left corner
    Vec place{};  // the same, on whole pixels
    int picture = 0, outline = 0;
  };
  void changed();
  void layOut() const;
  void paint(float scale) const;

  std::string text_;
  float fontSize_;
  Size box_;
  Align align_ = Align::Left;
  VAlign valign_ = VAlign::Top;
  Color outline_;
  float outlineWidth_ = 0;
  Canvas::Shade shade_ = Canvas::Shade::Tinted;
  mutable bool laidOut_ = false;
  mutable Size measured_;
  mutable int lines_ = 0;
  // Pixels per point: those for which the characters were painted, and those of the last frame.
  mutable float scale_ = 0, seenScale_ = 0;
  mutable std::vector<Sign> signs_;
};

// Returns the size that a label with this text has.
Size measureText(const std::string& text, float fontSize, Size box = {});

// A text in a picture font (".fnt").
class BitmapLabel : public Node, public TextTarget {
 public:
  explicit BitmapLabel(const std::string& text = "", std::string_view font = "", float width = 0,
                       Align align = Align::Left);
  void setText(const std::string& text) override;
  const std::string& text() const override { return text_; }
  void setFont(std::string_view font);
  void setGrey(bool grey) override { shade_ = grey ? Canvas::Shade::Grey : Canvas::Shade::Tinted; }
  void draw(Canvas& canvas) override;
  std::string shownText() const override { return text_; }

 private:
  void layOut();
  struct Glyph {
    Rect part, to;
  };
  std::string text_;
  float wrap_ = 0;
  Align align_ = Align::Left;
  Canvas::Shade shade_ = Canvas::Shade::Tinted;
  Ref<Object> font_;
  std::vector<Glyph> glyphs_;
};

// Digits from a strip of equal cells. The index of a cell is the code of its character minus that of "first".
class AtlasLabel : public Node, public TextTarget {
 public:
  AtlasLabel(const std::string& text, std::string_view picture, float cellWidth, float cellHeight, char first = '0');
  void setText(const std::string& text) override;
  const std::string& text() const override { return text_; }
  void setStrip(std::string_view picture, float cellWidth, float cellHeight, char first);
  void setGrey(bool grey) override { shade_ = grey ? Canvas::Shade::Grey : Canvas::Shade::Tinted; }
  void draw(Canvas& canvas) override;
  std::string shownText() const override { return text_; }

 private:
  std::string text_;
  Ref<Picture> strip_;
  Size cell_;
  char first_ = '0';
  Canvas::Shade shade_ = Canvas::Shade::Tinted;
};
