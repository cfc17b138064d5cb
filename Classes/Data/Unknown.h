#pragma once
#include "engine/base/log.h"

// One warning for each id that the tables lack, as when the server is newer than they are; 0 and below mean none.
inline void warnUnknown(const char* what, int id) {
  if (id > 0) logWarnOnce(formatted("unknown %s %d", what, id));
}
