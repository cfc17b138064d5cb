#pragma once
#include <json/json.h>

#include <string>
#include <string_view>

// Tolerant reading of responses and files: a missing member, null or a wrong type gives 0 or "", a number that was sent
// as text is read, and nothing throws.
long long number(const Json::Value& value);
double real(const Json::Value& value);
std::string text(const Json::Value& value);
const Json::Value& member(const Json::Value& object, std::string_view name);
inline long long number(const Json::Value& object, std::string_view name) { return number(member(object, name)); }
int integer(const Json::Value& value);  // limited to the range of an int
inline int integer(const Json::Value& object, std::string_view name) { return integer(member(object, name)); }
inline std::string text(const Json::Value& object, std::string_view name) { return text(member(object, name)); }
// Returns a member that is an array or an object, to loop over its entries. Anything else gives an empty value.
const Json::Value& list(const Json::Value& object, std::string_view name);

Json::Value parseJson(std::string_view bytes);  // null if the text is not valid JSON
// Returns JSON without blanks and line ends. Chinese characters stay as they are unless "escaped" is true.
std::string compactJson(const Json::Value& value, bool escaped = false);
