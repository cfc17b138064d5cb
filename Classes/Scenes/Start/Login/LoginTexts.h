#pragma once
#include <string>

#include "Base/StringHelp.h"

inline std::string loginText(const std::string& key) { return key.empty() ? "" : StringHelp::get("login.xml", key); }
