#pragma once
#include "Base/ClubSettingKey.h"
#include "engine/base/text.h"

// Under this key the settings hold when the account last opened the help, in seconds of the server's clock.
inline std::string helpVisitKey() { return clubSettingKey("coach"); }
