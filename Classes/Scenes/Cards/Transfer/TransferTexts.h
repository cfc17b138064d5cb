/*
 * Reads texts from reinforce.xml by key and shows them as tips.
 */
#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/CommonTip.h"

inline constexpr TextTable transferText{"reinforce.xml"};

inline void showTransferTip(const char* key) { CommonTip::show(transferText(key)); }
