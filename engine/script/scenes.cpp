#include "engine/script/scenes.h"

#include <algorithm>

#include "engine/base/json.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"
#include "engine/script/values.h"
#include "engine/ui/controls.h"

namespace script {
namespace {

// Keeps a script's function for as long as the node to which it belongs exists.
class Handler : public Node {
 public:
  explicit Handler(Ref<ScriptFunction> function) : function_(std::move(function)) {}
  void answer() {
    if (function_) (*function_)();
  }

 private:
  Ref<ScriptFunction> function_;
};

// Drawing and deleting nodes calls functions for each level of the tree, so deep trees would overflow the stack.
constexpr int kMostLevels = 200;

int levelsAbove(const Node* node) {
  int count = 0;
  while ((node = node->parent())) ++count;
  return count;
}
int levelsBelow(const Node& node) {
  int count = 0;
  for (const Ref<Node>& child : node.children()) count = std::max(count, 1 + levelsBelow(*child));
  return count;
}
// Returns the node to which a child is added: `on`, or its parent if the child would be too deep.
Node& within(Node& on) { return levelsAbove(&on) < kMostLevels ? on : *on.parent(); }

// The scene of a match. The back key does nothing there, since only the match's own buttons may end it.
struct PlayedScene : Scene {
  bool backKey() override { return true; }
};

Ref<Node> newScene() { return make<PlayedScene>(); }
void pushScene(Node* scene) { stage::push(Ref<Scene>(as<Scene>(scene))); }
double windowHeight() { return stage::window().height; }
Json::Value parse(const std::string& text) { return parseJson(text); }

Ref<Node> picture(Node& on, const std::string& name, float x, float y) {
  return Ref<Node>(within(on).add(make<Sprite>(name), x, y));
}

Ref<Node> text(Node& on, const std::string& words, float x, float y, float size) {
  auto* label = within(on).add(make<Label>(words, size > 0 ? size : 20), x, y);
  label->setAnchor(0.5f, 0.5f);
  return Ref<Node>(label);
}

Ref<Node> digits(Node& on, const std::string& words, const std::string& strip, float x, float y, float cellWidth,
                 float cellHeight, const std::string& first) {
  auto* label =
      within(on).add(make<AtlasLabel>(words, strip, cellWidth, cellHeight, first.empty() ? '0' : first.front()), x, y);
  label->setAnchor(0.5f, 0.5f);
  return Ref<Node>(label);
}

void setText(Node& node, const std::string& words) {
  if (auto* label = dynamic_cast<TextTarget*>(&node)) label->setText(words);
}

// The pictures of a button end in "_1t.png" and, pressed, "_2t.png".
Ref<Node> button(Node& on, const std::string& picture, float x, float y, Ref<ScriptFunction> tapped) {
  auto* button = within(on).add(make<ControlButton>(picture + "_1t.png", picture + "_2t.png"), x, y);
  button->setName(picture);
  button->onTap(button->add(make<Handler>(std::move(tapped))), &Handler::answer);
  return Ref<Node>(button);
}

void after(Node& node, float seconds, Ref<ScriptFunction> then) {
  auto* handler = node.add(make<Handler>(std::move(then)));
  handler->run(act::sequence({act::delay(seconds), act::call(handler, &Handler::answer), act::removeSelf()}));
}

// Replaces the running action of the same kind.
void change(Node& node, int kind, const act::Any& action) {
  node.stopAction(kind);
  node.run(action, kind);
}
void moveTo(Node& node, float x, float y, float seconds) {
  change(node, 1, act::exponentialOut(act::moveTo(seconds, {x, y})));
}
void scaleTo(Node& node, float scale, float seconds) {
  if (seconds <= 0) return node.setScale(scale);
  change(node, 2, act::backOut(act::scaleTo(seconds, scale)));
}
void fadeTo(Node& node, int opacity, float seconds) { change(node, 3, act::fadeTo(seconds, opacity)); }
void setColor(Node& node, int red, int green, int blue) {
  node.setColor({static_cast<uint8_t>(red), static_cast<uint8_t>(green), static_cast<uint8_t>(blue)});
}
void stretch(Node& node, float width, float height) {
  if (node.width() > 0 && node.height() > 0) node.setScale(width / node.width(), height / node.height());
}
void remove(Node& node) { node.remove(); }

void add(Node& node, Node* child, float x, float y, int z) {
  if (!child || as<Scene>(child) || node.isBelow(child)) return;
  if (levelsAbove(&node) + levelsBelow(*child) < kMostLevels) node.add(Ref<Node>(child), Vec{x, y}, z);
}

}  // namespace

void offerScenes(lua_State* state) {
  Type<Node>(state, "Node")
      .offer("picture", picture)
      .offer("text", text)
      .offer("digits", digits)
      .offer("setText", setText)
      .offer("button", button)
      .offer("after", after)
      .offer("moveTo", moveTo)
      .offer("scaleTo", scaleTo)
      .offer("fadeTo", fadeTo)
      .offer("setColor", setColor)
      .offer("stretch", stretch)
      .offer("remove", remove)
      .offer("add", add);
  offer(state, "newScene", newScene);
  offer(state, "pushScene", pushScene);
  offer(state, "windowHeight", windowHeight);
  offer(state, "parseJson", parse);
}

}  // namespace script
