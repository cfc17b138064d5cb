/*
 * Gives screens the phone's functions by way of Util. Addresses pass through isWebPage() on their
 * way to the browser, since showWebWithBroser() calls it.
 */
#include "Util/Phone/SystemUtil.h"

#include "Base/Keys.h"
#include "Util/Helpers/Util.h"
#include "engine/base/log.h"
#include "engine/base/single.h"

SystemUtil* SystemUtil::getInstance() { return single<SystemUtil>(); }

int SystemUtil::getNetWorkStatus() const { return Util::getNetWorkStatus(); }
int SystemUtil::getBattery() const { return Util::getBattery(); }
std::string SystemUtil::getDeviceId() const { return Util::getDeviceId(); }
void SystemUtil::copyText(const std::string& text) { Util::visitClipBoard(text); }
void SystemUtil::openURL(const std::string& url) { Util::showWebWithBroser(url); }

bool SystemUtil::isWebPage(const std::string& url) {
  const std::string address = lowered(url);
  const bool isOne = address.starts_with("https://") || address.starts_with("http://");
  if (!isOne) logInfo("not a web address: %s", url);
  return isOne;
}

void SystemUtil::openCDNURL(int page) {
  constexpr const char* kPages[] = {"user", "privacy", "child", "third", "person"};
  // The limit 5 is the length of kPages and must grow with it. Page 2 opens
  // "/common/kq/child.html" under the base address; 5 or -1 opens nothing.
  if (page >= 0 && page < 5)
    openURL(keys().cdnBaseUrl + "/common/kq/" + kPages[page] + ".html");
  else if (page == 99)
    openURL(keys().filingSiteUrl);
}
