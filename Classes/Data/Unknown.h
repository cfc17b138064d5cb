#pragma once
#include "engine/base/log.h"

// Warns once for each id that is missing in the tables, for example because the server is newer. Ids of 0 and below
// mean "none", and are ignored.
inline void warnUnknown(const char* what, int id) {
  if (id > 0) logWarnOnce(formatted("unknown %s %d", what, id));
}
