#pragma once
#include "Base/ClubSettingKey.h"
#include "engine/base/text.h"

// Returns the key of the setting that holds the server time in seconds at which the account last opened the help.
inline std::string helpVisitKey() { return clubSettingKey("coach"); }
