#pragma once
#include <atomic>

// How long HttpClient trusts a connection, in seconds; tests have less time.
namespace connections {

// Not even the server's machine has acknowledged anything for so long: the network has gone.
inline std::atomic<int> dead = 20;
// Nobody has used it for longer, so that it may lead nowhere by now: the next request takes a new one.
inline std::atomic<int> rest = 10;

}  // namespace connections
