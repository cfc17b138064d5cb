#pragma once
#include <functional>
#include <string>

#include "engine/scene/layer.h"

// Opens screens by name, so that a screen can lead to another feature without knowing it. A feature says in one of its
// source files what its name opens, with a number or with the thing to show:
//   const Door bag{"PackageLayer", [](int) { return Ref<Layer>(make<PackageLayer>()); }};
//   const Door kit{"ClothInfoLayer", [](Object* shown) { ... as<ConfigClothItem>(shown) ... }};
//   openScreen("PackageLayer");
class Door {
 public:
  using Maker = std::function<Ref<Layer>(int argument)>;
  using ShownMaker = std::function<Ref<Layer>(Object* shown)>;
  Door(const char* name, Maker maker);
  Door(const char* name, ShownMaker maker);
};

// Makes the screen and lays it over the present one; a pop lies over the running scene. A name that nobody has taken
// yet says so in the toast.
bool openScreen(const std::string& name, int argument = 0, bool flagged = false);
bool openScreen(const std::string& name, const Ref<Object>& shown, bool flagged = false);
Ref<Layer> makeScreen(const std::string& name, int argument = 0);  // none for an unknown name
