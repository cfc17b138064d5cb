#include "Base/Ui.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/Host.h"
#include "Util/Phone/SystemUtil.h"

namespace Util {
namespace {
const bool kToasts = (ui.toast = &toast, true);
}  // namespace

void toast(const std::string& text) { host::call("toast", text); }
void showWebView(const std::string& url) {
  if (SystemUtil::isWebPage(url)) host::call("showWebView", url);
}
void showWebWithBroser(const std::string& url) {
  if (SystemUtil::isWebPage(url)) host::call("showWebViewWithBrowser", url);
}
void visitClipBoard(const std::string& text) { host::call("copyStrToClipBoard", text); }
int getNetWorkStatus() { return host::ask("getNetWorkStatus", 2); }
int getBattery() { return host::ask("getBattery", 100); }
std::string getDeviceId() { return host::ask("getDeviceIdStr", std::string()); }
long long getNow() { return host::ask("getNow", 0LL); }

}  // namespace Util
