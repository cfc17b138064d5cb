/*
 * Receives the game's calls to the phone's system by name and serves them with SDL, the stage and
 * the user interface's hooks. call() divides them into questions, which answer() fills in
 * directly, payments, and commands, which are looked up in kMethods. Commands that have something
 * to report do so through IpcUtil::tell() instead of a return value.
 */
#include "host/desktop/desktophost.h"

#include <SDL2/SDL.h>

#include "Base/UiHooks.h"
#include "Util/Phone/IpcUtil.h"
#include "engine/base/clock.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"
#include "engine/scene/stage.h"

namespace {

constexpr const char* kVersion = "1.0.0";

// Returns an id that is created once for each installation.
std::string deviceId() {
  std::string id = settings::getText("deviceId");
  if (!id.empty()) return id;
  id = formatted("desktop-%08x%08x", randomNumber(), randomNumber());
  settings::setText("deviceId", id);
  // Written at once, so that the id outlasts a program that is killed later.
  settings::flush();
  return id;
}

void openInBrowser(const std::string& url) {
  if (SDL_OpenURL(url.c_str()) != 0) logInfo("open this address in a browser: %s", url);
}

struct Method {
  const char* name;
  void (*run)(const std::string& text);
};
// The name that is told back is not always the name that was called: cdnUpdate reports as
// checkUpdate, and initUcSdk as ucLogin.
constexpr Method kMethods[] = {
    {"toast", [](const std::string& text) { ask(uiHooks.tip, text); }},
    {"showWebView", openInBrowser},
    {"showWebViewWithBrowser", openInBrowser},
    {"copyStrToClipBoard", [](const std::string& text) { SDL_SetClipboardText(text.c_str()); }},
    {"javaQuitGame", [](const std::string&) { stage::end(); }},
    {"commonQuitGame", [](const std::string&) { stage::end(); }},
    {"getAppInfo", [](const std::string&) { IpcUtil::tell("getAppInfo", "0", kVersion, "desktop"); }},
    {"serverDown", [](const std::string& notice) { ask(uiHooks.lastPop, notice); }},
    {"cdnUpdate", [](const std::string&) { IpcUtil::tell("checkUpdate", "0"); }},
    {"playVideo", [](const std::string&) { IpcUtil::tell("video"); }},
    {"initUcSdk", [](const std::string&) { IpcUtil::tell("ucLogin"); }},
    {"ucLogin", [](const std::string&) { IpcUtil::tell("ucSid", deviceId()); }},
    {"getDeviceId", [](const std::string&) { IpcUtil::tell("getDeviceId", deviceId()); }},
    {"uploadDeviceID", [](const std::string&) { IpcUtil::tell("uploadDeviceId", deviceId()); }},
};

}  // namespace

// A result that already holds a value marks a question; an empty one marks a command. The return
// value tells whether the method is known, or for ucPay whether the payment went through pay().
bool DesktopHost::call(const std::string& method, std::span<const Value> arguments, Value& result) {
  if (!std::holds_alternative<std::monostate>(result)) return answer(method, result);
  if (method == "ucPay") return pay(arguments);
  for (const Method& known : kMethods)
    if (method == known.name) {
      // A first argument that is absent or not a text reaches the command as an empty string.
      const std::string* text = arguments.empty() ? nullptr : std::get_if<std::string>(&arguments[0]);
      known.run(text ? *text : "");
      return true;
    }
  logInfo("the desktop program ignores a call of the phone app's method %s", method);
  return false;
}

// Only the fifth argument, at index 4, is used. A shorter order or one with another type there
// returns false without reaching payment_.
bool DesktopHost::pay(std::span<const Value> order) {
  constexpr size_t kNotifyUrl = 4;
  const std::string* url = order.size() > kNotifyUrl ? std::get_if<std::string>(&order[kNotifyUrl]) : nullptr;
  return url && payment_->pay(*url);
}

bool DesktopHost::answer(const std::string& method, Value& result) {
  if (method == "getNow") {
    result = wallClock::milliseconds();
  } else if (method == "getDeviceIdStr") {
    result = deviceId();
  } else if (method == "getBattery") {
    // Stays -1 if SDL can't tell the charge, as on a computer without a battery, which then counts
    // as full.
    int percent = -1;
    SDL_GetPowerInfo(nullptr, &percent);
    result = percent < 0 ? 100 : percent;
  } else {
    return false;
  }
  return true;
}
