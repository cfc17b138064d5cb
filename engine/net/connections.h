#pragma once
#include <atomic>
#include <string>
#include <string_view>

// How long HttpClient trusts a connection, in seconds; tests have less time.
namespace connections {

// Not even the server's machine has acknowledged anything for so long: the network has gone.
inline std::atomic<int> dead = 20;
// So long after the server's last answer a request may still reach it on the same connection; the way there and back is
// part of that time. Many servers close after 5 s, and a request that meets this end fails, since nobody can tell
// whether it was done.
inline std::atomic<int> rest = 4;

// The app is in the background, where the phone may switch its network off for hours: what comes is taken, but nobody
// loses patience, and nothing is asked for again.
inline std::atomic<bool> asleep = false;

// So begins the error of a request that has not left the phone: the server can't have done it.
inline constexpr std::string_view kUnsent = "not sent: ";
// That of one whose file could not be written: the disk is full.
inline constexpr const char* kUnwritten = "file not written";

// Whom it believes who a server is: a file in the PEM format, set before the first request. None: the system's own.
inline std::string certificates;

// As HttpClient::cancel(), for who may outlive the client.
void cancel(int request);

}  // namespace connections
