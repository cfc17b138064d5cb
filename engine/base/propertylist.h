#pragma once
#include <json/json.h>

#include <string_view>

// An XML property list as a value: dictionaries, arrays, texts, numbers and booleans. Null for a missing or broken
// file.
Json::Value readPropertyList(std::string_view fileName);
Json::Value parsePropertyList(std::string_view bytes);
