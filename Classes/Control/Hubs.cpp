/*
 * Keeps a table from page names to their hub, notification and tag, which HubDoor fills and the
 * two functions below read.
 */
#include "Control/Hubs.h"

#include <map>

#include "engine/base/log.h"
#include "engine/base/notifications.h"

namespace {

struct Place {
  const char *hub, *turn;
  int tag;
};

// Created on first use, because global HubDoor objects may register pages before other globals of
// the program exist.
std::map<std::string, Place>& places() {
  static std::map<std::string, Place> all;
  return all;
}

}  // namespace

void HubDoor::addPage(const char* page, const char* hub, const char* turn, int tag) {
  places()[page] = {hub, turn, tag};
}

Ref<Layer> makeInHub(const std::string& name, int argument) {
  const auto page = places().find(name);
  return page == places().end() ? makeScreen(name, argument) : makeScreen(page->second.hub, page->second.tag);
}

void turnToPage(const std::string& name) {
  const auto page = places().find(name);
  if (page == places().end()) return logWarn("No screen with a row of icons has a page \"%s\"", name);
  notifications::post(page->second.turn, page->second.tag);
}
