#pragma once
#include <span>
#include <string>
#include <variant>

// The app around the game: the phone's Java part, the desktop program or a test.
class Host {
 public:
  using Value = std::variant<std::monostate, int, long long, std::string>;

  // Calls the method with this name and these types of arguments. "result" holds a value of the wanted type
  // (std::monostate: the method has no result), and receives the result. Returns false if there is no such method.
  virtual bool call(const std::string& method, std::span<const Value> arguments, Value& result) = 0;

  static void use(Host* host);  // null: no method exists any more
  static bool run(const char* method, std::span<const Value> arguments, Value& result);

 protected:
  ~Host() = default;
};
