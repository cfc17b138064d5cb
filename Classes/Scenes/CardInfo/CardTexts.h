/*
 * Looks up a text in cardinfo.xml, which takes no arguments.
 */
#pragma once
#include "Base/StringHelp.h"

inline std::string cardText(const std::string& key) { return StringHelp::get("cardinfo.xml", key); }
