#pragma once
#include <functional>
#include <string>

#include "engine/scene/layer.h"

// Opens screens by name, so that a screen can lead to another feature without knowing it. A feature says in one of its
// source files what its name opens:
//   const Door bag{"PackageLayer", [](int) { return Ref<Layer>(make<PackageLayer>()); }};
//   openScreen("PackageLayer");
class Door {
 public:
  using Maker = std::function<Ref<Layer>(int argument)>;
  Door(const char* name, Maker maker);
};

// Makes the screen and lays it over the present one. A name that nobody has taken yet says so in the toast.
bool openScreen(const std::string& name, int argument = 0, bool flagged = false);
Ref<Layer> makeScreen(const std::string& name, int argument = 0);  // none for an unknown name
