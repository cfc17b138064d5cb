#pragma once
#include <json/json.h>

#include <string_view>

// Read an XML property list into a JSON value: dictionaries, arrays, texts, numbers and booleans. The result is null if
// the file is missing or broken.
Json::Value readPropertyList(std::string_view fileName);
Json::Value parsePropertyList(std::string_view bytes);
