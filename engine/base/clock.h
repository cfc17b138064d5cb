#pragma once
#include <ctime>

// The only source of wall-clock time, dates and random numbers, so that tests can control them.
namespace wallClock {

long long milliseconds();  // since 1970
inline long long seconds() { return milliseconds() / 1000; }
// Stops the clock at this time, until advance() moves it; a negative value returns to real time.
void set(long long milliseconds);
void advance(double seconds);

// Returns the seconds since the phone was started, including the time that it slept. A changed clock has no effect.
long long secondsUp();

// Dates are in Chinese time, like the server's, whatever the time zone of the phone is.
std::tm date(long long seconds);
long long day(long long seconds);  // number of the day, counted from 1970; it changes at midnight

}  // namespace wallClock

// Returns a random number from 0 to 2147483647, or below "below".
int randomNumber();
inline int randomNumber(int below) { return below > 0 ? randomNumber() % below : 0; }
void seedRandom(unsigned seed);
