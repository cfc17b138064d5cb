#pragma once
#include "Control/Doors.h"

// Registers a hub (a screen with a row of icons and a page for each) and its pages. A page with an icon is opened like
// any screen, and appears inside its hub:
//   const HubDoor store{"NewStoreLayer", "NewStoreLayer", kShops, [](int tag) { return make<NewStoreLayer>(tag); }};
//   openScreen("SocietyStoreLayer");
//   turnToPage("SocietyStoreLayer");  // only if the store is already open
class HubDoor : public Door {
 public:
  // "turn": the notification that makes an open hub show the page with the given tag.
  template <class Pages>
  HubDoor(const char* name, const char* turn, const Pages& pages, Maker maker) : Door(name, std::move(maker)) {
    for (const auto& page : pages)
      if (*page.icon) addPage(page.door, name, turn, page.tag);
  }

 private:
  static void addPage(const char* page, const char* hub, const char* turn, int tag);
};

// Creates what openScreen() opens: the hub showing that page (the argument is ignored), or the screen itself if no hub
// has it.
Ref<Layer> makeInHub(const std::string& name, int argument = 0);
void turnToPage(const std::string& name);
