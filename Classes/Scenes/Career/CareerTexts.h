/*
 * Looks up texts by key in career.xml and popup.xml.
 */
#pragma once
#include "Base/StringHelp.h"

inline std::string careerText(const char* key) { return StringHelp::get("career.xml", key); }
inline std::string careerPopText(const char* key) { return StringHelp::get("popup.xml", key); }
