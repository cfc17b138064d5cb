#pragma once
#include <ctime>

namespace bench {

// Returns the processor time that the calling thread has used so far.
inline double threadMilliseconds() {
  timespec now{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
  return static_cast<double>(now.tv_sec) * 1000 + static_cast<double>(now.tv_nsec) * 1e-6;
}

}  // namespace bench
