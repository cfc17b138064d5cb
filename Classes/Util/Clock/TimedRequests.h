#pragma once

// Requests that the clock sends at set times. The features that own them set these functions at start.
struct TimedRequests {
  void (*conditions)() = nullptr;  // loads the condition of all players
  void (*champions)() = nullptr;   // loads the champions of the cross-server cup
};
inline TimedRequests timedRequests;
