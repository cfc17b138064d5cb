#pragma once
#include "engine/ui/widgets.h"

// Text of several colours, with pictures in it, in rows of a fixed width. Its position is that of its top centre.
class RichTextView : public Widget {
 public:
  explicit RichTextView(float width = 0);
  void setWidth(float width);  // 0: a single row of any width
  void addText(const std::string& text, Color color = colors::white, float fontSize = 20, int tag = 0);
  void addPicture(std::string_view picture, Color color = colors::white, int tag = 0);
  void addNode(const Ref<Node>& node, int tag = 0);
  void clear();
  Size size() const override;
  float widestRow() const;
  void visit(Canvas& canvas) override;
  std::string shownText() const override;

 private:
  struct Piece {
    Ref<Node> node;  // a picture or another node; null: text, or the end of a row
    std::string text;
    Color color;
    float fontSize = 20;
    int tag = 0;
  };
  class Rows;
  void layOut() const;
  void changed();

  float width_;
  std::vector<Piece> pieces_;
  mutable bool laidOut_ = true;
  mutable Size measured_;
  mutable float widest_ = 0;
  mutable std::vector<Ref<Node>> shown_;
};
