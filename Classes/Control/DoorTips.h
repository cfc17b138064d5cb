#pragma once
#include "Control/Doors.h"

// What waits behind a door counts for a red dot only while the door opens: nobody could put that dot out.
//   tip_->setShown(tipBehind("PackageLayer", newItems) > 0);
inline int tipBehind(const char* door, int count) { return count != 0 && hasScreen(door) ? count : 0; }
