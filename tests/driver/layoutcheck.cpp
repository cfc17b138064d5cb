/*
 * Compares two snapshots of a screen, so that overlaps which were there before do not count as
 * faults. The constructor walks the nodes in sight and stores the boxes of each under its path of
 * child indexes. crowdedSince() finds a thing's counterpart in the usual snapshot by that path,
 * and reports what has gone wrong since. Both snapshots therefore need the same node tree: an
 * inserted child would shift the paths of its later siblings.
 */
#include "tests/driver/layoutcheck.h"

#include "Scenes/Common/Labels/Ticker.h"
#include "engine/draw/armature.h"
#include "engine/scene/stage.h"
#include "engine/ui/widgets.h"
#include "sample/tour/seen.h"

namespace {

constexpr float kTouching = 3;  // points by which two things may overlap, since characters are smaller than their boxes

// Each index ends with a slash, as in "3/0/12/", so a prefix test finds ancestors without taking
// "1/" for one of "12/". The root has an empty path.
std::string pathOf(const Node* node) {
  std::string path;
  for (; node->parent(); node = node->parent()) {
    const std::vector<Ref<Node>>& all = node->parent()->children();
    path = std::to_string(std::ranges::find_if(all, [&](const Ref<Node>& one) { return one.get() == node; }) -
                          all.begin()) +
           "/" + path;
  }
  return path;
}

// The part of a text's box that its characters can cover.
Rect inked(const Rect& text) {
  // A box 30 high loses 6 at the top and 6 at the bottom, which leaves 18.
  const float blank = text.height * 0.2f;
  return {text.x, text.y + blank, text.width, text.height - 2 * blank};
}

bool covers(const Rect& a, const Rect& b) {
  const Rect both = a.intersection(b);
  // Both sides must exceed the tolerance: an overlap 40 wide but 2 high does not count.
  return both.width > kTouching && both.height > kTouching;
}

bool holds(const Rect& board, const Rect& thing) {
  return thing.x >= board.x - kTouching && thing.x + thing.width <= board.x + board.width + kTouching &&
         thing.y >= board.y - kTouching && thing.y + thing.height <= board.y + board.height + kTouching;
}

template <class T>
bool isIn(const Node* node) {
  while (node && !as<T>(node)) node = node->parent();
  return node;
}

// Whether the node only passes by: notices that scroll through, and the pictures of effects.
bool isPassing(const Node& node) { return isIn<TickerStrip>(&node) || (node.hasPicture() && isIn<Armature>(&node)); }

}  // namespace

Sight::Sight(std::string_view name) {
  for (const Node* node : seen::all()) {
    const std::string text = node->shownText();
    if ((text.empty() && !node->hasPicture()) || node->opacity() == 0 || isPassing(*node)) continue;
    // The whole box shows whether a thing sticks out, the visible part whether it covers another.
    Rect whole = node->toWorld().box({0, 0, node->width(), node->height()}), part = seen::area(*node);
    if (!text.empty() && !node->hasPicture()) whole = inked(whole), part = whole.intersection(part);
    if (part.width <= 0 || part.height <= 0) continue;
    byPath_[pathOf(node)] = things_.size();
    things_.push_back({pathOf(node), seen::describe(*node), whole, part, !text.empty(),
                       text.find(name) != std::string::npos, seen::shadeOver(*node, part.middle()) != nullptr});
  }
}

bool Sight::hasNames() const { return std::ranges::any_of(things_, &Thing::isName); }

const Sight::Thing* Sight::usualOf(const Thing& thing) const {
  const auto found = byPath_.find(thing.path);
  return found == byPath_.end() ? nullptr : &things_[found->second];
}

bool Sight::isBesideName(const Thing& thing) const {
  // The search skips the final slash, so "3/0/12/" gives "3/0/". A name at any depth below that
  // parent counts.
  const std::string holder = thing.path.substr(0, thing.path.rfind('/', thing.path.size() - 2) + 1);
  return std::ranges::any_of(things_, [&](const Thing& one) { return one.isName && one.path.starts_with(holder); });
}

std::vector<std::string> Sight::crowdedSince(const Sight& usual) const {
  std::vector<std::string> faults;
  for (const Thing& thing : things_) {
    const Thing* before = usual.usualOf(thing);
    if (!before || thing.isShaded) continue;
    const bool moved = std::abs(before->whole.x - thing.whole.x) > kTouching && isBesideName(thing);
    if (!thing.isName && !moved) continue;
    for (const Thing& other : things_) {
      const Thing* then = usual.usualOf(other);
      // Things below this one in the tree move with it, so they are not compared.
      if (&other == &thing || !then || other.isShaded || other.path.starts_with(thing.path)) continue;
      // A panel is whatever held the thing before, by position and not by parent. Texts do not
      // count as panels.
      if (holds(then->whole, before->whole) && !holds(other.whole, thing.whole) && !other.isText)
        faults.push_back(thing.description + " leaves " + other.description);
      else if (!thing.path.starts_with(other.path) && covers(other.seen, thing.seen) &&
               !covers(then->seen, before->seen))
        faults.push_back(thing.description + " covers " + other.description);
    }
    const Rect window{0, 0, stage::window().width, stage::window().height};
    if (holds(window, before->whole) && !holds(window, thing.whole))
      faults.push_back(thing.description + " leaves the window");
  }
  return faults;
}
