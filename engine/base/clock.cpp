#include "engine/base/clock.h"

#include <atomic>
#include <chrono>
#include <cmath>
#include <random>

namespace {

std::atomic<long long> fixed{-1};
long long passed = 0;                  // milliseconds that advance() has added
double rest = 0;                       // fractions of a millisecond, so that many small steps add up
constexpr long long kEast = 8 * 3600;  // seconds by which Chinese time is ahead of UTC
std::mt19937 generator{std::random_device{}()};

}  // namespace

namespace wallClock {

long long milliseconds() {
  if (const long long now = fixed; now >= 0) return now;
  using namespace std::chrono;
  return duration_cast<std::chrono::milliseconds>(system_clock::now().time_since_epoch()).count();
}
void set(long long now) { fixed = now, rest = 0; }
void advance(double seconds) {
  if (fixed < 0) return;
  rest += seconds * 1000;
  const double whole = std::floor(rest);
  rest -= whole;
  fixed += static_cast<long long>(whole);
  passed += static_cast<long long>(whole);
}
long long secondsUp() {
  if (fixed >= 0) return passed / 1000;
  std::timespec now{};
  clock_gettime(CLOCK_BOOTTIME, &now);
  return now.tv_sec;
}
std::tm date(long long seconds) {
  const std::time_t time = static_cast<std::time_t>(seconds + kEast);
  std::tm out{};
  gmtime_r(&time, &out);
  return out;
}
long long day(long long seconds) { return (seconds + kEast) / 86400; }

}  // namespace wallClock

int randomNumber() { return static_cast<int>(generator() >> 1); }
void seedRandom(unsigned seed) { generator.seed(seed); }
