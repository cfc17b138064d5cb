#include "engine/script/scenes.h"

#include "engine/base/json.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"
#include "engine/script/values.h"
#include "engine/ui/controls.h"

namespace script {
namespace {

// Keeps a script's function as long as the node that it belongs to.
class Handler : public Node {
 public:
  explicit Handler(Ref<ScriptFunction> function) : function_(std::move(function)) {}
  void answer() {
    if (function_) (*function_)();
  }

 private:
  Ref<ScriptFunction> function_;
};

Ref<Node> newScene() { return make<Scene>(); }
void pushScene(Node* scene) { stage::push(Ref<Scene>(as<Scene>(scene))); }
double windowHeight() { return stage::window().height; }
Json::Value parse(const std::string& text) { return parseJson(text); }

Ref<Node> picture(Node& on, const std::string& name, float x, float y) {
  return Ref<Node>(on.add(make<Sprite>(name), x, y));
}

Ref<Node> text(Node& on, const std::string& words, float x, float y, float size) {
  auto* label = on.add(make<Label>(words, size > 0 ? size : 20), x, y);
  label->setAnchor(0.5f, 0.5f);
  return Ref<Node>(label);
}

void setText(Node& node, const std::string& words) {
  if (auto* label = as<Label>(&node)) label->setText(words);
}

// The pictures of a button end in "_1t.png" and, pressed, "_2t.png".
Ref<Node> button(Node& on, const std::string& picture, float x, float y, Ref<ScriptFunction> tapped) {
  auto* button = on.add(make<ControlButton>(picture + "_1t.png", picture + "_2t.png"), x, y);
  button->setName(picture);
  button->onTap(button->add(make<Handler>(std::move(tapped))), &Handler::answer);
  return Ref<Node>(button);
}

void after(Node& node, float seconds, Ref<ScriptFunction> then) {
  auto* handler = node.add(make<Handler>(std::move(then)));
  handler->run(act::sequence({act::delay(seconds), act::call(handler, &Handler::answer), act::removeSelf()}));
}

void add(Node& node, Node* child, float x, float y, int z) {
  if (child && !node.isBelow(child)) node.add(Ref<Node>(child), Vec{x, y}, z);
}

}  // namespace

void offerScenes(lua_State* state) {
  Type<Node>(state, "Node")
      .offer("picture", picture)
      .offer("text", text)
      .offer("setText", setText)
      .offer("button", button)
      .offer("after", after)
      .offer("add", add);
  offer(state, "newScene", newScene);
  offer(state, "pushScene", pushScene);
  offer(state, "windowHeight", windowHeight);
  offer(state, "parseJson", parse);
}

}  // namespace script
