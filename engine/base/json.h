#pragma once
#include <json/json.h>

#include <string>
#include <string_view>

// Tolerant reading of answers and files: a missing member, null or another type gives 0 or "", a number sent as text
// is read, and nothing throws.
long long number(const Json::Value& value);
double real(const Json::Value& value);
std::string text(const Json::Value& value);
const Json::Value& member(const Json::Value& object, std::string_view name);
inline long long number(const Json::Value& object, std::string_view name) { return number(member(object, name)); }
int integer(const Json::Value& value);  // held within the range of an int
inline int integer(const Json::Value& object, std::string_view name) { return integer(member(object, name)); }
inline std::string text(const Json::Value& object, std::string_view name) { return text(member(object, name)); }
// The entries of an array, or of an object in the order of its names; nothing for anything else.
const Json::Value& list(const Json::Value& object, std::string_view name);

Json::Value parseJson(std::string_view bytes);  // null when it is none
// Without blanks and line ends; Chinese stays as UTF-8 unless "escaped".
std::string compactJson(const Json::Value& value, bool escaped = false);
