#include <algorithm>
#include <cctype>

#include "Base/Ui.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/Host.h"
#include "engine/base/log.h"

namespace Util {
namespace {
// An address may come from an answer, and a phone opens other kinds with whatever program has asked for them.
bool isWebPage(std::string url) {
  std::ranges::transform(url, url.begin(), [](unsigned char letter) { return std::tolower(letter); });
  const bool isOne = url.starts_with("https://") || url.starts_with("http://");
  if (!isOne) logInfo("no web address: %s", url);
  return isOne;
}

const bool kToasts = (ui.toast = &toast, true);
}  // namespace

void toast(const std::string& text) { host::call("toast", text); }
void showWebView(const std::string& url) {
  if (isWebPage(url)) host::call("showWebView", url);
}
void showWebWithBroser(const std::string& url) {
  if (isWebPage(url)) host::call("showWebViewWithBrowser", url);
}
void visitClipBoard(const std::string& text) { host::call("copyStrToClipBoard", text); }
int getNetWorkStatus() { return host::ask("getNetWorkStatus", 2); }
int getBattery() { return host::ask("getBattery", 100); }
std::string getDeviceId() { return host::ask("getDeviceIdStr", std::string()); }
long long getNow() { return host::ask("getNow", 0LL); }

}  // namespace Util
