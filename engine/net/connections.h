#pragma once
#include <atomic>
#include <string>
#include <string_view>

// Settings of HttpClient's connections. Times are in seconds; tests make them shorter.
namespace connections {

// If the server's machine has acknowledged nothing for this long, the network is gone.
inline std::atomic<int> dead = 20;
// For this long after the server's last response, the same connection may be used for another request. The time that a
// request takes to the server and back is part of it. Many servers close a connection after 5 s. A request that is sent
// at that moment fails, and nobody can tell whether the server has handled it.
inline std::atomic<int> rest = 4;

// True: each request waits for the response to the one before it, so that the server gets them in their order.
inline std::atomic<bool> oneByOne = false;

// True while the app is in the background, where the phone may switch the network off for hours. Data that arrives is
// still accepted, but no request runs out of time, and none is repeated.
inline std::atomic<bool> asleep = false;

// The error of a request that never left the phone begins with this: the server cannot have handled it.
inline constexpr std::string_view kUnsent = "not sent: ";
// The error of a download whose file could not be written, because the disk is full.
inline constexpr const char* kUnwritten = "file not written";

// A file with the certificates to trust, in PEM format; must be set before the first request. Empty: those of the
// system.
inline std::string certificates;

// Does the same as HttpClient::cancel(), for objects that may outlive the client.
void cancel(int request);

}  // namespace connections
