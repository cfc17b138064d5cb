/*
 * Opens screens by name, so that callers need not include their headers. Door objects register
 * makers before main(); makeScreen() looks one up and creates the screen, and openScreen() also
 * shows it. A name may have one maker for a number and one for a record.
 */
#include "Control/Doors.h"

#include <cstdio>
#include <cstdlib>
#include <map>

#include "Base/ScreenHooks.h"
#include "Control/Hubs.h"
#include "Control/LayerController.h"
#include "engine/base/log.h"

namespace {

struct Makers {
  Door::Maker forNumber;
  Door::ShownMaker forRecord;
};

// The map is created at its first use, because Door objects in other source files may be
// constructed before this file's own static objects.
std::map<std::string, Makers>& doors() {
  static std::map<std::string, Makers> all;
  return all;
}

// Stops the program if a name is used twice. Doors are created before main(), when there may be no log yet.
void stopIfTaken(bool taken, const char* name) {
  if (!taken) return;
  std::fprintf(stderr, "Two doors are named \"%s\"\n", name);
  std::abort();
}

template <class Maker, class Argument>
Ref<Layer> makeWith(Maker Makers::*kind, const std::string& name, const Argument& argument) {
  const auto found = doors().find(name);
  // A door that has only the other kind of maker counts as not found.
  if (found != doors().end() && found->second.*kind) return (found->second.*kind)(argument);
  logWarn("No screen \"%s\" that opens with this type of argument", name);
  return {};
}

// A pop is shown by the layOver hook; any other layer goes to LayerController. The result is false
// only if no screen was created.
bool enter(const Ref<Layer>& screen, bool isJump) {
  if (screen && (!screenHooks.layOver || !screenHooks.layOver(*screen)))
    LayerController::getInstance()->pushSubLayer(screen, isJump);
  return bool(screen);
}

}  // namespace

Door::Door(const char* name, Maker maker) {
  Makers& makers = doors()[name];
  stopIfTaken(bool(makers.forNumber), name);
  makers.forNumber = std::move(maker);
}

Door::Door(const char* name, ShownMaker maker) {
  Makers& makers = doors()[name];
  stopIfTaken(bool(makers.forRecord), name);
  makers.forRecord = std::move(maker);
}

Ref<Layer> Door::refuseRecord(const char* name) {
  logWarn("The screen \"%s\" opens with another type of record", name);
  return {};
}

Ref<Layer> makeScreen(const std::string& name, int argument) { return makeWith(&Makers::forNumber, name, argument); }
Ref<Layer> makeScreen(const std::string& name, const Ref<Object>& shown) {
  return makeWith(&Makers::forRecord, name, shown.get());
}

// Numbers go through makeInHub(), whereas records go straight to makeScreen().
bool openScreen(const std::string& name, int argument, bool isJump) { return enter(makeInHub(name, argument), isJump); }

bool openScreen(const std::string& name, const Ref<Object>& shown, bool isJump) {
  return enter(makeScreen(name, shown), isJump);
}
