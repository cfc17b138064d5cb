#pragma once
#include "Util/Helpers/LayoutHelp.h"

// The height at which a screen's own buttons stand on the back bar.
inline float barButtonY() { return LayoutHelp::getInstance()->getOffsetBottom() + 32; }
