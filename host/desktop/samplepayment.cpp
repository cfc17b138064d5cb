/*
 * Answers a payment in two steps. pay() tells the game its result immediately and puts the address
 * in a list with a due time. A repeating timer then sends a request to each address that is due,
 * passes the reply to reported() and stops itself once the list is empty.
 */
#include "host/desktop/samplepayment.h"

#include <string_view>

#include "Base/UiHooks.h"
#include "Util/Phone/IpcUtil.h"
#include "engine/base/clock.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/scene/timers.h"

namespace {

// Returns whether the address is on this machine. Between host and path only a port is allowed, since
// "127.0.0.1:80@elsewhere" is another machine.
bool isOnThisMachine(std::string_view url) {
  constexpr std::string_view kHere = "http://127.0.0.1";
  if (!url.starts_with(kHere)) return false;
  url.remove_prefix(kHere.size());
  // For ":8080/paid" the search from 1 skips the digits and stops at 5, the slash. Without a slash
  // it gives npos, which fails the comparison with the size below.
  const size_t path = url.starts_with(':') ? url.find_first_not_of("0123456789", 1) : 0;
  return path < url.size() && url[path] == '/';
}

}  // namespace

bool SamplePayment::pay(const std::string& notifyUrl) {
  if (!isOnThisMachine(notifyUrl)) return false;
  const bool isPaid = delay_ != kNever;
  if (isPaid) {
    constexpr float kTick = 0.1f;
    unreported_.push_back({notifyUrl, wallClock::milliseconds() + static_cast<long long>(delay_ * 1000)});
    timers::schedule({this, &SamplePayment::tellServer}, kTick);
  }
  IpcUtil::tell("ucPayResultResp", isPaid ? "0" : "-1");
  return true;
}

void SamplePayment::tellServer() {
  // A payment leaves the list as its request is sent, so a failed request is not repeated.
  std::erase_if(unreported_, [this](const Payment& payment) {
    if (payment.due > wallClock::milliseconds()) return false;
    HttpRequest request;
    request.url = payment.notifyUrl;
    HttpClient::get().send(std::move(request), {this, &SamplePayment::reported});
    return true;
  });
  if (unreported_.empty()) timers::unschedule({this, &SamplePayment::tellServer});
}

void SamplePayment::reported(const HttpResponse& response) {
  if (const std::string receipt = text(parseJson(response.body), "msg"); !receipt.empty()) ask(uiHooks.tip, receipt);
  if (!response.success) logInfo("the sample store got no response from the server to its payment: %s", response.error);
}
