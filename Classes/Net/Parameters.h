#pragma once
#include <json/json.h>

#include <concepts>
#include <initializer_list>
#include <string>
#include <string_view>

class Parameters;

// One parameter of a request. Numbers are sent as decimal text.
struct Parameter {
  Parameter(std::string_view n, std::string_view text) : name(n), value(text.data(), text.data() + text.size()) {}
  Parameter(std::string_view n, std::integral auto number) : Parameter(n, std::to_string(number)) {}
  Parameter(std::string_view n, const Parameters& nested);

  std::string name;
  Json::Value value;
};

// The parameters of one request: texts by name, or groups of texts. Setting a name again replaces its value.
class Parameters {
 public:
  Parameters() = default;
  Parameters(std::initializer_list<Parameter> all) {
    for (const Parameter& one : all) set(one);
  }
  void set(const Parameter& one) { json_[one.name] = one.value; }
  const Json::Value& json() const { return json_; }

 private:
  Json::Value json_{Json::objectValue};
};

inline Parameter::Parameter(std::string_view n, const Parameters& nested) : name(n), value(nested.json()) {}
