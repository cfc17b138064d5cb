// Sets those hooks of Base/UiHooks.h and Base/ScreenHooks.h that need pops, toasts or the loading sign, and gives
// layouts their texts.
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
  static Weak<GmProgressHUD> indicator;  // owned by the scene, and removed with it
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
  if (const Ref<CommonPop> old(shown.get()); old) old->close();  // a lesson may cover it; the new pop is in front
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

// Whether the node is a pop that leaves and comes back with its screen. Pops that close after some seconds stay in
// front of the next screen instead.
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
