#include "Control/Doors.h"

#include <map>

#include "Base/StringHelp.h"
#include "Control/LayerController.h"
#include "Scenes/Common/CommonTip.h"

namespace {

std::map<std::string, Door::Maker, std::less<>>& doors() {
  static std::map<std::string, Door::Maker, std::less<>> all;
  return all;
}

}  // namespace

Door::Door(const char* name, Maker maker) { doors()[name] = std::move(maker); }

Ref<Layer> makeScreen(const std::string& name, int argument) {
  const auto found = doors().find(name);
  return found == doors().end() ? Ref<Layer>() : found->second(argument);
}

bool openScreen(const std::string& name, int argument, bool flagged) {
  const Ref<Layer> screen = makeScreen(name, argument);
  if (screen)
    LayerController::getInstance()->pushSubLayer(screen, flagged);
  else
    CommonTip::show(StringHelp::get("home.xml", "not_open_yet"));
  return bool(screen);
}
