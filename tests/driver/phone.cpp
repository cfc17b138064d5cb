/*
 * Stands between the game and the desktop host: call() writes down each request, then refuses it,
 * gives the prepared answer, ignores it or passes it on. Events go the other way, from say()
 * through IpcUtil to the game.
 */
#include "tests/driver/phone.h"

#include <algorithm>

#include "Util/Phone/IpcUtil.h"

// IpcUtil is shared, so messages from before this phone must not reach its game.
TestPhone::TestPhone() { IpcUtil::getInstance()->clearAllMessages(); }

int TestPhone::count(const std::string& method) const {
  return static_cast<int>(std::ranges::count(calls_, method, &AppCall::method));
}

std::string TestPhone::last(const std::string& method) const {
  // Searches from the end, so the latest of several calls is found.
  const auto found = std::find_if(calls_.rbegin(), calls_.rend(), [&](const AppCall& a) { return a.method == method; });
  return found == calls_.rend() ? "" : found->text;
}

void TestPhone::say(const std::string& name, const std::string& param1, const std::string& param2,
                    const std::string& param3) {
  IpcUtil::tell(name, param1, param2, param3);
}

void TestPhone::deliver() { IpcUtil::getInstance()->pushAllMessages(); }

bool TestPhone::call(const std::string& method, std::span<const Value> arguments, Value& result) {
  std::string text;
  for (const Value& argument : arguments) {
    if (!text.empty()) text += " ";
    if (const auto* string = std::get_if<std::string>(&argument)) text += *string;
    if (const auto* number = std::get_if<int>(&argument)) text += std::to_string(*number);
    if (const auto* number = std::get_if<long long>(&argument)) text += std::to_string(*number);
  }
  // Recorded before the refusal, so count() and last() include refused calls.
  calls_.push_back({method, text});
  // A refusal wins over an answer set for the same method.
  if (std::ranges::count(refused_, method)) return false;
  if (const auto known = answers_.find(method); known != answers_.end()) {
    result = known->second;
    return true;
  }
  // These methods do nothing, since a test must not open a browser or change the clipboard.
  if (method.starts_with("showWebView") || method == "copyStrToClipBoard") return true;
  return DesktopHost::call(method, arguments, result);
}
