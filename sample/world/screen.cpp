#include "sample/world/screen.h"

#include <algorithm>
#include <filesystem>

#include "engine/draw/sprite.h"

namespace {

std::vector<const Screen*>& screens() {
  static std::vector<const Screen*> all;
  return all;
}

}  // namespace

void Screen::enrol(const char* file) {
  feature_ = std::filesystem::path(file).parent_path().filename();
  auto& all = screens();
  all.insert(std::find_if(all.begin(), all.end(), [&](const Screen* s) { return s->name_ > name_; }), this);
}

Ref<Scene> Screen::open() const {
  const Ref<Node> made = make_();
  if (Scene* scene = as<Scene>(made.get())) return Ref<Scene>(scene);
  auto scene = make<Scene>();
  scene->add(make<Sprite>("new_homebg1.jpg"), scene->size().middle());  // pops and parts need something beneath
  scene->add(made);
  return scene;
}

const std::vector<const Screen*>& Screen::all() { return screens(); }
