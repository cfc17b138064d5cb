// Until the game brings its application.
#include "engine/scene/application.h"
#include "engine/scene/stage.h"

namespace {
struct Gallery : Application {
  void launched() override { stage::run(make<Scene>()); }
};
}  // namespace

__attribute__((weak)) std::unique_ptr<Application> makeApplication() { return std::make_unique<Gallery>(); }
