#pragma once
#include <string>

// For the log: the name of a request while a handler reads its response, for example "command 1609". Otherwise empty.
inline std::string handledRequest;
