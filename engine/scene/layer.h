#pragma once
#include "engine/scene/node.h"

// As large as the window; its position is its lower-left corner whatever its anchor.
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

// A layer filled with one colour: the shade under pops is the usual one.
class ColorLayer : public Layer {
 public:
  explicit ColorLayer(Color color = colors::shade);
  ColorLayer(Color color, float width, float height);
  void draw(Canvas& canvas) override;
};

class Scene : public Node {
 public:
  Scene();
};

// A scene that holds one new screen; an empty one when the screen's init() fails.
template <class T, class... A>
Ref<Scene> sceneOf(A&&... a) {
  auto scene = make<Scene>();
  scene->add(make<T>(std::forward<A>(a)...));
  return scene;
}
