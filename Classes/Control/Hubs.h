#pragma once
#include "Control/Doors.h"

// The door of a hub, and its pages: their doors, and the tags by which it knows them. A page with an icon is opened
// like any screen, and comes in its hub:
//   const HubDoor store{"NewStoreLayer", "NewStoreLayer", kShops, [](int tag) { return make<NewStoreLayer>(tag); }};
//   openScreen("SocietyStoreLayer");
//   turnToPage("SocietyStoreLayer");  // in the store that is in view; nothing if there is none
class HubDoor : public Door {
 public:
  // "turn": the notification by which a hub in view is told a tag.
  template <class Pages>
  HubDoor(const char* name, const char* turn, const Pages& pages, Maker maker) : Door(name, std::move(maker)) {
    for (const auto& page : pages)
      if (*page.icon) addPage(page.door, name, turn, page.tag);
  }

 private:
  static void addPage(const char* page, const char* hub, const char* turn, int tag);
};

// What openScreen() opens: the hub on that page, which takes no argument, or the screen itself if no hub has it.
Ref<Layer> makeInHub(const std::string& name, int argument = 0);
void turnToPage(const std::string& name);
