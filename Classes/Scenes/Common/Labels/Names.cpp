#include "Scenes/Common/Labels/Names.h"

#include <cmath>

#include "Scenes/Common/Labels/OneLine.h"
#include "engine/ui/widgets.h"

namespace {

constexpr float kSmallest = 0.7f;
// Names with up to this number of characters keep their font size, unless the caller of putName() has passed a width.
constexpr float kUsualSigns = 5;
constexpr float kBeside = 4;  // distance to neighbours

const Label& labelOf(const Label& label) { return label; }
const Label& labelOf(TextView& view) { return view.label(); }

Rect boxOf(const Node& node) { return node.toWorld().box({0, 0, node.width(), node.height()}); }

float rightEdge(const Rect& area) { return area.x + area.width; }

// A child of a label. When the label is first drawn, this node makes the name fit the free space around it.
class NameRoom : public Node {
 public:
  explicit NameRoom(float usualSize) : usualSize_(usualSize) { setZ(-1); }

  void put(const std::string& name) { name_ = name, isNew_ = true; }
  void settle() { isNew_ = false; }  // the name already fits a given width
  float usualSize() const { return usualSize_; }

  void visit(Canvas&) override {
    if (!isNew_ || !parent() || std::abs(parent()->toWorld().a) < kSmallestScale) return;
    isNew_ = false;
    if (auto* view = as<TextView>(parent())) return fit(*view);
    if (auto* label = as<Label>(parent())) fit(*label);
  }

  // Returns the area in the window that a name of usual length takes.
  Rect usualPlace() const {
    const Node& label = *parent();
    const Size size{std::min(label.width(), kUsualSigns * usualSize_), label.height()};
    const Vec anchor = label.anchor();
    return label.toWorld().box({anchor.x * (label.width() - size.width), 0, size.width, size.height});
  }

 private:
  static constexpr float kSmallestScale = 0.05f;  // below this, the board is still opening

  template <class T>
  void fit(T& label) {
    if (measureText(name_, usualSize_).width <= kUsualSigns * usualSize_) return;
    putName(label, name_, std::max(free(), kUsualSigns * kSmallest * usualSize_));
  }

  // Returns the width that the name can take, in the label's own coordinates. Goes up through the parents, and looks at
  // each level for texts and pictures beside the name: they limit the space. Stops at the first picture that contains
  // the whole name, since that is the board on which it is written.
  float free() {
    const Node& label = *parent();
    place_ = usualPlace();
    const float blank = place_.height * 0.2f;  // characters reach neither the top nor the bottom of their line
    place_.y += blank, place_.height -= 2 * blank;
    left_ = -kFar, right_ = kFar;
    hasBoard_ = false;
    for (const Node* in = &label; in->parent() && !hasBoard_; in = in->parent()) {
      for (const Ref<Node>& beside : in->parent()->children())
        if (beside.get() != in) look(*beside, {-kFar, -kFar, 2 * kFar, 2 * kFar});
      const Rect around = boxOf(*in->parent());
      if (holdsPlace(around)) keepIn(around, in->parent()->hasPicture());
    }
    const float scale = std::abs(label.toWorld().a), anchor = label.anchor().x;
    const float origin = label.toWorld(Vec{anchor * label.width(), 0}).x;
    const float before = anchor > 0 ? (origin - left_) / anchor : kFar;
    const float behind = anchor < 1 ? (right_ - origin) / (1 - anchor) : kFar;
    return std::min(before, behind) / scale;
  }

  bool holdsPlace(const Rect& board) const {
    return board.x <= place_.x && rightEdge(board) >= rightEdge(place_) && board.y <= place_.y &&
           board.y + board.height >= place_.y + place_.height;
  }
  void keepIn(const Rect& board, bool isSeen) {
    left_ = std::max(left_, board.x + kBeside), right_ = std::min(right_, rightEdge(board) - kBeside);
    hasBoard_ = hasBoard_ || isSeen;
  }
  // Looks for neighbours of the name. "seen" is the part of the window in which the node is visible: a list may cut it
  // off.
  void look(const Node& node, Rect seen) {
    if (!node.isVisible()) return;
    const bool isText = !node.shownText().empty();
    if ((isText || node.hasPicture()) && node.opacity() > 0) meet(node, isText, seen);
    if (node.clips()) seen = seen.intersection(boxOf(node));
    for (const Ref<Node>& child : node.children()) look(*child, seen);
  }
  void meet(const Node& node, bool isText, const Rect& seen) {
    Rect area = boxOf(node);
    if (isText && !node.hasPicture()) area.y += area.height * 0.2f, area.height *= 0.6f;
    area = area.intersection(seen);
    if (area.width <= 0 || area.height <= 0) return;
    const bool isBoard = node.hasPicture() && holdsPlace(area);
    if (isBoard) return keepIn(area, true);
    if (area.y >= place_.y + place_.height || area.y + area.height <= place_.y) return;
    const NameRoom* other = node.children().empty() ? nullptr : as<NameRoom>(node.children().front().get());
    if (other) area = other->usualPlace();
    // Two names share the space between them.
    const auto edge = [&](float its, float own) { return other ? (its + own) / 2 : its; };
    if (area.x >= rightEdge(place_))
      right_ = std::min(right_, edge(area.x, rightEdge(place_)) - kBeside);
    else if (rightEdge(area) <= place_.x)
      left_ = std::max(left_, edge(rightEdge(area), place_.x) + kBeside);
  }

  static constexpr float kFar = 10000;
  std::string name_;
  float usualSize_, left_ = 0, right_ = 0;
  Rect place_;
  bool isNew_ = false, hasBoard_ = false;
};

NameRoom* roomOf(const Node& label) {
  for (const Ref<Node>& child : label.children())
    if (auto* room = as<NameRoom>(child.get())) return room;
  return nullptr;
}

void addRoom(TextView& label, const Ref<NameRoom>& room) { label.addNode(room, 0, 0, -1); }
void addRoom(Label& label, const Ref<NameRoom>& room) { label.add(room); }

template <class T>
NameRoom& needRoom(T& label) {
  if (!roomOf(label)) addRoom(label, make<NameRoom>(labelOf(label).fontSize()));
  return *roomOf(label);
}

template <class T>
void putFreely(T& label, const std::string& name) {
  NameRoom& room = needRoom(label);
  label.setFontSize(room.usualSize());
  label.setText(name);
  room.put(name);
}

template <class T>
void putWithin(T& label, const std::string& name, float room) {
  NameRoom& own = needRoom(label);
  own.settle();
  const float usual = own.usualSize(), width = measureText(name, usual).width;
  if (const float box = labelOf(label).box().width; box > 0) room = std::min(room, box);
  const float size = usual * std::clamp(room / std::max(width, 1.0f), kSmallest, 1.0f);
  label.setFontSize(size);
  label.setText(width * kSmallest > room ? oneLine(name, size, room) : name);
}

}  // namespace

void putName(TextView& label, const std::string& name) { putFreely(label, oneLine(name)); }
void putName(Label& label, const std::string& name) { putFreely(label, oneLine(name)); }
void putName(TextView& label, const std::string& name, float room) { putWithin(label, oneLine(name), room); }
void putName(Label& label, const std::string& name, float room) { putWithin(label, oneLine(name), room); }
