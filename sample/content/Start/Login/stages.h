#pragma once
#include "engine/scene/layer.h"

// The scenes before the game, on which their pops are shown.
Ref<Scene> serverChoice();  // as it stands when the services have answered
Ref<Scene> storeCover();    // as it stands when the player has called the store's login off

template <class P, class... A>
Ref<Scene> overLogin(A... arguments) {
  auto scene = serverChoice();
  scene->add(make<P>(arguments...));
  return scene;
}

template <class P, class... A>
Ref<Scene> overCover(A... arguments) {
  auto scene = storeCover();
  scene->add(make<P>(arguments...));
  return scene;
}
