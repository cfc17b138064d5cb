#include "Control/Doors.h"

#include <map>

#include "Base/StringHelp.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ScreenPop.h"

namespace {

template <class M>
std::map<std::string, M, std::less<>>& doors() {
  static std::map<std::string, M, std::less<>> all;
  return all;
}

template <class M, class A>
Ref<Layer> through(const std::string& name, const A& argument) {
  const auto found = doors<M>().find(name);
  return found == doors<M>().end() ? Ref<Layer>() : found->second(argument);
}

bool enter(const Ref<Layer>& screen, bool flagged) {
  if (auto* ofScreen = as<ScreenPop>(screen.get()))
    ScreenPop::show(Ref<ScreenPop>(ofScreen));
  else if (auto* pop = as<Pop>(screen.get()))
    Pop::over(stage::running(), Ref<Pop>(pop));
  else if (screen)
    LayerController::getInstance()->pushSubLayer(screen, flagged);
  else
    CommonTip::show(StringHelp::get("home.xml", "not_open_yet"));
  return bool(screen);
}

}  // namespace

Door::Door(const char* name, Maker maker) { doors<Maker>()[name] = std::move(maker); }
Door::Door(const char* name, ShownMaker maker) { doors<ShownMaker>()[name] = std::move(maker); }

Ref<Layer> makeScreen(const std::string& name, int argument) { return through<Door::Maker>(name, argument); }

bool openScreen(const std::string& name, int argument, bool flagged) {
  return enter(makeScreen(name, argument), flagged);
}

bool openScreen(const std::string& name, const Ref<Object>& shown, bool flagged) {
  return enter(through<Door::ShownMaker>(name, shown.get()), flagged);
}
