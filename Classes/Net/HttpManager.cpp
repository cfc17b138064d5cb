/*
 * Carries each request through a slot. doPost() and doGet() reserve one, send() starts the
 * transfer and stores its number there, and onHttpRequestComplete() finds the slot by that number,
 * frees it and hands the parsed response to the handler. freeDelegate() and purgeSelf() free slots
 * early, so a late response no longer finds its number. Slots in use must be emptied through
 * free(), which keeps loadingCount_ and the loading sign in step.
 */
#include "Net/HttpManager.h"

#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Net/QuestionRetry.h"
#include "Net/ZpCrypto.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"
#include "engine/base/text.h"
#include "engine/net/connections.h"

namespace {

// The response to the login contains all cards and pieces of equipment: one or two megabytes for the largest clubs. A
// short text can need much memory, so the number of values is limited as well. parseJson() limits how deep they are
// nested.
constexpr long long kMostBytes = 8 << 20;
constexpr int kMostValues = 1000000;

// Estimates the number of values before parsing, so that an oversized response costs no memory for
// its tree. It counts the root, and each comma and opening bracket outside texts: {"a":[1,2]}
// gives 1 + 2 brackets + 1 comma = 4. After a backslash the next character is skipped, so an
// escaped quote does not end a text.
bool hasTooManyValues(std::string_view json) {
  int values = 1;
  bool isText = false;
  for (size_t i = 0; i < json.size(); ++i) {
    const char c = json[i];
    if (c == '"')
      isText = !isText;
    else if (isText)
      i += c == '\\';
    else
      values += c == ',' || c == '[' || c == '{';
  }
  return values > kMostValues;
}

// Returns what a response lacks, for the log.
const char* lackOf(const Json::Value& answer) {
  constexpr int kNeedData[] = {code::kSuccess, code::kNoStamina, code::kNoEnergy, code::kNoItems};
  if (answer.isNull()) return ", the response is not valid JSON, or too large";
  if (answer.isArray()) return ", the response is a list";
  // The test for an object comes first, since JsonCpp's isMember() accepts only objects and null.
  if (!answer.isObject() || !answer.isMember("code")) return ", the response has no \"code\"";
  const bool lacksData = !answer.isMember("data") && std::ranges::count(kNeedData, integer(answer, "code")) > 0;
  return lacksData ? ", the response has no \"data\"" : "";
}

}  // namespace

HttpManager* HttpManager::getInstance() { return single<HttpManager>(); }

bool HttpManager::doPost(const Object* owner, Handler handler, const std::string& url, const Parameters& parameters,
                         bool showLoading) {
  HttpSlot* slot = setHttpCallback(owner, std::move(handler), showLoading);
  if (!slot) return false;
  HttpRequest request;
  request.url = url;
  request.post = true;
  request.body = encapCommonParams(parameters);
  send(*slot, std::move(request));
  return true;
}

bool HttpManager::doGet(const Object* owner, Handler handler, const std::string& url, bool showLoading) {
  HttpSlot* slot = setHttpCallback(owner, std::move(handler), showLoading);
  if (!slot) return false;
  HttpRequest request;
  request.url = url;
  send(*slot, std::move(request));
  return true;
}

HttpManager::HttpSlot* HttpManager::setHttpCallback(const Object* owner, Handler handler, bool showLoading) {
  // The slot found here still counts as free until send() stores the request number, so no other
  // request may be started in between.
  const auto slot = std::ranges::find(slots_, 0, &HttpSlot::request);
  if (slot == slots_.end()) {
    ask(uiHooks.tip, "all slots occupied");
    return nullptr;
  }
  *slot = {owner, std::move(handler), showLoading};
  // Must rise before encapCommonParams() runs, which uses it both as "ts" and to choose the key:
  // request 7 is signed with signing[2].
  ++ts_;
  return &*slot;
}

void HttpManager::send(HttpSlot& slot, HttpRequest request) {
  if (slot.showLoading && loadingCount_++ == 0) ask(uiHooks.loading, true, "Loading");
  request.most = kMostBytes;
  slot.name = nameOf(request.url);
  slot.request = HttpClient::get().send(std::move(request), {this, &HttpManager::onHttpRequestComplete});
}

std::string HttpManager::nameOf(const std::string& url) {
  constexpr std::string_view kCommand = "game?acid=";
  const size_t command = url.find(kCommand);
  if (command == std::string::npos) return url.substr(0, url.find('?'));
  return "command " + std::to_string(toInt(url.substr(command + kCommand.size())));
}

std::string HttpManager::encapCommonParams(const Parameters& parameters) const {
  Json::Value data;
  data["uid"] = ConfigInfo::getInstance()->getPlayerUid();
  data["token"] = ConfigInfo::getInstance()->getToken();
  // Copied last, so a parameter named "uid" or "token" replaces the common value.
  for (const std::string& name : parameters.json().getMemberNames()) data[name] = parameters.json()[name];

  const bool escaped = keys().escapedJson;
  Json::Value envelope;
  // Signs the text of "data" alone. It has to be written with the same escaping as the envelope,
  // and before the move below empties it.
  envelope["sign"] = ZpCrypto::encodeMd5(compactJson(data, escaped), keys().signing[ts_ % 5]);
  envelope["ts"] = ts_;
  envelope["data"] = std::move(data);
  return compactJson(envelope, escaped) + "\n";
}

void HttpManager::onHttpRequestComplete(const HttpResponse& response) {
  const auto slot = std::ranges::find(slots_, response.request, &HttpSlot::request);
  if (slot == slots_.end()) return;
  // Copies what is needed later, because free() clears the slot. Freeing it before the handler
  // runs lets the handler send a new request even if all slots were taken.
  const Handler handler = slot->handler;
  const bool showedLoading = slot->showLoading;
  const std::string name = slot->name;
  free(*slot);
  Json::Value answer;
  if (!response.success) {
    answer["code"] = -1;
    answer["unsent"] = response.error.starts_with(connections::kUnsent);
  } else if (!hasTooManyValues(response.body)) {
    // A response with too many values is not parsed: the handler then gets null.
    answer = parseJson(response.body);
  }
  if (!name.empty())
    logInfo("%s: code %d%s", name, integer(answer, "code"), response.success ? lackOf(answer) : ", " + response.error);
  handler(answer);
  // Comes after the handler, so that observers find the response already processed.
  if (showedLoading) notifications::post("answered", integer(answer, "code"));
}

bool HttpManager::freeDelegate(const Object* owner) {
  bool wasOut = false;
  for (HttpSlot& slot : slots_)
    if (slot.request && slot.owner == owner) {
      wasOut = true;
      drop(slot);
    }
  return wasOut;
}

void HttpManager::purgeSelf() {
  // Dropping the open requests is not enough: passTime() would send the failed questions again.
  QuestionRetry::forget();
  for (HttpSlot& slot : slots_)
    if (slot.request) drop(slot);
}

void HttpManager::drop(HttpSlot& slot) {
  if (!slot.name.empty()) logInfo("%s: the response is no longer needed, and will be ignored", slot.name);
  free(slot);
}

void HttpManager::free(HttpSlot& slot) {
  // Read before the slot is cleared. With two such requests open, the count goes from 2 to 1 to 0,
  // and only the second one hides the sign.
  const bool last = slot.showLoading && --loadingCount_ == 0;
  slot = {};
  if (last) ask(uiHooks.loading, false, "");
}

int HttpManager::openRequests() const {
  return static_cast<int>(std::ranges::count_if(slots_, [](const HttpSlot& s) { return s.request != 0; }));
}

// A request whose owner is not a BaseModel counts as awaited.
int HttpManager::openAwaited() const {
  return static_cast<int>(std::ranges::count_if(slots_, [](const HttpSlot& slot) {
    const auto* model = as<BaseModel>(slot.owner);
    return slot.request && (!model || model->showsLoading());
  }));
}

// Leaves out orders that the game itself refuses: they are never sent, and their slots have no name.
int HttpManager::openOrders() const {
  return static_cast<int>(std::ranges::count_if(slots_, [](const HttpSlot& slot) {
    const auto* model = as<BaseModel>(slot.owner);
    return slot.request && !slot.name.empty() && model && model->isOrder();
  }));
}
