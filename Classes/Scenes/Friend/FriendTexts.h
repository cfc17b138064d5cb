/*
 * Looks up the text of a key in "friend.xml".
 */
#pragma once
#include <string>

#include "Base/StringHelp.h"

inline std::string friendText(const std::string& key) { return StringHelp::get("friend.xml", key); }
