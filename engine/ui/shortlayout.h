#pragma once
#include <json/json.h>

#include <string>
#include <string_view>
#include <vector>

// A layout export from its short form: a line is a widget, and what stands deeper lies in the widget above it.
//   panel shopRow 600x120
//     text name 130,84 24 left "球衣" #FFE08A
// Each fault is added to "faults" with the label and its line; the rest is still read.
Json::Value readShortLayout(std::string_view source, const std::string& label, std::vector<std::string>& faults);
