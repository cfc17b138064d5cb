/*
 * Turns wishes such as tapping, dragging and scrolling into single touches with game time between
 * them, which passes through the wait function given to the constructor. A tap on a node goes
 * through press(), which puts the touch down and judges from its holders whether the node got it;
 * the caller then has to lift or cancel that touch. Dragging and scrolling by name both end in
 * dragAt(). Since a touch or passing time can remove nodes, those needed afterwards are held
 * weakly and checked again.
 */
#include "sample/tour/finger.h"

#include <cmath>
#include <optional>

#include "engine/base/text.h"
#include "engine/scene/backkey.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"

std::string Finger::press(Node& node) {
  const Rect area = seen::area(node);
  const Rect window{0, 0, stage::window().width, stage::window().height};
  if (!area.intersects(window) || !node.isShown()) return "it cannot be seen";
  const Node* const shade = seen::shadeOver(node, area.middle());
  const std::string dark = shade ? "it lies under " + seen::describe(*shade) : "";
  // Both are weak because the press itself may delete nodes. The touch counts as received if the
  // expected receiver holds it or if a holder lies below the node; even then a cover found above
  // is returned as the reason.
  const Weak<Node> wanted(seen::receiver(node));
  const Weak<Node> pressed(&node);
  touches::press(area.middle());
  if (!pressed) return dark;  // the press has removed the node, so it has reacted
  const std::vector<Node*> holders = seen::holders();
  for (Node* holder : holders)
    if (wanted == holder || holder->isBelow(&node)) return dark;
  if (holders.empty())
    return wanted ? seen::describe(*wanted.get()) + " takes no touch now" : "nothing there takes one";
  return "the touch went to " + seen::describe(*holders.front());
}

std::string Finger::tap(Node& node) {
  // The name is taken now, because the node may be gone when the message is put together.
  const std::string name = seen::describe(node);
  const Weak<Node> wanted(&node);
  std::string reason = press(node);
  // A control that has just appeared ignores hasty taps (engine/scene/taps.h), so the finger waits and tries again.
  constexpr int kLongestRest = 4;
  constexpr float kLook = 0.35f;
  // press() leaves the touch down, so each round cancels it before pressing anew. Four rounds wait
  // 1.4 seconds in all.
  for (int looks = 0; looks < kLongestRest && reason.empty() && !taps::isHeard(); ++looks) {
    touches::cancel();
    wait_(kLook);
    reason = wanted ? press(node) : "it has gone";
  }
  if (!reason.empty()) {
    touches::cancel();
    return name + " cannot be tapped: " + reason;
  }
  frame();
  touches::lift(touches::place());
  frame();
  frame();
  return "";
}

std::string Finger::tap(const std::string& what, int which) {
  std::string fault;
  Node* const node = seen::need(what, which, fault);
  return node ? tap(*node) : fault;
}

void Finger::tapAt(Vec place) {
  touches::press(place);
  frame();
  touches::lift(place);
  frame();
  frame();
}

std::string Finger::reach(Node& node) {
  std::string reason = press(node);
  touches::cancel();
  return reason;
}

std::string Finger::drag(const std::string& what, Vec delta) {
  std::string fault;
  if (const Node* node = seen::need(what, 1, fault)) dragAt(seen::area(*node).middle(), delta);
  return fault;
}

void Finger::dragAt(Vec from, Vec delta, float seconds) {
  // Half a second gives 30 frames, each moving the touch by a thirtieth of delta, and the last
  // move ends at from + delta. A time under one frame still makes one move.
  const int frames = std::max(1, static_cast<int>(seconds * 60));
  touches::press(from);
  for (int i = 1; i <= frames; ++i) {
    frame();
    touches::move(from + delta * (static_cast<float>(i) / static_cast<float>(frames)));
  }
  wait_(0.2f);  // rests, so that the list does not move on
  touches::lift(from + delta);
  frame();
}

namespace {

// Returns the scroll position of a list, or nothing for other nodes, whose texts have to be compared.
std::optional<Vec> placeOf(const Node* list) {
  if (const auto* view = as<ScrollView>(list)) return view->innerPosition();
  if (const auto* view = as<OffsetScroll>(list)) return view->offset();
  return {};
}

bool isNear(const std::optional<Vec>& one, const std::optional<Vec>& other) {
  return one && other && std::abs(one->x - other->x) + std::abs(one->y - other->y) < 1;
}

}  // namespace

std::string Finger::scrollTo(const std::string& what, const std::string& list, Vec delta) {
  std::string fault;
  std::vector<std::string> textsBefore;
  std::optional<Vec> placeBefore;
  while (Node* view = seen::need(list, 1, fault)) {
    const Rect window = seen::area(*view);
    for (const Node* node : seen::find(what)) {
      // More than 99% of the node's own box has to be in sight, which leaves room for rounding. A
      // node without size fails this, as 0 is not more than 0.
      const Rect area = seen::area(*node);
      const Rect whole = node->toWorld().box({0, 0, node->width(), node->height()});
      if (node->isBelow(view) && area.width * area.height > 0.99f * whole.width * whole.height) return "";
    }
    const std::optional<Vec> place = placeOf(view);
    std::vector<std::string> texts = seen::texts();
    // A list that the last drag did not move has reached its end. The first turn has no earlier
    // position, so a list with one is dragged at least once before the search gives up.
    if (place ? isNear(place, placeBefore) : texts == textsBefore) return what + " is not in " + list;
    textsBefore = std::move(texts);
    placeBefore = place;

    const Weak<Node> dragged(view);
    // With the default delta and a window 300 high, step is 100: the drag starts 100 before the
    // middle and covers 200, so it stays inside the list.
    const Vec step{delta.x * window.width / 3, delta.y * window.height / 3};
    dragAt(window.middle() - step, step * 2, 0.2f);
    constexpr int kLongestBounce = 120;  // frames until a list has come back from beyond its end
    std::optional<Vec> last;
    for (int i = 0; i < kLongestBounce && dragged; ++i) {
      const std::optional<Vec> now = placeOf(dragged.get());
      // Two equal positions in a row mean that the list rests. Nodes without a position give
      // nothing twice and leave at once.
      if (now == last) break;
      last = now;
      frame();
    }
  }
  return fault;
}

std::string Finger::type(const std::string& box, const std::string& text) {
  if (std::string fault = tap(box); !fault.empty()) return fault;
  EditBox* open = keyboard::openFor();
  if (!open) return box + " opens no keyboard";
  // The length at the start limits the erasing, so the loop ends even if the box keeps its text.
  for (size_t left = open->text().size(); left > 0 && !open->text().empty(); --left) keyboard::erase();
  keyboard::type(text);
  frame();
  keyboard::confirm();
  frame();
  return "";
}

void Finger::back() {
  pressBackKey();
  frame();
}
