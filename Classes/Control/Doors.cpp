#include "Control/Doors.h"

#include <cstdio>
#include <cstdlib>
#include <map>
#include <set>

#include "Base/Screens.h"
#include "Base/Texts.h"
#include "Base/Ui.h"
#include "Control/LayerController.h"
#include "engine/base/log.h"

namespace {

struct Makers {
  Door::Maker forNumber;
  bool (*opensFor)(int) = nullptr;
  Door::ShownMaker forRecord;
};

std::map<std::string, Makers>& doors() {
  static std::map<std::string, Makers> all;
  return all;
}

std::set<std::string> closedDoors;

// The log may not be there yet: doors are made before main().
void stopIfTaken(bool taken, const char* name) {
  if (!taken) return;
  std::fprintf(stderr, "Two doors are named \"%s\"\n", name);
  std::abort();
}

const Makers& makersOf(const std::string& name) {
  static const Makers none;
  const auto found = doors().find(name);
  return found == doors().end() ? none : found->second;
}

bool hasPage(const Makers& makers, int argument) {
  return makers.forNumber && (!makers.opensFor || makers.opensFor(argument));
}

void noteClosed(const std::string& name, int argument) {
  closedDoors.insert(makersOf(name).forNumber ? format("%s %d", name, argument) : name);
}

bool enter(const Ref<Layer>& screen, bool flagged) {
  if (!screen)
    ask(ui.tip, texts::home("not_open_yet"));
  else if (!screens.layOver || !screens.layOver(*screen))
    LayerController::getInstance()->pushSubLayer(screen, flagged);
  return bool(screen);
}

}  // namespace

Door::Door(const char* name, Maker maker, bool (*opensFor)(int)) {
  Makers& makers = doors()[name];
  stopIfTaken(bool(makers.forNumber), name);
  makers.forNumber = std::move(maker);
  makers.opensFor = opensFor;
}

Door::Door(const char* name, ShownMaker maker) {
  Makers& makers = doors()[name];
  stopIfTaken(bool(makers.forRecord), name);
  makers.forRecord = std::move(maker);
}

std::vector<std::string> Door::foundClosed() { return {closedDoors.begin(), closedDoors.end()}; }

Ref<Layer> Door::refuseRecord(const char* name) {
  logWarn("The door \"%s\" takes another record", name);
  return {};
}

bool hasScreen(const std::string& name, int argument) {
  const Makers& makers = makersOf(name);
  const bool has = makers.forNumber ? hasPage(makers, argument) : bool(makers.forRecord);
  if (!has) noteClosed(name, argument);
  return has;
}

Ref<Layer> makeScreen(const std::string& name, int argument) {
  const Makers& makers = makersOf(name);
  Ref<Layer> screen = hasPage(makers, argument) ? makers.forNumber(argument) : nullptr;
  if (!screen) noteClosed(name, argument);
  return screen;
}

Ref<Layer> makeScreen(const std::string& name, const Ref<Object>& shown) {
  const Makers& makers = makersOf(name);
  Ref<Layer> screen = makers.forRecord ? makers.forRecord(shown.get()) : nullptr;
  if (!screen) closedDoors.insert(name);
  return screen;
}

bool openScreen(const std::string& name, int argument, bool flagged) {
  return enter(makeScreen(name, argument), flagged);
}

bool openScreen(const std::string& name, const Ref<Object>& shown, bool flagged) {
  return enter(makeScreen(name, shown), flagged);
}
