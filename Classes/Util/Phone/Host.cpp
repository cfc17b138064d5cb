/*
 * Holds the one current host; until use() sets one, run() returns false.
 */
#include "Util/Phone/Host.h"

namespace {
Host* current = nullptr;
}

void Host::use(Host* host) { current = host; }

bool Host::run(const char* method, std::span<const Value> arguments, Value& result) {
  return current && current->call(method, arguments, result);
}
