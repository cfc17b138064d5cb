/*
 * Looks up texts by key in two files, store.xml and worldrank.xml.
 */
#pragma once
#include <string>

#include "Base/StringHelp.h"

inline std::string storeText(std::string_view key) { return StringHelp::get("store.xml", key); }
inline std::string priceText(std::string_view key) { return StringHelp::get("worldrank.xml", key); }  // of the rows
