/*
 * Keeps a sorted list of the screens, which register themselves from their constructors, and
 * builds a fresh scene around a screen's content on demand.
 */
#include "sample/world/screen.h"

#include <algorithm>
#include <filesystem>

#include "Control/BackfroundController.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/draw/sprite.h"

namespace {

std::vector<const Screen*>& screens() {
  // As a local static, the list exists as soon as the first constructor asks for it, so screens
  // may be global objects in other files.
  static std::vector<const Screen*> all;
  return all;
}

}  // namespace

void Screen::enrol(const char* file) {
  const std::filesystem::path folder = std::filesystem::path(file).parent_path();
  feature_ = folder.filename();
  area_ = folder.parent_path().filename();
  auto& all = screens();
  // Inserting before the first greater name keeps the list sorted; equal names stay in the order
  // of registration.
  all.insert(std::find_if(all.begin(), all.end(), [&](const Screen* s) { return s->name_ > name_; }), this);
}

Ref<Scene> Screen::open() const {
  const auto ground = make<Sprite>("bkg000.jpg");  // the home scene has one, too, and a screen may change its picture
  BackfroundController::getInstance()->setBackgroundImage(ground.get());
  const Ref<Node> made = make_();
  if (Scene* scene = as<Scene>(made.get())) return Ref<Scene>(scene);
  if (as<Pop>(made.get())) ground->load("new_homebg1.jpg");
  auto scene = make<Scene>();
  scene->add(ground, scene->size().middle());
  scene->add(made);
  return scene;
}

const std::vector<const Screen*>& Screen::all() { return screens(); }
