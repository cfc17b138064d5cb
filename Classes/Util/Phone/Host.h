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
