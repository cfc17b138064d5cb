/*
 * Passes the Util functions for the phone on to the app layer. An address that isWebPage() refuses
 * is dropped here, and nothing opens.
 */
#include "Base/UiHooks.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/App.h"
#include "Util/Phone/SystemUtil.h"

namespace Util {
namespace {
// The constant exists for its initializer: the comma expression sets the hook during static
// initialization, without a call from elsewhere.
const bool kToasts = (uiHooks.toast = &toast, true);
}  // namespace

void toast(const std::string& text) { app::toast(text); }
void showWebView(const std::string& url) {
  if (SystemUtil::isWebPage(url)) app::showWebView(url);
}
void showWebWithBroser(const std::string& url) {
  if (SystemUtil::isWebPage(url)) app::showWebViewWithBrowser(url);
}
void visitClipBoard(const std::string& text) { app::copyStrToClipBoard(text); }
int getNetWorkStatus() { return app::getNetWorkStatus(); }
int getBattery() { return app::getBattery(); }
std::string getDeviceId() { return app::getDeviceIdStr(); }
long long getNow() { return app::getNow(); }

}  // namespace Util
