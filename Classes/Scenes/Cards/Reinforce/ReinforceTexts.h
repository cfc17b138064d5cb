/*
 * Shows a tip from a key of the reinforce texts.
 */
#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

inline void reinforceTip(const char* key) { CommonTip::show(texts::reinforce(key)); }
