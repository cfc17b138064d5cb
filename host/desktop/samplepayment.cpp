#include "host/desktop/samplepayment.h"

#include <string_view>

#include "Base/Ui.h"
#include "Util/Phone/IpcUtil.h"
#include "engine/base/json.h"

namespace {

// Up to the path there may be a port and nothing else: "127.0.0.1:80@elsewhere" is elsewhere.
bool isOnThisMachine(std::string_view url) {
  constexpr std::string_view kHere = "http://127.0.0.1";
  if (!url.starts_with(kHere)) return false;
  url.remove_prefix(kHere.size());
  const size_t path = url.starts_with(':') ? url.find_first_not_of("0123456789", 1) : 0;
  return path < url.size() && url[path] == '/';
}

}  // namespace

bool SamplePayment::pay(const std::string& notifyUrl) {
  if (!isOnThisMachine(notifyUrl)) return false;
  HttpRequest request;
  request.url = notifyUrl;
  HttpClient::get().send(std::move(request), {this, &SamplePayment::reported});
  return true;
}

void SamplePayment::reported(const HttpResponse& response) {
  if (const std::string receipt = text(parseJson(response.body), "msg"); !receipt.empty()) ask(ui.tip, receipt);
  IpcUtil::tell("ucPayResultResp", response.success ? "0" : "-1");
}
