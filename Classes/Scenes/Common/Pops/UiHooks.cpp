// What the layers below ask of the game.
#include "Base/UiHooks.h"

#include "Base/ScreenHooks.h"
#include "Base/StringHelp.h"
#include "Control/GmProgressHUD.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ScreenPop.h"
#include "engine/ui/layout.h"

namespace {

void showLoading(bool shown, const std::string& message) {
  static Weak<GmProgressHUD> indicator;  // the scene keeps it, and takes it along when it goes
  const Ref<GmProgressHUD> old(indicator.get());
  if (old) old->hide();
  if (shown) indicator = GmProgressHUD::show(message);
}

void showWaiting(bool shown) {
  static Weak<GmProgressHUD> sign;
  if (const Ref<GmProgressHUD> old(sign.get()); old) old->hide();
  if (!shown) return;
  sign = GmProgressHUD::show("Loading");
  if (sign) sign->setCancellable(true);
}

void showLastPop(const std::string& text) {
  static Weak<CommonPop> shown;
  if (const Ref<CommonPop> old(shown.get()); old) old->close();  // a lesson may lie over it
  shown = CommonPop::showLast(text);
}

bool layOver(Layer& layer) {
  if (auto* ofScreen = as<ScreenPop>(&layer))
    ScreenPop::show(Ref(ofScreen));
  else if (auto* pop = as<Pop>(&layer))
    Pop::over(stage::running(), Ref(pop));
  else
    return false;
  return true;
}

// Who closes after some seconds has nothing to come back for.
bool belongsToScreen(const Node& node) { return as<Pop>(&node) && !node.hasActions(); }

const bool connected = [] {
  uiHooks.loading = showLoading;
  uiHooks.waiting = showWaiting;
  uiHooks.tip = [](const std::string& text) { CommonTip::show(text, true); };
  uiHooks.lastPop = showLastPop;
  screenHooks.layOver = layOver;
  screenHooks.belongsToScreen = belongsToScreen;
  setLayoutTexts([](const std::string& key) {
    const size_t file = key.find('/');
    return StringHelp::get(key.substr(0, file), file == std::string::npos ? "" : key.substr(file + 1));
  });
  return true;
}();

}  // namespace
