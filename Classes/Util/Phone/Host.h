#pragma once
#include <span>
#include <string>
#include <variant>

// The app around the game: the phone's Java part, the desktop program or a test.
class Host {
 public:
  using Value = std::variant<std::monostate, int, long long, std::string>;

  // Runs the method of that name whose arguments have these types. "result" says by its type what is wanted (none: the
  // method has no result) and takes the answer. False when there is no such method.
  virtual bool call(const std::string& method, std::span<const Value> arguments, Value& result) = 0;

  static void use(Host* host);  // none: no method is there
  static bool run(const char* method, std::span<const Value> arguments, Value& result);

 protected:
  ~Host() = default;
};

namespace host {

// Calls a method without result; false when the app has none of that name: host::call("toast", text).
template <class... A>
bool call(const char* method, const A&... arguments) {
  const Host::Value all[] = {Host::Value(arguments)..., Host::Value()};
  Host::Value nothing;
  return Host::run(method, std::span(all, sizeof...(A)), nothing);
}

// The method's answer, or "otherwise" when there is no such method: host::ask("getBattery", 100).
template <class T, class... A>
T ask(const char* method, T otherwise, const A&... arguments) {
  const Host::Value all[] = {Host::Value(arguments)..., Host::Value()};
  Host::Value result = otherwise;
  const bool there = Host::run(method, std::span(all, sizeof...(A)), result);
  return there && std::holds_alternative<T>(result) ? std::get<T>(result) : otherwise;
}

}  // namespace host
