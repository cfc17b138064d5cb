/*
 * Collects text and nodes in pieces_ and turns them into placed child nodes only when a size, a
 * row width or a drawing is asked for. Changes just clear laidOut_; layOut() then removes the
 * nodes shown before, passes the pieces in order to a Rows object and adds the result as children.
 * Labels are made anew for each layout, while nodes given by callers are kept in pieces_ and
 * placed again.
 */
#include "engine/ui/richtext.h"

#include "engine/base/text.h"
#include "engine/draw/font.h"
#include "engine/draw/textshape.h"

// Fills one row after the other, and sets the positions of the nodes in them.
class RichTextView::Rows {
 public:
  explicit Rows(float room) : room_(room) {}

  void add(const Ref<Node>& node) {
    const Size size = node->size();
    // A node wider than the room still gets a place, because an empty row is not ended first.
    if (x_ > 0 && x_ + size.width > fits()) end(0);
    row_.push_back({node, x_, size});
    x_ += size.width;
  }

  // Lines break between words and around each Chinese character. Closing punctuation may extend beyond the end of a
  // line.
  void addText(const Piece& piece) {
    // "run" stays on this row, and becomes one label. "word" has the characters since the last place where the line may
    // break: if they don't fit, they move to the next row.
    std::string run, word;
    float runWidth = 0, wordWidth = 0;
    const auto put = [&] {
      if (run.empty()) return;
      const Ref<Label> label(make<Label>(run, piece.fontSize, piece.color));
      label->setTag(piece.tag);
      row_.push_back({label, x_, {runWidth, label->size().height}});
      x_ += runWidth;
      run.clear(), runWidth = 0;
    };
    const auto endWord = [&] {
      run += word, runWidth += wordWidth;
      word.clear(), wordWidth = 0;
    };
    // Least height of a row ended by text, so that "\n" on an empty row still leaves a gap.
    const float empty = piece.fontSize * font::kLine;
    const std::u32string points = codePoints(piece.text);
    for (size_t i = 0; i < points.size(); ++i) {
      const char32_t point = points[i];
      const float advance = font::sign(points, i).advance * piece.fontSize;
      const bool alone = TextShape::standsAlone(point);
      if (alone || point == ' ') endWord();
      if (point == '\n') {
        endWord(), put(), end(empty);
        continue;
      }
      // With room 100, a run of 60, a word of 30 and an advance of 15, "over" is 4.99: the run
      // becomes a label and the word moves down. A closing sign of that width stays, as 4.99 is
      // not above 15, but a second one after it gives 19.99 and wraps.
      const float over = x_ + runWidth + wordWidth + advance - fits();
      if (point != ' ' && over > (TextShape::closes(point) ? advance : 0)) {
        if (run.empty() && x_ == 0) endWord();  // the word is longer than a row, and is broken here
        put();
        if (x_ > 0) end(empty);
      }
      word += utf8(point), wordWidth += advance;
      if (alone || point == ' ') endWord();
    }
    // The row stays open, so the next piece continues beside this one. The line may therefore also
    // break between two pieces, even within a word.
    endWord(), put();
  }

  void end(float height) {
    for (const Placed& placed : row_) height = std::max(height, placed.size.height);
    for (const Placed& placed : row_) {
      const Vec anchor{placed.node->anchor().x * placed.size.width, placed.node->anchor().y * placed.size.height};
      // Centres lower nodes in the row: in a first row 30 high, a node 20 high has its lower edge
      // at -30 + 5 = -25.
      const float middle = (height - placed.size.height) / 2;
      // Moved up later, when the total height is known.
      placed.node->setPosition(Vec{placed.x, -(y_ + height) + middle} + anchor);
      all_.push_back(placed.node);
    }
    width_ = std::max(width_, x_);
    y_ += height;
    x_ = 0;
    row_.clear();
  }

  std::vector<Ref<Node>> finish(Size& size) {
    if (!row_.empty()) end(0);
    size = {room_ > 0 ? room_ : width_, y_};
    // Rows were measured downwards from 0; with a total height of 80, a lower edge at -25 comes to
    // 55.
    for (const Ref<Node>& node : all_) node->setPosition(node->position() + Vec{0, size.height});
    return std::move(all_);
  }

  float widest() const { return width_; }

 private:
  struct Placed {
    Ref<Node> node;
    float x;
    Size size;
  };
  // The small extra keeps rounding in the added widths from breaking a row that just fits.
  float fits() const { return room_ > 0 ? room_ + 0.01f : 1e9f; }
  float room_, x_ = 0, y_ = 0, width_ = 0;
  std::vector<Placed> row_;
  std::vector<Ref<Node>> all_;
};

RichTextView::RichTextView(float width) : width_(width) { setAnchor(0.5f, 1); }

void RichTextView::changed() {
  laidOut_ = false;
  changedPlace();
}

void RichTextView::setWidth(float width) {
  width_ = width;
  changed();
}

void RichTextView::addText(const std::string& text, Color color, float fontSize, int tag) {
  pieces_.push_back({{}, text, color, fontSize, tag});
  changed();
}

void RichTextView::addPicture(std::string_view picture, Color color, int tag) {
  const Ref<Sprite> sprite(make<Sprite>(picture));
  sprite->setColor(color);
  sprite->setOpacity(color.a);
  addNode(sprite, tag);
}

void RichTextView::addNode(const Ref<Node>& node, int tag) {
  // layOut() takes a piece without a node for text, so a null node must not get into pieces_.
  if (!node) return;
  node->setTag(tag);
  pieces_.push_back({node, "", {}, 0, tag});
  changed();
}

void RichTextView::clear() {
  pieces_.clear();
  changed();
}

void RichTextView::layOut() const {
  if (laidOut_) return;
  // Set before the work starts, so that a call of size() during the layout returns instead of
  // starting another one.
  laidOut_ = true;
  auto& self = const_cast<RichTextView&>(*this);
  for (const Ref<Node>& old : shown_) old->remove();
  Rows rows(width_);
  for (const Piece& piece : pieces_)
    if (piece.node)
      rows.add(piece.node);
    else
      rows.addText(piece);
  shown_ = rows.finish(measured_);
  widest_ = rows.widest();
  for (const Ref<Node>& node : shown_) self.Widget::addChild(node);
}

Size RichTextView::size() const {
  layOut();
  return measured_;
}

float RichTextView::widestRow() const {
  layOut();
  return widest_;
}

void RichTextView::visit(Canvas& canvas) {
  layOut();
  Widget::visit(canvas);
}

std::string RichTextView::shownText() const {
  std::string all;
  for (const Piece& piece : pieces_) all += piece.text;
  return all;
}
