#pragma once
#include <ctime>

// The one source of wall-clock time, dates and chance, so that tests can set them.
namespace wallClock {

long long milliseconds();  // since 1970
inline long long seconds() { return milliseconds() / 1000; }
void set(long long milliseconds);  // stands still from here on and moves with advance(); a negative value: real time
void advance(double seconds);

// Since the phone was started, also while it slept. Setting its clock changes nothing here.
long long secondsUp();

// The calendar is the server's, in Chinese time, whatever the phone says.
std::tm date(long long seconds);
long long day(long long seconds);  // its number; the next one begins at midnight

}  // namespace wallClock

// 0 to 2147483647
int randomNumber();
inline int randomNumber(int below) { return below > 0 ? randomNumber() % below : 0; }
void seedRandom(unsigned seed);
