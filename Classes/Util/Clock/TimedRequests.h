#pragma once

// What the clock has fetched at set times. The requests that do it put themselves here.
struct TimedRequests {
  void (*conditions)() = nullptr;  // of all players
  void (*champions)() = nullptr;   // of the cross-server cup
};
inline TimedRequests timedRequests;
