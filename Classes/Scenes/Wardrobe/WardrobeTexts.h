#pragma once
#include <string>

#include "Base/StringHelp.h"

inline std::string wardrobeText(const char* key) { return StringHelp::get("cardinfo.xml", key); }
