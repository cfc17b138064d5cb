#pragma once
#include "engine/scene/layer.h"

// Two scenes of the login. overLogin() and overCover() create one of them with a pop over it.
Ref<Scene> serverChoice();  // after the services have responded
Ref<Scene> storeCover();    // after the player has cancelled the store's login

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
