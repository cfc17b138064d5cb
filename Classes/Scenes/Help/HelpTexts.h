/*
 * Fetches help texts by key, either as a string or shown directly as a tip.
 */
#pragma once
#include "Base/StringHelp.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/text.h"

inline std::string helpText(const std::string& key) { return StringHelp::get("newhelp.xml", key); }
inline void helpToast(const std::string& key) { CommonTip::show(helpText(key)); }
