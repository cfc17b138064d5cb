#pragma once
#include <json/json.h>

#include <string>
#include <string_view>
#include <vector>

// Reads a layout in short form, and returns it as the JSON of a layout file. Each line is a widget, and indented lines
// are its children:
//   panel shopRow 600x120
//     text name 130,84 24 left "球衣" #FFE08A
// Each fault is added to "faults", with the label and the line number; the rest is still read.
Json::Value readShortLayout(std::string_view source, const std::string& label, std::vector<std::string>& faults);
