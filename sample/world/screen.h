#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/scene/layer.h"

// A screen that can be opened by itself, with the sample content. The tests open them all, the tour shows them:
//   static Screen kit{"kit detail", &ClothInfoLayer::sample};
// "sample" is a static function that gives the screen, filled, or a whole scene.
class Screen {
 public:
  template <class T>
  Screen(const char* name, Ref<T> (*make)()) : Screen(name, std::function<Ref<Node>()>([make] { return make(); })) {}

  const std::string& name() const { return name_; }
  Ref<Scene> open() const;  // a new scene with the screen in it

  static const std::vector<const Screen*>& all();  // by name

 private:
  Screen(const char* name, std::function<Ref<Node>()> make);
  std::string name_;
  std::function<Ref<Node>()> make_;
};
