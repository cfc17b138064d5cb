/*
 * Gives widgets their lookup by tag, their touch callbacks and their place in a tree that may also
 * hold plain nodes. A WidgetLayer finds the frontmost touchable widget when a finger comes down
 * and remembers it in touched_, so later events go there wherever the finger moves. Containers
 * above it are told of each event first, and during a move one of them can take the touch over.
 * The widget then updates its look before its handlers run.
 */
#include "engine/ui/widget.h"

#include <algorithm>
#include <optional>
#include <typeinfo>

#include "engine/base/log.h"
#include "engine/scene/taps.h"

Widget::Widget() = default;

Widget* Widget::widgetByTag(int tag) const {
  // isPlain() is also true for nodes that are not widgets, which is what makes the cast valid.
  for (const Ref<Node>& child : children())
    if (child->tag() == tag && !isPlain(*child)) return static_cast<Widget*>(child.get());
  for (const Ref<Node>& child : children())
    if (!isPlain(*child))
      if (Widget* found = static_cast<Widget*>(child.get())->widgetByTag(tag)) return found;
  return nullptr;
}

std::vector<Widget*> Widget::widgets() const {
  std::vector<Widget*> found;
  for (const Ref<Node>& child : children())
    if (!isPlain(*child)) found.push_back(static_cast<Widget*>(child.get()));
  return found;
}

Rect Widget::shownBox() const {
  const Transform toOwn = toWorld().inverse();
  std::optional<Rect> shown;
  const auto take = [&](auto& self, const Widget& widget) -> void {
    if (!widget.isVisible()) return;
    const bool isRoot = &widget == this, cuts = !isRoot && widget.clips();
    const std::vector<Widget*> parts = widget.widgets();
    // A container without a picture counts only through its parts, unless it clips.
    if (!isRoot && (parts.empty() || cuts || widget.hasPicture())) {
      const Rect box = (toOwn * widget.toWorld()).box({0, 0, widget.width(), widget.height()});
      shown = shown ? shown->unionWith(box) : box;
    }
    // What a clipping widget holds cannot show outside its box, so its parts are not visited.
    if (!cuts)
      for (const Widget* part : parts) self(self, *part);
  };
  take(take, *this);
  return shown.value_or(Rect{0, 0, width(), height()});
}

void Widget::removeAll() {
  // widgets() returns a separate list, so removing children does not disturb the loop.
  for (Widget* child : widgets()) child->remove();
}

bool Widget::isPlain(const Node& child) const {
  return !as<Widget>(&child) || std::find(plain_.begin(), plain_.end(), &child) != plain_.end();
}

void Widget::markPlain(Node& child) {
  if (as<Widget>(&child) && !isPlain(child)) plain_.push_back(&child);
}

void Widget::addChild(const Ref<Node>& child) {
  // plain_ holds bare addresses. A node added again, or a new one at an old address, must not
  // inherit the mark; for this reason marking comes after adding.
  if (!plain_.empty()) std::erase(plain_, child.get());
  Node::addChild(child);
}

Widget* Widget::standIn(const std::string& name, const Ref<Widget>& made) {
  const Node& wanted = *made;
  for (const Ref<Node>& held : children()) {
    Node& child = *held;
    if (child.name() == name && typeid(child) == typeid(wanted)) return static_cast<Widget*>(&child);
  }
  logWarnOnce(formatted("No widget \"%s\" of the expected class in \"%s\"", name, this->name()));
  made->setName(name);
  made->setVisible(false);
  Widget::addChild(made);
  plain_.push_back(made.get());
  return made.get();
}

Color Widget::drawnColor() const {
  Color drawn = color();
  drawn.a = static_cast<uint8_t>(drawnOpacity());
  return drawn;
}

void Widget::sendTouch(TouchEvent event) {
  // The first handler may remove the widget; the reference keeps it alive for the second call.
  const Ref<Widget> held(kept() ? this : nullptr);
  touch_(this, event);
  if (event == TouchEvent::Ended) tap_(this);
}

void Widget::pressed(const Touch& touch) {
  start_ = now_ = touch.now;
  look(true);
  sendTouch(TouchEvent::Began);
}

void Widget::dragged(const Touch& touch) {
  now_ = touch.now;
  // The pressed look goes when the finger slides off, and returns when it slides back.
  look(hit(touch.now));
  sendTouch(TouchEvent::Moved);
}

void Widget::released(const Touch& touch, bool inside) {
  now_ = touch.now;
  look(false);
  sendTouch(inside ? TouchEvent::Ended : TouchEvent::Cancelled);
}

void Widget::cancelledTouch(const Touch& touch) {
  now_ = touch.now;
  look(false);
  sendTouch(TouchEvent::Cancelled);
}

// ---------------------------------------------------------------- the layer

namespace {

// Returns the touchable widget that is in front at this point. Leaves out hidden nodes, what a clipping node cuts off,
// and other WidgetLayers, which handle their touches themselves.
Widget* frontmost(const Node& parent, Vec place);

Widget* frontmostAt(Node& node, Vec place) {
  if (!node.isVisible() || as<WidgetLayer>(&node)) return nullptr;
  if (node.clips() && !node.contains(place)) return nullptr;
  return frontmost(node, place);
}

Widget* frontmost(const Node& parent, Vec place) {
  Widget* self = const_cast<Widget*>(as<Widget>(&parent));
  const auto& children = parent.children();
  size_t at = children.size();
  // Relies on children being in ascending z. Those from 0 up lie in front of the parent and the
  // negative ones behind: with z of -1, 0 and 2 the order is 2, 0, the parent itself, -1.
  for (; at > 0 && children[at - 1]->z() >= 0; --at)
    if (!self || self->reaches(*children[at - 1]))
      if (Widget* found = frontmostAt(*children[at - 1], place)) return found;
  if (self && self->isTouchable() && self->hit(place)) return self;
  for (; at > 0; --at)
    if (!self || self->reaches(*children[at - 1]))
      if (Widget* found = frontmostAt(*children[at - 1], place)) return found;
  return nullptr;
}

// Reports the touch to the containers of the touched widget, up to the first one that takes it over; returns that one
// or null.
Widget* watcher(const Node& host, Widget& touched, const Touch& touch, TouchEvent event) {
  const Ref<Widget> held(&touched);
  // Goes from the nearest container outwards; those beyond the one that takes over are not told.
  for (Node* above = touched.parent(); above && above != &host; above = above->parent())
    if (Widget* widget = as<Widget>(above))
      if (widget->watchChild(touch, event, touched)) return widget;
  return nullptr;
}

}  // namespace

WidgetLayer::WidgetLayer(int priority, bool swallows) { takeTouches(priority, swallows); }

bool WidgetLayer::touchBegan(const Touch& touch) {
  if (!isShown() || !visibleWindow().contains(touch.now)) return false;
  const Ref<Widget> target(frontmost(*this, touch.now));
  if (!target) return false;
  touched_ = target;
  taps::beganOn(*target);
  // The result is not used: a container cannot take over a touch that is just beginning.
  watcher(*this, *target, touch, TouchEvent::Began);
  target->pressed(touch);
  return true;
}

void WidgetLayer::touchMoved(const Touch& touch) {
  const Ref<Widget> target(touched_.get());
  if (!target || !target->isOnStage()) return;
  // The container becomes the target before the old one hears of the cancellation. It gets
  // dragged() without a pressed() before it.
  if (const Ref<Widget> over(watcher(*this, *target, touch, TouchEvent::Moved)); over) {
    touched_ = over;
    target->cancelledTouch(touch);
    over->dragged(touch);
  } else {
    target->dragged(touch);
  }
}

void WidgetLayer::touchEnded(const Touch& touch) {
  const Ref<Widget> target(touched_.get());
  if (target && target->isOnStage()) {
    watcher(*this, *target, touch, TouchEvent::Ended);
    target->released(touch, target->hit(touch.now));
  }
  // Cleared last, so touched() still names the widget while its handlers run; a cancelled touch is
  // cleared first.
  touched_ = {};
}

void WidgetLayer::touchCancelled(const Touch& touch) {
  const Ref<Widget> target(touched_.get());
  touched_ = {};
  if (!target || !target->isOnStage()) return;
  watcher(*this, *target, touch, TouchEvent::Cancelled);
  target->cancelledTouch(touch);
}
