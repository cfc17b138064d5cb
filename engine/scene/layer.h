#pragma once
#include "engine/scene/node.h"

// A node as large as the window. Its position is its lower-left corner, whatever its anchor is, until
// setPlacedByAnchor(true) is called.
class Layer : public Node {
 public:
  Layer();
  void setPlacedByAnchor(bool placed);

 protected:
  bool ignoresAnchor() const override { return !placedByAnchor_; }
  bool entersBeforeChildren() const override { return true; }

 private:
  bool placedByAnchor_ = false;
};

// A layer filled with one colour, usually the dark shade under a pop-up.
class ColorLayer : public Layer {
 public:
  explicit ColorLayer(Color color = colors::shade);
  ColorLayer(Color color, float width, float height);
  void draw(Canvas& canvas) override;
};

// The root of the tree that the window shows; stage::run() and stage::push() show one.
class Scene : public Node {
 public:
  Scene();
};

// Returns a scene that holds a new screen of type T. If the screen's init() fails, the scene is empty.
template <class T, class... A>
Ref<Scene> sceneOf(A&&... a) {
  auto scene = make<Scene>();
  scene->add(make<T>(std::forward<A>(a)...));
  return scene;
}
