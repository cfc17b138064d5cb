/*
 * Turns the running scene into what a player could see and touch. A recursive pass over the tree
 * collects the visible nodes in drawing order, and the searches, text lists and tap targets build
 * on that list; the explanation of why something is not shown walks hidden nodes as well.
 * Questions about touches are answered by climbing from a node to its parents. Nodes are returned
 * as plain pointers without ownership, so they must not be kept once the tree may have changed.
 */
#include "sample/tour/seen.h"

#include <cxxabi.h>

#include <cstdlib>
#include <cstring>
#include <typeinfo>
#include <unordered_map>

#include "engine/scene/stage.h"
#include "engine/ui/controls.h"
#include "engine/ui/widget.h"

namespace seen {
namespace {

template <class F>
void walk(Node& node, F& f) {
  f(node);
  // The copy holds references to the children, so they stay alive even if the callback changes the
  // tree.
  const std::vector<Ref<Node>> children = node.children();
  for (const Ref<Node>& child : children) walk(*child, f);
}

// A hidden node drops its whole branch. One outside the window is only left out itself, since its
// children may still reach into the window.
void gather(Node& node, const Rect& window, std::vector<Node*>& found) {
  if (!node.isVisible()) return;
  const Rect whole = node.toWorld().box({0, 0, node.width(), node.height()});
  if (whole.intersects(window)) found.push_back(&node);
  // Only a clipping node narrows the window: if it spans 0 to 100 in a window of 50 to 300, its
  // children get 50 to 100.
  const Rect inner = node.clips() ? window.intersection(whole) : window;
  for (const Ref<Node>& child : node.children()) gather(*child, inner, found);
}

}  // namespace

// Names are cached by the address of the type. References into an unordered_map survive later
// insertions, so the result can be returned by reference.
static const std::string& nameOf(const std::type_info& type) {
  static std::unordered_map<const std::type_info*, std::string> names;
  std::string& known = names[&type];
  if (!known.empty()) return known;
  int status = 0;
  char* const text = abi::__cxa_demangle(type.name(), nullptr, nullptr, &status);
  std::string name = text ? text : "";
  std::free(text);
  // Cuts the namespaces off: "sample::Gallery" becomes "Gallery". Without a colon, rfind returns
  // npos, and adding 1 wraps to 0, which keeps the whole name.
  return known = name.substr(name.rfind(':') + 1);
}

const std::string& className(const Node& node) { return nameOf(typeid(node)); }

const std::string& screenName(const Node& node) {
  // The ABI uses this kind of type info for a class with a single, public, non-virtual base, which
  // makes that base readable here. The mangled name contains _GLOBAL__N if the class is in an
  // anonymous namespace.
  const auto* derived = dynamic_cast<const abi::__si_class_type_info*>(&typeid(node));
  const bool isLocal = std::strstr(typeid(node).name(), "_GLOBAL__N");
  if (!derived || !isLocal) return className(node);
  const std::string& base = nameOf(*derived->__base_type);
  // These bases are too general to name a screen, so the class keeps its own name.
  return base == "Layer" || base == "SubLayer" || base == "Pop" ? className(node) : base;
}

Rect area(const Node& node) {
  return node.toWorld().box({0, 0, node.width(), node.height()}).intersection(node.visibleWindow());
}

std::vector<Node*> all() {
  std::vector<Node*> found;
  if (Scene* scene = stage::running()) gather(*scene, scene->visibleWindow(), found);
  return found;
}

std::string describe(const Node& node) {
  std::string text = className(node);
  if (!node.name().empty()) text += " '" + node.name() + "'";
  if (const std::string shown = node.shownText(); !shown.empty() && shown != node.name()) text += " (" + shown + ")";
  return text;
}

std::string list() {
  std::string text;
  for (const Node* node : all())
    if (!node->name().empty() || !node->shownText().empty()) text += "  " + describe(*node) + "\n";
  return text.empty() ? "  nothing that has a name or a text\n" : text;
}

std::string why(const std::string& what) {
  std::string reason = "there is no such thing";
  const auto look = [&](Node& node) {
    if (node.name() != what && node.shownText() != what) return;
    reason = "it lies outside of what can be seen";
    // Climbs to the root without stopping, so the outermost hidden ancestor is the one that gets
    // named.
    for (const Node* above = &node; above; above = above->parent())
      if (!above->isVisible()) reason = above == &node ? "it is hidden" : "it is hidden with " + describe(*above);
  };
  if (Scene* scene = stage::running()) walk(*scene, look);
  return reason;
}

std::vector<Node*> find(const std::string& what) {
  std::vector<Node*> found;
  const std::vector<Node*> shown = all();
  for (Node* node : shown)
    if (node->name() == what) found.push_back(node);
  if (found.empty())
    for (Node* node : shown)  // a button and its label show the same text, so only one of them counts
      if (node->shownText() == what && (found.empty() || !node->isBelow(found.back()))) found.push_back(node);
  // Lower priority numbers come first and things without a receiver last; equal ones keep their
  // drawing order.
  std::stable_sort(found.begin(), found.end(), [](Node* a, Node* b) {
    const Node *first = receiver(*a), *second = receiver(*b);
    return first && (!second || priority(*first) < priority(*second));
  });
  return found;
}

Node* need(const std::string& what, int which, std::string& fault) {
  const std::vector<Node*> found = find(what);
  const int count = static_cast<int>(found.size());
  // The fault is written only on failure, so a caller's earlier text survives a success.
  if (which >= 1 && which <= count) return found[static_cast<size_t>(which - 1)];
  fault = count > 0 ? formatted("%s: there are only %d", what, count)
                    : formatted("%s cannot be seen: %s; on the screen:\n%s", what, why(what), list());
  return nullptr;
}

std::vector<std::string> texts() {
  std::vector<std::string> found;
  for (const Node* node : all())
    if (std::string text = node->shownText(); !text.empty()) found.push_back(std::move(text));
  return found;
}

std::string text(const Node& node) {
  std::string own = node.shownText();
  if (!own.empty()) return own;
  std::vector<Node*> held;
  // Gathering starts at the children, so the node's own clipping and visibility have to be
  // considered here.
  const Rect window = node.clips() ? area(node) : node.visibleWindow();
  if (node.isShown())
    for (const Ref<Node>& child : node.children()) gather(*child, window, held);
  for (const Node* below : held)
    if (const std::string part = below->shownText(); !part.empty()) own += (own.empty() ? "" : " ") + part;
  return own;
}

const Node* shadeOver(const Node& node, Vec place) {
  const Node* shade = nullptr;
  bool drawn = false;
  for (const Node* shown : all()) {
    // Turns true at the node itself, so only what is drawn later can be its shade. If the node is
    // not visible, the result is null.
    drawn = drawn || shown == &node;
    const bool darkens = as<ColorLayer>(shown) && shown->takesTouches() && shown->opacity() > 0;
    // Later matches replace earlier ones, which leaves the topmost shade. The node's own
    // descendants do not count.
    if (drawn && darkens && !shown->isBelow(&node) && shown->contains(place)) shade = shown;
  }
  return shade;
}

std::vector<Node*> tappable() {
  std::vector<Node*> found;
  for (Node* node : all())
    if (receiver(*node) == node && !passesOn(*node) && node->width() * node->height() > 0) found.push_back(node);
  return found;
}

Node* receiver(Node& node) {
  for (Node* above = &node; above; above = above->parent()) {
    if (above->takesTouches()) return above;
    if (const Widget* widget = as<Widget>(above); widget && widget->isTouchable()) return above;
  }
  return nullptr;
}

// A widget that takes no touches itself has the priority of the nearest ancestor that does, or 0
// without one.
int priority(const Node& receiver) {
  const Node* node = &receiver;
  while (node && !node->takesTouches()) node = node->parent();
  return node ? node->touchPriority() : 0;
}

bool passesOn(const Node& receiver) { return as<WidgetLayer>(&receiver); }

std::vector<Node*> holders() {
  std::vector<Node*> found;
  for (Node* claimer : touches::claimers()) {
    Node* inner = nullptr;
    if (const auto* layer = as<WidgetLayer>(claimer)) inner = layer->touched();
    // A layer that has no touched widget stands for itself.
    found.push_back(inner ? inner : claimer);
  }
  return found;
}

}  // namespace seen
