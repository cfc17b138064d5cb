/*
 * Shows the newhelp text for a key as a short message.
 */
#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/text.h"

inline void helpToast(const std::string& key) { CommonTip::show(texts::newhelp(key)); }
